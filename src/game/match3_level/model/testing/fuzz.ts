// A player of random legal moves on boards made at random, who tries to break the rules of a level. After
// each step the board is held against `invariants`; what goes wrong is reported with the seed of its game,
// and the same seed plays the same game again.

import type { IngameBooster } from '../constants';
import { Level } from '../level';
import type { Element } from '../objects/element';
import { pick, seededRandom } from '../random';
import { GoalLedger } from './goal_ledger';
import { checkBoard, checkFilled, checkSandbox } from './invariants';
import { type Check, playBooster, playCascade, playFinish, playSwap, prepareNextMove } from './player';
import { randomRecord } from './random_record';

/** More than any sound game needs. */
const mostSteps = 20_000;
const boosters: readonly IngameBooster[] = ['hammer', 'balloon', 'crossed_arrows', 'crystal', 'advertising'];
const startupBoosters = [[], [], ['arrows'], ['balloon', 'crystal'], ['arrows', 'balloon', 'crystal']];

export interface FuzzResult {
  moves: number;
  steps: number;
  isWon: boolean;
}

/** Plays one game from the first move to its win or loss. */
export function fuzzGame(seed: number): FuzzResult {
  const random = seededRandom(seed ^ 0x5bd1e995);
  const level = new Level(
    {
      data: randomRecord(seed),
      startupBoosters: pick(random, startupBoosters),
      randomStartupBooster: random() < 0.2 ? 'advertising_arrows' : undefined,
    },
    random,
  );
  let moves = 0;
  let steps = 0;
  const trail: string[] = [];
  const ledger = new GoalLedger(level);
  const check: Check = (_, step, chains) => {
    trail.push(step);
    if (++steps > mostSteps) throw new Error('the game never ends');
    checkBoard(level);
    if (step === 'refill') {
      checkFilled(level);
      checkSandbox(level);
    }
    if (chains !== undefined) ledger.audit(chains);
    ledger.read();
  };

  try {
    level.generateInitialElements();
    check(level, 'start');
    level.setStarted();
    playCascade(level, {}, check);
    while (!level.isCompleted()) {
      if (isOutOfMoves(level) && !topUp(level)) break;
      if (!prepareNextMove(level, check)) break;
      if (level.isCompleted()) break;
      moves++;
      trail.push(`move ${moves}`);
      playRandomMove(level, check);
    }
    const isWon = level.isCompleted();
    if (isWon) playFinish(level, check);
    return { moves, steps, isWon };
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    throw new Error(`Seed ${seed}, ${trail.slice(-6).join(', ')}: ${message}`, { cause: error });
  }
}

function isOutOfMoves(level: Level): boolean {
  return level.moves <= 0 || level.alarmClocks().some((clock) => (clock.alarmClockMoves ?? 1) <= 0);
}

/** Half of the lost games are continued once, as a player would who buys more moves. */
function topUp(level: Level): boolean {
  if (level.movesIncrementTimes > 0 || level.random() < 0.5) return false;
  if (level.moves <= 0) level.incrementMoves();
  if (isOutOfMoves(level)) level.incrementAlarmClockMoves();
  return true;
}

function playRandomMove(level: Level, check: Check): void {
  const choice = level.random();
  if (choice < 0.1) {
    const booster = pick(level.random, boosters);
    const cells = level.allElements();
    const { column, row } = pick(level.random, cells);
    level.boosterOn(booster);
    const isAvailable = level.boosterAvailableFor(column, row);
    level.boosterOff();
    if (isAvailable) {
      playBooster(level, { booster, column, row }, check);
      return;
    }
  }
  const merge = choice < 0.3 ? findMerge(level) : null;
  const [first, second] = merge ?? pick(level.random, level.possibleSwaps);
  playSwap(level, level.random() < 0.5 ? [first, second] : [second, first], check);
}

/** Two special pieces that may be merged although the list of swaps, which minds walls, leaves them out. */
function findMerge(level: Level): [Element, Element] | null {
  for (const one of level.allElements()) {
    if (!one.isSpecial() || !one.isAvailableForEventProcess()) continue;
    for (const other of level.neighboursByCell(one.column, one.row)) {
      if (other.isSpecial() && other.isAvailableForEventProcess()) return [one, other];
    }
  }
  return null;
}
