/**
 * Plays random games on the drawn board, without a screen, and checks it against the rules after every move. A failure
 * names its seed.
 *
 *     npx tsx tools/fuzz-view.ts [games] [first seed]
 */
import { playShownGame } from '../src/game/match3_level/board/testing/shown_game';

const games = Number(process.argv[2] ?? 200);
const firstSeed = Number(process.argv[3] ?? 1);
const moves = 15;

let failures = 0;
for (let seed = firstSeed; seed < firstSeed + games; seed++) {
  const faults = await playShownGame(seed, moves);
  if (faults.length === 0) continue;
  failures++;
  console.error(faults.join('\n'));
}
console.log(`${games} games, ${failures} failures`);
process.exitCode = failures > 0 ? 1 : 0;
