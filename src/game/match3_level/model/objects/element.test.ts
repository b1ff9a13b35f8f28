import { afterEach, describe, expect, test } from 'vitest';
import type { Decorator, PieceType } from '../codes';
import { connectBoard, plainEnvironment } from '../environment';
import { Element } from './element';
import { decoratorNodeName, type ShownNode, type ViewNode } from './view_nodes';

afterEach(() => connectBoard(plainEnvironment));

const piece = (type: PieceType, ...decorators: Decorator[]) => {
  const element = new Element(3, 4, type);
  for (const code of decorators) element.addDecorator(code);
  return element;
};

test.each([
  // [pieces, falls and swaps, may be taken by a line, may be removed, never reshuffled]
  ['colours and crystals', [4, 62, 17], true, true, true, false],
  ['gifts', [22], true, false, true, true],
  ['stumps', [43, 45], true, true, false, true],
  ['ice creams, wheels, ground, gold, compasses', [18, 12, 56, 57, 73], false, true, false, true],
  ['fed bosses', [60, 61], false, true, true, true],
  ['hatches and mouse holes', [11, 16], false, false, false, true],
] satisfies [string, PieceType[], boolean, boolean, boolean, boolean][])(
  '%s',
  (_, types, isFree, isTaken, isRemoved, isFixed) => {
    for (const type of types) {
      const element = piece(type);
      expect([element.canFall(), element.isAvailableForSwap()]).toEqual([isFree, isFree]);
      expect(element.isAvailableForChain()).toBe(isTaken);
      expect(element.isAvailableForDestroy()).toBe(isRemoved);
      expect(element.isFixed()).toBe(isFixed);
    }
  },
);

test('under jelly a piece can fall but not be swapped, under a ribbon neither', () => {
  const sticky = piece(9, 71);
  expect([sticky.canFall(), sticky.isAvailableForSwap(), sticky.isAvailableForDestroy()]).toEqual([
    true,
    false,
    false,
  ]);
  const tied = piece(9, 25);
  expect([tied.canFall(), tied.isAvailableForSwap(), tied.isAvailableForDestroy()]).toEqual([
    false,
    false,
    false,
  ]);
});

test('a ribbon or mouse holds its piece until it has left the screen', () => {
  const node = (name: string, ...children: ShownNode[]): ShownNode => ({
    name,
    childByName: (wanted) => children.find((child) => child.name === wanted),
  });
  const element = piece(9);
  const seen = (...children: ShownNode[]) => {
    element.setSprite(node('piece', ...children) as ViewNode<'element'>);
    return [element.isBlocked(), element.shownBlockingDecorator, element.hasJellySprite()];
  };
  expect(seen(node(decoratorNodeName(28)), node(decoratorNodeName(71)))).toEqual([true, 28, true]);
  expect(seen()).toEqual([false, 0, false]);
  element.setBlockingDecoratorSprite(node(decoratorNodeName(26)) as ViewNode<'blockingDecorator'>);
  expect(seen()).toEqual([true, 26, false]);
});

test('a tutorial may hold a piece back from the player', () => {
  expect(piece(9).isAvailableForEventProcess()).toBe(true);
  connectBoard({ isHeldBackByTutorial: ({ column }) => column === 3 });
  expect(piece(9).isAvailableForEventProcess()).toBe(false);
});

describe('hits', () => {
  test('a ribbon loses one level after another', () => {
    const element = piece(9, 24, 27);
    element.removeBlockingDecorator();
    expect([element.blockingDecorator, element.decorators]).toEqual([26, [24, 26]]);
    element.removeBlockingDecorator();
    element.removeBlockingDecorator();
    element.removeBlockingDecorator();
    expect([element.blockingDecorator, element.decorators]).toEqual([0, [24]]);
  });

  test('a colour does not wear down', () => {
    const element = piece(9);
    element.changeType();
    expect([element.type, element.oldType]).toEqual([9, 0]);
  });

  test('a wheel quarter is removed when its matches are used up', () => {
    const quarter = piece(12);
    for (let i = 0; i < 5; i++) quarter.decrementWheelMatches();
    quarter.changeType();
    expect([quarter.type, quarter.canChangeType()]).toEqual([12, false]);
    quarter.decrementWheelMatches();
    expect(quarter.canChangeType()).toBe(true);
    quarter.changeType();
    expect(quarter.type).toBe(0);
  });

  test('a mouse hole releases a mouse every third move while it has none', () => {
    const hole = piece(16);
    const ready = () => {
      hole.prepareMouse();
      return hole.mouseIsReady();
    };
    expect([ready(), ready(), ready()]).toEqual([false, false, true]);
    hole.releaseMouse();
    expect([ready(), hole.blockingDecorator, hole.mouseReadiness]).toEqual([false, 28, 0]);
  });
});

describe('the path of a fall', () => {
  test('keeps only the corners', () => {
    const element = piece(9);
    element.addMovesPath(3, 3);
    element.addMovesPath(3, 2);
    element.addMovesPath(4, 1);
    expect(element.movesPath).toEqual([
      [3, 4],
      [3, 2],
      [4, 1],
    ]);
  });

  test('a portal is its own corner, and so is the step after it', () => {
    const element = piece(9);
    element.addMovesPath(3, 3);
    element.addMovesPath(6, 8, true);
    element.addMovesPath(6, 7);
    element.addMovesPath(6, 6);
    expect(element.movesPath).toEqual([
      [3, 4],
      [3, 3],
      [6, 8, 'portal'],
      [6, 6],
    ]);
  });

  test('a new piece starts from nowhere, once', () => {
    const element = piece(9);
    element.isNew = true;
    element.addMovesPath(3, 8);
    element.addMovesPath(3, 7);
    expect(element.movesPath).toEqual([
      [null, null],
      [3, 7],
    ]);
    element.movesPath.length = 0;
    element.addMovesPath(3, 3);
    expect(element.movesPath[0]).toEqual([3, 4]);
  });
});

test('pictures are named after type, balloon and decorator', () => {
  const element = piece(9);
  expect(element.spriteName()).toBe('red.png');
  element.setModifier(32);
  expect(element.spriteName()).toBe('red.png');
  element.setModifier(34);
  expect(element.spriteName()).toBe('red_balloon.png');
  expect(element.decoratorSpriteName(26)).toBe('ribbon_2.png');
});
