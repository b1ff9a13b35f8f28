/**
 * Purchases on the pages of all networks, over a bad connection to the game server: boxes are cancelled, fail or
 * never respond, responses arrive late and twice, reports get lost on the way there or back, and the page is closed
 * at any moment. In the end the server's player has exactly what was paid for, and the page shows the same.
 */
import { expect, test, vi } from 'vitest';
import { setLog } from '../../src/engine';
import type { HostName } from '../pages/page';
import { BadLine } from '../testing/bad_line';

const coins: Readonly<Record<number, number>> = { 120: 60, 121: 350, 122: 1000 };

/** How the network reports the outcome of a box to the page. */
type Answers = Readonly<Record<'paid' | 'cancelled' | 'failed', () => void>>;
type OpenBox = (product: unknown, answers: Answers) => void;
type Values = Readonly<Record<string, unknown>>;

const callbacks = globalThis as {
  API_callback?: (method: string, result: string) => void;
  exeApiCallback?: (method: string, data: object) => void;
};

/** The parts of the networks' page objects used for payments. */
const networks: Readonly<Record<Exclude<HostName, 'wizq'>, (openBox: OpenBox) => Values>> = {
  vk(openBox) {
    const bound = new Map<string, () => void>();
    const answers = {
      paid: () => bound.get('onOrderSuccess')?.(),
      cancelled: () => bound.get('onOrderCancel')?.(),
      failed: () => bound.get('onOrderFail')?.(),
    };
    const addCallback = (event: string, callback: () => void) => bound.set(event, callback);
    return { VK: { addCallback, callMethod: (_: string, { item }: Values) => openBox(item, answers) } };
  },
  vk_mobile: (openBox) => ({
    vkBridge: {
      send: (_: string, { item }: Values) =>
        new Promise((resolve, reject) =>
          openBox(item, {
            paid: () => resolve({ status: 'charged' }),
            cancelled: () => reject(new Error('User denied')),
            failed: () => resolve({ success: false }),
          }),
        ),
    },
  }),
  ok(openBox) {
    const answer = (result: string) => () => callbacks.API_callback?.('showPayment', result);
    const answers = { paid: answer('ok'), cancelled: answer('cancel'), failed: answer('error') };
    const showPayment = (_name: string, _text: string, id: unknown) => openBox(id, answers);
    return { FAPI: { UI: { showPayment } } };
  },
  ok_mobile(openBox) {
    const window = new EventTarget();
    const post = (data: unknown) => window.dispatchEvent(new MessageEvent('message', { data }));
    const answers = {
      paid() {
        post('payment=ok');
        localNotes.write('ok_payment_ok');
        window.dispatchEvent(new Event('storage'));
      },
      cancelled: () => post('payment=cancel'),
      failed: () => post('payment=error'),
    };
    const show = (_name: string, _price: unknown, id: unknown) => {
      openBox(id, answers);
      post('hello');
      post({ payment: 'ok' });
    };
    return { window, OKSDK: { Payment: { show, closePaymentFrame() {} } } };
  },
  facebook: (openBox) => ({
    FB: {
      ui: ({ product }: Values, callback: (answer?: object) => void) =>
        openBox(String(product).split('/').at(-1), {
          paid: () => callback({ payment_id: 7, status: 'completed' }),
          cancelled: () => callback(),
          failed: () => callback({ error_code: 1 }),
        }),
    },
  }),
  exe(openBox) {
    const answer = (result: string) => () => callbacks.exeApiCallback?.('showOrderBox', { result });
    const answers = { paid: answer('success'), cancelled: answer('cancel'), failed: answer('fail') };
    return { exeApi: { showOrderBox: ({ item }: Values) => openBox(item, answers) } };
  },
};

/** What another window of the mobile site writes for the game. */
const localNotes = { write: (_note: string) => {} };

class Visitor {
  readonly paid: number[] = [];
  private storage: ReadonlyMap<string, string> = new Map();

  constructor(
    private readonly line: BadLine,
    private readonly platform: keyof typeof networks,
  ) {}

  /** Opens the page, buys some things, and closes it whatever is going on. */
  async visit(purchases: number): Promise<{ money: number }> {
    // The game of each page is a separate program.
    vi.resetModules();
    const engine = await import('../../src/engine');
    const { TestGame } = await import('../../src/game/testing/game');
    const { setHostPage } = await import('../../src/game/platform/host_page');
    const { dialogs } = await import('../../src/game/platform/registry');
    const { services } = await import('../../src/game/platform/services/services');
    const { Player } = await import('../../src/game/models/player/player');
    const { setSignature } = await import('../../src/game/transport/server/request_client');
    const { provideHostCallbacks } = await import('../../src/game/integration/host_callbacks');
    const { payments } = await import('../../src/game/integration/payments/payments');

    const { line } = this;
    const { random } = line;
    const connection = line.connect();
    let boxesDue = 0;
    const openBox: OpenBox = (product, answers) => {
      const fate = line.isCalm ? 1 : random();
      if (fate < 0.1) return;
      boxesDue += 1;
      engine.timers.after(line.happens(0.4) ? 9000 * random() : 1, () => {
        boxesDue -= 1;
        if (fate > 0.4) this.paid.push(Number(product));
        answers[fate > 0.4 ? 'paid' : fate > 0.25 ? 'cancelled' : 'failed']();
      });
    };
    for (const [name, value] of Object.entries(networks[this.platform](openBox))) vi.stubGlobal(name, value);

    const game = new TestGame({ build: 'web', platform: this.platform, seed: random() * 1e9 });
    const { device } = game;
    for (const [key, text] of this.storage) device.texts.set(key, text);
    localNotes.write = (note) => device.texts.set('ok_mobile_payment_status', note);
    const page = line.page();
    setHostPage(page);
    setSignature(page.signatureName, page.signatureValue);
    services.shop.creditPackages.populate(page.creditPackages ?? []);
    const player = Player.setCurrentPlayer(page.playerState);
    engine.setHttp(connection.send);
    const tries = () => line.isCalm || random() < 0.6;
    dialogs.register(
      'ReportFailedDialog',
      class {
        constructor(answer: (again: boolean) => void) {
          engine.timers.after(100, () => answer(tries()));
        }
      },
    );
    const live = async (ms: number) => {
      for (let passed = 0; passed < ms || connection.answersDue > 0; passed += 250) {
        device.advance(250);
        await new Promise((resolve) => setImmediate(resolve));
      }
    };

    services.payments = payments;
    provideHostCallbacks();
    payments.init();
    let isResumed = false;
    void payments.resume().then(() => {
      isResumed = true;
    });
    while (!isResumed) await live(250);
    for (let bought = 0; bought < purchases; bought += 1) {
      payments.purchase(120 + Math.floor(random() * 3), { source: 'shop_dialog' });
      // A network shows one box at a time.
      do await live(random() * 12_000);
      while (boxesDue > 0 && bought < purchases - 1);
      expect(this.serverMoney()).toBeLessThanOrEqual(this.paidMoney);
    }
    if (line.isCalm) await live(10_000);
    connection.isOpen = false;
    this.storage = new Map(device.texts);
    const { money } = player;
    engine.setHttp();
    game.close();
    vi.unstubAllGlobals();
    return { money };
  }

  serverMoney = (): number => Number(this.line.page().playerState?.money);

  get paidMoney(): number {
    return this.paid.reduce((sum, product) => sum + (coins[product] ?? 0), 25);
  }
}

test.each(Object.keys(networks) as (keyof typeof networks)[])(
  '%s: who pays gets the goods, once',
  async (platform) => {
    setLog(() => {});
    const line = await BadLine.start(platform, 1);
    const visitor = new Visitor(line, platform);

    for (let visits = 0; visits < 3; visits += 1) await visitor.visit(25);
    line.isCalm = true;
    const { money } = await visitor.visit(1);
    expect([visitor.serverMoney(), money]).toEqual([visitor.paidMoney, visitor.paidMoney]);
    expect(visitor.paid.length).toBeGreaterThan(10);

    setLog();
    await line.stop();
  },
);
