import { beforeEach, expect, test } from 'vitest';
import { CustomEvents, TransportEvents } from './custom_events';

beforeEach(() => {
  CustomEvents.unbind();
  TransportEvents.unbind();
});

test('callbacks run in order of binding until one answers false', () => {
  const calls: string[] = [];
  CustomEvents.bind('turned', (name: string) => calls.push(`a ${name}`));
  CustomEvents.bind('turned', () => calls.push('b') > 5);
  CustomEvents.bind('turned', () => calls.push('c'));
  expect(CustomEvents.trigger('turned', 'left')).toBe(true);
  expect(calls).toEqual(['a left', 'b']);
  expect(CustomEvents.trigger('never bound')).toBeUndefined();
});

test('unbind takes one entry of a callback; a pass under way still calls it, and no added one', () => {
  const calls: string[] = [];
  const later = () => calls.push('later');
  const added = () => calls.push('added');
  CustomEvents.bind('x', () => {
    CustomEvents.unbind('x', later);
    CustomEvents.bind('x', added);
  });
  CustomEvents.bind('x', later);
  CustomEvents.trigger('x');
  expect(calls).toEqual(['later']);
  CustomEvents.trigger('x');
  expect(calls).toEqual(['later', 'added']);
});

test('a callback bound once for two names is used up by the first', () => {
  let calls = 0;
  CustomEvents.one('wide high', () => {
    calls += 1;
  });
  CustomEvents.trigger('high');
  CustomEvents.trigger('wide');
  CustomEvents.trigger('high');
  expect(calls).toBe(1);
});

test('an empty name unbinds nothing, no argument everything, and the buses are apart', () => {
  let calls = 0;
  const count = () => {
    calls += 1;
  };
  CustomEvents.bind('x', count);
  CustomEvents.unbind('');
  TransportEvents.unbind();
  TransportEvents.trigger('x');
  CustomEvents.trigger('x');
  expect(calls).toBe(1);
  CustomEvents.unbind();
  expect(CustomEvents.trigger('x')).toBeUndefined();
});
