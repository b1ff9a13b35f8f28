/**
 * Sends a request to a friend, in the same way for every screen: the host network's box opens, and once the player
 * has sent the request there, the game server is notified. The result is recorded for the friend who was asked,
 * whatever the screen shows by then.
 */
import { events, log } from '../../../engine';
import type { RequestContext } from '../../events/event_values';
import { GameEvents } from '../../events/game_events';
import type { RequestKey } from '../../platform/services/requests';
import { services } from '../../platform/services/services';
import type { UserId } from '../server/answers';
import { reportRequest } from './request_reports';

export interface FriendRequest {
  readonly receiver: UserId;
  readonly key: RequestKey;
  /** Replaces the default message. */
  readonly message?: string;
  /** The name of the screen in the game server's records; without one the server is not notified. */
  readonly source?: string;
  /** The friend's own request that this one replies to. */
  readonly answerTo?: UserId;
}

/** `cancelled` by the player, `failed` for another reason. */
export type RequestEnd = 'sent' | 'cancelled' | 'failed';

interface Waiting {
  readonly request: FriendRequest;
  readonly end: (end: RequestEnd) => void;
}

/** By request and receiver, the latest last. One whose box never responds stays until the friend is asked again. */
const waiting = new Map<string, Waiting>();
const nameOf = (key: RequestKey, receiver: UserId): string => `${key} ${receiver}`;

/** Never resolves if the network doesn't respond, as some don't when a box is closed: the player may then ask again. */
export function sendRequest(request: FriendRequest): Promise<RequestEnd> {
  const { receiver, key, message } = request;
  const name = nameOf(key, receiver);
  return new Promise((end) => {
    waiting.delete(name);
    waiting.set(name, { request, end });
    listen();
    services.requests.send(receiver, key, message);
  });
}

function listen(): void {
  events.offAll(waiting);
  const on = events.for(waiting);
  on(GameEvents.requestSuccess, onSuccess);
  on(GameEvents.requestCancelled, () => endLatest('cancelled'));
  on(GameEvents.requestFailed, (error) => {
    log.error('onRequestFail:', error);
    endLatest('failed');
  });
}

function onSuccess(context: RequestContext | null): void {
  if (!context) return;
  const [receiver, key, id] = context;
  const name = nameOf(key, receiver);
  const sent = waiting.get(name);
  if (!sent) return;
  waiting.delete(name);
  tellServer(sent.request, id);
  sent.end('sent');
}

/** `id`: the network's, if it provides one */
function tellServer({ receiver, key, source, answerTo }: FriendRequest, id: UserId | undefined): void {
  if (source === undefined) return;
  reportRequest({
    ...(id === undefined ? {} : { request_id: id }),
    ...(answerTo === undefined ? {} : { from_request_id: answerTo }),
    receiver_id: receiver,
    type: key,
    source,
  });
}

/** The networks don't say which request this is about. */
function endLatest(end: RequestEnd): void {
  const [name, latest] = [...waiting].at(-1) ?? [];
  if (!name || !latest) return;
  waiting.delete(name);
  latest.end(end);
}
