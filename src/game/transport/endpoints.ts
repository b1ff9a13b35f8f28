/**
 * The requests of the game, one operation for each address of the game server. On the web builds they go to the
 * page's own server; the native build has none and only logs them, except the last three, which every build
 * sends to the configured server.
 */
import { Config } from '../config/config';
import { ResponseEvents } from '../events/response_events';
import type { EpisodeId, LevelId } from '../models/ids';
import { makeRequest, sendGetRequest, sendPostRequest, sendPutRequest } from './request_client';

/** A friend as the game server keeps it. */
export interface SocialFriend {
  id: string | number;
  name: string;
  /** The address of a picture. */
  pic?: string;
}

export interface AppRequestRecord {
  request_id?: string | number;
  /** The request that this one answers. */
  from_request_id?: string | number;
  receiver_id: string | number;
  type: string;
  source: string;
}

const query = (value: string | number): string => encodeURIComponent(value);

const versionQuery = (): string =>
  `?versionCode=${query(Config.versionCode)}&project=${query(Config.projectName)}`;

export const endpoints = {
  // ---- friends on the map and in the lists of scores
  loadFriends: () => sendGetRequest('/players/friends.json'),
  loadHighscores: (levelId: LevelId) =>
    sendGetRequest(`/players/highscores.json?level=${query(levelId)}`, {
      responseEvent: ResponseEvents.highscoresLoaded,
    }),
  loadFriendsProgress: (episode: EpisodeId) =>
    sendGetRequest(`/players/friends_progress.json?episode=${query(episode)}`),

  // ---- requests between friends
  loadFriendsForAppRequests: (type: string) =>
    sendGetRequest(`/app_requests/friends.json?type_name=${query(type)}`),
  loadFriendForAskMoves: () => sendGetRequest('/app_requests/friend_for_ask_moves.json'),
  createAppRequest: (request: AppRequestRecord) => sendPostRequest('/app_requests.json', request),
  acceptAppRequests: (accepted: { type_name: string; request_ids: readonly (string | number)[] }) =>
    sendPutRequest('/app_requests/accept.json', accepted),
  loadAppRequests: () => sendGetRequest('/app_requests.json'),
  loadInboxCount: () => sendGetRequest('/app_requests/load_count.json', { background: true }),
  markDisplayedAdminMessage: (message: { message_id: number }) =>
    sendPutRequest('/admin_messages/mark_displayed.json', message),
  hideAdminMessage: (message: { message_id: number }) => sendPutRequest('/admin_messages/hide.json', message),

  // ---- the player and the player's friends, as the host network knows them
  loadPlayerState: () => sendGetRequest('/players/load_state.json'),
  updateLastInvitedFriends: (invited: { receiver_ids: unknown }) =>
    sendPutRequest('/players/update_last_invited_friends', invited),
  updateFriends: (friends: readonly SocialFriend[]) =>
    sendPutRequest('/players/update_friends.json', { friends }),
  updateUninstalledFriends: (friends: { app_friends_data: unknown; friends: readonly SocialFriend[] }) =>
    sendPutRequest('/players/update_not_installed_friends.json', friends),
  updateSocialData: (profile: object) =>
    sendPutRequest('/players/update_social_data.json', { social_data: profile }, { confidential: true }),
  checkInstalledFriends: (ids: readonly (string | number)[]) =>
    sendPutRequest('/players/check_installed_friends.json', { friend_ids: ids }),

  // ---- payments
  createCreditOrder: (payment: object) =>
    sendPostRequest('/credit_orders.json', payment, { confidential: true }),

  // ---- the configured server
  loadTime: () =>
    makeRequest(`${Config.serverUrl}/time.json${versionQuery()}`, 'GET', undefined, { background: true }),
  loadEventsData: () =>
    makeRequest(`${Config.serverUrl}/events.json${versionQuery()}`, 'GET', undefined, { background: true }),
  validatePayment: (purchase: object) =>
    makeRequest(`${Config.serverUrl}/credit_orders/validate_payment.json`, 'POST', purchase, {
      confidential: true,
    }),
};
