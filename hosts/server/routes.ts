/** Every endpoint of the game's protocol and its handler. */
import { clock } from '../../src/engine';
import { ResponseEvents as answers } from '../../src/game/events/response_events';
import type { Player } from '../../src/game/models/player/player';
import type { UserId } from '../../src/game/transport/server/answers';
import schedule from '../../src/native/events.json';
import { nameOf, playingFriends, portraitOf } from '../people';
import { type InitiatedEvent, initiateEvent } from './actions';
import {
  acceptRequests,
  friendsForInvite,
  friendsProgress,
  hideMessage,
  highscores,
  inboxCount,
  markDisplayed,
  readInbox,
  sendRequest,
} from './friends';

export interface Visit {
  readonly player: Player;
  readonly query: URLSearchParams;
  readonly body: Readonly<Record<string, unknown>>;
}

type Route = (visit: Visit) => { event_type: string };

/** Nobody waits for this response; it only confirms that the request was accepted. */
const taken = { event_type: 'request_taken' };

const time = (): number => Math.floor(clock.now() / 1000);
const levelOf = (id: string) => (/^\d+$/.test(id) ? Number(id) : id);

export const routes: Readonly<Record<string, Route>> = {
  // ---- the game
  'PUT /game/initiate_event.json': ({ player, body }) => ({
    event_type: answers.eventInitiated,
    ...initiateEvent(player, body as unknown as InitiatedEvent),
  }),
  'GET /game.json': ({ player }) => ({
    event_type: answers.gameDataLoaded,
    state: { ...player.state(), id: player.id },
    progress: player.progress,
    eventProgress: player.eventProgress,
    inboxCount: inboxCount(),
  }),
  'GET /players/load_state.json': ({ player }) => ({
    event_type: answers.playerStateLoaded,
    state: player.state(),
  }),
  'GET /time.json': () => ({ event_type: answers.timeLoaded, time: time() }),
  'GET /events.json': () => ({ event_type: answers.eventsDataLoaded, time: time(), ...schedule }),

  // ---- friends on the map and in the lists of scores
  'GET /players/friends.json': () => ({ event_type: answers.friendsLoaded, friends: playingFriends }),
  'GET /players/highscores.json': ({ player, query }) => ({
    event_type: answers.highscoresLoaded,
    highscores: highscores(player, levelOf(query.get('level') ?? '')),
    friends_for_invite: friendsForInvite(),
  }),
  'GET /players/friends_progress.json': ({ query }) => ({
    event_type: answers.friendsProgressLoaded,
    data: friendsProgress(query.get('episode') ?? ''),
  }),

  // ---- requests between friends
  'GET /app_requests.json': () => {
    const { lifeSentTo: _, ...inbox } = readInbox();
    return { event_type: answers.appRequestsLoaded, inboxCount: inboxCount(), ...inbox };
  },
  'POST /app_requests.json': ({ body }) => {
    sendRequest(body);
    return { event_type: answers.appRequestCreated };
  },
  'PUT /app_requests/accept.json': ({ player, body }) => ({
    event_type: answers.appRequestsAccepted,
    ...acceptRequests(player, (body.request_ids ?? []) as UserId[]),
  }),
  'GET /app_requests/load_count.json': () => ({
    event_type: answers.inboxCountLoaded,
    inboxCount: inboxCount(),
  }),
  'GET /app_requests/friends.json': () => ({
    event_type: answers.friendsForAppRequestsLoaded,
    friends: playingFriends.map((friend) => [friend.id, nameOf(friend)]),
  }),
  'GET /app_requests/friend_for_ask_moves.json': () => ({
    event_type: answers.friendForAskMovesLoaded,
    friends: playingFriends.slice(0, 1).map((friend) => ({ id: friend.id, avatar: portraitOf(friend) })),
  }),
  'PUT /admin_messages/mark_displayed.json': ({ body: { message_id: id } }) => ({
    event_type: answers.adminMessageDisplayed,
    ...markDisplayed(id),
    message: { id, displayed: true },
  }),
  'PUT /admin_messages/hide.json': ({ body }) => ({
    event_type: answers.adminMessageHidden,
    ...hideMessage(body.message_id),
  }),

  // ---- what the game reports from the host network
  'PUT /players/check_installed_friends.json': ({ body }) => ({
    event_type: answers.installedFriendsChecked,
    friend_ids: ((body.friend_ids ?? []) as UserId[]).filter((id) =>
      playingFriends.some((friend) => friend.id === Number(id)),
    ),
  }),
  'PUT /players/update_social_data.json': ({ player, body }) => {
    player.updateSocialData(body.social_data as Record<string, unknown>);
    return taken;
  },
  'PUT /players/update_friends.json': () => taken,
  'PUT /players/update_not_installed_friends.json': () => taken,
  'PUT /players/update_last_invited_friends': () => taken,
  'POST /credit_orders.json': () => ({ event_type: answers.creditOrderCreated }),
};
