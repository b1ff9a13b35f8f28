/** The native build: the game with a stand-in for the phone's native part, so that it runs in any browser. */
import { openGame } from './front_door';
import { Advertising } from './game/integration/advertising/advertising';
import { gameAnalytics } from './game/integration/analytics/game_analytics';
import { phoneAnalytics } from './game/integration/analytics/phone_analytics';
import { notificationScheduler } from './game/integration/notifications/notification_scheduler';
import { startNativePart } from './native';
import { watchDevice } from './native/device';

startNativePart();

const opened = openGame('native', {
  advertising: new Advertising(),
  analytics: phoneAnalytics,
  androidAnalytics: gameAnalytics,
  notifications: notificationScheduler,
});
// After the engine's own listener, which reads the window's size.
void opened.then(watchDevice);
