/**
 * The rewards for an episode's stars, and its collection: three souvenirs and four facts, most of them from bonus
 * levels, the third souvenir for collecting all three star rewards.
 */
import { episodeStars } from '../../match3_level/model/constants';
import { services } from '../../platform/services/services';
import type { EpisodeId } from '../ids';
import { LevelLogic } from '../level_logic';
import { Locations } from '../locations';
import { PlayerProgress } from './progress';
import type { RewardBundle } from './reward';

const souvenirs = [1, 2, 3] as const;
const facts = [1, 2, 3, 4] as const;

export abstract class PlayerCollection extends PlayerProgress {
  /** Collected items at which a collection reward is due. */
  static readonly collectionUnlockCount = [3, 6, 7] as const;

  // ---- star rewards

  starsRewardCollectedFor(episode: EpisodeId, index: number): boolean {
    return this.progress[episode]?.starsReward?.includes(index) ?? false;
  }

  allStarsRewardCollectedFor(episode: EpisodeId): boolean {
    return episodeStars.every((_, index) => this.starsRewardCollectedFor(episode, index));
  }

  /** The index of the first star reward that is reached but not collected. */
  getFirstStarsRewardIndex(episode: EpisodeId): number | undefined {
    const sum = this.starsCountByEpisode(episode);
    const index = episodeStars.findIndex(
      (stars, reward) => sum >= stars && !this.starsRewardCollectedFor(episode, reward),
    );
    return index < 0 ? undefined : index;
  }

  /** The stars required for its reward: 20, 40 or 60. */
  isStarsRewardAvailable(episode: EpisodeId): number | undefined {
    const index = this.getFirstStarsRewardIndex(episode);
    return index === undefined ? undefined : episodeStars[index];
  }

  canGetStarsReward(episode: EpisodeId): boolean {
    return !Locations.isEventEpisode(episode) && this.getFirstStarsRewardIndex(episode) !== undefined;
  }

  leftStarsForReward(episode: EpisodeId): number {
    const sum = this.starsCountByEpisode(episode);
    const next = episodeStars.find((stars) => stars > sum);
    return next === undefined ? 0 : next - sum;
  }

  applyStarsReward(episode: EpisodeId, index: number, reward: RewardBundle): void {
    const entry = this.progressEntry(episode);
    entry.starsReward ??= [];
    if (!entry.starsReward.includes(index)) entry.starsReward.push(index);
    this.applyReward(reward, `stars_reward_${episode}_${index}`);
    if (this.isWholeCollectionUnlocked(episode)) services.androidAnalytics.logCollection(episode);
  }

  // ---- souvenirs and facts

  isSouvenirUnlocked(episode: EpisodeId, souvenir: number): boolean {
    if (souvenir === 3 && !Locations.isEventEpisode(episode)) return this.allStarsRewardCollectedFor(episode);
    return this.isLevelCompleted(LevelLogic.souvenirLevelByNumber(episode, souvenir));
  }

  isFactUnlocked(episode: EpisodeId, fact: number): boolean {
    return this.isLevelCompleted(LevelLogic.factLevelByNumber(episode, fact));
  }

  isWholeCollectionUnlocked(episode: EpisodeId): boolean {
    return this.collectionUnlockedCount(episode) === souvenirs.length + facts.length;
  }

  collectionUnlockedCount(episode: EpisodeId): number {
    return (
      souvenirs.filter((souvenir) => this.isSouvenirUnlocked(episode, souvenir)).length +
      facts.filter((fact) => this.isFactUnlocked(episode, fact)).length
    );
  }

  // ---- collection rewards

  /** The items required for the next reward; nothing if all have been collected. */
  collectionRewardNextTarget(episode: EpisodeId): number | undefined {
    const taken = this.progress[episode]?.collectionReward ?? 0;
    return PlayerCollection.collectionUnlockCount.find((count) => count > taken);
  }

  collectionRewardAvailable(episode: EpisodeId): boolean {
    const target = this.collectionRewardNextTarget(episode);
    return target !== undefined && this.collectionUnlockedCount(episode) >= target;
  }

  applyCollectionReward(episode: EpisodeId, itemsCount: number, reward: RewardBundle): void {
    this.progressEntry(episode).collectionReward = itemsCount;
    this.applyReward(reward, `collection_reward_${episode}_${itemsCount}`);
  }

  /** Stores the open collection rewards reported by the game server, for this session only. */
  setCollectionRewards(episode: EpisodeId, rewards: unknown): void {
    this.collectionRewards.set(String(episode), rewards);
  }

  /** The event episodes in the album: those with a souvenir, then the current one. */
  participatedEvents(): EpisodeId[] {
    const events: EpisodeId[] = Object.keys(this.eventProgress).filter((episode) =>
      this.isSouvenirUnlocked(episode, 1),
    );
    const running = Locations.eventEpisode();
    return running === undefined || events.includes(running) ? events : [...events, running];
  }
}
