/**
 * The requests of the game, one operation for each endpoint of the game server. On the web builds they go to the
 * page's own server; the native build has none and only logs them, except the last three, which every build sends to
 * the configured server.
 */
import { Config } from '../../config/config';
import type { ResponseEventName } from '../../events/response_events';
import type { EpisodeId, LevelId } from '../../models/ids';
import type { StorePurchase } from '../../platform/native_bridge';
import type { RequestKey } from '../../platform/services/requests';
import type { NetworkUser } from '../../platform/services/social_network';
import type { UserId } from './answers';
import {
  makeRequest,
  type RequestEnded,
  type RequestOptions,
  sendGetRequest,
  sendPostRequest,
  sendPutRequest,
} from './request_client';

/** A friend as stored by the game server. */
export interface SocialFriend {
  id: UserId;
  name: string;
  /** The URL of a picture. */
  pic?: string;
}

export interface AppRequestRecord {
  request_id?: UserId;
  /** The request that this one replies to. */
  from_request_id?: UserId;
  receiver_id: UserId;
  type: RequestKey;
  source: string;
}

/** Parameters at the end of the URL, by the kind of response. */
interface Wanted {
  highscores_loaded: LevelId;
  friends_progress_loaded: EpisodeId;
  friends_for_app_requests_loaded: RequestKey;
}

/** What is sent, by the kind of response. */
interface Sent {
  app_requests_accepted: { type_name: RequestKey; request_ids: readonly UserId[] };
  admin_message_displayed: { message_id: number };
  admin_message_hidden: { message_id: number };
}

const query = (value: string | number): string => encodeURIComponent(value);

const versionQuery = (): string =>
  `?versionCode=${query(Config.versionCode)}&project=${query(Config.projectName)}`;

/** `ended` gets that kind of response, or the reason there is none. */
const awaiting = <Name extends ResponseEventName>(responseEvent: Name, ended?: RequestEnded<Name>) => ({
  responseEvent,
  ended: ended as RequestOptions['ended'],
});

// Factories for operations that expect one kind of response.
const load =
  <Name extends ResponseEventName>(responseEvent: Name, path: string, options: RequestOptions = {}) =>
  (ended?: RequestEnded<Name>) =>
    sendGetRequest(path, { ...options, ...awaiting(responseEvent, ended) });

const loadFor =
  <Name extends keyof Wanted>(responseEvent: Name, path: string) =>
  (wanted: Wanted[Name], ended?: RequestEnded<Name>) =>
    sendGetRequest(`${path}${query(wanted)}`, awaiting(responseEvent, ended));

const put =
  <Name extends keyof Sent>(responseEvent: Name, path: string) =>
  (request: Sent[Name], ended?: RequestEnded<Name>) =>
    sendPutRequest(path, request, awaiting(responseEvent, ended));

/** Uses the configured server, which the native build has too. */
const askServer =
  <Name extends ResponseEventName>(responseEvent: Name, path: string) =>
  (ended?: RequestEnded<Name>) =>
    void makeRequest(`${Config.serverUrl}${path}${versionQuery()}`, 'GET', undefined, {
      ...awaiting(responseEvent, ended),
      background: true,
    });

export const endpoints = {
  // ---- friends on the map and in the lists of scores
  loadFriends: load('friends_loaded', '/players/friends.json'),
  loadHighscores: loadFor('highscores_loaded', '/players/highscores.json?level='),
  loadFriendsProgress: loadFor('friends_progress_loaded', '/players/friends_progress.json?episode='),

  // ---- requests between friends
  loadFriendsForAppRequests: loadFor(
    'friends_for_app_requests_loaded',
    '/app_requests/friends.json?type_name=',
  ),
  loadFriendForAskMoves: load('friend_for_ask_moves_loaded', '/app_requests/friend_for_ask_moves.json', {
    background: true,
  }),
  createAppRequest: (
    request: AppRequestRecord,
    ended?: RequestEnded<'app_request_created'>,
    options: RequestOptions = {},
  ) =>
    sendPostRequest('/app_requests.json', request, { ...options, ...awaiting('app_request_created', ended) }),
  acceptAppRequests: put('app_requests_accepted', '/app_requests/accept.json'),
  loadAppRequests: load('app_requests_loaded', '/app_requests.json'),
  loadInboxCount: () => sendGetRequest('/app_requests/load_count.json', { background: true }),
  markDisplayedAdminMessage: put('admin_message_displayed', '/admin_messages/mark_displayed.json'),
  hideAdminMessage: put('admin_message_hidden', '/admin_messages/hide.json'),

  // ---- the player and the player's friends, as the host network knows them
  loadPlayerState: load('player_state_loaded', '/players/load_state.json'),
  checkInstalledFriends: (ids: readonly UserId[], ended?: RequestEnded<'installed_friends_checked'>) =>
    sendPutRequest(
      '/players/check_installed_friends.json',
      { friend_ids: ids },
      awaiting('installed_friends_checked', ended),
    ),
  updateLastInvitedFriends: (invited: { receiver_ids: UserId }) =>
    sendPutRequest('/players/update_last_invited_friends', invited),
  updateFriends: (friends: readonly SocialFriend[]) =>
    sendPutRequest('/players/update_friends.json', { friends }, { confidential: true }),
  /** `app_friends_data`: the network's own response */
  updateUninstalledFriends: (friends: { app_friends_data: object; friends: readonly SocialFriend[] }) =>
    sendPutRequest('/players/update_not_installed_friends.json', friends, { confidential: true }),
  updateSocialData: (profile: NetworkUser) =>
    sendPutRequest('/players/update_social_data.json', { social_data: profile }, { confidential: true }),

  // ---- payments
  /** `payment`: as reported by Facebook */
  createCreditOrder: (payment: Readonly<Record<string, unknown>>) =>
    sendPostRequest('/credit_orders.json', payment, { confidential: true, quiet: true }),

  // ---- the configured server
  loadTime: askServer('time_loaded', '/time.json'),
  loadEventsData: askServer('events_data_loaded', '/events.json'),
  validatePayment: (
    purchase: StorePurchase,
    ended?: RequestEnded<'credit_order_validated'>,
    options: RequestOptions = {},
  ) =>
    void makeRequest(`${Config.serverUrl}/credit_orders/validate_payment.json`, 'POST', purchase, {
      ...options,
      ...awaiting('credit_order_validated', ended),
      confidential: true,
    }),
};
