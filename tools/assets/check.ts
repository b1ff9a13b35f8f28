/**
 * Lists what is in the inventory but doesn't exist yet: `npm run assets:check`. Words after the command select the
 * sheets and keys that contain one of them; it fails if anything is missing.
 */
import type { Skeleton } from '../../art/lib/skeleton';
import { availableLocales } from '../../src/locales/languages';
import { frameEntries, pictureEntries, table } from './inventory';
import { soundNames } from './sounds';
import { load, pathsOf, picturesOf, sheetFrames, sourceNames } from './sources';

const only = process.argv.slice(2);
const wanted = (name: string): boolean => only.length === 0 || only.some((word) => name.includes(word));
const missing = new Map<string, string[]>();
const miss = (group: string, name: string): void => {
  if (wanted(group) || wanted(name)) missing.set(group, [...(missing.get(group) ?? []), name]);
};

const sheets = new Map<string, Set<string>>();
for (const name of sourceNames('sheets')) {
  const frames = new Set(Object.keys(await sheetFrames({ name, locale: 'en' })));
  for (const locale of availableLocales) {
    const others = Object.keys(await sheetFrames({ name, locale }));
    for (const frame of frames)
      if (!others.includes(frame)) miss(`frames of ${name}_png in ${locale}`, frame);
  }
  sheets.set(`${name}_png`, frames);
}
for (const { name, sheet } of frameEntries) {
  if (!sheets.get(sheet)?.has(name)) miss(`frames of ${sheet}`, name);
}

const made = new Set<string>();
for (const name of sourceNames('pictures')) {
  for (const picture of await picturesOf(name)) for (const path of pathsOf(picture)) made.add(path);
}
for (const { key, paths } of pictureEntries) {
  if (sheets.has(key) || key === 'animations_png' || frameEntries.some(({ sheet }) => sheet === key))
    continue;
  for (const path of paths) if (!made.has(path)) miss(`picture ${key}`, path);
}

const skeletons = sourceNames('skeletons');
for (const { skeleton = '', animation = '' } of table('skeletons')) {
  const animations = skeletons.includes(skeleton)
    ? (await load<Skeleton>('skeletons', skeleton)).animations
    : undefined;
  if (!animations || (animation !== '-' && !(animation in animations)))
    miss(`skeleton ${skeleton}`, animation);
}

for (const { key = '' } of table('sounds')) if (!soundNames.includes(key)) miss('sounds', key);

const count = [...missing.values()].reduce((sum, names) => sum + names.length, 0);
for (const [group, names] of missing) {
  const shown = names.slice(0, 12).join(', ');
  console.log(`${group}: ${names.length} missing: ${shown}${names.length > 12 ? ', …' : ''}`);
}
console.log(count === 0 ? 'Nothing is missing.' : `${count} things are missing.`);
process.exitCode = count === 0 ? 0 : 1;
