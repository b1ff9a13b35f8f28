/**
 * `Player`, the complete state of the one player of the running game, and the current player itself.
 *
 * It is one record with a great many operations, so the class is layered by topic. Each layer has a file of its own and
 * uses those before it:
 *
 *     player_record     what is saved, and how a change is
 *     resources         lives, coins, boosters
 *     timed_events      regatta and theater, seasonal events
 *     progress          levels, stars, the episode on the map
 *     collection        the album
 *     offers            shop, piggy bank, wheel, daily gifts
 *     social            friends, letters
 *     event_server/     the rules that decide every game action on the device: schedule, rewards, `processEvent`
 *
 * A new operation doesn't belong here: it is a plain function that takes the player, in the file of its subject.
 */
import { availableLocales, languages } from '../../../locales/languages';
import { hostPage } from '../../platform/host_page';
import { currentLocale } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { spokenLocale } from '../../platform/locales';
import { recordClock } from '../../platform/time';
import { EventServer } from '../event_server/event_server';
import { findCurrentPlayer, keepCurrentPlayer } from './current_player';
import {
  type EventProgress,
  type PlayerState,
  type Progress,
  stateFields,
  type TimedEventsData,
} from './player_record';

export class Player extends EventServer {
  static readonly stateFields = stateFields;
  static readonly availableLocales = availableLocales;
  static readonly localeNames = languages;

  constructor(state?: object | null, progress?: Progress | null, eventProgress?: EventProgress | null) {
    super(state, progress, eventProgress);
    if (Integration.isNative) return; // its clock and schedule arrive with the first server time
    const { playerTime, gameEventsData } = hostPage();
    if (playerTime) this.startTimer(playerTime);
    this.storeEventsData(gameEventsData as TimedEventsData | undefined);
  }

  static getCurrentPlayer = findCurrentPlayer;

  /** Creates the player from three saved records and makes it the current one. */
  static setCurrentPlayer(
    state?: object | null,
    progress?: Progress | null,
    eventProgress?: EventProgress | null,
  ): Player {
    const player = new Player(state, progress, eventProgress);
    keepCurrentPlayer(player);
    return player;
  }

  /** Creates a new player and makes it the current one. The first change writes the records. */
  static createCurrentPlayer(): Player {
    return Player.setCurrentPlayer(newPlayerState());
  }
}

function newPlayerState(): PlayerState {
  return {
    locale: spokenLocale(currentLocale()),
    gender: 'male',
    episode: 1,
    level: 1,
    money: 25,
    lives: 5,
    livesUpdatedAt: null,
    music: true,
    sound: true,
    boosters: {},
    startupBoosters: {},
    currentLevel: 1,
    currentEpisode: 1,
    unlimitedLivesExpireAt: null,
    tutorial: '',
    createdAt: Math.round(recordClock.now() / 1000),
    currentEvent: null,
    currentEventExpireAt: null,
    theaterLevelId: null,
    theaterFirstLevelCompleted: false,
    theaterPlayedSets: 0,
    regattaStartLevelId: null,
    gachaFreeSpinAvailable: true,
    gachaLastSpinAt: 0,
    lastPaymentAt: 0,
    ratedAs: null,
    dailyRewardAvailable: false,
    dailyRewardLastGain: null,
    dailyRewardLastGainAt: 0,
    lastVisitAt: 0,
    rewardedInactivityDays: 0,
    gachaAdvertisingSpinAt: 0,
    gachaAdvertisingSpinCount: 0,
    rewardForAdsGainedAt: 0,
    acceptedLicenceAgreementVersion: -1,
  };
}
