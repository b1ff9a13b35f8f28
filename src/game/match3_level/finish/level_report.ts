/**
 * How a level ended, as the rules of the game are told. The report is sent until it is taken or the player gives it
 * up: a won level is not lost because a connection was.
 */

import { GameEvents } from '../../events/game_events';
import { LevelLogic } from '../../models/level_logic';
import type { FpsProfiler } from '../../platform/fps_profiler';
import { dialogs } from '../../platform/registry';
import type { ActionData } from '../../transport/actions';
import { ask } from '../../transport/ask';
import { newRequestId } from '../../transport/request_client';
import type { Level } from '../model/level';

interface ReportedLevel {
  readonly level: Level;
  readonly fpsProfiler: FpsProfiler;
}

function playedLevel({ level, fpsProfiler }: ReportedLevel) {
  const matchData = level.getProgressData();
  matchData.fps = fpsProfiler.getFinalStats();
  return { levelId: level.id ?? '', revisionId: level.revisionId, score: level.score, matchData };
}

/** It is the same report each time, so a server that has had it counts it once. */
async function report<Name extends 'win_level' | 'lose_level'>(
  name: Name,
  data: Parameters<typeof ask<Name>>[1],
): Promise<ActionData<Name> | undefined> {
  const id = newRequestId();
  for (;;) {
    const end = await ask(name, data, undefined, { quiet: true, id });
    if (end.granted) return end.data;
    if (!(await wantsToTryAgain(end.failure === 'connection_lost'))) return undefined;
  }
}

const wantsToTryAgain = (isOffline: boolean): Promise<boolean> =>
  new Promise((answer) => void dialogs.open('ReportFailedDialog', answer, isOffline));

/** Nothing when the player has given up the report. */
export function reportWin(played: ReportedLevel): Promise<ActionData<'win_level'> | undefined> {
  const { level } = played;
  const stars = level.id !== undefined && LevelLogic.isBonusLevel(level.id) ? 0 : level.stars();
  return report(GameEvents.winLevel, { ...playedLevel(played), stars });
}

export function reportLoss(played: ReportedLevel): Promise<ActionData<'lose_level'> | undefined> {
  const context = { completedGoalsRate: played.level.getCompletedGoalsRate() };
  return report(GameEvents.loseLevel, { ...playedLevel(played), context });
}
