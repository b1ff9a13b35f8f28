/** The web builds: a host page has put the player and its own name on `window` before it loads this file. */
import { openGame } from './front_door';
import { pageAnalytics } from './game/integration/analytics/page_analytics';
import { socialNetwork } from './game/integration/friends/social_network';
import { provideHostCallbacks } from './game/integration/host_callbacks';
import { requestManager } from './game/integration/requests/requests';
import { standIns } from './game/platform/services/services';

provideHostCallbacks();

const absent = standIns();
void openGame('web', {
  advertising: absent.advertising,
  analytics: pageAnalytics(),
  androidAnalytics: absent.androidAnalytics,
  notifications: absent.notifications,
  requests: requestManager,
  socialNetwork,
});
