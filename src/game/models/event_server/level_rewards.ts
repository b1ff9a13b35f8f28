/**
 * What winning levels gives besides the next level: the best scores on this device, the rewards for a first win, the
 * locks of bonus levels, star and collection rewards, and the coins in the piggy bank.
 */
import { random } from '../../../engine';
import { Config } from '../../config/config';
import { recordClock } from '../../platform/time';
import type { BonusLevelLocks } from '../../transport/actions/actions';
import type { EpisodeId, LevelId } from '../ids';
import { LevelLogic } from '../level_logic';
import { Locations } from '../locations';
import type { RewardBundle } from '../player/reward';
import { readMap, writeJson } from '../storage/json_record';
import { EventSchedule } from './event_schedule';
import {
  bonusLevelBoosters,
  collectionRewards,
  eventFinalReward,
  ingameBoosterRewards,
  starsMoneyRewards,
  startupBoosterRewards,
} from './tables';

const highscoresKey = 'highscores';

export interface FirstWinRewards {
  money?: number;
  /** ms */
  unlimitedLivesDuration?: number;
  boosterPack?: readonly string[];
}

export abstract class LevelRewards extends EventSchedule {
  // ---- scores and first wins

  getHighscore(id: LevelId): number {
    return readMap<number>(highscoresKey)[id] ?? 0;
  }

  setHighscore(id: LevelId, score: number): void {
    const scores = readMap<number>(highscoresKey);
    const best = scores[id];
    if (best === undefined || best < score) writeJson(highscoresKey, { ...scores, [id]: score });
  }

  /** Records the score of a win, and gives the rewards of the first win of a bonus or last event level. */
  setLevelProgress(id: LevelId, _stars: number, score: number): FirstWinRewards {
    this.setHighscore(id, score);
    if (this.isLevelCompleted(id)) return {};
    if (LevelLogic.isBonusLevel(id)) return { boosterPack: bonusLevelBoosters };
    if (!LevelLogic.isEventLevel(id) || !isLastEventLevel(id)) return {};
    const { money, unlimitedLives, boosterPackReward } = eventFinalReward;
    return { money, unlimitedLivesDuration: unlimitedLives, boosterPack: boosterPackReward };
  }

  // ---- locks of bonus levels

  /** Locks the bonus level that branches off a regular level; the first of an episode isn't locked. */
  unlockBonusLevelFor(id: number): BonusLevelLocks | undefined {
    const index = LevelLogic.levelIndexInEpisode(id);
    const [bonus] =
      Object.entries(LevelLogic.bonusLevelsRelations).find(([, branch]) => branch === index) ?? [];
    if (bonus === undefined || bonus === '1') return undefined;
    return this.startBonusLevelWait(`${LevelLogic.episodeByLevel(id)}_${bonus}`);
  }

  startBonusLevelWait(id: string): BonusLevelLocks {
    return this.setBonusLevelTime(id, recordClock.now() / 1000 + Config.bonusLevel.unlock.time);
  }

  /** `opensAt`: s, device clock. Saved when the response that contains it is applied. */
  setBonusLevelTime(id: string, opensAt: number): BonusLevelLocks {
    const wait = { [id]: opensAt };
    this.bonusLevelUnlock = { ...this.bonusLevelUnlock, ...wait };
    return wait;
  }

  // ---- boosters, star and collection rewards

  /** One of those the level allows: "advertising_" and the booster's name. */
  getRandomStartupBooster(id: LevelId): string | null {
    const allowed = LevelLogic.getLevelData(id)?.startup_boosters ?? {};
    const names = Object.keys(allowed).filter((name) => allowed[name]);
    return names.length > 0 ? `advertising_${random.pick(names)}` : null;
  }

  getStarsReward(_episode: EpisodeId, index: number): RewardBundle {
    const money = starsMoneyRewards[index];
    if (index === 0) return { money };
    const hasBoth = index === 2;
    const isIngame = random.next() < 0.5;
    return {
      ...(hasBoth || isIngame ? { ingameBooster: random.pick(ingameBoosterRewards) } : {}),
      ...(hasBoth || !isIngame ? { startupBooster: random.pick(startupBoosterRewards) } : {}),
      money,
    };
  }

  /** The reward for the items collected in an episode; nothing if there are too few or they were already rewarded. */
  getCollectionReward(episode: EpisodeId, itemsCount: number): RewardBundle | undefined {
    const reward = collectionRewards[itemsCount];
    const progress = this.progress[episode];
    if (Locations.isEventEpisode(episode) || !reward || !progress) return undefined;
    if ((progress.collectionReward ?? 0) >= itemsCount) return undefined;
    const wonBonusLevels = Object.keys(progress.levels).filter((id) => LevelLogic.isBonusLevel(id)).length;
    const thirdSouvenir = progress.starsReward?.includes(2) ? 1 : 0;
    return wonBonusLevels + thirdSouvenir >= itemsCount ? reward : undefined;
  }

  // ---- the piggy bank

  /** Starts a piggy bank if the last one ended long enough ago; returns whether it did. */
  checkPiggyBankEvent(time: number = recordClock.now()): boolean {
    const { startLevel, duration, refillDuration } = Config.piggyBank;
    if (this.level < startLevel) return false;
    const { piggyBankExpireAt: lastEnd } = this;
    if (lastEnd && time - lastEnd * 1000 <= refillDuration - duration) return false;
    this.updateAttributes({
      piggyBankExpireAt: time / 1000 + duration / 1000,
      piggyBankRejected: false,
      piggyBankMoney: 0,
    });
    return this.isPiggyBankAvailable();
  }

  /** Puts coins for newly won stars into the bank, up to its limit. Saved when the response is applied. */
  piggyBankUpdateMoney(id: LevelId, stars: number): void {
    const newStars = stars - this.getStars(id);
    if (newStars <= 0) return;
    const money = (this.piggyBankMoney ?? 0) + newStars * Config.piggyBank.moneyPerStar;
    this.piggyBankMoney = Math.min(money, this.getPiggyBankCapacity());
  }
}

function isLastEventLevel(id: string): boolean {
  const episode = LevelLogic.episodeByLevel(id);
  return episode !== undefined && LevelLogic.eventLevelNumber(id) === LevelLogic.lastLevelByEpisode(episode);
}
