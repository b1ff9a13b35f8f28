/**
 * Makes everything that the game loads from the sources in `art/`, into `build/assets`. What the
 * first minutes of play need comes first; the rest can follow while the game is played already.
 *
 *     npx tsx tools/assets/build.ts            everything
 *     npx tsx tools/assets/build.ts first      only what the first minutes need
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

import { faces } from '../../art/fonts';
import { type Pool, startPool } from '../pool';
import { writeFontStyles } from './fonts';
import { filesIn, outputFolder, root, sheetPath } from './inventory';
import type { Jobs } from './jobs';
import type { FrameList } from './pack';
import { write } from './render';
import { type SoundFile, soundFiles } from './sounds';
import { type Kind, pathsOf, picturesOf, type SheetName, sheetVariants, sourceNames } from './sources';

export interface Progress {
  /** Steps done and known so far; the second number can still grow. */
  done: number;
  total: number;
  label: string;
}

export interface BuildOptions {
  stage?: 'first' | 'all';
  onProgress?: (progress: Progress) => void;
  /** How many processes draw at a time; one for each core by default. */
  processes?: number;
}

// Unchanged sources ------------------------------------------------------------------------------

/** Changes with anything that the build reads, so an unchanged tree costs a few milliseconds. */
function sourceStamp(): string {
  const hash = createHash('sha256').update(readFileSync(`${root}package-lock.json`));
  for (const file of [
    ...filesIn('art'),
    ...filesIn('tools/assets'),
    ...filesIn('src/locales'),
    ...filesIn('src/documents'),
    ...filesIn('src/game/data/locations'),
    ...filesIn('src/game/data/resources'),
    `${root}src/game/data/sounds.ts`,
  ]) {
    hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

const stampFile = (stage: string): string => `${outputFolder}/${stage}.stamp`;
const isBuilt = (stage: string, stamp: string): boolean =>
  existsSync(stampFile(stage)) && readFileSync(stampFile(stage), 'utf8') === stamp;

// The build --------------------------------------------------------------------------------------

/** Draws the missing frames of a sheet in handfuls, so that all processes share them, then packs it. */
async function buildSheet(pool: Pool<Jobs>, sheet: SheetName): Promise<string[]> {
  const missing = await pool.run('missingFrames', sheet);
  const handful = 12;
  const handfuls = Array.from({ length: Math.ceil(missing.length / handful) }, (_, i) =>
    missing.slice(i * handful, (i + 1) * handful),
  );
  await Promise.all(handfuls.map((names) => pool.run('renderFrames', { sheet, names })));
  return pool.run('packSheet', sheet);
}

/** All frame lists in one file, by the file name of their texture: what the web builds read. */
async function writeFrameTable(): Promise<void> {
  const lists = filesIn('build/assets/res')
    .filter((file) => file.endsWith('.plist'))
    .map((file): [string, FrameList] => {
      const list = JSON.parse(readFileSync(file, 'utf8')) as FrameList;
      return [list.meta.image, list];
    });
  await write(`${outputFolder}/res/sprite_frames.json`, JSON.stringify(Object.fromEntries(lists)));
}

/** The sizes of all pictures by path: the game can lay out what has not arrived yet. */
async function writePictureSizes(): Promise<void> {
  const files = filesIn('build/assets/res').filter((file) => /\.(png|jpg)$/.test(file));
  const sizes = files.map(async (file) => {
    const { width, height } = await sharp(file).metadata();
    return [file.slice(outputFolder.length + 1), [width, height]];
  });
  await write(
    `${outputFolder}/res/pictures.json`,
    JSON.stringify(Object.fromEntries(await Promise.all(sizes))),
  );
}

/** `files`: what it makes, as far as that is known before. */
type Step = readonly [label: string, run: () => Promise<unknown>, files?: readonly string[]];

const filesOfSheet = ({ name, locale }: SheetName): string[] => {
  const path = sheetPath(`${name}_png`, locale);
  return [path, path.replace('.png', '.plist')];
};

/** Tells the game's server which files to wait for while this process draws them. */
const announce = (steps: readonly Step[]): Promise<void> =>
  write(
    `${outputFolder}/coming.json`,
    JSON.stringify({ pid: process.pid, files: steps.flatMap(([, , files = []]) => files) }),
  );

async function stepsOf(pool: Pool<Jobs>): Promise<{ first: Step[]; rest: Step[] }> {
  const [first, rest]: [Step[], Step[]] = [[], []];
  const named = (kind: Kind, name: string): string => `${kind.replace(/s$/, '')} ${name}`;
  const { neededAtStart } = await import('./needed');
  const isNeeded = neededAtStart();
  for (const name of sourceNames('sheets')) {
    if (name === 'animations') continue;
    for (const sheet of await sheetVariants(name)) {
      const files = filesOfSheet(sheet);
      (files.some(isNeeded) ? first : rest).push([
        [named('sheets', name), sheet.locale].filter(Boolean).join(' '),
        () => buildSheet(pool, sheet),
        files,
      ]);
    }
  }
  if (sourceNames('skeletons').length > 0) {
    first.push(['skeleton atlas', () => buildSheet(pool, { name: 'animations' })]);
  }
  for (const name of sourceNames('skeletons')) {
    first.push([named('skeletons', name), () => pool.run('skeleton', name)]);
  }
  for (const name of sourceNames('pictures')) {
    (await picturesOf(name)).forEach((picture, index) => {
      const files = pathsOf(picture);
      const step: Step = [files[0] ?? name, () => pool.run('picture', { name, index }), files];
      (files.some(isNeeded) ? first : rest).push(step);
    });
  }
  for (const face of faces) first.push([`font ${face.name}`, () => pool.run('font', face.name)]);
  const soundStep = (file: SoundFile): Step => [`sound ${file.name}`, () => pool.run('sound', file)];
  // Sounds take longest, so they start first.
  first.unshift(...soundFiles.first.map(soundStep));
  rest.push(...soundFiles.rest.map(soundStep));
  for (const file of filesIn('src/documents')) {
    const path = `res/${basename(file)}`;
    first.push([path, async () => write(`${outputFolder}/${path}`, readFileSync(file)), [path]]);
  }
  return { first, rest };
}

/** Builds what is missing or has changed. A fault spoils one file only; all faults are told at the end. */
export async function buildAssets({
  stage = 'all',
  onProgress,
  processes,
}: BuildOptions = {}): Promise<void> {
  const stamp = sourceStamp();
  if (isBuilt('all', stamp) || isBuilt(stage, stamp)) return;
  const pool = startPool<Jobs>(new URL('worker.ts', import.meta.url), processes);
  try {
    const { first, rest } = await stepsOf(pool);
    const steps = stage === 'all' ? [...first, ...rest] : first;
    await announce(steps);
    let done = 0;
    const faults: string[] = [];
    await Promise.all(
      steps.map(async ([label, run]) => {
        await run().catch((fault: Error) => faults.push(`${label}: ${fault.message}`));
        done += 1;
        onProgress?.({ done, total: steps.length, label });
      }),
    );
    await writeFontStyles();
    await writeFrameTable();
    await writePictureSizes();
    if (faults.length > 0) throw new Error(`Some assets could not be made:\n${faults.join('\n')}`);
    await write(stampFile(stage), stamp);
  } finally {
    pool.close();
  }
}

/** One line that renews itself on a terminal; plain lines elsewhere. */
export function showProgress({ done, total, label }: Progress): void {
  const width = 28;
  const filled = Math.round((done / total) * width);
  const line = `Assets [${'#'.repeat(filled)}${'.'.repeat(width - filled)}] ${done}/${total} ${label}`;
  if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${line}${done === total ? '\n' : ''}`);
  else if (done === total || done % Math.ceil(total / 8) === 0) console.log(line);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const started = performance.now();
  try {
    await buildAssets({ stage: process.argv[2] === 'first' ? 'first' : 'all', onProgress: showProgress });
    console.log(`Assets are ready after ${((performance.now() - started) / 1000).toFixed(1)} s`);
  } catch (fault) {
    console.error(fault instanceof Error ? fault.message : fault);
    process.exitCode = 1;
  }
}
