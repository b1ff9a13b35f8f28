// The page can be closed at any moment. Who has met a level's goals has won it, and nobody pays a life for it.
import { expect, test } from 'vitest';
import { GamePage } from '../game_page';
import { inPage, passTime, playLevel } from './player';

test('a win is kept, at whatever moment of its celebration the page is left', async () => {
  const game = await GamePage.open('index.html', { width: 960, height: 540 });
  try {
    await game.waitFor('Match3Scene', 60_000);
    const moments = [
      [0, 'reload'],
      [1, 'back'],
      [4, 'reload'],
    ] as const;
    for (const [index, [seconds, way]] of moments.entries()) {
      await game.freeze();
      expect(await playLevel(game, { until: 'GoalReached' })).toBe('GoalReached');
      await passTime(game, seconds);
      await game.leaveAndReturn(way);
      // The third visit asks for the terms.
      if (index === 1) await game.press('I agree', 60_000);
      await game.waitFor('EpisodeScene', 60_000);
      expect(await inPage(game, 'playerLevel')).toBe(index + 2);
      expect(await inPage(game, 'playerLives')).toBe(5);
      // Who comes back with a level won before is offered the gift of the day first.
      if (index > 0) await game.press('DailyRewardDialog > closeButton');
      await game.press('StartLevelDialog > play');
      await game.waitFor('Match3Scene');
    }
    expect(game.complaints).toEqual([]);
  } finally {
    await game.close();
  }
});
