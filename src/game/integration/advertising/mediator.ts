/** The phone's component that finds and plays video ads. It responds by calling the functions registered here. */
import { native, type ScriptObjects, scriptObjects } from '../../platform/native_bridge';
import type { AdvertisingKind } from '../../platform/services/advertising';

interface Answers {
  /** Reports whether an ad of the kind is ready, possibly without being asked. */
  checked(kind: AdvertisingKind, isReady: boolean, error?: string): void;
  shown(kind: AdvertisingKind, isWatched: boolean, error?: string): void;
}

export interface Mediator {
  isReady(kind: AdvertisingKind): boolean;
  show(kind: AdvertisingKind): void;
}

function listen({ checked, shown }: Answers): ScriptObjects['AdvertisingApplovinIntegration'] {
  const ended = (kind: AdvertisingKind) => (answer?: { result: boolean; error?: string }) =>
    shown(kind, Boolean(answer?.result), answer?.error);
  return {
    javaCheckCallback: ({ type, result, error }) => checked(type, Boolean(result), error),
    javaShowInterstitialCallback: ended('interstitial'),
    javaShowRewardedCallback: ended('rewarded'),
    // Called when the player clicks on an ad; nobody counts them.
    javaClickCallback() {},
  };
}

export function startMediator(answers: Answers): Mediator {
  scriptObjects.AdvertisingApplovinIntegration = listen(answers);
  native.AppLovinMediator.jsInit();
  return {
    isReady: (kind) =>
      kind === 'rewarded'
        ? native.AppLovinMediator.checkRewarded()
        : native.AppLovinMediator.checkInterstitial(),
    show(kind) {
      if (kind === 'rewarded') native.AppLovinMediator.showRewarded();
      else native.AppLovinMediator.showInterstitial();
    },
  };
}
