/**
 * Skeletons with drawings: an art file holds the same records as the skeleton file format, but with drawings in place
 * of frame names. The build renders them into the shared atlas and writes the rest as JSON, to
 * `res/animations/json/<name>.json`.
 */
import type { Key1, SkeletonData, SlotKeys } from '../../src/engine/skeleton/format';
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

/** The default export of `art/skeletons/<name>`. Parts are centred on 0, 0, like frames. */
export interface Skeleton extends SkeletonData {
  parts: Readonly<
    Record<string, { size: readonly [width: number, height: number]; draw: () => Drawing; scale?: number }>
  >;
}

/** Shakes quickly back and forth between two times, for things that rattle. */
export const shake = (from: number, to: number, step: number, degrees: number): Key1[] => {
  const count = Math.floor((to - from) / step);
  return [
    [from, 0],
    ...Array.from({ length: count - 1 }, (_, i): Key1 => [from + (i + 1) * step, i % 2 ? -degrees : degrees]),
    [to, 0],
  ];
};

/** A skeleton that moves like another one and uses the same parts of the atlas. */
export function twinOf(name: string, { parts: _, slots, animations, ...rest }: Skeleton): Skeleton {
  const shared = (part: string): string => (part.endsWith('.png') ? part : `${name}/${part}`);
  const sharedKeys = ({ frame, ...keys }: SlotKeys): SlotKeys =>
    frame ? { ...keys, frame: frame.map(([time, part]) => [time, part && shared(part)]) } : keys;
  return {
    ...rest,
    slots: slots.map((slot) => ({ ...slot, ...(slot.frame && { frame: shared(slot.frame) }) })),
    animations: Object.fromEntries(
      Object.entries(animations).map(([animation, keys]) => [
        animation,
        {
          ...keys,
          slots: Object.fromEntries(
            Object.entries(keys.slots ?? {}).map(([slot, slotKeys]) => [slot, sharedKeys(slotKeys)]),
          ),
        },
      ]),
    ),
    parts: {},
  };
}
