// Files may take their time on a slow connection, but not forever. Browsers queue requests, so a file of which
// nothing has arrived yet may just be waiting for its turn: requests are given up together, when nothing at all has
// arrived for a while.
import { clock, type TimerId, timers } from '../services';

/** ms */
const LONGEST_SILENCE = 10_000;
const CHECK_INTERVAL = 1000;

const running = new Set<AbortController>();
let lastActivity = 0;
let watch: TimerId | undefined;

const noteActivity = (): void => {
  lastActivity = clock.now();
};

function abortIfSilent(): void {
  if (clock.now() - lastActivity < LONGEST_SILENCE) return;
  for (const request of running) request.abort(new Error('The server is silent'));
}

/** The same response, with every chunk noticed as it arrives. */
function listenTo(response: Response): Response {
  if (!response.body) return response;
  const listener = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, rest) {
      noteActivity();
      rest.enqueue(piece);
    },
  });
  return new Response(response.body.pipeThrough(listener), response);
}

/** `read` takes what it needs from the response, within the same time limit. */
export async function fetchPatiently<Content>(
  url: string,
  read: (response: Response) => Promise<Content>,
): Promise<Content> {
  const request = new AbortController();
  if (running.size === 0) {
    noteActivity();
    watch = timers.every(CHECK_INTERVAL, abortIfSilent);
  }
  running.add(request);
  try {
    const response = await fetch(url, { signal: request.signal });
    noteActivity();
    return await read(listenTo(response));
  } finally {
    running.delete(request);
    if (running.size === 0) timers.cancel(watch);
  }
}
