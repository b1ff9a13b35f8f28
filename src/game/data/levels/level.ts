/**
 * Levels are written as pictures, so that their shape is seen where it is changed. `level` turns such a page into the
 * record that the rules read; `match3_level/model/notation.ts` tells what a cell of the board may hold. The road has a
 * picture of its own, with the layers of each cell: `1` to `3`, or `.` for none.
 *
 *     level({
 *       colors: 'r b g y',
 *       moves: 20,
 *       points: [2000, 3000, 4000],
 *       goals: { road_tile: 'all', suitcase: 'all' },
 *       board: `
 *         .    .[1] r
 *         .s   .    r`,
 *       road: `
 *         . . .
 *         1 1 1`,
 *     })
 *
 * A layer that has no picture yet can be given as the field of the record (`conveyers`, `portals` …).
 */
import {
  type Backing,
  type BoardCode,
  backings,
  decorators,
  hiddenItemTypes,
  modifiers,
  pieceTypes,
  sand,
  wearsDownTo,
  wrapperTypes,
} from '../../match3_level/model/codes';
import { cellsOf, pieceSymbols, readCell } from '../../match3_level/model/notation';
import type { GoalEntry, LevelRecord } from '../../match3_level/model/record';

const goalTypes = {
  ...pieceTypes,
  ...modifiers,
  ...decorators,
  ...wrapperTypes,
  ...backings,
  ...hiddenItemTypes,
  sand,
} as const satisfies Readonly<Record<string, BoardCode>>;
type GoalName = Exclude<keyof typeof goalTypes, 'empty' | 'random'>;

type DrawnLayer = 'tiles' | 'elements' | 'decorators' | 'wrappers' | 'backings';
type Fields = Omit<LevelRecord, DrawnLayer | 'colors' | 'goals' | 'startup_boosters' | 'ingame_boosters'>;

export interface LevelPage extends Fields {
  /** In play, each as often as the others. */
  readonly colors: string;
  /**
   * How many to collect, or all that the board holds. For stamps and gifts also how many of them the refill lets lie on
   * the board.
   */
  readonly goals: Readonly<
    Partial<Record<GoalName, number | 'all' | readonly [count: number, most: number]>>
  >;
  readonly board: string;
  readonly road?: string;
}

const roadLayers: Readonly<Record<string, Backing | 0>> = {
  '.': 0,
  '-': 0,
  1: backings.road_tile,
  2: backings.road_tile_2,
  3: backings.road_tile_3,
};

const allBoosters = { hammer: true, balloon: true, crossed_arrows: true, crystal: true };
const allStartupBoosters = { arrows: true, balloon: true, crystal: true };

export function level({ colors, goals, board, road = '', ...fields }: LevelPage): LevelRecord {
  const cells = cellsOf(board).map((line) => line.map(readCell));
  const layers = cellsOf(road);
  const backing = cells.map((line, row) => line.map((_, column) => roadLayers[layers[row]?.[column] || '.']));
  const things = cells.flat().flatMap(({ piece, marks, cover }) => [piece, ...marks, cover]);
  return {
    ...fields,
    colors: Object.fromEntries(colors.split(' ').map((symbol) => [pieceSymbols[symbol], 1])),
    goals: goalEntries(goals, [...things, ...backing.flat()]),
    tiles: cells.map((line) => line.map(({ tile }) => tile)),
    elements: cells.map((line) => line.map(({ piece }) => piece)),
    decorators: cells.map((line) => line.map(({ marks }) => marks)),
    wrappers: cells.map((line) => line.map(({ cover }) => cover)),
    backings: backing,
    startup_boosters: allStartupBoosters,
    ingame_boosters: allBoosters,
  };
}

function goalEntries(goals: LevelPage['goals'], things: readonly (BoardCode | 0)[]): GoalEntry[] {
  return Object.entries(goals).map(([name, wanted]) => {
    const type = goalTypes[name as GoalName];
    if (wanted === 'all')
      return [type, things.filter((code) => code && wearsDownTo(code, type)).length, null];
    return typeof wanted === 'number' ? [type, wanted, null] : [type, ...wanted];
  });
}
