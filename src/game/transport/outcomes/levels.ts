/** How starting, winning and losing a level changes the player. The order of the steps is part of the rules. */
import { clock, events } from '../../../engine';
import { Config } from '../../config/config';
import { GameEvents } from '../../events/game_events';
import type { TimedEventName } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import type { Player } from '../../models/player/player';
import { removeBonusLevelAdCounter } from '../../models/storage/local_records';
import { services } from '../../platform/services/services';
import type { ActionAnswer } from '../actions/actions';
import type { Outcomes } from './outcome';

export const levelOutcomes = {
  start_level(player, answer) {
    const { levelId } = answer;
    const chosen = player.isStartupBoostersUnlocked() && answer.startupBoosters;
    const startupBoosters = chosen ? chosen.split(',') : [];
    for (const name of startupBoosters) {
      player.takeStartupBooster(name);
      services.androidAnalytics.logBonus(name, levelId);
    }
    if (LevelLogic.isEventLevel(levelId)) player.changeEventKeyBy(levelId);
    else player.changeCurrentLevel(levelId);
    LevelLogic.lastPlayedLevel = levelId;
    services.androidAnalytics.logLevel('start', levelId);
    if (answer.bonusLevelUnlocker) {
      player.updateBonusLevelTime(answer.bonusLevelUnlocker);
      removeBonusLevelAdCounter(levelId);
    }
    if (answer.piggyBankExpireAt !== undefined) {
      const { piggyBankExpireAt, piggyBankMoney, piggyBankRejected } = answer;
      player.updateAttributes({ piggyBankExpireAt, piggyBankMoney, piggyBankRejected });
    }
    return { startupBoosters };
  },

  win_level(player, answer) {
    const { levelId, stars } = answer;
    // Another page of the same player may have started another level since.
    if (player.currentLevel !== levelId) player.changeCurrentLevel(levelId);
    if (answer.splitTestData) keepSplitTest(answer.splitTestData);

    const additionalStars = Math.max(0, stars - player.getStars(levelId));
    const firstSuccess = !player.isLevelCompleted(levelId);
    const reachedEpisode = player.episode;
    services.androidAnalytics.logLevel('win', levelId);
    services.androidAnalytics.logStars(stars, levelId);
    if (answer.collectionAvailableRewards !== undefined) {
      const episode = LevelLogic.episodeByLevel(levelId) ?? reachedEpisode;
      player.setCollectionRewards(episode, answer.collectionAvailableRewards);
    }

    if (answer.bonusLevelUnlocker) player.updateBonusLevelTime(answer.bonusLevelUnlocker);
    if (answer.piggyBankMoney) player.updateAttributes({ piggyBankMoney: answer.piggyBankMoney });
    if (firstSuccess && LevelLogic.isPrimaryLevel(levelId)) reportLevelUp(player);

    const boosterGift = winFrontier(player, answer);
    advance(player, answer);
    const { lastWonLevelAt, isWonLevelsToday } = answer;
    if (lastWonLevelAt !== undefined) player.updateAttributes({ lastWonLevelAt });
    if (isWonLevelsToday !== undefined) player.updateAttributes({ isWonLevelsToday });
    player.setStars(levelId, stars);
    const changedEpisode = player.episode !== reachedEpisode;

    giveBackLives(player, answer.lives);
    if (answer.unlimitedLivesDuration) player.getUnlimitedLives(answer.unlimitedLivesDuration);
    const kind = LevelLogic.isEventLevel(levelId) ? 'event' : 'bonus';
    player.applyReward(answer, `${kind}_level_${levelId}`);
    events.raise(GameEvents.livesUpdated);
    if (firstSuccess && player.isWholeCollectionUnlocked(reachedEpisode)) {
      services.androidAnalytics.logCollection(reachedEpisode);
    }
    if (answer.money !== undefined) events.raise(GameEvents.moneyUpdated);

    if (answer.theaterEventReward) player.applyReward(answer.theaterEventReward, 'theater_event');
    if (answer.regattaEventReward) {
      player.applyReward(answer.regattaEventReward, 'regular_event');
      events.raise(GameEvents.livesUpdated);
    }
    const { newbiePackExpiredAt } = answer;
    if (newbiePackExpiredAt) player.updateAttributes({ newbiePackExpiredAt });
    registerDueEvent(player, answer);
    if (answer.theaterFirstLevelCompleted) player.updateAttributes({ theaterFirstLevelCompleted: true });

    return { additionalStars, firstSuccess, changedEpisode, ...(boosterGift ? { boosterGift } : {}) };
  },

  lose_level(player, answer) {
    giveBackLives(player, answer.lives);
    events.raise(GameEvents.livesUpdated);
    if (LevelLogic.isTheaterLevel(answer.levelId) && !player.isEpisodeCompleted(Locations.theaterEpisode)) {
      player.resetTheaterLevel(answer.levelId);
    }
    const { firstTimeLivesEndedAt } = answer;
    if (firstTimeLivesEndedAt !== undefined) player.updateAttributes({ firstTimeLivesEndedAt });
    registerDueEvent(player, answer);
  },
} satisfies Outcomes;

function keepSplitTest({ test_key, variation }: { test_key: string; variation: unknown }): void {
  Config.splitTests = { ...Config.splitTests, [test_key]: String(variation) };
  const value = `feature_split_test_${test_key}_variation_${variation}`;
  services.analytics.setDimension('dimension2', value);
}

function reportLevelUp(player: Player): void {
  services.analytics.exec('level_up', { level: player.level + 1 });
  // No regatta can start any more: the notifications are rescheduled without it.
  if (!player.canRegattaLaunch()) services.notifications.scheduleEvents(player.time || clock.now());
}

/** Records the level to play next and gives the booster unlocked by the frontier level. */
function winFrontier(player: Player, { levelId }: ActionAnswer<'win_level'>) {
  if (LevelLogic.isEventLevel(levelId) || LevelLogic.isTheaterLevel(levelId)) return undefined;
  if (player.currentLevel !== player.level) return undefined;
  LevelLogic.lastPlayedLevel = player.level + 1;
  return player.checkBoosterGift();
}

function advance(player: Player, { levelId }: ActionAnswer<'win_level'>): void {
  if (LevelLogic.isBonusLevel(levelId)) {
    player.removeBonusLevelTime(levelId);
    removeBonusLevelAdCounter(levelId);
  } else if (LevelLogic.isEventLevel(levelId)) player.changeEventLevel(levelId);
  else if (LevelLogic.isTheaterLevel(levelId)) player.changeTheaterLevel(levelId);
  else player.changeLevel();
}

/** A response without lives doesn't change them. */
function giveBackLives(player: Player, lives: number | undefined): void {
  if (typeof lives === 'number') player.setLives(lives);
}

function registerDueEvent(player: Player, due: { registeredEvent?: TimedEventName; time?: number }): void {
  if (due.registeredEvent && due.time !== undefined) player.registerEvent(due.registeredEvent, due.time);
}
