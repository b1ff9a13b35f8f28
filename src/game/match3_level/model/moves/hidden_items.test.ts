import { expect, test } from 'vitest';
import { HiddenItem } from '../objects/hidden_item';
import type { LevelRecord } from '../record';
import { board } from '../testing/board';

/** Backings of the lowest row. */
function buried(...codes: number[]): LevelRecord['backings'] {
  return Array.from({ length: 9 }, (_, row) =>
    Array.from({ length: 9 }, (_, c) => (row === 8 ? (codes[c] ?? 0) : 0)),
  );
}

test('an item is found when its last cell loses its last layer, except for road tiles', () => {
  const level = board('r r r g g', {
    backings: buried(54, 55, 38),
    hidden_items_coords: [[47, 8, 0]],
    goals: [[46, 1, null]],
  });
  const hit = (column: number) =>
    level.processMatches({ boosterData: { booster: 'hammer', column, row: 0 } });
  hit(0);
  hit(1);
  expect(level.handleHiddenItems()).toBeNull();
  level.tiles[1][0].removeBacking();
  const chain = level.handleHiddenItems();
  expect(chain?.typeName()).toBe('hiddenItems');
  expect(chain?.hiddenItems).toEqual(level.hiddenItems);
  expect(chain?.goals).toEqual(level.goals);
  expect(level.handleHiddenItems()).toBeNull();
});

test('all items found at once count towards the first goal of any size, even past its target', () => {
  const level = board('r r r r r', {
    hidden_items_coords: [
      [47, 8, 0],
      [46, 7, 4],
      [47, 8, 2],
    ],
    goals: [[53, 1, null]],
  });
  expect(level.handleHiddenItems()?.goalScore).toBe(3000);
  expect([level.score, level.goals[0].current, level.isCompleted()]).toEqual([3000, 1, true]);
});

test.each([
  [46, '46 45', 'hidden_item_2_1.png', true],
  [47, '46 56', 'hidden_item_2_1.png', false],
  [50, '46 56 45 55', 'hidden_item_2_2.png', false],
  [52, '46 56 66 45 55 65 44 54 64 43 53 63', 'hidden_item_4_3.png', true],
] as const)('item %i lies to the right and down from its top left cell', (type, cells, sprite, isRotated) => {
  const item = new HiddenItem(4, 6, type);
  expect(
    item
      .elements()
      .map(({ column, row }) => `${column}${row}`)
      .join(' '),
  ).toBe(cells);
  expect([item.spriteName(), item.isRotated()]).toEqual([sprite, isRotated]);
});
