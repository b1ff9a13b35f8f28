/**
 * Skeletons: the parts of all of them go into one atlas, the bones and movements of each into a
 * JSON file. Three pictures of the atlas serve as plain frames where no skeleton can be drawn.
 */
import type { Skeleton, SkeletonData, Slot } from '../../art/lib/skeleton';
import type { Frames, SizedFrame } from '../../art/lib/sources';
import { at } from '../../art/lib/svg';
import { outputFolder } from './inventory';
import { write } from './render';
import { type DrawnFrame, drawFrame, load, sheetFrames, sourceNames } from './sources';

/** "lid" of the chest is "chest/lid" in the atlas; a name with a slash already includes its skeleton. */
const inAtlas = (skeleton: string, part: string): string =>
  part.includes('/') || part.endsWith('.png') ? part : `${skeleton}/${part}`;

type AtlasPart = Required<Pick<SizedFrame, 'size' | 'draw'>>;

/** The parts of a skeleton by their names in the atlas, at their size there. */
export async function atlasParts(skeleton: string): Promise<Record<string, AtlasPart>> {
  const { parts } = await load<Skeleton>('skeletons', skeleton);
  return Object.fromEntries(
    Object.entries(parts).map(([part, { size, draw, scale = 1 }]): [string, AtlasPart] => {
      const [width, height] = [Math.ceil(size[0] * scale), Math.ceil(size[1] * scale)];
      return [inAtlas(skeleton, part), { size: [width, height], draw: () => at(0, 0, scale, draw()) }];
    }),
  );
}

export async function skeletonFrames(): Promise<DrawnFrame[]> {
  const plain: Frames = sourceNames('sheets').includes('animations')
    ? await sheetFrames({ name: 'animations' })
    : {};
  const parts = await Promise.all(sourceNames('skeletons').map(atlasParts));
  return Object.entries(Object.assign({}, plain, ...parts) as Frames).map(([name, frame]) =>
    drawFrame(name, frame),
  );
}

/** How much smaller a part is in the atlas than in its skeleton. */
async function storedScale(frame: string): Promise<number> {
  const [skeleton = '', part = ''] = frame.split('/');
  if (!sourceNames('skeletons').includes(skeleton)) return 1;
  const stored = (await load<Skeleton>('skeletons', skeleton)).parts[part];
  if (!stored) throw new Error(`The skeleton "${skeleton}" has no part "${part}"`);
  return stored.scale ?? 1;
}

export async function skeletonData(name: string): Promise<SkeletonData> {
  const { parts: _, ...skeleton } = await load<Skeleton>('skeletons', name);
  const animations = Object.entries(skeleton.animations).map(([animation, keys]) => {
    const slots = Object.entries(keys.slots ?? {}).map(([slot, { frame, ...others }]) => [
      slot,
      frame ? { ...others, frame: frame.map(([time, part]) => [time, part && inAtlas(name, part)]) } : others,
    ]);
    return [animation, keys.slots ? { ...keys, slots: Object.fromEntries(slots) } : keys];
  });

  /** Everything a slot shows was scaled down equally, so the slot scales it back up. */
  const enlarged = async (slot: Slot): Promise<Slot> => {
    const keyed = Object.values(skeleton.animations).flatMap(({ slots }) => slots?.[slot.name]?.frame ?? []);
    const shown = [slot.frame, ...keyed.map(([, part]) => part)].filter((part) => typeof part === 'string');
    const scales = new Set(await Promise.all(shown.map((part) => storedScale(inAtlas(name, part)))));
    if (scales.size > 1) throw new Error(`${name}: the pictures of slot "${slot.name}" differ in scale`);
    const [scale = 1] = scales;
    return {
      ...slot,
      ...(slot.frame && { frame: inAtlas(name, slot.frame) }),
      ...(scale !== 1 && { scaleX: (slot.scaleX ?? 1) / scale, scaleY: (slot.scaleY ?? 1) / scale }),
    };
  };
  return {
    ...skeleton,
    slots: await Promise.all(skeleton.slots.map(enlarged)),
    animations: Object.fromEntries(animations),
  };
}

export async function writeSkeleton(name: string): Promise<string[]> {
  const path = `res/animations/json/${name}.json`;
  await write(`${outputFolder}/${path}`, JSON.stringify(await skeletonData(name)));
  return [path];
}
