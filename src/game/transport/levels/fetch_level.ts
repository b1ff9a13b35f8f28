/** Levels are loaded by destination, so the level the player wants may still have to be fetched. */
import { events, log, persistently } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import type { LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { dialogs } from '../../platform/registry';
import { restartGame } from '../../platform/restart_game';
import { services } from '../../platform/services/services';

/**
 * Resolves to whether the level's record is available. The player waits, and is notified of a lost connection, or can
 * load the game again if the server no longer has the levels of this release.
 */
export async function fetchLevel(id: LevelId): Promise<boolean> {
  if (LevelLogic.getLevelData(id)) return true;
  services.requestLoader.showWithDelay();
  try {
    await persistently(() => LevelLogic.fetchLevelData(id));
  } catch (error) {
    log.warn(`Level ${id} can't be fetched`, error);
    if (await doesServerAnswer()) {
      dialogs.open('InternetRequiredDialog', LevelLogic.episodeByLevel(id), restartGame);
    } else events.raise(GameEvents.connectionLost);
  } finally {
    services.requestLoader.hide();
  }
  return LevelLogic.getLevelData(id) !== undefined;
}

/** A failed import doesn't say why, so this asks for the game's own code: any answer will do, but none from a cache. */
async function doesServerAnswer(): Promise<boolean> {
  try {
    const { status } = await fetch(import.meta.url, { method: 'HEAD', cache: 'no-store' });
    return status < 500;
  } catch {
    return false;
  }
}
