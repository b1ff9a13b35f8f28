/** Puts the phone's native part behind the services that the rules and screens ask. */
import { ConfigManager } from '../config/config_manager';
import { native, scriptObjects } from '../platform/native_bridge';
import { provideServices } from '../services';

/** On a developer's phone it takes the place of the saved player. */
const debugGameDataPath = '/storage/emulated/0/Download/tidewend_character.json';

async function readDebugGameData(): Promise<unknown> {
  return JSON.parse((await native.files.read(debugGameDataPath)) ?? '');
}

export function connectPhone(): void {
  scriptObjects.ConfigManager = ConfigManager;
  provideServices({
    remoteConfig: native.RemoteConfig,
    networkReachable: () => native.InAppPurchases.networkReachable(),
    openLink: (address) => native.openUrl(address),
    debugGameData: () => (native.files.exists(debugGameDataPath) ? readDebugGameData() : undefined),
  });
}
