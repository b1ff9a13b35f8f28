/** OK's mobile boxes answer by messages to the window, which any page in a frame may post. */

const okOrigin = /^https:\/\/(?:[\w-]+\.)*ok\.ru$/;

/** Messages without an origin were raised by the page itself. */
export const isFromOk = ({ origin }: MessageEvent): boolean =>
  origin === '' || origin === globalThis.location?.origin || okOrigin.test(origin);
