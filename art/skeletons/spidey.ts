/**
 * The spider on the board, seen from above, facing left. Its legs rotate around their hips; the lower four are mirror
 * images of the upper ones. To jump towards the viewer, the spider grows.
 */
import type { BoneKeys, Key1, Skeleton } from '../lib/skeleton';
import { at } from '../lib/svg';
import { spiderBody, spiderHead, spiderLeg, spiderLegs } from '../motifs/board/creatures';

/** The centre of each leg's picture, relative to the hip, and its size. */
const legBoxes = [
  { middle: [-15, -12], size: [50, 42] },
  { middle: [-8, -15], size: [40, 52] },
  { middle: [4, -16], size: [28, 54] },
  { middle: [12, -14], size: [46, 50] },
] as const;
const indices = [0, 1, 2, 3] as const;
const sides = ['upper', 'lower'] as const;

/** The same keyframes for both sides, mirrored, so that the legs move in the same way. */
const legKeys = (keysOf: (i: 0 | 1 | 2 | 3) => readonly Key1[]): Record<string, BoneKeys> =>
  Object.fromEntries(
    indices.flatMap((i) =>
      sides.map((side) => {
        const way = side === 'upper' ? 1 : -1;
        const rotate = keysOf(i).map(([time, angle, curve]): Key1 => [time, way * angle, curve]);
        return [`${side}_leg_${i}`, { rotate }];
      }),
    ),
  );

/** The legs are pulled in when it crouches. In the air the front ones stretch forwards, the rest back. */
const stretch = [-26, -14, 20, 32] as const;
const crouch = [16, 8, -8, -18] as const;

export default {
  bounds: { x: -57, y: -57, width: 114, height: 114 },
  bones: [
    { name: 'spider' },
    ...indices.flatMap((i) => {
      const [x, y] = spiderLegs[i].hip;
      return sides.map((side) => ({
        name: `${side}_leg_${i}`,
        parent: 'spider',
        x,
        y: side === 'upper' ? -y : y,
      }));
    }),
    { name: 'body', parent: 'spider', x: 14 },
    { name: 'head', parent: 'spider', x: -22 },
  ],
  slots: [
    ...indices.flatMap((i) => {
      const [x, y] = legBoxes[i].middle;
      return sides.map((side) => ({
        name: `${side}_leg_${i}`,
        bone: `${side}_leg_${i}`,
        frame: `leg_${i}`,
        x,
        y: side === 'upper' ? -y : y,
        scaleY: side === 'upper' ? 1 : -1,
      }));
    }),
    { name: 'body', bone: 'body', frame: 'body' },
    { name: 'head', bone: 'head', frame: 'head' },
  ],
  animations: {
    jump: {
      duration: 0.8,
      bones: {
        spider: {
          scale: [
            [0, 1, 1, 'out'],
            [0.18, 0.88, 0.92, 'out'],
            [0.42, 1.2, 1.16, 'in'],
            [0.64, 0.92, 0.96, 'back'],
            [0.8, 1, 1],
          ],
        },
        head: {
          move: [
            [0, 0, 0, 'out'],
            [0.18, 4, 0, 'out'],
            [0.42, -3, 0, 'in'],
            [0.64, 3, 0, 'out'],
            [0.8, 0, 0],
          ],
        },
        ...legKeys((i) => [
          [0, 0, 'out'],
          [0.18, crouch[i], 'out'],
          [0.42, stretch[i], 'in'],
          [0.64, crouch[i] * 0.7, 'out'],
          [0.8, 0],
        ]),
      },
    },
    calm: {
      duration: 1.5,
      bones: {
        // The front legs tap in turn; the body breathes.
        upper_leg_0: {
          rotate: [
            [0.1, 0, 'out'],
            [0.2, -20, 'in'],
            [0.3, 0, 'out'],
            [0.4, -20, 'in'],
            [0.5, 0],
          ],
        },
        lower_leg_0: {
          rotate: [
            [0.6, 0, 'out'],
            [0.7, 20, 'in'],
            [0.8, 0, 'out'],
            [0.9, 20, 'in'],
            [1, 0],
          ],
        },
        body: {
          scale: [
            [0, 1, 1, 'inOut'],
            [0.75, 1.05, 1.07, 'inOut'],
            [1.5, 1, 1],
          ],
        },
      },
      slots: {
        head: {
          frame: [
            [1.05, 'head_blinking'],
            [1.15, 'head'],
            [1.25, 'head_blinking'],
            [1.35, 'head'],
          ],
        },
      },
    },
  },
  parts: {
    ...Object.fromEntries(
      indices.map((i) => {
        const { middle, size } = legBoxes[i];
        return [`leg_${i}`, { size, draw: () => at(-middle[0], -middle[1], 1, spiderLeg(i)) }];
      }),
    ),
    body: { size: [72, 68], draw: spiderBody },
    head: { size: [46, 46], draw: () => spiderHead() },
    head_blinking: { size: [46, 46], draw: () => spiderHead(true) },
  },
} satisfies Skeleton;
