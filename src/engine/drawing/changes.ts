// What has changed since the last frame. Nodes set these marks, the renderer reads and clears them, so that a
// still screen costs nothing. Without a renderer the marks just stay set.

/** Its place, size or turn. */
export const PLACE = 1;
/** Only the position: by far the most common change, and the cheapest to draw. */
export const MOVE = 16;
/** Opacity or tint. */
export const SHADE = 2;
/** The picture itself: frame, text, lines. */
export const PICTURE = 4;
/** Some node below has a mark. */
export const BELOW = 8;
export const EVERYTHING = PLACE | MOVE | SHADE | PICTURE | BELOW;

/** `stale`: nodes came, left, were hidden or changed their order, so the list of drawn things must be made anew. */
export const drawList = { stale: true };

/**
 * `stale`: a loaded picture went that may be on the screen, or one came that is missed there. `unpacking`: so many come
 * in a moment.
 */
export const loadedPictures = { stale: false, unpacking: 0 };

/** Frames drawn since the start, and the draw calls of the last one: a full board should need a handful. */
export const drawn = { frames: 0, calls: 0 };
