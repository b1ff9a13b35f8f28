import { afterEach, expect, test } from 'vitest';
import { decorators, wrapperTypes } from '../../model/codes';
import { Wrapper } from '../../model/objects/wrapper';
import type { LevelRecord } from '../../model/record';
import { board } from '../../model/testing/picture_level';
import { boardFaults } from '../testing/board_faults';
import { BoardStage } from '../testing/board_stage';

let stage: BoardStage;
afterEach(() => stage.close());

function show(picture: string, record: Partial<LevelRecord> = {}) {
  const level = board(picture, record);
  stage = new BoardStage(level);
  return { level, view: stage.view };
}

test('a clock ticks once, then continuously from 4 moves on, and rings at the end', async () => {
  const { level, view } = show('rk g b c\nc p y r', { alarm_clock_moves: 9 });
  const clock = level.at(0, 1);
  const takes: Record<number, number> = {};
  for (const moves of [5, 4, 0, -2]) {
    clock.setAlarmClockMoves(moves);
    const isTicking = () => (clock.alarmClockSprite?.runningActionCount ?? 0) > 0;
    takes[moves] = await stage.until(view.updateAlarmClockMoves(clock));
    expect(isTicking()).toBe(moves === 4);
    expect(clock.alarmClockMovesLabel?.frameName).toBe(`alarm/${Math.max(0, moves)}.png`);
  }
  expect(takes).toEqual({
    5: expect.closeTo(0.6, 1),
    4: 0,
    0: expect.closeTo(0.82, 1),
    [-2]: expect.closeTo(0.82, 1),
  });
});

test('a compass turns clockwise from 270 degrees to 0', async () => {
  const { level, view } = show('@ g b c\nc p y r', { compassDirection: 270 });
  const needle = level.at(0, 1).sprite?.childByName('compass_arrow');
  expect(needle?.rotation).toBe(270);
  level.compassDirection = 0;
  const turned = view.updateCompass(level.at(0, 1));
  await stage.time.play(300);
  expect((needle?.rotation ?? 0) % 360).toBeLessThan(0);
  await stage.until(turned);
  expect(needle?.rotation).toBe(0);
});

test('a recoloured piece keeps its mixer and the mouse it has, but not one that is still on its way', async () => {
  const { level, view } = show('rt gtm b c\nc p y r');
  const [free, mousy] = [level.at(0, 1), level.at(1, 1)];
  const vanes = [free.windvane, mousy.windvane];
  free.addDecorator(decorators.mouse);
  for (const element of [free, mousy]) element.setType(5);
  await stage.until(Promise.all([free, mousy].map((element) => view.updateElementColor(element))));
  const mouse = `decorator_${decorators.mouse}`;
  expect([free, mousy].map(({ sprite }) => [sprite?.frameName, Boolean(sprite?.childByName(mouse))])).toEqual(
    [
      ['cyan.png', false],
      ['cyan.png', true],
    ],
  );
  expect([free.windvane, mousy.windvane]).toEqual(vanes);
  expect(vanes.map((vane) => vane?.parent)).toEqual([free.sprite, mousy.sprite]);
});

test('initial covers appear immediately; dirt and webs from later moves grow over their pieces', async () => {
  const { level, view } = show('r[d] # b[2] ct\nc p y r');
  expect(boardFaults(view)).toEqual([]);
  level.updateMoves();
  const [dirty, webbed] = [level.at(3, 1), level.at(1, 1)];
  level.wrappers[3][1] = new Wrapper(3, 1, wrapperTypes.dirt);
  level.wrappers[1][1] = new Wrapper(1, 1, wrapperTypes.web);
  // A paint can has just recoloured its piece.
  await stage.until(view.updateElementColor(dirty));
  view.addSpritesForWrappers();
  await stage.time.play(400);
  expect([dirty, webbed].map(({ sprite }) => sprite?.visible)).toEqual([true, true]);
  await stage.time.play(500);
  expect(boardFaults(view)).toEqual([]);
});
