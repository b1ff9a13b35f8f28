/**
 * The services of whoever runs the game, a phone or a network's page: shop, payments, requests, advertising, analytics,
 * notifications. Each has one interface, in a file of its own; the real ones live in the room `integration`.
 *
 * Everybody asks `services` at the moment of use. It begins with stand-ins that have nothing to offer and answer at once,
 * so the rules run without a host, as on the game server. `openGame` puts in those of the build. A test replaces single
 * members, as `services.advertising.checkRewarded = () => true`, until the next `resetServices`.
 */
import { log } from '../../../engine';
import { type AdvertisingService, noAdvertising } from './advertising';
import { type AnalyticsService, noAnalytics } from './analytics';
import { type AndroidAnalyticsService, noAndroidAnalytics } from './android_analytics';
import { type NotificationsService, noNotifications } from './notifications';
import { noPayments, type PaymentsService } from './payments';
import { noRequests, type RequestsService } from './requests';
import { emptyShop, type ShopService } from './shop';
import { noSocialNetwork, type SocialNetwork } from './social_network';
import { noWaitingOverlay, type WaitingOverlay } from './waiting_overlay';

export interface GameServices {
  shop: ShopService;
  payments: PaymentsService;
  requests: RequestsService;
  socialNetwork: SocialNetwork;
  advertising: AdvertisingService;
  analytics: AnalyticsService;
  androidAnalytics: AndroidAnalyticsService;
  notifications: NotificationsService;
  requestLoader: WaitingOverlay;
}

export const standIns = (): GameServices => ({
  shop: emptyShop(),
  payments: noPayments(),
  requests: noRequests(),
  socialNetwork: noSocialNetwork(),
  advertising: noAdvertising(),
  analytics: noAnalytics(),
  androidAnalytics: noAndroidAnalytics(),
  notifications: noNotifications(),
  requestLoader: noWaitingOverlay(),
});

export const services: GameServices = standIns();

export function provideServices(provided: Partial<GameServices>): void {
  Object.assign(services, provided);
}

/** Back to the stand-ins. */
export function resetServices(): void {
  Object.assign(services, standIns());
}

const startOrder = ['payments', 'requests', 'advertising', 'analytics'] as const;

/** Once at start, when the platform is known. A host whose part is missing must not keep the game from starting. */
export function startServices(): void {
  for (const name of startOrder) {
    try {
      services[name].init();
    } catch (error) {
      log.error(`The service "${name}" can't start`, error);
    }
  }
}
