/**
 * What the game's events carry, by name: whoever raises one must provide it, and listeners receive it. An event that
 * isn't listed carries nothing. A game action is raised with its response once it has been applied.
 */
import type { BezierUpdate } from '../layout/debug_overlays';
import type { IngameBooster } from '../match3_level/model/constants';
import type { EpisodeId } from '../models/ids';
import type { AdvertisingKind } from '../platform/services/advertising';
import type { RequestKey } from '../platform/services/requests';
import type { ActionData, ActionName } from '../transport/actions/actions';
import type { UserId } from '../transport/server/answers';
import type { GameEvents } from './game_events';

/** A request that has been sent. Only Facebook provides an id. */
export type RequestContext = readonly [receiver: UserId, key: RequestKey, id?: UserId];

type AppliedActions = { [Name in ActionName]: ActionData<Name> };

interface Values extends AppliedActions {
  startup_booster_purchased: string;
  ingame_booster_purchased: string;
  booster_used: string;
  /** `target`: the action that was too expensive */
  purchase_failed: { target: string };

  /** An ad can be shown now. */
  advertising_check: { type: AdvertisingKind; result: true; error?: string };
  /** True if the player gave up the level. */
  level_failed: true | undefined;
  booster_event: { boosterName: IngameBooster };
  /** `context`: what was going on, if it wasn't a request */
  connectionLost: { context?: 'downloader'; requestType?: string | undefined } | undefined;
  payment_failed: { message?: string } | undefined;
  /** Null if a network reports a success without a request. */
  request_success: RequestContext | null;
  /** What the network or the store reports. */
  request_failed: unknown;
  product_request_failure: unknown;

  /** The key of a picture. */
  locations_editor_load_texture: string;
  locations_editor_set_episode: EpisodeId;
}

type GameEvent = (typeof GameEvents)[keyof typeof GameEvents];
type GameEventValues = { [Name in GameEvent]: Name extends keyof Values ? Values[Name] : undefined };

declare module '../../engine/events' {
  interface EventValues extends GameEventValues {
    /** A request has failed. A response of the game server has the same name. */
    server_error: { responseEvent?: string | undefined };
    /** A developer has dragged a curve. */
    UIHelper_bezier_updated: BezierUpdate;
  }
}
