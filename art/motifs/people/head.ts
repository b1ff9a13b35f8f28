/**
 * The heroine's face: a young traveller with ginger hair and a yellow sun hat. The centre of the face is 0, 0; it is
 * 140 wide, or about 250 by 290 with hair and hat.
 */
import { type Clay, clay } from '../../lib/light';
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  radial,
  stroke,
  turned,
} from '../../lib/svg';

export const skin = { light: '#ffe3d0', middle: '#ffcfb2', dark: '#f2a384', line: '#c9694a' } as const;
const hairColours = ['#ffa23e', '#f4762a', '#d24a17'] as const;
const hairLine = '#a8340e';
const ink = '#4a1a12';

const soft: Clay = { light: 3, shade: 7, lightness: 0.45, darkness: 0.3, tint: '#8a1e2a' };

export type Mood = 'happy' | 'smile' | 'sad' | 'cheer' | 'solemn';

// Face -------------------------------------------------------------------------------------------

const faceShape = `M-68 -24C-73 14 -66 42 -40 64C-26 75 -12 80 0 80C12 80 26 75 40 64C66 42 73 14 68 -24
  C64 -84 -64 -84 -68 -24Z`;

const eyeShape = 'M-18 7C-20 -11 -11 -20 2 -20C14 -20 20 -10 19 6C18 17 11 21 1 21C-9 21 -17 17 -18 7Z';

const openEye = (sad: boolean): Drawing => [
  clipped(
    eyeShape,
    ellipse(0, 0, 24, 25, down('#dccbd8', '#ffffff', '#ffffff')),
    circle(1.5, sad ? 3 : 0, 16.5, down('#0b4f4a', '#1c9a80', '#86ecb4')),
    circle(1.5, sad ? 3 : 0, 16.5, 'none', { stroke: '#063f3c', strokeWidth: 2.6 }),
    circle(1.5, sad ? 3 : 0, 8.6, '#0b201e'),
    sad && ellipse(0, 20, 15, 5, '#ffffff', { opacity: 0.8 }),
  ),
  path(
    'M-26 -7Q-20 -7 -18 -1C-17 -12 -9 -19.5 2 -19.5C13 -19.5 19 -11 20 -1C22.5 -14 14 -24 2 -24C-9 -24 -17 -19 -20 -11Q-23 -8 -26 -7Z',
    ink,
    {
      stroke: ink,
      strokeWidth: 2,
      strokeLinejoin: 'round',
    },
  ),
  stroke('M-16 -19Q-21 -20 -24 -24', ink, 3),
];

const laughingEye = (): Drawing => [
  stroke('M-19 8Q-14 -10 1 -11Q15 -10 20 8', ink, 6.4),
  stroke('M-18 5Q-25 3 -28 -4', ink, 4),
];

const mouths: Readonly<Record<Mood, Drawing>> = {
  happy: [
    path('M-23 41Q0 50 23 41Q20 66 0 67Q-20 66 -23 41Z', '#8c1836'),
    clipped(
      'M-23 41Q0 50 23 41Q20 66 0 67Q-20 66 -23 41Z',
      path('M-26 36H26V47Q0 56 -26 47Z', '#ffffff'),
      ellipse(0, 68, 14, 9, '#ff7d86'),
    ),
    stroke('M-23 41Q0 50 23 41', '#9c2a34', 3),
  ],
  smile: [
    stroke('M-20 46Q0 62 20 46', '#a8323a', 5),
    stroke('M-24 43Q-21 44 -20 46M24 43Q21 44 20 46', '#a8323a', 3),
  ],
  sad: [stroke('M-15 58Q0 45 15 58', '#a8323a', 5), stroke('M-7 66Q0 63 7 66', skin.dark, 3)],
  solemn: [stroke('M-17 52Q0 47 17 52', '#a8323a', 5.5), stroke('M-8 62H8', skin.dark, 3)],
  cheer: [
    path('M-27 36Q0 44 27 36Q26 72 0 73Q-26 72 -27 36Z', '#8c1836'),
    clipped(
      'M-27 36Q0 44 27 36Q26 72 0 73Q-26 72 -27 36Z',
      path('M-30 30H30V43Q0 52 -30 43Z', '#ffffff'),
      ellipse(0, 72, 17, 11, '#ff7d86'),
    ),
    stroke('M-27 36Q0 44 27 36', '#9c2a34', 3),
  ],
};

/** Both eyes have their highlight on the same side. */
const eyeLights = (sad: boolean): Drawing =>
  [-30, 30].map((x) => [
    circle(x - 5, sad ? 4 : 0, 5.6, '#ffffff'),
    circle(x + 6.5, sad ? 15 : 13, 2.8, '#ffffff', { opacity: 0.9 }),
  ]);

/** The left brow; the right one is its mirror image. */
const brows: Readonly<Record<Mood, string>> = {
  happy: 'M-48 -26Q-34 -40 -15 -33Q-13 -29 -16 -27Q-33 -33 -48 -26Z',
  smile: 'M-48 -23Q-34 -37 -15 -31Q-13 -27 -16 -25Q-33 -30 -48 -23Z',
  sad: 'M-49 -18Q-36 -26 -18 -40Q-13 -39 -14 -34Q-32 -20 -49 -18Z',
  solemn: 'M-50 -26L-14 -22Q-11 -18 -15 -15L-49 -18Q-53 -22 -50 -26Z',
  cheer: 'M-48 -29Q-34 -45 -15 -37Q-13 -33 -16 -31Q-33 -37 -48 -29Z',
};

function face(mood: Mood): Drawing {
  const eye = mood === 'cheer' ? laughingEye() : openEye(mood === 'sad');
  const half = [
    at(-30, 7, 0.98, eye),
    path(brows[mood], '#b9440f'),
    ellipse(-46, 37, 15, 10, radial(['#ff6a5e', 0.5], ['#ff6a5e', 0])),
    [
      [-52, 31],
      [-45, 35],
      [-38, 31],
    ].map(([x = 0, y = 0]) => circle(x, y, 1.7, '#d9744e', { opacity: 0.75 })),
  ];
  return [
    clay(
      soft,
      ellipse(-68, 14, 11, 15, skin.middle),
      ellipse(68, 14, 11, 15, skin.middle),
      path(faceShape, down(skin.light, skin.light, skin.middle)),
    ),
    half,
    mirrored(half),
    mood !== 'cheer' && eyeLights(mood === 'sad'),
    ellipse(0, 28, 9, 6, skin.dark, { opacity: 0.35 }),
    ellipse(0, 25, 7, 5, skin.light),
    ellipse(-1.5, 23, 3, 2, '#ffffff', { opacity: 0.8 }),
    mouths[mood],
  ];
}

// Hair -------------------------------------------------------------------------------------------

/** The hair behind her neck and shoulders; the body is drawn between this and the face. */
export const hairBehind = (): Drawing =>
  clay(
    { ...soft, shade: 9 },
    path(
      `M0 -92C-62 -94 -90 -52 -88 -4C-87 22 -104 30 -106 54C-108 70 -98 78 -100 92C-102 106 -92 118 -76 118
        C-70 128 -50 130 -40 120C-22 126 22 126 40 120C50 130 70 128 76 118C92 118 102 106 100 92
        C98 78 108 70 106 54C104 30 87 22 88 -4C90 -52 62 -94 0 -92Z`,
      down(...hairColours),
    ),
    stroke(
      `M-86 34Q-96 52 -88 68T-84 104M-72 44Q-80 62 -70 80T-62 114M86 34Q96 52 88 68T84 104
        M72 44Q80 62 70 80T62 114`,
      hairLine,
      3,
      { opacity: 0.4 },
    ),
    stroke('M-94 44Q-100 56 -93 70M94 44Q100 56 93 70', '#ffc07a', 4, { opacity: 0.6 }),
  );

const fringe = (): Drawing => [
  path(
    `M-72 -8C-64 -34 -40 -50 -14 -58C4 -46 40 -42 66 -24C70 -18 73 -8 74 0C84 -30 78 -72 40 -86
      C0 -98 -50 -92 -70 -56C-78 -40 -78 -20 -72 -8Z`,
    '#9a3a1a',
    { opacity: 0.28, transform: 'translate(0 7)' },
  ),
  clay(
    soft,
    path(
      `M-16 -62C-24 -44 -50 -34 -62 -14C-70 0 -70 22 -76 38C-88 26 -94 -4 -88 -32C-80 -76 -44 -96 0 -96
        C44 -96 80 -76 88 -32C94 -4 88 26 76 38C70 22 72 4 66 -12C56 -34 10 -36 -16 -62Z`,
      down(...hairColours),
    ),
    stroke('M-26 -74Q-40 -52 -62 -38M-6 -74Q20 -50 56 -44M14 -82Q44 -70 66 -50', '#ffd08a', 4, {
      opacity: 0.6,
    }),
    stroke('M-78 -10Q-80 8 -77 22M78 -10Q80 8 77 22', hairLine, 3, { opacity: 0.4 }),
  ),
];

// Hat --------------------------------------------------------------------------------------------

/** The yellow sun hat; 0, 0 is the centre of its brim. */
export const hat = (): Drawing =>
  clay(
    {
      light: 4,
      shade: 9,
      lightness: 0.6,
      darkness: 0.32,
      tint: '#a03a00',
      outline: '#8a4a04',
      outlineWidth: 1.4,
    },
    path(
      'M-122 12C-126 -10 -74 -24 0 -24C74 -24 126 -10 122 12C112 26 66 10 0 10C-66 10 -112 26 -122 12Z',
      down('#ffe45a', '#ffcf2a', '#f7a912'),
    ),
    path(
      'M-66 -10C-74 -58 -46 -78 0 -78C46 -78 74 -58 66 -10C40 0 -40 0 -66 -10Z',
      down('#fff08a', '#ffd63a', '#ffc022'),
    ),
    path('M-68 -32C-40 -21 40 -21 68 -32L66 -9C40 2 -40 2 -66 -9Z', down('#ff6a4a', '#e8302c')),
    stroke('M-104 6Q-70 -8 -40 -10M-48 -62Q-56 -52 -57 -42', '#fffbd0', 5, { opacity: 0.75 }),
    at(46, -19, 0.95, turned(8, ribbonBow())),
  );

const ribbonBow = (): Drawing => {
  const red = down('#ff7a58', '#e8302c');
  return [
    path('M-4 4L-18 30L-2 24ZM4 4L20 28L4 24Z', '#d8242a'),
    path('M0 0C-8 -20 -34 -22 -34 -4C-34 14 -10 12 0 0Z', red),
    path('M0 0C8 -20 34 -22 34 -4C34 14 10 12 0 0Z', red),
    circle(0, 0, 8, '#ff8a62'),
  ];
};

/** Face, fringe and hat. */
export const headFront = (mood: Mood, hasHat = true): Drawing => [
  face(mood),
  fringe(),
  hasHat && at(0, -70, 1, turned(-4, hat())),
];

export const head = (mood: Mood, hasHat = true): Drawing => [hairBehind(), headFront(mood, hasHat)];
