/** Prizes and the plates, strips and pedestals on which the game offers them. All centred on 0, 0. */
import { blur, clay, edged } from '../../../lib/light';
import { bluePlate, goldRim, panelFace, steel } from '../../../lib/palette';
import { at, circle, type Drawing, down, ellipse, path, rect, stroke, turned } from '../../../lib/svg';
import { badge } from '../widgets/counters';
import { clapper, clock } from '../widgets/icons';
import { framed, gleam, plate } from '../widgets/surfaces';
import { coinHeap, heart, sparkles } from './treasures';

// Prizes -----------------------------------------------------------------------------------------

/** A large prize surrounded by small lights; 240 by 240. */
export const sparkling = (prize: Drawing): Drawing => [
  prize,
  sparkles('-92 -78 17, 96 -62 13, 84 82 15, -98 66 10'),
];

/** Coins in a heap: a few, more, and a whole mountain, about 150, 230 and 320 wide. */
export const coinHeaps = {
  small: () => coinHeap('-26 26, 28 28, 0 34, 2 6 -4, 0 -14 5', '-42 2 -12'),
  large: () =>
    coinHeap(
      '-62 44, 62 46, 0 56, -34 58, 36 60, -38 24 -5, 40 26 4, 0 32, -16 6 6, 24 4 -6, 2 -16 3, 0 -36 -5',
      '-70 26 -14, 74 32 12',
    ),
  mountain: () =>
    coinHeap(
      `-118 72, 118 74, -60 80, 62 82, 0 88, -92 52 -5, 94 54 5, -34 58 3, 36 60 -4, -66 30 -6, 68 32 5,
        0 38, -38 10 4, 42 10 -5, 2 14, -18 -12 6, 24 -14 -5, 2 -36 3, 0 -56 -4`,
      '-122 46 -16, 124 50 14, -50 54 -8',
    ),
} as const;

/** A bunch of five hearts. */
export const fiveHearts = (): Drawing => [
  at(-62, -26, 1, turned(-14, heart(78))),
  at(62, -26, 1, turned(14, heart(78))),
  at(0, -38, 1, heart(88)),
  at(-36, 28, 1, turned(-8, heart(84))),
  at(38, 28, 1, turned(8, heart(84))),
];

/** A clapperboard with a heart: watch a video for a life. */
export const clapperWithHeart = (): Drawing => [at(-16, -4, 1, clapper(160)), at(50, 42, 1, heart(94))];

/** An old television after the end of a film. Its shapes are large and plain enough to fill the screen. 380 by 340. */
export const television = (): Drawing => [
  edged(
    stroke('M-14 -112L-62 -160M14 -112L66 -164', '#8494b0', 9),
    circle(-62, -160, 9, '#ec3350'),
    circle(66, -164, 9, '#ec3350'),
  ),
  clay(
    { light: 5, shade: 14, tint: '#3a0a2a', outline: '#5f1a20', outlineWidth: 5, shadow: 6 },
    path('M-120 138L-142 166M120 138L142 166', 'none', {
      stroke: '#7a3a1c',
      strokeWidth: 20,
      strokeLinecap: 'round',
    }),
    rect(-178, -118, 356, 264, down('#ff8a5c', '#ec4a3c', '#c22a34'), 56),
  ),
  rect(-152, -92, 232, 212, '#5f1a20', 46),
  rect(-144, -84, 216, 196, down('#eafaff', '#b6e4ff', '#7fc4f4'), 40),
  at(-36, 14, 1, clapper(136)),
  stroke('M-96 -40L24 72', '#7a0a22', 25),
  stroke('M-96 -40L24 72', '#ff4a5e', 16),
  stroke('M-122 -34Q-118 -62 -92 -64', '#ffffff', 12, { opacity: 0.8 }),
  edged(circle(130, -50, 22, down(...goldRim)), circle(130, 10, 22, down(...goldRim))),
  stroke('M130 -62V-50M118 10H130', '#8a4a04', 6),
  stroke('M110 56H150M110 76H150M110 96H150', '#7a1a24', 7),
];

// Plates -----------------------------------------------------------------------------------------

/** A plate with a prize, and a dark badge for a small light number on its lower rim; 150 by 160. */
export const rewardPlate = (prize: Drawing): Drawing => [
  framed(144, 154, 34, down('#f2fbff', '#b9e2ff', '#83c3f7'), { rim: 8, drop: 5 }),
  gleam(92, 22, -58, 0.6),
  at(0, -13, 1, prize),
  at(0, 60, 1, badge(126, 44)),
];

/** A pedestal in a niche, for a gift. */
export const giftNiche = (width: number, height: number): Drawing => {
  const [w, h] = [width - 54, height - 62];
  const foot = height / 2 - 66;
  const r = Math.min(w / 2, h * 0.5);
  const niche = `M${-w / 2} ${foot}V${r - height / 2 + 26}Q${-w / 2} ${26 - height / 2} ${r - w / 2} ${26 - height / 2}
    H${w / 2 - r}Q${w / 2} ${26 - height / 2} ${w / 2} ${r - height / 2 + 26}V${foot}Z`;
  return [
    framed(width - 6, height - 8, 40, down(...panelFace), { rim: 9, drop: 7 }),
    path(niche, down('#2d68be', '#4f9aec', '#a8defc'), { stroke: '#c98a3c', strokeWidth: 5 }),
    ellipse(0, foot - 6, w * 0.42, 26, '#fff6c0', { opacity: 0.55, filter: blur(10) }),
    clay(
      { light: 3, shade: 6, tint: '#7a2a00', outline: '#7a3a10', outlineWidth: 2.5 },
      rect(-w / 2 - 6, foot - 10, w + 12, 20, down('#fff0a0', '#ffc23c', '#ec8f16'), 8),
      rect(-w / 2 + 8, foot + 8, w - 16, 26, down('#ffd98a', '#e0943c'), 7),
    ),
  ];
};

/** A light strip for one offer, with room for coins, their amount and a button. */
export const offerStrip = (width: number, height: number): Drawing => [
  framed(width - 8, height - 12, 44, down('#fffef8', '#fff3d2', '#ffe6b0'), { rim: 9, drop: 7 }),
  gleam(width - 130, 16, -height / 2 + 30, 0.7),
];

/** A ribbon from the left edge of the screen with a swallowtail end. */
export const offerRibbon = (width: number, height: number): Drawing => {
  const [x, y] = [width / 2, height / 2];
  const shape = `M${-x} ${14 - y}H${x - 8}L${x - 50} 6L${x - 8} ${y - 4}H${-x}Z`;
  return [
    path(shape, down('#f2647c', '#d8264c', '#a20f38'), {
      stroke: '#5f0420',
      strokeWidth: 6,
      strokeLinejoin: 'round',
    }),
    stroke(`M${-x} ${28 - y}H${x - 46}M${-x} ${y - 17}H${x - 46}`, '#ffd06a', 5, {
      strokeDasharray: '16 12',
    }),
    rect(-x, 34 - y, width - 70, 13, '#ffffff', 0, { opacity: 0.16 }),
  ];
};

/** A plate with a clock, hanging from the top edge of the screen. */
export const hangingClock = (width: number, height: number): Drawing => [
  [-0.3, 0.3].map((share) => [
    rect(width * share - 7, -height / 2, 14, height * 0.3, '#6e3507'),
    rect(width * share - 3.5, -height / 2, 7, height * 0.3, '#ffc23c'),
  ]),
  at(
    0,
    height * 0.06,
    1,
    plate(width - 8, height * 0.84, height * 0.3, { rim: 8, drop: 5, face: bluePlate }),
  ),
  at(-width / 2 + height * 0.58, height * 0.06, 1, clock(height * 0.72)),
];

/** A wooden board on a string, for the amount in the piggy bank. */
export const woodenPlate = (width: number, height: number): Drawing => {
  const top = -height * 0.24;
  const board = rect(
    -width / 2 + 6,
    top,
    width - 12,
    height * 0.7,
    down('#ffd596', '#e59a50', '#c27434'),
    height * 0.16,
  );
  return [
    stroke(`M${-width * 0.36} ${top + 8}L0 ${-height / 2 + 5}L${width * 0.36} ${top + 8}`, '#7a4a1c', 6),
    edged(board),
    stroke(
      `M${-width * 0.42} ${top + height * 0.2}H${-width * 0.1}M${width * 0.04} ${top + height * 0.52}H${width * 0.4}`,
      '#a8602a',
      3,
      { opacity: 0.5 },
    ),
    [-0.43, 0.43].map((share) =>
      circle(width * share, top + height * 0.35, 5, down(...steel), { stroke: '#5a4a3a', strokeWidth: 1.5 }),
    ),
  ];
};

/** The bottom edge of a hand-held camera with its shutter button and two viewfinder marks; 1440 by 460. */
export const heldCamera = (mark: Drawing): Drawing => [
  at(-420, -150, 1, turned(-90, mark)),
  at(420, -150, 1, turned(180, mark)),
  path(
    'M-740 40Q-720 -20 -650 -20H-180Q-150 -60 -96 -60H96Q150 -60 180 -20H650Q720 -20 740 40V260H-740Z',
    '#041c58',
  ),
  path(
    'M-740 48Q-714 -12 -650 -12H-174Q-146 -52 -94 -52H94Q146 -52 174 -12H650Q714 -12 740 48V260H-740Z',
    down('#5aa0ff', '#2a6cf0', '#0b3fd0'),
  ),
  path('M-740 60Q-714 2 -650 2H650Q714 2 740 60V90H-740Z', '#cfe6ff', { opacity: 0.9 }),
  rect(-740, 86, 1480, 8, '#0b2f9a'),
  circle(0, 100, 112, '#041c58'),
  circle(0, 96, 106, down(...steel)),
  circle(0, 96, 88, '#52617e'),
  circle(0, 96, 84, down('#ff8a7a', '#ec3350', '#c2143c')),
  ellipse(0, 62, 52, 24, '#ffffff', { opacity: 0.4 }),
];
