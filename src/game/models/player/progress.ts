/**
 * The player's progress on the map: the frontier level, the episode shown, event episodes and the theater, the stars
 * of every level, what is completed and unlocked, and the time locks of bonus levels.
 *
 * A theater level has two ids, one on the map and one while played; both share the same progress.
 */
import { Config } from '../../config/config';
import { Integration } from '../../platform/integration';
import { services } from '../../platform/services/services';
import { recordClock } from '../../platform/time';
import type { EpisodeId, LevelId } from '../ids';
import { LevelLogic } from '../level_logic';
import { Locations } from '../locations';
import { getBonusLevelAdCounter, getBonusLevelAdNormalizedCounter } from '../storage/local_records';
import { newEpisodeProgress, PlayerTimedEvents } from './timed_events';

export type EpisodeChange = 'next' | 'previous' | 'event' | 'globe' | 'old' | 'theater';

/** Where the stars of a level are stored: the key of the progress entry, and the level's id within it. */
function progressPlace(id: LevelId): { key: string; levelId: string } {
  if (LevelLogic.isTheaterLevel(id)) {
    return { key: Locations.theaterEpisode, levelId: theaterLevel(LevelLogic.eventLevelNumber(id)) };
  }
  const key = LevelLogic.isEventLevel(id) ? 'event' : String(LevelLogic.episodeByLevel(id));
  return { key, levelId: String(id) };
}

const theaterLevel = (number: number): string => `${Locations.theaterEpisode}_${number}`;

export abstract class PlayerProgress extends PlayerTimedEvents {
  /** The lowest frontier level for the notice of a seasonal event. */
  static readonly eventMinLevel = 15;
  static readonly maxEpisodeStarCount = 60;
  /** What the dialog shows when an event episode is finished; here the unlimited lives are in seconds. */
  static readonly eventFinalReward = {
    money: 100,
    unlimitedLives: 86_400,
    booster_crystal: 1,
    booster_hammer: 1,
  } as const;

  // ---- the frontier and the episode shown

  /** Advances the frontier if the level just won is the frontier level. */
  changeLevel(): void {
    if (this.currentLevel !== this.level) return;
    const level = this.level + 1;
    if (LevelLogic.levelIndexInEpisode(this.level) !== 0) {
      this.updateAttributes({ level });
      return;
    }
    const episode = this.episode + 1;
    this.updateAttributes({ level, episode, currentEpisode: episode, currentLevel: level });
  }

  /** Records the level being started, and shows its episode. */
  changeCurrentLevel(id: LevelId): void {
    const episode = LevelLogic.episodeByLevel(id);
    if (LevelLogic.isEventLevel(id) || episode === undefined) return;
    this.updateAttributes({
      currentLevel: id,
      currentEpisode: LevelLogic.isTheaterLevel(id) ? Locations.theaterEpisode : episode,
    });
  }

  /** Sets the map to the episode of the level last played. */
  adjustCurrentEpisode(): void {
    const played = LevelLogic.episodeByLevel(LevelLogic.lastPlayedLevel);
    const frontier = this.episodesFinished() ? this.episode - 1 : this.episode;
    // There is no map after the very last level.
    const currentEpisode = played !== undefined && Locations.isValidEpisode(played) ? played : frontier;
    this.updateAttributes({ currentEpisode });
  }

  /** Changes the episode shown on the map; false if there is no such episode. */
  changeCurrentEpisode(change: EpisodeChange): boolean {
    const shown = this.currentEpisode;
    if (change !== 'old') this.oldCurrentEpisode = shown;
    const episode = this.episodeAfter(change, shown);
    if (episode === undefined) return false;
    this.updateAttributes({ currentEpisode: episode });
    return true;
  }

  private episodeAfter(change: EpisodeChange, shown: EpisodeId): EpisodeId | undefined {
    const neighbour = (by: 1 | -1) => {
      const episode = Number(shown) + by;
      return Locations.isRegularEpisode(episode) ? episode : undefined;
    };
    switch (change) {
      case 'next':
        return neighbour(1);
      case 'previous':
        return neighbour(-1);
      case 'event':
        return Locations.eventEpisode();
      case 'globe':
        return Math.min(Locations.count, this.episode);
      case 'old':
        return this.oldCurrentEpisode;
      case 'theater':
        return this.isEventActive('theater') ? Locations.theaterEpisode : undefined;
      default:
        return shown;
    }
  }

  // ---- seasonal event episodes

  /** Starts counting the levels won in another event episode. */
  changeEventKeyBy(id: LevelId): void {
    if (!LevelLogic.isEventLevel(id)) return;
    const episode = String(LevelLogic.episodeByLevel(id));
    if (episode !== this.eventKey) this.updateAttributes({ eventKey: episode, eventLevelId: 0 });
  }

  changeEventLevel(id: LevelId): void {
    if (!LevelLogic.isEventLevel(id)) return;
    const number = LevelLogic.eventLevelNumber(id);
    const episode = String(LevelLogic.episodeByLevel(id));
    const best = this.eventProgress[episode] ?? 0;
    this.eventProgress[episode] = Math.max(best, number);
    if ((this.eventLevelId ?? 0) < number) this.updateAttributes({ eventLevelId: number });
  }

  /** The number of the event level to play next; nothing for other episodes. */
  currentEventLevelNumber(episode: EpisodeId | undefined): number | undefined {
    if (!Locations.isEventEpisode(episode)) return undefined;
    return episode === this.eventKey ? (this.eventLevelId ?? 0) + 1 : 1;
  }

  currentEventLevel(episode: EpisodeId | undefined): string | undefined {
    const number = this.currentEventLevelNumber(episode);
    return number === undefined ? undefined : `${episode}_${number}`;
  }

  previousEventLevel(episode: EpisodeId | undefined): string | undefined {
    const number = this.currentEventLevelNumber(episode);
    return number === undefined ? undefined : `${episode}_${number - 1}`;
  }

  // ---- the theater

  changeTheaterLevel(id: LevelId): void {
    if (!LevelLogic.isTheaterLevel(id)) return;
    const won = LevelLogic.eventLevelNumber(id);
    this.updateAttributes({ theaterLevelId: Math.max(this.theaterLevelId ?? 0, won) });
  }

  /** Losing a level sends the visit back to its first level. */
  resetTheaterLevel(id: LevelId): void {
    if (!LevelLogic.isTheaterLevel(id)) return;
    this.updateAttributes({ theaterLevelId: 0 });
    this.progress[Locations.theaterEpisode] = newEpisodeProgress();
    this.save();
  }

  currentTheaterLevelNumber(): number {
    return (this.theaterLevelId ?? 0) + 1;
  }

  /** Only while the map shows the theater. */
  currentTheaterLevel(): string | undefined {
    if (!Locations.isTheaterEpisode(this.currentEpisode)) return undefined;
    return theaterLevel(this.currentTheaterLevelNumber());
  }

  previousTheaterLevel(): string | undefined {
    if (!Locations.isTheaterEpisode(this.currentEpisode)) return undefined;
    return theaterLevel(this.currentTheaterLevelNumber() - 1);
  }

  // ---- stars

  /** Keeps the stars of a level's best win. */
  setStars(id: LevelId | undefined, stars: number): void {
    if (!id || this.getStars(id) > stars) return;
    const { key, levelId } = progressPlace(id);
    const entry = this.progressEntry(key);
    entry.levels[levelId] = stars;
    entry.sum = Object.values(entry.levels).reduce((sum, count) => sum + count, 0);
    this.save();
  }

  getStars(id: LevelId): number {
    const { key, levelId } = progressPlace(id);
    return this.progress[key]?.levels[levelId] ?? 0;
  }

  starsCountByEpisode(key: EpisodeId): number {
    return this.progress[key]?.sum ?? 0;
  }

  /** The progress of an episode, created if there is none yet. */
  protected progressEntry(key: EpisodeId) {
    const entry = this.progress[key] ?? newEpisodeProgress();
    this.progress[key] = entry;
    return entry;
  }

  // ---- completed and unlocked

  isLevelCompleted(id: LevelId): boolean {
    if (LevelLogic.isEventLevel(id)) {
      const won = this.eventProgress[String(LevelLogic.episodeByLevel(id))] ?? 0;
      return won >= LevelLogic.eventLevelNumber(id);
    }
    const { key, levelId } = progressPlace(id);
    return this.progress[key]?.levels[levelId] !== undefined;
  }

  isEpisodeCompleted(episode: EpisodeId): boolean {
    if (Locations.isEventEpisode(episode)) {
      return this.eventProgress[episode] === LevelLogic.lastLevelByEpisode(episode);
    }
    if (Locations.isTheaterEpisode(episode)) {
      return this.theaterLevelId === LevelLogic.lastLevelByEpisode(Locations.theaterEpisode);
    }
    return this.level > LevelLogic.lastLevelByEpisode(episode);
  }

  /** Whether the player has finished the last travel episode. */
  episodesFinished(): boolean {
    return this.episode > Locations.count;
  }

  isBasicLevelsCompleted(): boolean {
    return this.isEpisodeCompleted(Locations.count);
  }

  /** Doesn't include the time lock of a bonus level: see `getBonusLevelTime`. */
  isLevelUnlocked(id: LevelId): boolean {
    if (LevelLogic.isEventLevel(id)) return this.isEventLevelUnlocked(id);
    if (LevelLogic.isTheaterLevel(id)) return this.isTheaterLevelUnlocked(id);
    const episode = Number(LevelLogic.episodeByLevel(id));
    if (episode < this.episode) return true;
    if (!LevelLogic.isBonusLevel(id)) return Number(id) <= this.level;
    const branch = LevelLogic.bonusLevelsRelations[LevelLogic.bonusLevelNumber(id)];
    return branch !== undefined && this.level > LevelLogic.levelNumberByIndex(episode, branch);
  }

  isEventLevelUnlocked(id: string): boolean {
    const next = this.currentEventLevelNumber(LevelLogic.episodeByLevel(id)) ?? 0;
    return LevelLogic.eventLevelNumber(id) <= next;
  }

  isTheaterLevelUnlocked(id: string): boolean {
    return LevelLogic.eventLevelNumber(id) <= this.currentTheaterLevelNumber();
  }

  // ---- time locks of bonus levels

  /** Adds unlock times: s, device clock. */
  updateBonusLevelTime(times: Readonly<Record<string, number>>): void {
    this.updateAttributes({ bonusLevelUnlock: { ...this.bonusLevelUnlock, ...times } });
  }

  removeBonusLevelTime(id: LevelId): void {
    if (!this.bonusLevelUnlock) return;
    const { [id]: _, ...others } = this.bonusLevelUnlock;
    this.updateAttributes({ bonusLevelUnlock: others });
  }

  /** ms until the level unlocks; every video ad watched for it takes some time off */
  getBonusLevelTime(id: LevelId): number {
    const now = recordClock.now();
    const longest = Config.bonusLevel.unlock.time * 1000;
    let wait = (this.bonusLevelUnlock?.[id] ?? 0) * 1000 - now;
    // A lock that started while the phone's clock was ahead is restarted.
    if (Integration.isNative && wait > longest) {
      this.updateBonusLevelTime({ [id]: (now + longest) / 1000 });
      wait = longest;
    }
    const reduction = getBonusLevelAdCounter(id) * Config.bonusLevel.ad.reductionTime * 1000;
    return Math.max(0, wait - reduction);
  }

  isBonusLevelAdAvailable(id: LevelId): boolean {
    return (
      getBonusLevelAdNormalizedCounter(id) < Config.bonusLevel.ad.count &&
      services.advertising.checkRewarded('bonusLevel')
    );
  }
}
