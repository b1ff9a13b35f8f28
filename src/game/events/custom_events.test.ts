import { beforeEach, expect, test } from 'vitest';
import { CustomEvents, TransportEvents } from './custom_events';

beforeEach(() => {
  CustomEvents.unbind();
  TransportEvents.unbind();
});

test('callbacks run in order of binding until one returns false', () => {
  const calls: string[] = [];
  CustomEvents.bind('screen_orientation_changed', (name: string) => calls.push(`a ${name}`));
  CustomEvents.bind('screen_orientation_changed', () => calls.push('b') > 5);
  CustomEvents.bind('screen_orientation_changed', () => calls.push('c'));
  expect(CustomEvents.trigger('screen_orientation_changed', 'left')).toBe(true);
  expect(calls).toEqual(['a left', 'b']);
  expect(CustomEvents.trigger('full_screen_changed')).toBeUndefined();
});

test('unbind removes one entry of a callback; a trigger in progress still calls it, but not new ones', () => {
  const calls: string[] = [];
  const later = () => calls.push('later');
  const added = () => calls.push('added');
  CustomEvents.bind('full_screen_changed', () => {
    CustomEvents.unbind('full_screen_changed', later);
    CustomEvents.bind('full_screen_changed', added);
  });
  CustomEvents.bind('full_screen_changed', later);
  CustomEvents.trigger('full_screen_changed');
  expect(calls).toEqual(['later']);
  CustomEvents.trigger('full_screen_changed');
  expect(calls).toEqual(['later', 'added']);
});

test('a callback bound once for two names is used up by the first', () => {
  let calls = 0;
  CustomEvents.one('full_screen_changed screen_orientation_changed', () => {
    calls += 1;
  });
  CustomEvents.trigger('screen_orientation_changed');
  CustomEvents.trigger('full_screen_changed');
  CustomEvents.trigger('screen_orientation_changed');
  expect(calls).toBe(1);
});

test('an empty name unbinds nothing, no argument everything, and the buses are separate', () => {
  let calls = 0;
  const count = () => {
    calls += 1;
  };
  CustomEvents.bind('full_screen_changed', count);
  CustomEvents.unbind('');
  TransportEvents.unbind();
  TransportEvents.trigger('full_screen_changed' as 'time_loaded');
  CustomEvents.trigger('full_screen_changed');
  expect(calls).toBe(1);
  CustomEvents.unbind();
  expect(CustomEvents.trigger('full_screen_changed')).toBeUndefined();
});
