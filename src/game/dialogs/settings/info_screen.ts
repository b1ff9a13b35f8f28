/** Links to support and to the game's legal documents. */
import { Node } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { Config } from '../../config/config';
import { type Place, putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { hostPage } from '../../platform/host_page';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { openUrl } from '../../transport/server/links';

/**
 * Each name is part of two keys: `privacy` leads to `privacyUrl` in Config and to `doc_privacy`
 * among the resources, so a new document needs both.
 */
type DocumentName = 'privacy' | 'terms';

/** The developer's own page, or on most networks the copy on the game's server. */
function openDocument(name: DocumentName): void {
  // Native builds and Facebook take the full address from Config and return here; the server's
  // copy is for the rest.
  if (Integration.isNative || Integration.isPlatform('facebook')) {
    openUrl(Config[`${name}Url`]);
    return;
  }
  // Outside development the copy lies under `game_client/`, so that folder goes before the
  // resource's path.
  const { callback_location: server = '', development } = hostPage();
  const folder = development ? '' : 'game_client/';
  openUrl(`${server}/${folder}${resources.path(`doc_${name}`)}`);
}

/**
 * Each is a button's name and also the last part of its text key, as in
 * `settings_dialog.privacy_policy`.
 */
type Link = 'support_service' | 'privacy_policy' | 'terms_and_conditions';

export class InfoScreen extends Node {
  constructor() {
    super();
    // Support has one address for every platform, so it doesn't go through `openDocument`.
    this.addButton('support_service', positions.settingsDialogSupportButton, () =>
      openUrl(Config.supportUrl),
    );
    this.addButton('privacy_policy', positions.settingsDialogPolicyButton, () => openDocument('privacy'));
    this.addButton('terms_and_conditions', positions.settingsDialogTermsButton, () => openDocument('terms'));
  }

  /**
   * The width is worked out once, when the button is made, while the place is handed on to `putOn`
   * as it came.
   */
  private addButton(name: Link, place: Place, open: () => void): void {
    const button = new Button(t(`settings_dialog.${name}`))
      .setSize(Button.sizes.big)
      .setFontSize(Label.sizes.medium)
      .setWidth(positions.settingsDialogInfoScreenButtonWidth())
      .setName(name)
      .addClickEventListener(open);
    putOn(this, button, place);
  }
}
