import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, events, Scene, TestTime } from '../../../engine';
import { Label } from '../../components/label';
import type { ProgressStar } from '../../components/progress/progress_star';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import type { AdvertisingPlacement } from '../../platform/services/advertising';
import { TestGame } from '../../testing/game';
import type { LevelController } from '../level_layers';
import type { LevelId, LevelRecord } from '../model/record';
import { board, type PictureLevel } from '../model/testing/picture_level';
import { Match3InfoLayer } from './match3_info_layer';

let game: TestGame;
let time: TestTime;
let flights: number[];

beforeEach(() => {
  game = new TestGame();
  time = new TestTime();
  positions.setScreenSize({ width: 1920, height: 1080 });
  flights = [];
});
afterEach(() => {
  director.run(undefined);
  time.restore();
  game.close();
});

function show(record: Partial<LevelRecord>, id: LevelId = 12): [Match3InfoLayer, PictureLevel] {
  const level = board('. . .', record);
  Object.assign(level, { id });
  const elementsLayer = { animateProgressStar: ({ number }: ProgressStar) => flights.push(number) };
  const layer = new Match3InfoLayer({ elementsLayer } as unknown as LevelController);
  const scene = new Scene();
  scene.addChild(layer);
  director.run(scene);
  layer.setLevel(level);
  return [layer, level];
}

const counterOf = (layer: Match3InfoLayer, type: number) => {
  const label = layer.getGoalLabelByType(type);
  return label instanceof Label ? label.getString() : undefined;
};

test('the first flight to land shows everything the step has counted; then the goal is ticked off', async () => {
  const [layer, level] = show({ goals: [[9, 10, null]] });
  const [goal] = level.goals;
  if (!goal) throw new Error('No goal');
  goal.increment(4);
  expect(counterOf(layer, 9)).toBe('10');
  layer.completeStepFor(goal);
  expect(counterOf(layer, 9)).toBe('6');
  const icon = layer.getGoalIconByType(9);
  expect(icon?.runningActionCount).toBe(1);
  layer.completeStepFor(goal);
  expect(icon?.runningActionCount).toBe(1);

  goal.increment(6);
  layer.completeStepFor(goal);
  expect(counterOf(layer, 9)).toBe('0');
  layer.updateGoals();
  layer.completeStepFor(goal);
  await time.play(400);
  expect(counterOf(layer, 9)).toBeUndefined();
  expect(layer.goals.childByName('goal_9_icon_completed')?.opacity).toBe(255);
});

test("what doesn't fly is counted at the end of the step", () => {
  const [layer, level] = show({
    goals: [
      [9, 10, null],
      [17, 2, null],
    ],
  });
  const [reds, stars] = level.goals;
  if (!reds || !stars) throw new Error('No goals');
  reds.increment(3);
  stars.increment();
  layer.awaitStepFor(reds);
  layer.updateGoals();
  expect([counterOf(layer, 9), counterOf(layer, 17)]).toEqual(['10', '1']);
  layer.completeStepFor(reds);
  reds.increment();
  layer.updateGoals();
  expect(counterOf(layer, 9)).toBe('6');
});

test('each score reached sends one star', () => {
  const [layer, level] = show({ points: [1000, 2000, 4000] });
  const reach = (score: number) => {
    flights = [];
    level.score = score;
    layer.updateProgress();
    return flights;
  };
  expect(reach(999)).toEqual([]);
  expect(reach(2500)).toEqual([1, 2]);
  expect(reach(4000)).toEqual([3]);
  expect(reach(9000)).toEqual([]);

  const [bonusLayer, bonusLevel] = show({ points: [1000, 2000, 4000] }, '1_2');
  bonusLevel.score = 5000;
  bonusLayer.updateProgress();
  expect(flights).toEqual([]);
});

test('more moves, wherever they come from', () => {
  const [, level] = show({ moves: 3 });
  const after = (raise: () => void) => {
    game.forget();
    raise();
    return [level.moves, game.forget().includes(GameEvents.buyAlarmClockMoves)];
  };
  const watched = (advertisingTarget: AdvertisingPlacement) =>
    events.raise(GameEvents.advertisingSuccess, { advertisingTarget, advertisingType: 'rewarded' });
  expect(after(() => events.raise(GameEvents.buyMoves, { times: 0, alarmClockEnded: false }))).toEqual([
    8,
    false,
  ]);
  expect(after(() => events.raise(GameEvents.buyMoves, { times: 0, alarmClockEnded: true }))).toEqual([
    13,
    true,
  ]);
  expect(after(() => events.raise(GameEvents.askMoves))).toEqual([18, false]);
  expect(after(() => watched('moves'))).toEqual([20, false]);
  expect(after(() => watched('ingameBooster'))).toEqual([20, false]);
});

test('a rotated screen shows the progress of every goal', () => {
  const [layer, level] = show({
    goals: [
      [9, 10, null],
      [4, 2, null],
    ],
  });
  level.goals[0]?.increment(3);
  level.goals[1]?.increment(2);
  layer.updateGoals();
  positions.setScreenSize({ width: 1080, height: 1920 });
  layer.updateView({ orientationChanged: true });
  expect([counterOf(layer, 9), counterOf(layer, 4)]).toEqual(['7', undefined]);
  expect(layer.getGoalIconByType(9)?.visible).toBe(true);
  // Two goals are in the middle.
  const [left, right] = [9, 4].map((type) => (layer.getGoalIconByType(type)?.x ?? 0) + layer.goals.x);
  expect((left ?? 0) + (right ?? 0)).toBe(0);
});
