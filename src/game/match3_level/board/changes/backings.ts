/** The paving under a piece has lost a layer. */
import type { Tile } from '../../model/objects/tile';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export function updateTileBacking(_view: Match3ElementsLayer, _tile: Tile): void {}
