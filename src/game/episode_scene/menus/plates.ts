/** Small plates at the foot of the map's buttons: how long something lasts, or a word of what the button does. */
import { type Node, Sprite } from '../../../engine';
import { ComponentHelper } from '../../components/component_helper';
import { Label } from '../../components/label';
import { type Place, putOn } from '../../layout/places';
import { livesTimeFormat } from '../../platform/time';

const looks = {
  dark: { frame: 'timer_bg_new.png', color: Label.colors.light },
  light: { frame: 'button_sale_time.png', color: Label.colors.dark },
} as const;
export type PlateLook = keyof typeof looks;

/** What a text leaves free at the two ends together. */
const margin = 16;

export function addPlate(button: Node, place: Place, look: PlateLook, text = ''): Label {
  const { frame, color } = looks[look];
  const plate = putOn(button, new Sprite(frame), place);
  const label = putOn(plate, new Label(text, Label.sizes.small, color), [0, 0]);
  label.setMaxWidth(plate.width - margin);
  return label;
}

/** None when no time is left, so that whoever builds a button anew at its end doesn't begin again. */
export function addCountdown(
  button: Node,
  place: Place,
  look: PlateLook,
  timeLeft: () => number,
  ended: () => void,
): void {
  if (timeLeft() <= 0) return;
  const label = addPlate(button, place, look);
  ComponentHelper.addTimer({
    component: label,
    label,
    // On the full minute, too, it stays a clock.
    timeFormatter: (seconds) => livesTimeFormat(seconds, true, true),
    getDurationCallback: timeLeft,
    removeCallback() {
      label.parent?.removeFromParent();
      ended();
    },
  });
}
