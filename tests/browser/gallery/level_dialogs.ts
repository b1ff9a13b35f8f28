// The dialogs around a level, over a level that was played for a while.
import { clock, loader } from '../../../src/engine';
import { resources } from '../../../src/game/assets/resource_manager';
import { levelData } from '../../../src/game/data/level_data';
import { addPlace } from '../../../src/game/levels/levels';
import * as paris from '../../../src/game/levels/paris/levels';
import { colors } from '../../../src/game/match3_level/model/codes';
import { Level } from '../../../src/game/match3_level/model/level';
import { Goal } from '../../../src/game/match3_level/model/objects/goal';
import type { LevelRecord } from '../../../src/game/match3_level/model/record';
import type { LevelId } from '../../../src/game/models/ids';
import { LevelLogic } from '../../../src/game/models/level_logic';
import { getCurrentPlayer } from '../../../src/game/models/player/current_player';
import { Integration } from '../../../src/game/platform/integration';
import { type DialogArgs, type DialogName, dialogs, scenes } from '../../../src/game/platform/registry';
import { services } from '../../../src/game/platform/services/services';
import { registerScreens } from '../../../src/game/screens';
import { endpoints } from '../../../src/game/transport/endpoints';
import type { Exhibits } from './stage_hand';

registerScreens();
const { checkRewarded } = services.advertising;

/** What an exhibit changes in the game before its dialog opens. */
let afterPrepare: (() => void) | undefined;

async function prepare(id: LevelId): Promise<Level> {
  addPlace(1, paris);
  Integration.reset();
  services.advertising.checkRewarded = checkRewarded;
  Object.assign(getCurrentPlayer(), { level: 20, money: 500, unlimitedLivesExpireAt: 0 });
  const pictures = ['dialog_bg', 'dialog_bg_hard', 'dialog_bg_bonus', 'match3_bg_vertical'] as const;
  await loader.load(pictures.flatMap((key) => resources.path(key) ?? []));
  const level = new Level({ id });
  level.generateInitialElements();
  afterPrepare?.();
  return level;
}

const showing =
  <Name extends DialogName>(name: Name, ...args: DialogArgs[Name]) =>
  async () => {
    await prepare(12);
    dialogs.open(name, ...args);
  };

/** The start dialog, for a player with some boosters; the record of the level may be changed first. */
const starting =
  (id: LevelId, { isHard = false, hasFilms = false, isWaiting = false } = {}) =>
  async () => {
    await prepare(id);
    const player = getCurrentPlayer();
    const key = `${LevelLogic.episodeByLevel(id)}_${id}`;
    levelData[key] = { ...(levelData[key] as LevelRecord), settings: { is_hard: isHard } };
    player.startupBoosters = { arrows: 3, crystal: 12 };
    if (!LevelLogic.isBonusLevel(id)) player.setStars(id, 2);
    player.updateBonusLevelTime({ [id]: isWaiting ? clock.now() / 1000 + 8 * 3600 : 0 });
    if (hasFilms) services.advertising.checkRewarded = () => true;
    dialogs.open('StartLevelDialog', id);
  };

/** On a social network, in the middle of a regatta: the dialog has friends' scores and a track beside it. */
const withFriends = (open: () => Promise<void>, level: number) => async () => {
  await prepare(level);
  const player = getCurrentPlayer();
  Object.assign(player, { isRegattaLevel: () => true, regattaPlayedLevels: () => 4 });
  const friends = ['Ann', 'Ben', 'Cleo', 'Dan'].map((name, index) => ({ id: index + 1, name }));
  const highscores = friends.map((friend, index) => ({ ...friend, score: 28_000 - 3500 * index }));
  endpoints.loadHighscores = (_level, ended) => {
    const answer = {
      event_type: 'highscores_loaded' as const,
      highscores,
      friends_for_invite: friends.slice(0, 2),
    };
    setTimeout(() => ended?.({ answer }));
  };
  afterPrepare = () => {
    Integration.reset('web', 'vk');
    player.level = level;
  };
  await open();
  afterPrepare = undefined;
  await new Promise((resolve) => setTimeout(resolve, 50));
};

type WinAnswer = DialogArgs['LevelSuccessDialog'][1];

const opening =
  (
    name: 'LevelSuccessDialog' | 'LevelFailedDialog' | 'MovesEndedDialog',
    id: LevelId,
    change: (level: Level) => void = () => {},
    answer: WinAnswer = {},
  ) =>
  async () => {
    const level = await prepare(id);
    change(level);
    if (name === 'LevelSuccessDialog') dialogs.open(name, level, answer);
    else dialogs.open(name, level);
  };

const complete = (goals: Level['goals']) => {
  for (const goal of goals) goal.increment(goal.count);
};
const outOfMoves = (level: Level) => {
  level.moves = 0;
  complete(level.goals.slice(0, 1));
};
/** A friend who can be asked for moves, and goals of three digits. */
const withHelper = async () => {
  endpoints.loadFriendForAskMoves = (ended) => {
    setTimeout(() =>
      ended?.({ answer: { event_type: 'friend_for_ask_moves_loaded', friends: [{ id: 1, name: 'Ann' }] } }),
    );
  };
  afterPrepare = () => Integration.reset('web', 'vk');
  const countless = (level: Level) => {
    const goals = [100, 120, 250].map((count, index) => new Goal(colors[index], count, null));
    Object.assign(level, { goals });
    outOfMoves(level);
    goals[2]?.increment(148);
  };
  await opening('MovesEndedDialog', 12, countless)();
  afterPrepare = undefined;
  await new Promise((resolve) => setTimeout(resolve, 50));
};
const withStars = (level: Level) => {
  complete(level.goals);
  level.score = level.points[2];
};

export const exhibits: Exhibits = {
  map: async () => {
    await prepare(12);
    await loader.load(resources.getResources('episode', { episode: 1 }));
    const player = getCurrentPlayer();
    for (let id = 1; id < 13; id++) player.setStars(id, (id % 3) + 1);
    player.setStars('1_1', 3);
    player.level = 13;
    scenes.run('EpisodeScene', { levelFirstSuccess: true });
  },
  'start-level': starting(17),
  'start-level-film': starting(12, { hasFilms: true }),
  'start-hard-level': starting(18, { isHard: true }),
  'start-level-friends': withFriends(starting(17), 17),
  'start-hard-level-friends': withFriends(starting(18, { isHard: true }), 18),
  'level-won-friends': withFriends(opening('LevelSuccessDialog', 12, withStars, { firstSuccess: true }), 12),
  'start-bonus': starting('1_2'),
  'start-bonus-waiting': starting('1_2', { isWaiting: true }),
  'start-bonus-waiting-film': starting('1_2', { isWaiting: true, hasFilms: true }),
  'quit-level': showing('QuitLevelDialog', { id: 12 }),
  'buy-startup-booster': showing('BuyBoosterDialog', { name: 'arrows', levelId: 12 }),
  'buy-booster': showing('BuyBoosterDialog', { name: 'crossed_arrows', levelId: 12, type: 'ingame' }),
  'advertising-hammer': showing('GetAdvertisingIngameBoosterDialog', () => {}),
  'more-lives': async () => {
    await prepare(12);
    getCurrentPlayer().setLives(0);
    dialogs.open('MoreLivesDialog');
  },
  'piggy-bank': async () => {
    await prepare(12);
    getCurrentPlayer().piggyBankMoney = 120;
    dialogs.open('PiggyBankDialog');
  },
  'level-failed': opening('LevelFailedDialog', 12),
  'level-failed-unlimited': opening('LevelFailedDialog', 12, () => {
    getCurrentPlayer().hasUnlimitedLives = () => true;
  }),
  'moves-ended': opening('MovesEndedDialog', 12, outOfMoves),
  'moves-ended-film': opening('MovesEndedDialog', 12, (level) => {
    outOfMoves(level);
    services.advertising.checkRewarded = () => true;
  }),
  'moves-ended-friend': withHelper,
  'moves-ended-clock': opening('MovesEndedDialog', 12),
  'level-won': opening('LevelSuccessDialog', 12, withStars, { firstSuccess: true, additionalStars: 3 }),
  'level-won-record': opening('LevelSuccessDialog', 12, withStars, { lastHighscore: 100 }),
  'level-won-again': opening('LevelSuccessDialog', 12, withStars, { lastHighscore: 99_000 }),
  'bonus-won': opening('LevelSuccessDialog', '1_2', withStars, { firstSuccess: true }),
  'bonus-won-again': opening('LevelSuccessDialog', '1_2', withStars, { lastHighscore: 100 }),
};
