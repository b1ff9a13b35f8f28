/** The Alps: a cowbell, a pair of skis and a cuckoo clock. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  mirrored,
  path,
  polar,
  rect,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const brass = edgedIn('#6a2c04', '#7a1c00');
const leather = edgedIn('#5a0a1c', '#6a0a2a');
const lacquer = edgedIn('#1a2a6a', '#2a1a6a');
const wooden = edgedIn('#4a1e0a', '#5a1a0a');

const edelweiss = (size: number): Drawing =>
  at(0, 0, size, [
    Array.from({ length: 8 }, (_, i) =>
      turned(i * 45, path('M0 0Q-13 -24 0 -42Q13 -24 0 0Z', i % 2 ? '#ffffff' : '#e4ecff')),
    ),
    spots('0 0, -9 -4, 9 -4, -5 8, 5 8').map(([x, y]) => circle(x, y, 6, '#ffc83a')),
  ]);

function cowbell(): Drawing {
  const bell =
    'M-96 -66H96C116 -20 128 70 156 158Q160 178 138 180H-138Q-160 178 -156 158C-128 70 -116 -20 -96 -66Z';
  const strap = 'M-140 -204H140L112 -62H-112Z';
  return [
    brass(circle(0, 190, 30, down('#ffcf4a', '#c8741a'))),
    brass(path(bell, down('#fff2a0', '#ffcb38', '#f0a020', '#d87a10'))),
    clipped(bell, path('M-170 128Q0 158 170 128V160Q0 190 -170 160Z', '#c8641a', { opacity: 0.6 })),
    stroke('M-86 -30Q-104 40 -122 110', '#ffffff', 15, { opacity: 0.75 }),
    at(0, 50, 1, edelweiss(1.5)),
    // The broad strap for the cow's neck.
    leather(path(strap, down('#ff7a5e', '#e0303c', '#a81a34'))),
    [-184, -88].map((y) =>
      stroke(`M${-120 - (y + 88) * 0.16} ${y}H${120 + (y + 88) * 0.16}`, '#ffd98a', 6, {
        strokeDasharray: '12 11',
      }),
    ),
    [-76, 0, 76].map((x) => at(x, -136, 1, edelweiss(0.78))),
    brass(rect(-56, -74, 112, 26, down(...gold), 10)),
    glint(84, 10, 22),
    glint(118, -160, 16),
  ];
}

function skis(): Drawing {
  const ski = (): Drawing => {
    const board = 'M-31 214V-142C-31 -192 -20 -222 0 -230C20 -222 31 -192 31 -142V214Q0 224 -31 214Z';
    return [
      leather(path(board, down('#ff8a6a', '#ee3a46', '#c81a3a'))),
      clipped(
        board,
        path('M-40 -250H40V-132L0 -104L-40 -132Z', '#ffffff'),
        rect(-40, 172, 80, 60, '#ffffff'),
      ),
      lacquer(rect(-26, 86, 52, 50, down('#7a8ad0', '#2c3a7a'), 12)),
      stroke('M-15 -96V0', '#ffffff', 7, { opacity: 0.7 }),
    ];
  };
  return [
    turned(-27, ski()),
    turned(27, ski()),
    at(0, -16, 1.1, [leather(circle(0, 0, 38, down('#fff8e0', '#ffd98a'))), edelweiss(0.8)]),
    glint(-74, -60, 18),
    glint(82, 112, 16),
  ];
}

function cuckooClock(): Drawing {
  const roof = 'M0 -216L196 -76L168 -42L0 -160L-168 -42L-196 -76Z';
  const leaf = (x: number, y: number, angle: number): Drawing =>
    at(x, y, 1, turned(angle, raised(path('M0 0Q18 -26 52 -16Q44 14 0 0Z', down('#8fdc5a', '#2f9a48')))));
  const hand = (angle: number, length: number, width: number): Drawing => {
    const [x, y] = polar(angle, length, 0, 34);
    return stroke(`M0 34L${x} ${y}`, '#4a1e2a', width);
  };
  const weight = (x: number, y: number): Drawing => [
    brass(rect(x - 6, 106, 12, y - 100, '#ffcf4a')),
    wooden(
      path(
        `M${x} ${y - 8}Q${x + 26} ${y + 18} ${x + 15} ${y + 54}Q${x} ${y + 68} ${x - 15} ${y + 54}Q${x - 26} ${y + 18} ${x} ${y - 8}Z`,
        down('#c88a58', '#7a4020'),
      ),
    ),
  ];
  return [
    weight(-66, 154),
    weight(66, 140),
    wooden(path('M-138 118V-72L0 -176L138 -72V118Q0 134 -138 118Z', down('#e8a060', '#c4743a', '#94502a'))),
    // The door is open, because it is exactly four o'clock.
    wooden(path('M-34 -62V-106Q-34 -136 0 -136Q34 -136 34 -106V-62Z', '#5a2a1a')),
    raised(
      path('M-38 -62L-72 -52V-112Q-62 -128 -38 -128Z', '#e8503c'),
      path('M38 -62L72 -52V-112Q62 -128 38 -128Z', '#e8503c'),
    ),
    raised(path('M-22 -62Q-26 -106 2 -108Q26 -106 22 -62Z', down('#7fd0ff', '#2f8fe8'))),
    path('M-4 -92L-26 -84L-4 -78Z', '#ffb02e'),
    circle(6, -92, 5, '#1a2048'),
    brass(circle(0, 34, 80, down('#fff8e4', '#ffe6b0'))),
    Array.from({ length: 12 }, (_, i) => {
      const [x, y] = polar(i * 30, 62, 0, 34);
      return circle(x, y, i % 3 ? 4.5 : 8, '#8a4424');
    }),
    hand(-90, 50, 9),
    hand(30, 34, 11),
    circle(0, 34, 10, '#e8503c'),
    wooden(path(roof, down('#b4683a', '#7a3c1c'))),
    leaf(-20, -196, 158),
    leaf(20, -196, 22),
    raised(circle(0, -200, 17, '#ff5a5e')),
    leaf(-110, -112, 190),
    mirrored(leaf(-110, -112, 190)),
    glint(-104, -30, 18),
    glint(40, 0, 14),
  ];
}

export default [cowbell, skis, cuckooClock] satisfies Souvenirs;
