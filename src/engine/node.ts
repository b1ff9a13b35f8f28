// The node: everything on the screen is one, and stands in one tree. It holds place, looks, children, and what
// lives and dies with it: actions, scheduled calls, input listeners. The tree needs no renderer; setting a property
// leaves a mark (see `drawing/changes`) and the next frame draws what is marked. This is the engine's one big class,
// because its parts share the same state; how things run is told in `tree/`, `actions/` and `input/`.
import { type Action, RunningAction } from './actions/action';
import { BELOW, drawList, EVERYTHING, PICTURE, PLACE, SHADE } from './drawing/changes';
import type { PictureNode } from './drawing/picture_node';
import type { Color, Point, Rect, Size } from './geometry';
import { dialogStack } from './input/dialog_stack';
import {
  type Hearing,
  type KeyHandlers,
  Listener,
  type MouseHandler,
  type TouchHandlers,
} from './input/listener';
import { Scheduled } from './tree/scheduled';
import { runningActions, scheduledCalls, type Ticker, updatedNodes } from './tree/ticking';
import { apply, applyInverse, combine, identity, type Transform } from './tree/transform';

const RADIANS = Math.PI / 180;
const NO_CHILDREN: readonly Node[] = [];
let arrivals = 0;

export class Node {
  name = '';
  tag = -1;
  userData: unknown;

  private _parent: Node | undefined;
  private _children: Node[] | undefined;
  /** The list was handed out, so the next change makes a new one: whoever walks it is not disturbed. */
  private childrenShared = false;
  /** Tells the order of adding among children of one z. */
  private arrival = 0;
  private _isRunning = false;

  private _x = 0;
  private _y = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _width = 0;
  private _height = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _skewX = 0;
  private _z = 0;
  private _visible = true;
  private _opacity = 255;
  private _cascadeOpacity = false;
  private _tint: Color = 0xffffff;

  private runs: RunningAction[] | undefined;
  private calls: Scheduled[] | undefined;
  private updater: Ticker | undefined;
  private _listeners: Listener[] | undefined;

  private readonly local: Transform = identity();
  private localStale = true;
  /** For the renderer: marks of `drawing/changes`, and what it worked out for the last frame. */
  changes = EVERYTHING;
  readonly world: Transform = identity();
  shade = 1;
  /** Itself, for nodes that draw something. */
  readonly picture: PictureNode | undefined = undefined;
  private _isBaked = false;

  /** Placed by its lower left corner, whatever the anchor about which it scales and turns. */
  protected get placedByCorner(): boolean {
    return false;
  }

  // ---- place

  get x(): number {
    return this._x;
  }
  set x(x: number) {
    if (x === this._x) return;
    this._x = x;
    this.placeChanged();
  }
  get y(): number {
    return this._y;
  }
  set y(y: number) {
    if (y === this._y) return;
    this._y = y;
    this.placeChanged();
  }
  get position(): Point {
    return { x: this._x, y: this._y };
  }
  set position({ x, y }: Point) {
    this.setPosition(x, y);
  }
  setPosition(x: number, y: number): void {
    if (x === this._x && y === this._y) return;
    this._x = x;
    this._y = y;
    this.placeChanged();
  }

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(x: number) {
    this.setAnchor(x, this._anchorY);
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(y: number) {
    this.setAnchor(this._anchorX, y);
  }
  /** The point of the content box, in fractions of its size, that stands at the position. */
  setAnchor(x: number, y: number): void {
    this._anchorX = x;
    this._anchorY = y;
    this.placeChanged();
  }

  /** Unscaled, as all sizes of a node. */
  get width(): number {
    return this._width;
  }
  set width(width: number) {
    this.setContentSize(width, this._height);
  }
  get height(): number {
    return this._height;
  }
  set height(height: number) {
    this.setContentSize(this._width, height);
  }
  get contentSize(): Size {
    return { width: this._width, height: this._height };
  }
  set contentSize({ width, height }: Size) {
    this.setContentSize(width, height);
  }
  setContentSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    this.placeChanged();
    this.mark(PICTURE);
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(scale: number) {
    if (scale === this._scaleX) return;
    this._scaleX = scale;
    this.placeChanged();
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(scale: number) {
    if (scale === this._scaleY) return;
    this._scaleY = scale;
    this.placeChanged();
  }
  get scale(): number {
    return this._scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }
  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }
  set rotation(degrees: number) {
    if (degrees === this._rotation) return;
    this._rotation = degrees;
    this.placeChanged();
  }
  /** Degrees by which the upright edges lean to the right. */
  get skewX(): number {
    return this._skewX;
  }
  set skewX(degrees: number) {
    if (degrees === this._skewX) return;
    this._skewX = degrees;
    this.placeChanged();
  }

  private placeChanged(): void {
    this.localStale = true;
    this.mark(PLACE);
  }

  // ---- looks

  /** Hides the subtree, which then takes no touches; its actions and scheduled calls go on. */
  get visible(): boolean {
    return this._visible;
  }
  set visible(visible: boolean) {
    if (visible === this._visible) return;
    this._visible = visible;
    this.lookAgain();
  }
  /** 0 to 255. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(opacity: number) {
    const clamped = Math.min(255, Math.max(0, opacity));
    if (clamped === this._opacity) return;
    this._opacity = clamped;
    this.mark(SHADE);
  }
  /** Whether the children are seen through this node's opacity too. */
  get cascadeOpacity(): boolean {
    return this._cascadeOpacity;
  }
  set cascadeOpacity(cascade: boolean) {
    if (cascade === this._cascadeOpacity) return;
    this._cascadeOpacity = cascade;
    this.mark(SHADE);
  }
  get tint(): Color {
    return this._tint;
  }
  set tint(tint: Color) {
    if (tint === this._tint) return;
    this._tint = tint;
    this.mark(SHADE);
  }

  /**
   * Draws the finished subtree as one picture from now on. It can still be moved, scaled and faded as a whole;
   * changes inside are seen after `unbake`.
   */
  bake(): void {
    this.setBaked(true);
  }
  unbake(): void {
    this.setBaked(false);
  }
  get isBaked(): boolean {
    return this._isBaked;
  }
  private setBaked(baked: boolean): void {
    if (baked === this._isBaked) return;
    this._isBaked = baked;
    this.lookAgain();
  }

  /** Tells the renderer what to look at again. */
  protected mark(change: number): void {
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
    for (let up = this._parent; up && (up.changes & BELOW) === 0; up = up._parent) up.changes |= BELOW;
  }

  protected orderChanged(): void {
    if (this._isRunning) drawList.stale = true;
  }

  // ---- tree

  get parent(): Node | undefined {
    return this._parent;
  }
  /** In draw order. The list stays as it is when children come and go: ask again for the new one. */
  get children(): readonly Node[] {
    if (!this._children) return NO_CHILDREN;
    this.childrenShared = true;
    return this._children;
  }
  /** The same without the promise, for walks that change nothing. */
  get liveChildren(): readonly Node[] {
    return this._children ?? NO_CHILDREN;
  }
  /** On stage: part of the running scene. */
  get isRunning(): boolean {
    return this._isRunning;
  }
  /** Draw order among the children of one parent; below 0 lies behind the parent's own picture. */
  get z(): number {
    return this._z;
  }
  set z(z: number) {
    if (z === this._z) return;
    this._z = z;
    const parent = this._parent;
    if (!parent) return;
    const siblings = parent.changeableChildren();
    siblings.splice(siblings.indexOf(this), 1);
    parent.insert(siblings, this);
    this.orderChanged();
  }

  addChild(child: Node, z = child._z, name = child.name): void {
    for (let up: Node | undefined = this; up; up = up._parent) {
      if (up === child) throw new Error(`Node "${child.name}" can't be put into itself`);
    }
    child.removeFromParent();
    child._z = z;
    child.name = name;
    child.arrival = ++arrivals;
    child._parent = this;
    this.insert(this.changeableChildren(), child);
    child.changes = EVERYTHING;
    child.tellParents();
    if (this._isRunning) child.enter();
  }

  private insert(siblings: Node[], child: Node): void {
    let index = siblings.length;
    while (index > 0) {
      const before = siblings[index - 1] as Node;
      if (before._z < child._z || (before._z === child._z && before.arrival < child.arrival)) break;
      index--;
    }
    siblings.splice(index, 0, child);
  }

  private changeableChildren(): Node[] {
    if (this.childrenShared) this._children = this._children?.slice();
    this.childrenShared = false;
    this._children ??= [];
    return this._children;
  }

  removeFromParent(): void {
    this._parent?.removeChild(this);
  }

  /** Ends the child's actions, scheduled calls and listeners, and those below it. It can be used again at once. */
  removeChild(child: Node): void {
    if (child._parent !== this) return;
    if (child._isRunning) child.leave();
    // Its `onExit` may have taken it out already.
    if (child._parent !== this) return;
    const siblings = this.changeableChildren();
    siblings.splice(siblings.indexOf(child), 1);
    child._parent = undefined;
    child.endEverything();
  }

  removeAllChildren(): void {
    for (const child of this.children) this.removeChild(child);
  }

  childByName(name: string): Node | undefined {
    return this._children?.find((child) => child.name === name);
  }
  childNameContains(part: string): Node | undefined {
    return this._children?.find((child) => child.name.includes(part));
  }
  childByTag(tag: number): Node | undefined {
    return this._children?.find((child) => child.tag === tag);
  }

  // ---- life

  /** Called when the node comes on stage, parents first. */
  onEnter(): void {}
  /** Called when it leaves the stage: taken out, or its scene gave way to another. Parents first. */
  onExit(): void {}

  /** For the director and parents: brings the subtree on stage. */
  enter(): void {
    this._isRunning = true;
    this.orderChanged();
    if (this.runs) for (const run of this.runs) runningActions.wake(run);
    if (this.calls) for (const call of this.calls) scheduledCalls.wake(call);
    if (this.updater) updatedNodes.wake(this.updater);
    if (this._listeners) for (const listener of this._listeners) listener.paused = false;
    this.onEnter();
    for (const child of this.children) {
      // `onEnter` may have added children, which entered at once, or taken some out.
      if (this._isRunning && child._parent === this && !child._isRunning) child.enter();
    }
  }

  /** For the director and parents: takes the subtree off the stage, where it sleeps. */
  leave(): void {
    this.orderChanged();
    this._isRunning = false;
    this.onExit();
    for (const child of this.children) if (child._isRunning) child.leave();
  }

  private endEverything(): void {
    dialogStack.remove(this);
    this.stopAllActions();
    this.unscheduleUpdate();
    if (this.calls) for (const call of this.calls) call.ended = true;
    this.calls = undefined;
    if (this._listeners) this.dropListeners((listener) => !listener.lasting);
    if (this._children) for (const child of this._children) child.endEverything();
  }

  /** Called each frame after `scheduleUpdate`. */
  update?(seconds: number): void;

  scheduleUpdate(): void {
    if (this.updater) return;
    this.updater = { node: this, ended: false, listed: false, tick: (seconds) => this.update?.(seconds) };
    updatedNodes.wake(this.updater);
  }
  unscheduleUpdate(): void {
    if (this.updater) this.updater.ended = true;
    this.updater = undefined;
  }

  /** 0 seconds means the next frame. */
  scheduleOnce(fn: () => void, seconds: number): Scheduled {
    return this.keepCall(new Scheduled(this, fn, seconds, true));
  }
  /** 0 seconds means every frame. */
  schedule(fn: (seconds: number) => void, everySeconds: number): Scheduled {
    return this.keepCall(new Scheduled(this, fn, everySeconds, false));
  }
  unschedule(call: Scheduled | undefined): void {
    if (!call) return;
    call.ended = true;
    this.calls = this.calls?.filter((other) => !other.ended);
  }
  private keepCall(call: Scheduled): Scheduled {
    this.calls = this.calls?.filter((other) => !other.ended) ?? [];
    this.calls.push(call);
    scheduledCalls.wake(call);
    return call;
  }

  // ---- actions

  /** Begins with the next frame, or when the node comes on stage. `await` it to go on when it has ended. */
  run(action: Action): RunningAction {
    const run = new RunningAction(this, action);
    this.runs ??= [];
    this.runs.push(run);
    runningActions.wake(run);
    return run;
  }
  stopAction(run: RunningAction): void {
    run.ended = true;
    const index = this.runs?.indexOf(run) ?? -1;
    if (index >= 0) this.runs?.splice(index, 1);
  }
  stopAllActions(): void {
    if (!this.runs) return;
    for (const run of this.runs) run.ended = true;
    this.runs = undefined;
  }
  get runningActionCount(): number {
    return this.runs?.length ?? 0;
  }

  // ---- input

  get listeners(): readonly Listener[] | undefined {
    return this._listeners;
  }
  /** Silences the listeners that are bound in this subtree now; what is added later hears. A flag, not a count. */
  pauseInput(): void {
    this.setInputPaused(true);
  }
  resumeInput(): void {
    this.setInputPaused(false);
  }
  private setInputPaused(paused: boolean): void {
    if (this._listeners) for (const listener of this._listeners) listener.paused = paused;
    if (this._children) for (const child of this._children) child.setInputPaused(paused);
  }

  onTouch(handlers: TouchHandlers): Listener {
    return this.listen({ touch: handlers }, handlers.lasting);
  }
  /** Every move of the mouse, wherever it is. Never called where there is no mouse. */
  onMouseMove(fn: MouseHandler, lasting = false): Listener {
    return this.listen({ mouse: fn }, lasting);
  }
  /** Keys by their names in the browser; the way back (Escape) is 'back' and comes on release. */
  onKey(handlers: KeyHandlers): Listener {
    return this.listen({ key: handlers }, handlers.lasting);
  }
  private listen(hears: Hearing, lasting?: boolean): Listener {
    const listener = new Listener(this, hears, lasting);
    this._listeners = [...(this._listeners ?? []), listener];
    return listener;
  }
  removeListener(listener: Listener | undefined): void {
    if (listener) this.dropListeners((other) => other === listener);
  }
  removeAllListeners(): void {
    this.dropListeners(() => true);
  }
  private dropListeners(gone: (listener: Listener) => boolean): void {
    this._listeners = this._listeners?.filter((listener) => {
      if (gone(listener)) listener.removed = true;
      return !listener.removed;
    });
  }

  // ---- spaces

  /** From this node's space, which starts at the lower left corner of its content box, into the parent's. */
  toParent(): Transform {
    const { local } = this;
    if (!this.localStale) return local;
    this.localStale = false;
    const anchorX = this._anchorX * this._width;
    const anchorY = this._anchorY * this._height;
    if (this._rotation === 0 && this._skewX === 0) {
      local.a = this._scaleX;
      local.b = 0;
      local.c = 0;
      local.d = this._scaleY;
    } else {
      const cos = Math.cos(this._rotation * RADIANS);
      const sin = Math.sin(this._rotation * RADIANS);
      const lean = Math.tan(this._skewX * RADIANS);
      local.a = cos * this._scaleX;
      local.b = -sin * this._scaleX;
      local.c = sin * this._scaleY + local.a * lean;
      local.d = cos * this._scaleY + local.b * lean;
    }
    local.x = this._x - local.a * anchorX - local.c * anchorY;
    local.y = this._y - local.b * anchorX - local.d * anchorY;
    if (this.placedByCorner) {
      local.x += anchorX;
      local.y += anchorY;
    }
    return local;
  }

  /** From this node's space to the screen, as it is now and not at the last frame. */
  screenTransform(out: Transform = identity()): Transform {
    Object.assign(out, this.toParent());
    for (let up = this._parent; up; up = up._parent) combine(up.toParent(), out, out);
    return out;
  }
  toScreen(p: Point): Point {
    return apply(this.screenTransform(), p);
  }
  fromScreen(p: Point): Point {
    return applyInverse(this.screenTransform(), p);
  }
  /** From this node's space into another's. */
  toNode(p: Point, other: Node): Point {
    return other.fromScreen(this.toScreen(p));
  }
  /** Its lower left corner on the screen. */
  worldPlace(): Point {
    const { x, y } = this.screenTransform();
    return { x, y };
  }
  containsScreenPoint(p: Point): boolean {
    const { x, y } = this.fromScreen(p);
    return x >= 0 && y >= 0 && x <= this._width && y <= this._height;
  }
  /** Scaled and turned, in the parent's space. */
  boundingBox(): Rect {
    const { a, b, c, d, x, y } = this.toParent();
    const right = a * this._width;
    const rightUp = b * this._width;
    const up = d * this._height;
    const upRight = c * this._height;
    return {
      x: x + Math.min(0, right) + Math.min(0, upRight),
      y: y + Math.min(0, up) + Math.min(0, rightUp),
      width: Math.abs(right) + Math.abs(upRight),
      height: Math.abs(up) + Math.abs(rightUp),
    };
  }
}
