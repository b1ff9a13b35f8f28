import { describe, expect, test } from 'vitest';

import { particleData } from '../../src/game/data/particles/presets';
import {
  nativeOnlyFiles,
  type ResourceSet,
  resolutionSpecificResources,
  textSprites,
} from '../../src/game/data/resources/files';
import {
  backings,
  decorators,
  hiddenItemTypes,
  pieceTypes,
  wrapperTypes,
} from '../../src/game/match3_level/model/codes';
import { frameEntries, pictureEntries, table } from './inventory';
import { sheetFrames, sourceNames } from './sources';

const framesOf = (sheet: string): string[] =>
  frameEntries.filter((entry) => entry.sheet === `${sheet}_png`).map(({ name }) => name);

describe("the board's sheets", () => {
  const sheets = sourceNames('sheets').filter((name) => name.startsWith('match3'));

  test.each(sheets)('%s holds what the inventory names, and nothing else', async (name) => {
    expect(Object.keys(await sheetFrames({ name })).sort()).toEqual(framesOf(name).sort());
  });

  test('every code of the board has its picture on the sheet of its layer', () => {
    const lying = Object.keys(hiddenItemTypes).map((name) => {
      const sides = name.match(/\d/g)?.map(Number) ?? [];
      return `hidden_item_${Math.max(...sides)}_${Math.min(...sides)}`;
    });
    const { empty, random, ...pieces } = pieceTypes;
    const layers = {
      match3: [...Object.keys(pieces), ...Object.keys(decorators)],
      match3_backings: Object.keys(backings),
      match3_wrappers: Object.keys(wrapperTypes),
      match3_hidden_items: lying,
    };
    for (const [sheet, names] of Object.entries(layers)) {
      expect(framesOf(sheet)).toEqual(expect.arrayContaining(names.map((name) => `${name}.png`)));
    }
  });

  test('every particle effect shows a frame of the one sheet that all effects share', () => {
    const wanted = table('particles').filter(({ kind }) => kind === 'preset');
    const frames = Object.entries(particleData).map(
      ([name, preset]) => [name, preset._textureFileName] as const,
    );
    expect(Object.fromEntries(frames)).toEqual(
      Object.fromEntries(wanted.map(({ name = '', frame = '' }) => [name, frame])),
    );
    expect(framesOf('match3_particles')).toEqual(expect.arrayContaining(frames.map(([, frame]) => frame)));
  });
});

test('every picture the game loads is in the inventory, under the same key', () => {
  const tables = Object.values(resolutionSpecificResources).flatMap((sets): ResourceSet[] =>
    Object.values(sets),
  );
  const loaded = [...tables, ...Object.values(textSprites), nativeOnlyFiles].flatMap((set) =>
    Object.entries(set),
  );
  const known = new Set(pictureEntries.flatMap(({ key, paths }) => paths.map((path) => `${key}: ${path}`)));
  const strangers = loaded
    .filter(([, path]) => /\.(png|jpg)$/.test(path))
    .map((entry) => entry.join(': '))
    .filter((entry) => !known.has(entry));
  expect(strangers).toEqual([]);
});
