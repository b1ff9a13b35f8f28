/**
 * Reports to the developers, on the web, when a piece that has to move has no picture. Only plain facts are sent, and
 * only the id of the player. Callers continue without the picture, so nothing here may throw.
 */
import { log, snapshot } from '../../../../engine';
import { findCurrentPlayer } from '../../../models/player/current_player';
import { crashReporter } from '../../../platform/crash_reporter';
import { Integration } from '../../../platform/integration';
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

const pictureShare = 0.25;

const plain = ({ column, row, type }: Element) => ({ column, row, type });

export function captureNullSprite(
  view: Match3ElementsLayer,
  element: Element,
  context = '',
  pair?: readonly Element[],
): void {
  if (Integration.isNative) return;
  try {
    crashReporter.captureMessage(`element.sprite is null in ${context}`, describe(view, element, pair));
  } catch (error) {
    log.error('A lost picture could not be reported', error);
  }
}

function describe(
  { level }: Match3ElementsLayer,
  element: Element,
  pair: readonly Element[] | undefined,
): Record<string, unknown> {
  const { column, row, oldType, modifier, decorators, jelly, blockingDecorator } = element;
  const tile = level.tileByPosition(column, row);
  const wrapper = level.wrapperByPosition(column, row);
  const [first, second] = pair ?? [];
  return {
    element: JSON.stringify({
      ...plain(element),
      oldType,
      modifier,
      decorators,
      jelly,
      blockingDecorator,
    }),
    tile: tile ? JSON.stringify({ type: tile.type, backing: tile.backing }) : '',
    wrapper: wrapper ? JSON.stringify({ type: wrapper.type }) : '',
    level: level.id,
    moves: level.moves,
    level_moves: level.data.moves,
    boosterUsedOnLevel: level.boosterUsedOnLevel,
    ...(first && { first_element: JSON.stringify(plain(first)) }),
    ...(second && { second_element: JSON.stringify(plain(second)) }),
    player: findCurrentPlayer()?.id,
    screenshot: snapshot(pictureShare),
  };
}
