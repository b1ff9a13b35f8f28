/**
 * When the optional parts of the game are available: the wheel, the daily and progressive rewards, the reward for
 * video ads, the piggy bank, the newbie offer, sales, the request for a rating, and the notices that open on their
 * own.
 *
 * Times on the player clock are measured on the device clock until the first server time has arrived.
 */
import { clock, storage } from '../../../engine';
import { Config } from '../../config/config';
import { Integration } from '../../platform/integration';
import { services } from '../../platform/services/services';
import { dayMs, recordClock } from '../../platform/time';
import { Locations } from '../locations';
import { readJson, writeJson } from '../storage/json_record';
import { isViewedToday, loadDailyVisits } from '../storage/local_records';
import { PlayerCollection } from './collection';
import type { RewardBundle } from './reward';
import { eventStatus } from './timed_events';

const gacha = {
  playLevel: 'play_level',
  freeSpin: 'free_spin',
  advertising: 'advertising',
  unavailable: 'unavailable',
} as const;
export type GachaStatus = (typeof gacha)[keyof typeof gacha];

/** The purchases made in a sale. `date` identifies the format of the record. */
export interface SaleData {
  key: string;
  count: number;
  date: string;
}

const saleDataForm = '20190412';
const purchasesPerSale = 3;

/** Notices open at every third start of the game in a day, beginning with the first. */
const isNoticeStart = (): boolean => loadDailyVisits() % 3 === 1;

export abstract class PlayerOffers extends PlayerCollection {
  static readonly gacha = gacha;
  static readonly newbieOfferStartLevel = 15;
  static readonly rateMinLevel = 16;
  /** ms */
  static readonly regattaEventDisplayInterval = 7_200_000;
  /** coins */
  static readonly dailyRewardAdditionalMoney = 20;
  /** coins */
  static readonly starsRewardAdditionalMoney = 20;
  /** The five rewards of a day, in the order in which they are collected. */
  static readonly progressiveRewards: readonly RewardBundle[] = [
    { ingameBooster: ['hammer', 1] },
    { ingameBooster: ['balloon', 1] },
    { unlimitedLives: 1_200_000 },
    { ingameBooster: ['crystal', 1] },
    { money: 100 },
  ];

  /** ms on the player clock */
  protected playerTime(): number {
    return this.time ?? clock.now();
  }

  /** ms on the device clock as corrected by the server's last response */
  serverTime(): number {
    return clock.now() + this.timeDelta;
  }

  // ---- the wheel

  isGachaAvailable(): boolean {
    return Config.enableGacha && this.level > 9;
  }

  getGachaStatus(): GachaStatus {
    const isOnWay = Locations.isRegularEpisode(this.currentEpisode) && !this.isBasicLevelsCompleted();
    if (!this.isGachaAvailable() || !(isOnWay || this.isWonLevelsToday)) return gacha.unavailable;
    if (this.needCompleteLevelForGacha()) return gacha.playLevel;
    if (this.gachaFreeSpinAvailable) return gacha.freeSpin;
    return services.advertising.checkRewarded('gacha') ? gacha.advertising : gacha.unavailable;
  }

  needCompleteLevelForGacha(): boolean {
    return !this.isWonLevelsToday;
  }

  needShowGachaAfterLevel(): boolean {
    const status = this.getGachaStatus();
    return !this.gachaShown && (status === gacha.freeSpin || status === gacha.advertising);
  }

  setGachaShown(shown: unknown): void {
    this.gachaShown = Boolean(shown);
  }

  // ---- daily and progressive reward, reward for video ads

  /** Saved with the next change. */
  setDailyRewardAvailable(available: boolean): void {
    this.dailyRewardAvailable = available;
  }

  getProgressiveRewardAvailableCount(): number {
    return this.progressiveRewardAvailableCount ?? 0;
  }

  getProgressiveRewardGainedCount(): number {
    return this.progressiveRewardGainedCount ?? 0;
  }

  getProgressiveRewardPendingCount(): number {
    return this.getProgressiveRewardAvailableCount() - this.getProgressiveRewardGainedCount();
  }

  isProgressiveRewardEnlargeAvailable(): boolean {
    return this.getProgressiveRewardAvailableCount() < PlayerOffers.progressiveRewards.length;
  }

  isProgressiveRewardAvailableForShow(): boolean {
    if (!Integration.isNative) return false;
    const isOffered = this.level > Config.progressiveReward.minLevel;
    return (
      (isOffered && this.isProgressiveRewardEnlargeAvailable()) || this.getProgressiveRewardPendingCount() > 0
    );
  }

  /** ms until the pending rewards are ready, on the device clock corrected by the server */
  progressiveRewardTimeLeft(): number {
    const pending = this.getProgressiveRewardPendingCount();
    if (pending <= 0) return 0;
    const ripeAt = (this.progressiveRewardStartAt ?? 0) + pending * Config.progressiveReward.waitingTime;
    return Math.max(0, ripeAt - this.serverTime());
  }

  isRewardForAdsAvailable(): boolean {
    return Integration.isNative && this.level > 9;
  }

  /** ms */
  rewardForAdsTimeLeft(): number {
    const nextAt = (this.rewardForAdsGainedAt ?? 0) + Config.rewardForAdsInterval * 1000;
    return Math.max(0, nextAt - this.playerTime());
  }

  // ---- the piggy bank

  /** ms */
  piggyBankTimeLeft(): number {
    return Math.max(0, (this.piggyBankExpireAt ?? 0) * 1000 - recordClock.now());
  }

  isPiggyBankAvailable(): boolean {
    return this.piggyBankTimeLeft() > 0;
  }

  isPiggyBankAvailableForShow(): boolean {
    return this.isPiggyBankAvailable() && !isViewedToday('PiggyBankDialog');
  }

  getPiggyBankCapacity(): number {
    const { defaultCapacity, capacityPerAdvertising } = Config.piggyBank;
    return defaultCapacity + (this.piggyBankAdvertisingCount ?? 0) * capacityPerAdvertising;
  }

  isPiggyBankFull(): boolean {
    return this.getPiggyBankCapacity() === this.piggyBankMoney;
  }

  isPiggyBankEnlargeAvailable(): boolean {
    return (
      Integration.isNative && (this.piggyBankAdvertisingCount ?? 0) < Config.piggyBank.advertisingMaxCount
    );
  }

  piggyBankEnlargeCapacity(): void {
    const watched = this.piggyBankAdvertisingCount ?? 0;
    if (watched >= Config.piggyBank.advertisingMaxCount) return;
    this.updateAttributes({ piggyBankAdvertisingCount: watched + 1 });
  }

  // ---- the newbie offer

  /** ms */
  newbieOfferTimeLeft(): number {
    return this.newbiePackExpiredAt ? Math.max(0, this.newbiePackExpiredAt - this.playerTime()) : 0;
  }

  isNewbieOfferAvailableForDisplay(): boolean {
    const isSold = services.shop.creditPackages.byType('newbie_pack').length > 0;
    return isSold && Boolean(this.newbiePackExpiredAt);
  }

  isNewbieOfferAvailableForLoad(): boolean {
    return Boolean(this.newbiePackExpiredAt) || !this.isLevelCompleted(PlayerOffers.newbieOfferStartLevel);
  }

  isNewbieOfferLastChance(): boolean {
    return Boolean(this.newbiePackExpiredAt) && this.newbieOfferTimeLeft() === 0;
  }

  // ---- sales and payments

  /** The purchases in the current sale; false without one. */
  getSaleData(): SaleData | false {
    const key = services.shop.sales.current()?.key;
    if (key === undefined) return false;
    const data = readJson<SaleData>('sale');
    return data?.key === key && data.date === saleDataForm ? data : { key, count: 0, date: saleDataForm };
  }

  salePurchasesAvailable(): boolean {
    const data = this.getSaleData();
    return data !== false && data.count < purchasesPerSale;
  }

  incrementSalePurchases(): void {
    const data = this.getSaleData();
    if (data) writeJson('sale', { ...data, count: data.count + 1 });
  }

  saleDisplayAvailable(): boolean {
    return this.salePurchasesAvailable() && isNoticeStart();
  }

  isPaying(): boolean {
    return (this.lastPaymentAt ?? 0) > 0;
  }

  // ---- notices that open on their own

  /** Asks for a rating a day after the player was created. */
  showRateDialog(): boolean {
    return (
      Integration.isPlatform('native') &&
      this.level >= PlayerOffers.rateMinLevel &&
      !this.ratedAs &&
      recordClock.now() - (this.createdAt ?? 0) * 1000 >= dayMs
    );
  }

  /** At most once in two hours; returning true counts as shown. */
  regattaEventDialogDisplayAvailable(): boolean {
    if (this.getEventStatus('regatta') === eventStatus.needInternet) return true;
    const shownAt = Number(storage.get('regattaEventDisplayedAt')) || 0;
    if (shownAt + PlayerOffers.regattaEventDisplayInterval >= clock.now()) return false;
    storage.set('regattaEventDisplayedAt', String(clock.now()));
    return true;
  }

  theaterEventDialogDisplayAvailable(): boolean {
    if (this.getEventStatus('theater') === eventStatus.needInternet) return true;
    return !this.isEpisodeCompleted(Locations.theaterEpisode) && isNoticeStart();
  }
}
