/** The player's own profile and friends, asked of the network that the game runs in. */
import { log } from '../../../engine';
import { Integration, type PlatformName } from '../../platform/integration';
import type { SocialNetwork } from '../../platform/services/social_network';
import { endpoints } from '../../transport/endpoints';
import { exe } from './exe';
import { facebook } from './facebook';
import type { Network } from './friend_reports';
import { ok, okMobile } from './ok';
import { vk, vkMobile } from './vk';

const networks: { readonly [Platform in PlatformName]?: Network } = {
  vk,
  vk_mobile: vkMobile,
  ok,
  ok_mobile: okMobile,
  facebook,
  exe,
};

/** The game plays on without what a network doesn't tell, or tells in another form than it used to. */
async function ask<Answer>(question: (network: Network) => Promise<Answer>): Promise<Answer | undefined> {
  const network = networks[Integration.platform as PlatformName];
  try {
    return network && (await question(network));
  } catch (error) {
    log.error('The network tells nothing about players', error);
    return undefined;
  }
}

export const socialNetwork: SocialNetwork = {
  fetchUsersInfo: (ids, fields) => ask((network) => network.fetchUsersInfo(ids, fields)),
  updateSocialData: endpoints.updateSocialData,
  updateInstalledFriends: async () => (await ask((network) => network.updateInstalledFriends())) ?? false,
  updateUninstalledFriends: (similarAppIds) =>
    ask((network) => network.updateUninstalledFriends(similarAppIds)),
};
