import { expect, test } from 'vitest';
import type { GoalEntry } from '../record';
import { board } from '../testing/board';

test.each([
  ['a colour', 'r r r r r', [9, 10, null], 5, 50],
  ['a completed colour goes on earning in its step', 'r r r . .', [9, 1, null], 1, 30],
  ['a piece counts its colour at every hit on its jelly', 'r rj r . .', [9, 10, null], 3, 30],
  ['a ribboned piece does not count its colour', 'r r~ r . .', [9, 10, null], 2, 20],
  ['a ribbon of the goal’s own level', 'r r~~~ r . .', [27, 10, null], 1, 100],
  ['a ribbon of another level', 'r r~~~ r . .', [25, 10, null], 0, 0],
  ['a stamp', 'r rs r . .', [24, 10, null], 1, 100],
  ['a stamp under a ribbon', 'r rs~ r . .', [24, 10, null], 0, 0],
  ['the last jelly', 'rj rjj r . .', [71, 10, null], 1, 100],
  ['a mouse', 'rm r r . .', [28, 10, null], 1, 100],
  ['a mouse on jelly', 'rmj r r . .', [28, 10, null], 0, 0],
  ['an ice cream of the goal’s own stage', 'I1 r r r I2', [18, 10, null], 1, 100],
  ['a cover', 'y[1] r r r y[2]', [36, 10, null], 1, 100],
  ['an arrow', 'r↕ r r . .', [32, 10, null], 1, 100],
] satisfies [string, string, GoalEntry, number, number][])('%s', (_, picture, goal, current, score) => {
  const level = board(picture, { goals: [goal] });
  const [chain] = level.processMatches();
  expect(level.goals[0].current).toBe(current);
  expect(chain.goalScore).toBe(score);
  expect(chain.goals).toEqual(current > 0 ? level.goals : []);
});

test('a backing counts with its code before the hit, and only under a piece that is removed', () => {
  const level = board('r rj r . .', { goals: [[39, 10, null]] });
  for (const column of [0, 1, 2]) level.tiles[column][0].backing = 39;
  level.processMatches();
  expect(level.goals[0].current).toBe(2);
});

test('a cell in two chains counts once', () => {
  const level = board(
    `
    r . . . .
    r . . . .
    r r r r r`,
    { goals: [[9, 20, null]] },
  );
  level.processMatches();
  expect(level.goals[0].current).toBe(7);
});

test("goals of type -1 don't count: such a level is complete, at a rate of 1", () => {
  const none: GoalEntry = [-1, null, null];
  const level = board('. . .', { goals: [none, none, none] });
  expect(level.goals).toEqual([]);
  expect(level.isCompleted()).toBe(true);
  expect(level.getCompletedGoalsRate()).toBe(1);
});

test('the rate of completed goals has two decimals', () => {
  const level = board('. . .', {
    goals: [
      [9, 10, null],
      [4, 5, null],
    ],
  });
  level.goals[0].increment(3);
  level.goals[1].increment(7);
  expect(level.goals.map(String)).toEqual(['7', '0']);
  expect(level.getCompletedGoalsRate()).toBe(0.53);
});
