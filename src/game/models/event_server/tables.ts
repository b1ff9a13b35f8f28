/** What the rules give away, and how often: fixed tables, the same for every player. */
import type { RewardBundle } from '../player/reward';

const minute = 60_000;
const hour = 60 * minute;

// ---- levels

/** For the first win of a bonus level. */
export const bonusLevelBoosters = ['hammer', 'crossed_arrows'] as const;

/** For the first win of the last level of an event episode. */
export const eventFinalReward = {
  money: 100,
  unlimitedLives: 24 * hour,
  boosterPackReward: ['hammer', 'crystal'],
} as const;

/** Coins by star reward; the second and third also give boosters from the two lists. */
export const starsMoneyRewards = [10, 25, 60] as const;
export const ingameBoosterRewards = ['crossed_arrows', 'balloon', 'crystal', 'hammer'] as const;
export const startupBoosterRewards = ['arrows', 'balloon', 'crystal'] as const;

/** By number of items collected in an episode. */
export const collectionRewards: Readonly<Record<number, RewardBundle>> = {
  3: { ingameBooster: ['balloon', 1] },
  6: { ingameBooster: ['hammer', 3] },
  7: { ingameBooster: ['balloon', 3], money: 50 },
};

// ---- the wheel of fortune

/** Percent. */
export const gachaChances = {
  booster_crossed_arrows: 7,
  booster_crystal: 5,
  booster_hammer: 15,
  money_10: 25,
  money_30: 10,
  money_100: 3,
  unlimited_lives_15: 25,
  unlimited_lives_30: 10,
} as const;
export type GachaKey = keyof typeof gachaChances;

export const gachaRewards: Readonly<Record<GachaKey, RewardBundle>> = {
  booster_crossed_arrows: { ingameBooster: 'crossed_arrows' },
  booster_crystal: { ingameBooster: 'crystal' },
  booster_hammer: { ingameBooster: 'hammer' },
  money_10: { money: 10 },
  money_30: { money: 30 },
  money_100: { money: 100 },
  unlimited_lives_15: { unlimitedLives: 15 * minute },
  unlimited_lives_30: { unlimitedLives: 30 * minute },
};

// ---- daily reward

/** Three kinds of gift, the rarer the better. */
export const dailyRewards: readonly (readonly RewardBundle[])[] = [
  [
    { money: 10 },
    { ingameBooster: ['crystal', 1] },
    { ingameBooster: ['hammer', 2] },
    { ingameBooster: ['crossed_arrows', 1] },
  ],
  [
    { money: 25 },
    { money: 30 },
    { money: 10, ingameBooster: ['balloon', 1] },
    { money: 20, ingameBooster: ['hammer', 1] },
  ],
  [{ money: 60 }, { money: 40, ingameBooster: ['crystal', 2] }, { money: 50, ingameBooster: ['balloon', 1] }],
];
/** A random value from 0 to 1 that reaches the bound selects that group; below both it is group 0. */
export const dailyRewardGroupBounds = [
  [0.95, 2],
  [0.8, 1],
] as const;

// ---- advertisements and absence

export const rewardForAds: RewardBundle = { unlimitedLives: 10 * minute, money: 20 };

/** [days of absence, reward], the longest first. */
export const rewardsForReturn: readonly (readonly [days: number, reward: RewardBundle])[] = [
  [28, { unlimitedLives: 60 * minute, ingameBooster: ['crystal', 3] }],
  [14, { unlimitedLives: 30 * minute, ingameBooster: ['hammer', 3] }],
  [7, { unlimitedLives: 30 * minute, ingameBooster: ['hammer', 1] }],
  [1, { unlimitedLives: 30 * minute }],
];
