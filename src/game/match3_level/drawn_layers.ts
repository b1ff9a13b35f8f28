import type { MakeLayers } from './match3_game_layer';
import { silentLayers } from './testing/silent_layers';

export const drawnLayers: MakeLayers = () => silentLayers();
