import { ResponseEvents } from '../../events/response_events';
import { loadSavedGame } from '../../models/storage/game_data';
import { Integration } from '../../platform/integration';
import { dispatch, sendGetRequest } from './request_client';

/** The saved game arrives as the response "game_data_loaded": on the native build from this device, immediately. */
export function loadGameData(): void {
  if (Integration.isNative) loadSavedGame((data) => dispatch(ResponseEvents.gameDataLoaded, data));
  else sendGetRequest('/game.json');
}
