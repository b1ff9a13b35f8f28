/**
 * What the asset build has to do, in the order in which a player needs it. Each step makes some files from some
 * sources; a step without sources does its own checks.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';

import { faces } from '../../art/fonts';
import type { Picture } from '../../art/lib/sources';
import { placeNames } from '../../src/game/data/locations/places';
import type { Pool } from '../pool';
import { filesIn, outputFolder, root, sheetPath } from './inventory';
import type { Jobs } from './jobs';
import { type Need, needOfNewPlayer } from './needed';
import { write } from './render';
import { type SoundFile, soundFiles, soundPath } from './sounds';
import { pathsOf, picturesOf, type SheetName, sheetVariants, sourceNames } from './sources';
import { type Stage, stages } from './stages';

export interface Step {
  readonly label: string;
  readonly stage: Stage;
  readonly run: () => Promise<unknown>;
  /** What it creates, as far as that is known in advance. */
  readonly files: readonly string[];
  readonly sources?: readonly string[];
  /** The sizes of its pictures, by path. */
  readonly sizes?: Readonly<Record<string, readonly [width: number, height: number]>>;
}

const earlyPlaces = ['paris', 'egypt'];

const sourceFile = (name: string): string =>
  [`${root}art/${name}.ts`, `${root}art/${name}/index.ts`].find((file) => existsSync(file)) ?? '';

/** Draws the missing frames of a sheet in small batches, so that all processes share them, then packs it. */
async function buildSheet(pool: Pool<Jobs>, sheet: SheetName): Promise<string[]> {
  const missing = await pool.run('missingFrames', sheet);
  const handful = 12;
  const handfuls = Array.from({ length: Math.ceil(missing.length / handful) }, (_, i) =>
    missing.slice(i * handful, (i + 1) * handful),
  );
  await Promise.all(handfuls.map((names) => pool.run('renderFrames', { sheet, names })));
  return pool.run('packSheet', sheet);
}

const filesOfSheet = ({ name, locale }: SheetName): string[] => {
  const path = sheetPath(`${name}_png`, locale);
  return [path, path.replace('.png', '.plist')];
};

async function sheetSteps(pool: Pool<Jobs>, { isAtStart }: Need): Promise<Step[]> {
  const sheets = sourceNames('sheets').filter((name) => name !== 'animations');
  const variants = await Promise.all(sheets.map(sheetVariants));
  return variants.flat().map((sheet) => {
    const files = filesOfSheet(sheet);
    return {
      label: ['sheet', sheet.name, sheet.locale].filter(Boolean).join(' '),
      stage: isAtStart(files) ? 'first' : 'early',
      run: () => buildSheet(pool, sheet),
      files,
      sources: [sourceFile(`sheets/${sheet.name}`), `${root}art/inventory/frames.tsv`],
    };
  });
}

const sizesOf = ({ width, height, files }: Picture): Step['sizes'] =>
  Object.fromEntries(
    Object.entries(files).map(([path, { part = { width, height }, width: wide = part.width }]) => [
      path,
      [wide, Math.round((part.height * wide) / part.width)],
    ]),
  );

/** Pictures of places are in the order of the journey, those of events last. */
function byJourney(a: string, b: string): number {
  const places: readonly (string | undefined)[] = placeNames;
  const rank = (name: string) => places.indexOf(name.split('/')[1]);
  return rank(a) - rank(b);
}

async function pictureSteps(pool: Pool<Jobs>, { isAtStart }: Need): Promise<Step[]> {
  const steps = sourceNames('pictures')
    .sort(byJourney)
    .map(async (name): Promise<Step[]> => {
      const [folder, place] = name.split('/');
      const isLate = place !== undefined && !earlyPlaces.includes(place);
      const sources = [name, ...(place ? [folder] : [])].map((source) => sourceFile(`pictures/${source}`));
      // A place that can't be loaded must not stop the others from being drawn.
      const pictures = await picturesOf(name).catch((fault: Error) => fault);
      if (pictures instanceof Error) {
        return [{ label: name, stage: 'early', files: [], run: () => Promise.reject(pictures) }];
      }
      return pictures.map((picture, index) => {
        const files = pathsOf(picture);
        return {
          label: pictures.length > 1 ? `${name} ${index + 1}` : name,
          stage: isAtStart(files) ? 'first' : isLate ? 'all' : 'early',
          run: () => pool.run('picture', { name, index }),
          files,
          sources,
          sizes: sizesOf(picture),
        };
      });
    });
  return (await Promise.all(steps)).flat();
}

function skeletonSteps(pool: Pool<Jobs>, { isAtStart }: Need): Step[] {
  const names = sourceNames('skeletons');
  const sources = names.map((name) => sourceFile(`skeletons/${name}`));
  const atlas = sheetPath('animations_png');
  const files = [atlas, atlas.replace('.png', '.atlas')];
  return [
    {
      label: 'skeleton atlas',
      stage: isAtStart(files) ? 'first' : 'early',
      run: () => buildSheet(pool, { name: 'animations' }),
      files,
      sources,
    },
    ...names.map(
      (name): Step => ({
        label: `skeleton ${name}`,
        stage: 'first',
        run: () => pool.run('skeleton', name),
        files: [],
        sources,
      }),
    ),
  ];
}

const soundSteps = (pool: Pool<Jobs>, stage: Stage, files: readonly SoundFile[]): Step[] =>
  files.map((file) => ({
    label: `sound ${file.name}`,
    stage,
    run: () => pool.run('sound', file),
    files: file.encodings.map((encoding) => soundPath(file, encoding)),
  }));

export async function stepsOf(pool: Pool<Jobs>): Promise<Step[]> {
  const need = needOfNewPlayer();
  const documents = filesIn('src/documents').map((file): Step => {
    const path = `res/${basename(file)}`;
    const run = async () => write(`${outputFolder}/${path}`, readFileSync(file));
    return { label: path, stage: 'first', run, files: [path] };
  });
  const steps = [
    // These take longest, so they start first.
    ...soundSteps(pool, 'first', soundFiles.first),
    ...(await sheetSteps(pool, need)),
    ...skeletonSteps(pool, need),
    ...(await pictureSteps(pool, need)),
    ...faces.map(
      (face): Step => ({
        label: `font ${face.name}`,
        stage: 'first',
        run: () => pool.run('font', face.name),
        files: [],
      }),
    ),
    ...documents,
    ...soundSteps(pool, 'early', soundFiles.rest),
  ];
  const rank = ({ stage, files }: Step) => (stage === 'first' ? 0 : need.rank(files));
  return steps.sort((a, b) => stages.indexOf(a.stage) - stages.indexOf(b.stage) || rank(a) - rank(b));
}
