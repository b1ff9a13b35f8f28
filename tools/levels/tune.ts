/**
 * Finds the number of moves that makes a level as hard as its position in the journey requires, by playing it with
 * moves to spare. If that makes the level too short or too long, the colours among its goals are increased or
 * reduced; a short level without any gets one.
 */
import { type GoalName, type LevelPage, standardColors } from '../../src/game/levels/page';
import type { LevelId } from '../../src/game/match3_level/model/record';
import type { Game } from '../../src/game/match3_level/turn/testing/fair_player';
import { movesFor, pointsFor, shareOf } from './figures';
import { wantedMoves, wantedWins } from './plan';

/** Plays a level some hundred times, never the same game twice. */
export type Play = (id: LevelId, page: LevelPage) => Promise<Game[]>;

/** A level, and how it went with moves to spare and with its own. */
export interface Played {
  readonly page: LevelPage;
  readonly long: readonly Game[];
  readonly games: readonly Game[];
}

/** Enough for any level worth playing, but not so many that a broken one takes long. */
const plenty = 80;
const playLong = (id: LevelId, page: LevelPage, play: Play) => play(id, { ...page, moves: plenty });

export async function measure(id: LevelId, page: LevelPage, play: Play): Promise<Played> {
  return { page, long: await playLong(id, page, play), games: await play(id, page) };
}

const colorNames = {
  r: 'red',
  b: 'blue',
  g: 'green',
  y: 'yellow',
  c: 'cyan',
  p: 'purple',
  a: 'apple',
} as const satisfies Readonly<Record<string, GoalName>>;
const isColor = (name: string) => Object.values(colorNames).some((color) => color === name);
/** The minimum and maximum of one colour, so that the goal is neither trivial nor a chore. */
const leastOfColor = 10;
const mostOfColor = 60;

function scaleColors({ goals, ...page }: LevelPage, factor: number): LevelPage {
  const scaled = Object.entries(goals).map(([name, wanted]) => {
    if (!isColor(name) || typeof wanted !== 'number') return [name, wanted];
    const count = Math.round(wanted * factor);
    return [name, Math.min(Math.max(wanted, mostOfColor), Math.max(Math.min(wanted, leastOfColor), count))];
  });
  return { ...page, goals: Object.fromEntries(scaled) };
}

/** The colour varies from level to level. */
function addColor(id: LevelId, page: LevelPage): LevelPage {
  const names = Object.keys(page.goals);
  if (names.length > 2 || names.some(isColor)) return page;
  const letters = (page.colors ?? standardColors).replace('a', '');
  const letter = letters[Number(String(id).replace(/\D/g, '')) % letters.length];
  return { ...page, goals: { ...page.goals, [colorNames[letter as keyof typeof colorNames]]: 15 } };
}

const isSame = (one: LevelPage, other: LevelPage) =>
  JSON.stringify(one.goals) === JSON.stringify(other.goals);

const mostAttempts = 5;
const tolerance = 0.05;

export async function tune(id: LevelId, draft: LevelPage, play: Play): Promise<Played> {
  const [least, most] = wantedMoves(id);
  let page = draft;
  for (let attempt = 1; ; attempt++) {
    const long = await playLong(id, page, play);
    const moves = Math.min(plenty, movesFor(wantedWins(id), long));
    const factor = moves < least ? (least + 1) / moves : Math.max(0.5, (most - 1) / moves);
    const scaled = scaleColors(moves < least ? addColor(id, page) : page, factor);
    const isFit = moves >= least && moves <= most;
    if (isFit || attempt === mostAttempts || isSame(scaled, page)) {
      return settle(id, { ...page, moves }, long, play);
    }
    page = scaled;
  }
}

/** Games other than those used for tuning may need one move more or less. */
async function settle(id: LevelId, page: LevelPage, long: readonly Game[], play: Play): Promise<Played> {
  const offPlan = (games: readonly Game[]) => shareOf(games, ({ isWon }) => isWon) - wantedWins(id);
  let best = { page, games: await play(id, page) };
  const off = offPlan(best.games);
  if (Math.abs(off) > tolerance) {
    const other = { ...page, moves: page.moves - Math.sign(off) };
    const games = await play(id, other);
    if (Math.abs(offPlan(games)) < Math.abs(off)) best = { page: other, games };
  }
  return { page: { ...best.page, points: pointsFor(best.games) }, long, games: best.games };
}
