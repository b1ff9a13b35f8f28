// The numbers behind a node: where it stands, how it looks, what hangs below it. The game has hundreds of kinds of
// nodes, and browsers run code slowly that meets many kinds of objects; bodies are all of one kind. So what runs for
// each node in each frame, actions and the renderer, works on bodies. A change leaves a mark (see `drawing/changes`),
// and the next frame draws what is marked.
import { BELOW, drawList, EVERYTHING, PICTURE, PLACE, SHADE } from '../drawing/changes';
import type { Drawing } from '../drawing/drawing';
import type { Color } from '../geometry';
import type { Node } from '../node';
import { identity, type Transform } from './transform';

const RADIANS = Math.PI / 180;
/** Most nodes have no children; they share this list, which is never changed. */
const NOBODY: Body[] = [];
let arrivals = 0;

export class Body {
  parent: Body | undefined = undefined;
  /** In draw order. */
  children = NOBODY;
  z = 0;
  /** Tells the order of adding among children of one z. */
  private arrival = 0;
  /** On stage. */
  isRunning = false;
  isVisible = true;
  /** Drawn as one picture, with all below. */
  isBaked = false;

  x = 0;
  y = 0;
  anchorX = 0;
  anchorY = 0;
  width = 0;
  height = 0;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  /** The position is that of the lower left corner, whatever the anchor about which it scales and turns. */
  isPlacedByCorner = false;
  private readonly place: Transform = identity();
  private isPlaceStale = false;

  opacity = 255;
  cascadesOpacity = false;
  tint: Color = 0xffffff;

  /** For the renderer: marks, what it worked out for the last frame, and the picture. */
  changes = EVERYTHING;
  readonly world: Transform = identity();
  /** 0 to 1, with what the parents pass on. */
  shade = 1;
  /** What the children get of it. */
  shadeBelow = 1;
  drawing: Drawing | undefined = undefined;

  constructor(readonly node: Node) {}

  // ---- place

  moveTo(x: number, y: number): void {
    if (x === this.x && y === this.y) return;
    this.x = x;
    this.y = y;
    this.placeChanged();
  }

  setAnchor(x: number, y: number): void {
    if (x === this.anchorX && y === this.anchorY) return;
    this.anchorX = x;
    this.anchorY = y;
    this.placeChanged();
  }

  resize(width: number, height: number): void {
    if (width === this.width && height === this.height) return;
    this.width = width;
    this.height = height;
    this.placeChanged();
    this.mark(PICTURE);
  }

  setScale(x: number, y: number): void {
    if (x === this.scaleX && y === this.scaleY) return;
    this.scaleX = x;
    this.scaleY = y;
    this.placeChanged();
  }

  turnTo(degrees: number): void {
    if (degrees === this.rotation) return;
    this.rotation = degrees;
    this.placeChanged();
  }

  leanTo(degrees: number): void {
    if (degrees === this.skewX) return;
    this.skewX = degrees;
    this.placeChanged();
  }

  private placeChanged(): void {
    this.isPlaceStale = true;
    this.mark(PLACE);
  }

  /** From this body's space, which starts at the lower left corner of its content box, into the parent's. */
  toParent(): Transform {
    if (this.isPlaceStale) this.workOutPlace();
    return this.place;
  }

  /** Places it by six numbers, until its position, size or another part of its place is set again. */
  placeBy(a: number, b: number, c: number, d: number, x: number, y: number): void {
    const { place } = this;
    const isSame = a === place.a && b === place.b && c === place.c && d === place.d;
    if (isSame && x === place.x && y === place.y && !this.isPlaceStale) return;
    place.a = a;
    place.b = b;
    place.c = c;
    place.d = d;
    place.x = x;
    place.y = y;
    this.isPlaceStale = false;
    this.mark(PLACE);
  }

  private workOutPlace(): void {
    const { place, scaleX, scaleY, rotation, skewX } = this;
    if (rotation === 0 && skewX === 0) {
      place.a = scaleX;
      place.b = 0;
      place.c = 0;
      place.d = scaleY;
    } else {
      const cos = Math.cos(rotation * RADIANS);
      const sin = Math.sin(rotation * RADIANS);
      const lean = Math.tan(skewX * RADIANS);
      place.a = cos * scaleX;
      place.b = -sin * scaleX;
      place.c = sin * scaleY + place.a * lean;
      place.d = cos * scaleY + place.b * lean;
    }
    const anchorX = this.anchorX * this.width;
    const anchorY = this.anchorY * this.height;
    const left = this.isPlacedByCorner ? this.x + anchorX : this.x;
    const low = this.isPlacedByCorner ? this.y + anchorY : this.y;
    place.x = left - place.a * anchorX - place.c * anchorY;
    place.y = low - place.b * anchorX - place.d * anchorY;
    this.isPlaceStale = false;
  }

  // ---- looks

  show(isVisible: boolean): void {
    if (isVisible === this.isVisible) return;
    this.isVisible = isVisible;
    this.lookAgain();
  }

  bake(isBaked: boolean): void {
    if (isBaked === this.isBaked) return;
    this.isBaked = isBaked;
    this.lookAgain();
  }

  /** 0 to 255; what lies beyond is brought back. */
  fadeTo(opacity: number): void {
    const clamped = Math.min(255, Math.max(0, opacity));
    if (clamped === this.opacity) return;
    this.opacity = clamped;
    this.mark(SHADE);
  }

  cascadeOpacity(cascades: boolean): void {
    if (cascades === this.cascadesOpacity) return;
    this.cascadesOpacity = cascades;
    this.mark(SHADE);
  }

  tintTo(tint: Color): void {
    if (tint === this.tint) return;
    this.tint = tint;
    this.mark(SHADE);
  }

  /** Tells the renderer what to look at again. */
  mark(change: number): void {
    if ((this.changes & change) === change) return;
    this.changes |= change;
    this.tellParents();
  }

  /** Marks inside a subtree that was not drawn may not have reached the top. */
  private lookAgain(): void {
    this.orderChanged();
    this.changes = EVERYTHING;
    this.tellParents();
  }

  private tellParents(): void {
    for (let up = this.parent; up && (up.changes & BELOW) === 0; up = up.parent) up.changes |= BELOW;
  }

  private orderChanged(): void {
    if (this.isRunning) drawList.stale = true;
  }

  // ---- tree

  /** Draws it after those of the same z that were added before; children below 0 lie behind the parent's own picture. */
  add(child: Body, z: number): void {
    child.z = z;
    child.arrival = ++arrivals;
    child.parent = this;
    this.insert(child);
    child.changes = EVERYTHING;
    child.tellParents();
  }

  remove(child: Body): void {
    this.children.splice(this.children.indexOf(child), 1);
    child.parent = undefined;
  }

  /** Changes the order among its siblings. */
  layOn(z: number): void {
    if (z === this.z) return;
    this.z = z;
    const { parent } = this;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.insert(this);
    this.orderChanged();
  }

  private insert(child: Body): void {
    if (this.children === NOBODY) this.children = [];
    const { children } = this;
    let index = children.length;
    while (index > 0) {
      const before = children[index - 1] as Body;
      if (before.z < child.z || (before.z === child.z && before.arrival < child.arrival)) break;
      index--;
    }
    children.splice(index, 0, child);
  }

  enterStage(isRunning: boolean): void {
    this.isRunning = isRunning;
    drawList.stale = true;
  }
}
