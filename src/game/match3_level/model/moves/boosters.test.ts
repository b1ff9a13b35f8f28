import { describe, expect, test } from 'vitest';
import type { IngameBooster } from '../constants';
import { board, type PictureLevel } from '../testing/board';

function use(level: PictureLevel, booster: IngameBooster, column: number, row: number) {
  level.prepareForMatches(true);
  return level.processMatches({ boosterData: { booster, column, row } });
}

test.each<[IngameBooster, string]>([
  // An x for each of the cells below that the booster may be used on.
  ['hammer', 'x x x x - x - - - - x'],
  ['advertising', 'x x x x - x - - - - x'],
  ['balloon', 'x x x x x x x x x - x'],
  ['crossed_arrows', 'x x x x x x x x x - x'],
  ['crystal', 'x - - - - - - - - - -'],
])('where the %s may be used', (booster, expected) => {
  const cells = ['r', 'r~', 'r[1]', '*', 'G', 'I1', 'H', 'M', 'B', '_', '_[2]'];
  const marks = cells.map((cell) => {
    const level =
      cell === 'B' ? board('B %\n% %', { bosses: { '7_0': { count: 1, index: 0 } } }) : board(cell);
    expect(level.boosterAvailableFor(0, level.draw().length - 1)).toBe(false);
    level.boosterOn(booster);
    expect([level.isBoosterOn(), level.isBoosterActive(booster)]).toEqual([booster, true]);
    return level.boosterAvailableFor(0, level.draw().length - 1) ? 'x' : '-';
  });
  expect(marks.join(' ')).toBe(expected);
});

describe('what boosters hit', () => {
  const field = `
    . . . . .
    . . . . .
    . . r . .
    . . . . .
    . . . . .`;

  test('the hammer one cell, and its cover first', () => {
    const level = board('. r[3] .');
    const [chain] = use(level, 'hammer', 1, 0);
    expect(level).toShow('. r[2] .');
    expect(chain.typeName()).toBe('boosterHammer');
    expect(chain.specialRootElement).toBe(level.at(1, 0));
    expect(level.stats.ingameBoosters).toEqual({ hammer: 1 });
    expect(level.boosterUsedOnLevel).toBe(true);
  });

  test('the balloon a diamond', () => {
    const level = board(field);
    use(level, 'balloon', 2, 2);
    expect(level).toShow(`
      . . _ . .
      . _ _ _ .
      _ _ _ _ _
      . _ _ _ .
      . . _ . .`);
    // Thirteen pieces at twenty points.
    expect(level.score).toBe(260);
  });

  test('the crossed arrows a row and a column, until something stops them', () => {
    const level = board(
      `
      . . . . .
      . . # . .
      . . r . .
      . . . . .
      . . . . .`,
      { verticalWalls: { '6_1': 74 } },
    );
    use(level, 'crossed_arrows', 2, 2);
    expect(level).toShow(`
      . . . . .
      . . _ . .
      . _ _ _ _
      . . _ . .
      . . _ . .`);
    expect(level.leftWall(1, 2)).toBeNull();
  });

  test('the crystal a whole colour and the covers beside it', () => {
    const level = board(`
      r . y[2]  .
      . . r     .
      . . r[1]  r~`);
    use(level, 'crystal', 0, 2);
    expect(level).toShow(`
      _ . y[1] .
      . . _    .
      . . r    r`);
  });

  test('special pieces in reach fire in turn', () => {
    const level = board(`
      . . . .
      r↔ . . .`);
    use(level, 'hammer', 0, 0);
    expect(level).toShow(`
      . . . .
      _ _ _ _`);
  });
});

describe('leftover moves', () => {
  const plain = `
    . . . . .
    . . . . .
    . . . . .
    . . . . .
    . . . . .`;

  test('become large stars, ten each, then small ones, five each', () => {
    const level = board(plain, { moves: 23 });
    const throws = () => {
      const targets = level.prepareBonus();
      return [targets.length, targets[0][1], level.moves];
    };
    expect([throws(), throws(), throws()]).toEqual([
      [1, 1, 13],
      [1, 1, 3],
      [3, 0, 0],
    ]);
  });

  test('land on plain uncovered coloured pieces, as long as there are any', () => {
    const level = board('r↔ b[1] G * y', { moves: 1 });
    expect(level.prepareBonus()).toEqual([[level.at(4, 0), 0]]);
  });

  test('a star clears the square around it; where two overlap, a cell is hit once', () => {
    const level = board(`
      . . . .   .
      . r . g~~ .
      . . . .   .`);
    const chains = level.processMatches({
      bonusTargets: [
        [level.at(1, 1), 0],
        [level.at(2, 1), 0],
      ],
    });
    expect(level).toShow(`
      _ _ _ _  .
      _ _ _ g~ .
      _ _ _ _  .`);
    // 600 and 100 for each new piece except the target; the ribbon's outer layer 10.
    expect(chains.map((chain) => chain.score)).toEqual([600 + 800, 600 + 300 + 10]);

    const large = board(plain.replace('.', 'b[1]'));
    large.processMatches({ bonusTargets: [[large.at(2, 2), 1]] });
    expect(large.allElements()).toEqual([large.at(0, 4)]);
  });
});
