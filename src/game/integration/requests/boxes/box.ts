/** How one network lets the player send a friend something. The outcome is passed to `outcomes.ts`. */
import type { RequestKey } from '../../../platform/services/requests';
import type { UserId } from '../../../transport/server/answers';

export interface FriendRequest {
  readonly receiver: UserId;
  readonly key: RequestKey;
  readonly message: string;
}

export interface RequestBox {
  /** Called once at startup. */
  listen?(): void;
  open(request: FriendRequest): void;
}
