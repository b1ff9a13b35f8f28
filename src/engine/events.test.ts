import { expect, test } from 'vitest';
import { type EventListener, events } from './index';

test('events arrive at once, in order, with their value by reference', () => {
  const heard: unknown[] = [];
  const owner = {};
  const value = { coins: 5 };
  events.on('paid', (what) => heard.push(1, what), owner);
  events.on('paid', () => heard.push(2), owner);
  events.raise('paid', value);
  expect(heard).toEqual([1, value, 2]);
  expect(heard[1]).toBe(value);
  events.offAll(owner);
  events.raise('paid');
  expect(heard.length).toBe(3);
});

test('listeners changed during a delivery: the removed are silent, the new wait', () => {
  const heard: string[] = [];
  const owner = {};
  let second: EventListener | undefined;
  events.on(
    'turn',
    () => {
      heard.push('first');
      events.off(second);
      events.on('turn', () => heard.push('new'), owner);
    },
    owner,
  );
  second = events.on('turn', () => heard.push('second'), owner);
  events.on('turn', () => heard.push('third'), owner);
  events.raise('turn');
  expect(heard).toEqual(['first', 'third']);
  heard.length = 0;
  events.raise('turn');
  expect(heard).toEqual(['first', 'third', 'new']);
  events.offAll(owner);
});
