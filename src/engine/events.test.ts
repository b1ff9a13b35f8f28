import { expect, test } from 'vitest';
import { type EventListener, events } from './index';

declare module './events' {
  interface EventValues {
    event_of_a_test: { coins: number };
  }
}

test('events arrive synchronously, in order, with their value by reference', () => {
  const heard: unknown[] = [];
  const owner = {};
  const value = { coins: 5 };
  events.on('event_of_a_test', (what) => heard.push(1, what), owner);
  events.on('event_of_a_test', () => heard.push(2), owner);
  events.raise('event_of_a_test', value);
  expect(heard).toEqual([1, value, 2]);
  expect(heard[1]).toBe(value);
  events.offAll(owner);
  events.raise('event_of_a_test', value);
  expect(heard.length).toBe(3);
});

test('listeners changed during a delivery: removed ones are not called, new ones wait', () => {
  const heard: string[] = [];
  const owner = {};
  let second: EventListener | undefined;
  events.on(
    'orientation_changed',
    () => {
      heard.push('first');
      events.off(second);
      events.on('orientation_changed', () => heard.push('new'), owner);
    },
    owner,
  );
  second = events.on('orientation_changed', () => heard.push('second'), owner);
  events.on('orientation_changed', () => heard.push('third'), owner);
  events.raise('orientation_changed');
  expect(heard).toEqual(['first', 'third']);
  heard.length = 0;
  events.raise('orientation_changed');
  expect(heard).toEqual(['first', 'third', 'new']);
  events.offAll(owner);
});
