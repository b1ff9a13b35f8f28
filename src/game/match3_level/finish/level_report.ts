/** Reports how a level ended to the game's rules: a won level isn't lost because the connection was. */
import { GameEvents } from '../../events/game_events';
import { LevelLogic } from '../../models/level_logic';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { FpsProfiler } from '../../platform/fps_profiler';
import type { ActionData, ActionRequest } from '../../transport/actions/actions';
import { report } from '../../transport/actions/report';
import { forgetWin, keepWin } from '../../transport/levels/kept_win';
import type { Level } from '../model/level';

interface ReportedLevel {
  readonly level: Level;
  readonly fpsProfiler: FpsProfiler;
  /** The same for every attempt, so that a server that already has the report counts it once. */
  readonly reportId: string;
}

const playedLevel = ({ level }: ReportedLevel) => ({
  levelId: level.id ?? '',
  revisionId: level.revisionId,
  score: level.score,
});

function matchData({ level, fpsProfiler }: ReportedLevel) {
  const data = level.getProgressData();
  data.fps = fpsProfiler.getFinalStats();
  return data;
}

/** From now on the level is won, even if the player doesn't wait for the report. */
export function keepWonLevel(played: ReportedLevel): ActionRequest<'win_level'> {
  const { level, reportId } = played;
  const stars = level.id !== undefined && LevelLogic.isBonusLevel(level.id) ? 0 : level.stars();
  const win = { ...playedLevel(played), stars };
  keepWin(reportId, win);
  return win;
}

/** `piggyBankWasFull`: the win couldn't add any coins to it. */
type ReportedWin = ActionData<'win_level'> & { piggyBankWasFull: boolean };

/** Nothing if the player has given up on the report. */
export async function reportWin(played: ReportedLevel): Promise<ReportedWin | undefined> {
  const win = keepWonLevel(played);
  const piggyBankWasFull = getCurrentPlayer().isPiggyBankFull();
  const end = await report(GameEvents.winLevel, { ...win, matchData: matchData(played) }, played.reportId);
  if (!end.granted) return undefined;
  forgetWin(played.reportId);
  return { ...end.data, piggyBankWasFull };
}

/** Whether it was accepted. */
export async function reportLoss(played: ReportedLevel): Promise<boolean> {
  const context = { completedGoalsRate: played.level.getCompletedGoalsRate() };
  const loss = { ...playedLevel(played), matchData: matchData(played), context };
  return (await report(GameEvents.loseLevel, loss, played.reportId)).granted;
}
