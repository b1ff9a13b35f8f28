/**
 * The page objects of the social networks, as far as the game uses them. Each exists on the host page under the name
 * in `NetworkPages`, and only on the pages of its own network.
 */
import { hostPage } from '../platform/host_page';

type Parameters = Readonly<Record<string, unknown>>;

export interface VkError {
  readonly error_code: number;
  readonly error_msg: string;
}

export interface VkPage {
  api(
    method: string,
    parameters: Parameters,
    callback: (answer: { response?: unknown; error?: VkError }) => void,
  ): void;
  /** Opens one of VK's boxes; the outcome is reported to the callbacks bound with `addCallback`. */
  callMethod(method: string, ...values: unknown[]): void;
  addCallback(event: string, callback: (value?: unknown) => void): void;
}

/** VK's app bridge: every method returns a promise. */
export interface VkBridge {
  send(method: string, parameters?: Parameters): Promise<Record<string, unknown>>;
  sendPromise(method: string, parameters?: Parameters): Promise<Record<string, unknown>>;
}

export type OkStatus = 'ok' | 'error';
export type OkAnswer = (status: OkStatus, data?: unknown, error?: VkError) => void;

/** OK's page interface. Its boxes respond by calling the page's `API_callback`. */
export interface OkPage {
  readonly Client: { call(parameters: Parameters, callback: OkAnswer): void };
  readonly UI: {
    showNotification(message: string, parameters: string, receiverId: unknown): void;
    showInvite(message: string): void;
    showPayment(
      name: string,
      description: string,
      code: unknown,
      price: unknown,
      options: unknown,
      attributes: unknown,
      currency: string,
      callback: string,
    ): void;
  };
}

/** OK's mobile interface. Its boxes respond with a "message" event on the window. */
export interface OkMobilePage {
  readonly REST: { call(method: string, parameters: Parameters | undefined, callback: OkAnswer): void };
  readonly Widgets: { suggest(returnUrl: unknown, options: Parameters): void; invite(): void };
  readonly Payment: {
    show(name: string, price: unknown, code: unknown): void;
    closePaymentFrame(frameId: string): void;
  };
}

export interface FacebookPage {
  /** `callback` gets nothing if the player closes the box. */
  ui(options: Parameters, callback?: (answer?: Record<string, unknown>) => void): void;
  api(path: string, parameters: Parameters, callback: (answer: Record<string, unknown>) => void): void;
  getLoginStatus(callback: (answer: { status: string }) => void): void;
}

/** The desktop host's page object. It responds by calling the page's `exeApiCallback`. */
export interface ExePage {
  readonly users: { get(parameters: Parameters): void };
  readonly friends: { getAppUsers(): void; get(parameters: Parameters): void };
  showRequestBox(parameters: Parameters): void;
  showInviteFriends(): void;
  showOrderBox(parameters: Parameters): void;
}

export interface NetworkPages {
  VK?: VkPage;
  vkBridge?: VkBridge;
  FAPI?: OkPage;
  OKSDK?: OkMobilePage;
  FB?: FacebookPage;
  exeApi?: ExePage;
}

/** The page's document, which receives the outcomes of OK's boxes as events. Scripts on the page may listen too. */
export const pageEvents: EventTarget = typeof document === 'undefined' ? new EventTarget() : document;

/** What a network's page calls in the game. */
export interface NetworkCallbacks {
  API_callback?(method: string, result: string, data?: unknown): void;
  exeApiCallback?(method: string, data: Record<string, unknown>): void;
}

/** The objects of the page that the game runs in; those of other networks are missing. */
export const networkPages = globalThis as NetworkPages;

/** Throws if the object is missing: a network's script may have been blocked. */
export function networkPage<Name extends keyof NetworkPages>(name: Name): NonNullable<NetworkPages[Name]> {
  const page = networkPages[name];
  if (!page) throw new Error(`The page has no ${name}`);
  return page as NonNullable<NetworkPages[Name]>;
}

type VkCallbacks = Readonly<Record<string, (value?: unknown) => void>>;
const told = new WeakMap<VkCallbacks, VkPage>();

/** VK's page, which reports to these callbacks. If its script is slow, the game starts without, and binds them later. */
export function vkPage(callbacks: VkCallbacks): VkPage {
  const page = networkPage('VK');
  if (told.get(callbacks) !== page) {
    for (const [event, callback] of Object.entries(callbacks)) page.addCallback(event, callback);
    told.set(callbacks, page);
  }
  return page;
}

/** VK must not count calls from a page under development. */
export const isTestMode = (): boolean => (hostPage().development ?? undefined) !== undefined;
