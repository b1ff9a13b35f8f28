// A node that draws something. It has one PixiJS object, made when it is first drawn and thrown away after it left
// the stage, so nodes cost nothing in tests and nothing stays behind in the graphics memory. Subclasses say how to
// make and refresh that object; place, opacity, tint and order are the renderer's business.
import type { Container } from 'pixi.js';
import { Node } from '../node';
import { PICTURE } from './changes';
import { Drawing } from './drawing';
import type { Pixi } from './pixi';

export abstract class PictureNode<View extends Container = Container> extends Node {
  /** A shape without clear parts, so that a stencil may cut along its edge. */
  readonly isPlainShape: boolean = false;
  protected readonly drawing = new Drawing(this as unknown as PictureNode);

  constructor() {
    super();
    this.body.drawing = this.drawing;
  }

  protected get view(): View | undefined {
    return this.drawing.view as View | undefined;
  }

  protected abstract makeView(pixi: Pixi): View;

  /** Brings the view up to date after `repaint` or a change of size, and once after making. */
  protected refreshView?(view: View, pixi: Pixi): void;

  /** Says where the view lies after each `refreshView`: by default its upper left corner is that of the content box. */
  protected layView(drawing: Drawing, _view: View): void {
    drawing.lay(1, -1, 0, this.height);
  }

  /** Frees what `makeView` made. */
  protected dropView(view: View): void {
    view.destroy();
  }

  /** The picture has changed and wants `refreshView` before the next frame. */
  protected repaint(): void {
    this.mark(PICTURE);
  }

  // For the renderer:

  prepare(pixi: Pixi): View {
    const view = this.view ?? this.makeView(pixi);
    if (view !== this.view) this.drawing.take(view);
    return view;
  }

  refresh(pixi: Pixi): void {
    const { view } = this;
    if (!view) return;
    this.refreshView?.(view, pixi);
    this.layView(this.drawing, view);
  }

  release(): void {
    const { view } = this;
    this.drawing.view = undefined;
    if (view) this.dropView(view);
  }
}
