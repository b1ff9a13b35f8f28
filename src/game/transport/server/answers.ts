/** The game server's responses, by their `event_type`. */
import type { ResponseEventName } from '../../events/response_events';
import type { LevelId } from '../../models/ids';
import type { PlayerState } from '../../models/player/player_record';
import type { GameDataAnswer } from '../../models/storage/game_data';
import type { SaleData } from '../../platform/services/shop';
import type { ActionRequest, GameEventResponse } from '../actions/actions';

/** An id on the host network. */
export type UserId = number | string;

/** A friend as the game shows one. */
export interface FriendRecord {
  id: UserId;
  name: string;
  gender?: string;
  /** The URL of a picture. */
  avatar?: string | null;
}

export interface HighscoreRecord extends FriendRecord {
  score: number;
  /** Absent for somebody who can't be sent a life. */
  life_sent?: boolean;
}

export interface AppRequest {
  id: number;
  type_name: 'ask_live' | 'send_live';
  created_at: number | string;
  sender: FriendRecord;
}

export interface AdminMessage {
  id: number;
  text: string;
  url: string;
  /** The player has followed its link. */
  displayed: boolean;
}

/** Friends overtaken by winning a level. */
export interface OvertakeData {
  byLevel?: FriendRecord;
  byScore?: { friend: FriendRecord; friendScore: number; ownScore: number; level: LevelId };
}

type Nothing = Record<never, never>;

export interface ServerAnswers extends Record<ResponseEventName, object> {
  game_data_loaded: GameDataAnswer;
  event_initiated: GameEventResponse;
  /** `highscores` are in display order. */
  highscores_loaded: { highscores: HighscoreRecord[]; friends_for_invite: FriendRecord[] };
  friends_loaded: Nothing;
  /** The friend at each level, by level id. */
  friends_progress_loaded: { data: Record<string, FriendRecord> };
  server_error: Nothing;
  server_maintenance: Nothing;
  app_request_created: Nothing;
  app_requests_loaded: {
    inboxCount: number;
    appRequests: AppRequest[];
    friendsJoined?: FriendRecord[];
    adminMessages?: AdminMessage[];
  };
  /** `lives`: to add to the player's */
  app_requests_accepted: { inboxCount: number; lives?: number };
  player_state_loaded: { state: PlayerState };
  friends_for_app_requests_loaded: { friends?: [id: UserId, name: string][] };
  inbox_count_loaded: { inboxCount: number };
  friend_for_ask_moves_loaded: { friends?: FriendRecord[] };
  /** Those of the requested ids that belong to players of the game. */
  installed_friends_checked: { friend_ids: UserId[] };
  admin_message_displayed: { inboxCount: number; message: Pick<AdminMessage, 'id' | 'displayed'> };
  admin_message_hidden: { inboxCount: number; adminMessages: AdminMessage[] };
  credit_order_created: Nothing;
  credit_order_validated: { result: boolean; orderId?: string };
  /** `time`: s */
  time_loaded: { time: number; currentSale?: SaleData | null };
  events_data_loaded: ActionRequest<'events_data_loaded'>;
}

/** A response as it arrives. Its name or `event_type` determines its members. */
export type ServerAnswer<Name extends ResponseEventName = ResponseEventName> = {
  [Kind in Name]: ServerAnswers[Kind] & { event_type: Kind };
}[Name];
