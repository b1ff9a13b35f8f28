/**
 * No life is left: the player waits for the next one or buys all five for coins. A stand-in until the shop opens: the
 * real one knows more ways, and takes over this file and the class's name.
 */
import { Sprite } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { Button } from '../../components/buttons/button';
import { ComponentHelper } from '../../components/component_helper';
import { Label } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import { GameEvents } from '../../events/game_events';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';
import { t } from '../../platform/i18n';
import { shortTimeFormat } from '../../platform/time';
import { buyForCoins } from '../../transport/buy';
import { Dialog } from '../dialog';

export class MoreLivesDialog extends Dialog {
  private readonly player = getCurrentPlayer();

  constructor() {
    super({ sound: AudioManager.sounds.negativeDialog });
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('more_lives.title'));
    this.addCloseButton();
    this.put(new Sprite('life_lost.png'), [-280, -15]);
    const time = this.put(new Label('', Label.sizes.large, Label.colors.dark), [130, 50]);
    const button = this.put(new Button().setName('buy'), [130, -80]);
    const price = Player.prices.fiveLives;
    button.setComplexLabel([new Label(t('more_lives.instant_refill')), new PriceInCoins(price)]);
    button.addClickEventListener(() => this.buy(price));
    ComponentHelper.addTimer({
      component: this,
      label: time,
      timeFormatter: shortTimeFormat,
      getDurationCallback: () => (this.player.restorableLives() > 0 ? 0 : this.player.timeToLivesRestore()),
      removeCallback: () => this.finish(),
    });
    this.addCustomListener(GameEvents.buyLives, () => this.finish());
    this.displayDialog();
  }

  private buy(price: number): void {
    void buyForCoins(this, () =>
      this.player.hasMaxLives() ? undefined : { eventName: GameEvents.buyLives, price, data: {} },
    );
  }

  private finish(): void {
    this.closeDialog(() => this.onClose());
  }

  override onClose(): void {
    this.runNextDialog();
  }
}
