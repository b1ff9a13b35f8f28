/** The player has been everywhere: news about upcoming places is in the game's group. */
import { Sprite } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { Config } from '../../config/config';
import { from } from '../../layout/places';
import { positions } from '../../layout/positions';
import { t } from '../../platform/i18n';
import { openUrl } from '../../transport/server/links';
import { Dialog } from '../dialog';
import type { Looks } from '../parts';

const settings = {
  normal: {
    box: 'small',
    text: positions.episodesFinishedText,
    group: positions.episodesFinishedButton,
    cat: positions.episodesFinishedMeme,
  },
  vertical: { box: 'small', text: [0, 30], group: from.bottom(0, 110), cat: 'hidden' },
} as const satisfies Looks;

export class EpisodesFinishedDialog extends Dialog<typeof settings> {
  constructor() {
    super({ settings });
    const address = Config.officialGroupUrl;
    if (!address) {
      this.runNextDialog();
      return;
    }
    this.createMainBox();
    this.addCloseButton();
    this.put(this.createText(t('episodes_finished.text')), 'text');
    const button = this.put(new Button(t('episodes_finished.button')), 'group');
    button.addClickEventListener(() => openUrl(address));
    this.put(new Sprite('cat_and_star.png'), 'cat');
    this.displayDialog();
  }

  override onClose(): void {
    this.runNextDialog();
  }
}
