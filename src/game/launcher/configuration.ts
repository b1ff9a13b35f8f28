/** The settings at startup: from the phone's native part, or from the host page. */
import { loader, random } from '../../engine';
import { Config } from '../config/config';
import { ConfigManager } from '../config/config_manager';
import { getSplitGroup, setSplitGroup } from '../models/storage/local_records';
import { hostPage } from '../platform/host_page';
import { native, scriptObjects } from '../platform/native_bridge';
import { services } from '../platform/services/services';
import { indexAddress } from '../preloader/host_window';
import { useUpdatedFiles } from '../preloader/hot_update_scene';

/** Written by the asset build. */
export const fileIndex = 'res/index.json';

const shopTest = 'ShopPackages';

/** Only new installations take part in the split test of the shop's packages. */
function shopGroup(): string | undefined {
  const known = getSplitGroup(shopTest);
  const isFresh = Config.firstInstallTime !== 0 && Config.firstInstallTime === Config.lastUpdateTime;
  if (known || !isFresh) return known;
  const group = random.pick(['cheap', 'expensive']);
  setSplitGroup(shopTest, group);
  return group;
}

export function configurePhone(): void {
  scriptObjects.ConfigManager = ConfigManager;
  ConfigManager.getBuildInfo();
  const group = shopGroup();
  if (group) services.analytics.setUserProperty('SplitTest', `shopPackages_${group}`);
  ConfigManager.fetch();
  ConfigManager.update();

  useUpdatedFiles();
  const { files } = native;
  if (!files.searchPaths.includes(files.writablePath)) {
    files.searchPaths = [...files.searchPaths, files.writablePath];
  }
  loader.locate = (path) => native.files.urlOf(path) ?? (path === fileIndex ? indexAddress() : undefined);
}

/** One level deep: a setting from the page replaces the game's completely. */
export function configureFromPage(): void {
  const { clientConfig, SplitTests } = hostPage();
  Object.assign(Config, clientConfig);
  Config.splitTests = (SplitTests ?? {}) as Record<string, string>;
}
