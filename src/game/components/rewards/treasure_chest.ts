/** The treasure chest, which hops when it is touched until it has been opened. */
import { Node } from '../../../engine';
import { SpineAnimation } from './spine_animation';

export class TreasureChest extends Node {
  isOpened = false;
  readonly chest = SpineAnimation.create('chest');

  constructor() {
    super();
    this.setAnchor(0.5, 0.5);
    this.contentSize = this.chest.contentSize;
    this.addChild(this.chest);
    this.onTouch({
      began: (touch) => !this.isOpened && this.containsScreenPoint(touch),
      ended: () => {
        if (!this.isOpened) this.chest.play('ready');
      },
    });
  }

  /** The callback is called when the lid is up. */
  open(opened: () => void): void {
    this.isOpened = true;
    this.chest.onComplete = opened;
    this.chest.play('opening');
  }
}
