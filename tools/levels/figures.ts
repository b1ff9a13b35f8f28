/** What many games of one level say about it, and what the level should say: how often it is won, what is left then. */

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

export function wantedWins(id: string): number {
  if (LevelLogic.isBonusLevel(id)) return bonusWins;
  return curve.find(({ last }) => Number(id) <= last)?.wins ?? eventWins;
}

/** The smallest entry that the given share of the list doesn't exceed. */
export function quantile(numbers: readonly number[], share: number): number {
  const sorted = numbers.toSorted((a, b) => a - b);
  return sorted[Math.max(0, Math.ceil(share * sorted.length) - 1)] ?? 0;
}

const shareOf = <T>(list: readonly T[], fits: (entry: T) => boolean) =>
  list.length === 0 ? 0 : list.filter(fits).length / list.length;

const percent = (share: number) => `${Math.round(share * 100)} %`;

export function describe(id: string, games: readonly Game[], points: readonly number[]) {
  const won = games.filter((game) => game.isWon);
  const left = won.map((game) => game.movesLeft);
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
    'lost with':
      won.length === games.length
        ? ''
        : percent(
            quantile(
              games.filter((game) => !game.isWon).map((game) => game.collected),
              0.5,
            ),
          ),
    points: points.join(' '),
    'stars 0 1 2 3': stars.map((share) => Math.round(share * 100)).join(' '),
  };
}

/** So many that the wanted share of games is won, given games with moves to spare. */
export function proposeMoves(id: string, games: readonly Game[]): number {
  return quantile(
    games.map((game) => (game.isWon ? game.movesUsed : Number.POSITIVE_INFINITY)),
    wantedWins(id),
  );
}

/**
 * Every win has its star; the second is missed by the lower quarter, the third is for the best fifth. Steps
 * of a twentieth or finer are enough.
 */
export function proposePoints(games: readonly Game[]): number[] {
  const scores = games.filter((game) => game.isWon).map((game) => game.score);
  return [0.01, 0.25, 0.8].map((share) => {
    const score = quantile(scores, share);
    const unit = 10 ** Math.max(1, Math.floor(Math.log10(score)) - 1) / 2;
    return Math.floor(score / unit) * unit;
  });
}
