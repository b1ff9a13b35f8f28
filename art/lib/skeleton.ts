/**
 * What the drawings of a skeleton add to the skeletons' file format: an art file holds the same records
 * with drawings in place of frame names. The build renders those into the shared atlas and writes the
 * rest as JSON, to `res/animations/json/<name>.json`.
 */
import type { SkeletonData } from '../../src/engine/skeleton/format';
import type { Drawing } from './svg';

export type {
  Bone,
  BoneKeys,
  Curve,
  FrameKey,
  Key1,
  Key2,
  SkeletonAnimation,
  SkeletonData,
  Slot,
  SlotKeys,
} from '../../src/engine/skeleton/format';

/** The default export of `art/skeletons/<name>`. A part is drawn round its middle, as frames are. */
export interface Skeleton extends SkeletonData {
  parts: Readonly<
    Record<string, { size: readonly [width: number, height: number]; draw: () => Drawing; scale?: number }>
  >;
}
