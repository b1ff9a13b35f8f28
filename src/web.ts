/** The web builds: the host page has put the player and its own name on `window` before loading this file. */
import { openGame } from './front_door';
import { gameAnalytics } from './game/integration/analytics/game_analytics';
import { pageAnalytics } from './game/integration/analytics/page_analytics';
import { socialNetwork } from './game/integration/friends/social_network';
import { provideHostCallbacks } from './game/integration/host_callbacks';
import { requestManager } from './game/integration/requests/requests';
import { noAndroidAnalytics } from './game/platform/services/android_analytics';

provideHostCallbacks();

void openGame('web', {
  analytics: pageAnalytics,
  // With the setting `debug`, lives gained are logged as on a phone. Nothing is sent.
  androidAnalytics: { ...noAndroidAnalytics(), logLives: gameAnalytics.logLives },
  requests: requestManager,
  socialNetwork,
});
