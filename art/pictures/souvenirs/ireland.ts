/** Ireland: a harp, a four-leaf clover and a tin whistle. */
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
import { clover } from '../../motifs/places/ireland';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const brass = edgedIn('#6a2c04', '#7a1c00');
const leaf = edgedIn('#0a4a2a', '#0a3a4a');
const ribbon = edgedIn('#0a4a2a', '#0a3a4a');

function harp(): Drawing {
  const neck =
    'M-150 -120Q-120 -226 -52 -196Q-4 -160 50 -178Q104 -196 124 -226Q176 -214 168 -160Q150 -112 88 -108Q20 -108 -30 -136Q-72 -158 -96 -112Z';
  const pillar = 'M124 -186Q196 -60 156 70Q128 160 44 216L8 182Q86 124 108 50Q134 -50 96 -132Z';
  const body = 'M-162 -132L-98 -140Q-72 30 54 186L22 222Q-10 226 -34 196Q-150 70 -162 -132Z';
  return [
    brass(
      Array.from({ length: 8 }, (_, i) => {
        const x = -74 + i * 24;
        return path(`M${x} ${-150 + i * 5}h5V${-70 + i * 30}h-5z`, '#fff6d0');
      }),
    ),
    Array.from({ length: 8 }, (_, i) => {
      const x = -72 + i * 24;
      return stroke(`M${x} ${-140 + i * 4}l.5 ${60 + i * 26}`, '#fff2b8', 7);
    }),
    brass(path(pillar, down(...gold))),
    brass(path(body, down('#ffb45a', '#d8702a', '#a8481a'))),
    clipped(body, stroke('M-140 -120Q-116 60 18 204', '#ffd88a', 9)),
    brass(path(neck, down(...gold))),
    spots('-74 -152, -44 -142, -14 -130, 18 -124, 50 -122, 82 -126').map(([x, y]) =>
      circle(x, y, 7, '#b4540e'),
    ),
    at(148, -186, 1, raised(circle(0, 0, 30, '#ffe27a')), circle(0, 0, 13, '#e88a10')),
    at(-104, 10, 1, turned(-14, raised(clover(30, 3)))),
    glint(130, 30, 20),
    glint(-20, -176, 15),
  ];
}

function luckyClover(): Drawing {
  return [
    leaf(path('M-8 20Q40 110 20 200Q30 222 60 212Q84 110 22 10Z', down('#7fe06a', '#2a9a4e'))),
    at(
      0,
      -30,
      1,
      leaf(clover(188, 4)),
      [45, 135, 225, 315].map((angle) =>
        turned(
          angle,
          stroke('M0 -20Q4 -70 0 -128M-62 -128Q-40 -90 -6 -60M62 -128Q40 -90 6 -60', '#d4ffa0', 9, {
            opacity: 0.75,
          }),
        ),
      ),
    ),
    at(82, -118, 1, ellipse(0, 0, 19, 24, '#ffffff', { opacity: 0.75 }), ellipse(-5, -7, 6, 9, '#ffffff')),
    glint(-150, -130, 22),
    glint(-96, 74, 17),
  ];
}

function tinWhistle(): Drawing {
  const tube = [
    brass(rect(-33, -150, 66, 376, down(...gold), 14)),
    rect(-22, -140, 13, 350, '#fffbd8', 6, { opacity: 0.7 }),
    [-54, -6, 42, 96, 142, 186].map((y) => [
      ellipse(4, y, 14, 15, '#8a3c08'),
      ellipse(4, y + 3, 11, 11, '#4a1a0a'),
    ]),
    brass(
      path(
        'M-40 -100V-186Q-40 -226 -8 -236H22Q44 -236 44 -206V-100Q0 -88 -40 -100Z',
        down('#6fe07a', '#2fa458', '#1a7a44'),
      ),
    ),
    rect(-18, -150, 40, 24, '#0a4a2a', 5),
    path('M-18 -150H22L14 -136H-10Z', '#a8f0a0'),
  ];
  const bow = [
    ribbon(
      path(
        'M-6 8Q-60 70 -50 132L-16 108L8 130Q16 60 10 8ZM6 8Q70 50 84 116L52 108L36 136Q0 70 -2 8Z',
        down('#ff8a6a', '#e8303e'),
      ),
    ),
    ribbon(
      path(
        'M0 0Q-50 -66 -112 -44Q-134 0 -106 44Q-50 54 0 0ZM0 0Q50 -66 112 -44Q134 0 106 44Q50 54 0 0Z',
        down('#ff9a7a', '#f0404a'),
      ),
      circle(0, 0, 27, '#ff7a5e'),
    ),
  ];
  return [
    turned(38, at(0, 0, 1.12, tube)),
    at(72, -94, 0.6, turned(30, bow)),
    glint(-60, 84, 20),
    glint(146, -140, 16),
  ];
}

export default [harp, luckyClover, tinWhistle] satisfies Souvenirs;
