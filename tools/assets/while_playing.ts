/**
 * Pictures and sounds for a game about to be played: those of the first minutes before it starts, the others while it
 * is running, at low priority, place by place in the order of the journey.
 */
import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { root } from '../setup.mjs';
import { buildAssets, type Progress, showProgress } from './build';
import { handOver } from './coming';

let isFirstStep = true;
function tellProgress(progress: Progress): void {
  if (isFirstStep)
    console.log('\nMaking the pictures and sounds of the first level; the others follow while you play.');
  isFirstStep = false;
  showProgress(progress);
}

/** The game leaves out a picture that could not be drawn, so it can be played without it. */
export const drawFirst = (): Promise<void> =>
  buildAssets({ stage: 'first', onProgress: tellProgress }).catch((fault: Error) =>
    console.error(fault.message),
  );

/** From when this resolves, the game can be served: it is told which files to wait for. */
export async function drawTheRest(): Promise<void> {
  const builder = spawn(process.execPath, ['--import', 'tsx', 'tools/assets/build.ts'], {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  builder.on('exit', (code) => {
    if (code !== 0) console.error('Some pictures could not be drawn: see the lines above.');
  });
  process.on('exit', () => builder.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit());
  if (!builder.pid) return;
  setPriority(builder.pid, constants.priority.PRIORITY_LOW);
  await handOver(builder.pid);
}
