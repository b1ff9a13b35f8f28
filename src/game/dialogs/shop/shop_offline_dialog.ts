/** The store can't be reached. The shop screen decides what retrying does, and what happens otherwise. */
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { isNetworkReachable } from '../../transport/server/request_client';
import { Dialog } from '../dialog';

/** s; no connection recovers faster than this */
const pause = 1;

export class ShopOfflineDialog extends Dialog {
  private readonly button: Button;

  constructor(
    private readonly confirmCallback: () => void = () => {},
    private readonly cancelCallback: () => void = () => {},
  ) {
    super();
    this.createMainBox(Dialog.sizes.small);
    this.addCaption(t('shop_offline.title'));
    this.addCloseButton();
    this.put(this.createText(t('shop_offline.text')), [0, 60]);
    this.button = this.put(new Button(t('shop_offline.try_again')).setName('try_again'), [0, -140]);
    this.button.addClickEventListener(() => this.buttonEvent());
    this.displayDialog();
  }

  buttonEvent(): void {
    this.button.disable();
    if (isNetworkReachable()) this.closeDialog(this.confirmCallback);
    else this.scheduleOnce(() => this.button.enable(), pause);
  }

  override onClose(): void {
    this.cancelCallback();
  }
}
