import { afterEach, expect, test } from 'vitest';
import { director } from '../../../engine';
import { positions } from '../../layout/positions';
import { phoneSideways, phoneUpright, ScreenGame } from '../../testing/screen_game';
import { GoalReached } from './goal_reached';

let game: ScreenGame;
afterEach(() => game.close());

test('a banner that rises while the phone is turned ends in the middle, and leaves the screen', async () => {
  game = new ScreenGame();
  game.resize(phoneSideways);
  const goalReached = new GoalReached(false);
  director.scene?.addChild(goalReached);
  void goalReached.play();
  await game.play(0.4);
  game.resize(phoneUpright);
  goalReached.updatePosition();
  await game.play(0.8);
  const strip = game.find('goalReachedSprite');
  expect(strip?.toScreen({ x: strip.width / 2, y: strip.height / 2 })).toEqual(positions.screenCenter());
  await game.play(1.8);
  expect(goalReached.visible).toBe(false);
});
