// Does what the guide of a level asks for: the swaps and booster hits of its script, in order. A level whose first
// moves are given is played and measured from there on.

import type { CellName } from '../../../data/tutorials/scripts';
import { TutorialSettings } from '../../../data/tutorials/scripts';
import type { IngameBooster } from '../../model/constants';
import type { Level } from '../../model/level';
import type { LevelId } from '../../model/record';
import type { Outcome, Turn } from '../turn';

/** Throws when a step can't be done. `beforeStep` hears of each step that changes the board. */
export async function playGuidedStart(
  id: LevelId,
  level: Level,
  turn: Turn,
  beforeStep: (index: number) => void = () => {},
): Promise<Outcome> {
  const script = TutorialSettings.match3[String(id)];
  let outcome: Outcome = 'ready';
  let booster: IngameBooster | undefined;
  for (const [index, step] of (script ? TutorialSettings[script] : []).entries()) {
    booster = step.booster ?? booster;
    const { coords = [] } = step;
    if (coords.length === 0) continue;
    if (outcome !== 'ready') throw new Error(`Level ${id} is over before step ${index} of its guide`);
    beforeStep(index);
    outcome = await (booster && coords.length === 1
      ? hit(level, turn, booster, coords[0])
      : swap(level, turn, coords));
  }
  return outcome;
}

const cellOf = (name: CellName) => name.split('_').map(Number) as [column: number, row: number];

function swap(level: Level, turn: Turn, coords: readonly CellName[]): Promise<Outcome> {
  const pair = coords.map((name) => level.elementByPosition(...cellOf(name)));
  const isPossible = level.possibleSwaps.some((possible) => possible.every((piece) => pair.includes(piece)));
  const [one, other] = pair;
  if (!isPossible || !one || !other) throw new Error(`The guide asks for the swap ${coords.join(' ')}`);
  return turn.swap([one, other]);
}

function hit(level: Level, turn: Turn, booster: IngameBooster, cell: CellName): Promise<Outcome> {
  const [column, row] = cellOf(cell);
  level.boosterOn(booster);
  const isAvailable = level.isBoosterAvailable(booster) && level.boosterAvailableFor(column, row);
  level.boosterOff();
  if (!isAvailable) throw new Error(`The guide asks for the ${booster} on ${cell}`);
  return turn.useBooster({ booster, column, row });
}
