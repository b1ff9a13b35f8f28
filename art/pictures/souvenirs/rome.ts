/** Rome: a gladiator's helmet, a golden laurel wreath and a scooter. */
import {
  across,
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  polar,
  rect,
  stroke,
  turned,
} from '../../lib/svg';
import { scooter } from '../../motifs/places/rome';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const steel = ['#ffffff', '#c6d2ea', '#7f90bc'] as const;
const scarlet = ['#ff8a6e', '#ee3346', '#a81230'] as const;
const armour = edgedIn('#3a2250', '#3a1450');
const golden = edgedIn('#6a2c04', '#7a1c00');

function helmet(): Drawing {
  const crest = 'M-128 -40C-196 -96 -190 -222 0 -222C190 -222 196 -96 128 -40L96 -10H-96Z';
  const bristles = Array.from({ length: 15 }, (_, i) => {
    const [x, y] = polar(-166 + i * 10.9, 260, 0, 20);
    return `M0 20L${x} ${y}`;
  });
  const dome = 'M-132 34C-138 -90 -86 -146 0 -146C86 -146 138 -90 132 34Z';
  const cheek = [
    armour(
      path(
        'M-132 26L-106 44Q-88 84 -26 78V100L-36 150L-24 206Q-70 222 -104 176C-132 134 -140 76 -132 26Z',
        down(...steel),
      ),
    ),
    stroke('M-114 84Q-110 130 -84 168', '#ffffff', 10, { opacity: 0.7 }),
    [-92, -64, -44].map((x, i) => circle(x, 176 + i * 12, 6.5, '#ffc02e')),
  ];
  return [
    armour(path(crest, down(...scarlet))),
    clipped(
      crest,
      stroke(bristles.join(''), '#8e0a2c', 6, { opacity: 0.5 }),
      stroke(bristles.join(''), '#ffb09a', 3, { opacity: 0.8, transform: 'translate(-7 0)' }),
    ),
    path('M-112 20H112L96 150Q0 190 -96 150Z', '#2c1a3c'),
    cheek,
    mirrored(cheek),
    armour(path(dome, down(...steel))),
    stroke('M-102 -30Q-90 -106 -36 -120', '#ffffff', 13, { opacity: 0.8 }),
    golden(path('M-17 -150H17L22 -30H-22Z', down(...gold))),
    golden(
      path(
        'M-162 44C-160 0 -96 -22 0 -22C96 -22 160 0 162 44Q150 62 120 52Q0 16 -120 52Q-150 62 -162 44Z',
        down(...gold),
      ),
    ),
    raised(
      circle(0, 6, 17, down(...scarlet)),
      circle(-62, 12, 10, down(...scarlet)),
      circle(62, 12, 10, down(...scarlet)),
    ),
    glint(-84, -60, 22),
    glint(120, 24, 17),
  ];
}

function wreath(): Drawing {
  const leaf = (angle: number, size: number, tilt: number, colours: readonly string[]): Drawing => {
    const [x, y] = polar(angle, 146);
    return at(
      x,
      y - 14,
      size,
      turned(
        angle + tilt,
        path('M0 0C18 -38 62 -42 98 -6C66 26 24 30 0 0Z', down(...colours)),
        stroke('M12 -2Q48 -10 82 -5', '#c06a08', 5, { opacity: 0.6 }),
      ),
    );
  };
  // From the bow at the foot up to the tips.
  const angles = [98, 120, 142, 164, 186, 208, 230, 250];
  const side = [
    golden(
      stroke('M-20 134C-110 128 -150 60 -146 -14C-142 -80 -112 -128 -66 -152', gold[2], 14),
      angles.map((angle) => leaf(angle, 0.94, 58, gold)),
      angles.map((angle) => leaf(angle + 6, 0.8, 138, ['#fff2a0', '#ffd24c', '#f09a18'])),
    ),
    [130, 174, 216].map((angle) => {
      const [x, y] = polar(angle, 146);
      return raised(circle(x, y - 14, 11, down(...scarlet)));
    }),
  ];
  const tail = golden(path('M-4 140L-74 216L-46 216L-38 240L22 164Z', down(...scarlet)));
  return at(0, -8, 1, [
    side,
    mirrored(side),
    tail,
    mirrored(tail),
    golden(
      path(
        'M0 140C-22 96 -88 96 -84 138C-82 176 -22 178 0 140C22 178 82 176 84 138C88 96 22 96 0 140Z',
        down(...scarlet),
      ),
    ),
    golden(circle(0, 140, 22, down('#ffb09a', '#ee3346'))),
    glint(-128, -70, 22),
    glint(150, 30, 18),
  ]);
}

const toyScooter = (): Drawing => [
  edgedIn('#0c3f48', '#0a2a50')(at(0, 178, 0.98, scooter())),
  golden(rect(-214, 176, 428, 42, down('#e8a860', '#c0743a', '#8f4e22'), 16)),
  rect(-60, 186, 120, 21, down(...gold), 8, { stroke: '#8a4a04', strokeWidth: 3.5 }),
  ellipse(-150, 186, 40, 5, across(['#ffffff', 0], ['#ffffff', 0.5], ['#ffffff', 0])),
  glint(-110, -8, 20),
  glint(96, -140, 15),
];

export default [helmet, wreath, toyScooter] satisfies Souvenirs;
