import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, frames, Node, Scene, Skeleton, setLog, TestTime } from '../index';
import type { SkeletonData } from './format';

let scene: Scene;
let time: TestTime;

beforeEach(() => {
  time = new TestTime();
  frames.define({ box: [40, 20], lid: [40, 10] });
  scene = new Scene();
  director.run(scene);
});
afterEach(() => {
  director.run(undefined);
  time.restore();
  setLog();
});

/** A box with its lid hinged at the upper right corner. Its own position is the middle of its lower edge. */
const data: SkeletonData = {
  bounds: { x: -20, y: 0, width: 40, height: 30 },
  bones: [{ name: 'body' }, { name: 'hinge', parent: 'body', x: 20, y: 20 }],
  slots: [
    { name: 'box', bone: 'body', frame: 'box', y: 10 },
    { name: 'lid', bone: 'hinge', frame: 'lid', x: -20, y: 5 },
  ],
  animations: {
    open: {
      duration: 1,
      bones: {
        hinge: {
          rotate: [
            [0, 0],
            [0.5, 90],
            [1, 90],
          ],
        },
      },
    },
    hop: {
      duration: 1,
      bones: {
        body: {
          move: [
            [0, 0, 0, 'step'],
            [0.5, 0, 100],
            [1, 0, 0],
          ],
        },
      },
      slots: {
        lid: {
          opacity: [
            [0, 255],
            [1, 55],
          ],
          frame: [
            [0.5, 'box'],
            [0.8, null],
          ],
        },
      },
    },
  },
};

function add(): Skeleton {
  const skeleton = new Skeleton(data);
  skeleton.setPosition(500, 300);
  scene.addChild(skeleton);
  return skeleton;
}

/** The screen position of a slot's centre. */
function middle(skeleton: Skeleton, slot: number): number[] {
  const picture = skeleton.children[slot] as Node;
  const { x, y } = picture.toScreen({ x: picture.width / 2, y: picture.height / 2 });
  return [Math.round(x), Math.round(y)];
}

test('is placed by its own origin, and child bones follow their parents', () => {
  const skeleton = add();
  expect(skeleton.boundingBox()).toEqual({ x: 480, y: 300, width: 40, height: 30 });
  expect([middle(skeleton, 0), middle(skeleton, 1)]).toEqual([
    [500, 310],
    [500, 325],
  ]);
  skeleton.play('open');
  time.advance(600);
  // Rotated clockwise about its right end, the lid is vertical.
  expect(middle(skeleton, 1)).toEqual([525, 340]);
  skeleton.play('hop');
  time.advance(600);
  expect(middle(skeleton, 0)).toEqual([500, 390]);
  expect(middle(skeleton, 1)[1]).toBe(405);
});

test('reports each end and each loop, but not a replaced animation', () => {
  const skeleton = add();
  const ends: string[] = [];
  skeleton.onComplete = (name) => ends.push(name);
  skeleton.play('open');
  time.advance(500);
  skeleton.play('hop', true);
  skeleton.timeScale = 2;
  time.advance(1100);
  expect(ends).toEqual(['hop', 'hop']);
  skeleton.timeScale = 1;
  skeleton.play('open');
  time.advance(3000);
  expect(ends).toEqual(['hop', 'hop', 'open']);
  // It stays in its last pose.
  expect(middle(skeleton, 1)).toEqual([525, 340]);
});

test('pictures change and fade, and are reset by the next animation', () => {
  const skeleton = add();
  const [, lid] = skeleton.children;
  skeleton.play('hop');
  time.advance(600);
  expect([lid?.height, Math.round(lid?.opacity ?? 0)]).toEqual([20, 135]);
  time.advance(300);
  expect(lid?.height).toBe(0);
  skeleton.play('open');
  expect([lid?.height, lid?.opacity]).toEqual([10, 255]);
});

test('a node follows a bone, whatever its parent is', () => {
  const skeleton = add();
  const plate = new Node();
  scene.addChild(plate);
  skeleton.follow('body', plate, { x: 1, y: 2 });
  skeleton.play('hop');
  time.advance(600);
  expect([plate.x, Math.round(plate.y)]).toEqual([501, 382]);
  skeleton.x = 0;
  time.advance(2000);
  expect(plate.position).toEqual({ x: 1, y: 302 });
});

test('a damaged file or an unknown animation is logged, and nobody waits forever', () => {
  const lines = vi.fn();
  setLog(lines);
  const skeleton = new Skeleton({ bones: 3 });
  scene.addChild(skeleton);
  const ended = vi.fn();
  skeleton.onComplete = ended;
  skeleton.play('ready', true);
  time.advance(100);
  expect(ended).toHaveBeenCalledTimes(1);
  expect(lines).toHaveBeenCalledTimes(2);
});
