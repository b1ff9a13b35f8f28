/** Board pieces, specials, obstacles, covers and the numbers of the alarm clocks. */
import { finished } from '../lib/light';
import type { DrawFrame, Frames } from '../lib/sources';
import { at, type Drawing, down, path, starPath, stroke, turned } from '../lib/svg';
import * as covers from '../motifs/board/covers';
import * as creatures from '../motifs/board/creatures';
import * as floors from '../motifs/board/floors';
import * as obstacles from '../motifs/board/obstacles';
import * as picnic from '../motifs/board/picnic';
import * as pieces from '../motifs/board/pieces';

/** `count` frames of a loop, by name; each is drawn for its point in the loop, 0 to 1. */
const loop = (count: number, name: (i: number) => string, draw: (phase: number) => Drawing): Frames =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i): [string, DrawFrame] => [name(i), () => draw(i / count)]),
  );

const each = <Key extends string | number>(
  keys: readonly Key[],
  name: (key: Key) => string,
  draw: (key: Key) => Drawing,
): Frames => Object.fromEntries(keys.map((key): [string, DrawFrame] => [name(key), () => draw(key)]));

/** Cell 1 to 4 of a drawing that covers two by two cells; its centre is at a corner of each cell. */
const quarter = (number: number, drawing: Drawing): Drawing =>
  at(number % 2 ? 57 : -57, number < 3 ? 57 : -57, 1, drawing);

/** The centre of each slice's frame, relative to the centre of the pizza. */
const slicePlaces = [
  [0, -57],
  [-58, -58],
  [-58, 58],
  [0, 57],
  [58, 58],
  [58, -58],
] as const;

/** Clocks are larger than their frames, so that their numbers can be read on a phone. */
const clockScale = 1.28;
/** How far below the centre of the frame the numbers are. */
const clockFace = 5;

const bigStar = (): Drawing => [
  finished(
    { outline: '#8a3f04', width: 3.4, shadow: 5 },
    path(starPath(5, 74, 38, 0, 5), down('#fff39a', '#ffcf2e', '#f79a12'), {
      stroke: down('#fff39a', '#ffcf2e', '#f79a12'),
      strokeWidth: 14,
      strokeLinejoin: 'round',
    }),
  ),
  path(starPath(5, 58, 29, 0, 5), '#ffe98a', { opacity: 0.55 }),
  stroke('M-27 -10Q-17 -34 -3 -50', '#ffffff', 9, { opacity: 0.95 }),
];

export default {
  ...each(pieces.colours, (colour) => `${colour}.png`, pieces.piece),
  ...each(pieces.colours, (colour) => `${colour}_balloon.png`, pieces.balloon),
  'crystal.png': pieces.crystal,
  ...loop(
    17,
    (i) => `boosters/horizontal_arrow_${i}.png`,
    (phase) => pieces.lightning('row', phase),
  ),
  ...loop(
    17,
    (i) => `boosters/crossed_arrow_${i}.png`,
    (phase) => pieces.lightning('cross', phase),
  ),
  ...loop(6, (i) => `boosters/balloon_${i}.png`, pieces.balloonGlint),

  'icecream.png': () => obstacles.iceCream(1),
  'icecream_2.png': () => obstacles.iceCream(2),
  'icecream_3.png': () => obstacles.iceCream(3),
  'icecream_4.png': () => obstacles.iceCream(4),
  'stump.png': () => obstacles.stump(1),
  'stump_2.png': () => obstacles.stump(2),
  'stump_3.png': () => obstacles.stump(3),
  'ground.png': () => obstacles.ground(),
  'gold.png': () => obstacles.ground(true),
  'gift.png': obstacles.giftBox,
  'compass.png': obstacles.compassBody,
  'compass_sector.png': obstacles.compassSector,
  'compass_arrow.png': obstacles.compassNeedle,
  'mouse_hole.png': floors.mouseHole,
  'sump_hatch.png': floors.drain,

  ...each(
    [1, 2, 3, 4],
    (i) => `wheel_${i}.png`,
    (i) => quarter(i, picnic.servingBoard()),
  ),
  ...each(
    [1, 2, 3, 4, 5, 6],
    (i) => `pizza_${i}.png`,
    (i) => {
      const [x, y] = slicePlaces[i - 1] ?? [0, 0];
      return at(-x, -y, 1, picnic.pizzaSlice(i));
    },
  ),
  // The cloth covers these cells; with empty frames, nothing is left behind when it goes.
  'boss.png': () => [],
  'boss_placeholder.png': () => [],
  'apple_basket_plaid.png': picnic.cloth,
  'apple_basket_0.png': () => picnic.basket('empty'),
  'apple_basket_1.png': () => picnic.basket('apples'),
  'apple_basket_2.png': () => picnic.basket('closed'),
  'apple_basket_progress_bg.png': picnic.appleTrough,
  'apple_basket_progress.png': picnic.appleFill,

  'stamp.png': covers.stamp,
  'ribbon.png': () => covers.ribbon(1),
  'ribbon_2.png': () => covers.ribbon(2),
  'ribbon_3.png': () => covers.ribbon(3),
  'jelly.png': () => covers.jelly(1),
  'jelly_2.png': () => covers.jelly(2),
  'mouse.png': () => creatures.mouse(),
  'spidey.png': creatures.spider,
  'paint_can.png': covers.paintCan,
  'windvane.png': covers.mixer,
  'alarm_clock.png': {
    draw: () => at(0, clockFace * (1 - clockScale), clockScale, covers.alarmClock()),
    overhang: true,
  },
  ...each(
    Array.from({ length: 100 }, (_, i) => i),
    (i) => `alarm/${i}.png`,
    (i) => at(0, 0, clockScale, covers.movesLeft(i)),
  ),

  'selected.png': { draw: floors.chosen, overhang: true },
  'portal_in.png': { draw: () => floors.portal('in'), overhang: true },
  'portal_out.png': { draw: () => floors.portal('out'), overhang: true },
  'wall_horizontal.png': { draw: () => floors.rope(114), overhang: true },
  'wall_vertical.png': { draw: () => turned(90, floors.rope(136)), overhang: true },
  'wall_pillar.png': { draw: floors.post, overhang: true },
  'wall_knot.png': { draw: floors.knot, overhang: true },
  'level_star_big.png': bigStar,
} satisfies Frames;
