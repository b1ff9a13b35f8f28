/**
 * Video ads: a small card instead, which closes after two seconds or a tap. It can also be skipped, to test what that
 * leads to. The next one takes a moment to load.
 */
import { timers } from '../engine';
import { type NativePart, scriptObjects } from '../game/platform/native_bridge';
import type { AdvertisingKind } from '../game/platform/services/advertising';
import { type CardButton, cardTexts, showCard } from './card';
import { isOnline } from './in_app_purchases';

/** s */
const length = 2;
/** ms */
const loading = 4000;
const isLoading: Record<AdvertisingKind, boolean> = { rewarded: false, interstitial: false };

const isReady = (kind: AdvertisingKind): boolean => isOnline() && !isLoading[kind];

function loadNext(kind: AdvertisingKind): void {
  isLoading[kind] = true;
  timers.after(loading, () => {
    isLoading[kind] = false;
    scriptObjects.AdvertisingApplovinIntegration?.javaCheckCallback({ type: kind, result: isReady(kind) });
  });
}

/** Whether it was watched. */
async function play(kind: AdvertisingKind, buttons: readonly CardButton[]): Promise<{ result: boolean }> {
  if (!isReady(kind)) return { result: false };
  const choice = await showCard({
    title: cardTexts().videoAd,
    text: cardTexts().videoAdText,
    buttons,
    seconds: length,
    closesAtTap: true,
  });
  loadNext(kind);
  return { result: choice === -1 };
}

export const AppLovinMediator: NativePart['AppLovinMediator'] = {
  jsInit() {},
  checkRewarded: () => isReady('rewarded'),
  checkInterstitial: () => isReady('interstitial'),
  async showRewarded() {
    const answer = await play('rewarded', [{ label: cardTexts().skipVideoAd, small: true }]);
    scriptObjects.AdvertisingApplovinIntegration?.javaShowRewardedCallback(answer);
  },
  async showInterstitial() {
    const answer = await play('interstitial', []);
    scriptObjects.AdvertisingApplovinIntegration?.javaShowInterstitialCallback(answer);
  },
};
