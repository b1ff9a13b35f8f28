/** The placements of video ads in the game, and when each may offer one. */
import { clock } from '../../../engine';
import { Config } from '../../config/config';
import { LevelLogic } from '../../models/level_logic';
import { findCurrentPlayer } from '../../models/player/current_player';
import type { Player } from '../../models/player/player';
import { getLastAdvertisingDate } from '../../models/storage/local_records';
import type { AdvertisingKind, AdvertisingPlacement } from '../../platform/services/advertising';

export const kindOf = (placement: AdvertisingPlacement): AdvertisingKind =>
  placement === 'level' ? 'interstitial' : 'rewarded';

export const isEnabled = (kind: AdvertisingKind): boolean =>
  kind === 'interstitial' ? Config.advertisingInterstitialEnabled : Config.advertisingRewardedEnabled;

/** Whether the last one was long enough ago. A time in the future was recorded before the clock was set back. */
function isRested(placement: AdvertisingPlacement): boolean {
  const since = clock.now() - getLastAdvertisingDate(placement);
  return since < 0 || since > (Config.appLovinMediator.intervals[placement] ?? 0) * 1000;
}

const isAllowedInLevel = (): boolean => LevelLogic.isAdvertisingAvailableForLevel(LevelLogic.lastPlayedLevel);
const isFarEnough = ({ level }: Player): boolean => level >= Config.advertisingMinLevel;
const always = (): boolean => true;
/** Both ways to run out of moves share one interval. */
const isMovesAdDue = (): boolean => isAllowedInLevel() && isRested('moves');

const rules: Readonly<Record<AdvertisingPlacement, (player: Player) => boolean>> = {
  lives: () => isRested('lives'),
  moves: isMovesAdDue,
  alarm_clock_moves: isMovesAdDue,
  level: (player) => isFarEnough(player) && !player.isPaying() && isRested('level'),
  gacha: (player) => Config.enableGachaAdvertising && Boolean(player.gachaAdvertisingSpinAvailable),
  startupBooster: (player) =>
    isFarEnough(player) && player.isStartupBoostersUnlocked() && isRested('startupBooster'),
  dailyReward: always,
  starsReward: always,
  rewardForAds: always,
  bonusLevel: always,
  piggyBank: (player) => player.isPiggyBankAvailable() && player.isPiggyBankEnlargeAvailable(),
  ingameBooster: (player) => isFarEnough(player) && isAllowedInLevel() && isRested('ingameBooster'),
  progressiveReward: (player) => player.isProgressiveRewardEnlargeAvailable(),
};

/** Whether the placement may offer one now, if one is ready. */
export function isAvailable(placement: AdvertisingPlacement): boolean {
  const player = findCurrentPlayer();
  return player !== undefined && isEnabled(kindOf(placement)) && rules[placement](player);
}
