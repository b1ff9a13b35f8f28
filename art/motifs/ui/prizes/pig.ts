/**
 * The piggy bank: a pink pig with a slot in its back. Its parts are centred on 0, 0, so that its skeleton can move
 * them; `pig` is the whole animal, with the centre of its body at 0, 0.
 */
import { type Clay, clay } from '../../../lib/light';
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
  stroke,
} from '../../../lib/svg';

const pink = ['#ffc4d8', '#ff8fb4', '#f0608e'] as const;
const soft: Clay = {
  light: 9,
  shade: 26,
  lightness: 0.5,
  darkness: 0.34,
  tint: '#8a0a5a',
  outline: '#7a1844',
  outlineWidth: 7,
};

/** The body with the slot in its back; 760 by 720. */
export const pigBody = (): Drawing => {
  const shape = `M0 -360C222 -360 366 -190 366 0C366 204 222 330 0 330C-222 330 -366 204 -366 0
    C-366 -190 -222 -360 0 -360Z`;
  return [
    clay(soft, path(shape, down(...pink))),
    clipped(shape, stroke('M110 -288Q250 -236 300 -110', '#ffffff', 26, { opacity: 0.55 })),
    rect(-94, -350, 188, 32, '#5a0c34', 16),
    stroke('M-78 -326H78', '#ffb0ca', 7, { opacity: 0.8 }),
  ];
};

const eye = (x: number): Drawing => [
  ellipse(x, -34, 34, 42, '#ffffff', { stroke: '#5a1434', strokeWidth: 7 }),
  circle(x + 4, -28, 23, '#3a1020'),
  circle(x - 5, -38, 9, '#ffffff'),
  circle(x + 13, -18, 5, '#ffffff'),
];

/** The face, centred on 0, 0, with the snout reaching below it. About 470 wide. */
export const pigHead = (): Drawing => {
  const ear = [
    path('M-196 -96C-232 -190 -214 -236 -186 -236C-140 -232 -84 -190 -70 -150Z', down(...pink)),
    path('M-178 -120C-196 -180 -190 -204 -176 -204C-150 -198 -116 -176 -102 -152Z', '#f2618e'),
  ];
  return [
    clay(soft, ear, mirrored(ear), ellipse(0, 0, 222, 192, down('#ffcadc', '#ff96b8', '#f46a96'))),
    eye(-84),
    eye(84),
    ellipse(-152, 44, 40, 26, '#ff5a8c', { opacity: 0.4 }),
    ellipse(152, 44, 40, 26, '#ff5a8c', { opacity: 0.4 }),
    stroke('M-118 -104Q-90 -118 -62 -106M118 -104Q90 -118 62 -106', '#a82a5c', 9),
    stroke('M-150 -110Q-100 -170 -20 -174', '#ffffff', 14, { opacity: 0.5 }),
  ];
};

/** The snout with the mouth below it. 180 by 170. */
export const pigSnout = (): Drawing => [
  path('M-58 54Q0 106 58 54Q48 108 0 108Q-48 108 -58 54Z', '#8c1836', { stroke: '#7a1844', strokeWidth: 6 }),
  clay({ ...soft, light: 6, shade: 14 }, ellipse(0, 0, 88, 62, down('#ffb4cc', '#f87aa2', '#e85a88'))),
  ellipse(-30, 2, 15, 23, '#a82a5c'),
  ellipse(30, 2, 15, 23, '#a82a5c'),
  stroke('M-52 -30Q-20 -48 20 -44', '#ffffff', 10, { opacity: 0.6 }),
];

/** A foot. 130 by 180. */
export const pigFoot = (): Drawing =>
  clay(
    soft,
    path('M-56 -84H56L60 50Q60 84 30 84H-30Q-60 84 -60 50Z', down('#f06a96', '#f88ab0')),
    path('M-60 48Q-60 84 -30 84H30Q60 84 60 48Q0 62 -60 48Z', '#a83868'),
  );

/** A curled tail; 0, 0 is where it joins the body. 150 by 150. */
export const pigTail = (): Drawing =>
  clay(
    { ...soft, shade: 10, room: 60 },
    stroke('M-50 20Q0 50 24 14Q34 -28 4 -32Q-22 -28 -8 0Q16 26 58 -18', '#f77aa4', 24),
  );

type Place = readonly [x: number, y: number];

/** The positions of the parts, from the centre of the body. */
export const pigPlaces: Readonly<Record<'tail' | 'head' | 'snout', Place>> & { feet: readonly Place[] } = {
  tail: [384, 10],
  feet: [
    [-196, 278],
    [262, 268],
    [-70, 330],
    [150, 330],
  ],
  head: [-250, -40],
  snout: [-250, 38],
};

/** The whole pig; `width` is its width. */
export const pig = (width: number): Drawing => {
  const { tail, feet, head, snout } = pigPlaces;
  return at(
    0,
    0,
    width / 960,
    at(...tail, 1, pigTail()),
    feet.map((place) => at(...place, 1, pigFoot())),
    pigBody(),
    at(...head, 1, pigHead()),
    at(...snout, 1, pigSnout()),
  );
};

type Corner = readonly [x: number, y: number];

/** Where the pig cracks when the hammer hits it: the pieces fit together without a gap. */
const cracks: readonly (readonly Corner[])[] = [
  [
    [-520, -420],
    [-190, -420],
    [-120, -170],
    [-300, -60],
    [-520, -140],
  ],
  [
    [-190, -420],
    [30, -420],
    [110, -150],
    [10, -60],
    [-120, -170],
  ],
  [
    [30, -420],
    [520, -420],
    [520, -120],
    [250, 30],
    [110, -150],
  ],
  [
    [520, -120],
    [520, 190],
    [300, 220],
    [250, 30],
  ],
  [
    [-520, -140],
    [-300, -60],
    [-170, 90],
    [-330, 180],
    [-520, 180],
  ],
  [
    [-300, -60],
    [-120, -170],
    [10, -60],
    [60, 110],
    [-170, 90],
  ],
  [
    [10, -60],
    [110, -150],
    [250, 30],
    [300, 220],
    [120, 250],
    [60, 110],
  ],
  [
    [-520, 180],
    [-330, 180],
    [-170, 90],
    [60, 110],
    [120, 250],
    [-40, 460],
    [-520, 460],
  ],
  [
    [120, 250],
    [300, 220],
    [520, 190],
    [520, 460],
    [-40, 460],
  ],
];

/** The thickness of the clay around the hollow. */
const wall = `M0 -352C218 -352 358 -188 358 0C358 200 218 322 0 322C-218 322 -358 200 -358 0C-358 -188 -218 -352 0 -352Z
  M-470 -40A220 190 0 1 0 -30 -40A220 190 0 1 0 -470 -40Z`;

export interface Shard {
  /** The position of its centre on the whole pig. */
  readonly x: number;
  readonly y: number;
  /** Drawn where it is on the pig, so 0, 0 is the centre of the pig's body. */
  readonly draw: () => Drawing;
}

const middleOf = (values: readonly number[], least: number, most: number) =>
  (Math.max(least, Math.min(...values)) + Math.min(most, Math.max(...values))) / 2;

export const pigShards: readonly Shard[] = cracks.map((corners) => {
  const edge = `M${corners.map((corner) => corner.join(' ')).join('L')}Z`;
  const crack = path(edge, 'none', { stroke: '#a83868', strokeWidth: 24 });
  return {
    x: middleOf(
      corners.map(([x]) => x),
      -490,
      470,
    ),
    y: middleOf(
      corners.map(([, y]) => y),
      -370,
      430,
    ),
    draw: () => clipped(edge, pig(960), clipped(wall, crack)),
  };
});
