/** Small plates at the bottom of the map's buttons: how long something lasts, or a short label. */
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

/** The total margin on both sides of a text. */
const margin = 16;

export function addPlate(button: Node, place: Place, look: PlateLook, text = ''): Label {
  const { frame, color } = looks[look];
  const plate = putOn(button, new Sprite(frame), place);
  const label = putOn(plate, new Label(text, Label.sizes.small, color), [0, 0]);
  label.setMaxWidth(plate.width - margin);
  return label;
}

/** None if no time is left, so that a button rebuilt at the end of the countdown doesn't start another one. */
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
    // Keeps the clock format even on a full minute.
    timeFormatter: (seconds) => livesTimeFormat(seconds, true, true),
    getDurationCallback: timeLeft,
    removeCallback() {
      label.parent?.removeFromParent();
      ended();
    },
  });
}
