// Finds every chain of one cascade step. The phases run in a fixed order, each adding its chains to one
// list, which processing and the board view then walk in the same order. In sandbox mode the same chains are
// found and nothing on the level changes: the reshuffle asks that way whether a board holds a ready match.

import type { Level } from '../level';
import type { Chain } from './chain';
import { addCombinationChain } from './combinations';
import { Detection } from './detection';
import { feedBosses, hitWalls, hitWheels, takeGifts } from './features';
import type { MatchOptions } from './options';
import { findRuns, mergeCrossingRuns } from './runs';
import { spreadSand } from './sand';
import { addBonusChains, addBoosterChain, addForcedSpecial, fireSpecials, takeColorOfSwap } from './specials';
import { moveSpideys } from './spideys';

const noOptions: MatchOptions = {};

export function detectMatches(level: Level, options: MatchOptions = noOptions): Chain[] {
  const detection = new Detection(level, options);
  if (options.checkSpecials) addForcedSpecial(detection);
  if (options.bonusTargets) addBonusChains(detection, options.bonusTargets);
  if (options.boosterData) addBoosterChain(detection, options.boosterData);
  if (detection.isBoosterInteraction) addCombinationChain(detection);
  else takeColorOfSwap(detection);
  findRuns(detection);
  mergeCrossingRuns(detection);
  fireSpecials(detection);
  takeGifts(detection);
  hitWheels(detection);
  feedBosses(detection);
  spreadSand(detection);
  if (!detection.sandbox) moveSpideys(detection);
  hitWalls(detection);
  return detection.chains;
}
