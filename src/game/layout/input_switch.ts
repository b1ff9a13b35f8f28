/**
 * The two switches with which the game holds its input back. The event switch turns off everything that the
 * engine delivers, touches and events alike, while the game server decides an action; the input flag is the
 * game's own, and screens test it themselves. They stand apart from the launcher so that rules can use them.
 */
import { dispatch, events, type Size, view } from '../../engine';
import { getBrowserSize } from '../platform/host_page';
import { Integration } from '../platform/integration';
import { positions } from './positions';

let inputEnabled = true;

export function disableEventManager(): void {
  dispatch.enabled = false;
}

/** Also makes up for a turn of the device that went unnoticed meanwhile. */
export function enableEventManager(): true {
  dispatch.enabled = true;
  // A page keeps the game's old shape until the turn is heard.
  const frame = Integration.isNative ? view.frameSize : getBrowserSize();
  if (Integration.isSupported('mobile_view') && isTurned(frame)) events.raise('orientation_changed');
  return true;
}

/** Whether a frame of this shape disagrees with the layout in use. A square one agrees with both. */
export function isMisshapen({ width, height }: Size): boolean {
  return (
    (width > height && positions.isVerticalOrientation()) ||
    (height > width && positions.isHorizontalOrientation())
  );
}

/** On a page a turn always changes the width. Where only the height is another, a keyboard has slid in. */
export function isTurned(frame: Size): boolean {
  return isMisshapen(frame) && (Integration.isNative || frame.width !== view.frameSize.width);
}

export function disableInput(): void {
  inputEnabled = false;
}

export function enableInput(): void {
  inputEnabled = true;
}

export function isInputEnabled(): boolean {
  return inputEnabled;
}
