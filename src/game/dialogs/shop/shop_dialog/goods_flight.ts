/**
 * Purchases other than coins appear large next to their card, and then fly away to where the player keeps them. The
 * positions are recorded beforehand, since the card may be gone by then.
 */
import {
  call,
  director,
  easeIn,
  easeOut,
  fadeIn,
  fadeOut,
  moveTo,
  type Node,
  type Point,
  point,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { positions } from '../../../layout/positions';

interface Good {
  readonly name: string;
  /** All in screen coordinates. */
  readonly middle: Point;
  readonly width: number;
}

export interface AnimationInfo {
  readonly center: Point;
  readonly parts: readonly Good[];
}

const flyingZ = 999;
/** s */
const times = { step: 0.1, gather: 0.3, rest: 0.8, leave: 0.3 } as const;

/** The number of boosters isn't a separate part. */
export function getAnimationInfo(goods: Node): AnimationInfo {
  const parts = goods.children
    .filter(({ name }) => name !== '')
    .map((part) => {
      const [left, right] = [0, part.width].map((x) => part.toScreen({ x, y: part.height / 2 }));
      const { x, y } = part.toScreen(point(part.width / 2, part.height / 2));
      return { name: part.name, middle: point(x, y), width: (right?.x ?? x) - (left?.x ?? x) };
    });
  return { center: goods.toScreen({ x: 0, y: 0 }), parts };
}

const bigPicture = (name: string): Sprite =>
  new Sprite(name === 'lives' ? 'lives_unlimited_big.png' : `boost_${name}_big.png`);

/** Resolves when the last part has left. */
export async function animateFillment({ center, parts }: AnimationInfo): Promise<void> {
  const { scene } = director;
  if (!scene || parts.length === 0) return;
  const { sounds } = AudioManager;
  const corner = positions.screenTopLeft();
  await Promise.all(
    parts.map(({ name, middle, width }, index) => {
      const picture = bigPicture(name);
      picture.scale = width / (picture.width || 1);
      picture.position = scene.fromScreen(middle);
      picture.opacity = 0;
      scene.addChild(picture, flyingZ);
      const { x, y } = positions.shopDialogFillment(scene.fromScreen(center), index, parts.length);
      return picture.run(
        sequence(
          wait(times.step * index),
          call(() => audioManager.playSound(sounds.neutralDialog)),
          together(moveTo(times.gather, x, y), scaleTo(times.gather, 1), fadeIn(times.gather)).ease(
            easeOut(3),
          ),
          wait(times.rest),
          call(() => audioManager.playSound(sounds.dialogClosed)),
          together(
            moveTo(times.leave, corner.x, corner.y),
            scaleTo(times.leave, 0.5),
            fadeOut(times.leave).ease(easeIn(3)),
          ),
          removeSelf(),
        ),
      );
    }),
  );
}
