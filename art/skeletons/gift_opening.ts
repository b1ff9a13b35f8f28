/**
 * The big gift box, 500 by 510, that drops, jumps, shakes and bursts. Its origin is its bottom centre, so that it is
 * squashed towards the ground.
 */
import { type Key1, type Key2, type Skeleton, shake } from '../lib/skeleton';
import { giftBody, giftBow, giftLid, giftPlaces, giftSpark } from '../motifs/ui/prizes/gift';

const middle = 255;
const [body, lid, bow] = [giftPlaces.body, giftPlaces.lid, giftPlaces.bow];

const fade = (from: number, to: number, values: readonly [number, number]): { opacity: Key1[] } => ({
  opacity: [
    [from, values[0]],
    [to, values[1]],
  ],
});

/** Lets the box bounce and settle after landing at `time`. */
const landing = (time: number): Key2[] => [
  [time, 1, 1, 'out'],
  [time + 0.08, 1.07, 0.9, 'out'],
  [time + 0.17, 0.97, 1.04, 'inOut'],
  [time + 0.25, 1, 1],
];

export default {
  bounds: { x: -250, y: 0, width: 500, height: 510 },
  bones: [
    { name: 'box' },
    { name: 'body', parent: 'box', y: middle - body[1] },
    { name: 'lid', parent: 'box', x: lid[0], y: middle - lid[1] },
    { name: 'bow', parent: 'lid', x: bow[0] - lid[0], y: lid[1] - bow[1] },
    { name: 'burst', y: 300 },
  ],
  slots: [
    { name: 'burst', bone: 'burst', frame: 'burst', opacity: 0 },
    { name: 'body', bone: 'body', frame: 'present_big2.png' },
    { name: 'lid', bone: 'lid', frame: 'present_big1.png' },
    { name: 'bow', bone: 'bow', frame: 'present_big_2.png' },
  ],
  animations: {
    ready: {
      duration: 1,
      bones: {
        box: {
          move: [
            [0.18, 0, 0, 'out'],
            [0.46, 0, 170, 'in'],
            [0.72, 0, 0],
          ],
          scale: [[0, 1, 1, 'out'], [0.18, 1.08, 0.88, 'out'], [0.3, 0.95, 1.1, 'inOut'], ...landing(0.72)],
        },
        lid: {
          move: [
            [0.46, 0, 0, 'out'],
            [0.58, 0, 16, 'in'],
            [0.76, 0, 0],
          ],
        },
        bow: {
          move: [
            [0.42, 0, 0, 'out'],
            [0.6, 0, 30, 'in'],
            [0.78, 0, 0, 'out'],
            [0.84, 0, -6, 'out'],
            [0.95, 0, 0],
          ],
        },
      },
    },
    opening: {
      duration: 0.55,
      bones: {
        box: {
          move: [
            [0, 0, 300, 'in'],
            [0.3, 0, 0],
          ],
          scale: [[0, 0.95, 1.08], ...landing(0.3)],
        },
        bow: {
          move: [
            [0.3, 0, 24, 'in'],
            [0.42, 0, -5, 'out'],
            [0.54, 0, 0],
          ],
        },
      },
    },
    // The prizes fly out after one second, so that's when the lid comes off.
    opening2: {
      duration: 1.6,
      bones: {
        box: {
          rotate: shake(0, 0.8, 0.05, 3.2),
          scale: [
            [0, 1, 1],
            [0.72, 1.04, 0.98, 'out'],
            [0.88, 1.12, 0.8, 'out'],
            [0.98, 0.94, 1.14],
            [1.1, 1, 1],
          ],
        },
        lid: {
          move: [
            [0.96, 0, 0, 'out'],
            [1.5, 60, 560],
          ],
          rotate: [
            [0.96, 0, 'out'],
            [1.5, 38],
          ],
        },
        body: {
          move: [
            [1, 0, 0, 'in'],
            [1.55, 0, -420],
          ],
        },
        burst: {
          scale: [
            [0.9, 0.3, 0.3, 'out'],
            [1.35, 2.1, 2.1],
          ],
          rotate: [
            [0.9, 0],
            [1.5, 40],
          ],
        },
      },
      slots: {
        burst: {
          opacity: [
            [0.9, 0],
            [1, 255],
            [1.2, 230],
            [1.5, 0],
          ],
        },
        body: fade(1.15, 1.5, [255, 0]),
        lid: fade(1.15, 1.5, [255, 0]),
        bow: fade(1.15, 1.5, [255, 0]),
      },
    },
    'fade in': {
      duration: 0.4,
      slots: {
        body: fade(0, 0.22, [0, 255]),
        lid: fade(0.12, 0.34, [0, 255]),
        bow: fade(0.2, 0.4, [0, 255]),
      },
    },
    'fade out': {
      duration: 0.4,
      slots: {
        body: fade(0, 0.4, [255, 0]),
        lid: fade(0, 0.4, [255, 0]),
        bow: fade(0, 0.4, [255, 0]),
      },
    },
  },
  parts: {
    'present_big2.png': { size: [500, 348], draw: giftBody },
    'present_big1.png': { size: [500, 312], draw: giftLid },
    'present_big_2.png': { size: [300, 180], draw: giftBow },
    burst: { size: [480, 480], draw: giftSpark, scale: 0.6 },
  },
} satisfies Skeleton;
