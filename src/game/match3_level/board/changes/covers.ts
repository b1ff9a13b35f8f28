/** Covers over cells: how they come onto the board, lose their layers and leave it. */
import type { Chain } from '../../model/matches/chain';
import type { Match3ElementsLayer } from '../match3_elements_layer';

export function addSpritesForWrappers(_view: Match3ElementsLayer): void {}

export function animateWrappers(_view: Match3ElementsLayer, _chains: readonly Chain[]): void {}
