import { describe, expect, test } from 'vitest';
import type { WrapperType } from '../codes';
import type { Element } from '../objects/element';
import { Wrapper } from '../objects/wrapper';
import type { LevelRecord } from '../record';
import { board, type PictureLevel } from '../testing/board';

const seeds = Array.from({ length: 40 }, (_, seed) => seed);

/** Every board that the end of a move can produce, drawn with one line per row. */
function outcomes(
  picture: string,
  record: Partial<LevelRecord> = {},
  prepare?: (level: PictureLevel) => void,
): string[] {
  const found = new Set<string>();
  for (const seed of seeds) {
    const level = board(picture, record, seed);
    prepare?.(level);
    level.finishMove();
    found.add(
      level
        .draw()
        .map((line) => line.join(' '))
        .join(' / '),
    );
  }
  return [...found].sort();
}

test('after a booster nothing happens', () => {
  const level = board('rm b M @ ct H', { compassDirection: 270 });
  level.prepareForMatches(true);
  expect(level.finishMove()).toEqual([[], [], [], [], []]);
  expect(level).toShow('rm b M @ ct H');
  expect(level.compassDirection).toBe(270);
  level.prepareForMatches();
  expect(level.finishMove()[4]).toEqual([level.at(3, 0)]);
  expect(level.compassDirection).toBe(0);
});

test('alarm clocks are reported unless covered, even under jelly', () => {
  const level = board('rk gkj bk[1] y', { alarm_clock_moves: 7 });
  const [clocks] = level.finishMove();
  expect(clocks).toEqual([level.at(0, 0), level.at(1, 0)]);
  expect(level.alarmClocks()).toHaveLength(3);
});

describe('paint cans', () => {
  const colors = { colors: { 4: 1, 6: 1, 9: 1 } };

  test('take another colour that makes no line', () => {
    // Blue would join the two on the right, red is what it was.
    expect(outcomes('rt b b', colors)).toEqual(['gt b b']);
    expect(outcomes('g rt b', colors)).toEqual(['g bt b', 'g gt b']);
  });

  test('keep their colour if every other one makes a line, or under jelly or a cover', () => {
    const picture = `
      . g .
      . g .
      . rt b b`;
    const level = board(picture, colors);
    expect(level.finishMove()[3]).toEqual([]);
    expect(outcomes('rjt y rt[1]', colors)).toEqual(['rjt y rt[1]']);
  });

  test('are reported when they have changed', () => {
    const level = board('rt y y', colors);
    expect(level.finishMove()[3]).toEqual([level.at(0, 0)]);
    expect(level.at(0, 0).oldType).toBe(0);
  });
});

describe('mice', () => {
  test('run to a plain neighbouring piece', () => {
    expect(
      outcomes(`
        - y -
        b rm g
        - c -`),
    ).toEqual([
      '- y - / b r g / - cm -',
      '- y - / b r gm / - c -',
      '- y - / bm r g / - c -',
      '- ym - / b r g / - c -',
    ]);
  });

  test('stay away from special, covered, tied and sticky pieces, obstacles and walls', () => {
    const picture = `
      - b↔ -
      b~ rm gj
      - I1 -`;
    expect(outcomes(picture)).toHaveLength(1);
    expect(outcomes('b[1] rm G')).toEqual(['b[1] rm G']);
    expect(outcomes('b rm G', { verticalWalls: { '8_1': 74 } })).toEqual(['b rm G']);
    expect(outcomes('rjm b')).toEqual(['rjm b']);
  });

  test("a stamp or a paint can doesn't stop them, two decorators do", () => {
    expect(outcomes('rm bs')).toEqual(['r bms']);
    expect(outcomes('rm bsk', { alarm_clock_moves: 3 })).toEqual(['rm bsk']);
  });

  test('come out of their hole at the third move and run immediately on request', () => {
    const level = board('M b');
    const newMice = (): Element[] => level.finishMove()[2];
    expect([newMice(), newMice()]).toEqual([[], []]);
    expect(newMice()).toEqual([level.at(0, 0)]);
    expect(level).toShow('Mm b');
    expect(level.findMouseMovements([level.at(0, 0)])).toEqual([[level.at(0, 0), level.at(1, 0)]]);
    expect(level).toShow('M bm');
    expect(level.elementsWithMice()).toEqual([level.at(1, 0)]);
  });
});

describe('dirt and web', () => {
  test('dirt covers one coloured piece next to it or to a hatch', () => {
    expect(outcomes('r b[d] g')).toEqual(['r b[d] g[d]', 'r[d] b[d] g']);
    expect(outcomes('H b')).toEqual(['H b[d]']);
    const level = board('H b');
    level.finishMove();
    expect(level.at(1, 0).active).toBe(false);
  });

  test('dirt stays out of jelly, special pieces, alarm clocks, obstacles and walls', () => {
    for (const picture of ['rj b[d]', 'r↔ b[d]', 'rk b[d]', '# b[d]', 'r[1] b[d]']) {
      expect(outcomes(picture, { alarm_clock_moves: 3 })).toEqual([picture]);
    }
    expect(outcomes('r b[d]', { verticalWalls: { '8_1': 74 } })).toEqual(['r b[d]']);
  });

  test('web covers ground and gold, through walls', () => {
    expect(outcomes('r b[w] #', { verticalWalls: { '8_2': 74 } })).toEqual(['r b[w] #[w]']);
    expect(outcomes('$ b[w] r')).toEqual(['$[w] b[w] r']);
  });

  test('neither spreads after a move that removed one of its covers', () => {
    const picture = `
      r[d] b[d] .
      #    #[w] #`;
    const counts = (type: WrapperType) => {
      const boards = outcomes(picture, {}, (level) => level.destroyedWrappers.push(new Wrapper(0, 0, type)));
      return boards.map((text) => [text.split('[d]').length - 1, text.split('[w]').length - 1].join(' '));
    };
    expect(new Set(counts(37))).toEqual(new Set(['2 2']));
    expect(new Set(counts(59))).toEqual(new Set(['3 1']));
  });
});
