/**
 * Players who see different menus around the map: a new one, one who is offered everything at once, the visitor of a
 * network's page, and one who is outside the journey. Shared by the menu test and the gallery.
 */
import { clock } from '../../engine';
import { creditPackagesData } from '../data/credit_packages';
import { getCurrentPlayer } from '../models/player/current_player';
import { openShop } from '../models/shop/shop';
import { setHostPage } from '../platform/host_page';
import { Integration } from '../platform/integration';
import { services } from '../platform/services/services';

const hour = 3_600_000;

/** Near the end of Paris, with some stars, friends and letters. */
function travel(): void {
  const player = getCurrentPlayer();
  for (let id = 1; id < 18; id += 1) player.setStars(id, id < 10 ? 3 : 1);
  for (const id of ['1_1', '1_2', '1_3']) player.setStars(id, 3);
  player.applyStarsReward(1, 0, {});
  Object.assign(player, { level: 18, money: 123_456, friendsInvited: 7, inboxCount: 150 });
}

export function startEvent(name: 'regatta' | 'theater'): void {
  const player = getCurrentPlayer();
  player.startTimer(clock.now());
  player.storeEventsData({ [name]: { name, minLevel: 1, length: 100_000, totalLevels: 12 } });
  player.registerEvent(name, clock.now());
}

function offerEverything(): void {
  const player = getCurrentPlayer();
  services.shop = openShop();
  services.shop.creditPackages.populate(creditPackagesData);
  services.shop.sales.populate([{ key: 'black_friday_sale', time_left: 40 * hour }]);
  services.advertising.checkRewarded = () => true;
  Object.assign(player, {
    lives: 3,
    livesUpdatedAt: clock.now(),
    piggyBankExpireAt: clock.now() / 1000 + 7000,
    piggyBankMoney: 120,
    isWonLevelsToday: true,
    newbiePackExpiredAt: clock.now() + 5 * hour,
    rewardForAdsGainedAt: clock.now() - 1.5 * hour,
    progressiveRewardAvailableCount: 2,
    progressiveRewardStartAt: clock.now(),
  });
}

export const menuStates = {
  'menus-new-player': () => {},
  'menus-everything': () => {
    travel();
    offerEverything();
    startEvent('regatta');
  },
  /** The longest column: in the theater, during a sale. */
  'menus-theater': () => {
    travel();
    offerEverything();
    startEvent('theater');
    Object.assign(getCurrentPlayer(), {
      currentEpisode: 'theater',
      unlimitedLivesExpireAt: clock.now() + hour,
    });
  },
  'menus-page': () => {
    setHostPage({ gameEvent: { name: 'halloween', finishAt: clock.now() + 50 * hour } });
    Integration.reset('web', 'vk');
    travel();
    offerEverything();
    services.shop.promotions.populate([{ key: 'ok_game_friday', time_left: 30 * hour }]);
    startEvent('regatta');
  },
} as const satisfies Readonly<Record<string, () => void>>;
