import { Level } from '../match3_level/model/level';
import type { LevelId } from './ids';
import { LevelLogic } from './level_logic';
import { getCurrentPlayer } from './player/current_player';

/**
 * The startup boosters to start a level with: those selected in the start dialog, in the order of selection, if the
 * level allows them and the player has them.
 */
export function checkSelectedStartupBoosters(levelId: LevelId): string[] {
  const allowed = LevelLogic.getLevelData(levelId)?.startup_boosters;
  return Object.entries(Level.selectedStartupBoosters)
    .filter(
      ([name, selected]) => selected && allowed?.[name] && getCurrentPlayer().startupBoostersAmount(name) > 0,
    )
    .map(([name]) => name);
}
