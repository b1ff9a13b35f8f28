/** Rio de Janeiro: a feather headdress, a football and a pair of flip-flops. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  polar,
  starPath,
  stroke,
  through,
  turned,
} from '../../lib/svg';
import { plumes } from '../../motifs/places/rio';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const golden = edgedIn('#6a2c04', '#7a1c00');
const plumage = edgedIn('#3a0a5a', '#4a0a5a');
const leather = edgedIn('#14244c', '#1a2a6a');
const rubber = edgedIn('#0a4a3a', '#0a3a4a');

function headdress(): Drawing {
  const side = [
    golden(path('M-156 88C-196 120 -196 176 -160 206C-140 180 -132 140 -128 112Z', down(...gold))),
    raised(circle(-162, 158, 13, '#2fb8f0')),
  ];
  return [
    at(0, 66, 1, plumes(11, 282, 104, plumage)),
    side,
    mirrored(side),
    golden(
      path(
        'M-172 116C-150 20 -70 -14 0 -44C70 -14 150 20 172 116Q90 70 0 70Q-90 70 -172 116Z',
        down(...gold),
      ),
    ),
    raised(path('M0 -18L26 20L0 56L-26 20Z', down('#ff9ac8', '#e81a6a'))),
    [-1, 1].map((x) => [
      raised(circle(x * 62, 34, 16, '#2fb8f0')),
      raised(circle(x * 114, 64, 12, '#5fd05a')),
    ]),
    stroke('M-156 108Q-80 84 0 84Q80 84 156 108', '#ffffff', 13, { strokeDasharray: '0.1 25' }),
    glint(-40, 12, 18),
    glint(-136, -52, 20),
  ];
}

function football(): Drawing {
  const ball = 'M-214 0a214 214 0 1 1 428 0a214 214 0 1 1 -428 0Z';
  const patch = (x: number, y: number, r: number, angle: number, flat = 1): Drawing =>
    at(
      x,
      y,
      1,
      turned(
        angle,
        path(
          `${through([0, 72, 144, 216, 288].map((a) => [polar(a - 90, r)[0], polar(a - 90, r)[1] * flat] as const))}Z`,
          down('#3f8ff0', '#1a4cb8'),
          { stroke: '#16306c', strokeWidth: 8, strokeLinejoin: 'round' },
        ),
      ),
    );
  const seams = [0, 72, 144, 216, 288].map((angle) => {
    const [[x0, y0], [x1, y1]] = [polar(angle - 90, 74), polar(angle - 90, 134)];
    const [[ax, ay], [bx, by]] = [polar(angle - 117, 176), polar(angle - 63, 176)];
    return `M${x0} ${y0}L${x1} ${y1}L${ax} ${ay}M${x1} ${y1}L${bx} ${by}`;
  });
  return [
    leather(path(ball, down('#ffffff', '#f4f8ff', '#b4c8ec'))),
    clipped(
      ball,
      stroke(seams.join(''), '#5f7ab4', 9),
      [0, 72, 144, 216, 288].map((angle) => patch(...polar(angle - 54, 205), 74, angle + 126)),
    ),
    patch(0, 0, 76, 0),
    path(starPath(5, 40, 18, 0, 2), '#ffd83a'),
    stroke('M-158 -84Q-122 -150 -52 -172', '#ffffff', 15, { opacity: 0.95 }),
    glint(118, -84, 20),
  ];
}

/** A pair of flip-flops with the waves of the promenade on them. */
function flipFlops(): Drawing {
  const sole =
    'M-6 -206C64 -208 100 -146 92 -62C86 -4 70 50 72 112C74 172 44 208 2 208C-42 208 -70 174 -70 114C-70 54 -88 4 -94 -54C-102 -138 -74 -204 -6 -206Z';
  const waves = [-190, -116, -42, 32, 106, 180].map((y) => `M-110 ${y}q28 -36 55 0t55 0t55 0t55 0`);
  const flipFlop = (): Drawing => [
    rubber(at(0, 10, 1, path(sole, '#0f7a5a')), path(sole, down('#8ff0a0', '#2fc47a'))),
    clipped(sole, stroke(waves.join(''), '#ffffff', 17, { opacity: 0.85 })),
    golden(stroke('M-82 34Q-66 -66 0 -112Q66 -66 80 34', '#ffc62e', 25)),
    stroke('M-76 4Q-58 -62 -8 -100', '#fff6b8', 7),
    at(0, -116, 1.15, [
      raised([0, 72, 144, 216, 288].map((angle) => turned(angle, ellipse(0, -21, 15, 19, '#ff5a9a')))),
      circle(0, 0, 10, '#ffe04a'),
    ]),
  ];
  return [
    at(100, -10, 0.94, turned(13, flipFlop())),
    at(-96, 6, 0.94, turned(-9, mirrored(flipFlop()))),
    glint(158, -150, 20),
    glint(-120, 150, 17),
  ];
}

export default [headdress, football, flipFlops] satisfies Souvenirs;
