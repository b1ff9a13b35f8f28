/**
 * The clouds at both ends of a map. Where the journey continues, dragging beyond the end of the map pulls them in
 * from beyond the edge. Released close enough, they take the player to the next place.
 */
import { type Action, easeOut, hide, moveTo, Node, random, Sprite, sequence } from '../../../engine';
import { positions } from '../../layout/positions';

export const sides = ['top', 'bottom'] as const;
export type Side = (typeof sides)[number];

const height = 400;
/** From one cloud to the next. */
const step = 300;
/** How close its middle must get to the edge of the screen. */
const cloudsTolerance = 40;
/** The fraction of the map that may still be out of view at its end. */
const endShare = 0.02;
const kinds = 5;
/** s */
const glide = 0.6;

export const createCloud = (): Sprite => new Sprite(`cloud_${random.int(1, kinds)}.png`);

/**
 * `below`: how much of the map is hidden below the view. A map that hardly scrolls is at both ends at once: it counts
 * as being at the preferred one.
 */
export function activeSide(
  below: number,
  viewHeight: number,
  mapHeight: number,
  preferred: Side,
): Side | undefined {
  const isAt = {
    top: (below + viewHeight) / mapHeight > 1 - endShare,
    bottom: below / mapHeight < endShare,
  };
  if (isAt[preferred]) return preferred;
  return sides.find((side) => isAt[side]);
}

export class CloudLine extends Node {
  /** Where it waits, just out of sight. */
  private baseY = 0;
  /** The end of the map it was last pulled in from. */
  side: Side = 'top';
  /** Whether releasing it now takes the player on. */
  isLimitReached = false;

  constructor() {
    super();
    const screen = positions.screenSize();
    const length = Math.max(screen.width, screen.height);
    this.setContentSize(length, height);
    this.setAnchor(0, 0.5);
    this.cascadeOpacity = true;
    this.visible = false;
    for (let x = 0; x < length; x += step) {
      const cloud = createCloud();
      cloud.setPosition(x, height / 2);
      this.addChild(cloud);
    }
  }

  hide(): void {
    this.stopAllActions();
    this.visible = false;
    this.isLimitReached = false;
  }

  /** Appears out of sight beyond that edge. */
  appear(side: Side): void {
    this.hide();
    this.side = side;
    this.baseY = side === 'top' ? positions.screenSize().height + height / 2 : -height / 2;
    this.setPosition(0, this.baseY);
    this.scaleX = Math.max(1, positions.screenSize().width / this.width);
    this.opacity = 255;
    this.visible = true;
  }

  /** Follows the finger, but never past the edge; it disappears when pushed back. */
  pull(distance: number): void {
    const y = this.y + distance;
    const edge = this.side === 'top' ? positions.screenSize().height : 0;
    const inwards = this.side === 'top' ? -1 : 1;
    if ((y - this.baseY) * inwards < 0) {
      this.hide();
      return;
    }
    const beyond = (edge - y) * inwards;
    this.isLimitReached = beyond < cloudsTolerance;
    if (beyond >= 0) this.y = y;
  }

  /** Leaves together with the map, in the same direction. */
  leaveWith(way: Action): void {
    this.isLimitReached = false;
    this.run(sequence(way, hide()));
  }

  /** Called if there is nowhere to go. */
  glideBack(): void {
    this.isLimitReached = false;
    this.run(sequence(moveTo(glide, this.x, this.baseY).ease(easeOut(2)), hide()));
  }
}
