/** What many games reveal about a level, and which moves and star scores suit it. */
import type { LevelPage } from '../../src/game/levels/page';
import type { LevelId } from '../../src/game/match3_level/model/record';
import type { Game } from '../../src/game/match3_level/turn/testing/fair_player';
import { wantedMoves, wantedWins } from './plan';
import type { Played } from './tune';

/** The quantile of a list: the smallest entry that the given share doesn't exceed. */
function quantile(numbers: readonly number[], share: number): number {
  const sorted = numbers.toSorted((a, b) => a - b);
  return sorted[Math.max(0, Math.ceil(share * sorted.length) - 1)] ?? 0;
}

export const shareOf = <T>(list: readonly T[], fits: (entry: T) => boolean) =>
  list.length === 0 ? 0 : list.filter(fits).length / list.length;

const percent = (share: number) => Math.round(share * 100);

const needed = (games: readonly Game[]) =>
  games.map((game) => (game.isWon ? game.movesUsed : Number.POSITIVE_INFINITY));

/** The number of moves whose share of wins is closest to the target, given games with moves to spare. */
export function movesFor(share: number, long: readonly Game[]): number {
  const enough = quantile(needed(long), share);
  const winsWith = (moves: number) => shareOf(needed(long), (count) => count <= moves);
  return winsWith(enough) - share < share - winsWith(enough - 1) ? enough : enough - 1;
}

/**
 * The first star is for everybody who wins, the second is missed by the lowest quarter, the third is for the best
 * third. Steps of a twentieth or finer are enough.
 */
export function pointsFor(games: readonly Game[]): LevelPage['points'] {
  const scores = games.filter((game) => game.isWon).map((game) => game.score);
  const round = (score: number) => {
    const step = 10 ** Math.max(1, Math.floor(Math.log10(Math.max(1, score))) - 1) / 2;
    return Math.floor(score / step) * step;
  };
  return [round(0.8 * quantile(scores, 0.01)), round(quantile(scores, 0.25)), round(quantile(scores, 2 / 3))];
}

/** The figures of a level in one line. */
export function describe(id: LevelId, { page: { moves, points }, games }: Played): string {
  const won = games.filter((game) => game.isWon);
  const left = [0.25, 0.5, 0.75].map((share) => quantile(movesLeft(won), share));
  const stars = [0, 1, 2, 3].map((count) =>
    percent(shareOf(won, ({ score }) => points.filter((wanted) => score >= wanted).length === count)),
  );
  const wins = `${percent(shareOf(games, (game) => game.isWon))} % of ${percent(wantedWins(id))}`;
  return `${`${moves} moves`.padEnd(9)} wins ${wins.padEnd(11)} left ${left.join(' ').padEnd(8)} stars ${stars.join(' ')}`;
}

const movesLeft = (games: readonly Game[]) => games.map((game) => game.movesLeft);

/** The upper quartile of moves should be at most this many times the lower one. */
const mostLuck = 1.7;
const fewestSwaps = 7;
/** Clocks end some games, whatever the moves. */
const mostLost = ({ board }: LevelPage) => (board.includes('k') ? 0.2 : 0.02);
/** Players who nearly always win have moves left more often. */
const wantedAtEnd = (id: LevelId) => (wantedWins(id) >= 0.8 ? 0.35 : 0.5);

/** What a player would not enjoy, based on games with moves to spare and with the level's own moves. */
export function complaints(id: LevelId, { page, long, games }: Played): string[] {
  const found: string[] = [];
  const [least, most] = wantedMoves(id);
  const unwinnable = shareOf(long, (game) => !game.isWon);
  const luck = quantile(needed(long), 0.75) / quantile(needed(long), 0.25);
  const swaps = quantile(
    long.map((game) => game.swaps),
    0.5,
  );
  const shuffles = shareOf(long, (game) => game.shuffles > 0);
  const won = games.filter((game) => game.isWon);
  const wins = won.length / games.length;
  // With few games the share of wins is only approximate.
  const chance = 1 / Math.sqrt(games.length);
  const atEnd = shareOf(won, (game) => game.movesLeft <= 6);
  if (unwinnable > mostLost(page))
    found.push(`${percent(unwinnable)} % of games can't be won with any moves`);
  if (page.moves < least) found.push(`shorter than ${least} to ${most}: more things or layers`);
  if (page.moves > most) found.push(`longer than ${least} to ${most}: fewer things or layers`);
  if (Math.abs(wins - wantedWins(id)) > Math.max(0.08, chance)) found.push('wins are off the plan');
  if (luck > mostLuck) found.push(`luck ${luck.toFixed(1)}: the last pieces are hard to reach`);
  if (swaps < fewestSwaps) found.push(`only ${swaps} swaps on offer`);
  if (shuffles > 0.25) found.push(`${percent(shuffles)} % of games reshuffle`);
  if (atEnd < wantedAtEnd(id)) found.push(`only ${percent(atEnd)} % of wins end with 0 to 6 moves left`);
  return found;
}
