/** Athens: a painted amphora, an olive branch and a golden lyre. */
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
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const clay = ['#ffb27a', '#f0743a', '#c2451c'] as const;
const glaze = '#3a1c3c';
const fired = edgedIn('#4a1410', '#5a0a1a');
const leafy = edgedIn('#1f4a1c', '#0f3a2a');
const golden = edgedIn('#6a2c04', '#7a1c00');

function amphora(): Drawing {
  const body =
    'M-46 -148C-48 -112 -56 -100 -96 -76C-158 -38 -150 44 -106 104C-76 146 -52 160 -44 190H44C52 160 76 146 106 104C150 44 158 -38 96 -76C56 -100 48 -112 46 -148Z';
  const handle = fired(stroke('M-40 -150C-108 -168 -136 -128 -104 -62', clay[1], 25));
  const meander = Array.from({ length: 8 }, (_, i) => `M${i * 42 - 168} -50h30v24h-16v-10`).join('');
  const fish =
    'M-88 42C-62 -8 18 -22 62 12L94 2L84 28L98 56L64 42C34 66 4 58 -14 50L-30 76L-40 44C-58 46 -74 44 -88 42Z';
  return [
    handle,
    mirrored(handle),
    fired(path(body, down(...clay))),
    clipped(
      body,
      rect(-180, -64, 360, 46, glaze),
      stroke(meander, '#ffc08a', 8),
      rect(-180, 84, 360, 17, glaze),
      path('M-120 190V132Q0 150 120 132V190Z', glaze),
      path([-60, -30, 0, 30, 60].map((x) => `M${x - 12} 140L${x} 106L${x + 12} 140Z`).join(''), glaze),
      path(fish, glaze),
      circle(-54, 26, 6, '#ffc08a'),
    ),
    stroke('M-112 2Q-122 -40 -82 -66', '#ffe6cc', 12, { opacity: 0.8 }),
    fired(path('M-74 -206H74L60 -170Q0 -156 -60 -170Z', down(glaze, '#241028'))),
    fired(path('M-68 184H68L78 216H-78Z', down('#5a3058', glaze))),
    glint(104, 30, 20),
    glint(-30, -128, 13),
  ];
}

function oliveBranch(): Drawing {
  const leaf = (x: number, y: number, angle: number, size: number, isLight = false): Drawing =>
    at(
      x,
      y,
      size,
      turned(
        angle,
        leafy(
          path(
            'M0 0C26 -44 108 -54 158 -8C112 38 34 40 0 0Z',
            isLight ? down('#e6f4a8', '#a8cc5c', '#78a840') : down('#c2e07c', '#74b04a', '#3f8438'),
          ),
        ),
        stroke('M18 -2Q76 -16 128 -8', isLight ? '#7fa03c' : '#d6ee9c', 6, { opacity: 0.8 }),
      ),
    );
  const fruit = (x: number, y: number, colours: readonly string[]): Drawing => [
    leafy(ellipse(x, y, 35, 42, down(...colours))),
    ellipse(x - 11, y - 15, 9, 13, '#ffffff', { opacity: 0.75 }),
  ];
  const green = ['#e2f07c', '#a0c03a', '#5f8a20'];
  const ripe = ['#b08ae0', '#6a3f9c', '#3c1c64'];
  return [
    edgedIn('#4a2410', '#4a1a0a')(stroke('M-176 178C-100 110 -10 10 108 -140', '#b07a48', 22)),
    leaf(104, -134, -62, 0.62, true),
    leaf(96, -120, -8, 0.74),
    leaf(70, -98, -142, 1),
    leaf(34, -46, 0, 1.02, true),
    leaf(6, -20, -164, 1.12, true),
    leaf(-40, 44, 12, 1.12),
    leaf(-62, 66, -172, 0.92),
    leaf(-104, 114, 28, 0.98, true),
    fruit(20, 36, green),
    fruit(-26, -76, ripe),
    fruit(104, -34, ripe),
    fruit(-70, 152, green),
    glint(154, -86, 20),
    glint(-128, -24, 17),
  ];
}

function lyre(): Drawing {
  const arm = golden(
    path(
      'M-62 92C-138 52 -168 -26 -148 -104C-138 -142 -152 -166 -184 -170C-176 -214 -112 -216 -102 -160C-94 -112 -124 -58 -84 0Q-64 28 -34 46Z',
      down(...gold),
    ),
  );
  const shell =
    'M0 16C72 16 116 60 116 120C116 186 60 218 0 218C-60 218 -116 186 -116 120C-116 60 -72 16 0 16Z';
  const plates =
    'M-44 74L0 54L44 74L44 128L0 150L-44 128ZM-44 74L-96 54M44 74L96 54M-44 128L-108 148M44 128L108 148M0 150V222M0 54V14';
  return [
    arm,
    mirrored(arm),
    golden(rect(-146, -142, 292, 32, down(...gold), 15)),
    golden(path(shell, down('#f0a45c', '#c86a2c', '#8a3c18'))),
    clipped(shell, stroke(plates, '#6a2a10', 9, { opacity: 0.65 })),
    raised(rect(-62, 150, 124, 23, down(...gold), 10)),
    [-42, -14, 14, 42].map((x) => [
      stroke(`M${x} -126V160`, '#6a2c04', 12),
      stroke(`M${x} -126V160`, '#fff2c8', 6),
      raised(circle(x, -126, 10, '#ee3346')),
    ]),
    stroke('M-84 92Q-74 54 -36 40', '#ffe0b4', 11, { opacity: 0.7 }),
    glint(-134, -66, 19),
    glint(128, -126, 17),
  ];
}

export default [amphora, oliveBranch, lyre] satisfies Souvenirs;
