/**
 * The rules engine: decides every game action on the device if there is no game server. A response is the request
 * with the outcome added, exactly as a game server sends it, and is applied by the same code.
 *
 * It is the last layer below `Player` itself, so its rules read and change the player's own fields. Each action has a
 * small function in `rules/`; an action without a rule is granted unchanged.
 */
import type { AnswerRecord } from '../../transport/actions/actions';
import { DailyRewards } from './daily_rewards';
import { levelRules } from './rules/levels';
import { purchaseRules } from './rules/purchases';
import { rewardRules } from './rules/rewards';
import type { Rules } from './rules/rule';

type AnyRule = (player: EventServer, request: object) => object;

const topics: readonly Rules[] = [levelRules, rewardRules, purchaseRules];
const rules = new Map(topics.flatMap((topic) => Object.entries(topic) as [string, AnyRule][]));

export abstract class EventServer extends DailyRewards {
  /** Decides an action and passes the response to the callback before it returns. */
  processEvent(name: string, data?: object, callback?: (answer: AnswerRecord) => void): void {
    const request = { ...data };
    const outcome = rules.get(name)?.(this, request);
    callback?.({ ...request, failure: null, ...outcome });
  }
}
