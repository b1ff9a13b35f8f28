/**
 * A level is won when its goals are met, but it is only reported after the celebration. Until then a small record of
 * the win is kept on this device, so if the game is closed meanwhile, the level is still won at the next start.
 */
import { log, storage } from '../../../engine';
import { getCurrentPlayer } from '../../models/player/current_player';
import { readJson } from '../../models/storage/json_record';
import { writeInAnyCase } from '../../models/storage/player_storage';
import type { ActionData, ActionRequest } from '../actions/actions';
import { isRefusal } from '../actions/ask';
import { initiateEvent } from '../actions/game_events';

const storageKey = 'keptWin';

interface KeptWin {
  /** On the web, where several players may share a computer. */
  readonly playerId?: string | number | undefined;
  /** The same as in the report, so that a server counts the win once. */
  readonly requestId: string;
  readonly isFirstWin: boolean;
  readonly win: ActionRequest<'win_level'>;
}

export function keepWin(requestId: string, win: ActionRequest<'win_level'>): void {
  const player = getCurrentPlayer();
  const isFirstWin = !player.isLevelCompleted(win.levelId);
  writeInAnyCase(storageKey, { playerId: player.id, requestId, isFirstWin, win } satisfies KeptWin);
}

export function forgetWin(): void {
  storage.remove(storageKey);
}

/** A win by this player that was never reported, or whose report may not have arrived. */
export function findKeptWin(): KeptWin | undefined {
  const kept = readJson<KeptWin>(storageKey);
  const player = getCurrentPlayer();
  return kept && kept.playerId === player.id ? kept : undefined;
}

/** Reports a kept win; nothing if there is none, or if the rules don't accept it. */
export function reportKeptWin(): Promise<ActionData<'win_level'> | undefined> {
  const kept = findKeptWin();
  if (!kept) return Promise.resolve(undefined);
  const { win, requestId, isFirstWin } = kept;
  if (isFirstWin && getCurrentPlayer().isLevelCompleted(win.levelId)) {
    forgetWin();
    return Promise.resolve(undefined);
  }
  return new Promise((resolve) => {
    initiateEvent(
      'win_level',
      win,
      (end) => {
        // After any other failure the next start may have more luck.
        if (end.granted || isRefusal(end.failure)) forgetWin();
        if (!end.granted) log.error(`The win of level ${win.levelId} was not taken`, end.failure);
        resolve(end.granted ? end.data : undefined);
      },
      { quiet: true, id: requestId },
    );
  });
}
