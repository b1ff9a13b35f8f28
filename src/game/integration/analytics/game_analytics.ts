/**
 * The progress of the game as named events: levels, boosters, lives, coins, video ads and purchases. The reports of
 * the analytics services depend on their names and those of their parameters, including inconsistent spelling.
 */
import { log } from '../../../engine';
import { TutorialSettings } from '../../data/tutorials/scripts';
import { ingameBoosterInfo, startupBoosterInfo } from '../../match3_level/model/constants';
import type { LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import type { AdvertisingKind, AdvertisingPlacement } from '../../platform/services/advertising';
import type { AndroidAnalyticsService, LevelResult } from '../../platform/services/android_analytics';
import type { CreditPackage } from '../../platform/services/shop';
import { Facebook, Firebase, logForDebug } from './senders';

type Parameters = Readonly<Record<string, unknown>>;

/**
 * Both services get the same name and parameters. Each sender catches its own failure, so Firebase
 * is told even if Facebook throws.
 */
function send(event: string, parameters: Parameters): void {
  Facebook.logEvent(event, parameters);
  Firebase.logEvent(event, parameters);
}

/**
 * Differs from `send` by the extra debug line; events that call `send` directly go without it.
 */
function logEvent(event: string, parameters: Parameters): void {
  logForDebug('AndroidAnalytics._logEvent', event, JSON.stringify(parameters));
  send(event, parameters);
}

/** Numbers below 1000 are padded to four digits, so that reports sort correctly. */
const numberOf = (id: LevelId): LevelId => (Number(id) < 1000 ? String(id).padStart(4, '0') : id);

/** Skipped tutorials aren't reported. */
const tutorialResults: { readonly [Result in LevelResult]?: string } = { start: 'start', win: 'finish' };
/**
 * The lookup turns a number into a key, so 7 and '7' are the same level. Inherited names such as
 * 'toString' don't count.
 */
const isTutorialLevel = (id: LevelId): boolean => Object.hasOwn(TutorialSettings.match3, id);

/**
 * Start and completion share one event and differ in `status`: 0 at the start, 1 at the end.
 */
function logAd(kind: AdvertisingKind, placement: AdvertisingPlacement, status: 0 | 1): void {
  logEvent('Ad', { type: kind === 'rewarded' ? 'Rew' : 'Int', status, placement });
}

/**
 * The sale is checked first, so 60 coins on sale are an 'Offer' with 'Hard Value' 60, and without
 * a sale a 'Hard_Pack' with Hard_Value 60. `hasOnlyMoney` is called on a copy that lacks key, sale
 * and amount, so it must be an own property of the package and can't read those three through
 * `this`.
 */
function purchaseEvent({ key, sale, amount, ...bought }: CreditPackage): [event: string, about: Parameters] {
  if (sale) return ['Offer', amount ? { 'Hard Value': amount } : {}];
  return bought.hasOnlyMoney() ? ['Hard_Pack', { Hard_Value: amount }] : ['Pack', { Name: key }];
}

export const gameAnalytics: AndroidAnalyticsService = {
  logLevel(result, levelId) {
    const level = { Number: numberOf(levelId) };
    // Undefined for a level outside the tutorials, and for results without a tutorial name, such
    // as 'fail'. A win at level 7 thus sends 'Tutorial' with 'finish' and then 'Level' with 'win';
    // a failure sends 'Level' alone.
    const tutorialResult = isTutorialLevel(levelId) ? tutorialResults[result] : undefined;
    if (tutorialResult) logEvent('Tutorial', { ...level, Status: tutorialResult });
    send(LevelLogic.isBonusLevel(levelId) ? 'Bonus_level' : 'Level', { ...level, Status: result });
  },

  logStars(stars, levelId) {
    if (LevelLogic.isBonusLevel(levelId)) return;
    logEvent('Stars', { Value: stars, Level_number: numberOf(levelId) });
  },

  logBooster(booster, levelId) {
    // 'advertising' is accepted although it needs no entry in the table of boosters. Any other
    // unknown name is logged as an error and not sent.
    const isKnown = Object.hasOwn(ingameBoosterInfo, booster) || booster === 'advertising';
    if (isKnown) logEvent('Booster', { Type: booster, Level: levelId });
    else log.error(`AndroidAnalytics.logBooster: wrong type ${booster}`);
  },

  logBonus(startupBooster, levelId) {
    const isKnown = Object.hasOwn(startupBoosterInfo, startupBooster);
    if (isKnown) logEvent('Bonus', { Type: startupBooster, Level: levelId });
    else log.error(`AndroidAnalytics.logBonus: wrong type ${startupBooster}`);
  },

  logCollection: (episode) => logEvent('Collection', { Completed: episode }),

  logPurchase(creditPackage, { source }) {
    // Without a source nothing is sent, neither the purchase nor the lives it contains.
    if (!source) {
      log.error('AndroidAnalytics.logPurchase, context is null');
      return;
    }
    const { key, real_money_price, revenue = 0, currency = '', lives, type } = creditPackage;
    const [event, about] = purchaseEvent(creditPackage);
    // Firebase gets the price as text, such as 'USD 0.99', while Facebook gets the number 0.99 and
    // the currency separately.
    Firebase.logEvent(event, { ...about, Revenue: real_money_price, Placement: source });
    Facebook.logPurchase(key, revenue, currency);
    // Comes on top of the purchase event, also for a mixed package that merely includes lives.
    if (lives || type === 'lives') gameAnalytics.logLives('real', source, revenue);
  },

  // Gained and spent coins share the event 'Hard'; the reports tell them apart by the parameter
  // `Gained` or `Spend`.
  logGainedMoney: (target, amount) => send('Hard', { Value: amount, Gained: target }),

  logSpentMoney: (target, amount) => logEvent('Hard', { Value: amount, Spend: `purchase_${target}` }),

  // `Revenue` is left out when it is missing or 0, so lives that brought no money don't carry a
  // zero.
  logLives: (source, placement, revenue) =>
    logEvent('Lives', { Type: source, Placement: placement, ...(revenue ? { Revenue: revenue } : {}) }),

  logAdStart: (kind, placement) => logAd(kind, placement, 0),
  logAdComplete: (kind, placement) => logAd(kind, placement, 1),
};
