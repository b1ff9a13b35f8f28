/**
 * The shape of the layout tables. The landscape table is the model: wherever it has a pair, a number or a list of
 * them, the portrait overlay may replace.
 */
import type { landscape } from './landscape';

export type Pair = readonly [number, number];

type Entry<T> = T extends number
  ? number
  : T extends Pair
    ? Pair
    : T extends readonly (infer Item)[]
      ? readonly Entry<Item>[]
      : { readonly [Key in keyof T]: Entry<T[Key]> };

/** Derived from the window size; updated by each relayout. Screen points are not rounded. */
export interface ScreenMetrics {
  readonly minWidth: number;
  readonly minHeight: number;
  width: number;
  height: number;
  widthAspect: number;
  heightAspect: number;
  /** The larger of the two, at least 1: the scale of full-screen backgrounds. */
  aspect: number;
  center: Pair;
  top: Pair;
  bottom: Pair;
  left: Pair;
  right: Pair;
  topLeft: Pair;
  topRight: Pair;
  bottomLeft: Pair;
  bottomRight: Pair;
}

export type LayoutTable = Omit<Entry<typeof landscape>, 'screen'> & { readonly screen: ScreenMetrics };

type Overlay<T> = T extends number | readonly unknown[] ? T : { readonly [Key in keyof T]?: Overlay<T[Key]> };

export type LayoutOverlay = Overlay<Entry<typeof landscape>>;
