/** OK's mobile boxes respond with messages to the window, which any page in a frame could post. */

const okOrigin = /^https:\/\/(?:[\w-]+\.)*ok\.ru$/;

/** Messages without an origin were raised by the page itself. */
export const isFromOk = ({ origin }: MessageEvent): boolean =>
  origin === '' || origin === globalThis.location?.origin || okOrigin.test(origin);
