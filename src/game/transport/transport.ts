/**
 * `Transport`, the game's single client for its server and the device's storage: game actions, requests and their
 * responses, the saved player, and the small records of this device. The operations live in the files collected here;
 * rules import the file they need.
 */
import { ResponseEvents } from '../events/response_events';
import { Locations } from '../models/locations';
import { fetchLocalGameData, loadSavedGame } from '../models/storage/game_data';
import * as localRecords from '../models/storage/local_records';
import { resetState, savePlayerToLocalStorage } from '../models/storage/player_storage';
import { Integration } from '../platform/integration';
import { initiateEvent, onEventInitiated } from './actions/game_events';
import { connectBoardToGame } from './levels/board_environment';
import { interstitials, needShowNoAdsDialog, resetNoAdsDialog } from './levels/interstitials';
import { endpoints } from './server/endpoints';
import * as links from './server/links';
import * as requests from './server/request_client';

/** The saved game arrives as the response "game_data_loaded": on the native build from this device, immediately. */
function loadGameData(): void {
  if (Integration.isNative) loadSavedGame((data) => requests.dispatch(ResponseEvents.gameDataLoaded, data));
  else requests.sendGetRequest('/game.json');
}

export const Transport = {
  ...requests,
  ...endpoints,
  ...links,
  ...localRecords,
  initiateEvent,
  onEventInitiated,
  loadGameData,
  fetchLocalGameData,
  savePlayerToLocalStorage,
  resetState,
  needShowNoAdsDialog,
  resetNoAdsDialog,

  /** Called once at startup: connects the rules of player and board with each other and the server. */
  init(): void {
    connectBoardToGame();
  },

  /** The ads shown after levels in this session. */
  get advertisingShows(): number {
    return interstitials.shown;
  },

  locations: () => Locations.markup,
  locationsCount: () => Locations.count,
  loadLocation: Locations.loadLocation,
};
