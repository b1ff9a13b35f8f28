/** The layers that a player sees; tests play the same level on silent ones. */
import { Match3ElementsLayer } from './board/match3_elements_layer';
import { Match3BoostersLayer } from './hud/match3_boosters_layer';
import { Match3InfoLayer } from './hud/match3_info_layer';
import type { MakeLayers } from './match3_game_layer';
import { Match3TilesLayer } from './tiles/match3_tiles_layer';

export const drawnLayers: MakeLayers = (controller) => ({
  tilesLayer: new Match3TilesLayer(),
  infoLayer: new Match3InfoLayer(controller),
  elementsLayer: new Match3ElementsLayer(controller),
  match3BoostersLayer: new Match3BoostersLayer(controller),
});
