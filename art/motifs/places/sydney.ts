/** Sydney. Each landmark has its origin at the centre of its base. */
import { darker, lighter } from '../../lib/colours';
import { emoji } from '../../lib/emoji';
import { large, small, solid } from '../../lib/light';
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
  short,
  stroke,
  turned,
} from '../../lib/svg';
import { boat } from './boats';
import { arched, face, lighthouse } from './common';
import { type Landmark, landmark } from './landmark';
import { palmTree } from './trees';

// The opera ------------------------------------------------------------------------------------------

/** One white sail of the roof, `h` high, that opens to the right over a wall of glass; its back foot is at 0, 0. */
function shell(h: number): Drawing {
  const p = (...values: number[]) => values.map((value) => short(value * h)).join(' ');
  const side = `M0 0C${p(-0.04, -0.52)} ${p(0.24, -0.92)} ${p(0.8, -1)}C${p(0.6, -0.72)} ${p(0.5, -0.36)} ${p(0.52, 0)}Z`;
  const mouth = `M${p(0.52, 0)}C${p(0.5, -0.36)} ${p(0.6, -0.72)} ${p(0.8, -1)}C${p(0.92, -0.66)} ${p(0.94, -0.3)} ${p(0.9, 0)}Z`;
  const ribs = [0.06, 0.2, 0.36, 0.53, 0.68].map(
    (x, i) => `M${p(0.4, 0)}Q${p(0.28 + x * 0.2, -0.4)} ${p(x, [-0.42, -0.67, -0.84, -0.93, -0.98][i] ?? 0)}`,
  );
  return [
    path(mouth, down('#ffd98a', '#e88a4a', '#7a4a78')),
    clipped(
      mouth,
      stroke(
        [0.6, 0.68, 0.76, 0.84].map((x) => `M${p(x, 0)}L${p(x * 0.5 + 0.4, -1)}`).join('') +
          `M${p(0.4, -0.22)}H${short(h)}M${p(0.4, -0.44)}H${short(h)}`,
        '#5a3a6a',
        h * 0.012,
        { opacity: 0.6 },
      ),
    ),
    small(stroke(`M${p(0.8, -1)}C${p(0.92, -0.66)} ${p(0.94, -0.3)} ${p(0.9, 0)}`, '#ffffff', h * 0.045)),
    stroke(side, '#8f9ccc', h * 0.035, { opacity: 0.6 }),
    large(path(side, down('#ffffff', '#fffdf6', '#d8def4'))),
    clipped(side, stroke(ribs.join(''), '#b9c2de', h * 0.01, { opacity: 0.75 })),
  ];
}

/** The opera below its white sails, on a terrace with broad stairs. */
export const opera = landmark(660, 506, () => {
  const sail = (x: number, y: number, h: number): Drawing => at(x, y, 1, shell(h));
  const back = (x: number, y: number, h: number): Drawing => at(x, y, 1, mirrored(shell(h)));
  return [
    back(-52, -96, 270),
    sail(-112, -94, 404),
    sail(62, -90, 284),
    sail(166, -86, 174),
    back(-172, -86, 158),
    large(path('M-324 0L-306 -92H308L328 0Z', down('#ffe6cc', '#f0bf96', '#cf9474'))),
    small(rect(-316, -100, 634, 16, '#fff4e4', 5)),
    [-272, -230, -188, 168, 210, 252].map((x) => rect(x, -70, 28, 20, '#8fd8fa', 4)),
    Array.from({ length: 7 }, (_, i) =>
      rect(-116 - i * 5, -86 + i * 12.4, 232 + i * 10, 13, i % 2 ? '#f4cda6' : '#fff4e4', 2),
    ),
  ];
});

// The harbour ----------------------------------------------------------------------------------------

/** Green and yellow, like all that cross the harbour. */
export const ferry = boat({ drive: 'engine', hull: '#2f9a5c', trim: '#ffcf3a', length: 190 });

/** The keeper's house beside it. */
export const harbourLight = landmark(240, 330, () => [
  at(36, 0, 1, lighthouse()),
  solid(rect(-100, -66, 100, 66, face('#fffaf0'), 4)),
  solid(path('M-112 -60L-86 -104H-14L12 -60Z', face('#3f8fe0'))),
  arched(-74, -18, 18, 30, '#6fb4e8'),
  arched(-34, 0, 22, 42, '#e8604a'),
]);

/** A rosy cockatoo with grey wings, flying to the left. */
export const cockatoo = landmark(190, 150, () => [
  small(path('M52 -62L98 -44L90 -34L100 -22Q66 -18 34 -44Z', down('#dfe4f4', '#9aa6cc'))),
  small(path('M-8 -66Q-36 -126 -8 -150Q4 -130 18 -126Q14 -100 20 -66Z', '#a4b0d4')),
  solid(
    path(
      'M-62 -76Q-56 -98 -32 -94Q20 -86 56 -60Q40 -34 4 -34Q-34 -34 -50 -54Q-64 -62 -62 -76Z',
      face('#ff6f9c'),
    ),
  ),
  solid(
    path(
      'M-10 -62Q10 -140 84 -148Q72 -128 78 -118Q60 -110 62 -98Q44 -92 44 -78Q26 -56 -10 -54Z',
      down('#f0f2fc', '#b9c2e0', '#8f9ac4'),
    ),
  ),
  small(path('M-38 -90Q-48 -116 -26 -124Q-30 -112 -20 -110Q-18 -118 -8 -118Q-18 -104 -20 -88Z', '#ffe4ee')),
  path('M-62 -80Q-80 -74 -72 -56Q-64 -60 -56 -62Z', '#fff0d0'),
  circle(-45, -76, 5, '#20304a'),
]);

// The beach ------------------------------------------------------------------------------------------

/** Vertical, 400 high, centred on the origin. `edge` draws its outline. */
export const surfboard = (
  [board, stripe, line]: readonly [string, string, string],
  edge: (...shapes: Drawing[]) => string = solid,
): Drawing => {
  const outline =
    'M0 -204C46 -160 66 -70 62 20C60 92 44 156 24 200H-24C-44 156 -60 92 -62 20C-66 -70 -46 -160 0 -204Z';
  return [
    edge(path(outline, down(lighter(board, 0.45), board, darker(board, 0.08)))),
    clipped(
      outline,
      path('M-80 40Q0 -30 80 40V110Q0 40 -80 110Z', stripe),
      path('M-80 128Q0 58 80 128V146Q0 76 -80 146Z', stripe),
    ),
    stroke('M0 -186V186', line, 5),
    [0, 72, 144, 216, 288].map((angle) => at(0, -78, 1, turned(angle, ellipse(0, -19, 12, 17, '#ffffff')))),
    circle(0, -78, 8, '#ffc83a'),
    stroke('M-44 -50Q-42 -110 -18 -154', '#ffffff', 7, { opacity: 0.75 }),
  ];
};

const board = (x: number, colours: readonly [string, string, string], angle = 0, size = 0.4): Drawing =>
  at(x, -202 * size, size, turned(angle, surfboard(colours)));

const reef = ['#ff7a5a', '#ffd84a', '#ffffff'] as const;
const lagoon = ['#3fc8d8', '#ffffff', '#ff7a5a'] as const;
const sunny = ['#ffd23c', '#ef4a6a', '#ffffff'] as const;

/** Two boards that wait in the sand. */
export const boards = landmark(110, 170, () => [
  ellipse(0, -2, 50, 8, '#c9a86a', { opacity: 0.5 }),
  board(-24, lagoon, -7),
  board(26, reef, 6, 0.37),
]);

/** A striped umbrella and a towel below it. */
export const beachUmbrella = (colour: string, towel = '#ffd84a'): Landmark =>
  landmark(150, 130, () => [
    small(path('M-60 -14H34L46 2H-72Z', towel)),
    path('M-36 -14H-22L-30 2H-46ZM2 -14H14L20 2H6Z', '#ffffff', { opacity: 0.85 }),
    stroke('M22 -4L6 -108', '#c98a4a', 5),
    at(
      4,
      -66,
      1,
      turned(
        -9,
        solid(
          [-70, -42, -14, 14, 42].map((x, i) =>
            path(
              `M0 -58Q${x * 0.62} -46 ${x} 0q14 12 28 0Q${(x + 28) * 0.62} -46 0 -58Z`,
              i % 2 ? '#ffffff' : colour,
            ),
          ),
        ),
        small(circle(0, -58, 5, '#ffcf3a')),
      ),
    ),
  ]);

/** Where the lifeguards watch the waves, between their red and yellow flags. */
export const lifeguardTower = landmark(230, 270, () => {
  const flag = (x: number): Drawing => [
    stroke(`M${x} 0V-128`, '#c98a4a', 5),
    small(path(`M${x + 2} -128q26 -9 50 2v18q-24 -10 -50 -1z`, '#ef4a3a')),
    path(`M${x + 2} -109q26 -9 50 2v18q-24 -10 -50 -1z`, '#ffd23c'),
  ];
  return [
    stroke('M-52 0L-40 -104M52 0L40 -104M-50 -34L44 -78M50 -34L-44 -78', '#d8955a', 9),
    stroke('M64 -4L44 -100M84 -4L64 -100M68 -24h19M62 -48h19M58 -72h19', '#a8683a', 5),
    small(rect(-74, -116, 148, 15, down('#f4c48a', '#c8864a'), 5)),
    solid(rect(-54, -192, 108, 78, down('#ffffff', '#fff4dc', '#f0d2a4'), 5)),
    rect(-42, -180, 84, 34, down('#d6f4ff', '#6fb8e8'), 4),
    small(rect(-54, -140, 108, 15, '#ef4a3a')),
    solid(path('M-74 -186L-50 -226H50L74 -186Q0 -174 -74 -186Z', down('#ffe27a', '#ffc02e', '#ec9a1a'))),
    stroke('M0 -226V-262', '#a8683a', 4),
    small(path('M2 -264q20 -8 36 2q-16 8 -36 16z', '#ef4a3a')),
    emoji('1f6df', -62, -80, 42),
    flag(-106),
    board(98, sunny, 8, 0.34),
  ];
});

/** A pool in the rocks, which the waves fill. */
export const oceanPool = landmark(
  430,
  130,
  () => [
    small(path('M-208 -12L-160 -122H168L212 -12Q0 14 -208 -12Z', down('#fff8ea', '#f0d8b0', '#d0ac80'))),
    path('M-178 -20L-142 -110H148L182 -20Q0 0 -178 -20Z', down('#2fa8d8', '#5fd8f0', '#a4f4f4')),
    [-0.5, 0, 0.5].map((share) =>
      stroke(`M${share * 172} -108L${share * 216} -18`, share ? '#ff7a5a' : '#ffd23c', 5, {
        strokeDasharray: '3 9',
      }),
    ),
    [
      [-104, -48, '#ef4a6a'],
      [-36, -76, '#ffd23c'],
      [62, -46, '#2f8de0'],
      [118, -82, '#ff8a3a'],
    ].map(([x, y, cap]) => [
      stroke(`M${Number(x) + 12} ${Number(y) + 4}h26`, '#ffffff', 5, { opacity: 0.8 }),
      small(circle(Number(x), Number(y), 9, '#ffcfa8')),
      path(`M${Number(x) - 9} ${y}a9 9 0 0 1 18 0z`, String(cap)),
    ]),
    [-176, 176].map((x) => small(rect(x - 12, -34, 24, 20, '#ffffff', 4))),
  ],
  { bare: true },
);

// The town -------------------------------------------------------------------------------------------

/** A narrow house with balconies of white iron lace. */
export const laceHouse = (wall: string, roof = '#6f86b8'): Landmark =>
  landmark(146, 240, () => {
    const lace = (y: number): Drawing => [
      path(
        [0, 1, 2, 3, 4, 5].map((i) => `M${i * 22 - 66} ${y}h22q-2 20 -11 20t-11 -20z`).join(''),
        '#ffffff',
      ),
      rect(-68, y - 6, 136, 8, '#ffffff', 3),
    ];
    const storey = (y: number, hasDoor: boolean): Drawing => [
      rect(-60, y - 82, 120, 82, down(darker(wall, 0.12), wall)),
      hasDoor
        ? [arched(-30, y, 30, 58, '#4a5a9a'), arched(26, y - 16, 30, 44, '#bfe8ff')]
        : [-30, 26].map((x) => [
            arched(x, y, 30, 58, '#bfe8ff'),
            stroke(`M${x} ${y - 56}V${y}`, '#ffffff', 3),
          ]),
      lace(y - 80),
      [-64, 0, 64].map((x) => rect(x - 2.5, y - 80, 5, 80, '#ffffff')),
    ];
    return [
      small(rect(24, -232, 24, 52, '#e88560', 3), rect(20, -238, 32, 11, '#ffffff', 3)),
      solid(rect(-66, -204, 132, 204, face(wall), 4)),
      solid(path('M-72 -168Q-64 -196 -52 -208H52Q64 -196 72 -168Z', face(roof))),
      stroke('M-44 -206L-54 -170M-18 -206L-20 -170M18 -206L20 -170M44 -206L54 -170', darker(roof, 0.2), 3, {
        opacity: 0.5,
      }),
      storey(-88, false),
      small(rect(-70, -92, 140, 9, lighter(wall, 0.6), 3)),
      stroke(
        `M-66 -116H66${Array.from({ length: 13 }, (_, i) => `M${i * 10.6 - 63.6} -116V-94`).join('')}`,
        '#ffffff',
        3.4,
      ),
      storey(0, true),
      small(rect(-72, -8, 144, 9, '#fff4e0', 3)),
    ];
  });

/** The house of palms in the botanic garden. */
export const palmHouse = landmark(520, 230, () => {
  const dome = 'M-104 -96C-104 -176 -50 -212 0 -212C50 -212 104 -176 104 -96Z';
  const glass = down('#f0fffa', '#b4f0e4', '#6fd0c4');
  const wing = (side: number): Drawing => {
    const outline = `M${side * 84} 0V-88Q${side * 150} -128 ${side * 216} -88V0Z`;
    return [
      solid(path(outline, glass)),
      clipped(
        outline,
        at(side * 150, 0, 0.62, palmTree.draw()),
        path(outline, glass, { opacity: 0.45 }),
        stroke(
          `${[104, 132, 160, 188].map((x) => `M${side * x} 0V-130`).join('')}M-230 -78H230M-230 -40H230`,
          '#ffffff',
          4,
        ),
      ),
      stroke(`M${side * 84} -88Q${side * 150} -128 ${side * 216} -88V0`, '#ffffff', 7),
    ];
  };
  const flowers = (x: number): Drawing => [
    small(ellipse(x, -4, 36, 16, '#5fb84a')),
    [-22, -8, 8, 22].map((dx, i) =>
      circle(x + dx, -14 + (i % 2) * 8, 8, ['#ff5d86', '#ffd84a', '#b07cff', '#ffffff'][i]),
    ),
  ];
  return [
    wing(-1),
    wing(1),
    solid(path(dome, glass), rect(-104, -98, 208, 98, glass)),
    clipped(
      'M-104 0V-96C-104 -176 -50 -212 0 -212C50 -212 104 -176 104 -96V0Z',
      at(-44, 0, 0.9, palmTree.draw()),
      at(48, 0, 1.05, palmTree.draw()),
      path('M-110 0V-220H110V0Z', '#d4fff4', { opacity: 0.4 }),
      stroke(
        'M0 -212V0M0 -212Q-52 -190 -56 -96V0M0 -212Q52 -190 56 -96V0M-110 -96H110M-110 -146H110M-110 -48H110',
        '#ffffff',
        4.4,
      ),
    ),
    stroke('M-104 0V-96C-104 -176 -50 -212 0 -212C50 -212 104 -176 104 -96V0', '#ffffff', 8),
    small(rect(-12, -226, 24, 18, '#ffffff', 4), circle(0, -228, 7, '#ffcf3a')),
    small(arched(0, 0, 46, 66, '#ffffff')),
    arched(0, 0, 34, 57, '#2f9a84'),
    [-214, -140, -68, 68, 140, 214].map(flowers),
  ];
});

// In the gum trees -----------------------------------------------------------------------------------

const grey = ['#dfe4f4', '#aab4d4', '#7f88b4'] as const;

/** Seated, centred on the origin, 420 high; `edge` draws its outline. */
export const koala = (edge: (...shapes: Drawing[]) => string = solid): Drawing => {
  const half = [
    edge(path('M70 -128C70 -214 196 -232 206 -142C210 -86 150 -62 108 -76Z', down(...grey))),
    path('M104 -126C110 -178 180 -184 182 -136C182 -104 142 -94 116 -102Z', '#ffc8d8'),
    edge(path('M40 116C96 96 158 120 156 168Q154 206 104 208H30Z', down(...grey))),
    ellipse(112, 176, 30, 22, '#ffd8e2'),
  ];
  const arm = edge(path('M92 16C136 36 142 96 96 118C70 128 44 112 46 92C64 84 70 56 66 28Z', down(...grey)));
  return [
    edge(path('M-96 10C-134 90 -130 208 0 210C130 208 134 90 96 10Z', down(...grey))),
    ellipse(0, 116, 66, 82, down('#ffffff', '#e8ecfa')),
    half,
    mirrored(half),
    arm,
    mirrored(arm),
    edge(
      path(
        'M-128 -66C-130 -152 -66 -184 0 -184C66 -184 130 -152 128 -66C124 8 62 40 0 40C-62 40 -124 8 -128 -66Z',
        down('#eef1fb', '#b9c2de', '#9aa4c8'),
      ),
    ),
    [-1, 1].map((side) => [
      circle(side * 62, -72, 17, '#1c1c38'),
      circle(side * 62 - 5, -79, 6, '#ffffff'),
      ellipse(side * 88, -36, 19, 12, '#ff9ab4', { opacity: 0.65 }),
    ]),
    path(
      'M0 -104C32 -104 38 -50 30 -24Q20 -8 0 -8Q-20 -8 -30 -24C-38 -50 -32 -104 0 -104Z',
      down('#6a6a94', '#34345c', '#1c1c38'),
    ),
    ellipse(-9, -82, 9, 14, '#ffffff', { opacity: 0.45 }),
    stroke('M-24 12Q0 28 24 12', '#34345c', 6),
  ];
};

/** A gum tree with silvery leaves; a koala sits in the fork of some. */
const gum = (guest: Drawing): Drawing => {
  const crown = (x: number, y: number, size: number): Drawing =>
    at(
      x,
      y,
      size,
      solid(
        path(
          'M-46 0Q-66 -26 -42 -44Q-34 -76 0 -70Q34 -80 46 -48Q70 -30 48 -2Q20 14 0 6Q-24 16 -46 0Z',
          down('#d4f0a0', '#8fca7a', '#5a9f74'),
        ),
      ),
      stroke('M-26 -30q7 10 2 20M-4 -50q7 10 2 20M20 -32q7 10 2 20M-6 -16q7 10 2 18', '#eafcc0', 5, {
        opacity: 0.8,
      }),
    );
  return [
    crown(40, -118, 0.86),
    stroke('M2 0Q-4 -44 4 -78M4 -70Q-14 -98 -34 -112M4 -74Q24 -96 38 -116', '#a8907c', 17),
    stroke('M-2 -4Q-8 -44 0 -76Q-14 -96 -32 -110M8 -80Q24 -98 36 -114', '#fff0dc', 9),
    crown(-42, -106, 0.96),
    crown(2, -138, 1.04),
    guest,
  ];
};

export const gumTree = landmark(160, 216, () => gum(false));
export const koalaTree = landmark(160, 216, () => gum(at(6, -72, 0.19, koala())));

/** The tower with the golden crown that looks over all others. */
export const skyNeedle = landmark(96, 400, () => [
  solid(path('M-11 0L-8 -300H8L11 0Z', face('#dfe6f4'))),
  stroke([-36, -20, 20, 36].map((x) => `M${x} 0L0 -290`).join(''), '#b9c6dc', 3),
  solid(path('M-24 -296L-40 -330H40L24 -296Z', face('#ffb52e'))),
  solid(rect(-42, -352, 84, 25, face('#ffcf4a'), 8)),
  rect(-36, -345, 72, 9, '#fff6c8', 3),
  small(path('M-28 -352L-14 -370H14L28 -352Z', '#f09a26')),
  stroke('M0 -370V-398', '#8f9cc0', 5),
]);
