/**
 * What the host page of a web build hands over: plain global values of the page, read at the moment of use.
 * Every one may be missing. Tests put a record of their own in place of the page.
 */
import { type Size, view } from '../../engine';
import type { CreditPackageData, PromotionData, SaleData } from './services/shop';

export interface HostPage {
  /** The network's name: vk, ok, facebook, exe or wizq. The game finds out about mobile pages by itself. */
  platform?: string;
  /** What the network calls its money, in front of prices. */
  currency?: string;
  /** A level record under test: the game opens it at once. */
  levelAttributes?: Record<string, unknown>;
  /** For developers: the map editor opens with this place. */
  episodeToEdit?: number | string;
  /** The map opens with the letter box. */
  openInbox?: boolean;
  /** What a player gets who has been away for days. */
  rewardForReturn?: Record<string, unknown>;
  /** Resources are read from the development folders. */
  development?: boolean;
  /** The running sale: its key and time left. */
  currentSale?: SaleData;
  /** The running promotion: its key and time left. */
  currentPromotion?: PromotionData;
  /** The game server wants to know which friends play. */
  updateInstalledFriends?: boolean;
  /** The game server wants to know which friends don't play. */
  updateUninstalledFriends?: boolean;
  /** Ids of games whose players are asked first when friends are invited. */
  similarAppIds?: unknown[];
  /** Settings that replace the game's own, such as the address of the game server. */
  clientConfig?: Record<string, unknown>;
  /** The player's group in each test of variants. */
  SplitTests?: Record<string, unknown>;
  /** The player's saved record, as the game server keeps it. */
  playerState?: Record<string, unknown>;
  /** Stars, scores and finds of the levels. */
  playerProgress?: Record<string, unknown>;
  /** The same for timed events. */
  playerEventProgress?: Record<string, unknown>;
  /** The player clock at start. */
  playerTime?: number;
  /** The schedule of timed events. */
  gameEventsData?: unknown;
  /** The running seasonal event. */
  gameEvent?: { name?: string; finishAt?: number | string };
  /** How many letters wait. */
  inboxCount?: number;
  /** What can be bought for money. */
  creditPackages?: readonly CreditPackageData[];
  /** The language that the page speaks. */
  locale?: string;
  /** The name of the header that proves to the game server who asks. */
  signatureName?: string;
  /** The value of that header. */
  signatureValue?: string;
  /** The address of the level editor, which shows the statistics of a level under test. */
  EditorUrl?: string;
  /** Device clock, ms: when the page began to load. */
  loadStartedAt?: number;
  /** Its revision changes with the game's files and is added to their addresses, so that browsers may keep them. */
  document?: { readonly assetRevision?: string | number };
  /** Frame descriptions of the sprite sheets, by file name. */
  spriteFrameData?: Record<string, { frames: Record<string, unknown> }>;
  /** The preloader's five pictures, by name. */
  preloaderImages?: Record<string, string>;
  /** VK's app bridge, on its mobile page. */
  vkBridge?: unknown;
  /** Goes with every call through VK's app bridge. */
  vkMobileAccessToken?: string;
  /** Present on OK's mobile page. */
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
