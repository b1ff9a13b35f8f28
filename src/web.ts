/** The web builds: a host page has put the player and its own name on `window` before it loads this file. */
import { openGame } from './front_door';

void openGame('web');
