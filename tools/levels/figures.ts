/** What many games tell of a level, and which moves and star scores would make it as hard as its place asks for. */
import type { Game } from '../../src/game/match3_level/turn/testing/fair_player';
import { LevelLogic } from '../../src/game/models/level_logic';

/** Share of games that a fair player should win, by the last level for which it holds. */
const curve = [
  { last: 10, wins: 0.95 },
  { last: 20, wins: 0.8 },
  { last: 60, wins: 0.65 },
  { last: 580, wins: 0.5 },
] as const;
const bonusWins = 0.5;
const eventWins = 0.55;

function wantedWins(id: string): number {
  if (LevelLogic.isBonusLevel(id)) return bonusWins;
  return curve.find(({ last }) => Number(id) <= last)?.wins ?? eventWins;
}

/** The smallest entry that the given share of the list doesn't exceed. */
function quantile(numbers: readonly number[], share: number): number {
  const sorted = numbers.toSorted((a, b) => a - b);
  return sorted[Math.max(0, Math.ceil(share * sorted.length) - 1)] ?? 0;
}

const shareOf = <T>(list: readonly T[], fits: (entry: T) => boolean) =>
  list.length === 0 ? 0 : list.filter(fits).length / list.length;

const percent = (share: number) => `${Math.round(share * 100)} %`;

/** A row of the workshop's table. */
export function describe(id: string, games: readonly Game[], points: readonly number[]) {
  const won = games.filter((game) => game.isWon);
  const left = won.map((game) => game.movesLeft);
  const lost = games.filter((game) => !game.isWon).map((game) => game.collected);
  const stars = [0, 1, 2, 3].map((count) =>
    shareOf(won, ({ score }) => points.filter((wanted) => score >= wanted).length === count),
  );
  return {
    level: id,
    wins: percent(shareOf(games, (game) => game.isWon)),
    wanted: percent(wantedWins(id)),
    moves: games[0].movesLeft + games[0].movesUsed,
    'left in wins': [0.25, 0.5, 0.75].map((share) => quantile(left, share)).join(' '),
    '0 to 6 left': percent(shareOf(left, (moves) => moves <= 6)),
    'lost with': lost.length > 0 ? percent(quantile(lost, 0.5)) : '',
    points: points.join(' '),
    'stars 0 1 2 3': stars.map((share) => Math.round(share * 100)).join(' '),
  };
}

/** So many that the wanted share of games is won, given games with moves to spare. */
export function proposeMoves(id: string, games: readonly Game[]): number {
  const needed = games.map((game) => (game.isWon ? game.movesUsed : Number.POSITIVE_INFINITY));
  const moves = quantile(needed, wantedWins(id));
  if (moves === Number.POSITIVE_INFINITY) throw new Error(`No number of moves is enough for level ${id}`);
  return moves;
}

/**
 * The first star is for everybody who wins, the second is missed by the lower quarter, the third is for the best fifth.
 * Steps of a twentieth or finer are enough.
 */
export function proposePoints(games: readonly Game[]): number[] {
  const scores = games.filter((game) => game.isWon).map((game) => game.score);
  return [0.8 * quantile(scores, 0.01), quantile(scores, 0.25), quantile(scores, 0.8)].map((score) => {
    const step = 10 ** Math.max(1, Math.floor(Math.log10(score)) - 1) / 2;
    return Math.floor(score / step) * step;
  });
}
