import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  type Action,
  animate,
  backIn,
  backOut,
  bezierBy,
  bounceOut,
  call,
  chase,
  director,
  easeIn,
  easeInOut,
  easeOut,
  fadeTo,
  forever,
  frames,
  jumpBy,
  moveBy,
  moveTo,
  Node,
  point,
  removeSelf,
  repeat,
  rotateBy,
  rotateTo,
  Scene,
  Sprite,
  scaleTo,
  sequence,
  tintTo,
  together,
  wait,
} from '../index';

let node: Node;
const heard: string[] = [];
const say = (word: string) => call(() => heard.push(word));

beforeEach(() => {
  heard.length = 0;
  const scene = new Scene();
  node = new Node();
  scene.addChild(node);
  director.run(scene);
});
afterEach(() => director.run(undefined));

test('two moves on one node add up, each with its own easing', () => {
  node.setPosition(100, 50);
  node.run(moveBy(1, 40, 0).ease(easeIn(2)));
  node.run(moveBy(1, 0, 80));
  node.run(jumpBy(0.5, 0, 0, 10, 1));
  director.step(0.25);
  expect(node.position).toEqual({ x: 102.5, y: 80 });
  director.step(0.75);
  expect(node.position).toEqual({ x: 140, y: 130 });
});

test('a move to a place starts from where the node is when its turn comes, and ends exactly there', () => {
  node.run(sequence(wait(1), moveTo(0.3, 0.1, 0.7)));
  director.step(0.5);
  node.setPosition(10, 10);
  for (let i = 0; i < 100; i++) director.step(0.01);
  expect(node.position).toEqual({ x: 0.1, y: 0.7 });
});

test('a chase ends where its target has got to', () => {
  const target = new Node();
  target.setPosition(100, 0);
  node.run(chase(1, () => target.position));
  director.step(0.5);
  expect(node.position).toEqual({ x: 50, y: 0 });
  target.setPosition(0, 60);
  director.step(0);
  expect(node.position).toEqual({ x: 0, y: 30 });
  director.step(0.5);
  expect(node.position).toEqual({ x: 0, y: 60 });
});

test('places, one move at a time', () => {
  const half: [Action, number, number][] = [
    [bezierBy(1, point(0, 8), point(8, 8), point(8, 0)), 4, 6],
    [jumpBy(1, 10, 0, 7, 2), 5, 0],
    [moveBy(1, 10, 4).ease(easeInOut(3)), 5, 2],
  ];
  for (const [action, x, y] of half) {
    node.stopAllActions();
    node.setPosition(0, 0);
    node.run(action);
    director.step(0.5);
    expect(node.position).toEqual({ x, y });
  }
});

test.each([
  ['a fast start', easeOut(3)],
  ['an overshoot at the end', backOut()],
  ['a swing back at the start', backIn()],
  ['a bounce', bounceOut],
])('a sequence bent by %s calls each call once and in order', (_, easing) => {
  const steps = [
    say('a'),
    moveBy(0.3, 30, 0),
    say('b'),
    say('c'),
    wait(0.4),
    say('d'),
    moveBy(0.3, 30, 0),
    say('e'),
  ];
  for (const frame of [1 / 60, 0.11, 5]) {
    heard.length = 0;
    node.x = 0;
    const run = node.run(sequence(...steps).ease(easing));
    for (let time = 0; time < 1.2; time += frame) director.step(frame);
    expect(heard.join('')).toBe('abcde');
    expect(run.isDone).toBe(true);
    expect(node.x).toBeCloseTo(60);
  }
});

test('bent time that runs backwards undoes moves, even across the border between two steps', () => {
  // Up to 0.75 of the way, back to 0.25, then to the end.
  const zigzag = (t: number) => (t < 0.5 ? 1.5 * t : t < 0.75 ? 1.75 - 2 * t : 3 * t - 2);
  node.run(sequence(moveBy(1, 100, 0), say('half'), moveBy(1, 0, 100)).ease(zigzag));
  director.step(1);
  expect(node.position).toEqual({ x: 100, y: 50 });
  director.step(0.5);
  expect(node.position).toEqual({ x: 50, y: 0 });
  director.step(0.5);
  expect(node.position).toEqual({ x: 100, y: 100 });
  expect(heard).toEqual(['half']);
});

test('steps without a length all happen at once and the rest continues', () => {
  node.run(sequence(moveBy(0, 5, 0), say('a'), repeat(3, say('b')), moveBy(0, 5, 0)));
  expect(node.x).toBe(0);
  director.step(0.001);
  expect(node.x).toBe(10);
  expect(heard).toEqual(['a', 'b', 'b', 'b']);
});

test('together lasts as long as its longest part and leaves finished parts alone', () => {
  const run = node.run(together(fadeTo(0.5, 100), scaleTo(1, 2, 4), say('now')));
  director.step(0.5);
  node.opacity = 7;
  director.step(0.4);
  expect([node.opacity, run.isDone]).toEqual([7, false]);
  director.step(0.1);
  expect([node.scaleX, node.scaleY, run.isDone]).toEqual([2, 4, true]);
  expect(heard).toEqual(['now']);
});

test('repeating forever loses no time over long frames', () => {
  node.run(forever(sequence(moveBy(0.25, 1, 0), say('turn'))));
  director.step(1.125);
  expect(heard.length).toBe(4);
  expect(node.x).toBeCloseTo(4.5);
});

test('rotateTo takes the shorter way, rotateBy goes all the way round', () => {
  node.rotation = 350;
  node.run(rotateTo(1, 20));
  director.step(0.5);
  expect(node.rotation).toBe(5);
  director.step(0.5);
  expect(node.rotation).toBe(20);
  node.run(rotateBy(1, -720));
  director.step(0.5);
  expect(node.rotation).toBe(-340);
});

test('stopping drops the rest and its calls, even from inside', () => {
  const inner: { stop(): void } = node.run(
    sequence(
      call(() => inner.stop()),
      say('never'),
    ),
  );
  node.run(sequence(say('first'), removeSelf(), say('never')));
  const other = node.run(sequence(wait(1), say('never')));
  expect(node.runningActionCount).toBe(3);
  director.step(0.1);
  director.step(2);
  expect(heard).toEqual(['first']);
  expect([node.runningActionCount, other.isDone]).toEqual([0, false]);
});

test('awaiting continues after the end, even if that removes the node, and never if the node left first', async () => {
  const follow = async (action: Action, word: string) => {
    await node.run(action);
    heard.push(word);
  };
  const guest = new Node();
  node.parent?.addChild(guest);
  guest.run(sequence(wait(0.1), removeSelf())).then(() => heard.push('left'));
  follow(wait(0.1), 'ended');
  follow(wait(1), 'cut off');
  director.step(0.2);
  await new Promise(setImmediate);
  node.removeFromParent();
  director.step(2);
  await new Promise(setImmediate);
  expect(heard).toEqual(['left', 'ended']);
});

test('one description runs on many nodes', () => {
  const other = new Node();
  node.parent?.addChild(other);
  const action = sequence(moveTo(1, 10, 0), tintTo(1, 0x000000));
  other.x = 100;
  node.run(action);
  other.run(action);
  director.step(0.5);
  expect([node.x, other.x]).toEqual([5, 55]);
  director.step(1);
  expect(node.tint).toBe(0x808080);
});

test('frames change on time and the last one stays', () => {
  frames.define({ 'walk0.png': [10, 10], 'walk1.png': [20, 10], 'walk2.png': [30, 10] });
  const sprite = new Sprite('walk0.png');
  node.addChild(sprite);
  sprite.run(animate(['walk0.png', 'walk1.png', 'walk2.png'], 0.1));
  const widths = [0.05, 0.1, 0.1, 0.1].map((seconds) => {
    director.step(seconds);
    return sprite.width;
  });
  expect(widths).toEqual([10, 20, 30, 30]);
});
