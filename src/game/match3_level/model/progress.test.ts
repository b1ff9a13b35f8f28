import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { connectBoard, plainEnvironment } from './environment';
import type { FinalProgressData, LevelStatistics } from './progress';
import { board } from './testing/board';

let time = 0;
let reports: LevelStatistics[] = [];
beforeEach(() => {
  time = 1_000_000;
  reports = [];
  connectBoard({ now: () => time, sendStatistics: (statistics) => reports.push(statistics) });
});
afterEach(() => connectBoard(plainEnvironment));

describe('the record of a move', () => {
  test('a swap, with its cells, its special pieces and its gains', () => {
    const level = board(
      `
      . . r↔ . .
      r r b . .`,
      { goals: [[9, 10, null]], moves: 20 },
    );
    level.setStarted();
    time += 3500;
    const pair = [level.at(2, 1), level.at(2, 0)];
    level.updateMoves();
    level.performSwap(pair);
    const options = { swappedElements: pair };
    level.startTrackingMove(options);
    level.setTrackingMoveChain(level.processMatches(options)[0]);
    time += 1000;
    level.endTrackingMove(3, [], 'text_great.png');
    expect(level.progressData.moves).toEqual([
      {
        type: 'move',
        duration: 3500,
        sourceColumn: 2,
        sourceRow: 0,
        targetColumn: 2,
        targetRow: 1,
        specials: [31],
        number: 1,
        chainsCount: 3,
        score: level.score,
        goal_1: 3,
        goal_2: 0,
        goal_3: 0,
        praise: 'text_great',
      },
    ]);
    expect(level.progressData.moveStartedAt).toBe(time);
    level.endTrackingMove();
    expect(level.progressData.moves).toHaveLength(1);
  });

  test('a booster before the first swap is number 1; no praise for a short move', () => {
    const level = board('r g b');
    level.setStarted();
    const options = { boosterData: { booster: 'hammer', column: 1, row: 0 } } as const;
    level.startTrackingMove(options);
    level.processMatches(options);
    level.endTrackingMove(2, [], 'text_great.png');
    const [entry] = level.progressData.moves;
    expect(entry).toMatchObject({
      type: 'booster',
      booster: 'hammer',
      targetColumn: 1,
      targetRow: 0,
      number: 1,
    });
    expect(entry).not.toHaveProperty('praise');
    expect(level.progressData.startingMatch).toBe(true);
  });

  test('a reshuffle or a mouse move is only kept if it scored', () => {
    const level = board('r r r .');
    for (const options of [{ shuffled: true }, { afterMouse: true }]) {
      level.startTrackingMove(options);
      level.endTrackingMove();
    }
    expect(level.progressData.moves).toEqual([]);
    level.startTrackingMove({ afterMouse: true });
    level.processMatches();
    level.endTrackingMove();
    expect(level.progressData.moves.map(({ type }) => type)).toEqual(['auto']);
  });
});

test('the record of the level is completed once, at its end', () => {
  const level = board('r g b', { moves: 20 });
  level.setStarted();
  expect(level.getProgressData()).toBe(level.progressData);
  for (const booster of ['hammer', 'crystal', 'hammer'] as const) {
    level.startTrackingMove({ boosterData: { booster, column: 0, row: 0 } });
    level.endTrackingMove();
  }
  for (let i = 0; i < 12; i++) level.updateMoves();
  level.incrementMoves(2);
  time += 61_400;
  level.setFinished();
  // Moves spent by the finishing bonus don't count.
  level.prepareBonus();
  time += 4600;
  const record = level.getProgressData() as FinalProgressData;
  expect(record).toEqual({
    moves: level.progressData.moves,
    shuffles: 0,
    finishingMatches: 0,
    startupBoosters: [],
    ingameBoosters: [
      { name: 'hammer', amount: 2 },
      { name: 'crystal', amount: 1 },
    ],
    movesPurchased: 5,
    movesLeft: 13,
    movesMade: 3,
    levelDuration: 61,
    finishingDuration: 5,
  });
  time += 9000;
  expect(level.getProgressData()).toBe(record);
  expect(level.isFinished()).toBe(true);
});

test('a level under test reports its goals when lost, its score and stars when won', () => {
  const ids = { level_id: 7, revision_id: 70 };
  const level = board('r r r .', { goals: [[9, 10, null]], points: [1, 60, 9000], moves: 20, ...ids });
  level.processMatches();
  level.sendStatistics();
  expect(reports[0]).toEqual({
    startupBoosters: [],
    timestamp: 1000,
    ...ids,
    levelCompleted: false,
    goals: { red: '3,10' },
  });
  level.goals[0].increment(7);
  level.updateMoves();
  level.sendStatistics();
  expect(reports[1]).toMatchObject({
    levelCompleted: true,
    movesLeft: 19,
    score: 90,
    stars: 2,
    movesPurchased: 0,
  });
});
