/** What the rules of a level need from the rest of the game, except for anything that needs a screen. */
import { clock, log, random, timers } from '../../../engine';
import { connectBoard } from '../../match3_level/model/environment';
import { LevelLogic } from '../../models/level_logic';
import { services } from '../../platform/services/services';
import { sendStatistics } from '../server/links';

export function connectBoardToGame(): void {
  connectBoard({
    random: random.next,
    now: clock.now,
    later: (next) => void timers.after(0, next),
    levelRecord: LevelLogic.getLevelData,
    playedLevelId: (id) => (LevelLogic.isTheaterLevel(id) ? LevelLogic.getTheaterLevelData(id).id : id),
    warn: log.warn,
    error: log.error,
    logDebugEvent: (name, data) => services.analytics.logDebugEvent(name, data),
    sendStatistics: (statistics) => sendStatistics({ ...statistics }),
  });
}
