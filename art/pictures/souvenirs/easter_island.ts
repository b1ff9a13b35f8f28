/** Easter Island: a stone head, a necklace of shells and a carved turtle. */
import {
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  polar,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { stoneHead } from '../../motifs/places/easter_island';
import { edgedIn, glint } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const carved = edgedIn('#4a2a3c', '#4a1a4a');
const pearly = edgedIn('#7a2a3c', '#8a1a5a');
const wooden = edgedIn('#4a1a10', '#5a1a0a');
const reddish = ['#f0a060', '#d07038', '#98481f'] as const;

const head = (): Drawing => [
  carved(path('M-142 214L-122 158H122L142 214Q0 226 -142 214Z', down('#ffb06a', '#e0603a', '#a8342c'))),
  stroke('M-104 186l20 -12l20 12l20 -12l20 12l24 -12l24 12l20 -12l20 12l20 -12l20 12', '#ffe2a8', 8),
  at(0, 154, 1.46, stoneHead({ stone: '#c0a8a4', isCrowned: true, edge: carved })),
  glint(-52, -90, 20),
  glint(54, -176, 17),
];

function necklace(): Drawing {
  // Wider at the bottom, with small shells between the large ones.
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

/** Characters of a script that nobody can read any more, each about 40 high. */
const signs = [
  'M0 20V-4M0 -4L-13 8M0 -4L13 8M-9 20L0 8L9 20M0 -13a6 6 0 1 1 0.1 0',
  'M-15 4Q0 -18 15 4Q0 20 -15 4L-22 -8M-15 4L-22 14',
  'M-10 18Q-14 -6 2 -16L14 -10L4 -6Q10 10 -2 18M-6 18V24M2 18V24',
  'M-11 -16A18 18 0 1 0 -11 20A13 13 0 1 1 -11 -16',
  'M0 22V-18M-13 -12L0 2L13 -12M-13 4L0 18L13 4',
  'M-14 18Q-14 -14 0 -16Q14 -14 14 18M-14 2H14',
] as const;

/** A carved turtle with the characters on its shell. */
function turtle(): Drawing {
  const shell =
    'M0 -146C86 -146 142 -76 142 8C142 96 84 168 0 168C-84 168 -142 96 -142 8C-142 -76 -86 -146 0 -146Z';
  const flippers = [
    wooden(
      path(
        'M78 -92C130 -150 192 -146 226 -84C236 -58 224 -40 204 -52C172 -70 140 -54 116 -26Z',
        down(...reddish),
      ),
    ),
    wooden(
      path(
        'M92 104C140 112 168 146 164 190C160 212 136 212 122 194C108 176 84 164 62 150Z',
        down(...reddish),
      ),
    ),
  ];
  return at(
    -6,
    -4,
    0.95,
    turned(
      14,
      wooden(path('M-20 150L0 218L20 150Z', reddish[1])),
      flippers,
      mirrored(flippers),
      wooden(path('M-40 -118C-66 -176 -46 -226 0 -226C46 -226 66 -176 40 -118Z', down(...reddish))),
      [-27, 27].map((x) => [circle(x, -186, 11, '#ffffff'), circle(x, -188, 6, '#2c1010')]),
      wooden(path(shell, down('#b85a2c', '#8a3a20', '#642418'))),
      path(shell, 'none', { stroke: '#ffc47a', strokeWidth: 8, transform: 'translate(0 2) scale(0.84)' }),
      spots('0 -76, -68 -20, 68 -20, 0 14, -62 74, 62 74, 0 112').map(([x, y], i) =>
        at(x, y, 1.45, stroke(signs[i % signs.length] ?? '', '#ffe6b4', 7)),
      ),
      stroke('M-112 -52Q-90 -106 -40 -124', '#ffd0a0', 10, { opacity: 0.8 }),
      glint(96, -70, 19),
      glint(-184, -92, 15),
    ),
  );
}

export default [head, necklace, turtle] satisfies Souvenirs;
