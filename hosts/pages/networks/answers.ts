/**
 * How the network responds to the game's requests about players: `?network=late` in the page's URL delays each
 * response, `?network=failing` refuses every request.
 */
import { timers } from '../../../src/engine';

const mood = new URLSearchParams(window.location.search).get('network');

export const isFailing = mood === 'failing';

/** ms; long enough for the later requests of a start to be sent while the first is still waiting */
const lateness = 3000;

export const answer = (give: () => void): void => void timers.after(mood === 'late' ? lateness : 0, give);
