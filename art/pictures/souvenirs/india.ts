/** India: a painted elephant, glass bangles and a sitar. */
import {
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
import { elephant } from '../../motifs/places/india';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const golden = edgedIn('#6a2c04', '#7a1c00');
const wooden = edgedIn('#4a1e0a', '#5a1a0a');

const paintedElephant = (): Drawing => [
  edgedIn(
    '#0c3f5a',
    '#0a2a5a',
  )(at(8, 178, 1, elephant({ skin: ['#a4f0e8', '#3fc0c4', '#1f8f9c'], cloth: '#f0407a', trim: '#ffd23a' }))),
  golden(rect(-186, 174, 372, 44, down(...gold), 18)),
  [-140, -84, -28, 28, 84, 140].map((x, i) => raised(circle(x, 196, 11, i % 2 ? '#f0407a' : '#2fa8b0'))),
  glint(-160, -38, 17),
  glint(112, -60, 20),
];

/** A glass ring with gold on it, seen slightly from above. */
const bangle = (
  y: number,
  colours: readonly [string, string, string],
  tilt: number,
  bead: string,
): Drawing => {
  const [outer, inner] = [
    'M-186 0A186 92 0 1 1 186 0A186 92 0 1 1 -186 0Z',
    'M-138 -8A138 54 0 1 0 138 -8A138 54 0 1 0 -138 -8Z',
  ];
  return at(
    0,
    y,
    1,
    turned(
      tilt,
      edgedIn('#4a0a3a', '#4a0a4a')(path(outer + inner, down(...colours), { fillRule: 'evenodd' })),
      Array.from({ length: 13 }, (_, i) => {
        const angle = ((i * 15 + 0) * Math.PI) / 180;
        return circle(Math.cos(angle) * 163, Math.sin(angle) * 74, 8.5, bead, {
          stroke: '#6a2c04',
          strokeWidth: 2.5,
        });
      }),
      stroke('M-150 -34Q-100 -74 -20 -80', '#ffffff', 9, { opacity: 0.75 }),
    ),
  );
};

const bangles = (): Drawing => [
  bangle(126, ['#8ff0dc', '#2fb8b0', '#137a84'], 0, '#ffe27a'),
  bangle(62, ['#fff2a0', '#ffc42e', '#e88a10'], -3, '#f0407a'),
  bangle(-2, ['#ff9ac4', '#f0407a', '#b41454'], 3, '#ffe27a'),
  bangle(-68, ['#c4a8ff', '#8a5ae8', '#5a2fb4'], -4, '#fff2a0'),
  bangle(-128, ['#fff2a0', '#ffc42e', '#e88a10'], 2, '#2fb8b0'),
  glint(-132, -164, 20),
  glint(150, 40, 18),
];

function sitar(): Drawing {
  const gourd =
    'M0 36C70 40 112 84 112 136C112 188 62 222 0 222C-62 222 -112 188 -112 136C-112 84 -70 40 0 36Z';
  const frets = [-150, -120, -90, -60, -30, 0, 26];
  return turned(
    24,
    at(
      0,
      0,
      1,
      wooden(path('M-30 60L-25 -206H25L30 60Z', down('#f0b070', '#c8763a', '#9c5026'))),
      // The second, smaller gourd.
      wooden(circle(-2, -166, 46, down('#f8b45c', '#e07a2c', '#a8481a'))),
      wooden(path('M-25 -110L-25 -222Q0 -236 25 -222V-110Z', down('#f0b070', '#c8763a'))),
      wooden(path(gourd, down('#ffc06a', '#e8802e', '#b4501c'))),
      clipped(
        gourd,
        path(
          'M0 62C50 64 82 96 82 136C82 172 48 196 0 196C-48 196 -82 172 -82 136C-82 96 -50 64 0 62Z',
          '#ffe2a8',
        ),
      ),
      [0, 51, 103, 154, 206, 257, 309].map((angle) =>
        at(0, 118, 1, turned(angle, ellipse(0, -38, 9, 14, '#d8406a'))),
      ),
      frets.map((y) => raised(rect(-31, y, 62, 9, down(...gold), 4))),
      [-200, -176, -130, -104].map((y, i) => golden(rect(i % 2 ? 24 : -52, y, 28, 15, down(...gold), 6))),
      [-12, -4, 4, 12].map((x) => rect(x - 1.6, -214, 3.2, 372, '#fff8e0')),
      wooden(rect(-38, 150, 76, 19, down('#fff6e2', '#e8c898'), 7)),
      stroke('M-92 112Q-84 76 -48 60', '#ffffff', 11, { opacity: 0.7 }),
    ),
    spots('70 176 19, 14 -62 15').map(([x, y, size]) => glint(x, y, size)),
  );
}

export default [paintedElephant, bangles, sitar] satisfies Souvenirs;
