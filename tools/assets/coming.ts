/**
 * The list of files that are still to be drawn, with the process that draws them: as long as it is running, the game's
 * server asks the browser to wait for these (see `tools/game_files.ts`).
 */
import { existsSync, readFileSync } from 'node:fs';
import { outputFolder } from './inventory';
import { write } from './render';

const listFile = (folder: string): string => `${folder}/coming.json`;

export const announce = (files: readonly string[], pid = process.pid, folder = outputFolder): Promise<void> =>
  write(listFile(folder), JSON.stringify({ pid, files }));

/** Leaves the rest to a process that has just started. It takes seconds until that has a list of its own. */
export async function handOver(pid: number, folder = outputFolder): Promise<void> {
  if (!existsSync(listFile(folder))) return;
  const { files } = JSON.parse(readFileSync(listFile(folder), 'utf8')) as { files: string[] };
  await announce(files, pid, folder);
}
