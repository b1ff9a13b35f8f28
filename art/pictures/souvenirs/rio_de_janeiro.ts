/** Rio de Janeiro: a feather headdress, a football and a rattle. */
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
  rect,
  spots,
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
const gourd = edgedIn('#5a1a10', '#6a1a0a');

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

function rattle(): Drawing {
  const body =
    'M-136 -76C-136 -160 -76 -212 0 -212C76 -212 136 -160 136 -76C136 4 66 44 36 66H-36C-66 44 -136 4 -136 -76Z';
  const net = [-3, -2, -1, 0, 1, 2, 3]
    .map((i) => `M${i * 56 - 110} -230L${i * 56 + 110} 70M${i * 56 + 110} -230L${i * 56 - 110} 70`)
    .join('');
  const beads = Array.from({ length: 42 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    return circle(
      (column - 2.5) * 56 + (row % 2) * 28 - 14,
      -192 + row * 38,
      12,
      ['#ff4f6a', '#ffd83a', '#2fb8f0', '#5fd05a'][(column + row * 2) % 4],
    );
  });
  return at(
    14,
    -22,
    0.87,
    turned(
      14,
      [-26, 0, 26].map((angle, i) =>
        at(
          0,
          186,
          1,
          turned(
            180 + angle,
            plumage(
              path('M0 -10C-20 -34 -18 -60 0 -78C18 -60 20 -34 0 -10Z', ['#ff4f8a', '#ffc02e', '#2fb8f0'][i]),
            ),
          ),
        ),
      ),
      gourd(rect(-25, 40, 50, 150, down('#f8b468', '#b8642c'), 18)),
      spots('0 100, 0 126, 0 152').map(([x, y], i) =>
        ellipse(x, y, 25, 7, ['#ff4f6a', '#ffd83a', '#2fb8a8'][i]),
      ),
      gourd(path(body, down('#ffd08a', '#f08a3a', '#c4582a'))),
      clipped(body, stroke(net, '#8a3a1a', 4.5, { opacity: 0.7 }), raised(beads)),
      stroke('M-106 -104Q-92 -162 -44 -186', '#ffffff', 13, { opacity: 0.75 }),
      glint(84, -30, 20),
    ),
  );
}

export default [headdress, football, rattle] satisfies Souvenirs;
