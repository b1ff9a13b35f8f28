/**
 * Interprets level ids: the kind of level, its episode, its number there, what it adds to the collection, and where
 * its record is.
 *
 * | kind    | id                                                        | episode          |
 * |---------|-----------------------------------------------------------|------------------|
 * | regular | 41: numbered across the episodes, 20 each                 | 3                |
 * | bonus   | "3_2": episode, number 1 to 6                             | 3                |
 * | event   | "new_year_5"                                              | "new_year"       |
 * | theater | "theater_3" on the map and in the save                    | "theater"        |
 * |         | "theater_four_3" while played, with the board set in play | "theater_four"   |
 */
import { levelData } from '../data/level_data';
import { branchLevels, levelsPerEpisode } from '../data/locations/places';
import { isHardByPlan } from '../levels/hard_levels';
import { hasLevels, loadLevels } from '../levels/levels';
import type { LevelRecord } from '../match3_level/model/record';
import type { EpisodeId, LevelId } from './ids';
import { Locations } from './locations';
import { getCurrentPlayer } from './player/current_player';

/** Bonus level to the index of the regular level it branches off. */
const bonusLevelsRelations: Readonly<Record<number, number>> = Object.fromEntries(
  branchLevels.map((index, i) => [i + 1, index]),
);

/** The bonus levels that give the facts 1 to 4; the other two give souvenirs. */
const factBonusNumbers = [1, 2, 4, 5] as const;

/** The names of the theater's board sets, in the order in which they are played. */
const theaterSets = [
  'one',
  'two',
  'three',
  'four',
  'five',
  'six',
  'seven',
  'eight',
  'nine',
  'ten',
  'eleven',
  'twelve',
  'thirteen',
  'fourteen',
  'fifteen',
] as const;

function numberAfterLast(id: string): number {
  return Number.parseInt(id.slice(id.lastIndexOf('_') + 1), 10);
}

/** The levels of an event from one souvenir to the next. */
function souvenirStep(episode: EpisodeId): number {
  return Locations.levelCount(episode) === 20 ? 5 : 3;
}

/** The episode whose records contain a level; for the theater, the current set. */
function placeOf(id: LevelId): EpisodeId {
  const played = LevelLogic.isTheaterLevel(id) ? LevelLogic.getTheaterLevelData(id).id : id;
  return LevelLogic.episodeByLevel(played) ?? '';
}

export const LevelLogic = {
  bonusLevelsRelations,

  /** The level last started or, after the frontier was won, the next one; unset until the first start. */
  lastPlayedLevel: undefined as LevelId | undefined,

  resetLastPlayedLevel(): void {
    LevelLogic.lastPlayedLevel = undefined;
  },

  // ---- kinds of level

  isPrimaryLevel(id: LevelId | undefined): id is number {
    return typeof id === 'number';
  },

  isBonusLevel(id: LevelId | undefined): id is string {
    return typeof id === 'string' && /^\d+_\d+$/.test(id);
  },

  isEventLevel(id: LevelId | undefined): id is string {
    return typeof id === 'string' && Locations.isEventEpisode(LevelLogic.episodeByLevel(id));
  },

  isTheaterLevel(id: LevelId | undefined): id is string {
    return typeof id === 'string' && id.startsWith(Locations.theaterEpisode);
  },

  // ---- episode and number

  episodeByLevel(id: LevelId | undefined): EpisodeId | undefined {
    if (typeof id === 'number') return Math.ceil(id / levelsPerEpisode);
    if (id === undefined) return undefined;
    if (LevelLogic.isBonusLevel(id)) return Number.parseInt(id, 10);
    return /^(\D+)_\d+$/.exec(id)?.[1];
  },

  /** 1 to 19, and 0 for the last level of an episode. */
  levelIndexInEpisode(id: number): number {
    return id % levelsPerEpisode;
  },

  /** The number after the last "_": of event, theater and bonus levels. */
  eventLevelNumber(id: string): number {
    return numberAfterLast(id);
  },

  bonusLevelNumber(id: string): number {
    return Number.parseInt(id.slice(id.indexOf('_') + 1), 10);
  },

  levelNumberByIndex(episode: number, index: number): number {
    return levelsPerEpisode * (episode - 1) + index;
  },

  bonusLevelNumberByIndex(episode: EpisodeId, index: number): string {
    return `${episode}_${index}`;
  },

  lastLevelByEpisode(episode: EpisodeId): number {
    if (Locations.isEventEpisode(episode) || episode === Locations.theaterEpisode) {
      return Locations.levelCount(episode);
    }
    return levelsPerEpisode * Number(episode);
  },

  // ---- the collection: four facts and three souvenirs per episode

  bonusLevelType(id: string): 'souvenir' | 'fact' {
    return LevelLogic.bonusLevelNumber(id) % 3 === 0 ? 'souvenir' : 'fact';
  },

  factNumber(id: string): number {
    const number = LevelLogic.bonusLevelNumber(id);
    return number > 2 ? number - 1 : number;
  },

  /** Not an integer for a level that gives no souvenir. */
  souvenirNumber(id: string): number {
    const episode = LevelLogic.episodeByLevel(id);
    if (LevelLogic.isEventLevel(id) && episode !== undefined)
      return numberAfterLast(id) / souvenirStep(episode);
    return LevelLogic.bonusLevelNumber(id) / 3;
  },

  isSouvenirLevel(id: LevelId): boolean {
    if (LevelLogic.isEventLevel(id)) return Number.isInteger(LevelLogic.souvenirNumber(id));
    return LevelLogic.isBonusLevel(id) && LevelLogic.bonusLevelType(id) === 'souvenir';
  },

  factLevelByNumber(episode: EpisodeId, fact: number): string {
    return `${episode}_${factBonusNumbers[fact - 1]}`;
  },

  /** Souvenir 3 of a travel episode isn't a level: "E_9" only names it. */
  souvenirLevelByNumber(episode: EpisodeId, souvenir: number): string {
    const step = Locations.isEventEpisode(episode) ? souvenirStep(episode) : 3;
    return `${episode}_${step * souvenir}`;
  },

  // ---- the theater's board sets

  /** The current set after a number of theater events; nothing while there is no set. */
  getTheaterSetPrefix(playedSets: number): string | undefined {
    const sets = theaterSets.filter((set) => hasLevels(`${Locations.theaterEpisode}_${set}`)).length;
    return theaterSets[playedSets % sets];
  },

  /** The current set, and the id under which a theater level of the map is played. */
  getTheaterLevelData(id: string): { set: string | undefined; id: string } {
    const set = LevelLogic.getTheaterSetPrefix(getCurrentPlayer().theaterPlayedSets ?? 0);
    return { set, id: id.replace('_', `_${set}_`) };
  },

  // ---- level records

  /** Whether the level's destination exists, whether it has been fetched or not. */
  hasLevel(id: LevelId): boolean {
    return hasLevels(placeOf(id));
  },

  /** Resolves when the level's record is available, or if there is none. Rejects without a connection. */
  fetchLevelData(id: LevelId): Promise<void> {
    return loadLevels(placeOf(id));
  },

  /** Nothing for a level whose destination hasn't been fetched. */
  getLevelData(id: LevelId | undefined): LevelRecord | undefined {
    const episode = LevelLogic.episodeByLevel(id);
    if (!LevelLogic.isTheaterLevel(id)) return levelData[`${episode}_${id}`];
    const played = LevelLogic.getTheaterLevelData(id);
    return levelData[`${episode}_${played.set}_${played.id}`];
  },

  isHardLevel(id: LevelId | undefined): boolean {
    const record = LevelLogic.getLevelData(id);
    if (record) return record.settings?.is_hard ?? false;
    return id !== undefined && isHardByPlan(id) && LevelLogic.hasLevel(id);
  },

  // ---- advertisements

  isAdvertisingAvailableForEpisode(episode: EpisodeId | undefined): boolean {
    return Number(episode) <= Locations.count - 1;
  },

  isAdvertisingAvailableForLevel(id: LevelId | undefined): boolean {
    if (!LevelLogic.isAdvertisingAvailableForEpisode(LevelLogic.episodeByLevel(id))) return false;
    const record = LevelLogic.getLevelData(id);
    return record !== undefined && !record.settings?.no_ads;
  },
};
