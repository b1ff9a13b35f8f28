/**
 * The big gift box and its parts. The whole box is 500 by 510; each part is centred in its own frame, and `giftBox`
 * assembles them like the game does.
 */
import { type Clay, clay } from '../../../lib/light';
import {
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  radial,
  radialFrom,
  rect,
  starPath,
  stroke,
  turned,
} from '../../../lib/svg';

const ribbonRed = ['#ff7d8c', '#ec2a4e', '#b80f3c'] as const;
const cardboard = ['#ffe873', '#ffc629', '#f3970f'] as const;
const soft: Clay = {
  light: 6,
  shade: 16,
  lightness: 0.55,
  darkness: 0.34,
  tint: '#8a2000',
  outline: '#5a2206',
  outlineWidth: 6,
};

/** The lower half, open at the top, in a frame of 500 by 348. */
export const giftBody = (): Drawing => [
  clay(
    soft,
    path('M-190 -160H190L212 -92H-212Z', down('#a8500c', '#6e2c08')),
    rect(-214, -96, 428, 262, down(...cardboard), 24),
    rect(-46, -96, 92, 262, down(...ribbonRed)),
  ),
  stroke('M-190 -64V90', '#ffffff', 13, { opacity: 0.45 }),
  stroke('M-30 -78V140', '#ffffff', 7, { opacity: 0.35 }),
];

/** The lid, without its bow, in a frame of 500 by 312. */
export const giftLid = (): Drawing => [
  clay(
    soft,
    path('M-204 -26Q-200 -40 -186 -40H186Q200 -40 204 -26L219 24H-219Z', down('#fff4a8', '#ffdc52')),
    rect(-238, 12, 476, 92, down('#ffe05a', '#ffb91e', '#ee8f0c'), 22),
    path('M-40 -40H40L50 18V104H-50V18Z', down(...ribbonRed)),
  ),
  stroke('M-212 34H-70M70 34H212', '#ffffff', 10, { opacity: 0.5 }),
];

/** The bow, in a frame of 300 by 180. */
export const giftBow = (): Drawing => {
  const loop = [
    path('M-10 18C-40 -66 -132 -92 -138 -34C-142 22 -70 42 -10 34Z', down(...ribbonRed)),
    path('M-30 14C-52 -34 -104 -52 -108 -26C-108 0 -68 18 -30 20Z', '#8e0a34'),
  ];
  const tail = path('M-12 30Q-62 44 -88 80L-54 76L-40 88Q-22 52 6 44Z', down('#e8284a', '#a80f38'));
  const half = clay(
    { ...soft, light: 5, shade: 12, tint: '#5a0030', outline: '#5f0420', outlineWidth: 5 },
    tail,
    loop,
  );
  return [
    half,
    mirrored(half),
    stroke('M-124 -44Q-116 -66 -92 -62', '#ffffff', 9, { opacity: 0.7 }),
    clay(
      { ...soft, light: 5, shade: 10, tint: '#5a0030', outline: '#5f0420', outlineWidth: 5 },
      rect(-32, -8, 64, 58, down(...ribbonRed), 22),
    ),
    stroke('M-16 6Q0 0 14 4', '#ffffff', 8, { opacity: 0.7 }),
  ];
};

/** The positions of the parts in the whole box, from its centre. */
export const giftPlaces = { body: [0, 81], lid: [5, -99], bow: [17, -113] } as const;

/** The whole box; `size` is its height. */
export const giftBox = (size: number): Drawing => {
  const { body, lid, bow } = giftPlaces;
  return at(0, 0, size / 510, at(...body, 1, giftBody()), at(...lid, 1, giftLid()), at(...bow, 1, giftBow()));
};

/** Empty, with the lid and its bow leaning behind it. */
export const openedGift = (size: number): Drawing =>
  at(
    0,
    0,
    size / 510,
    at(74, -104, 0.88, turned(24, giftLid(), at(10, -14, 1, giftBow()))),
    at(0, 81, 1, giftBody()),
  );

/** Light shining out below a raised lid, in a frame of 480 by 200. */
export const giftGlimmer = (): Drawing => [
  ellipse(0, 0, 232, 92, radial(['#fffbe0', 0.95], ['#ffe98a', 0.6], ['#ffd84a', 0])),
  ellipse(0, 0, 190, 30, radial(['#ffffff', 1], ['#fff6c0', 0.9], ['#ffe27a', 0])),
];

/** The flash when the box bursts, in a frame of 480 by 480. */
export const giftSpark = (): Drawing => [
  circle(0, 0, 236, radial(['#fffbe0', 0.9], ['#ffe98a', 0.45], ['#ffd84a', 0])),
  path(starPath(12, 226, 70), radialFrom(0, 0, 226, ['#ffffff', 1], ['#fff3a8', 0.85], ['#ffe27a', 0])),
];
