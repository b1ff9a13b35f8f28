/**
 * The level's panel for landscape and portrait, and the bands and ribbons that announce a level. The game writes on
 * them, so all heights match its texts, measured from the bottom.
 */
import { blur, clay } from '../../../lib/light';
import { bluePlate, goldRim, panelFace, slotFace } from '../../../lib/palette';
import {
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  rect,
  stroke,
  turned,
} from '../../../lib/svg';
import { framed, gleam, hardPlate, hardRim, inset, type Rim } from '../widgets/surfaces';

const rimOf = (hard: boolean): Rim =>
  hard
    ? { colours: ['#ff8a98', '#cc2448', '#860e30'], outline: '#3c0216', line: '#ffd0c8' }
    : { colours: goldRim, outline: '#6e3507', line: '#fffbe0' };

/** Rubies on both sides of a hard level's panel, at the given heights. */
const rubies = (reach: number, radius: number, heights: readonly number[]): Drawing =>
  clay(
    { light: 2, shade: 4, outline: '#3c0216', outlineWidth: 2.2, room: 60 },
    [-reach, reach].map((x) =>
      heights.map((y) => [
        circle(x, y, radius, down(...hardRim)),
        circle(x, y, radius * 0.62, down('#ff9aa8', '#e0224a', '#8e0a2c')),
        ellipse(x, y - radius * 0.24, radius * 0.3, radius * 0.16, '#ffffff', { opacity: 0.85 }),
      ]),
    ),
  );

interface Upright {
  width: number;
  height: number;
  /** The top edge of the panel itself; the stars overlap it. */
  top: number;
  moves: readonly [from: number, to: number];
  goals: readonly [from: number, to: number];
  hard?: boolean;
  /** The extra width on either side for a hard level. */
  trim?: number;
}

/** Moves at the bottom, goals in the middle, score above them, stars on the top edge. */
export function uprightPanel({ width, height, top, moves, goals, hard = false, trim = 0 }: Upright): Drawing {
  const up = (y: number): number => height / 2 - y;
  const unit = width / 220;
  const rim = rimOf(hard);
  const part = ([from, to]: readonly [number, number], draw: (height: number) => Drawing): Drawing =>
    at(0, up((from + to) / 2), 1, draw(to - from));
  return [
    at(
      0,
      up(top / 2),
      1,
      framed(width, top, 40 * unit, down(...panelFace), { ...rim, rim: 9 * unit, edge: 3.5 * unit, drop: 9 }),
    ),
    hard && rubies(width / 2 - trim * 0.2, trim * 1.05, [up(top * 0.75), up(top * 0.475), up(top * 0.2)]),
    part(goals, (h) => inset(width - 42 * unit, h, 24 * unit)),
    part(moves, (h) => [
      framed(width - 40 * unit, h, 30 * unit, down(...(hard ? hardPlate : bluePlate)), {
        ...rim,
        rim: 6 * unit,
        edge: 3 * unit,
      }),
      gleam(width - 88 * unit, h * 0.17, -h / 2 + 14 * unit, 0.26),
    ]),
  ];
}

/** The portrait version above the board: moves, goals, score, for dark text. 1010 by 300. */
export const lyingPanel = (hard = false): Drawing => {
  const rim = rimOf(hard);
  return [
    framed(1002, 292, 54, down(...panelFace), { ...rim, rim: 12, edge: 4.5, drop: 10 }),
    hard && rubies(494, 13, [-62, 62]),
    at(0, 10, 1, inset(474, 206, 30)),
    at(
      -374,
      25,
      1,
      framed(196, 178, 42, down(...(hard ? ['#fff4ec', '#ffd2c4', '#f7a898'] : slotFace)), {
        ...rim,
        rim: 8,
      }),
      gleam(120, 28, -70, 0.6),
    ),
  ];
};

// Bands across the board -------------------------------------------------------------------------

/** A band that repeats horizontally, so it has to be seamless. 128 wide. */
const band = (height: number, face: readonly string[], rims: readonly string[], edge: string): Drawing => {
  const y = height / 2;
  const strip = (top: number, thick: number, fill: string): string => rect(-70, top, 140, thick, fill);
  return [
    strip(-y + 8, height - 16, down(...face)),
    [-1, 1].map((side) => {
      const middle = side * (y - 11);
      return [
        strip(middle - 11, 22, edge),
        strip(middle - 8, 16, down(...rims)),
        strip(middle - 5, 3, '#fffbe0'),
      ];
    }),
  ];
};

const stitches = (y: number, colour: string): Drawing =>
  stroke(`M-56 ${y}h16M-24 ${y}h16M8 ${y}h16M40 ${y}h16`, colour, 4, { opacity: 0.6 });

export const goalsBand = (hard = false): Drawing => [
  band(
    240,
    panelFace,
    hard ? ['#ff8a98', '#cc2448', '#860e30'] : ['#8fd2ff', '#2f8ff0', '#1556b4'],
    hard ? '#3c0216' : '#0c2f6e',
  ),
  [-86, 86].map((y) => stitches(y, hard ? '#cf5a5a' : '#e0a75a')),
];

/** Golden with a soft shine in the middle; dark red with golden edges for hard levels. */
export const reachedBand = (hard = false): Drawing => [
  band(
    200,
    hard ? ['#a8183c', '#e0455f', '#a8183c'] : ['#ffc42e', '#fff3a0', '#ffb41e'],
    hard ? hardRim : ['#ffe27a', '#f08a1e', '#b3560a'],
    hard ? '#3c0216' : '#6e3507',
  ),
  [-66, 66].map((y) => stitches(y, hard ? '#ffb0a8' : '#fffbe0')),
];

const leaf = (long: number): Drawing => [
  path(
    `M0 0C${long * 0.34} ${-long * 0.3} ${long * 0.26} ${-long * 0.74} 0 ${-long}C${-long * 0.26} ${-long * 0.74} ${-long * 0.34} ${-long * 0.3} 0 0Z`,
    down('#e4fb9c', '#8fd53c', '#3f9d14'),
    {
      stroke: '#6e3507',
      strokeWidth: 4,
      strokeLinejoin: 'round',
    },
  ),
  stroke(`M0 ${-long * 0.16}V${-long * 0.72}`, '#ffffff', 2.5, { opacity: 0.75 }),
];

/** The left half of a wreath around the text on that band, 120 by 176. */
export const laurel = (): Drawing => {
  const twigs = Array.from({ length: 7 }, (_, i) => {
    const degrees = 64 - i * 21;
    const [x, y] = [72 - 92 * Math.cos((degrees * Math.PI) / 180), 82 * Math.sin((degrees * Math.PI) / 180)];
    const along = -degrees;
    return at(x, y, 1, turned(along - 38, leaf(46 - i * 1.5)), i < 6 && turned(along + 42, leaf(38 - i)));
  });
  return [stroke('M34 74Q-28 34 -18 -18Q-12 -54 24 -74', '#6e3507', 7), twigs];
};

// Ribbons across a dialog ------------------------------------------------------------------------

interface Ribbon {
  face: readonly string[];
  fold: string;
  edge: string;
}

const ribbons = {
  hard: { face: ['#f0607a', '#c01a44', '#8e0f32'], fold: '#5f0420', edge: '#3c0216' },
  bonus: { face: ['#d29aff', '#9248ee', '#6a28c4'], fold: '#43108a', edge: '#2c0660' },
} as const satisfies Record<string, Ribbon>;

/** Wider than its dialog, with the ends folded behind it. 644 by 104; the band is the upper 78. */
export const hardRibbon = (): Drawing => {
  const { face, fold, edge } = ribbons.hard;
  const end = path('M286 24H318V49L286 30Z', fold, { stroke: edge, strokeWidth: 4, strokeLinejoin: 'round' });
  return [
    end,
    mirrored(end),
    rect(-320, -51, 640, 78, edge, 9),
    rect(-316, -47, 632, 70, down(...face), 6),
    stroke('M-300 -38H300M-300 14H300', '#ffd06a', 4.5, { strokeDasharray: '13 10' }),
  ];
};

/** The band for clock and countdown is the upper 68; the ends hang below. 644 by 96. */
export const bonusRibbon = (): Drawing => {
  const { face, fold, edge } = ribbons.bonus;
  const end = path('M250 10H318V46L301 33L284 46V24L250 18Z', down('#7a34d0', fold), {
    stroke: edge,
    strokeWidth: 4,
    strokeLinejoin: 'round',
  });
  return [
    end,
    mirrored(end),
    rect(-320, -47, 640, 67, edge, 9),
    rect(-316, -43, 632, 59, down(...face), 6),
    stroke('M-300 -35H300M-300 8H300', '#f3d8ff', 4, { strokeDasharray: '13 10', opacity: 0.8 }),
  ];
};

/** A ticket for the score: notched at the sides, with a dotted inner line. */
export const ticket = (width: number, height: number): Drawing => {
  const [x, y] = [width / 2 - 8, height / 2 - 8];
  const notch = height * 0.085;
  const shape = (by: number): string => {
    const [w, h, r, n] = [x - by, y - by, 26 - by * 0.6, notch + by * 0.5];
    const side = (sx: 1 | -1): string =>
      sx > 0 ? `V${-n}A${n} ${n} 0 0 0 ${w} ${n}V${h - r}` : `V${n}A${n} ${n} 0 0 0 ${-w} ${-n}V${r - h}`;
    return `M${r - w} ${-h}H${w - r}Q${w} ${-h} ${w} ${r - h}${side(1)}Q${w} ${h} ${w - r} ${h}H${r - w}Q${-w} ${h} ${-w} ${h - r}${side(-1)}Q${-w} ${-h} ${r - w} ${-h}Z`;
  };
  return [
    path(shape(0), '#06183a', { opacity: 0.3, filter: blur(5), transform: 'translate(0 8)' }),
    path(shape(0), down(...goldRim), { stroke: '#6e3507', strokeWidth: 5, strokeLinejoin: 'round' }),
    path(shape(9), down('#fffdf6', '#fff3d0', '#ffe4ac'), { stroke: '#c9802a', strokeWidth: 2.5 }),
    path(shape(18), 'none', {
      stroke: '#edb768',
      strokeWidth: 3,
      strokeDasharray: '3 10',
      strokeLinecap: 'round',
    }),
  ];
};
