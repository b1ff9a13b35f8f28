import { describe, expect, test } from 'vitest';
import type { PieceType } from '../codes';
import { Element } from '../objects/element';
import { Tile } from '../objects/tile';
import { Wrapper } from '../objects/wrapper';
import { Chain, type ChainType } from './chain';

const types = Chain.types;

function chainOf(type: ChainType, count: number, piece: PieceType = 9): Chain {
  const chain = new Chain(type);
  for (let i = 0; i < count; i++) chain.addElement(new Element(i, 0, piece));
  return chain;
}

describe('score', () => {
  test.each([
    ['a run of 3', types.horizontal, 3, 1, 60],
    ['a run of 4 in the second place', types.vertical, 4, 2, 240],
    ['a cross of 5', types.cross, 5, 1, 200],
    ['a corner of 7', types.corner, 7, 1, 500],
    ['a run of 9', types.horizontal, 9, 1, 500],
    ['a balloon over 8', types.square, 8, 3, 260],
    ['a row of 8', types.row, 8, 1, 220],
    ['a gift', types.gift, 1, 1, 100],
    ['a hammer on a plain piece', types.boosterHammer, 1, 1, 20],
    ['a forced special', types.special, 1, 1, 0],
  ])('%s', (_, type, count, multiplier, score) => {
    expect(chainOf(type, count).calculateScore(multiplier)).toBe(score);
  });

  test('pieces that earlier chains scored and the chain’s own centre don’t count', () => {
    const row = chainOf(types.row, 4);
    expect(row.calculateScore(1, new Set(row.elements))).toBe(60);

    const color = chainOf(types.color, 11);
    color.setRootElement(color.elements[0]);
    expect(color.calculateScore()).toBe(300);

    const star = chainOf(types.bonus, 9);
    star.setRootElement(star.elements[4]);
    expect(star.calculateScore()).toBe(600 + 800);
  });

  test('removed layers score by their code before the hit', () => {
    const chain = chainOf(types.special, 1);
    chain.addDecorators(chain.elements[0], [30, 24]);
    chain.addWrappers([new Wrapper(0, 0, 40)]);
    chain.addBacking(new Tile(0, 0, 1, 39), 39);
    const iceCream = new Element(1, 0, 18);
    iceCream.changeType();
    chain.addMutableNeighbours([iceCream]);
    expect(chain.calculateScore()).toBe(100 + 10 + 10 + 10 + 60);
  });

  test('a hammer that removes the last layer of a stump scores that layer', () => {
    const chain = chainOf(types.boosterHammer, 1, 43);
    chain.elements[0].changeType();
    expect(chain.calculateScore()).toBe(60);
  });
});

test('a neighbour that is part of the chain is left out, but its wheel is recorded', () => {
  const chain = chainOf(types.horizontal, 1, 12);
  chain.addMutableNeighbours([chain.elements[0], new Element(1, 0, 13)]);
  expect(chain.mutableNeighbours).toHaveLength(1);
  expect([...chain.wheelCells.keys()]).toEqual(['column_0_row_0', 'column_1_row_0']);
});

test('the middle of a chain is rounded half up', () => {
  expect(chainOf(types.horizontal, 2).centerPosition()).toEqual([1, 0]);
  expect(new Chain(types.walls).centerPosition()).toBeNull();
});
