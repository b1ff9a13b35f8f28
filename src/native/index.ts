/** The browser's stand-in for the phone's native part: everything that `native` of the game's bridge calls. */
import { setHttp } from '../engine';
import { t } from '../game/platform/i18n';
import { type NativePart, provideNativePart } from '../game/platform/native_bridge';
import { developerTools } from '../game/platform/registry';
import { AppMetrica, Facebook, Firebase } from './analytics';
import { AppLovinMediator } from './app_lovin_mediator';
import { cardTexts, showCard } from './card';
import { files } from './files';
import { InAppPurchases } from './in_app_purchases';
import { NotificationScheduler } from './notification_scheduler';
import { RemoteConfig } from './remote_config';
import { answerLocally } from './server';

const nativePart: NativePart = {
  InAppPurchases,
  AppLovinMediator,
  NotificationScheduler,
  RemoteConfig,
  AppMetrica,
  Firebase,
  Facebook,
  DebugRunner: { run: () => void developerTools.fetch() },
  files,
  openUrl: (address) => void window.open(address, '_blank', 'noopener'),
  // A page can't close itself; the card says that the game has ended.
  exit: () =>
    void showCard({
      title: 'Tidewend',
      text: cardTexts().farewell,
      buttons: [{ label: t('match3.play'), primary: true }],
    }).then(() => location.reload()),
  restart: () => location.reload(),
};

export function startNativePart(): void {
  provideNativePart(nativePart);
  setHttp(answerLocally);
}
