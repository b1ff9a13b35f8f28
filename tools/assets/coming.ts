/**
 * The list of files that are still being drawn: the game's server asks the browser to wait for these (see
 * `tools/game_files.ts`). It counts as long as the process that wrote it is running.
 */
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { outputFolder } from './inventory';
import { write } from './render';

const listFile = (folder: string): string => `${folder}/coming.json`;

export const announce = (files: readonly string[], folder = outputFolder): Promise<void> =>
  write(listFile(folder), JSON.stringify({ pid: process.pid, files }));

/** Takes over the list of a process that has ended, until the next one has written its own. */
export async function announceAgain(folder = outputFolder): Promise<void> {
  if (!existsSync(listFile(folder))) return;
  const { files } = JSON.parse(readFileSync(listFile(folder), 'utf8')) as { files: string[] };
  await announce(files, folder);
}

/** Nothing more will come. */
export const endAnnouncement = (folder = outputFolder): void => rmSync(listFile(folder), { force: true });
