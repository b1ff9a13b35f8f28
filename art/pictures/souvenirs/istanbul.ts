/** Istanbul: a blue eye against evil, a copper coffee pot and a painted tile. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  rect,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const glass = edgedIn('#0a1a6a', '#0a0a6a');
const brass = edgedIn('#6a2c04', '#7a1c00');
const copper = edgedIn('#5a1a10', '#6a0a1a');

const bead = (x: number, y: number, r: number, colour: string): Drawing => [
  glass(circle(x, y, r, colour)),
  circle(x - r * 0.3, y - r * 0.35, r * 0.22, '#ffffff', { opacity: 0.9 }),
];

const amulet = (): Drawing => [
  brass(path('M-17 -222H17L24 -168H-24Z', down(...gold))),
  glass(path('M-10 116L-34 222H34L10 116Z', down('#5f9aff', '#2a4fd0'))),
  stroke('M-14 166L-22 212M0 166V212M14 166L22 212', '#a8ccff', 6),
  bead(0, 146, 27, '#ffcb38'),
  glass(circle(0, -24, 156, down('#5f8cff', '#2a4fe0', '#1a2fa8'))),
  circle(0, -24, 102, '#ffffff'),
  circle(0, -24, 70, down('#7fdcff', '#3fb0f4')),
  circle(0, -24, 36, '#14205c'),
  circle(-14, -40, 13, '#ffffff'),
  stroke('M-118 -72Q-92 -132 -34 -152', '#c4dcff', 17, { opacity: 0.85 }),
  glint(98, 52, 24),
];

function coffeePot(): Drawing {
  const body =
    'M-92 -96C-86 -40 -156 10 -164 92C-168 158 -140 196 -92 200H92C140 196 168 158 164 92C156 10 86 -40 92 -96Z';
  return at(-36, 14, 0.98, [
    copper(path('M70 -84L226 -206Q252 -218 258 -196Q260 -182 244 -172L96 -50Z', down('#c8743a', '#7a3a22'))),
    copper(path(body, down('#ffc08a', '#f0824a', '#c04a28'))),
    clipped(
      body,
      rect(-190, 58, 380, 74, '#a83a22'),
      stroke('M-190 58H190M-190 132H190', '#ffd86a', 10),
      [-126, -63, 0, 63, 126].map((x) => [
        path(`M${x} 70q20 14 0 50q-20 -36 0 -50z`, '#ffd86a'),
        [-32, 32].map((dx) => circle(x + dx, 95, 6, '#ffd86a')),
      ]),
    ),
    copper(
      path(
        'M-122 -112Q-98 -134 0 -134Q98 -134 122 -112Q104 -78 0 -78Q-104 -78 -122 -112Z',
        down('#ffd0a0', '#e0743a'),
      ),
    ),
    ellipse(0, -110, 92, 17, '#5a2418'),
    spots('-50 -110 20, -10 -114 24, 38 -110 22').map(([x, y, r]) =>
      ellipse(x, y, r * 1.2, r * 0.5, '#e8b078'),
    ),
    stroke('M-112 40Q-96 -6 -66 -44', '#fff0d8', 15, { opacity: 0.85 }),
    stroke('M-34 -152q-22 -22 0 -42M26 -152q-22 -22 0 -42', '#a8847a', 11, { opacity: 0.5 }),
    glint(104, 20, 20),
  ]);
}

function tile(): Drawing {
  const corner = [
    path('M200 200V112Q148 112 112 148Q112 200 112 200Z', '#2a5fe0'),
    path('M200 200V150Q158 158 150 200Z', '#3fd0c8'),
  ];
  const side = [
    stroke('M0 150Q86 110 78 16', '#2a5fe0', 9),
    path(
      'M78 20C44 -14 46 -62 66 -84L78 -56L94 -92L106 -54L124 -72C138 -34 116 4 78 20Z',
      down('#ff7a5a', '#e8303c'),
    ),
    path('M52 118Q76 62 134 62Q122 118 52 118Z', '#2fb8a8'),
  ];
  return turned(
    -6,
    edgedIn('#0f2a7a', '#1a1a7a')(rect(-202, -202, 404, 404, down('#ffffff', '#f4f8ff', '#dce8fa'), 22)),
    rect(-184, -184, 368, 368, 'none', 14, { stroke: '#2a5fe0', strokeWidth: 11 }),
    clipped(
      'M-178 -178H178V178H-178Z',
      [0, 90, 180, 270].map((angle) => turned(angle, corner)),
    ),
    side,
    mirrored(side),
    stroke('M0 160V-40', '#2a5fe0', 10),
    raised(
      path(
        'M0 -20C-54 -44 -66 -112 -44 -152L-20 -118L0 -168L20 -118L44 -152C66 -112 54 -44 0 -20Z',
        down('#ff8a6a', '#f03a44', '#c81e38'),
      ),
    ),
    path('M0 -36Q-22 -80 0 -128Q22 -80 0 -36Z', '#ffd8c8'),
    raised(path('M0 164Q-44 150 -46 106Q0 108 0 164Q0 108 46 106Q44 150 0 164Z', '#2fb8a8')),
    glint(-146, -96, 22),
    stroke('M-170 -192H40', '#ffffff', 8, { opacity: 0.9 }),
  );
}

export default [amulet, coffeePot, tile] satisfies Souvenirs;
