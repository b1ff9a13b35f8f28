import { mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { MadeFiles } from './made';

let folder: string;
const put = (name: string, content: string) => writeFileSync(join(folder, name), content);

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'made-'));
  put('map.ts', "import {\n  tree,\n} from './trees';\nimport type { Place } from './place';\n");
  put('trees.ts', "export * from './leaves';\n");
  put('leaves.ts', 'green');
  put('place.ts', 'a type');
  put('other.ts', 'another picture');
});
afterEach(() => rmSync(folder, { recursive: true }));

test.each([
  ['leaves.ts', 'what a picture imports by way of others', true],
  ['place.ts', 'a type', false],
  ['other.ts', 'another picture', false],
])('after a change of %s (%s) a picture is drawn again: %s', (file, _, isDrawnAgain) => {
  const sources = [join(folder, 'map.ts')];
  put('map.jpg', '');
  const before = new MadeFiles(folder);
  before.remember('map', before.stampOf(sources));
  put(file, 'changed');
  const after = new MadeFiles(folder);
  expect(after.isFresh('map', after.stampOf(sources), ['map.jpg'])).toBe(!isDrawnAgain);
});

test('a project that was moved draws nothing again', () => {
  const stamp = () => new MadeFiles(folder).stampOf([join(folder, 'map.ts')]);
  const before = stamp();
  const moved = `${folder}-moved`;
  renameSync(folder, moved);
  folder = moved;
  expect(stamp()).toBe(before);
});

test('a picture whose file has been deleted is drawn again', () => {
  const made = new MadeFiles(folder);
  made.remember('map', 'stamp');
  expect(made.isFresh('map', 'stamp', ['map.jpg'])).toBe(false);
});
