/**
 * For actions that ripen by the day. On a phone the rules are told the server's time, which the player can't put forward:
 * it is asked for first, and then the action goes out once, however often the time is told meanwhile. A game server
 * decides by a clock of its own, so there the action goes out at once.
 */
import { log, type Node, timers } from '../../engine';
import { Integration } from '../platform/integration';
import { endpoints } from './endpoints';
import { type ActionEnd, initiateEvent } from './game_events';
import type { RequestEnd } from './request_client';

type TimedAction =
  | 'spin_gacha'
  | 'spin_gacha_for_advertising'
  | 'get_daily_reward'
  | 'get_reward_for_ads'
  | 'update_progressive_reward'
  | 'get_progressive_reward';

interface Asker extends Node {
  /** Of a dialog that may still be on its way out. */
  readonly isClosed?: boolean;
}

/** ms. The player's clocks hang on it, so a text that is no time counts as none. */
export function readServerTime(time: unknown): number | undefined {
  if (typeof time === 'number' && time > 0) return time * 1000;
  log.error('The server tells no time', time);
  return undefined;
}

/**
 * `choose` names the action when the time has come, as that may open or close what `asker` offers. Nothing goes out for an
 * asker who has left by then, and the promise stays open. A time that can't be had ends as a failed request.
 */
export function initiateWithServerTime<Name extends TimedAction>(
  asker: Asker,
  choose: () => Name,
): Promise<ActionEnd<Name>> {
  return new Promise((resolve) => {
    const send = (request: { currentTime?: number }) => {
      if (asker.isRunning && !asker.isClosed) initiateEvent(choose(), request, resolve);
    };
    const timeEnded = (end: RequestEnd<'time_loaded'>) => {
      const currentTime = 'answer' in end ? readServerTime(end.answer.time) : undefined;
      // The same answer first brings the player up to date.
      if (currentTime !== undefined) timers.after(1, () => send({ currentTime }));
      else resolve({ granted: false, failure: 'failure' in end ? end.failure : 'answer_unreadable' });
    };
    if (Integration.isNative) endpoints.loadTime(timeEnded);
    else send({});
  });
}
