/**
 * Small pictures of things: on buttons, badges and menus. Most are 3D pictures of the emoji set with the outline that
 * all icons share; the rest are drawn to match. The size is that of the longer side.
 */
import { emoji } from '../../../lib/emoji';
import { clay, edged, type Finish, finish } from '../../../lib/light';
import { at, circle, type Drawing, down, ellipse, group, path, rect, stroke, turned } from '../../../lib/svg';
import { heart } from '../prizes/treasures';
import { disc, sign, signs } from './buttons';
import { cropped } from './surfaces';

export const iconEdge = '#2b1a3a';

/** A picture of the emoji set with an outline that fits its size. */
export const icon = (code: string, size: number, look: Finish = {}): Drawing =>
  emoji(code, 0, 0, size * 0.92, {
    filter: finish({
      outline: iconEdge,
      width: Math.max(1.6, size * 0.026),
      shadow: Math.max(2, size * 0.035),
      ...look,
    }),
  });

export const envelope = (size: number): Drawing => icon('2709', size, { outline: '#46506e' });
export const present = (size: number): Drawing => icon('1f381', size, { outline: '#4a230b' });
export const padlock = (size: number): Drawing => icon('1f512', size, { outline: '#6e3507' });
export const clock = (size: number): Drawing => icon('23f0', size, { outline: '#6a0d1c' });
export const camera = (size: number): Drawing =>
  icon('1f4f7', size, {
    ramp: ['#031a6b', '#0b3fd0', '#2b7bff', '#7fc0ff', '#f2fbff'],
    gain: 1.25,
    lift: -0.08,
    outline: '#041c58',
  });
export const friend = (size: number, outline = '#3c4a66'): Drawing =>
  icon('1f464', size, { ramp: ['#8fa1c2', '#c3cfe2', '#eef3fa'], gain: 3.2, lift: -0.1, outline });

/** A clapperboard: there is something to watch. */
export const clapper = (size: number): Drawing =>
  at(
    0,
    size * 0.05,
    size / 70,
    clay(
      { light: 2, shade: 3, tint: '#0c1640', outline: '#0c1640', shadow: 2 },
      group({ transform: 'rotate(-11 -26 -12)' }, [
        rect(-30, -21, 60, 12, '#3d4c9c', 4),
        path('M-21 -21H-10L-4 -9H-15ZM1 -21H12L18 -9H7ZM23 -21H28L30 -18V-9H29Z', '#ffffff'),
      ]),
      rect(-30, -8, 60, 31, down('#4f60b4', '#2c3878'), 6),
      path('M-13 -8H-2L-8 3H-19ZM9 -8H20L14 3H3Z', '#ffffff'),
      path('M-5 7.5L8 13.5L-5 19.5Z', '#ffcf33', {
        stroke: '#ffcf33',
        strokeWidth: 3,
        strokeLinejoin: 'round',
      }),
    ),
  );

/** The letter box of the inbox: open with a letter, or closed. */
export const letterBox = (size: number, full: boolean): Drawing =>
  icon(full ? '1f4ec' : '1f4ea', size, { outline: '#10305e' });

// Signs on switches ------------------------------------------------------------------------------

const white = (edge: string, shapes: Drawing): Drawing => [
  group(
    { stroke: edge, strokeWidth: 9, strokeLinejoin: 'round', fill: edge, transform: 'translate(0 2.5)' },
    shapes,
  ),
  group(
    { stroke: edge, strokeWidth: 8, strokeLinejoin: 'round', fill: '#ffffff', paintOrder: 'stroke' },
    shapes,
  ),
];

const barred = (edge: string): Drawing => [
  stroke('M-34 -30L34 34', edge, 15),
  stroke('M-34 -30L34 34', '#ff5a6e', 8),
];

/** A loudspeaker with sound waves, or crossed out when it is off. */
export const loudspeaker = (edge: string, on: boolean): Drawing => [
  white(
    edge,
    path('M-38 -13H-24L-4 -31Q0 -34 0 -29V29Q0 34 -4 31L-24 13H-38Q-42 13 -42 9V-9Q-42 -13 -38 -13Z'),
  ),
  on ? sign('M13 -13Q22 0 13 13M26 -24Q42 0 26 24', edge, 8) : barred(edge),
];

export const note = (edge: string, on: boolean): Drawing => [
  white(edge, [
    path('M-14 -33L30 -41V-28L-14 -20ZM-14 -33H-7V24H-14ZM23 -40H30V16H23Z'),
    ellipse(-18, 25, 13, 10.5),
    ellipse(19, 17, 13, 10.5),
  ]),
  !on && barred(edge),
];

/** Four arrows pointing to the corners, or back to the centre. */
export const corners = (edge: string, outwards: boolean): Drawing => {
  const arrow = outwards ? 'M13 13L31 31M32 14V32H14' : 'M33 33L16 16M14 31V14H31';
  const four = (colour: string, width: number): Drawing =>
    [0, 90, 180, 270].map((angle) => turned(angle, stroke(arrow, colour, width)));
  return [at(0, 2, 1, four(edge, 16)), four('#ffffff', 9)];
};

export const cogwheel = (edge: string, hole: string): Drawing => {
  const wheel = [
    [0, 45, 90, 135].map((angle) => turned(angle, rect(-5.4, -28, 10.8, 56, undefined, 3.6))),
    circle(0, 0, 20.5),
  ];
  return [
    group(
      { fill: edge, stroke: edge, strokeWidth: 5, strokeLinejoin: 'round', transform: 'translate(0 2.5)' },
      wheel,
    ),
    group({ fill: down('#ffffff', '#dcecff') }, wheel),
    circle(0, 0, 9, hole, { stroke: edge, strokeWidth: 3.6 }),
  ];
};

// Marks ------------------------------------------------------------------------------------------

/** A symbol as a thick line with a coloured face, a light edge and a dark outline; 56 by 50. */
const mark = (d: string, colours: readonly [string, string], outline: string): Drawing => [
  stroke(d, outline, 20, { transform: 'translate(0 1.5)' }),
  stroke(d, '#ffffff', 16.5),
  stroke(d, colours[1], 11, { transform: 'translate(0 .8)' }),
  stroke(d, colours[0], 7.5, { transform: 'translate(0 -.8)' }),
];

export const tickMark = (): Drawing => mark('M-17.5 2L-5 13L17.5 -13', ['#8fe83a', '#4cb81c'], '#174d08');
export const crossMark = (): Drawing =>
  mark('M-12.5 -12.5L12.5 12.5M12.5 -12.5L-12.5 12.5', ['#ff7a74', '#e8203f'], '#5f0420');

/** A thick arrow to the right, for turning pages; 104 by 130. */
export const pagingArrow = (): Drawing => {
  const shape = 'M-30 -44Q-30 -55 -20 -50L34 -9Q43 0 34 9L-20 50Q-30 55 -30 44Z';
  return [
    clay(
      {
        light: 4,
        shade: 7,
        tint: '#8a3a00',
        darkness: 0.4,
        outline: '#6e3507',
        outlineWidth: 4.5,
        shadow: 5,
      },
      path(shape, down('#ffec8a', '#ffc22e', '#f5971a'), {
        stroke: '#ffd24a',
        strokeWidth: 3,
        strokeLinejoin: 'round',
      }),
    ),
    stroke('M-20 -36L14 -11', '#ffffff', 6, { opacity: 0.75 }),
  ];
};

// Hearts that travel -----------------------------------------------------------------------------

/** A heart to send, with a small arrow; once sent, it is pale and ticked. 58 by 52. */
export const sentHeart = (sent: boolean): Drawing => [
  at(
    -4,
    -1,
    1,
    sent
      ? emoji('2764', 0, 0, 46, {
          filter: finish({
            ramp: ['#a88a98', '#dcbccb', '#f6dfe8', '#ffffff'],
            gain: 1.8,
            lift: -0.1,
            outline: '#7a5a68',
            width: 1.8,
            shadow: 2,
          }),
        })
      : heart(50),
  ),
  at(
    15,
    12,
    0.5,
    sent
      ? disc(58, 'green', sign(signs.tick, '#174d08', 8))
      : disc(58, 'green', sign('M-13 0H12M3 -10L13 0L3 10', '#174d08', 7.5)),
  ),
];

// Things of their own ----------------------------------------------------------------------------

/** A market stall with a striped awning; 140 by 132. */
export function marketStall(): Drawing {
  const stripes = [-3, -2, -1, 0, 1, 2, 3].map((i) => {
    const [x, top] = [i * 18, i * 14.5];
    return path(
      `M${top - 7.4} -54H${top + 7.4}L${x + 9.2} -16Q${x + 9.2} -3 ${x} -3Q${x - 9.2} -3 ${x - 9.2} -16Z`,
      i % 2 ? '#ffffff' : down('#ff6a63', '#e8263f'),
    );
  });
  return edged(
    rect(-50, -14, 9, 66, down('#f0b060', '#b06a28'), 3),
    rect(41, -14, 9, 66, down('#f0b060', '#b06a28'), 3),
    rect(-42, -10, 84, 40, '#7a3f1a'),
    at(-20, 12, 0.24, clayCoin()),
    at(1, 10, 0.28, clayCoin()),
    at(23, 12, 0.24, clayCoin()),
    clay({ light: 3, shade: 6, tint: '#5a1a00' }, rect(-54, 22, 108, 33, down('#ffc46b', '#d98330'), 7)),
    stroke('M-30 30V48M-10 30V48M10 30V48M30 30V48', '#a8601e', 3, { opacity: 0.55 }),
    clay({ light: 3, shade: 6, tint: '#4a0030', darkness: 0.32 }, stripes),
  );
}

const clayCoin = (): Drawing => [
  circle(0, 0, 42, down('#fff3a6', '#ffcf3a', '#ee8f0c')),
  circle(0, 0, 27, 'none', { stroke: '#c97a08', strokeWidth: 7 }),
];

/** The portrait of somebody without a picture. */
export const silhouette = (size: number): Drawing =>
  cropped(
    size,
    size,
    size * 0.17,
    rect(-size / 2, -size / 2, size, size, down('#a9c4e8', '#7d9ccb')),
    at(
      0,
      0,
      size / 100,
      clay(
        { light: 3, shade: 8, tint: '#2a4a8a' },
        path('M-38 60C-38 26 -20 18 0 18C20 18 38 26 38 60Z', '#f3f8ff'),
        circle(0, -10, 23, '#f3f8ff'),
      ),
    ),
  );
