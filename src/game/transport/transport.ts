/**
 * `Transport`, the game's one client of its server and of the device's storage: game actions, requests and their
 * answers, the saved player, and the small records of this device. The operations live in the files that are
 * gathered here; rules import the file that they need.
 */
import { ResponseEvents } from '../events/response_events';
import { Locations } from '../models/locations';
import { fetchLocalGameData, loadSavedGame } from '../models/storage/game_data';
import * as localRecords from '../models/storage/local_records';
import { resetState, savePlayerToLocalStorage } from '../models/storage/player_storage';
import { Integration } from '../platform/integration';
import { connectBoardToGame } from './board_environment';
import { endpoints } from './endpoints';
import { initiateEvent, onEventInitiated } from './game_events';
import { interstitials, needShowNoAdsDialog, resetNoAdsDialog } from './interstitials';
import * as links from './links';
import * as requests from './request_client';

/** The saved game comes as the answer "game_data_loaded": on the native build from this device, at once. */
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

  /** Called once at start: from then on the rules of player and board reach each other and the server. */
  init(): void {
    connectBoardToGame();
  },

  /** The advertisements shown after levels in this run. */
  get advertisingShows(): number {
    return interstitials.shown;
  },

  locations: () => Locations.markup,
  locationsCount: () => Locations.count,
  loadLocation: Locations.loadLocation,
};
