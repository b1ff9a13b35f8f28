import { expect, test } from 'vitest';
import { splitString } from './split_string';

test.each([
  [
    20,
    'Fail to download manifest file, update skipped.',
    ['Fail to download', 'manifest file, update', 'skipped.'],
  ],
  // Eight letters and two more make ten: those go on the next line.
  [10, 'Ann asked me to', ['Ann asked', 'me to']],
  [11, 'Ann asked me to', ['Ann asked me', 'to']],
  [5, 'incomprehensible', ['incomprehensible']],
])('a line takes words while it has fewer than %i letters: %s', (limit, text, lines) => {
  expect(splitString(text, limit).split('\n')).toEqual(lines);
});
