/**
 * Finds the moves that make a level as hard as its place in the journey asks for, by playing it with moves to spare.
 * Where that gives too short or too long a level, the colours among its goals ask for more or less.
 */
import type { LevelPage } from '../../src/game/levels/page';
import type { LevelId } from '../../src/game/match3_level/model/record';
import type { Game } from '../../src/game/match3_level/turn/testing/fair_player';
import { movesFor, pointsFor } from './figures';
import { wantedMoves, wantedWins } from './plan';

/** Plays a level some hundred times. */
export type Play = (id: LevelId, page: LevelPage) => Promise<Game[]>;

/** Enough for any level that is worth playing, and not so many that a broken one takes long. */
const plenty = 80;
export const withPlenty = (page: LevelPage): LevelPage => ({ ...page, moves: plenty });

const colorNames = ['red', 'blue', 'green', 'yellow', 'cyan', 'purple', 'apple'] as const;
/** Of one colour, so that the goal is neither a trifle nor a chore. */
const leastOfColor = 10;
const mostOfColor = 60;

function scaleColors({ goals, ...page }: LevelPage, factor: number): LevelPage {
  const scaled = Object.entries(goals).map(([name, wanted]) => {
    if (!colorNames.some((color) => color === name) || typeof wanted !== 'number') return [name, wanted];
    const count = Math.round(wanted * factor);
    return [name, Math.min(Math.max(wanted, mostOfColor), Math.max(Math.min(wanted, leastOfColor), count))];
  });
  return { ...page, goals: Object.fromEntries(scaled) };
}

const isSame = (one: LevelPage, other: LevelPage) =>
  JSON.stringify(one.goals) === JSON.stringify(other.goals);

export async function tune(id: LevelId, draft: LevelPage, play: Play): Promise<LevelPage> {
  const [least, most] = wantedMoves(id);
  let page = draft;
  let moves = 0;
  for (let attempt = 0; attempt < 5; attempt++) {
    moves = movesFor(wantedWins(id), await play(id, withPlenty(page)));
    if (moves >= least && moves <= most) break;
    const factor = moves < least ? (least + 1) / moves : Math.max(0.5, (most - 1) / moves);
    const scaled = scaleColors(page, factor);
    if (isSame(scaled, page)) break;
    page = scaled;
  }
  page = { ...page, moves: Math.min(moves, plenty) };
  return { ...page, points: pointsFor(await play(id, page)) };
}
