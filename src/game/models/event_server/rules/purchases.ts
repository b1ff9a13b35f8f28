/** Purchases for coins: granted if the player can pay. Goods and coins change hands when the response is applied. */
import { Config } from '../../../config/config';
import {
  basicMovesPrice,
  ingameBoosterInfo,
  startupBoosterInfo,
} from '../../../match3_level/model/constants';
import type { ActionRequest, Refusal } from '../../../transport/actions/actions';
import { PlayerResources } from '../../player/resources';
import type { EventServer } from '../event_server';
import type { Rules } from './rule';

/**
 * Each name is both the action and the key of its price. A new purchase needs an entry in
 * `prices`, which the compiler demands, and one in `purchaseRules`, which it doesn't.
 */
type Purchase =
  | 'buy_startup_booster'
  | 'buy_ingame_booster'
  | 'buy_lives'
  | 'buy_moves'
  | 'buy_alarm_clock_moves'
  | 'bonus_level_remove_timelock';

/**
 * The `undefined` makes the compiler insist on handling a booster name that isn't in the table.
 */
type PriceList = Readonly<Record<string, { readonly price: number } | undefined>>;

/** Every further top-up of moves in a level costs that much more. */
export const movesPrice = ({ times }: { times?: number }): number => basicMovesPrice * ((times ?? 0) + 1);

/**
 * Prices are functions of the request because some depend on it: moves with `times` 2 cost three
 * times `basicMovesPrice`, and without `times` just once.
 */
const prices: { readonly [Name in Purchase]: (request: ActionRequest<Name>) => number } = {
  buy_startup_booster: ({ booster }) => (startupBoosterInfo as PriceList)[booster]?.price ?? 0,
  buy_ingame_booster: ({ booster }) => (ingameBoosterInfo as PriceList)[booster]?.price ?? 0,
  buy_lives: () => PlayerResources.prices.fiveLives,
  buy_moves: movesPrice,
  buy_alarm_clock_moves: movesPrice,
  bonus_level_remove_timelock: () => Config.bonusLevel.unlock.price,
};

/**
 * Builds the rule for one purchase. Having exactly the price is enough. An empty object grants the
 * request as it was sent, while a refusal names the action in `target`.
 */
const sell =
  <Name extends Purchase>(name: Name) =>
  (player: EventServer, request: ActionRequest<Name>): Record<never, never> | Refusal =>
    player.money >= prices[name](request) ? {} : { failure: 'not_enough_money', target: name };

export const purchaseRules = {
  buy_startup_booster: sell('buy_startup_booster'),
  buy_ingame_booster: sell('buy_ingame_booster'),
  buy_lives: sell('buy_lives'),
  buy_moves: sell('buy_moves'),
  buy_alarm_clock_moves: sell('buy_alarm_clock_moves'),
  bonus_level_remove_timelock: sell('bonus_level_remove_timelock'),
} satisfies Rules;
