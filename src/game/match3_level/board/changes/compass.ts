/** Every compass turns its needle and its lit quarter after each move. */
import { fadeIn, fadeOut, rotateTo, sequence } from '../../../../engine';
import type { Element } from '../../model/objects/element';
import { playAll } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

/** Resolves when the needle stops. */
export async function updateCompass(view: Match3ElementsLayer, { sprite }: Element): Promise<void> {
  const { compassDirection } = view.level;
  const { arrow, sector } = motions.compass;
  const quarter = sprite?.childByName('compass_sector');
  const needle = sprite?.childByName('compass_arrow');
  if (!quarter || !needle) return;
  quarter.run(sequence(fadeOut(sector.fade), rotateTo(sector.turn, compassDirection), fadeIn(sector.fade)));
  await playAll(view, [[needle, rotateTo(arrow.duration, compassDirection).ease(arrow.easing)]]);
}
