import { expect, test } from 'vitest';
import { board } from '../testing/board';
import { Chain } from './chain';

const types = Chain.types;

test('a run of three vanishes; the pieces next to it stay', () => {
  const level = board(`
    . . . r . .
    . r r b . .`);
  const chains = level.swap([3, 1], [3, 0]);
  expect(chains.map((chain) => chain.type)).toEqual([types.horizontal]);
  expect(level).toShow(`
    . . . b . .
    . _ _ _ . .`);
  expect(level.score).toBe(60);
});

test('a run of four leaves a vertical arrow where the piece was moved', () => {
  const level = board(`
    . . . . . r . . .
    . . . r r b r . .`);
  level.swap([5, 1], [5, 0]);
  expect(level).toShow(`
    . . . . . b . . .
    . . . _ _ r↕ _ . .`);
});

test('a column of four leaves a horizontal arrow', () => {
  const level = board(`
    . r .
    . r .
    r b .
    . r .`);
  level.swap([0, 1], [1, 1]);
  expect(level).toShow(`
    . _ .
    . _ .
    b r↔ .
    . _ .`);
});

test('a run of five leaves a crystal', () => {
  const level = board(`
    . . r . .
    r r b r r`);
  level.swap([2, 1], [2, 0]);
  expect(level).toShow(`
    . . b . .
    _ _ * _ _`);
  expect(level.stats.generatedBoosters).toEqual({ crystal: 1 });
});

test('an L leaves a balloon at its corner, a T crossed arrows at its stem', () => {
  const corner = board(`
    r . . .
    r . . .
    b r r .
    r . . .`);
  corner.swap([0, 0], [0, 1]);
  expect(corner).toShow(`
    _ . . .
    _ . . .
    ro _ _ .
    b . . .`);

  const cross = board(`
    . r . .
    . r . .
    r b r .
    . r . .`);
  cross.swap([1, 0], [1, 1]);
  expect(cross).toShow(`
    . _ . .
    . _ . .
    _ r+ _ .
    . b . .`);
});

test('a run formed by falling puts its arrow anywhere in it', () => {
  const places = new Set<string>();
  for (let seed = 0; seed < 40; seed++) {
    const level = board('r r r r .', {}, seed);
    level.processMatches();
    places.add(level.draw()[0].join(' '));
  }
  expect([...places].sort()).toEqual(['_ _ _ r↕ .', '_ _ r↕ _ .', '_ r↕ _ _ .', 'r↕ _ _ _ .']);
});

test('a crystal that one run makes gives way to the arrow of a crossing run at the same cell', () => {
  const level = board(`
    . . r . .
    . . r . .
    r r b r r
    . . r . .
    . . r . .`);
  // Two runs of five: both make a crystal on the moved piece's cell, one after another.
  const red = level.at(2, 0);
  level.elements[2][2] = red;
  level.elements[2][0] = null;
  red.row = 2;
  const chains = level.processMatches({ swappedElements: [red, level.at(0, 2)] });
  expect(chains.map((chain) => chain.type)).toEqual([types.horizontal, types.vertical]);
  expect(chains[1].generatedElement).toBe(level.at(2, 2));
  expect(chains[0].generatedElement).not.toBe(level.at(2, 2));
});

test.each([
  ['a ribbon', 'r~~~', ['r~~', 'r~', 'r']],
  ['jelly', 'rjj', ['rj', 'r']],
  ['jelly under a ribbon', 'r~jj', ['rjj', 'rj', 'r']],
  ['jelly before the mouse', 'rmj', ['rm', 'r']],
])('%s comes off level by level, then the piece is removed', (_, piece, stages) => {
  const level = board(`${piece} . .`);
  const element = level.at(0, 0);
  for (const stage of [...stages, '_']) {
    // A hammer hits exactly this cell.
    level.processMatches({ boosterData: { booster: 'hammer', column: 0, row: 0 } });
    expect(level).toShow(`${stage} . .`);
  }
  expect(element.decorators).toEqual([]);
});

test("blocked pieces make a run without a root: nothing is created and the multiplier doesn't rise", () => {
  const level = board('rj r~ rm rj .');
  const [chain] = level.processMatches();
  expect(level).toShow('r r r r .');
  expect(chain.generatedElement).toBeNull();
  expect(level.scoreComboMultiplier).toBe(0);
  // Only the layers score: the ribbon 60, the mouse 30.
  expect(level.score).toBe(90);
});

test('a match hits the covers and obstacles next to it, once per step', () => {
  const level = board(`
    y[2] I2 S1 #   .
    r    r  r  b[1] .
    .    .  I1 .   .`);
  level.processMatches();
  expect(level).toShow(`
    y[1] I1 _ # .
    _    _  _ b .
    .    .  _ . .`);
  expect(level.at(0, 2).active).toBe(false);
  expect(level.at(3, 1).active).toBe(true);
  expect(level.destroyedWrappers).toHaveLength(1);
});

test('a wall shields an obstacle but not a cover, and wears down itself', () => {
  const level = board(
    `
    y[2] I2 .
    r    r  r`,
    { horizontalWalls: { '8_0': 76, '8_1': 75 } },
  );
  level.processMatches();
  expect(level).toShow(`
    y[1] I2 .
    _    _  _`);
  expect(level.topWall(0, 0)?.type).toBe(75);
  expect(level.topWall(1, 0)?.type).toBe(74);
});

test('a piece takes a layer of the backing with it, an obstacle that is used up does not', () => {
  const level = board(`
    I1 . .
    r  r r`);
  level.tiles[0][0].backing = 39;
  level.tiles[0][1].backing = 39;
  const [chain] = level.processMatches();
  expect(level.tiles[0][0].backing).toBe(38);
  expect(level.tiles[0][1].backing).toBe(39);
  expect(chain.backings).toEqual([[level.tiles[0][0], 39]]);
});

test('runs of one cascade score once, twice, three times; an empty step starts over', () => {
  const level = board(`
    r r r .
    . . . .
    g g g .`);
  level.processMatches();
  expect(level.score).toBe(60 + 120);
  expect(level.matchNumber).toBe(1);
  expect(level.processMatches()).toEqual([]);
  expect([level.scoreComboMultiplier, level.matchNumber]).toEqual([0, 0]);
});

test('a match before the first move and matches after the end are marked in the record', () => {
  const level = board('r r r r r r .');
  level.processMatches();
  expect(level.progressData.startingMatch).toBe(true);
  expect(level.progressData.finishingMatches).toBe(0);

  const finished = board(`
    r r r .
    g g g .`);
  finished.updateMoves();
  finished.setFinished();
  finished.processMatches();
  expect(finished.progressData.startingMatch).toBeUndefined();
  expect(finished.progressData.finishingMatches).toBe(2);
});
