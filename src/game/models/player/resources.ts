/**
 * The player's lives, coins and boosters, and how a reward is granted.
 *
 * Lives aren't restored by a timer: the saved pair (`lives`, `livesUpdatedAt`) says how many there were when the
 * current restore period began, and the rest is always computed from the device clock.
 */
import {
  ingameBoosterInfo,
  startupBoosterInfo,
  startupBoostersUnlockLevel,
} from '../../match3_level/model/constants';
import { services } from '../../platform/services/services';
import { recordClock } from '../../platform/time';
import { PlayerRecord } from './player_record';
import { nameAndCount, type RewardBundle } from './reward';

type Stock = Record<string, number>;

const isIngameBooster = (name: string): name is keyof typeof ingameBoosterInfo =>
  Object.hasOwn(ingameBoosterInfo, name);
const isStartupBooster = (name: string): name is keyof typeof startupBoosterInfo =>
  Object.hasOwn(startupBoosterInfo, name);

const moreLivesDialog = 'more_lives_dialog';

export abstract class PlayerResources extends PlayerRecord {
  static readonly maxLives = 5;
  /** ms */
  static readonly livesRestoreDuration = 1_800_000;
  /** ms */
  static readonly unlimitedLivesDuration = 43_200_000;
  /** coins */
  static readonly prices = { fiveLives: 100 } as const;
  static readonly boostersGiftAmount = 1;
  static readonly firstPurchaseGift: RewardBundle = {
    unlimitedLives: 3_600_000,
    ingameBooster: ['hammer', 3],
  };

  // ---- lives

  /** ms since the current restore period began; negative after the clock was set back. */
  private restoringFor(): number | undefined {
    if (!this.livesUpdatedAt) return undefined;
    const now = recordClock.now();
    // Started while the clock was far ahead: the player mustn't have to wait until that time.
    if (this.livesUpdatedAt - now > PlayerResources.livesRestoreDuration) {
      this.updateAttributes({ livesUpdatedAt: now });
    }
    return now - this.livesUpdatedAt;
  }

  /** The current lives, including restored ones. */
  restorableLives(): number {
    const { maxLives, livesRestoreDuration } = PlayerResources;
    const restored = Math.floor((this.restoringFor() ?? 0) / livesRestoreDuration);
    return Math.min(maxLives, (this.lives ?? 0) + Math.max(0, restored));
  }

  /** ms until the next life is restored */
  timeToLivesRestore(): number {
    const { livesRestoreDuration } = PlayerResources;
    const restoringFor = this.restoringFor();
    if (restoringFor === undefined || this.hasMaxLives()) return 0;
    return livesRestoreDuration - (restoringFor % livesRestoreDuration);
  }

  leftLivesToMax(): number {
    return PlayerResources.maxLives - this.restorableLives();
  }

  hasMaxLives(): boolean {
    return this.restorableLives() >= PlayerResources.maxLives;
  }

  restorableLivesString(): string {
    return this.hasUnlimitedLives() ? '' : String(this.restorableLives());
  }

  /** The start of the restore period to save with a new number of lives (ms): the current one, or a new one. */
  livesUpdateAtForRestore(): number {
    const left = this.timeToLivesRestore();
    return left > 0 ? recordClock.now() - (PlayerResources.livesRestoreDuration - left) : recordClock.now();
  }

  addLives(count = 1): void {
    this.updateAttributes({
      lives: Math.min(PlayerResources.maxLives, this.restorableLives() + count),
      livesUpdatedAt: this.livesUpdateAtForRestore(),
    });
  }

  /** Refused while lives are unlimited. */
  setLives(count: number): number | undefined {
    if (this.hasUnlimitedLives() || !(count >= 0)) return undefined;
    this.updateAttributes({ lives: count, livesUpdatedAt: this.livesUpdateAtForRestore() });
    return count;
  }

  /** Refills the lives, and starts or extends unlimited lives by a duration in ms. */
  getUnlimitedLives(duration: number = PlayerResources.unlimitedLivesDuration): void {
    this.addLives(PlayerResources.maxLives);
    const start = this.hasUnlimitedLives() ? (this.unlimitedLivesExpireAt ?? 0) : recordClock.now();
    this.updateAttributes({ unlimitedLivesExpireAt: start + duration });
  }

  hasUnlimitedLives(): boolean {
    return (this.unlimitedLivesExpireAt ?? 0) > recordClock.now();
  }

  /** ms */
  timeToFinishUnlimitedLives(): number {
    return this.unlimitedLivesExpireAt ? this.unlimitedLivesExpireAt - recordClock.now() : 0;
  }

  purchaseLives(): void {
    this.addLives(PlayerResources.maxLives);
    this.takeMoney(PlayerResources.prices.fiveLives, 'lives');
    services.androidAnalytics.logLives('hard_currency', moreLivesDialog);
  }

  getLifeFromAdvertising(): void {
    this.addLives(1);
    services.androidAnalytics.logLives('advertising', moreLivesDialog);
  }

  // ---- coins

  /** `target` is what the coins were earned for, for analytics. */
  addMoney(amount: number, target?: string): number {
    services.analytics.exec('earn_virtual_currency', { value: amount, target });
    services.androidAnalytics.logGainedMoney(target, amount);
    this.updateAttributes({ money: (this.money ?? 0) + amount });
    return this.money;
  }

  takeMoney(amount: number, target: string): number | undefined {
    if (!(amount >= 0)) return undefined;
    services.analytics.exec('spend_virtual_currency', { item_name: target, value: amount });
    services.androidAnalytics.logSpentMoney(target, amount);
    this.updateAttributes({ money: Math.max(0, (this.money ?? 0) - amount) });
    return this.money;
  }

  // ---- boosters

  giveBooster(name: string, count = 1): void {
    if (!(count > 0) || !isIngameBooster(name)) return;
    this.updateAttributes({ boosters: changed(this.boosters, name, count) });
  }

  takeBooster(name: string): void {
    if (!isIngameBooster(name)) return;
    this.updateAttributes({ boosters: changed(this.boosters, name, -1) });
  }

  boostersAmount(name: string): number {
    return this.boosters?.[name] ?? 0;
  }

  giveStartupBooster(name: string, count = 1): void {
    if (!(count > 0) || !isStartupBooster(name)) return;
    this.updateAttributes({ startupBoosters: changed(this.startupBoosters, name, count) });
  }

  takeStartupBooster(name: string): void {
    if (!isStartupBooster(name) || !this.isStartupBoostersUnlocked()) return;
    this.updateAttributes({ startupBoosters: changed(this.startupBoosters, name, -1) });
  }

  /** At most 99, which is what a counter can show; the actual stock has no limit. */
  startupBoostersAmount(name: string): number {
    return Math.min(99, this.startupBoosters?.[name] ?? 0);
  }

  isBoosterUnlocked(name: string): boolean {
    return isIngameBooster(name) && this.level >= ingameBoosterInfo[name].unlockLevel;
  }

  isStartupBoostersUnlocked(): boolean {
    return this.level >= startupBoostersUnlockLevel;
  }

  isAdvertisingStartupBoosterAvailable(): boolean {
    return this.advertisingStartupBoosterCharged || services.advertising.checkRewarded('startupBooster');
  }

  purchaseBooster(name: string, kind: 'startup' | 'ingame'): void {
    const target = `${kind}_${name}`;
    if (kind === 'startup' && isStartupBooster(name)) {
      this.giveStartupBooster(name, startupBoosterInfo[name].amount);
      this.takeMoney(startupBoosterInfo[name].price, target);
    } else if (kind === 'ingame' && isIngameBooster(name)) {
      this.giveBooster(name, ingameBoosterInfo[name].amount);
      this.takeMoney(ingameBoosterInfo[name].price, target);
    }
  }

  /** Gives the booster unlocked by the frontier level that was just won. */
  checkBoosterGift(): [name: string, count: number] | undefined {
    if (this.currentLevel !== this.level) return undefined;
    const name = Object.keys(ingameBoosterInfo)
      .filter(isIngameBooster)
      .find((booster) => ingameBoosterInfo[booster].unlockLevel === this.level);
    if (!name) return undefined;
    this.giveBooster(name, PlayerResources.boostersGiftAmount);
    return [name, PlayerResources.boostersGiftAmount];
  }

  // ---- rewards

  /** `target` names the reward in analytics. */
  applyReward(reward: RewardBundle, target?: string): RewardBundle {
    if (reward.money) this.addMoney(reward.money, target);
    if (reward.unlimitedLives) this.getUnlimitedLives(reward.unlimitedLives);
    if (reward.ingameBooster) this.giveBooster(...nameAndCount(reward.ingameBooster));
    if (reward.startupBooster) this.giveStartupBooster(...nameAndCount(reward.startupBooster));
    for (const entry of reward.boosterPack ?? []) this.giveBooster(...nameAndCount(entry));
    for (const entry of reward.startupBoosterPack ?? []) this.giveStartupBooster(...nameAndCount(entry));
    return reward;
  }
}

/** The stock with more or fewer of a booster; never below zero. */
function changed(stock: Stock | undefined, name: string, by: number): Stock | undefined {
  const count = stock?.[name] ?? 0;
  return by < 0 && count <= 0 ? stock : { ...stock, [name]: count + by };
}
