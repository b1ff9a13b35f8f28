/** A pizza on four cells disappears slice by slice. */
import { fadeOut, moveBy, removeSelf, sequence, together } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { positions } from '../../../layout/positions';
import type { Element } from '../../model/objects/element';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

const { sounds } = AudioManager;

/** Removes slices until one is left per missing match. Takes any quarter of the pizza. */
export function animateWheel(view: Match3ElementsLayer, element: Element): void {
  const wheel = view.level.getWheel(element);
  while (wheel?.wheelSectors && wheel.wheelSectors.length > (wheel.wheelMatches ?? 0))
    animateWheelSector(wheel);
}

/** The last slice goes. `wheel` is the first quarter. */
export function animateWheelSector(wheel: Element): void {
  const sectors = wheel.wheelSectors ?? [];
  const { x, y } = positions.match3WheelSectorVector(sectors.length);
  const sector = sectors.pop();
  if (!sector) return;
  audioManager.playSound(sectors.length > 0 ? sounds.eaten : sounds.eatenFinal);
  const { leave, rise, fade } = motions.wheelSector;
  sector.run(sequence(moveBy(leave, x, y), together(moveBy(fade, 0, rise), fadeOut(fade)), removeSelf()));
}
