/**
 * Skeletons: the parts of all of them go into one atlas, the bones and movements of each into a
 * JSON file. Three pictures of the atlas serve as plain frames where no skeleton can be drawn.
 */
import type { Skeleton, SkeletonData, Slot } from '../../art/lib/skeleton';
import type { Frames } from '../../art/lib/sources';
import { outputFolder } from './inventory';
import { write } from './render';
import { type DrawnFrame, drawFrame, load, sheetFrames, sourceNames } from './sources';

/** "lid" of the chest is "chest/lid" in the atlas; a name with a slash already tells its skeleton. */
const inAtlas = (skeleton: string, part: string): string =>
  part.includes('/') || part.endsWith('.png') ? part : `${skeleton}/${part}`;

export async function skeletonFrames(): Promise<DrawnFrame[]> {
  const plain: Frames = sourceNames('sheets').includes('animations')
    ? await sheetFrames({ name: 'animations' })
    : {};
  const frames = Object.entries(plain).map(([name, frame]) => drawFrame(name, frame));
  for (const name of sourceNames('skeletons')) {
    const { parts } = await load<Skeleton>('skeletons', name);
    for (const [part, { size, draw }] of Object.entries(parts)) {
      frames.push(drawFrame(inAtlas(name, part), { size, draw }));
    }
  }
  return frames;
}

export async function writeSkeleton(name: string): Promise<string[]> {
  const { parts: _, ...skeleton } = await load<Skeleton>('skeletons', name);
  const renamed = (slot: Slot): Slot => (slot.frame ? { ...slot, frame: inAtlas(name, slot.frame) } : slot);
  const animations = Object.entries(skeleton.animations).map(([animation, keys]) => {
    const slots = Object.entries(keys.slots ?? {}).map(([slot, { frame, ...others }]) => [
      slot,
      frame ? { ...others, frame: frame.map(([time, part]) => [time, part && inAtlas(name, part)]) } : others,
    ]);
    return [animation, keys.slots ? { ...keys, slots: Object.fromEntries(slots) } : keys];
  });
  const data: SkeletonData = {
    ...skeleton,
    slots: skeleton.slots.map(renamed),
    animations: Object.fromEntries(animations),
  };
  const path = `res/animations/json/${name}.json`;
  await write(`${outputFolder}/${path}`, JSON.stringify(data));
  return [path];
}
