/** A network's prize draw, in the network's own words, until it ends. It sells nothing, but leads to the shop. */
import { Sprite } from '../../../../engine';
import { resources } from '../../../assets/resource_manager';
import { Button } from '../../../components/buttons/button';
import { ImageButton } from '../../../components/buttons/image_button';
import { ComponentHelper } from '../../../components/component_helper';
import { Label } from '../../../components/label';
import type { ResourceKey } from '../../../data/resources/files';
import { from } from '../../../layout/places';
import { positions } from '../../../layout/positions';
import type { RelayoutOptions } from '../../../layout/relayout';
import { dialogs } from '../../../platform/registry';
import { services } from '../../../platform/services/services';
import { openUrl } from '../../../transport/server/links';
import type { Looks } from '../../parts';
import { PosterDialog } from '../poster_dialog';

const { medium_large } = Label.sizes;

const settings = {
  normal: {
    poster: 'ok_game_friday_bg',
    close: positions.saleDialogCloseButton,
    words: 'text_horizontal',
    text: { at: from.top(0, -230), room: 500 },
    link: from.top(0, -396),
    timer: from.bottom(0, 378),
    button: { at: from.bottom(0, 256), size: Button.sizes.medium, width: 400 },
    buttonText: [0, 0],
    buttonIcon: 'hidden',
  },
  vertical: {
    poster: 'ok_game_friday_bg_vertical',
    close: positions.saleDialogCloseButton,
    words: 'text_vertical',
    text: { at: from.top(0, -560), room: 700 },
    link: from.top(0, -740),
    timer: from.bottom(0, 540),
    button: { at: from.bottom(0, 410), size: Button.sizes.big, width: 500 },
    buttonText: [40, 0],
    buttonIcon: from.left(0, 0),
  },
} as const satisfies Looks;

export class OkGameFridayDialog extends PosterDialog<typeof settings> {
  private readonly promotion = services.shop.promotions.current();
  private readonly text = new Label('', medium_large, Label.colors.dark);

  constructor() {
    super({ settings });
    if (this.promotion) void this.open();
    else this.runNextDialog();
  }

  protected override pictures(): readonly ResourceKey[] {
    return [...super.pictures(), 'ok_game_friday_text'];
  }

  protected build(): void {
    this.put(this.text, 'text');
    const link = new ImageButton(resources.path('ok_game_friday_text'));
    this.put(link, 'link').addClickEventListener(() => openUrl(this.promotion?.args?.url));
    ComponentHelper.addTimer({
      component: this,
      label: this.put(this.createText('', medium_large), 'timer'),
      getDurationCallback: () => this.promotion?.timeLeft(),
      removeCallback: () => this.closeDialog(),
    });
    this.addShopButton();
  }

  private addShopButton(): void {
    const button = this.put(new Button(' ').setColor(Button.colors.blue), 'button');
    button.addClickEventListener(() =>
      this.closeDialog(() => void dialogs.open('ShopDialog', 'ok_game_friday')),
    );
    this.put(new Label('Магазин', medium_large), 'buttonText', button);
    this.put(new Sprite('vertical_shop_icon.png'), 'buttonIcon', button).setAnchor(0.2, 0.5);
  }

  override updateView(options?: RelayoutOptions): void {
    this.text.setString(this.promotion?.args?.[this.currentSettings.words] ?? '');
    super.updateView(options);
  }
}
