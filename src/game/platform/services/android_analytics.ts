/** The progress of the game as named events, for the phone's analytics services. Pages ignore them. */
import type { EpisodeId, LevelId } from '../../models/ids';
import type { PaymentContext } from '../../transport/actions/actions';
import type { AdvertisingKind, AdvertisingPlacement } from './advertising';
import type { CreditPackage } from './shop';

/** `drop`: the player gave up; `fail`: the level was lost otherwise. */
export type LevelResult = 'start' | 'drop' | 'fail' | 'win';

export interface AndroidAnalyticsService {
  logLevel(result: LevelResult, levelId: LevelId): void;
  /** The stars of a won level. */
  logStars(stars: number, levelId: LevelId): void;
  /** An in-game booster was used. */
  logBooster(booster: string, levelId: LevelId): void;
  /** A level was started with a startup booster. */
  logBonus(startupBooster: string, levelId: LevelId): void;
  /** An episode's collection is complete. */
  logCollection(episode: EpisodeId): void;
  logPurchase(creditPackage: CreditPackage, context: PaymentContext): void;
  /** Coins gained, and for what. */
  logGainedMoney(target: string | undefined, amount: number): void;
  logSpentMoney(target: string, amount: number): void;
  /** Lives gained: for real money, for coins or for a video ad; `revenue` in currency units. */
  logLives(source: 'real' | 'hard_currency' | 'advertising', placement: string, revenue?: number): void;
  logAdStart(kind: AdvertisingKind, placement: AdvertisingPlacement): void;
  /** The ad was watched to its end. */
  logAdComplete(kind: AdvertisingKind, placement: AdvertisingPlacement): void;
}

export const noAndroidAnalytics = (): AndroidAnalyticsService => ({
  logLevel() {},
  logStars() {},
  logBooster() {},
  logBonus() {},
  logCollection() {},
  logPurchase() {},
  logGainedMoney() {},
  logSpentMoney() {},
  logLives() {},
  logAdStart() {},
  logAdComplete() {},
});
