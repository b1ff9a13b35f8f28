/** The marks under selected pieces. They appear shrinking and leave growing. */
import { fadeIn, fadeOut, removeSelf, Sprite, scaleTo, sequence, together } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';
import { zOrders } from '../view_nodes';

const { duration, scale } = motions.selection;

export class Selection {
  private marks: Sprite[] = [];

  constructor(private readonly view: Match3ElementsLayer) {}

  select(element: Element): void {
    audioManager.playSound(AudioManager.sounds.elementSelect);
    this.remove();
    const mark = new Sprite('selected.png');
    mark.position = this.view.positionForElement(element);
    mark.opacity = 0;
    mark.scale = scale;
    mark.run(together(fadeIn(duration), scaleTo(duration, 1)));
    this.view.elementsLayer.addChild(mark, zOrders.below);
    this.marks.push(mark);
  }

  remove(): void {
    for (const mark of this.marks) {
      mark.stopAllActions();
      mark.run(sequence(together(fadeOut(duration), scaleTo(duration, scale)), removeSelf()));
    }
    this.forget();
  }

  forget(): void {
    this.marks = [];
  }
}
