import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, Scene } from '../../../../engine';
import { seededRandom } from '../../../match3_level/model/random';
import { TestDevice } from '../../../testing/device';
import { moveCap, sectors } from './spin';
import { Wheel } from './wheel';

let device: TestDevice;

beforeEach(() => {
  device = new TestDevice();
});
afterEach(() => {
  director.run(undefined);
  device.close();
});

test.each(sectors.map((key, index) => [key, index * 45] as const))(
  'the wheel comes to rest on %s, from any angle and at any frame rate',
  (key, angle) => {
    const random = seededRandom(angle + 1);
    for (let times = 0; times < 20; times++) {
      const wheel = new Wheel();
      const scene = new Scene();
      scene.addChild(wheel);
      director.run(scene);
      const frame = () => director.step(0.004 + 0.1 * random());
      for (let idle = 100 * random(); idle > 0; idle--) frame();
      let isOver = false;
      wheel.spin(key, () => {
        isOver = true;
      });
      for (let frames = 0; frames < 4000 && !isOver; frames++) frame();
      expect([isOver, wheel.prizes.rotation % 360]).toEqual([true, expect.closeTo(angle, 6)]);
    }
  },
);

test('the cap is pushed aside by a pin, follows one that rolls back and swings to rest', () => {
  expect(moveCap(0, 22.5, 0.01, false)).toBeCloseTo(-18.5);
  expect(moveCap(-30, 22.5, 0.01, false)).toBeCloseTo(-28.9);
  expect(moveCap(-18.5, 17, 0.01, true)).toBe(-1);
  expect(moveCap(-1, 10, 0.01, true)).toBe(0);
});
