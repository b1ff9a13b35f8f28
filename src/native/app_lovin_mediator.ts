/**
 * Advertisements: a short card in their place. A rewarded one that is skipped early earns nothing, as on the phone.
 */
import { type NativePart, scriptObjects } from '../game/platform/native_bridge';
import { showCard } from './card';

const seconds = 5;

function play(kind: string, skip: string): Promise<number> {
  return showCard({
    title: 'Advertisement',
    text: `${kind}\nIt ends in %s s.`,
    buttons: [{ label: skip }],
    seconds,
  });
}

export const AppLovinMediator: NativePart['AppLovinMediator'] = {
  jsInit() {},
  checkRewarded: () => true,
  checkInterstitial: () => true,
  async showRewarded() {
    const choice = await play('Watch this card to the end for your reward.', 'Skip, no reward');
    scriptObjects.AdvertisingApplovinIntegration?.javaShowRewardedCallback({ result: choice === -1 });
  },
  async showInterstitial() {
    await play('A film would play here.', 'Skip');
    scriptObjects.AdvertisingApplovinIntegration?.javaShowInterstitialCallback({ result: true });
  },
};
