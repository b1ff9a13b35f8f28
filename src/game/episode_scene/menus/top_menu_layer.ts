/** The bar along the upper edge of the map: coins, lives and the settings. */
import { events, Layer, Node, Sprite } from '../../../engine';
import { ImageButton } from '../../components/buttons/image_button';
import { Label } from '../../components/label';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { dialogs } from '../../platform/registry';
import { shortTimeFormat } from '../../platform/time';

/** Its origin is the middle of the screen's upper edge. */
export class TopMenuLayer extends Layer {
  private readonly menu = new Node();
  private readonly livesLabel = new Label();
  private readonly livesTimer = new Label();

  constructor() {
    super();
    this.menu.setAnchor(0.5, 1);
    this.addChild(this.menu);
    this.schedule(() => this.showLives(), 0.5);
  }

  override onEnter(): void {
    super.onEnter();
    for (const news of [GameEvents.livesUpdated, GameEvents.moneyUpdated]) {
      events.on(news, () => this.updateView(), this);
    }
  }

  override onExit(): void {
    events.offAll(this);
    super.onExit();
  }

  updateView(): void {
    const { menu } = this;
    const prefix = positions.isVerticalOrientation() ? 'vertical_' : '';
    menu.removeAllChildren();
    menu.contentSize = positions.topMenuSize();
    const money = putOn(menu, new Sprite(`${prefix}header_money.png`), positions.topMenuMoney);
    const lives = putOn(menu, new Sprite(`${prefix}header_lives.png`), positions.topMenuLives);
    putOn(money, new Label(getCurrentPlayer().money), positions.topMenuMoneyValue);
    putOn(lives, this.livesLabel, positions.topMenuLivesLabel);
    putOn(lives, this.livesTimer, positions.topMenuLivesValue);
    this.showLives();
    const settings = new ImageButton(`${prefix}settings.png`);
    settings.addClickEventListener(() => dialogs.open('SettingsDialog'));
    putOn(menu, settings, positions.topMenuSettingsButton);
  }

  private showLives(): void {
    const player = getCurrentPlayer();
    const time = player.hasUnlimitedLives()
      ? player.timeToFinishUnlimitedLives()
      : player.timeToLivesRestore();
    this.livesLabel.setString(player.restorableLivesString());
    this.livesTimer.setString(shortTimeFormat(Math.floor(time / 1000)) || t('common.max_lives'));
  }
}
