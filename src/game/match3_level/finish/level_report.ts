/**
 * How a level ended, as the rules of the game are told. The report is sent until it is taken or the player gives it
 * up: a won level is not lost because a connection was.
 */

import { GameEvents } from '../../events/game_events';
import { LevelLogic } from '../../models/level_logic';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { FpsProfiler } from '../../platform/fps_profiler';
import { dialogs } from '../../platform/registry';
import type { ActionData, ActionRequest } from '../../transport/actions';
import { ask } from '../../transport/ask';
import { forgetWin, keepWin } from '../../transport/kept_win';
import type { Level } from '../model/level';

interface ReportedLevel {
  readonly level: Level;
  readonly fpsProfiler: FpsProfiler;
  /** It is the same report each time, so a server that has had it counts it once. */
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

async function report<Name extends 'win_level' | 'lose_level'>(
  name: Name,
  data: Parameters<typeof ask<Name>>[1],
  id: string,
): Promise<ActionData<Name> | undefined> {
  for (;;) {
    const end = await ask(name, data, undefined, { quiet: true, id });
    if (end.granted) return end.data;
    if (!(await wantsToTryAgain(end.failure === 'connection_lost'))) return undefined;
  }
}

const wantsToTryAgain = (isOffline: boolean): Promise<boolean> =>
  new Promise((answer) => void dialogs.open('ReportFailedDialog', answer, isOffline));

/** From now on the level is won, also for a player who doesn't wait for the report. */
export function keepWonLevel(played: ReportedLevel): ActionRequest<'win_level'> {
  const { level, reportId } = played;
  const stars = level.id !== undefined && LevelLogic.isBonusLevel(level.id) ? 0 : level.stars();
  const win = { ...playedLevel(played), stars };
  keepWin(reportId, win);
  return win;
}

/** `piggyBankWasFull`: the win could bring no coins into it. */
type ReportedWin = ActionData<'win_level'> & { piggyBankWasFull: boolean };

/** Nothing when the player has given up the report. */
export async function reportWin(played: ReportedLevel): Promise<ReportedWin | undefined> {
  const win = keepWonLevel(played);
  const piggyBankWasFull = getCurrentPlayer().isPiggyBankFull();
  const data = await report(GameEvents.winLevel, { ...win, matchData: matchData(played) }, played.reportId);
  if (!data) return undefined;
  forgetWin();
  return { ...data, piggyBankWasFull };
}

export function reportLoss(played: ReportedLevel): Promise<ActionData<'lose_level'> | undefined> {
  const context = { completedGoalsRate: played.level.getCompletedGoalsRate() };
  const loss = { ...playedLevel(played), matchData: matchData(played), context };
  return report(GameEvents.loseLevel, loss, played.reportId);
}
