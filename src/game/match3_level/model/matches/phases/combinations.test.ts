import { describe, expect, test } from 'vitest';
import { board } from '../../testing/board';

const full = (first: string, second: string) => `
  . . . . . . .
  . . . . . . .
  . . . . . . .
  . . . ${first} ${second} . .
  . . . . . . .
  . . . . . . .
  . . . . . . .`;

describe('two special pieces swapped together', () => {
  test.each([
    ['two arrows', 'r↔', 'g↔', 'specialCrossedArrows', 13],
    ['vertical arrow and balloon', 'r↕', 'go', 'specialThreeColumns', 21],
    ['horizontal arrow and balloon', 'ro', 'g↔', 'specialThreeRows', 21],
    ['horizontal and crossed arrows', 'r↔', 'g+', 'specialCrossedThreeRows', 25],
    ['vertical and crossed arrows', 'r+', 'g↕', 'specialCrossedThreeColumns', 25],
    ['balloon and crossed arrows', 'ro', 'g+', 'specialCrossedThreeArrows', 33],
    ['two crossed arrows', 'r+', 'g+', 'specialCrossedThreeArrows', 33],
    ['two balloons', 'ro', 'go', 'specialTwoBalloons', 25],
    ['two crystals', '*', '*', 'specialTwoCrystals', 49],
  ])('%s', (_, first, second, type, pieces) => {
    const level = board(full(first, second));
    const [one, other] = [level.at(3, 3), level.at(4, 3)];
    const [chain] = level.swap([3, 3], [4, 3]);
    expect(chain.typeName()).toBe(type);
    expect(chain.elements.slice(0, 2)).toEqual([one, other]);
    expect(chain.elements).toHaveLength(pieces);
    expect(chain.specialRootElement).toBe(other);
    const base = type === 'specialTwoBalloons' || type === 'specialTwoCrystals' ? 500 : 200;
    expect(chain.score).toBe(base + 20 * (pieces - 2));
    expect(level.allElements()).toHaveLength(49 - pieces);
  });

  test('three columns at the edge are two', () => {
    const level = board(`
      . . . .
      ro g↕ . .
      . . . .`);
    level.swap([1, 1], [0, 1]);
    expect(level).toShow(`
      _ _ . .
      _ _ . .
      _ _ . .`);
  });

  test.each([
    ['vertical arrow', 'r↕', 32],
    ['horizontal arrow', 'r↔', 31],
  ])(
    "a crystal and a %s turn the colour into arrows, four fifths in the arrow's own direction",
    (_, arrow, main) => {
      const level = board(`
      r . r . r
      . r . r .
      ${arrow} * r . r
      . r . r .`);
      const reds = level.allElements().filter((element) => element.type === 9);
      const chains = level.swap([1, 1], [0, 1]);
      expect(chains[0].typeName()).toBe('specialCrystal');
      expect(chains[0].specialRootElement?.type).toBe(17);
      expect(reds.filter(({ modifier }) => modifier === 31 || modifier === 32)).toHaveLength(10);
      // Eight of the ten; nine if the swapped arrow, which keeps its direction, is shuffled among the others.
      expect([8, 9]).toContain(reds.filter(({ modifier }) => modifier === main).length);
      // All except the swapped arrow fire.
      expect(chains.filter((chain) => ['row', 'column'].includes(chain.typeName() ?? ''))).toHaveLength(9);
    },
  );

  test('a crystal and a balloon turn the colour into balloons; covered and held pieces don’t fire', () => {
    const level = board(`
      r[1] . .  .
      .    . rj .
      ro   * .  r~`);
    const covered = level.at(0, 2);
    const chains = level.swap([0, 0], [1, 0]);
    expect(covered.modifier).toBe(0);
    expect(level.at(2, 1).modifier).toBe(34);
    expect(level.at(3, 0).modifier).toBe(34);
    expect(chains).toHaveLength(1);
  });

  test('weighing a crystal beside another special piece leaves its colour plain', () => {
    const level = board(`
      r  . r
      .  r .
      r↕ * r`);
    const before = level.draw();
    const chains = level.detectMatches({ sandbox: true, swappedElements: [level.at(0, 0), level.at(1, 0)] });
    expect(chains.map((chain) => chain.typeName())).toContain('column');
    expect(level.draw()).toEqual(before);
  });
});
