/*
 * Checks what the analytics objects pass on to the phone's services and to a host page. Before
 * each test the native functions that take reports are replaced by recorders, which append to the
 * shared list `sent`; the page's functions are stubbed as globals where a test needs them. A test
 * then calls the analytics object and compares the whole list, so the order of the reports counts
 * as well as their content. Failures are provoked by functions that throw, and are looked for in
 * the log of the device.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Config } from '../../config/config';
import { creditPackage } from '../../models/shop/credit_package';
import { native } from '../../platform/native_bridge';
import { TestDevice } from '../../testing/device';
import { gameAnalytics } from './game_analytics';
import { pageAnalytics } from './page_analytics';
import { phoneAnalytics } from './phone_analytics';

let device: TestDevice;
/** In order of arrival: the service, the event and its parameters. */
let sent: unknown[];

/**
 * The native functions get their parameters as JSON text, which is parsed here so that tests can
 * compare plain objects. `sent` is read at each report, so a test may replace the list halfway.
 */
const record = (service: string) => (name: string, json: string) => {
  sent.push([service, name, JSON.parse(json)]);
};

beforeEach(() => {
  device = new TestDevice();
  sent = [];
  native.Firebase.logEvent = record('Firebase');
  native.AppMetrica.reportEvent = record('AppMetrica');
  native.Facebook.logEvent = record('Facebook');
  // A purchase is passed as separate values instead of JSON, and has no event name: ['Facebook',
  // 'pack', 0.99, 'USD'].
  native.Facebook.logPurchase = (...purchase) => sent.push(['Facebook', ...purchase]);
});
afterEach(() => {
  vi.unstubAllGlobals();
  device.close();
});

test('a phone reports a screen to both services, to the second even if the first one fails', () => {
  native.Firebase.logEvent = () => {
    throw new Error('No Firebase');
  };
  phoneAnalytics.logScreen('/inbox/open/manual');
  const details = { content_type: 'screen', item_id: '/inbox/open/manual' };
  expect(sent).toEqual([['AppMetrica', 'select_content', details]]);
  expect(device.logged.join()).toContain('No Firebase');
});

test('a page receives commands and traces; whatever it lacks or gets wrong has no effect on the game', () => {
  const tell = (...told: unknown[]) => sent.push(told);
  // Before `init` the page has no function to call, so this path leaves no line in the log, while
  // the one after `init` does.
  pageAnalytics.logScreen('/before');
  pageAnalytics.init();
  pageAnalytics.logScreen('/refill_lives');
  expect(device.logged).toEqual(['Google Analytics: send pageview /refill_lives']);

  vi.stubGlobal('googleAnalytics', tell);
  vi.stubGlobal('crashReporter', {
    addBreadcrumb: ({ message, category, data }: Record<string, unknown>) => tell(category, message, data),
  });
  // `init` installs its logging substitute only where the page has no function, so the stub stays
  // in place.
  pageAnalytics.init();
  pageAnalytics.logEvent('Payments', 'Complete', 'v2_coins_60', 99);
  pageAnalytics.exec('level_up', { level: 8 });
  // The trace is left before the command is sent, so the last screen still appears in `sent`
  // although its command throws.
  vi.stubGlobal('googleAnalytics', () => {
    throw new Error('blocked');
  });
  pageAnalytics.logScreen('/shop/open/map');
  expect(sent).toEqual([
    ['Payments', 'Complete', { v2_coins_60: 99 }],
    ['send', 'event', 'Payments', 'Complete', 'v2_coins_60', 99],
    ['analytics', 'level_up', { level: 8 }],
    ['analytics', 'select_content', { item_id: '/shop/open/map' }],
  ]);
});

// Level 7 belongs to a tutorial and level 6 doesn't. The failure at 7 has no tutorial event,
// because only a start and a win have a tutorial name. '3_2' isn't a number, so it isn't padded.
test.each([
  [7, 'start', ['Tutorial start 0007', 'Level start 0007']],
  [7, 'win', ['Tutorial finish 0007', 'Level win 0007']],
  [7, 'fail', ['Level fail 0007']],
  [6, 'start', ['Level start 0006']],
  [1000, 'win', ['Level win 1000']],
  ['3_2', 'win', ['Bonus_level win 3_2']],
  ['theater_4', 'drop', ['Level drop theater_4']],
] as const)('level %s, %s: each service is told %j', (level, result, events) => {
  const told = (service: string) =>
    sent
      .map((report) => report as [string, string, Record<string, unknown>])
      .filter(([to]) => to === service)
      .map(([, event, about]) => `${event} ${about.Status} ${about.Number}`);
  gameAnalytics.logLevel(result, level);
  expect([told('Facebook'), told('Firebase')]).toEqual([events, events]);
  sent = [];
  Config.integrationEnabled.facebookAnalytics = false;
  gameAnalytics.logLevel(result, level);
  expect([told('Facebook'), told('Firebase')]).toEqual([[], events]);
});

const product = { id: 1, key: 'pack', real_money_price: 'USD 0.99', revenue: 0.99, currency: 'USD' } as const;
const price = { Revenue: 'USD 0.99', Placement: 'shop_dialog' };

test.each([
  [{ type: 'money', amount: 60 }, 'Hard_Pack', { Hard_Value: 60 }],
  [{ type: 'money', amount: 60, sale: 'friday' }, 'Offer', { 'Hard Value': 60 }],
  [{ type: 'money', amount: 60, boosters: { hammer: 1 } }, 'Pack', { Name: 'pack' }],
  [{ type: 'lives', lives: 3600 }, 'Pack', { Name: 'pack' }],
] as const)('a purchase of %j is told as "%s"', (goods, event, about) => {
  gameAnalytics.logPurchase(creditPackage({ ...product, ...goods }), { source: 'shop_dialog' });
  const lives = { Type: 'real', Placement: 'shop_dialog', Revenue: 0.99 };
  // A package with lives is reported twice: as a purchase, and then as the event 'Lives', which
  // reaches Facebook before Firebase.
  expect(sent).toEqual([
    ['Firebase', event, { ...about, ...price }],
    ['Facebook', 'pack', 0.99, 'USD'],
    ...(goods.type === 'lives' ? ['Facebook', 'Firebase'].map((to) => [to, 'Lives', lives]) : []),
  ]);
});
