/** The native build: the game with a stand-in for the phone's own part, so that it plays in any browser. */
import { openGame } from './front_door';
import { Advertising } from './game/integration/advertising/advertising';
import { standIns } from './game/platform/services/services';
import { startNativePart } from './native';
import { watchDevice } from './native/device';

startNativePart();

const absent = standIns();
const opened = openGame('native', {
  advertising: new Advertising(),
  analytics: absent.analytics,
  androidAnalytics: absent.androidAnalytics,
  notifications: absent.notifications,
  requests: absent.requests,
  socialNetwork: absent.socialNetwork,
});
// After the engine's own listener, which reads the window's size.
void opened.then(watchDevice);
