import { afterEach, describe, expect, test } from 'vitest';
import { connectBoard, plainEnvironment } from '../../environment';
import type { Element } from '../../objects/element';
import { Portal } from '../../objects/portal';
import type { RecordGrid } from '../../record';
import { board, type PictureLevel } from '../../testing/board';
import type { Chain } from '../chain';
import type { MatchOptions } from '../options';

afterEach(() => connectBoard(plainEnvironment));

const names = (chains: readonly Chain[]) => chains.map((chain) => chain.typeName());

describe('gifts', () => {
  const collected = (level: PictureLevel) => names(level.processMatches()).includes('gift');

  test('one at the bottom of its column is collected, even above holes', () => {
    const level = board(`
      . G G
      . - .
      . - .`);
    expect(collected(level)).toBe(true);
    expect(level).toShow(`
      . _ G
      . - .
      . - .`);
  });

  test('one that is tied, on a closed cell or at the entry of a portal stays', () => {
    expect(collected(board('. G~ .'))).toBe(false);
    expect(collected(board('. G[1] .'))).toBe(false);
    const tiles = Array.from({ length: 9 }, () => [2, 2, 2, 0, 0, 0, 0, 0, 0]) as RecordGrid<0 | 1 | 2>;
    expect(collected(board('. G .', { tiles }))).toBe(false);
    const level = board('. G .');
    level.portals.set(10, new Portal(1, 0, 67));
    expect(collected(level)).toBe(false);
    level.portals.set(10, new Portal(1, 0, 68));
    expect(collected(level)).toBe(true);
  });
});

describe('wheels', () => {
  const picture = `
    r  r  r  .
    W1 W2 .  .
    W3 W4 .  .
    g  g  g  .`;

  test('a step counts as one match, however many chains touch the wheel', () => {
    const level = board(picture);
    expect(names(level.processMatches())).toEqual(['horizontal', 'horizontal', 'wheel']);
    expect(level.getWheelElements(level.at(1, 1)).map((quarter) => quarter.wheelMatches)).toEqual([
      5, 5, 5, 5,
    ]);
    // Two runs at 60 and 120, and 100 for the wheel.
    expect(level.score).toBe(280);
  });

  test('the last match removes it, counts one wheel and scores 500', () => {
    const level = board(picture, { goals: [[12, 2, null]] });
    for (const quarter of level.getWheelElements(level.at(0, 2))) quarter.setWheelMatches(1);
    level.processMatches();
    expect(level).toShow(`
      _ _ _ .
      _ _ . .
      _ _ . .
      _ _ _ .`);
    expect(level.goals[0].current).toBe(1);
    expect(level.score).toBe(60 + 120 + 500 + 1000);
  });
});

describe('bosses', () => {
  function twoBosses(firstCount: number, secondCount: number): PictureLevel {
    return board(
      `
      B % . B %
      % % . % %
      a a a a a
      y . y . y
      a a a . .`,
      { bosses: { '4_0': { count: firstCount, index: 0 }, '4_3': { count: secondCount, index: 1 } } },
    );
  }

  test('one boss eats until it is full, the next one takes the rest', () => {
    connectBoard({ basketPosition: (boss) => ({ x: boss.column, y: 7 }) });
    const level = twoBosses(5, 10);
    const first = level.at(0, 4);
    const second = level.at(3, 4);
    const apples = level.allElements().filter((element) => element.type === 62);
    expect(names(level.processMatches())).toEqual(['horizontal', 'horizontal', 'boss']);
    expect([first.bossAppleCount, second.bossAppleCount]).toEqual([0, 7]);
    expect(apples.filter((apple) => apple.target === first)).toHaveLength(5);
    expect(second.coordinates).toEqual({ x: 3, y: 7 });
    expect(level.draw().slice(0, 2)).toEqual([
      ['_', '_', '.', 'B', '%'],
      ['_', '_', '.', '%', '%'],
    ]);
  });

  test('a boss left hungry gives its turn to the next one', () => {
    const level = twoBosses(10, 10);
    level.processMatches();
    expect([level.at(0, 4).bossAppleCount, level.at(3, 4).bossAppleCount]).toEqual([2, 10]);
    expect(level.bossIndex).toBe(1);
  });

  test('apples under jelly are not fed', () => {
    const level = board(
      `
      B % .
      % % .
      aj aj aj`,
      { bosses: { '6_0': { count: 3, index: 0 } } },
    );
    level.processMatches();
    expect(level.at(0, 2).bossAppleCount).toBe(3);
  });
});

describe('sand', () => {
  /** Puts sand on the given cells and returns the sand after a step, lowest row last; 's' is sand. */
  function sandAfter(picture: string, cells: string, options?: MatchOptions): string {
    const level = board(picture);
    level.sands = Array.from({ length: 9 }, () => new Array<number>(9).fill(0));
    for (const cell of cells.split(' ')) level.sands[Number(cell[0])][Number(cell[1])] = 69;
    level.processMatches(options);
    return level
      .draw()
      .map((line, i, { length }) =>
        line.map((_, c) => (level.sands?.[c][length - 1 - i] ? 's' : '-')).join(''),
      )
      .join(' ');
  }

  test.each([
    ['a run carries it to all its pieces', 'r r r . .', '10', 'sss--'],
    ['a piece with jelly or a ribbon keeps it off', 'r r rj r~ .', '10', 'ss---'],
    ['a run beside it takes none', 'r r r . .', '30', '---s-'],
    ['a row takes it outwards from its first sand', '. r↔ . . . . .', '30', '---ssss'],
  ])('%s', (_, picture, cells, expected) => {
    expect(sandAfter(picture, cells, { checkSpecials: true })).toBe(expected);
  });

  test('a crystal on sand gives it to every piece it takes, and not to covers', () => {
    const level = board('* g y g g[1] .');
    level.sands = Array.from({ length: 9 }, () => new Array<number>(9).fill(0));
    level.sands[1][0] = 69;
    level.swap([0, 0], [1, 0]);
    expect(level.sands.map((column) => column[0])).toEqual([69, 69, 0, 69, 0, 0, 0, 0, 0]);
  });

  test('two balloons spread it over the entire square if one of them is on it', () => {
    const level = board(`
      .  .  . .
      ro go . .
      .  .  . .`);
    level.sands = Array.from({ length: 9 }, () => new Array<number>(9).fill(0));
    level.sands[0][1] = 69;
    level.swap([0, 1], [1, 1]);
    expect(level.sands.flat().filter((value) => value === 69)).toHaveLength(12);
  });

  test('new sand counts towards the goal', () => {
    const level = board('r r r . .', {
      goals: [[69, 5, null]],
      sands: Array.from({ length: 9 }, () => [69, 0, 0, 0, 0, 0, 0, 0, 0]),
    });
    level.processMatches();
    expect(level.goals[0].current).toBe(2);
  });
});

describe('spiders', () => {
  const spidersOf = (level: PictureLevel) =>
    level
      .allElements()
      .filter((element) => element.decorators.includes(70))
      .map(({ column, row }) => `${column}${row}`);

  test('one whose piece is hit escapes to a free neighbouring piece', () => {
    const level = board(`
      .  #  .
      #  #x r
      .  .  r
      .  .  r`);
    const from = level.at(1, 2);
    const [chain] = level.processMatches();
    const to = from.spideyTo as Element;
    expect(['02', '13']).toContain(`${to.column}${to.row}`);
    expect(to.spideyFrom).toBe(from);
    expect(spidersOf(level)).toEqual([`${to.column}${to.row}`]);
    expect(chain.spideys).toEqual([to]);
  });

  test('one that is hemmed in is caught, and counts', () => {
    const level = board('#x r r r .', { goals: [[70, 1, null]] });
    level.processMatches();
    expect(spidersOf(level)).toEqual([]);
    expect(level.isCompleted()).toBe(true);
  });
});

describe('walls', () => {
  test('a line hits the wall that stops it, or the one on the edge of the field', () => {
    const level = board('. r↔ . . .', { verticalWalls: { '8_3': 75, '8_0': 74 } });
    const chains = level.processMatches({ checkSpecials: true });
    expect(names(chains)).toEqual(['special', 'row', 'walls']);
    expect(level).toShow('_ _ _ . .');
    expect(level.leftWall(3, 0)?.type).toBe(74);
    expect(level.leftWall(0, 0)).toBeNull();
  });
});
