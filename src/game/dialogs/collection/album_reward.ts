/**
 * How far an episode's collection is from its next reward: "5/6 → gift". When the reward is due, the gift moves aside
 * and makes room for a button.
 */
import { backOut, fadeOut, moveTo, Node, removeSelf, Sprite, scaleTo, sequence, wait } from '../../../engine';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { LAYOUT_HORIZONTAL, UIHelper } from '../../layout/ui_helper';
import type { EpisodeId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { moveDuration } from './looks';

const size = { width: 500, height: 100 } as const;
const gap = 20;

export class AlbumReward extends Node {
  private readonly gift = new Sprite('collection_gift.png');
  private readonly progress: readonly Node[];
  private button: Button | undefined;

  constructor(
    private readonly episode: EpisodeId,
    /** The items needed for the reward. */
    target: number,
    private readonly collect: () => void,
  ) {
    super();
    this.setAnchor(0.5, 0.5);
    this.contentSize = size;
    this.cascadeOpacity = true;
    const player = getCurrentPlayer();
    const count = Math.min(target, player.collectionUnlockedCount(episode));
    this.progress = [
      new Label(`${count}/${target}`, Label.sizes.medium_large, Label.colors.dark),
      new Sprite('collection_arrow.png'),
    ];
    const parts = [...this.progress, this.gift];
    UIHelper.positionEquallyOnNode(this, LAYOUT_HORIZONTAL, parts);
    for (const part of parts) this.addChild(part);
  }

  /** Shows the button if the reward is due. */
  animateRewardNode(buttonSize: ButtonSize): void {
    if (this.button || !getCurrentPlayer().collectionRewardAvailable(this.episode)) return;
    const button = new Button(t('common.collect')).setSize(buttonSize).setName('collect');
    button.addClickEventListener(this.collect);
    this.button = button;
    this.addChild(button);
    button.scale = 0;
    const { giftX, buttonX } = this.places(button);
    const { height } = this;
    button.setPosition(buttonX, height / 2);
    const [delay, length] = [2 * moveDuration, 1.5 * moveDuration];
    for (const part of this.progress) part.run(sequence(wait(delay), fadeOut(moveDuration), removeSelf()));
    this.gift.run(sequence(wait(delay), moveTo(length, giftX, height / 2).ease(backOut())));
    button.run(sequence(wait(delay), scaleTo(length, 1).ease(backOut())));
  }

  /** Side by side in the middle. */
  private places({ width }: Node): { giftX: number; buttonX: number } {
    const left = (this.width - this.gift.width - gap - width) / 2;
    return { giftX: left + this.gift.width / 2, buttonX: left + this.gift.width + gap + width / 2 };
  }

  /** After a relayout everything is at its target. */
  updateView(buttonSize: ButtonSize): void {
    const { button, gift } = this;
    if (!button) return;
    button.setSize(buttonSize);
    const { giftX, buttonX } = this.places(button);
    for (const node of [button, gift, ...this.progress]) node.stopAllActions();
    for (const part of this.progress) part.removeFromParent();
    gift.x = giftX;
    button.x = buttonX;
    button.scale = 1;
  }
}
