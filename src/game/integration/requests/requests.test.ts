import { afterEach, expect, test, vi } from 'vitest';
import { dispatch, setHttp } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { setHostPage } from '../../platform/host_page';
import { provideServices } from '../../platform/services/services';
import { TestGame } from '../../testing/game';
import { type RequestNetwork, requestNetworks, sendCalls } from '../../testing/request_networks';
import { sendRequest } from '../../transport/friends/send_request';
import { provideHostCallbacks } from '../host_callbacks';
import { requestManager } from './requests';

interface OpenNetwork extends RequestNetwork {
  /** What the network's box was opened with. */
  readonly asked: unknown[];
}

const text = "Here's a free life for you! Let's travel together!";

const expected: Readonly<Record<string, readonly unknown[]>> = {
  vk: ['showRequestBox', 7, text, 'send_live'],
  vk_mobile: ['VKWebAppShowRequestBox', { uid: 7, message: text, requestKey: 'send_live', test_mode: false }],
  ok: [text, '', 7],
  ok_mobile: [
    undefined,
    { comment: text, target: [7], target_only: true, popup: true, state: { id: 7, key: 'send_live' } },
  ],
  facebook: [
    {
      title: 'Help your friends',
      message: text,
      method: 'apprequests',
      to: [7],
      data: { type: 'send_live' },
      action_type: 'send',
      object_id: 'life',
    },
  ],
  exe: [{ uid: 7, text, request_key: 'send_live' }],
};

let game: TestGame;
let posted: unknown[];

function open(platform: string): OpenNetwork {
  game = new TestGame({ build: 'web', platform });
  setHostPage({ opengraph: { life: 'life' } });
  posted = [];
  setHttp(async ({ url, body }) => {
    posted.push([url, JSON.parse(String(body))]);
    return { status: 200, text: '{"event_type":"app_request_created"}', headers: {} };
  });
  const asked: unknown[] = [];
  const opened = (...values: unknown[]) => void asked.push(...values);
  const network = requestNetworks[platform]?.(opened) ?? { page: {}, answers: {} };
  for (const [name, value] of Object.entries(network.page)) vi.stubGlobal(name, value);
  provideHostCallbacks();
  provideServices({ requests: requestManager });
  requestManager.init();
  return { ...network, asked };
}

afterEach(() => {
  vi.unstubAllGlobals();
  setHttp();
  game.close();
});

const life = { receiver: 7, key: 'send_live', source: 'inbox_dialog', answerTo: 3 } as const;
/** Waits for all promises too. */
const settled = () => new Promise((resolve) => setImmediate(resolve));

test.each(Object.keys(requestNetworks))(
  '%s: one friend is asked, and each answer counts once',
  async (platform) => {
    const network = open(platform);
    for (const [outcome, answer] of Object.entries(network.answers)) {
      network.asked.length = 0;
      posted = [];
      game.forget();
      const end = sendRequest(life);
      expect(network.asked).toEqual(expected[platform]);
      // The response may arrive while the server is deciding an action, when no events are delivered.
      dispatch.enabled = false;
      answer();
      await settled();
      dispatch.enabled = true;
      game.device.advance(100);
      expect(await end).toBe(outcome);
      answer();
      await settled();
      const id = platform === 'facebook' ? { request_id: 'f1' } : {};
      const record = { ...id, from_request_id: 3, receiver_id: 7, type: 'send_live', source: 'inbox_dialog' };
      expect(posted).toEqual(outcome === 'sent' ? [['/app_requests.json', record]] : []);
    }
  },
);

test.each([
  ['error', undefined],
  ['ok', [{ name: 'users.getInfo', available: true, callsLeft: 9 }]],
  ['ok', [{ name: sendCalls, available: true, callsLeft: 0 }]],
])('OK lets no more requests through (%s, %o): the friend finds it in the game', async (status, limits) => {
  const network = open('ok');
  const call = (_: unknown, answered: (...answer: unknown[]) => void) => answered(status, limits, {});
  vi.stubGlobal('FAPI', { Client: { call }, UI: {} });
  expect([await sendRequest(life), posted.length, network.asked]).toEqual(['sent', 1, []]);
});

test('on OK a second press before the first box has come opens one box', () => {
  const network = open('ok');
  const limits = [{ name: sendCalls, available: true, callsLeft: 9 }];
  const answers: (() => void)[] = [];
  const call = (_: unknown, answered: (...answer: unknown[]) => void) =>
    answers.push(() => answered('ok', limits, {}));
  const showNotification = (...values: unknown[]) => network.asked.push(values);
  vi.stubGlobal('FAPI', { Client: { call }, UI: { showNotification } });
  void sendRequest(life);
  void sendRequest({ ...life, receiver: 8 });
  for (const answer of answers) answer();
  expect(network.asked).toEqual([[text, '', 8]]);
});

test('a closed Facebook box reports nothing: the next friend is asked, and a late response still counts for the first', async () => {
  const boxes: ((answer?: object) => void)[] = [];
  open('facebook');
  vi.stubGlobal('FB', { ui: (_: unknown, answered: () => void) => boxes.push(answered) });
  const first = sendRequest(life);
  boxes[0]?.();
  const second = sendRequest({ receiver: 8, key: 'send_live', source: 'highscores' });
  boxes[1]?.({ to: [8], request: 2 });
  boxes[0]?.({ to: [7], request: 1 });
  expect([await first, await second]).toEqual(['sent', 'sent']);
  expect(posted).toMatchObject([
    ['/app_requests.json', { receiver_id: 8, source: 'highscores' }],
    ['/app_requests.json', { receiver_id: 7, source: 'inbox_dialog' }],
  ]);
});

test('an unexpected success and a page without its network have no effect', async () => {
  const { answers } = open('vk');
  answers.sent?.();
  expect([game.forget(), posted]).toEqual([[GameEvents.requestSuccess], []]);
  vi.stubGlobal('VK', undefined);
  expect(await sendRequest(life)).toBe('failed');
  requestManager.showInvitation();
});
