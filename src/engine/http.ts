// Requests to servers. One call, one answer: whatever goes wrong (no network, time over, an address that
// can't be asked) ends as status 0, so that callers handle a single kind of failure and nothing throws.
import { timers } from './services';

export interface HttpRequest {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'HEAD';
  url: string;
  headers?: Readonly<Record<string, string>>;
  /** A text or form goes as it is, anything else as JSON. */
  body?: unknown;
  timeoutMs?: number;
  /** The player isn't waiting for it: the browser may serve other requests first. */
  background?: boolean;
}

export interface HttpAnswer {
  /** 0 when there was no answer. */
  status: number;
  text: string;
  /** Names in small letters. */
  headers: Readonly<Record<string, string>>;
}

export type HttpSender = (request: HttpRequest) => Promise<HttpAnswer>;

const DEFAULT_TIMEOUT_MS = 10_000;
export const NO_ANSWER: HttpAnswer = { status: 0, text: '', headers: {} };

function fetchOptions(request: HttpRequest): RequestInit {
  const { method, body, background } = request;
  const headers = new Headers(request.headers);
  const options: RequestInit = { method, headers, priority: background ? 'low' : 'auto' };
  if (body === undefined) return options;
  if (typeof body === 'string' || body instanceof FormData || body instanceof Blob)
    return { ...options, body };
  if (!headers.has('content-type')) headers.set('content-type', 'application/json');
  return { ...options, body: JSON.stringify(body) };
}

async function sendByFetch(request: HttpRequest): Promise<HttpAnswer> {
  const aborter = new AbortController();
  const limit = timers.after(request.timeoutMs ?? DEFAULT_TIMEOUT_MS, () => aborter.abort());
  try {
    const response = await fetch(request.url, { ...fetchOptions(request), signal: aborter.signal });
    // The limit holds until the whole text has arrived.
    const text = await response.text();
    return { status: response.status, text, headers: Object.fromEntries(response.headers) };
  } catch {
    return NO_ANSWER;
  } finally {
    timers.cancel(limit);
  }
}

let sender: HttpSender = sendByFetch;

/** Puts another way of sending in place (tests, local servers), or with no argument the network again. */
export function setHttp(replacement: HttpSender = sendByFetch): void {
  sender = replacement;
}

export const http = {
  send: (request: HttpRequest): Promise<HttpAnswer> => sender(request).catch(() => NO_ANSWER),
};
