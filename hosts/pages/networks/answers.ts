/**
 * How the network answers what the game asks of it about players: `?network=late` in the page's address lets each answer
 * take its time, `?network=failing` has every question refused.
 */
import { timers } from '../../../src/engine';

const mood = new URLSearchParams(window.location.search).get('network');

export const isFailing = mood === 'failing';

/** ms; the later questions of a start are asked while the first still waits */
const lateness = 3000;

export const answer = (give: () => void): void => void timers.after(mood === 'late' ? lateness : 0, give);
