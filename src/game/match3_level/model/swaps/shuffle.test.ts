import { afterEach, describe, expect, test } from 'vitest';
import { connectBoard, plainEnvironment } from '../environment';
import { Level } from '../level';
import { seededRandom } from '../random';
import type { LevelRecord } from '../record';
import { board, type PictureLevel } from '../testing/board';

afterEach(() => connectBoard(plainEnvironment));

const seeds = Array.from({ length: 40 }, (_, seed) => seed);

function hasLine(level: PictureLevel): boolean {
  return level.detectMatches({ sandbox: true }).length > 0;
}

describe('a board without a swap', () => {
  const picture = `
    r g b y
    g b y r
    b y r g
    y r g b`;

  test('is shuffled until there is one, nearly always without a ready match', () => {
    let ready = 0;
    for (const seed of seeds) {
      const level = board(picture, {}, seed);
      level.detectPossibleSwaps();
      expect(level.hasPossibleSwaps()).toBe(false);
      const before = level.allElements();
      const shown = level.shuffle();
      expect(shown).toHaveLength(16);
      expect(new Set(level.allElements())).toEqual(new Set(before));
      expect(level.hasPossibleSwaps() || hasLine(level)).toBe(true);
      expect(level.progressData.shuffles).toBe(1);
      if (hasLine(level)) ready++;
    }
    expect(ready).toBeLessThan(seeds.length / 4);
  });

  test('keeps covered, fixed, tied, special or ticking pieces in their cells', () => {
    for (const seed of seeds) {
      const level = board(
        `
        r[1] G  r~ ro
        g    rk r  g
        b    r  g  b
        r    b  r  S1`,
        { alarm_clock_moves: 9 },
        seed,
      );
      const shown = level.shuffle() ?? [];
      expect(level).toShow(`
        r[1] G  r~ ro
        ?    rk ?  ?
        ?    ?  ?  ?
        ?    ?  ?  S1`);
      // The special piece is shown too, at its own cell.
      expect(shown[0]).toBe(level.at(3, 3));
      expect(shown).toHaveLength(11);
    }
  });

  test('is lost if no colour has three pieces, or none can be brought together', () => {
    for (const dead of ['r r g g b b', 'r - g - r - g - r']) {
      const level = board(dead);
      expect(level.shuffle()).toBeNull();
      expect(level).toShow(dead);
      expect(level.progressData.shuffles).toBe(0);
    }
  });

  test('is lost if jelly or walls prevent every shuffle from producing a swap', () => {
    expect(board('rj rj b rj').shuffle()).toBeNull();
  });
});

describe('a fresh board', () => {
  /** Random pieces everywhere except in the given cells. */
  function fresh(colors: Record<string, number>, elements?: number[][], seed = 1): Level {
    const grid = <T>(value: () => T) => Array.from({ length: 9 }, () => Array.from({ length: 9 }, value));
    const record = {
      colors,
      moves: 20,
      points: [1, 2, 3],
      goals: [],
      tiles: grid(() => 1),
      backings: grid(() => 0),
      elements: elements ?? grid(() => 3),
      decorators: grid(() => []),
      wrappers: grid(() => 0),
      startup_boosters: {},
      ingame_boosters: {},
    };
    const level = new Level({ data: record as unknown as LevelRecord }, seededRandom(seed));
    level.generateInitialElements();
    return level;
  }

  test('has a swap and no ready match', () => {
    for (const seed of seeds) {
      const level = fresh({ 4: 1, 5: 1, 6: 1, 9: 1, 10: 1 }, undefined, seed);
      expect(level.hasPossibleSwaps()).toBe(true);
      expect(level.detectMatches({ sandbox: true })).toEqual([]);
    }
  });

  test('of one colour is shuffled once, without success, and played anyway', () => {
    const level = fresh({ 9: 1 });
    expect(level.allElements().every(({ type }) => type === 9)).toBe(true);
    // Later reshuffles keep using the patient shuffler created at the start.
    expect(level.shuffler?.iterationsLimit).toBe(20);
  });

  test('with too few random pieces of a kind gets three of one colour', () => {
    // Eighty unlike neighbours and, in the bottom row, three cells for chance.
    const elements = Array.from({ length: 9 }, (_, d) =>
      Array.from({ length: 9 }, (_, c) => (d === 8 && c < 3 ? 3 : [18, 21][(d + c) % 2])),
    );
    for (const seed of seeds) {
      const types = fresh({ 4: 1, 6: 1, 8: 1, 9: 1 }, elements, seed)
        .allElements()
        .filter(({ type }) => type < 18)
        .map(({ type }) => type);
      expect(new Set(types).size).toBe(1);
    }
  });

  test('that can’t be repaired is reported and played as it is', () => {
    const errors: string[] = [];
    connectBoard({ error: (text) => errors.push(text) });
    const level = board('r b g');
    expect(errors).toEqual(['Shuffle failed with result: no swaps']);
    expect(level).toShow('r b g');
  });
});
