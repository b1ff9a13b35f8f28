/** A word of praise after a big cascade, never the same twice in a row. */
import { fadeOut, moveBy, random, removeSelf, Sprite, scaleTo, sequence } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

const { sounds } = AudioManager;

const great = {
  texts: ['text_amazing.png', 'text_great.png', 'text_wow.png'],
  sound: sounds.awesome,
} as const;
const incredible = {
  texts: ['text_did_you_see.png', 'text_excellent.png', 'text_impossible.png'],
  sound: sounds.superAwesome,
} as const;

const isBetween = (count: number, first: number, last: number) => count >= first && count <= last;

/** What a cascade earns for its steps and the pieces it removed. */
export function praiseFor(steps: number, pieces: number): typeof great | typeof incredible | undefined {
  if (steps < 3 && pieces < 15) return undefined;
  return isBetween(pieces, 15, 24) || isBetween(steps, 3, 5) ? great : incredible;
}

export class Praise {
  /** The frame shown last. */
  lastText = '';

  constructor(private readonly view: Match3ElementsLayer) {}

  animate(steps: number, pieces: number): void {
    const praise = praiseFor(steps, pieces);
    if (!praise) return;
    this.lastText = random.pick(praise.texts.filter((text) => text !== this.lastText));
    audioManager.playSound(praise.sound);
    const { scale, grow, easing, rise, fade } = motions.praise;
    const text = new Sprite(this.lastText);
    text.position = this.view.middle;
    text.scale = scale;
    text.run(
      sequence(
        scaleTo(grow, 1).ease(easing),
        moveBy(rise.duration, 0, rise.height),
        fadeOut(fade),
        removeSelf(),
      ),
    );
    this.view.praiseLayer.addChild(text);
  }
}
