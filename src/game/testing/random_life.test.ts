/**
 * Thousands of actions in random order, with pauses, restarts and changes to the device clock: whatever the player
 * does, coins, lives, boosters and stars stay within their bounds, and every saved text survives being read and
 * written again.
 */
import { expect, test } from 'vitest';
import { Config } from '../config/config';
import { maxStars } from '../match3_level/model/constants';
import { seededRandom } from '../match3_level/model/random';
import type { LevelId } from '../models/ids';
import { LevelLogic } from '../models/level_logic';
import { Player } from '../models/player/player';
import type { TimedEventsData } from '../models/player/player_record';
import type { AdvertisingPlacement } from '../platform/services/advertising';
import { services } from '../platform/services/services';
import type { ActionName, ActionRequest } from '../transport/actions/actions';
import { TestGame } from './game';

const hour = 3_600_000;

const schedule: TimedEventsData = {
  regatta: { name: 'regatta', minLevel: 3, length: 86_400, totalLevels: 5, reward: { 2: { money: 7 } } },
  theater: { name: 'theater', minLevel: 3, length: 86_400, reward: { 1: { startupBooster: 'arrows' } } },
};

const packages = [
  { id: 1, key: 'coins', type: 'money', amount: 60 },
  { id: 2, key: 'lives', type: 'lives', lives: 3600 },
  { id: 3, key: 'piggy', type: 'piggy_bank' },
  { id: 4, key: 'newbie', type: 'newbie_pack', amount: 5 },
] as const;

class RandomPlayer {
  readonly game: TestGame;
  private readonly random: () => number;

  constructor(seed: number) {
    this.game = new TestGame({ seed });
    this.random = seededRandom(seed + 1000);
    this.connect();
  }

  connect(): void {
    services.shop.creditPackages.populate(packages);
  }

  private below = (limit: number): number => Math.floor(this.random() * limit);
  private pick = <T>(...list: readonly T[]): T => list[this.below(list.length)] as T;

  /** A level that the map would open: the frontier, an older one, a bonus, event or theater level. */
  private level(): LevelId {
    const { player } = this.game;
    const older = 1 + this.below(player.level);
    const bonus = `${1 + this.below(player.episode)}_${1 + this.below(6)}`;
    const next = player.currentTheaterLevelNumber();
    const level = this.pick<LevelId>(
      player.level,
      player.level,
      player.level,
      older,
      bonus,
      `new_year_${Math.min(20, player.currentEventLevelNumber('new_year') ?? 1)}`,
      `theater_${Math.min(5, next)}`,
    );
    return player.isLevelUnlocked(level) ? level : player.level;
  }

  private play(): void {
    const levelId = this.level();
    const started = this.act('start_level', { levelId, startupBoosters: this.pick('', 'arrows,balloon') });
    if (!started) return;
    this.wait(this.below(hour));
    if (this.random() < 0.2) this.act('use_booster', { levelId, booster: 'hammer', column: 1, row: 1 });
    if (this.random() < 0.2) this.act('buy_moves', { levelId, times: this.below(3) });
    const score = this.below(9000);
    if (this.random() < 0.3) this.act('lose_level', { levelId, score });
    else
      this.act('win_level', { levelId, score, stars: LevelLogic.isBonusLevel(levelId) ? 0 : this.below(4) });
  }

  private readonly deeds: readonly (() => unknown)[] = [
    () => this.play(),
    () => this.play(),
    () => this.play(),
    () => this.play(),
    () => this.wait(this.below(30 * hour)),
    () => this.game.arriveServerTime(),
    () => this.turnClock(),
    () => {
      this.game.start();
      this.connect();
    },
    () => this.act('buy_lives'),
    () => this.act('buy_ingame_booster', { booster: this.pick('hammer', 'crystal', 'nothing') }),
    () => this.act('buy_startup_booster', { booster: this.pick('arrows', 'balloon') }),
    () => this.act('buy_alarm_clock_moves', { times: this.below(4) }),
    () => this.act('bonus_level_remove_timelock', { levelId: '1_2' }),
    () => this.collect(),
    () => this.act('get_collection_reward', { episode: 1, itemsCount: this.pick(3, 6, 7) }),
    () => this.act(this.pick('spin_gacha', 'spin_gacha_for_advertising'), this.timed()),
    () => this.act(this.pick('get_daily_reward', 'get_reward_for_ads'), this.timed()),
    () => this.act(this.pick('update_progressive_reward', 'get_progressive_reward'), this.timed()),
    () => this.act('payment_success', { package: this.pick(1, 2, 3, 4, 99) }),
    () => this.act('gain_advertising_startup_booster'),
    () => this.watch(this.pick('lives', 'piggyBank', 'dailyReward', 'level')),
    () => this.act('rate_game', { stars: this.below(6) }),
    () => this.act('learn_tutorial', { step: this.pick('swap', 'hammer') }),
    () => this.act(this.pick('newbie_pack_rejected', 'piggy_bank_rejected')),
    () => this.act('events_data_loaded', { time: this.game.device.now / 1000, events: schedule }),
  ];

  private timed = () => ({ currentTime: this.game.device.now });

  private wait(ms: number): void {
    this.game.device.advance(ms);
  }

  private watch(advertisingTarget: AdvertisingPlacement): void {
    this.act('advertising_success', { advertisingTarget, advertisingType: 'rewarded' });
  }

  private collect(): void {
    const { player } = this.game;
    const episode = 1 + this.below(player.episode);
    const starsIndex = player.getFirstStarsRewardIndex(episode);
    if (starsIndex !== undefined) this.act('collect_stars_reward', { episode, starsIndex });
  }

  private act<Name extends ActionName>(name: Name, request?: ActionRequest<Name>): boolean {
    const { granted } = this.game.act(name, request);
    this.check(name);
    return granted;
  }

  /** Sets the clock forward, or back again, as a player might to get more lives. */
  private turnClock(): void {
    const { device } = this.game;
    device.now += (this.below(12 * 24) - 6 * 24) * hour;
  }

  /** Whatever happened to the clock, all lives are restored after three hours. */
  private rest(): void {
    const { player } = this.game;
    player.restorableLives();
    this.wait(3 * hour);
    expect(player.restorableLives()).toBe(Player.maxLives);
  }

  live(deeds: number): void {
    for (let done = 1; done <= deeds; done += 1) {
      this.pick(...this.deeds)();
      if (done % 10 === 0) this.rest();
    }
  }

  private check(last: string): void {
    const { player, device } = this.game;
    const counts = [
      player.money,
      player.lives,
      player.piggyBankMoney ?? 0,
      ...Object.values({ ...player.boosters }),
      ...Object.values({ ...player.startupBoosters }),
    ];
    expect(
      counts.filter((count) => !Number.isInteger(count) || count < 0),
      last,
    ).toEqual([]);
    expect(player.lives, last).toBeLessThanOrEqual(Player.maxLives + 1);
    expect(player.restorableLives(), last).toBeLessThanOrEqual(Player.maxLives);
    expect(player.timeToLivesRestore(), last).toBeLessThanOrEqual(2 * Player.livesRestoreDuration);
    for (const id of Object.keys(player.bonusLevelUnlock ?? {})) {
      expect(player.getBonusLevelTime(id), last).toBeLessThanOrEqual(Config.bonusLevel.unlock.time * 1000);
    }
    expect(player.piggyBankMoney ?? 0, last).toBeLessThanOrEqual(player.getPiggyBankCapacity());
    expect(player.getProgressiveRewardPendingCount(), last).toBeGreaterThanOrEqual(0);
    expect(player.episode, last).toBe(Math.ceil(player.level / 20));

    for (const { levels, sum, starsReward } of Object.values(player.progress)) {
      const stars = Object.values(levels);
      expect(Math.max(0, ...stars), last).toBeLessThanOrEqual(maxStars);
      expect(sum, last).toBe(stars.reduce((total, count) => total + count, 0));
      expect(new Set(starsReward).size, last).toBe(starsReward.length);
    }

    const keys = ['state', 'progress', 'eventProgress'];
    const texts = keys.map((key) => device.texts.get(key) ?? '{}');
    const [state, progress, eventProgress] = texts.map((text) => JSON.parse(text));
    const read = new Player(state, progress, eventProgress);
    const written = [read.state(), read.progress, read.eventProgress].map((record) => JSON.stringify(record));
    expect(written, last).toEqual(texts);
  }
}

test.each([1, 2, 3, 4])('life %i stays within its bounds', (seed) => {
  const life = new RandomPlayer(seed);
  life.live(1500);
  expect(life.game.player.level).toBeGreaterThan(40);
  life.game.close();
});
