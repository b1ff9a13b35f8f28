/**
 * The goals of a level as small pictures for a light panel, centred in a cell of 114. Most are the same things as on
 * the board. Covers need something to cover, so they are shown on an empty cell; anything that fills a whole cell
 * gets rounded corners and an outline.
 */
import { blur, edged, finished } from '../../../lib/light';
import { cellColours } from '../../../lib/palette';
import type { DrawFrame } from '../../../lib/sources';
import { at, circle, clipped, type Drawing, down, path, stroke, turned } from '../../../lib/svg';
import * as covers from '../../board/covers';
import * as creatures from '../../board/creatures';
import * as finds from '../../board/finds';
import * as floors from '../../board/floors';
import * as obstacles from '../../board/obstacles';
import * as picnic from '../../board/picnic';
import * as pieces from '../../board/pieces';
import { disc } from '../widgets/buttons';
import { box, cropped } from '../widgets/surfaces';

const tile = (...inside: Drawing[]): Drawing =>
  finished({ outline: '#4a230b' }, cropped(100, 100, 20, ...inside));

/** A cover on an empty cell of the board. */
const onBoard = (...cover: Drawing[]): Drawing =>
  tile(box(100, 100, 0, down(cellColours[0], cellColours[1], '#2f5c9c')), ...cover);

/** One layer is just the bow; more layers add the bands below it. */
const ribbon = (layers: 1 | 2 | 3): Drawing =>
  layers === 1 ? covers.bow(0, 0, 104) : onBoard(at(0, -8, 1, covers.ribbon(layers)));

const jellyCube = (layers: 1 | 2): Drawing => [
  box(104, 104, 24, down('#ffd0ea', '#ff7cc2'), { opacity: layers > 1 ? 0.95 : 0.65 }),
  at(0, 0, 0.96, covers.jelly(layers)),
];

const heapOfSand = (): Drawing => {
  const heap = 'M-52 40C-48 10 -26 -2 -14 -26C-6 -40 10 -40 18 -24C28 0 48 12 52 40Q0 54 -52 40Z';
  return [
    edged(path(heap, down('#ffe6a4', '#f6c768', '#e0a346'))),
    clipped(
      heap,
      stroke('M-44 30Q-10 8 16 -6M-30 42Q10 24 40 22M-22 2Q-4 -6 8 -22', '#d99a3e', 3.4, { opacity: 0.6 }),
      [
        [-20, 26],
        [8, 14],
        [26, 34],
        [-4, -12],
      ].map(([x, y]) => circle(x ?? 0, y ?? 0, 2.6, '#fff4cc')),
    ),
  ];
};

/** A chest half buried in sand. */
const halfBuried = (): Drawing => {
  const sand = 'M-54 26C-38 14 -22 22 -4 20C16 12 36 16 54 24C58 44 40 52 0 52C-40 52 -58 44 -54 26Z';
  return [
    at(0, -10, 0.24, finds.chest()),
    edged(path(sand, down('#ffe6a4', '#f0bc5c'))),
    stroke('M-42 36Q-20 28 2 36T40 34', '#d99a3e', 3.4, { opacity: 0.6 }),
  ];
};

/** The plate on which the game puts the kind of lightning to collect. */
const lightningPlate = (): Drawing => [
  at(0, 0, 1.02, disc(112, 'blue')),
  circle(0, 0, 36, '#0c3f8c', { opacity: 0.45, filter: blur(6) }),
];

const nuggets = (): Drawing =>
  [
    [-24, -14, 0.76],
    [20, -14, 0.76],
    [-3, 17, 0.9],
  ].map(([x = 0, y = 0, scale = 1]) => at(x, y, scale, obstacles.nugget()));

const suitcase = (layers: 1 | 2 | 3 | 4 | 5): Drawing => at(0, 3, 0.9, obstacles.suitcase(layers));

/** This one shows the time; the clocks on the board show moves. */
const alarmClock = (): Drawing => {
  const hour = (i: number): Drawing => turned(i * 30, stroke('M0 -17.5V-15', '#7a88b0', i % 3 ? 1.4 : 2.4));
  return at(
    0,
    -4,
    1.62,
    covers.alarmClock(),
    at(
      0,
      5,
      1,
      Array.from({ length: 12 }, (_, i) => hour(i)),
      stroke('M0 0L-7 -5M0 0L5 -12', '#1c2f6c', 3.2),
      circle(0, 0, 2.8, '#e8203f'),
    ),
  );
};

/** By goal; the game looks for "goals/<name>.png". */
export const goals: Readonly<Record<string, DrawFrame>> = {
  ...Object.fromEntries(
    pieces.colours.map((colour): [string, DrawFrame] => [colour, () => pieces.piece(colour)]),
  ),
  crystal: pieces.crystal,
  gift: obstacles.giftBox,
  wheel_1: () => at(0, 0, 0.52, picnic.servingBoard(), picnic.pizza()),
  boss: () => at(0, 1, 0.58, picnic.basket('apples')),
  icecream: () => obstacles.iceCream(1),
  icecream_2: () => obstacles.iceCream(2),
  icecream_3: () => obstacles.iceCream(3),
  icecream_4: () => obstacles.iceCream(4),
  stump: () => obstacles.stump(1),
  stump_2: () => obstacles.stump(2),
  stump_3: () => obstacles.stump(3),
  ground: () => tile(obstacles.ground()),
  gold: nuggets,
  compass: () => obstacles.compass(),
  balloon: () => at(-3, 2, 0.92, pieces.bomb()),
  stamp: () => at(-58, -58, 1.87, covers.stamp()),
  ribbon: () => ribbon(1),
  ribbon_2: () => ribbon(2),
  ribbon_3: () => ribbon(3),
  mouse: () => at(-2, -5, 1.14, creatures.mouse()),
  paint_can: () => at(-32, -48, 1.68, covers.paintCan(), at(19, 20, 1, covers.mixer())),
  alarm_clock: alarmClock,
  spidey: creatures.spider,
  jelly: () => jellyCube(1),
  jelly_2: () => jellyCube(2),
  suitcase: () => suitcase(1),
  suitcase_2: () => suitcase(2),
  suitcase_3: () => suitcase(3),
  suitcase_4: () => suitcase(4),
  suitcase_5: () => suitcase(5),
  dirt: () => at(0, 0, 0.98, covers.puddle()),
  leaf: () => at(0, 0, 0.94, covers.leaves()),
  web: () => onBoard(at(0, 0, 0.93, covers.cobweb())),
  road_tile: () => finished({ outline: '#4a230b' }, at(0, 0, 0.96, floors.road(1))),
  road_tile_2: () => finished({ outline: '#4a230b' }, at(0, 0, 0.96, floors.road(2))),
  road_tile_3: () => finished({ outline: '#4a230b' }, at(0, 0, 0.96, floors.road(3))),
  hiding_tile: () => tile(at(0, 0, 0.9, floors.hidingTile(1))),
  hiding_tile_2: () => tile(at(0, 0, 0.9, floors.hidingTile(2))),
  hidden_item: halfBuried,
  sand: heapOfSand,
  arrows: lightningPlate,
};
