/** How one network asks the player to send a friend something. Its answer goes to `outcomes.ts`. */
import type { RequestKey } from '../../../platform/services/requests';
import type { UserId } from '../../../transport/answers';

export interface FriendRequest {
  readonly receiver: UserId;
  readonly key: RequestKey;
  readonly message: string;
}

export interface RequestBox {
  /** Once at start. */
  listen?(): void;
  open(request: FriendRequest): void;
}
