/**
 * What all controls of the game have in common: under the mouse they darken a little and make a sound, pressed they
 * grow by a tenth, if there is room. Without a mouse the former never happens.
 */
import { call, type Node, type PressStyle, type RunningAction, scaleTo, sequence } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import type { SoundKey } from '../../data/sounds';

export const hoverTint = 0xdcdcdc;
export const disabledTint = 0x969696;
export const white = 0xffffff;

const pressedGrowth = 0.1;
/** Horizontally; otherwise wide buttons would touch the frame around them. */
const mostGrowth = 36;
/** s */
const zoomDuration = 0.05;

function isSeen(node: Node): boolean {
  for (let up: Node | undefined = node; up; up = up.parent) if (!up.visible) return false;
  return true;
}

interface PointerFeedback {
  /** While it returns `false`, nothing changes when the pointer enters or leaves. */
  isAwake(comesIn: boolean): boolean;
  show(isOver: boolean): void;
  sound?(): SoundKey;
}

/** Calls back once when the mouse enters the control and once when it leaves. */
export function watchPointer(control: Node, feedback: PointerFeedback): void {
  let isOver = false;
  control.onMouseMove((place) => {
    const comesIn = control.containsScreenPoint(place);
    if (comesIn === isOver || !feedback.isAwake(comesIn)) return;
    isOver = comesIn;
    feedback.show(comesIn);
    if (comesIn && isSeen(control)) {
      audioManager.playSound(feedback.sound?.() ?? AudioManager.sounds.buttonHover);
    }
  }, true);
}

export function watchPointerByTint(
  control: Node & { readonly isEnabled: boolean },
  whenDisabled = false,
): void {
  watchPointer(control, {
    isAwake: () => whenDisabled || control.isEnabled,
    show: (isOver) => {
      control.tint = isOver ? hoverTint : white;
    },
  });
}

/** Lets a control grow while it is pressed, from whatever size its owner gave it. */
export class PressZoom {
  private isPressed = false;
  /** The owner's size, known from the press until the control has shrunk back. */
  private rest: { readonly x: number; readonly y: number } | undefined;
  private zoom: RunningAction | undefined;

  constructor(private readonly control: Node) {}

  show(style: PressStyle): void {
    const isPressed = style === 'pressed';
    if (isPressed === this.isPressed) return;
    this.isPressed = isPressed;
    const { control } = this;
    this.rest ??= { x: control.scaleX, y: control.scaleY };
    const { x, y } = this.rest;
    const pressedScale = 1 + Math.min(pressedGrowth, mostGrowth / control.width);
    if (this.zoom) control.stopAction(this.zoom);
    this.zoom = control.run(
      isPressed
        ? scaleTo(zoomDuration, x * pressedScale, y * pressedScale)
        : sequence(
            scaleTo(zoomDuration, x, y),
            call(() => {
              this.rest = undefined;
            }),
          ),
    );
  }
}

/** The click of a control, unless what it did has hidden or disabled it. */
export function playClick(control: Node & { readonly isEnabled: boolean }, sound: SoundKey): void {
  if (control.visible && control.isEnabled) audioManager.playSound(sound);
}
