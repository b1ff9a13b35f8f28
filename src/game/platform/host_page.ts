/**
 * What the host page of a web build hands over: plain global values of the page, read at the moment of use.
 * Every one may be missing. Tests put a record of their own in place of the page.
 */
import { type Size, view } from '../../engine';

export interface HostPage {
  platform?: string;
  currency?: string;
  /** A level record under test: the game opens it at once. */
  levelAttributes?: Record<string, unknown>;
  episodeToEdit?: number | string;
  openInbox?: boolean;
  rewardForReturn?: Record<string, unknown>;
  /** Resources are read from the development folders. */
  development?: boolean;
  currentSale?: Record<string, unknown>;
  currentPromotion?: Record<string, unknown>;
  updateInstalledFriends?: boolean;
  updateUninstalledFriends?: boolean;
  similarAppIds?: unknown[];
  clientConfig?: Record<string, unknown>;
  SplitTests?: Record<string, unknown>;
  playerState?: Record<string, unknown>;
  playerProgress?: Record<string, unknown>;
  playerEventProgress?: Record<string, unknown>;
  /** The player clock at start. */
  playerTime?: number;
  gameEventsData?: unknown;
  /** The running seasonal event. */
  gameEvent?: { name?: string; finishAt?: number | string };
  inboxCount?: number;
  creditPackages?: Record<string, unknown>[];
  locale?: string;
  signatureName?: string;
  signatureValue?: string;
  /** The address of the level editor, which shows the statistics of a level under test. */
  EditorUrl?: string;
  /** Device clock, ms: when the page began to load. */
  loadStartedAt?: number;
  assetRevision?: string | number;
  /** Frame descriptions of the sprite sheets, by file name. */
  spriteFrameData?: Record<string, { frames: Record<string, unknown> }>;
  /** The preloader's five pictures, by name. */
  preloaderImages?: Record<string, string>;
  vkBridge?: unknown;
  /** Goes with every call through VK's app bridge. */
  vkMobileAccessToken?: string;
  okmobile?: unknown;
  /** Facebook's ids of things that friends send each other. */
  opengraph?: { life?: string };
  /** The address of the page's server: for Facebook's products and for the documents in the settings. */
  callback_location?: string;
  /** Offered by pages for developers, also by scripts that are loaded later. */
  DevMenuDialog?: new () => object;
}

let replacement: HostPage | undefined;

export function hostPage(): HostPage {
  return replacement ?? (globalThis as HostPage);
}

/** Stands in for the page's own values; without an argument the page counts again. */
export function setHostPage(values?: HostPage): void {
  replacement = values;
}

/** The room that the page has, of which the game may take a part. Without a page it is the game's own. */
export function getBrowserSize(): Size {
  if (typeof document === 'undefined') return view.frameSize;
  const { documentElement, body } = document;
  return {
    width: documentElement.clientWidth || body.clientWidth,
    height: documentElement.clientHeight || body.clientHeight,
  };
}
