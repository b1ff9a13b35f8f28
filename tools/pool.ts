/**
 * Runs jobs in several processes. Drawing and playing keep a core busy for seconds at a time, and some of the
 * packages are native code, so processes, not promises, are what makes the tools fast. A worker's file calls
 * `serveJobs` with a table of its jobs; they take and return plain data.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

type JobTable = Readonly<Record<string, (input: never) => Promise<unknown>>>;

interface Waiting {
  job: string;
  input: unknown;
  done: (result: unknown) => void;
  failed: (error: Error) => void;
}

interface Answer {
  result?: unknown;
  error?: string;
}

export interface Pool<Jobs extends JobTable> {
  /** How many jobs run at a time. */
  readonly size: number;
  run<Name extends keyof Jobs & string>(job: Name, input: Parameters<Jobs[Name]>[0]): ReturnType<Jobs[Name]>;
  close(): void;
}

export function serveJobs(jobs: JobTable): void {
  // Whoever wanted the results has ended.
  process.on('disconnect', () => process.exit());
  process.on('message', async ({ job, input }: { job: string; input: never }) => {
    try {
      process.send?.({ result: await jobs[job](input) });
    } catch (error) {
      process.send?.({ error: error instanceof Error ? (error.stack ?? error.message) : String(error) });
    }
  });
}

/** `workerFile` is the file that serves the jobs. */
export function startPool<Jobs extends JobTable>(
  workerFile: URL,
  size: number = availableParallelism(),
): Pool<Jobs> {
  const queue: Waiting[] = [];
  const idle: ChildProcess[] = [];
  const all = new Set<ChildProcess>();
  let closed = false;

  const start = (): ChildProcess => {
    const worker = fork(fileURLToPath(workerFile), { execArgv: ['--import', import.meta.resolve('tsx')] });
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
    size,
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
