/** Levels are loaded by destination, so the level the player wants may still have to be fetched. */
import { events, log } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import type { LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { services } from '../../platform/services/services';

/** Resolves to whether the level's record is available. The player waits, and is notified of a lost connection. */
export async function fetchLevel(id: LevelId): Promise<boolean> {
  if (LevelLogic.getLevelData(id)) return true;
  services.requestLoader.showWithDelay();
  try {
    await LevelLogic.fetchLevelData(id);
  } catch (error) {
    log.warn(`Level ${id} can't be fetched`, error);
    events.raise(GameEvents.connectionLost);
  } finally {
    services.requestLoader.hide();
  }
  return LevelLogic.getLevelData(id) !== undefined;
}
