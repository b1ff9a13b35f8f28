/**
 * The parts of the networks' page objects that send requests to friends, for tests: a box stays open until the test
 * decides its outcome.
 */
import type { NetworkCallbacks } from '../integration/network_pages';
import type { RequestEnd } from '../transport/friends/send_request';

type Values = Readonly<Record<string, unknown>>;

export interface RequestNetwork {
  /** By their global names. */
  readonly page: Values;
  /** The possible outcomes of the box that was opened last. Not every network reports all of them. */
  readonly answers: { readonly [End in RequestEnd]?: () => void };
}

const callbacks = globalThis as NetworkCallbacks;
export const sendCalls = 'notifications.sendFromUser';

/** `opened` gets the arguments of the network's box. */
export const requestNetworks: Readonly<
  Record<string, (opened: (...values: unknown[]) => void) => RequestNetwork>
> = {
  vk(opened) {
    const bound = new Map<string, (value?: unknown) => void>();
    const answer = (name: string) => () => bound.get(name)?.('refused');
    const page = {
      addCallback: (name: string, callback: () => void) => bound.set(name, callback),
      callMethod: opened,
    };
    return {
      page: { VK: page },
      answers: {
        sent: answer('onRequestSuccess'),
        cancelled: answer('onRequestCancel'),
        failed: answer('onRequestFail'),
      },
    };
  },
  vk_mobile(opened) {
    let settle = { resolve: (_: unknown) => {}, reject: (_: unknown) => {} };
    const send = (method: string, { params }: Values) => {
      opened(method, params);
      return new Promise((resolve, reject) => {
        settle = { resolve, reject };
      });
    };
    return {
      page: { vkBridge: { send } },
      answers: { sent: () => settle.resolve({ success: true }), failed: () => settle.reject('refused') },
    };
  },
  ok(opened) {
    const left = [{ name: sendCalls, available: true, callsLeft: 1 }];
    const answer = (result: string) => () => callbacks.API_callback?.('showNotification', result);
    const page = {
      Client: {
        call: (_: Values, answered: (status: string, data: unknown) => void) => answered('ok', left),
      },
      UI: { showNotification: opened },
    };
    return { page: { FAPI: page }, answers: { sent: answer('ok'), cancelled: answer('cancel') } };
  },
  ok_mobile(opened) {
    const window = new EventTarget();
    const post = (data: string, origin = 'https://connect.ok.ru') =>
      void window.dispatchEvent(new MessageEvent('message', { data, origin }));
    const answer = (code: string) => () => {
      post('{"code":"OK"}', 'https://not-ok.ru');
      post('{"code":"OK"}', 'null');
      post(JSON.stringify({ code, message: 'refused' }));
    };
    const page = { Widgets: { suggest: opened } };
    return {
      page: { window, OKSDK: page },
      answers: { sent: answer('OK'), cancelled: answer('CANCELLED'), failed: answer('ERROR') },
    };
  },
  facebook(opened) {
    let answer = (_?: unknown) => {};
    const ui = (options: Values, answered: typeof answer) => {
      opened(options);
      answer = answered;
    };
    return { page: { FB: { ui } }, answers: { sent: () => answer({ request: 'f1', to: [7] }) } };
  },
  exe(opened) {
    const answer = (response: number) => () => callbacks.exeApiCallback?.('showRequestBox', { response });
    const page = { showRequestBox: opened };
    return { page: { exeApi: page }, answers: { sent: answer(1), cancelled: answer(0) } };
  },
};
