/**
 * Updates a save from an earlier release, at every start of the native build before the save is read.
 *
 * Each step converts a save from one version to the next, and the version is stored after each step. A new player's
 * save starts at the newest version and needs none of them.
 */
import { clock, log, storage } from '../../../engine';
import { spokenLocale, systemLanguage } from '../../platform/locales';
import { dayMs } from '../../platform/time';
import { LevelLogic } from '../level_logic';
import { Locations } from '../locations';
import { PlayerCollection } from '../player/collection';
import type { EpisodeProgress } from '../player/player_record';
import { readPlayerRecord, type SavedRecord, writePlayerRecord } from './player_storage';

const migrateVersionKey = 'migrate_schema_version';

/** Boosters that no longer exist, with their value in coins. */
const retiredBoosters: Readonly<Record<string, number>> = {
  vertical_arrow: 105,
  horizontal_arrow: 105,
  big_bomb: 50,
  elements_transposition: 45,
  element_charge: 45,
  diagonal_arrows: 35,
  remove_mice: 90,
  remove_dirt: 90,
  shuffle: 45,
};

type Counts = Record<string, number>;
type SavedProgress = Record<string, Partial<EpisodeProgress> | undefined>;

function getObject(name: string): SavedRecord {
  return readPlayerRecord(name) ?? {};
}

function setObject(name: string, value: object): void {
  writePlayerRecord(name, value);
}

/** If `change` returns false, the stored record isn't modified. */
function changeState(change: (state: SavedRecord) => unknown): void {
  const state = getObject('state');
  if (change(state) !== false) setObject('state', state);
}

const number = (value: unknown): number => (typeof value === 'number' ? value : 0);

function refundRetiredBoosters(): void {
  changeState((state) => {
    if (!state.boosters) return false;
    const boosters = state.boosters as Counts;
    let refund = 0;
    for (const [name, price] of Object.entries(retiredBoosters)) {
      refund += number(boosters[name]) * price;
      delete boosters[name];
    }
    if (refund > 0) state.money = number(state.money) + refund;
    return true;
  });
}

function repairCurrentLevel(): void {
  changeState((state) => {
    if (state.currentLevel === 'new_year_NaN') state.currentLevel = state.level;
  });
}

/** The last level of the new-year event once gave no final reward. */
function compensateNewYear(): void {
  const progress = getObject('progress') as SavedProgress;
  if (!progress.event?.levels?.new_year_20) return;
  changeState((state) => {
    const now = clock.now();
    const boosters = (state.boosters ?? {}) as Counts;
    state.money = number(state.money) + 100;
    state.unlimitedLivesExpireAt = Math.max(now, number(state.unlimitedLivesExpireAt)) + dayMs;
    state.lives = 5;
    state.boosters = {
      ...boosters,
      crystal: number(boosters.crystal) + 1,
      hammer: number(boosters.hammer) + 1,
    };
  });
}

function takeSystemLanguage(): void {
  changeState((state) => {
    state.locale = spokenLocale(systemLanguage());
  });
}

function resetTheater(): void {
  changeState((state) => {
    state.theaterLevelId = 0;
  });
}

function speakTurkish(): void {
  if (systemLanguage() !== 'tr') return;
  changeState((state) => {
    if (!state.locale || state.locale === 'tr') return false;
    state.locale = 'tr';
    return true;
  });
}

function prepareNewbieOffer(): void {
  changeState((state) => {
    state.newbiePackWasPurchased = false;
    state.firstTimeLivesEndedAt = clock.now() - 86_400;
  });
}

/** The regular event of earlier releases continues as the regatta. */
function turnRegularEventIntoRegatta(): void {
  storage.remove('regularEventDisplayedAt');
  changeState((state) => {
    const end = number(state.regularEventExpireAt);
    if (!state.regularEventStartLevel || end <= clock.now()) return false;
    state.regattaStartLevelId = state.regularEventStartLevel;
    const date = new Date(end);
    storage.set('regatta_event_id', [date.getDate(), date.getMonth(), date.getFullYear()].join('_'));
    return true;
  });
}

/** What is already in an episode's collection counts as rewarded. */
function markCollectionRewards(): void {
  const progress = getObject('progress') as SavedProgress;
  for (let episode = 1; episode <= Locations.count; episode += 1) {
    const entry = progress[episode];
    if (!entry) continue;
    const bonusLevels = Object.keys(entry.levels ?? {}).filter((id) => LevelLogic.isBonusLevel(id)).length;
    const items = bonusLevels + (entry.starsReward?.length === 3 ? 1 : 0);
    const reached = PlayerCollection.collectionUnlockCount.findLast((count) => items >= count);
    if (reached !== undefined) entry.collectionReward = reached;
  }
  setObject('progress', progress);
}

function askForAgreement(): void {
  changeState((state) => {
    state.acceptedLicenceAgreementVersion = 0;
  });
}

/** The stars of the theater used to be stored under the name of the board set; now they are under "theater". */
function joinTheaterSets(): void {
  const { theaterPlayedSets } = getObject('state');
  const progress = getObject('progress') as SavedProgress;
  const oldKey = `theater_${LevelLogic.getTheaterSetPrefix(number(theaterPlayedSets))}`;
  const old = typeof theaterPlayedSets === 'number' ? progress[oldKey] : undefined;
  if (old) {
    const levels = { ...progress.theater?.levels };
    for (const [id, stars] of Object.entries(old.levels ?? {})) levels[id.replace(oldKey, 'theater')] = stars;
    const sum = Object.values(levels).reduce((total, stars) => total + stars, 0);
    progress.theater = { ...progress.theater, levels, sum };
  }
  const kept = Object.entries(progress).filter(([key]) => !key.startsWith('theater_'));
  setObject('progress', Object.fromEntries(kept));
}

const steps = {
  update_0_to_1: () => storage.remove('trackedEvents'),
  update_1_to_2: refundRetiredBoosters,
  update_2_to_3: repairCurrentLevel,
  update_3_to_4: compensateNewYear,
  update_4_to_5: takeSystemLanguage,
  update_5_to_6: resetTheater,
  update_6_to_7: speakTurkish,
  update_7_to_8: prepareNewbieOffer,
  update_8_to_9: () => storage.remove('advertisingData'), // every video ad counts as never shown
  update_9_to_10: turnRegularEventIntoRegatta,
  update_10_to_11: markCollectionRewards,
  update_11_to_12: askForAgreement,
  update_12_to_13: joinTheaterSets,
} as const;

const newestVersion = Object.keys(steps).length;

function stepFrom(version: number): (() => void) | undefined {
  return (steps as Record<string, () => void>)[`update_${version}_to_${version + 1}`];
}

function storeVersion(version: number): void {
  storage.set(migrateVersionKey, JSON.stringify(version));
}

/** The version of the stored save; a save from before versions were stored counts as 0. */
function initAppMigrateVersion(): number {
  if (Object.keys(getObject('state')).length === 0) {
    storeVersion(newestVersion);
    return newestVersion;
  }
  return Number.parseInt(storage.get(migrateVersionKey) ?? '', 10) || 0;
}

export const MigrateGameData = {
  ...steps,
  migrateVersionKey,
  initAppMigrateVersion,
  getObject,
  setObject,

  checkGameDataMigrateVersion(): true {
    let version = initAppMigrateVersion();
    for (let step = stepFrom(version); step; step = stepFrom(version)) {
      step();
      version += 1;
      storeVersion(version);
      log.info(`Game data updated to version ${version}`);
    }
    log.info(`Game data version is ${version}`);
    return true;
  },
};
