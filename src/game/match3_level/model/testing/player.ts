// Plays moves and whole levels without a view: every fill counts as shown at once. Tests, the benchmark and
// the random player go through it; a check may look at the board after each step.

import { pieceTypes } from '../codes';
import type { Level } from '../level';
import type { Chain } from '../matches/chain';
import type { BoosterData, MatchOptions } from '../matches/options';
import type { Element } from '../objects/element';

/** Given the chains after a step that found some. */
export type Check = (level: Level, step: string, chains?: readonly Chain[]) => void;

const noCheck: Check = () => {};

/** Steps that find chains, each followed by a refill, until one finds none. Returns how many found some. */
export function playCascade(level: Level, options: MatchOptions, check = noCheck): number {
  let steps = 0;
  for (let next: MatchOptions | undefined = options; ; next = undefined) {
    const chains = level.processMatches(next);
    if (chains.length === 0) return steps;
    if (steps === 0 && !options.afterConveyer) level.setTrackingMoveChain(chains[0]);
    steps++;
    check(level, 'match', chains);
    level.handleHiddenItems();
    refill(level, check);
  }
}

function refill(level: Level, check: Check): void {
  level.fillHoles((moved) => {
    for (const element of moved) element.movesPath.length = 0;
  });
  check(level, 'refill');
}

/** The obstacles act, the move's record is closed, and what the mice set off makes a record of its own. */
function endMove(level: Level, steps: number, check: Check): void {
  const [, mouseMoves, newMice] = level.finishMove();
  level.endTrackingMove(steps);
  check(level, 'end of move');
  const moves = newMice.length > 0 ? [...mouseMoves, ...level.findMouseMovements(newMice)] : mouseMoves;
  if (moves.length === 0) return;
  refill(level, check);
  level.startTrackingMove({ afterMouse: true });
  playCascade(level, { afterMouse: true }, check);
  level.endTrackingMove();
}

/** A swap of two neighbours that the level lists as possible, with everything that follows from it. */
export function playSwap(level: Level, pair: readonly [Element, Element], check = noCheck): void {
  const [first, second] = pair;
  const hasCrystal = first.type === pieceTypes.crystal || second.type === pieceTypes.crystal;
  level.updateMoves();
  level.prepareForMatches();
  if (!hasCrystal && !(first.isSpecial() && second.isSpecial())) level.performSwap(pair);
  const options: MatchOptions = { swappedElements: pair };
  level.startTrackingMove(options);
  let steps = playCascade(level, options, check);
  if (!level.isCompleted() && level.updateElementsOnConveyers().length > 0) {
    check(level, 'conveyors');
    refill(level, check);
    steps += playCascade(level, { afterConveyer: true }, check);
  }
  endMove(level, steps, check);
}

export function playBooster(level: Level, boosterData: BoosterData, check = noCheck): void {
  level.prepareForMatches(true);
  const options: MatchOptions = { boosterData };
  level.startTrackingMove(options);
  endMove(level, playCascade(level, options, check), check);
}

/** Lists the possible swaps, reshuffling as often as needed. False when the level is lost for want of any. */
export function prepareNextMove(level: Level, check = noCheck): boolean {
  for (;;) {
    level.detectPossibleSwaps();
    if (level.hasPossibleSwaps()) return true;
    if (level.shuffle() === null) return false;
    check(level, 'reshuffle');
    level.startTrackingMove({ shuffled: true });
    playCascade(level, { shuffled: true }, check);
    level.endTrackingMove();
    if (level.isCompleted()) return true;
  }
}

/** The moves left become stars, then the special pieces fire one after another. */
export function playFinish(level: Level, check = noCheck): void {
  level.setFinished();
  while (level.moves > 0) {
    endMove(level, playCascade(level, { bonusTargets: level.prepareBonus() }, check), check);
  }
  while (level.getNotBlockedSpecials().length > 0) {
    endMove(level, playCascade(level, { checkSpecials: true }, check), check);
  }
}

/** Plays random possible swaps from the first to the last; true when the level is won. */
export function playLevel(level: Level, check = noCheck): boolean {
  level.setStarted();
  playCascade(level, {}, check);
  while (!level.isCompleted()) {
    if (level.moves <= 0 || !prepareNextMove(level, check)) {
      level.setFinished();
      return false;
    }
    if (level.isCompleted()) break;
    playSwap(level, level.possibleSwaps[Math.floor(level.random() * level.possibleSwaps.length)], check);
  }
  playFinish(level, check);
  return true;
}
