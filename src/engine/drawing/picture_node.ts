// A node that draws something. It has one PixiJS object, made when it is first drawn and thrown away after it left
// the stage, so nodes cost nothing in tests and nothing stays behind in the graphics memory. Subclasses say how to
// make and refresh that object; opacity, tint and order are the renderer's business.
import type { Container } from 'pixi.js';
import { Node } from '../node';
import type { Transform } from '../tree/transform';
import { PICTURE, PLACE, SHADE } from './changes';
import type { Pixi } from './pixi';

export abstract class PictureNode<View extends Container = Container> extends Node {
  override readonly picture: PictureNode = this;
  /** A shape without clear parts, so that a stencil may cut along its edge. */
  readonly isPlainShape: boolean = false;
  /** Exists while the node is on stage and was shown once. */
  view: View | undefined;

  protected abstract makeView(pixi: Pixi): View;

  /** Brings the view up to date after `repaint` or a change of size, and once after making. */
  protected refreshView?(view: View, pixi: Pixi): void;

  /** Frees what `makeView` made. */
  protected dropView(view: View): void {
    view.destroy();
  }

  /**
   * Puts the view where the node is. PixiJS draws with y down, by default from the upper left corner of the content
   * box. `place` leads from the node's own space (y up) to the screen.
   */
  protected placeView(view: View, place: Transform): void {
    const { a, b, c, d, x, y } = place;
    view.localTransform.set(a, b, -c, -d, x + c * this.height, y + d * this.height);
  }

  protected shadeView(view: View): void {
    view.alpha = this.shade;
    view.tint = this.tint;
  }

  /** The picture has changed and wants `refreshView` before the next frame. */
  protected repaint(): void {
    this.mark(PICTURE);
  }

  // For the renderer:

  prepare(pixi: Pixi): View {
    this.view ??= this.makeView(pixi);
    return this.view;
  }

  /** Passes on what changed since the last frame. */
  draw(changes: number, pixi: Pixi): void {
    const { view } = this;
    if (!view) return;
    if (changes & PICTURE) this.refreshView?.(view, pixi);
    if (changes & (PLACE | PICTURE)) this.placeView(view, this.world);
    if (changes & SHADE) this.shadeView(view);
  }

  release(): void {
    const { view } = this;
    this.view = undefined;
    if (view) this.dropView(view);
  }
}
