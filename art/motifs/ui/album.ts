/** Paper, wire and tape: the travel album and its contents. */
import { emoji } from '../../lib/emoji';
import { blur, clay, edged, finish } from '../../lib/light';
import { steel } from '../../lib/palette';
import {
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  group,
  mirrored,
  path,
  rect,
  slanting,
  stroke,
} from '../../lib/svg';
import { text } from '../../lib/text';
import { heart } from './prizes/treasures';
import { icon } from './widgets/icons';
import { box, boxShadow } from './widgets/surfaces';

const paper = ['#fffdf4', '#fff4dc', '#fbe6c0'] as const;

/** The wire that binds the album: pairs of rings through punched holes. */
export const binding = (width: number): Drawing => {
  const rings = Array.from({ length: Math.floor(width / 55) }, (_, i) => (i + 0.5) * 55 - width / 2);
  const wire = (x: number): string =>
    `M${x} 26C${x - 14} 10 ${x - 13} -38 ${x} -38C${x + 10} -38 ${x + 9} -14 ${x + 6} -4`;
  return [
    rings.map((x) => ellipse(x + 4, 27, 15, 9, '#6b4a2c')),
    clay(
      { light: 2, shade: 3, tint: '#1c2a50', outline: '#3c4a66', outlineWidth: 1.5, shadow: 3 },
      rings.map((x) => [stroke(wire(x), down(...steel), 7), stroke(wire(x + 10), down(...steel), 7)]),
    ),
  ];
};

/** The lower right corner of a page, turned up to show the next one; 400 by 150. */
export const turnedCorner = (): Drawing => [
  path('M-196 75C-90 66 60 20 200 -70V75Z', down('#e6c48e', '#f6dcae')),
  path('M-196 75C-90 66 60 20 200 -70L196 -52C80 36 -60 74 -170 75Z', '#7a4a1c', {
    opacity: 0.3,
    filter: blur(5),
  }),
  path(
    'M-196 75C-90 66 60 20 200 -70C168 -78 110 -74 84 -54C30 -6 -80 30 -196 75Z',
    slanting('#fffdf6', '#ffeecb', '#e9c68c'),
    {
      stroke: '#c99a5a',
      strokeWidth: 2,
    },
  ),
];

/** A strip of clear tape with torn ends. */
export const tape = (): Drawing => {
  const torn = 'M-72 -20L-66 -13L-73 -6L-66 1L-73 8L-66 15L-72 20H72L66 13L73 6L66 -1L73 -8L66 -15L72 -20Z';
  return [
    path(torn, '#fff2b4', { fillOpacity: 0.72, stroke: '#e0b85a', strokeWidth: 1.4, strokeOpacity: 0.7 }),
    rect(-64, -15, 128, 8, '#ffffff', 4, { opacity: 0.5 }),
  ];
};

const tabLooks = {
  halloween: { colours: ['#b87cff', '#7a3ad0'], edge: '#33086e', sign: () => icon('1f383', 56) },
  new_year: { colours: ['#7fd2ff', '#2f8ff0'], edge: '#0c2f6e', sign: () => icon('1f384', 62) },
  valentines_day: { colours: ['#ffa6c4', '#f2558a'], edge: '#7a0a3c', sign: () => wingedHeart(66) },
  march_eight: { colours: ['#c4f26a', '#6cc92e'], edge: '#1f5a0c', sign: () => icon('1f337', 62) },
} as const;

export type EventName = keyof typeof tabLooks;
export const eventNames = Object.keys(tabLooks) as EventName[];

/** A heart with wings. */
export const wingedHeart = (size: number): Drawing => {
  const wing = path(
    'M8 -2C20 -26 46 -26 50 -16C46 -12 46 -10 49 -6C44 -2 43 0 45 5C36 10 20 12 8 8Z',
    down('#ffffff', '#d9e6ff'),
  );
  return at(
    0,
    0,
    size / 100,
    clay({ light: 0, shade: 4, tint: '#4a5a9a', outline: '#4a4a7a', outlineWidth: 2 }, wing, mirrored(wing)),
    heart(56),
  );
};

/** The album tab of an event, which hangs from the top edge; 84 by 100. */
export function eventTab(name: EventName): Drawing {
  const { colours, edge, sign } = tabLooks[name];
  const shape = 'M-38 -49H38V28Q38 46 20 46H-20Q-38 46 -38 28Z';
  return [
    path(shape, edge, { stroke: edge, strokeWidth: 6, strokeLinejoin: 'round' }),
    path(shape, down(...colours)),
    stroke('M-33 -46V27Q-33 41 -20 41H20Q33 41 33 27V-46', '#ffffff', 3, { opacity: 0.45 }),
    at(0, 0, 1, sign()),
  ];
}

// Facts ------------------------------------------------------------------------------------------

/** A small folded note with a picture, or a question mark until it is found; 260 by 160. */
export function foldedNote(sign?: Drawing): Drawing {
  const known = sign !== undefined;
  const sheet =
    'M-120 -64Q-122 -72 -114 -72L-4 -66L114 -72Q122 -72 120 -64V62Q122 70 114 70L-4 64L-114 70Q-122 70 -120 62Z';
  const half = 'M-4 -66L114 -72Q122 -72 120 -64V62Q122 70 114 70L-4 64Z';
  const edge = known ? '#a86a2a' : '#b79a74';
  return [
    path(sheet, '#3a2410', { opacity: 0.3, filter: blur(4), transform: 'translate(0 6)' }),
    path(sheet, known ? down(...paper) : down('#f3e6cc', '#e6d2ac'), {
      stroke: edge,
      strokeWidth: 3.5,
      strokeLinejoin: 'round',
    }),
    path(half, '#b07a3a', { opacity: 0.14 }),
    known && stroke('M22 -34H98M22 -14H92M22 6H98M22 26H72', '#dcb47c', 7),
    at(
      known ? -62 : 0,
      -1,
      1,
      sign ?? text(0, 32, '?', { size: 92, fill: '#fffaf0', outline: '#a88a62', edge: 12 }),
    ),
  ];
}

export const factSigns: readonly (() => Drawing)[] = [
  () => icon('1fab6', 84, { outline: '#5a2a10' }),
  () => icon('1f50d', 84, { outline: '#1c2a5c' }),
  () => icon('23f3', 88, { outline: '#2b3a5c' }),
  () => icon('1f4a1', 88, { outline: '#7a4a04' }),
];

/** A large card for a fact, with a plain middle. */
export const noteCard = (width: number, height: number): Drawing => [
  boxShadow(width - 24, height - 24, 34, 12, 7),
  box(width - 20, height - 20, 38, '#8a4a1c'),
  box(width - 28, height - 28, 34, down('#ffe9b0', '#f9ca6e')),
  box(width - 56, height - 56, 24, '#c98a3c'),
  box(width - 60, height - 60, 22, down(...paper)),
  [
    [-1, -1],
    [1, -1],
    [1, 1],
    [-1, 1],
  ].map(([x = 1, y = 1]) =>
    group(
      { transform: `translate(${(x * (width - 60)) / 2} ${(y * (height - 60)) / 2}) scale(${-x} ${-y})` },
      stroke('M14 62Q14 14 62 14M26 52Q28 28 52 26', '#e9b46a', 4.5),
      circle(20, 20, 5.5, '#e9b46a'),
    ),
  ),
];

// Photographs ------------------------------------------------------------------------------------

/** The frame of a photograph that hasn't been taken yet. */
export const emptyPhotograph = (width: number, height: number): Drawing => [
  boxShadow(width - 24, height - 24, 10, 9, 6),
  box(width - 18, height - 18, 12, '#c9a878'),
  box(width - 22, height - 22, 10, '#fffdf8'),
  box(width - 78, height - 78, 8, down('#e3d3b8', '#d3be9a')),
  box(width - 100, height - 100, 8, 'none', {
    stroke: '#fff8ea',
    strokeWidth: 6,
    strokeDasharray: '22 16',
    strokeLinecap: 'round',
  }),
  emoji('1f4f7', 0, 0, 190, {
    filter: finish({ ramp: ['#a88a62', '#c4aa82', '#e0ccaa', '#f6ead4'], gain: 1.3, shadow: 0 }),
    opacity: 0.85,
  }),
];

/** The upper left corner mark of a viewfinder, with lines 32 thick; 150 by 150. */
export const viewfinderCorner = (): Drawing => {
  const corner = 'M-70 70V-50Q-70 -70 -50 -70H70V-38H-30Q-38 -38 -38 -30V70Z';
  return [
    path(corner, '#0c2a5c', { opacity: 0.55, stroke: '#0c2a5c', strokeWidth: 7, strokeLinejoin: 'round' }),
    path(corner, down('#ffffff', '#e6f2ff'), { stroke: '#ffffff', strokeWidth: 1 }),
  ];
};

/** An arrow from the finds to their reward; 64 by 44. */
export const rewardArrow = (): Drawing =>
  edged(
    path(
      'M-26 -7H4V-18L27 0L4 18V7H-26Q-30 7 -30 3V-3Q-30 -7 -26 -7Z',
      down('#ffe98a', '#ffb82a', '#f0900e'),
    ),
  );
