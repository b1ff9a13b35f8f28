/** A process of the asset build: runs the jobs that it is sent, one after the other. */
import { type JobName, jobs } from './jobs';

process.on('message', async ({ job, input }: { job: JobName; input: unknown }) => {
  try {
    const run = jobs[job] as (input: unknown) => Promise<unknown>;
    process.send?.({ result: await run(input) });
  } catch (error) {
    process.send?.({ error: error instanceof Error ? (error.stack ?? error.message) : String(error) });
  }
});
