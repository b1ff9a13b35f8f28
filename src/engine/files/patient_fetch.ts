// Files may take their time over a slow line, but not for ever. Browsers hold back what is too much at once, so a file of
// which nothing has come yet may only be waiting for its turn: requests are given up when nothing at all has arrived for
// a while, all together.
import { clock, type TimerId, timers } from '../services';

/** ms */
const LONGEST_SILENCE = 10_000;
const GLANCE = 1000;

const running = new Set<AbortController>();
let heardAt = 0;
let watch: TimerId | undefined;

const hear = (): void => {
  heardAt = clock.now();
};

function endSilence(): void {
  if (clock.now() - heardAt < LONGEST_SILENCE) return;
  for (const request of running) request.abort(new Error('The server is silent'));
}

/** The same answer, whose every piece is noticed as it arrives. */
function listenTo(response: Response): Response {
  if (!response.body) return response;
  const listener = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, rest) {
      hear();
      rest.enqueue(piece);
    },
  });
  return new Response(response.body.pipeThrough(listener), response);
}

/** `read` takes what it needs of the answer, within the same patience. */
export async function fetchPatiently<Content>(
  url: string,
  read: (response: Response) => Promise<Content>,
): Promise<Content> {
  const request = new AbortController();
  if (running.size === 0) {
    hear();
    watch = timers.every(GLANCE, endSilence);
  }
  running.add(request);
  try {
    const response = await fetch(url, { signal: request.signal });
    hear();
    return await read(listenTo(response));
  } finally {
    running.delete(request);
    if (running.size === 0) timers.cancel(watch);
  }
}
