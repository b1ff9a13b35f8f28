import { expect, test } from 'vitest';
import { fuzzGame } from './testing/fuzz';

// `npx tsx tools/fuzz-board.ts` plays many more; a failure names its seed.
test('random moves on random boards never break a board or a count, and every game ends', async () => {
  let moves = 0;
  let won = 0;
  for (let seed = 1; moves < 2000; seed++) {
    const game = await fuzzGame(seed);
    moves += game.moves;
    if (game.isWon) won++;
  }
  expect(won).toBeGreaterThan(10);
}, 30_000);
