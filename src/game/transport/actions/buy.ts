/**
 * Buys something for coins, in the same way everywhere: a player with too few coins is offered some, and then the
 * purchase is tried again. Before each attempt the need and the price are checked again, so the player never pays for
 * something no longer needed and coins never go below zero. The purchase is announced by the action's own event.
 */
import { events, type Node } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { getCurrentPlayer } from '../../models/player/current_player';
import { dialogs } from '../../platform/registry';
import type { ActionName, ActionRequest } from './actions';
import { ask } from './ask';

export interface Offer<Name extends ActionName = ActionName> {
  readonly eventName: Name;
  /** coins */
  readonly price: number;
  readonly data: ActionRequest<Name>;
}

interface Buyer extends Node {
  readonly isClosed: boolean;
}

/**
 * `offer` returns nothing if the item is no longer needed; it is called before each attempt, even after the buyer has
 * closed. `makeWay` is for a buyer that closes before coins are offered.
 */
export async function buyForCoins<Name extends ActionName>(
  buyer: Buyer,
  offer: () => Offer<Name> | undefined,
  makeWay: (next: () => void) => void = (next) => next(),
): Promise<void> {
  const wanted = offer();
  if (!wanted) return;
  const { eventName, price, data } = wanted;
  if (getCurrentPlayer().money >= price) {
    const end = await ask(eventName, data, buyer.isClosed ? undefined : buyer);
    if (end.granted || end.failure !== 'not_enough_money' || !offer()) return;
  } else {
    events.raise(GameEvents.purchaseFailed, { target: eventName });
  }
  const offerCoins = () => {
    dialogs.open('NotEnoughMoneyDialog', buyer, price, () => void buyForCoins(buyer, offer));
  };
  if (buyer.isClosed) offerCoins();
  else makeWay(offerCoins);
}
