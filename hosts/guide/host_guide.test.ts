import { expect, test } from 'vitest';
import { guidePage, membersOf } from './host_guide';

test('the members of an interface include their types and comments', () => {
  const source = `export interface Page {
  /** Who
   * plays. */
  player?: { id: string };
  age: number;
}
`;
  expect(membersOf(source, 'Page')).toEqual([
    { name: 'player', type: '{ id: string }', meaning: 'Who plays.' },
    { name: 'age', type: 'number', meaning: '' },
  ]);
});

test('the guide documents every value that the game reads from its page', () => {
  const page = guidePage();
  expect(page).toContain('<code>playerTime</code>');
  expect(page).toContain('<code>DevMenuDialog</code>');
  expect(page).not.toContain('<td></td>');
});
