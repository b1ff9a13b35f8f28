/** External resources: links that open outside the game, and pictures loaded from other sites. */
import { loader, log } from '../../../engine';
import { hostPage } from '../../platform/host_page';
import { Integration } from '../../platform/integration';
import { native } from '../../platform/native_bridge';

/** URLs may come from servers and pages; one that contains a script must not run in the game's page. */
function openWindow(address: string): void {
  try {
    const { protocol } = new URL(address, window.location.href);
    if (protocol !== 'javascript:' && protocol !== 'data:') window.open(address, '_blank', 'noopener');
  } catch {
    // Not a URL.
  }
}

/** Opens a URL outside the game: in a new window, or however the phone opens links. */
export function openLink(address: string): void {
  if (Integration.isNative) native.openUrl(address);
  else openWindow(address);
}

/** A query string for a record of strings, lists and flat records. Nothing is escaped; it ends with "&". */
export function queryFromParams(params: Readonly<Record<string, unknown>>): string {
  return Object.entries(params).map(queryPart).join('');
}

function queryPart([key, value]: [string, unknown]): string {
  if (Array.isArray(value)) return `${key}=${value.join(',')}&`;
  if (typeof value !== 'object' || value === null) return `${key}=${value}&`;
  return Object.entries(value)
    .map(([member, content]) => `${key}[${member}]=${content}&`)
    .join('');
}

/** Shows the statistics of a level under test on the editor's own page. */
export function sendStatistics(statistics: Readonly<Record<string, unknown>>): void {
  openLink(`${hostPage().EditorUrl ?? ''}/stats?${queryFromParams(statistics)}`);
}

export function openUrl(address: string | undefined): void {
  if (!address) return;
  const slash = address.indexOf('/');
  const isMobileVk = Integration.isPlatform('vk_mobile') && slash >= 0;
  openLink(isMobileVk ? `vk:${address.slice(slash)}` : address);
}

/**
 * Loads an external picture for the web builds, such as a friend's avatar. The callback gets the frame name for a
 * sprite; it is not called if the picture can't be loaded.
 */
export async function loadImage<Target>(
  address: string | undefined,
  callback: (picture: string, target: Target) => void,
  target: Target,
): Promise<void> {
  if (Integration.isNative || !address) return;
  let hasFailed = false;
  await loader.load([address], { onFailed: () => (hasFailed = true) });
  if (hasFailed) log.error(`Failed to load image "${address.slice(0, 1000)}": it can't be had`);
  else callback(address, target);
}
