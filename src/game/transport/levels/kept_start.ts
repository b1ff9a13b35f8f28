/**
 * A game server takes a life when a level starts. If its response never arrives, the player may have to reload the page,
 * so the request's id is kept on this device: the next start of that level is the same request, and costs nothing more.
 */
import { storage } from '../../../engine';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { readJson, writeJson } from '../../models/storage/json_record';
import { newRequestId } from '../server/request_client';

const storageKey = 'unansweredStart';

interface KeptStart {
  /** Several players may share a computer. */
  readonly playerId?: string | number | undefined;
  readonly levelId: LevelId;
  readonly requestId: string;
}

/** That of the last request if it is still unanswered, otherwise a new one, kept from now on. */
export function startRequestId(levelId: LevelId): string {
  const playerId = getCurrentPlayer().id;
  const kept = readJson<KeptStart>(storageKey);
  if (kept && kept.playerId === playerId && kept.levelId === levelId) return kept.requestId;
  const requestId = newRequestId();
  writeJson(storageKey, { playerId, levelId, requestId } satisfies KeptStart);
  return requestId;
}

export const forgetStart = (): void => storage.remove(storageKey);
