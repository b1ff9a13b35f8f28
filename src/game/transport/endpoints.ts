/**
 * The requests of the game, one operation for each address of the game server. On the web builds they go to the
 * page's own server; the native build has none and only logs them, except the last three, which every build
 * sends to the configured server.
 */
import { Config } from '../config/config';
import { ResponseEvents } from '../events/response_events';
import type { EpisodeId, LevelId } from '../models/ids';
import type { UserId } from './answers';
import {
  makeRequest,
  type RequestEnded,
  sendGetRequest,
  sendPostRequest,
  sendPutRequest,
} from './request_client';

/** A friend as the game server keeps it. */
export interface SocialFriend {
  id: UserId;
  name: string;
  /** The address of a picture. */
  pic?: string;
}

export interface AppRequestRecord {
  request_id?: UserId;
  /** The request that this one answers. */
  from_request_id?: UserId;
  receiver_id: UserId;
  type: string;
  source: string;
}

const query = (value: string | number): string => encodeURIComponent(value);

const versionQuery = (): string =>
  `?versionCode=${query(Config.versionCode)}&project=${query(Config.projectName)}`;

/** A request to the configured server, which the native build has too. */
function askServer(path: string, ended?: RequestEnded): void {
  makeRequest(`${Config.serverUrl}${path}${versionQuery()}`, 'GET', undefined, { background: true, ended });
}

/** `ended`, where given, hears of the request's end, also of one that no answer tells of. */
export const endpoints = {
  // ---- friends on the map and in the lists of scores
  loadFriends: (ended?: RequestEnded) => sendGetRequest('/players/friends.json', { ended }),
  loadHighscores: (levelId: LevelId, ended?: RequestEnded) =>
    sendGetRequest(`/players/highscores.json?level=${query(levelId)}`, {
      responseEvent: ResponseEvents.highscoresLoaded,
      ended,
    }),
  loadFriendsProgress: (episode: EpisodeId, ended?: RequestEnded) =>
    sendGetRequest(`/players/friends_progress.json?episode=${query(episode)}`, { ended }),

  // ---- requests between friends
  loadFriendsForAppRequests: (type: string, ended?: RequestEnded) =>
    sendGetRequest(`/app_requests/friends.json?type_name=${query(type)}`, { ended }),
  loadFriendForAskMoves: (ended?: RequestEnded) =>
    sendGetRequest('/app_requests/friend_for_ask_moves.json', { ended }),
  createAppRequest: (request: AppRequestRecord, ended?: RequestEnded) =>
    sendPostRequest('/app_requests.json', request, { ended }),
  acceptAppRequests: (
    accepted: { type_name: string; request_ids: readonly UserId[] },
    ended?: RequestEnded,
  ) => sendPutRequest('/app_requests/accept.json', accepted, { ended }),
  loadAppRequests: (ended?: RequestEnded) => sendGetRequest('/app_requests.json', { ended }),
  loadInboxCount: () => sendGetRequest('/app_requests/load_count.json', { background: true }),
  markDisplayedAdminMessage: (message: { message_id: number }, ended?: RequestEnded) =>
    sendPutRequest('/admin_messages/mark_displayed.json', message, { ended }),
  hideAdminMessage: (message: { message_id: number }, ended?: RequestEnded) =>
    sendPutRequest('/admin_messages/hide.json', message, { ended }),

  // ---- the player and the player's friends, as the host network knows them
  loadPlayerState: (ended?: RequestEnded) => sendGetRequest('/players/load_state.json', { ended }),
  updateLastInvitedFriends: (invited: { receiver_ids: unknown }) =>
    sendPutRequest('/players/update_last_invited_friends', invited),
  updateFriends: (friends: readonly SocialFriend[]) =>
    sendPutRequest('/players/update_friends.json', { friends }),
  updateUninstalledFriends: (friends: { app_friends_data: unknown; friends: readonly SocialFriend[] }) =>
    sendPutRequest('/players/update_not_installed_friends.json', friends),
  updateSocialData: (profile: object) =>
    sendPutRequest('/players/update_social_data.json', { social_data: profile }, { confidential: true }),
  checkInstalledFriends: (ids: readonly UserId[], ended?: RequestEnded) =>
    sendPutRequest('/players/check_installed_friends.json', { friend_ids: ids }, { ended }),

  // ---- payments
  createCreditOrder: (payment: object) =>
    sendPostRequest('/credit_orders.json', payment, { confidential: true }),

  // ---- the configured server
  loadTime: (ended?: RequestEnded) => askServer('/time.json', ended),
  loadEventsData: (ended?: RequestEnded) => askServer('/events.json', ended),
  validatePayment: (purchase: object, ended?: RequestEnded) =>
    void makeRequest(`${Config.serverUrl}/credit_orders/validate_payment.json`, 'POST', purchase, {
      confidential: true,
      ended,
    }),
};
