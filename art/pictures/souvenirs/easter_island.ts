/** Easter Island: a stone head, a necklace of shells and a tablet of signs. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  polar,
  rect,
  stroke,
  turned,
} from '../../lib/svg';
import { stoneHead } from '../../motifs/places/easter_island';
import { edgedIn, glint } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const carved = edgedIn('#4a2a3c', '#4a1a4a');
const pearly = edgedIn('#7a2a3c', '#8a1a5a');
const wooden = edgedIn('#4a1a10', '#5a1a0a');

const head = (): Drawing => [
  carved(path('M-142 214L-122 158H122L142 214Q0 226 -142 214Z', down('#ffb06a', '#e0603a', '#a8342c'))),
  stroke('M-104 186l20 -12l20 12l20 -12l20 12l24 -12l24 12l20 -12l20 12l20 -12l20 12', '#ffe2a8', 8),
  at(0, 154, 1.46, stoneHead({ stone: '#c0a8a4', isCrowned: true, edge: carved })),
  glint(-52, -90, 20),
  glint(54, -176, 17),
];

function necklace(): Drawing {
  // Hung over the head, widest at its foot; small shells between the large ones.
  const places = Array.from({ length: 15 }, (_, i) => {
    const angle = -66 + i * 22.3;
    const [x, y] = polar(angle, 1);
    return { x: x * 150, y: y * 158 - 22, angle, isLarge: i % 2 === 0 };
  });
  const cowrie = (colours: readonly string[]): Drawing => [
    pearly(ellipse(0, 0, 37, 27, down(...colours))),
    stroke('M-22 0Q0 6 22 0', '#8a4a3a', 6),
    stroke('M-14 -5v12M-4 -4v12M6 -4v12M16 -5v11', '#8a4a3a', 3),
  ];
  return [
    pearly(
      stroke(
        'M58 -170C-90 -210 -160 -110 -150 -16C-140 80 -70 136 0 136C70 136 140 80 150 -16C156 -80 120 -150 70 -168',
        '#e8a05a',
        12,
      ),
    ),
    places.map(({ x, y, angle, isLarge }, i) =>
      at(
        x,
        y,
        1,
        turned(
          angle + 90,
          isLarge
            ? cowrie(i % 4 ? ['#ffffff', '#ffe0c0', '#f4b088'] : ['#fff0fa', '#ffb8d4', '#f07aac'])
            : pearly(circle(0, 0, 17, down('#c8fff4', '#3fd0c8', '#1a8f9c'))),
        ),
      ),
    ),
    // The great shell in the middle.
    at(0, 150, 1, [
      pearly(
        path(
          'M0 66C-20 66 -28 52 -30 42C-88 22 -92 -50 -52 -62Q-30 -80 0 -74Q30 -80 52 -62C92 -50 88 22 30 42C28 52 20 66 0 66Z',
          down('#fff6ea', '#ffb48a', '#f0704a'),
        ),
      ),
      stroke('M0 42V-64M-16 38L-40 -54M16 38L40 -54M-26 32L-70 -24M26 32L70 -24', '#fff2e0', 8, {
        opacity: 0.85,
      }),
    ]),
    glint(-128, -64, 17),
    glint(44, 118, 17),
  ];
}

/** Signs of a script that nobody can read any more, each some 40 high. */
const signs = [
  'M0 20V-4M0 -4L-13 8M0 -4L13 8M-9 20L0 8L9 20M0 -13a6 6 0 1 1 0.1 0',
  'M-15 4Q0 -18 15 4Q0 20 -15 4L-22 -8M-15 4L-22 14',
  'M-10 18Q-14 -6 2 -16L14 -10L4 -6Q10 10 -2 18M-6 18V24M2 18V24',
  'M-11 -16A18 18 0 1 0 -11 20A13 13 0 1 1 -11 -16',
  'M0 22V-18M-13 -12L0 2L13 -12M-13 4L0 18L13 4',
  'M-14 18Q-14 -14 0 -16Q14 -14 14 18M-14 2H14',
] as const;

function tablet(): Drawing {
  const board =
    'M-214 -64Q-220 -118 -168 -114Q-110 -136 -50 -122Q20 -134 84 -118L112 -94L138 -112Q206 -122 214 -62Q226 0 210 66Q200 116 140 110Q60 128 -10 116Q-90 130 -150 112Q-212 116 -214 62Q-228 0 -214 -64Z';
  const rows = [-72, -1, 70];
  return [
    // Two blocks to stand on.
    wooden(
      path(
        'M-150 214L-132 120H-70L-52 214ZM150 214L132 120H70L52 214Z',
        down('#ffcf6a', '#e8963a', '#a85a24'),
      ),
    ),
    at(
      0,
      38,
      1.03,
      turned(-7, [
        wooden(path(board, down('#d8803c', '#a84e28', '#7a3018'))),
        clipped(
          board,
          rows.map((y) => rect(-240, y - 31, 480, 60, '#4a1a10', 14, { opacity: 0.38 })),
          rows.map((y, row) =>
            Array.from({ length: 7 }, (_, i) =>
              at(
                i * 60 - 180,
                y - 1,
                1.2,
                // Every other row is upside down: one turns the tablet while reading.
                turned(
                  row % 2 ? 180 : 0,
                  stroke(signs[(i * 5 + row * 2) % signs.length] ?? '', '#ffe6b4', 7),
                ),
              ),
            ),
          ),
        ),
        stroke('M-196 -70Q-190 -100 -160 -100Q-100 -118 -40 -106', '#ffd0a0', 9, { opacity: 0.8 }),
        glint(178, -78, 20),
        glint(-184, 76, 16),
      ]),
    ),
  ];
}

export default [head, necklace, tablet] satisfies Souvenirs;
