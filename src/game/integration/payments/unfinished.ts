/**
 * Purchases that were paid for, kept on this device until the player has the goods: whoever closes the game or loses the
 * connection in between finds them at the next start.
 */
import { findCurrentPlayer } from '../../models/player/current_player';
import { readList, writeJson } from '../../models/storage/json_record';
import type { StorePurchase } from '../../platform/native_bridge';
import type { CreditPackageData } from '../../platform/services/shop';
import type { PaymentData } from '../../transport/actions';

const storageKey = 'unfinishedPurchases';
/** The ids of the last ones that were finished. */
const finishedKey = 'finishedPurchases';
const finishedKept = 50;

export interface PaidPurchase {
  /** On a phone the store's token; in a page the id of the report to the game server, which thereby counts it once. */
  readonly id: string;
  /** In a page, where several players may share a computer. */
  readonly playerId?: string | number | undefined;
  readonly product: CreditPackageData;
  readonly payment: PaymentData;
  /** What a phone's store says of it. */
  readonly receipt?: StorePurchase;
  /** A phone's server has found the receipt good. */
  readonly isValid?: boolean;
  /** When the player had last paid before the goods were handed over: if the time differs now, they were. */
  readonly lastPaymentAt?: number;
}

const readAll = () => readList<PaidPurchase>(storageKey);
const readFinished = () => readList<string>(finishedKey);

export const unfinished = {
  /** Those of the current player, the oldest first. */
  list(): readonly PaidPurchase[] {
    const playerId = findCurrentPlayer()?.id;
    return readAll().filter((purchase) => purchase.playerId === playerId);
  },

  find: (id: string): PaidPurchase | undefined => readAll().find((purchase) => purchase.id === id),

  /** Also takes the place of what was kept under the same id. */
  keep(purchase: PaidPurchase): void {
    const all = readAll();
    const isKnown = all.some(({ id }) => id === purchase.id);
    const replaced = all.map((other) => (other.id === purchase.id ? purchase : other));
    writeJson(storageKey, isKnown ? replaced : [...all, purchase]);
  },

  forget(id: string): void {
    writeJson(
      storageKey,
      readAll().filter((purchase) => purchase.id !== id),
    );
  },

  /** The player has the goods. A phone's store may report the purchase once more all the same. */
  finish(id: string): void {
    writeJson(finishedKey, [...readFinished(), id].slice(-finishedKept));
    unfinished.forget(id);
  },

  isFinished: (id: string): boolean => readFinished().includes(id),
};
