import { expect, test } from 'vitest';
import { playShownGame } from './testing/shown_game';

// `npx tsx tools/fuzz-view.ts` plays many more; a failure names its seed.
// In 88 a step counts towards a goal that nothing flies to.
test.each([1, 2, 3, 4, 5, 6, 7, 8, 88])(
  'random game %i: the board shows what the rules hold',
  async (seed) => {
    expect(await playShownGame(seed, 6)).toEqual([]);
  },
);
