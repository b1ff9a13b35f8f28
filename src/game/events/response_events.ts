/**
 * The names of the game server's responses (`event_type`). A response goes to the one callback bound to
 * its name. Two of them are also names of game actions; the two channels are separate.
 */
export const ResponseEvents = {
  gameDataLoaded: 'game_data_loaded',
  eventInitiated: 'event_initiated',
  highscoresLoaded: 'highscores_loaded',
  friendsLoaded: 'friends_loaded',
  friendsProgressLoaded: 'friends_progress_loaded',
  serverError: 'server_error',
  serverMaintenance: 'server_maintenance',
  appRequestCreated: 'app_request_created',
  appRequestsLoaded: 'app_requests_loaded',
  appRequestsAccepted: 'app_requests_accepted',
  playerStateLoaded: 'player_state_loaded',
  friendsForAppRequestsLoaded: 'friends_for_app_requests_loaded',
  inboxCountLoaded: 'inbox_count_loaded',
  friendForAskMovesLoaded: 'friend_for_ask_moves_loaded',
  installedFriendsChecked: 'installed_friends_checked',
  adminMessageDisplayed: 'admin_message_displayed',
  adminMessageHidden: 'admin_message_hidden',
  creditOrderCreated: 'credit_order_created',
  creditOrderValidated: 'credit_order_validated',
  timeLoaded: 'time_loaded',
  eventsDataLoaded: 'events_data_loaded',
} as const;

export type ResponseEventName = (typeof ResponseEvents)[keyof typeof ResponseEvents];
