/** What purchases for coins give and take, and the use of a booster on the board. */
import { events } from '../../../engine';
import { Config } from '../../config/config';
import { GameEvents } from '../../events/game_events';
import { ingameBoosterInfo } from '../../match3_level/model/constants';
import { movesPrice } from '../../models/event_server/rules/purchases';
import type { Player } from '../../models/player/player';
import { services } from '../../platform/services/services';
import type { Outcomes } from './outcome';

export const purchaseOutcomes = {
  use_booster(player, { booster, levelId }) {
    if (booster !== 'advertising' && !isFreeUse(booster, levelId)) player.takeBooster(booster);
    events.raise(GameEvents.boosterUsed, booster);
    services.androidAnalytics.logBooster(booster, levelId);
  },

  buy_startup_booster(player, { booster }) {
    player.purchaseBooster(booster, 'startup');
    events.raise(GameEvents.startupBoosterPurchased, booster);
    events.raise(GameEvents.moneyUpdated);
  },

  buy_ingame_booster(player, { booster }) {
    player.purchaseBooster(booster, 'ingame');
    events.raise(GameEvents.ingameBoosterPurchased, booster);
    events.raise(GameEvents.moneyUpdated);
  },

  buy_lives(player) {
    player.purchaseLives();
    events.raise(GameEvents.livesUpdated);
    events.raise(GameEvents.moneyUpdated);
  },

  buy_moves: payMoves,
  buy_alarm_clock_moves: payMoves,

  bonus_level_remove_timelock(player, { levelId }) {
    player.removeBonusLevelTime(levelId);
    player.takeMoney(Config.bonusLevel.unlock.price, 'bonus_level_unlock');
    events.raise(GameEvents.moneyUpdated);
  },
} satisfies Outcomes;

/** On the level that unlocks a booster, using it is free. */
function isFreeUse(booster: string, levelId: number | string): boolean {
  return (
    Object.hasOwn(ingameBoosterInfo, booster) &&
    ingameBoosterInfo[booster as keyof typeof ingameBoosterInfo].unlockLevel === levelId
  );
}

function payMoves(player: Player, answer: { times: number }): void {
  player.takeMoney(movesPrice(answer), 'moves');
  events.raise(GameEvents.moneyUpdated);
}
