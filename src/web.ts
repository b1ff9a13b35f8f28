/** The web builds: a host page has put the player and its own name on `window` before it loads this file. */
import { openGame } from './front_door';
import { tellPageAnalytics } from './game/platform/page_analytics';
import { provideServices } from './game/services';

provideServices({
  logTiming: (category, variable, time, label) =>
    tellPageAnalytics('send', 'timing', category, variable, time, label),
});
void openGame('web');
