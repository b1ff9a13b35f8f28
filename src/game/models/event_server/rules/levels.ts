/** Starting, winning and losing a level. Starting takes a life, winning returns it. */
import { Config } from '../../../config/config';
import type { ActionRequest, RuleAnswer } from '../../../transport/actions/actions';
import { LevelLogic } from '../../level_logic';
import { PlayerOffers } from '../../player/offers';
import type { EventServer } from '../event_server';
import { type Rules, timeOf } from './rule';

/**
 * The keys are action names: `EventServer.processEvent` looks a rule up by them, and `satisfies
 * Rules` checks each against its request and answer types.
 */
export const levelRules = {
  start_level(player, { levelId }) {
    // A new player can always start.
    if (levelId === 1 && !player.isLevelCompleted(1)) {
      // Until level 1 is won, each start of it sets 4 lives whatever the count was, and skips the
      // steps below.
      player.setLives(4);
      return {};
    }
    const lives = player.restorableLives();
    // Refused before anything is written, so a start without lives neither spends a charged
    // booster nor opens a piggy bank.
    if (lives <= 0) return { failure: 'not_enough_lives' };
    player.setLives(lives - 1);

    const answer: RuleAnswer<'start_level'> = {};
    if (LevelLogic.isBonusLevel(levelId) && !player.isLevelCompleted(levelId)) {
      // Every start of an unwon bonus level begins its wait anew: the present time in seconds plus
      // the configured unlock time. The same entry is stored on the player and returned.
      answer.bonusLevelUnlocker = player.startBonusLevelWait(levelId);
    }
    if (player.advertisingStartupBoosterCharged) {
      // One charge serves one start; `gain_advertising_startup_booster` has to set it again for
      // the next.
      player.advertisingStartupBoosterCharged = false;
      answer.randomStartupBooster = player.getRandomStartupBooster(levelId);
    }
    // True only if a new bank was opened by this very call, so the fields read below are the fresh
    // ones, with 0 coins. A bank that is already running adds nothing to the answer.
    if (player.checkPiggyBankEvent()) {
      answer.piggyBankExpireAt = player.piggyBankExpireAt ?? 0;
      answer.piggyBankMoney = player.piggyBankMoney;
      answer.piggyBankRejected = player.piggyBankRejected;
    }
    return answer;
  },

  win_level(player, request) {
    const { levelId, stars, score } = request;
    // The order matters: the last score is read before this win's is stored, and stars are counted before they are saved.
    const answer: RuleAnswer<'win_level'> = {
      ...(LevelLogic.isPrimaryLevel(levelId) && !player.isLevelCompleted(levelId)
        ? firstWin(player, levelId, request)
        : {}),
      lastHighscore: player.getHighscore(levelId),
      // May be one above the maximum if the lives were restored during the level; readers cap it.
      lives: player.restorableLives() + 1,
      ...(LevelLogic.isTheaterLevel(levelId) ? theaterWin(player, levelId) : {}),
      ...player.setLevelProgress(levelId, stars, score),
    };
    if (player.isPiggyBankAvailable()) {
      // Pays only for stars above the saved result: a level with 2 saved stars, now won with 3,
      // adds `moneyPerStar` once. The field is read afterwards to send the capped sum.
      player.piggyBankUpdateMoney(levelId, stars);
      answer.piggyBankMoney = player.piggyBankMoney;
    }
    return { ...answer, ...dueEvent(player) };
  },

  lose_level(player) {
    const lives = player.restorableLives();
    // The moment is noted only while none is stored, and not at all while the player's time is
    // unknown. No life is taken here, because the start took it.
    const ranOut = lives < 1 && !player.firstTimeLivesEndedAt && player.time !== undefined;
    return { lives, ...(ranOut ? { firstTimeLivesEndedAt: player.time } : {}), ...dueEvent(player) };
  },
} satisfies Rules;

function firstWin(
  player: EventServer,
  levelId: number,
  request: ActionRequest<'win_level'>,
): RuleAnswer<'win_level'> {
  const time = timeOf(player, request);
  // `time` is in ms but the attribute is in s: 90,500 becomes 90.
  const lastWonLevelAt = Math.floor(time / 1000);
  // Stored before `isWonLevelsTodayBy` is called below, so that call is made with this win already
  // recorded.
  player.updateAttributes({ lastWonLevelAt });
  const answer: RuleAnswer<'win_level'> = {
    lastWonLevelAt,
    isWonLevelsToday: player.isWonLevelsTodayBy(time),
  };
  if (levelId === PlayerOffers.newbieOfferStartLevel && player.time !== undefined) {
    answer.newbiePackExpiredAt = player.time + Config.newbieOfferDuration;
  }
  // Undefined for most positions in an episode. Level 45 has index 5 in episode 3; if bonus level
  // 2 branches off there, "3_2" starts its wait.
  const bonusLevelUnlocker = player.unlockBonusLevelFor(levelId);
  if (bonusLevelUnlocker) answer.bonusLevelUnlocker = bonusLevelUnlocker;
  if (player.isEventActive('regatta')) {
    // The added 1 stands for the win being decided.
    const reward = player.getEventReward('regatta', player.regattaPlayedLevels() + 1);
    if (reward) answer.regattaEventReward = reward;
  }
  return answer;
}

function theaterWin(player: EventServer, levelId: string): RuleAnswer<'win_level'> {
  const answer: RuleAnswer<'win_level'> = {};
  if (!player.theaterFirstLevelCompleted) answer.theaterFirstLevelCompleted = true;
  const number = LevelLogic.eventLevelNumber(levelId);
  const reward = player.getEventReward('theater', number);
  // Only progress beyond `theaterLevelId` is rewarded: if that is 3, winning "theater_3" again
  // gives nothing, while "theater_4" can give a reward.
  if (reward && number > (player.theaterLevelId ?? 0)) answer.theaterEventReward = reward;
  return answer;
}

/** A timed event that is due at the end of a level. */
function dueEvent(player: EventServer): Pick<RuleAnswer<'win_level'>, 'registeredEvent' | 'time'> {
  if (!player.checkGameEvents(player.time) || !player.nearestEvent) return {};
  return { registeredEvent: player.nearestEvent.name, time: player.time };
}
