/** Japan: a lucky cat, carp streamers and a wooden doll. */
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
  rect,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const white = ['#ffffff', '#fff8f2', '#e8d4dc'] as const;
const red = ['#ff8a6e', '#ee3346', '#b81434'] as const;
const china = edgedIn('#5a2440', '#6a1a5a');
const golden = edgedIn('#6a2c04', '#7a1c00');
const navy = edgedIn('#10246a', '#1a1a6a');
const bamboo = edgedIn('#2f4a14', '#2a4a1a');
const lacquer = edgedIn('#5f0420', '#4a0030');

function luckyCat(): Drawing {
  const ear = [
    china(path('M-96 -92Q-112 -176 -90 -186Q-62 -184 -22 -142Z', down(...white))),
    path('M-84 -118Q-92 -158 -82 -164Q-64 -160 -46 -142Z', '#ff8f9c'),
  ];
  const side = [
    path('M-62 -78Q-46 -58 -26 -78', 'none', { stroke: '#3a1a30', strokeWidth: 9, strokeLinecap: 'round' }),
    circle(-70, -48, 15, '#ff9aa8', { opacity: 0.7 }),
    stroke('M-104 -66L-74 -60M-104 -42L-76 -44', '#3a1a30', 5),
  ];
  return [
    china(path('M-104 210C-146 150 -126 40 -70 0H70C126 40 146 150 104 210Q0 226 -104 210Z', down(...white))),
    // The paw that beckons.
    china(
      path('M78 40C74 -20 96 -60 92 -104C90 -150 156 -154 160 -106C164 -52 150 30 118 74Z', down(...white)),
    ),
    stroke('M112 -128V-112M130 -130V-114', '#c89ab0', 6),
    china(ellipse(-72, 192, 44, 25, down(...white)), ellipse(72, 192, 44, 25, down(...white))),
    ear,
    mirrored(ear),
    china(
      path(
        'M-118 -62C-118 -130 -64 -158 0 -158C64 -158 118 -130 118 -62C118 2 60 28 0 28C-60 28 -118 2 -118 -62Z',
        down(...white),
      ),
    ),
    side,
    mirrored(side),
    path('M-10 -60H10L0 -48Z', '#ee3346'),
    stroke('M0 -48V-42M-20 -42Q-10 -30 0 -42Q10 -30 20 -42', '#3a1a30', 6),
    lacquer(path('M-84 12Q0 52 84 12L92 34Q0 78 -92 34Z', down(...red))),
    golden(circle(0, 52, 20, down(...gold))),
    stroke('M-14 52H14M0 54V66', '#7a3a04', 5),
    // A golden coin.
    golden(ellipse(-16, 132, 52, 70, down(...gold))),
    raised(ellipse(-16, 132, 36, 52, down('#ffdf6a', '#f2a81e'))),
    stroke('M-16 98V166M-36 116Q-16 126 4 116M-36 146Q-16 156 4 146', '#9a5204', 8),
    china(path('M-98 84C-132 110 -118 160 -70 156Q-44 152 -50 130Q-62 104 -98 84Z', down(...white))),
    glint(-58, -126, 17),
    glint(104, 128, 19),
  ];
}

/** Two carp streamers on a bamboo pole: a red one, and a small blue one that follows it. */
function carpStreamers(): Drawing {
  const carp = (edge: typeof china, colours: readonly [string, string, string]): Drawing => {
    const body =
      'M0 -72C70 -98 150 -84 214 -40Q262 -84 318 -92Q300 -40 306 6Q312 44 336 82Q268 72 218 34C150 84 70 96 0 72Z';
    const scales = [0, 1, 2, 3, 4].flatMap((column) =>
      [-2, -1, 0, 1, 2].map((row) => `M${116 + column * 28} ${row * 36 - 18 + (column % 2) * 18}q26 18 0 36`),
    );
    return [
      edge(path('M92 74Q110 128 168 122Q152 96 160 62Z', down(colours[1], colours[2]))),
      edge(path(body, down(...colours))),
      clipped(
        body,
        path('M-10 40Q110 84 240 22V110H-10Z', '#ffffff', { opacity: 0.75 }),
        stroke(scales.join(''), '#ffffff', 8, { opacity: 0.85 }),
        stroke('M250 -50L300 -70M252 -10H300M250 26L304 58', '#ffffff', 9, { opacity: 0.8 }),
        path('M-10 -100H20Q34 0 20 100H-10Z', '#ffffff'),
      ),
      stroke('M96 -74Q120 0 96 76', '#ffd23c', 13),
      circle(60, -20, 27, '#ffffff'),
      circle(62, -18, 15, '#2c1438'),
      circle(57, -25, 5.5, '#ffffff'),
    ];
  };
  return [
    bamboo(rect(-184, -196, 25, 418, across('#e4f08a', '#a8cc4a', '#6a9a34'), 8)),
    stroke('M-180 -60H-164M-180 76H-164M-180 170H-164', '#4a7a2c', 6),
    golden(circle(-172, -206, 26, down(...gold))),
    at(-150, -82, 1.14, turned(-3, carp(lacquer, ['#ff9a6a', '#f0384a', '#c01c44']))),
    at(-150, 102, 0.86, turned(4, carp(navy, ['#7ad0fa', '#2f8ff0', '#2450c0']))),
    glint(40, -150, 19),
    glint(98, 66, 15),
  ];
}

function woodenDoll(): Drawing {
  const wood = edgedIn('#5a2410', '#6a1a10');
  const robe = 'M-74 -28C-104 50 -118 140 -112 206Q0 232 112 206C118 140 104 50 74 -28Z';
  const flower = (x: number, y: number, size: number, colour: string): Drawing =>
    at(
      x,
      y,
      size,
      [0, 72, 144, 216, 288].map((angle) => turned(angle, circle(0, -17, 15, colour))),
      circle(0, 0, 9, '#ffd23c'),
    );
  return [
    wood(path(robe, down('#ff8a7a', '#ee3a50', '#b81838'))),
    clipped(
      robe,
      path('M-30 -40L0 30L30 -40Z', '#fff6e4'),
      stroke('M-46 -44L12 76M46 -44L-6 44', '#ffd66a', 14),
      rect(-130, 82, 260, 38, '#3f5fd0'),
      rect(-130, 82, 260, 7, '#ffd66a'),
      rect(-130, 113, 260, 7, '#ffd66a'),
    ),
    flower(-54, 168, 1.1, '#ffffff'),
    flower(24, 182, 0.9, '#ffc4da'),
    flower(72, 152, 0.8, '#ffffff'),
    flower(0, 101, 0.66, '#ffb0cc'),
    wood(
      path(
        'M-124 -110C-124 -182 -68 -222 0 -222C68 -222 124 -182 124 -110C124 -40 66 -4 0 -4C-66 -4 -124 -40 -124 -110Z',
        down('#ffeed2', '#ffdcb0', '#eab684'),
      ),
    ),
    clipped(
      'M-124 -110C-124 -182 -68 -222 0 -222C68 -222 124 -182 124 -110C124 -40 66 -4 0 -4C-66 -4 -124 -40 -124 -110Z',
      path(
        'M-140 -230H140V-90C110 -100 96 -130 84 -152Q0 -122 -84 -152C-96 -130 -110 -100 -140 -90Z',
        down('#5a3a5c', '#2c1a38'),
      ),
    ),
    stroke('M-84 -186Q-46 -208 0 -210', '#b89ac8', 10, { opacity: 0.7 }),
    flower(86, -172, 1.15, '#ff6f9c'),
    [-46, 46].map((x) => [
      stroke(`M${x - 17} -82Q${x} -98 ${x + 17} -82`, '#3a1a30', 8),
      circle(x * 1.5, -54, 14, '#ff8a8a', { opacity: 0.6 }),
    ]),
    path('M-13 -48Q0 -56 13 -48Q0 -28 -13 -48Z', '#e2304a'),
    spots('-92 60 15, 96 30 16').map(([x, y, size]) => glint(x, y, size)),
  ];
}

export default [luckyCat, carpStreamers, woodenDoll] satisfies Souvenirs;
