import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  backKey,
  dialogStack,
  director,
  dispatch,
  events,
  input,
  Node,
  PictureButton,
  Scene,
} from '../index';

let scene: Scene;
const heard: string[] = [];

beforeEach(() => {
  heard.length = 0;
  scene = new Scene();
  director.run(scene);
});
afterEach(() => {
  dispatch.enabled = true;
  director.run(undefined);
});

/** A node that covers the lower left 100 by 100 and records every call it gets. */
function button(name: string, parent: Node = scene, swallow = true): Node {
  const node = new Node();
  node.setContentSize(100, 100);
  parent.addChild(node, undefined, name);
  const say = (what: string) => () => void heard.push(`${name} ${what}`);
  node.onTouch({
    began: (touch) => {
      if (!node.containsScreenPoint(touch)) return false;
      heard.push(name);
      return true;
    },
    moved: say('moved'),
    ended: say('ended'),
    cancelled: say('cancelled'),
    lost: say('lost'),
    swallow,
  });
  node.onKey({ released: (key) => heard.push(`${name} ${key}`) });
  return node;
}

const tapped = () => {
  heard.length = 0;
  input.tap(50, 50);
  return heard.filter((word) => !word.includes(' ')).join(' ');
};

test('touches are offered from the topmost drawn node down', () => {
  const low = button('low');
  button('high');
  button('inside low', low);
  expect(tapped()).toBe('high');
  low.z = 1;
  heard.length = 0;
  input.tap(50, 50);
  expect(heard).toEqual(['inside low', 'inside low ended']);
  low.visible = false;
  expect(tapped()).toBe('high');
  input.tap(500, 50);
  expect(tapped()).toBe('high');
});

test('a listener that does not swallow takes the touch and lets it pass', () => {
  button('map');
  button('spot', scene, false);
  input.touchBegan(50, 50);
  input.touchBegan(20, 20);
  input.touchMoved(60, 50);
  input.touchCancelled();
  expect(heard).toEqual(['spot', 'map', 'spot moved', 'map moved', 'spot cancelled', 'map cancelled']);
});

test('pausing a subtree silences its current listeners, but no engine events', () => {
  const panel = new Node();
  scene.addChild(panel);
  button('old', panel);
  const listener = events.on('game_on_show', () => heard.push('answer'));
  panel.pauseInput();
  panel.pauseInput();
  expect(tapped()).toBe('');
  input.keyReleased('a');
  events.raise('game_on_show');
  expect(heard).toEqual(['answer']);
  button('new', panel);
  expect(tapped()).toBe('new');
  panel.children[1]?.removeFromParent();
  panel.resumeInput();
  expect(tapped()).toBe('old');
  events.off(listener);
});

test('the dispatch switch drops input and engine events; actions continue', () => {
  button('button');
  const listener = events.on('game_on_show', () => heard.push('news'));
  let frames = 0;
  scene.schedule(() => frames++, 0);
  dispatch.enabled = false;
  input.tap(50, 50);
  input.keyReleased('a');
  events.raise('game_on_show');
  director.step(0.1);
  dispatch.enabled = true;
  director.step(0.1);
  expect([heard, frames]).toEqual([[], 2]);
  events.off(listener);
});

test('a touch whose listener is silenced is lost, not ended', () => {
  const node = button('button');
  input.touchBegan(50, 50);
  node.pauseInput();
  input.touchEnded(50, 50);
  expect(heard).toEqual(['button', 'button lost']);
});

test('touches, mouse moves and the back key stop at the topmost dialog', () => {
  button('map').onMouseMove(() => heard.push('map hovered'));
  const lower = button('lower');
  dialogStack.push(lower);
  const upper = button('upper');
  dialogStack.push(upper);
  const close = upper.onKey({
    released: () => {
      upper.removeListener(close);
      upper.removeFromParent();
    },
  });
  upper.visible = false;
  expect(tapped()).toBe('');
  input.mouseMoved(50, 50);
  expect(heard).toEqual([]);
  upper.visible = true;
  heard.length = 0;

  scene.resumeInput();
  input.keyReleased(backKey);
  expect(heard).toEqual(['upper back']);
  expect(dialogStack.top).toBe(lower);

  button('banner');
  expect(tapped()).toBe('banner');
  input.keyReleased(backKey);
  expect(heard.slice(-2)).toEqual(['banner back', 'lower back']);
  dialogStack.remove(lower);
  expect(dialogStack.top).toBeUndefined();
});

test('there is nothing to press under a dialog, on a disabled button or beside it', () => {
  const low = new PictureButton();
  low.setContentSize(100, 100);
  low.setPosition(50, 50);
  scene.addChild(low);
  const isButtonAt = (x: number) => input.isButtonAt(x, 50);
  expect([isButtonAt(50), isButtonAt(150)]).toEqual([true, false]);
  low.setEnabled(false);
  expect(isButtonAt(50)).toBe(false);
  low.setEnabled(true);
  const dialog = button('dialog');
  dialogStack.push(dialog);
  expect(isButtonAt(50)).toBe(false);
  dialogStack.remove(dialog);
});

test('dialogs of a scene that is off stage sleep with it', () => {
  const dialog = button('dialog');
  dialogStack.push(dialog);
  const other = new Scene();
  director.run(other);
  button('level', other);
  expect(tapped()).toBe('level');
  director.run(scene);
  expect(dialogStack.top).toBe(dialog);
});

test('a handler may remove its node; its last calls are not made', () => {
  const node = button('button');
  node.onTouch({
    began: () => {
      node.removeFromParent();
      return false;
    },
  });
  // A node's newer listener comes after the older one.
  const early = scene.onTouch({ began: () => true });
  input.touchBegan(50, 50);
  scene.removeListener(early);
  input.touchEnded(50, 50);
  expect(heard[0]).toBe('button');
});

test('a widget keeps its own listeners when it moves to another parent', () => {
  const node = new Node();
  scene.addChild(node);
  node.onTouch({ began: () => heard.push('own') > 0, lasting: true });
  node.onTouch({ began: () => heard.push('guest') > 0 });
  node.removeFromParent();
  scene.addChild(node);
  input.tap(0, 0);
  expect(heard).toEqual(['own']);
});
