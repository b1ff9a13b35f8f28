/** Peru: a llama doll, a pan flute and a striped blanket. */
import {
  across,
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  rect,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { llamaFace, neckBand, woven } from '../../motifs/places/llamas';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const woolly = edgedIn('#6a3a3c', '#8a3a3a');
const cane = edgedIn('#6a3408', '#7a2c00');
const cloth = edgedIn('#4a1040', '#4a0a3a');
const wool = ['#ffffff', '#fff0dc', '#e8c8ac'] as const;

function doll(): Drawing {
  const saddle = 'M-6 28Q66 6 138 28L146 126Q66 150 -10 126Z';
  const leg = (x: number): Drawing => [
    woolly(rect(x - 27, 96, 54, 120, down(...wool), 24)),
    rect(x - 24, 192, 48, 20, '#8a5a4c', 9),
  ];
  return [
    woolly(circle(204, 44, 30, wool[0])),
    leg(6),
    leg(158),
    woolly(
      path(
        'M-96 60C-90 16 -20 14 70 16C170 12 206 40 206 92C206 150 176 166 60 166C-60 166 -106 140 -96 60Z',
        down(...wool),
      ),
    ),
    leg(-54),
    leg(108),
    raised(path(saddle, '#ff4f8a')),
    woven(saddle, -20, 160, 16, 23, 6),
    stroke('M-4 136v18M20 141v18M44 144v18M68 145v18M92 144v18M116 141v18M140 136v18', '#ffd24a', 9),
    at(-84, -62, 0.74, llamaFace(190, woolly)),
    at(-84, 42, 1, neckBand(66)),
    glint(180, 72, 18),
  ];
}

function panFlute(): Drawing {
  const tubes = Array.from({ length: 8 }, (_, i) => {
    const [x, length] = [i * 50 - 175, 380 - i * 34];
    return [
      cane(rect(x - 25, -190, 50, length, down('#ffe6a0', '#f0b450', '#c87c28'), 20)),
      ellipse(x, -181, 16, 7, '#5a2a14'),
      stroke(`M${x - 11} -150V${length - 224}`, '#fff6d0', 7, { opacity: 0.75 }),
      stroke(`M${x - 20} ${-190 + length * 0.56}h40`, '#a8641c', 5, { opacity: 0.7 }),
    ];
  });
  const band = 'M-206 -112H206V-52H-206Z';
  return turned(-8, [
    at(0, 0, 1, tubes),
    cloth(path(band, '#ff4f8a')),
    woven(band, -206, 206, -112, 30, 2),
    stroke('M196 -62Q214 0 190 40M206 -62Q236 -10 222 34', '#ff4f8a', 8),
    raised(spots('190 50, 224 44').map(([x, y], i) => circle(x, y, 19, i ? '#ffb02e' : '#2fb8c8'))),
    glint(-176, -150, 20),
    glint(70, 24, 18),
  ]);
}

/** Hanging in folds, with one corner turned over. */
function blanket(): Drawing {
  const sheet =
    'M-196 -196Q-110 -222 -20 -198T186 -206Q204 -120 190 -40T200 156Q130 182 60 160T-90 166T-200 160Q-182 60 -196 -20T-196 -196Z';
  const fringe = Array.from({ length: 15 }, (_, i) => {
    const x = i * 28 - 192;
    return `M${x} ${162 + Math.sin(i * 0.9) * 7}l${i % 2 ? 4 : -4} 46`;
  }).join('');
  return turned(-4, [
    cloth(stroke(fringe, '#ffe2a0', 13)),
    cloth(path(sheet, '#ff4f8a')),
    woven(sheet, -220, 220, -216, 48, 9),
    // Folds.
    clipped(
      sheet,
      [-110, 40, 150].map((x) =>
        path(
          `M${x} -240Q${x + 30} 0 ${x - 10} 220H${x + 34}Q${x + 62} 0 ${x + 30} -240Z`,
          across(['#3a0a4a', 0], ['#3a0a4a', 0.3], ['#3a0a4a', 0]),
        ),
      ),
      [-60, 100].map((x) =>
        path(
          `M${x} -240Q${x + 30} 0 ${x - 10} 220H${x + 30}Q${x + 58} 0 ${x + 30} -240Z`,
          across(['#ffffff', 0], ['#ffffff', 0.34], ['#ffffff', 0]),
        ),
      ),
    ),
    cloth(path('M62 -204Q130 -216 190 -208Q200 -150 196 -92Q120 -96 62 -204Z', down('#b48af8', '#7a3ad8'))),
    glint(-150, -150, 22),
    glint(150, 96, 18),
  ]);
}

export default [doll, panFlute, blanket] satisfies Souvenirs;
