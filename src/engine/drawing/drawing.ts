// What PixiJS holds of a node. Kinds of nodes differ in what they show; where it stands and how strongly it is seen is
// worked out here for all of them alike, and written straight into PixiJS's own results: its way from a changed
// property to the picture would cost more than everything that the engine does.
import type { Container, Matrix } from 'pixi.js';
import type { Body } from '../tree/body';
import type { Transform } from '../tree/transform';
import { view as windowView } from '../view';
import { PICTURE, PLACE, SHADE } from './changes';
import type { PictureNode } from './picture_node';

/** Places are written by `draw`, not worked out from PixiJS's own properties. */
const keepPlace = () => {};

export class Drawing {
  /** Exists while the node is on stage and was shown once. */
  view: Container | undefined = undefined;
  /** In whose space it is drawn. Without one it only holds others, which are placed and faded by themselves. */
  space: Body | undefined;
  /** Unless it is scaled or turned, it stands on whole pixels: letters are blurred anywhere else. */
  keepsToPixels = false;
  private place: Matrix | undefined = undefined;
  // How PixiJS's measure of the view lies in that space.
  private scaleX = 1;
  private scaleY = -1;
  private x = 0;
  private y = 0;

  constructor(readonly node: PictureNode) {
    this.space = node.body;
  }

  /** Takes a new view, which has to be drawn whole. */
  take(view: Container): void {
    this.view = view;
    view.updateLocalTransform = keepPlace;
    // The parents add nothing, so the place in them is the whole one.
    view.localTransform = view.relativeGroupTransform;
    this.place = view.relativeGroupTransform;
  }

  /** Says that the view's point 0,0 lies at `x`, `y`, and how long its units are. PixiJS counts with y down. */
  lay(scaleX: number, scaleY: number, x: number, y: number): void {
    this.scaleX = scaleX;
    this.scaleY = scaleY;
    this.x = x;
    this.y = y;
  }

  /** Shows what has changed since the last frame. `own` leads from the body to the screen. */
  draw(body: Body, own: Transform, changes: number): void {
    const { view, space, place } = this;
    if (!view || !space || !place) return;
    if ((changes & (PLACE | PICTURE)) !== 0) {
      const { a, b, c, d, x, y } = space === body ? own : (space.world ?? own);
      place.a = a * this.scaleX;
      place.b = b * this.scaleX;
      place.c = c * this.scaleY;
      place.d = d * this.scaleY;
      place.tx = a * this.x + c * this.y + x;
      place.ty = b * this.x + d * this.y + y;
      if (this.keepsToPixels && a === 1 && b === 0 && c === 0 && d === 1) {
        const { sharpness } = windowView;
        place.tx = Math.round(place.tx * sharpness) / sharpness;
        place.ty = Math.round(place.ty * sharpness) / sharpness;
      }
    }
    if ((changes & SHADE) !== 0) shade(view, body.tint, body.shade);
    if ((changes & PICTURE) !== 0) {
      // PixiJS has to look whether the new picture fits into the same draw call.
      view._onUpdate();
      return;
    }
    const group = view.parentRenderGroup;
    if (group && !group.structureDidChange)
      group.updateRenderable(view as Parameters<typeof group.updateRenderable>[0]);
  }
}

function shade(view: Container, tint: number, strength: number): void {
  const turned = ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16);
  view.localColor = turned;
  view.groupColor = turned;
  view.localAlpha = strength;
  view.groupAlpha = strength;
  view.groupColorAlpha = turned + (((strength * 255) | 0) << 24);
}
