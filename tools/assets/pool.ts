/**
 * Runs jobs in several processes. Drawing keeps a core busy for whole seconds and its packages are
 * native code, so processes, not promises, are what makes the build fast.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';

import type { JobName, Jobs } from './jobs';

interface Waiting {
  job: JobName;
  input: unknown;
  done: (result: unknown) => void;
  failed: (error: Error) => void;
}

interface Answer {
  result?: unknown;
  error?: string;
}

export interface Pool {
  run<Name extends JobName>(job: Name, input: Parameters<Jobs[Name]>[0]): ReturnType<Jobs[Name]>;
  close(): void;
}

export function startPool(size: number): Pool {
  const queue: Waiting[] = [];
  const idle: ChildProcess[] = [];
  const all = new Set<ChildProcess>();
  let closed = false;

  const start = (): ChildProcess => {
    const worker = fork(fileURLToPath(new URL('worker.ts', import.meta.url)), {
      execArgv: ['--import', import.meta.resolve('tsx')],
    });
    all.add(worker);
    return worker;
  };

  const next = (): void => {
    while (queue.length > 0 && !closed) {
      const worker = idle.pop() ?? (all.size < size ? start() : undefined);
      if (!worker) return;
      const waiting = queue.shift();
      if (waiting) give(worker, waiting);
    }
  };

  const give = (worker: ChildProcess, { job, input, done, failed }: Waiting): void => {
    const finish = (): void => {
      worker.off('message', onMessage);
      worker.off('exit', onExit);
    };
    const onMessage = ({ result, error }: Answer): void => {
      finish();
      idle.push(worker);
      if (error) failed(new Error(`${job} ${JSON.stringify(input)}: ${error}`));
      else done(result);
      next();
    };
    const onExit = (code: number | null): void => {
      finish();
      all.delete(worker);
      failed(new Error(`${job} ${JSON.stringify(input)}: its process ended with ${code}`));
      next();
    };
    worker.on('message', onMessage);
    worker.on('exit', onExit);
    worker.send({ job, input });
  };

  return {
    run: (job, input) =>
      new Promise((done, failed) => {
        queue.push({ job, input, done: done as (result: unknown) => void, failed });
        next();
      }) as ReturnType<Jobs[typeof job]>,
    close() {
      closed = true;
      for (const worker of all) worker.kill();
    },
  };
}
