// The game as a new player first sees it: the loading screen with its moving bar, then the first level. Pictures of both
// are kept as `build/photos/startup-…`.
import { expect, test } from 'vitest';
import { GamePage } from './game_page';

/** The files that the bar waits for come one after the other, so that it can be seen moving, ms. */
const delay = 80;
const delayedFiles = 40;

/** Pictures and levels that nobody has made yet are no fault of the start. */
const unfinished = /404|No frame or picture|no level record/;

const windows = [
  [1920, 1080],
  [1080, 1920],
  [390, 844],
  [844, 390],
] as const;

test.each(windows)('the game starts in a window of %i by %i', async (width, height) => {
  let arrived = 0;
  const game = await GamePage.open('index.html', {
    width,
    height,
    prepare: (page) =>
      void page.route(/\/res\/(?!preloader|fonts)/, async (route) => {
        arrived += 1;
        if (arrived <= delayedFiles) await new Promise((resolve) => setTimeout(resolve, delay * arrived));
        await route.continue();
      }),
  });
  const barWidth = async () => (await game.waitFor('bar')).width;
  const barAbove = (share: number) =>
    expect.poll(barWidth, { timeout: 15_000, interval: 20 }).toBeGreaterThan(share * Math.min(width, height));
  try {
    await game.waitFor('Loading...');
    await barAbove(0);
    await barAbove(0.3);
    await game.photograph(`startup-${width}x${height}-loading`);
    await game.waitForEnd('bar', 30_000);
    await game.photograph(`startup-${width}x${height}-first`);
    expect(game.complaints.filter((line) => !unfinished.test(line))).toEqual([]);
  } finally {
    await game.close();
  }
});
