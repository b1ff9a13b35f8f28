/** Japan: a lucky cat, a wind chime and a wooden doll. */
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

const white = ['#ffffff', '#fff8f2', '#e8d4dc'] as const;
const red = ['#ff8a6e', '#ee3346', '#b81434'] as const;
const china = edgedIn('#5a2440', '#6a1a5a');
const golden = edgedIn('#6a2c04', '#7a1c00');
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

function windChime(): Drawing {
  const glass = edgedIn('#0c4a7a', '#1a3a8a');
  const bell =
    'M-118 -20C-150 -130 -76 -190 0 -190C76 -190 150 -130 118 -20Q112 2 84 -2Q0 -16 -84 -2Q-112 2 -118 -20Z';
  const fish = 'M-44 0C-26 -26 18 -26 38 -2L66 -20Q60 0 66 20L38 4C18 26 -26 24 -44 0Z';
  return turned(
    4,
    lacquer(rect(-8, -222, 16, 40, '#ee3346', 7)),
    glass(path(bell, down('#d4f6ff', '#7ad0fa', '#3f94ec'))),
    clipped(
      bell,
      path('M-150 -40Q-60 -78 20 -46T160 -52V20H-150Z', '#ffffff', { opacity: 0.55 }),
      at(-34, -98, 1, turned(-14, path(fish, down('#ff8a5a', '#ee3340')), circle(-26, -3, 5, '#ffffff'))),
      at(58, -72, 0.72, turned(190, path(fish, down('#ffb84a', '#f0782a')), circle(-26, -3, 5, '#ffffff'))),
    ),
    stroke('M-104 -68C-112 -126 -72 -162 -30 -170', '#ffffff', 15, { opacity: 0.9 }),
    lacquer(rect(-10, -16, 20, 86, '#ee3346')),
    golden(ellipse(0, 30, 32, 22, down(...gold))),
    china(path('M-44 62H44V206Q0 218 -44 206Z', down('#fffdf6', '#fff0d4'))),
    rect(-44, 66, 88, 16, '#ee3346'),
    [0, 72, 144, 216, 288].map((angle) => at(0, 130, 1, turned(angle, ellipse(0, -19, 13, 17, '#ff8fb8')))),
    circle(0, 130, 9, '#ffe27a'),
    stroke('M-22 176H22M-22 190H12', '#8fc4f0', 7),
    glint(86, -116, 20),
  );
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

export default [luckyCat, windChime, woodenDoll] satisfies Souvenirs;
