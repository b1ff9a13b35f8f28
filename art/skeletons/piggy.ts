/**
 * The piggy bank, 1014 by 849. Its origin is 30 right of its lower left corner. The bone "bone7" holds the plate with
 * the amount, 240 above it on the pig's side. When the hammer hits, the pig cracks behind a flash, and its pieces fly
 * apart and fall out of sight.
 */
import { type BoneKeys, type Key1, type Key2, type Skeleton, shake } from '../lib/skeleton';
import { at, type Drawing } from '../lib/svg';
import { boosters } from '../motifs/ui/level/boosters';
import { giftSpark } from '../motifs/ui/prizes/gift';
import {
  pigBody,
  pigFoot,
  pigHead,
  pigPlaces,
  pigShards,
  pigSnout,
  pigTail,
  type Shard,
} from '../motifs/ui/prizes/pig';
import { coin } from '../motifs/ui/prizes/treasures';

/** The drawings are slightly smaller than the pig in the game. */
const large = 1.09;
const ground = 451;
const part = (width: number, height: number, draw: () => Drawing, times = large) => ({
  size: [width * times, height * times] as const,
  draw: () => at(0, 0, times, draw()),
  scale: 0.6,
});
const place = ([x, y]: readonly [number, number]) => ({ x: x * large, y: -y * large });

const hit = 1.5;
const bodyParts = ['tail', 'foot_0', 'foot_1', 'foot_2', 'foot_3', 'body', 'head', 'snout'] as const;

/** How many seconds the pig stays whole, apart from its cracks. */
const holding = 0.07;

const gone: readonly Key1[] = [
  [0, 255, 'step'],
  [hit, 0],
];

/** Away from the centre, the upper pieces higher than the rest, and then out of sight. */
const flight = ({ x, y }: Shard, index: number): BoneKeys => {
  const [aside, up] = [x * 0.9 + (index % 2 ? 30 : -30), 260 - y * 0.75];
  return {
    move: [
      [hit + holding, 0, 0, 'out'],
      [hit + 0.3, aside, up, 'in'],
      [2.2, aside * 2.2, -1250],
    ],
    rotate: [
      [hit + holding, 0],
      [2.2, (x < 0 ? -1 : 1) * (90 + 35 * (index % 4))],
    ],
  };
};

const breath: readonly Key2[] = [
  [0, 1, 1, 'inOut'],
  [0.24, 1.03, 0.95, 'out'],
  [0.4, 0.97, 1.05, 'inOut'],
  [0.62, 1.02, 0.98, 'inOut'],
  [0.85, 1, 1],
];

export default {
  bounds: { x: -30, y: 0, width: 1014, height: 849 },
  bones: [
    { name: 'pig', x: 490 },
    { name: 'trunk', parent: 'pig', y: ground },
    { name: 'tail', parent: 'trunk', ...place(pigPlaces.tail) },
    ...pigPlaces.feet.map((foot, i) => ({
      name: `foot_${i}`,
      parent: 'pig',
      x: foot[0] * large,
      y: ground - foot[1] * large,
    })),
    { name: 'coin', parent: 'trunk', y: 300 },
    { name: 'head', parent: 'trunk', ...place(pigPlaces.head) },
    { name: 'snout', parent: 'head', y: (pigPlaces.head[1] - pigPlaces.snout[1]) * large },
    { name: 'bone7', parent: 'trunk', x: 150, y: -300 },
    ...pigShards.map(({ x, y }, i) => ({ name: `shard_${i}`, x: 490 + x * large, y: ground - y * large })),
    { name: 'hammer', x: 1240, y: 1000 },
    { name: 'flash', x: 490, y: ground + 200 },
  ],
  slots: [
    { name: 'tail', bone: 'tail', frame: 'tail' },
    ...pigPlaces.feet.map((_, i) => ({ name: `foot_${i}`, bone: `foot_${i}`, frame: 'foot' })),
    { name: 'coin', bone: 'coin', frame: 'coin', opacity: 0 },
    { name: 'body', bone: 'trunk', frame: 'body' },
    { name: 'head', bone: 'head', frame: 'head' },
    { name: 'snout', bone: 'snout', frame: 'snout', y: -20 },
    ...pigShards.map(({ x, y }, i) => ({
      name: `shard_${i}`,
      bone: `shard_${i}`,
      frame: `shard_${i}`,
      x: -x * large,
      y: y * large,
      opacity: 0,
    })),
    { name: 'flash', bone: 'flash', frame: 'flash', opacity: 0 },
    { name: 'hammer', bone: 'hammer', frame: 'hammer', x: -160, y: 120, opacity: 0 },
  ],
  animations: {
    oink: {
      duration: 1.2,
      bones: {
        pig: { scale: breath },
        head: {
          move: [
            [0.14, 0, 0, 'out'],
            [0.32, -6, 34, 'inOut'],
            [0.56, -6, 28, 'inOut'],
            [0.8, 0, 0],
          ],
          rotate: [
            [0.14, 0, 'out'],
            [0.32, 7, 'inOut'],
            [0.56, 6, 'inOut'],
            [0.8, 0],
          ],
        },
        snout: {
          move: [
            [0.26, 0, 0, 'out'],
            [0.34, 0, 16, 'in'],
            [0.44, 0, 0, 'out'],
            [0.52, 0, 16, 'in'],
            [0.62, 0, 0],
          ],
          scale: [
            [0.26, 1, 1, 'out'],
            [0.34, 1.14, 0.9, 'in'],
            [0.44, 1, 1, 'out'],
            [0.52, 1.14, 0.9, 'in'],
            [0.62, 1, 1],
          ],
        },
        tail: { rotate: shake(0.2, 0.9, 0.09, 14) },
      },
    },
    ready: {
      duration: 1.3,
      bones: {
        trunk: { rotate: shake(0.1, 1.1, 0.05, 1.4) },
        tail: { rotate: shake(0.1, 1.1, 0.07, 16) },
        coin: {
          move: [
            [0.1, 0, 0, 'out'],
            [0.3, 0, 96, 'inOut'],
            [0.5, 0, 66, 'inOut'],
            [0.75, 0, 100, 'inOut'],
            [1.1, 0, 0],
          ],
          rotate: shake(0.3, 1, 0.1, 8),
        },
      },
      slots: {
        coin: {
          opacity: [
            [0, 255, 'step'],
            [1.15, 0],
          ],
        },
      },
    },
    money: {
      duration: 1.4,
      bones: {
        pig: {
          move: [
            [0.06, 0, 0, 'out'],
            [0.16, 0, 36, 'in'],
            [0.26, 0, 0, 'out'],
            [0.36, 0, 44, 'in'],
            [0.48, 0, 0],
          ],
          rotate: shake(0.06, 0.5, 0.07, 2.5),
        },
        coin: {
          move: [
            [0.44, 0, 0, 'out'],
            [0.76, 0, 330, 'in'],
            [1.1, 0, 0],
          ],
          rotate: [
            [0.44, 0],
            [1.1, 360],
          ],
        },
        head: {
          rotate: [
            [0.5, 0, 'out'],
            [0.72, 8, 'inOut'],
            [1.2, 0],
          ],
        },
      },
      slots: {
        coin: {
          opacity: [
            [0, 0, 'step'],
            [0.44, 255, 'step'],
            [1.1, 0],
          ],
        },
      },
    },
    boom: {
      duration: 2.2,
      bones: {
        pig: {
          scale: [
            [1.1, 1, 1, 'out'],
            [1.42, 1.04, 0.93],
            [hit, 1.08, 0.86],
          ],
          rotate: shake(0.8, 1.4, 0.06, 1.2),
        },
        hammer: {
          move: [
            [0.3, 200, 160, 'out'],
            [0.8, 0, 0, 'inOut'],
            [1.3, 40, 60, 'in'],
            [hit, -450, -200],
            [1.66, -450, -200, 'in'],
            [2, 60, 300],
          ],
          rotate: [
            [0.3, 10, 'out'],
            [0.8, 0, 'inOut'],
            [1.3, 44, 'in'],
            [hit, -62],
            [1.66, -56],
            [2, 10],
          ],
        },
        ...Object.fromEntries(pigShards.map((shard, i) => [`shard_${i}`, flight(shard, i)])),
        flash: {
          scale: [
            [hit, 0.5, 0.5, 'out'],
            [1.75, 1.7, 1.7],
          ],
        },
      },
      slots: {
        ...Object.fromEntries(bodyParts.map((name) => [name, { opacity: gone }])),
        ...Object.fromEntries(
          pigShards.map((_, i) => [
            `shard_${i}`,
            {
              opacity: [
                [0, 0, 'step'],
                [hit, 255],
                [2, 255],
                [2.18, 0],
              ] as Key1[],
            },
          ]),
        ),
        hammer: {
          opacity: [
            [0.3, 0],
            [0.5, 255],
            [1.75, 255],
            [1.95, 0],
          ],
        },
        flash: {
          opacity: [
            [hit - 0.02, 0],
            [hit, 255],
            [1.62, 255],
            [1.85, 0],
          ],
        },
      },
    },
  },
  parts: {
    body: part(760, 740, pigBody),
    head: part(490, 490, pigHead),
    snout: part(210, 220, () => at(0, -18, 1, pigSnout())),
    foot: part(140, 190, pigFoot),
    tail: part(180, 150, pigTail),
    coin: part(170, 170, () => coin(160), 1),
    ...Object.fromEntries(pigShards.map(({ draw }, i) => [`shard_${i}`, part(1000, 880, draw)])),
    hammer: part(120, 120, boosters.hammer, 5),
    flash: part(480, 480, giftSpark, 1.4),
  },
} satisfies Skeleton;
