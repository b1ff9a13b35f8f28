/**
 * Builds everything the game loads from the sources in `art/` into `build/assets`. What the first minutes of play
 * need is built first; the rest can follow while the game is already being played.
 *
 *     npx tsx tools/assets/build.ts            everything
 *     npx tsx tools/assets/build.ts early      everything except the pictures of later places
 *     npx tsx tools/assets/build.ts first      only what the first minutes need
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

import type { FileIndex } from '../../src/engine';
import { startPool } from '../pool';
import { announce } from './coming';
import { writeFontStyles } from './fonts';
import { filesIn, outputFolder, root } from './inventory';
import type { Jobs } from './jobs';
import { MadeFiles } from './made';
import type { FrameList } from './pack';
import { write } from './render';
import { type Stage, stages } from './stages';
import type { Step } from './steps';

export interface Progress {
  /** Steps done and known so far; the latter can still grow. */
  done: number;
  total: number;
  label: string;
}

export interface BuildOptions {
  stage?: Stage;
  onProgress?: (progress: Progress) => void;
}

// Unchanged sources ------------------------------------------------------------------------------

/** Changes with anything the build reads, so an unchanged tree only costs a few milliseconds. */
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
/** A later stage contains the earlier ones. */
const isBuilt = (stage: Stage, stamp: string): boolean =>
  stages
    .slice(stages.indexOf(stage))
    .some((later) => existsSync(stampFile(later)) && readFileSync(stampFile(later), 'utf8') === stamp);

// The build --------------------------------------------------------------------------------------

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

/** The sizes of all pictures by path, drawn or not: the game can lay out what has not arrived yet. */
async function pictureSizes(
  files: readonly string[],
  steps: readonly Step[],
): Promise<FileIndex['pictures']> {
  const sizes = new Map(steps.flatMap(({ sizes = {} }) => Object.entries(sizes)));
  for (const path of files.filter((file) => /\.(png|jpg)$/.test(file) && !sizes.has(file))) {
    const { width, height } = await sharp(`${outputFolder}/${path}`).metadata();
    sizes.set(path, [width, height]);
  }
  return Object.fromEntries(sizes);
}

const indexFile = 'res/index.json';

/** What the game knows about its files before it requests them, and the contents of small ones. */
async function writeIndex(steps: readonly Step[]): Promise<void> {
  const files = filesIn('build/assets/res')
    .map((file) => file.slice(outputFolder.length + 1))
    .filter((path) => path !== indexFile);
  const isSmallTable = (path: string) => /\.(plist|atlas)$|^res\/animations\/.*\.json$/.test(path);
  const index: Omit<FileIndex, 'endings'> = {
    pictures: await pictureSizes(files, steps),
    bytes: Object.fromEntries(files.map((path) => [path, statSync(`${outputFolder}/${path}`).size])),
    tables: Object.fromEntries(
      files
        .filter(isSmallTable)
        .map((path) => [path, JSON.parse(readFileSync(`${outputFolder}/${path}`, 'utf8')) as unknown]),
    ),
  };
  await write(`${outputFolder}/${indexFile}`, JSON.stringify(index));
}

/** Builds what is missing or has changed. An error only affects one file; all errors are reported at the end. */
export async function buildAssets({ stage = 'all', onProgress }: BuildOptions = {}): Promise<void> {
  const stamp = sourceStamp();
  if (isBuilt(stage, stamp)) return;
  const pool = startPool<Jobs>(new URL('worker.ts', import.meta.url));
  try {
    // Loads all of the art, which a build without changes can avoid.
    const { stepsOf } = await import('./steps');
    const all = await stepsOf(pool);
    const made = new MadeFiles();
    const missing = all
      .map((step) => ({ ...step, stamp: step.sources && made.stampOf(step.sources) }))
      .filter((step) => !step.stamp || !made.isFresh(step.label, step.stamp, step.files));
    // With those of later stages, which another process draws next.
    await announce(missing.flatMap(({ files }) => files));
    const due = missing.filter((step) => stages.indexOf(step.stage) <= stages.indexOf(stage));
    let done = 0;
    const faults: string[] = [];
    const next = due.values();
    const work = async () => {
      for (const { label, run, stamp: sources } of next) {
        try {
          await run();
          if (sources) made.remember(label, sources);
        } catch (fault) {
          faults.push(`${label}: ${fault instanceof Error ? fault.message : fault}`);
        }
        done += 1;
        onProgress?.({ done, total: due.length, label });
      }
    };
    // One step for each process: if all began at once, the last part of the first would be behind them all.
    await Promise.all(Array.from({ length: pool.size }, work));
    await writeFontStyles();
    await writeFrameTable();
    await writeIndex(all);
    if (faults.length > 0) throw new Error(`Some assets could not be made:\n${faults.join('\n')}`);
    await write(stampFile(stage), stamp);
  } finally {
    pool.close();
  }
}

/** One line that updates itself on a terminal; plain lines elsewhere. */
export function showProgress({ done, total, label }: Progress): void {
  const width = 28;
  const filled = Math.round((done / total) * width);
  const line = `Assets [${'#'.repeat(filled)}${'.'.repeat(width - filled)}] ${done}/${total} ${label}`;
  if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${line}${done === total ? '\n' : ''}`);
  else if (done === total || done % Math.ceil(total / 8) === 0) console.log(line);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const started = performance.now();
  const stage = stages.find((name) => name === process.argv[2]);
  try {
    await buildAssets({ ...(stage && { stage }), onProgress: showProgress });
    console.log(`Assets are ready after ${((performance.now() - started) / 1000).toFixed(1)} s`);
  } catch (fault) {
    console.error(fault instanceof Error ? fault.message : fault);
    process.exitCode = 1;
  }
}
