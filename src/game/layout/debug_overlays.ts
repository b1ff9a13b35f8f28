/**
 * Debug drawings for laying out screens: a node's box, its anchor, marked points, a note, and a Bezier curve that can
 * be bent with the pointer, which the location editor uses to shape the dotted paths.
 */
import { DrawNode, events, log, Node, type Point, point, rectContains, Text } from '../../engine';
import { getPointAtBezierPath } from './bezier';

const red = 0xff0000;
const yellow = 0xffff00;
const blue = 0x0000ff;
const alpha = 176;

const names = {
  boundingBox: 'UIHelperBoundingBox',
  anchorPoint: 'UIHelperAnchorPoint',
  point: 'UIHelperPoint_',
  text: 'UIHelperText',
  bezier: 'UIHelperBezier_',
} as const;

function remove(node: Node, name: string): true {
  node.childByName(name)?.removeFromParent();
  return true;
}

export type BezierHandle = 'origin' | 'destination' | 'cp1' | 'cp2';

/** The value of the event "UIHelper_bezier_updated": control points are relative to their ends. */
export interface BezierUpdate {
  id: string;
  origin: Point;
  destination: Point;
  cp1: Point;
  cp2: Point;
}

const handles: Readonly<Record<BezierHandle, { radius: number; color: number }>> = {
  cp1: { radius: 10, color: yellow },
  cp2: { radius: 10, color: blue },
  origin: { radius: 8, color: red },
  destination: { radius: 8, color: red },
};

const minus = (a: Point, b: Point) => point(a.x - b.x, a.y - b.y);
const plus = (a: Point, b: Point) => point(a.x + b.x, a.y + b.y);

class BezierOverlay extends Node {
  private active: BezierHandle | undefined;

  constructor(
    name: string,
    private readonly points: Record<BezierHandle, Point>,
    private readonly segments: number,
  ) {
    super();
    this.name = name;
    for (const handle of ['origin', 'destination', 'cp1', 'cp2'] as const) this.drawHandle(handle);
    this.drawControlLine('cp1');
    this.drawControlLine('cp2');
    this.drawCurve();
    this.onTouch({
      began: (touch) => {
        const place = this.fromScreen(touch);
        this.active = (Object.keys(handles) as BezierHandle[]).find((handle) => this.isAt(handle, place));
        return this.active !== undefined;
      },
      moved: (touch) => this.drag(this.fromScreen(touch)),
      ended: () => this.release(),
      cancelled: () => this.release(),
    });
  }

  private isAt(handle: BezierHandle, place: Point): boolean {
    const side = handles[handle].radius * 3;
    const { x, y } = this.points[handle];
    return rectContains({ x: x - side / 2, y: y - side / 2, width: side, height: side }, place);
  }

  private drag(place: Point): void {
    const { active } = this;
    if (!active) return;
    const distance = minus(place, this.points[active]);
    this.moveHandle(active, place);
    // Dragging an end also moves its control point.
    const follower = active === 'origin' ? 'cp1' : active === 'destination' ? 'cp2' : undefined;
    if (follower) this.moveHandle(follower, plus(this.points[follower], distance));
    this.drawControlLine(active === 'origin' || active === 'cp1' ? 'cp1' : 'cp2');
    this.drawCurve();
  }

  private release(): void {
    this.active = undefined;
    const { origin, destination, cp1, cp2 } = this.points;
    const update: BezierUpdate = {
      id: this.name,
      origin,
      destination,
      cp1: minus(cp1, origin),
      cp2: minus(cp2, destination),
    };
    events.raise('UIHelper_bezier_updated', update);
    log.info(JSON.stringify(update));
  }

  private moveHandle(handle: BezierHandle, place: Point): void {
    this.points[handle] = place;
    this.drawHandle(handle);
  }

  private drawHandle(handle: BezierHandle): void {
    const { radius, color } = handles[handle];
    this.cleared(handle).dot(this.points[handle], radius, color, alpha);
  }

  private drawControlLine(handle: 'cp1' | 'cp2'): void {
    const end = this.points[handle === 'cp1' ? 'origin' : 'destination'];
    this.cleared(`path_${handle}`).line(end, this.points[handle], 2, handles[handle].color, alpha);
  }

  private drawCurve(): void {
    const { origin, cp1, cp2, destination } = this.points;
    const curve = this.cleared('curve');
    let from = origin;
    for (let segment = 1; segment <= this.segments; segment++) {
      const to = getPointAtBezierPath(origin, cp1, cp2, destination, segment / this.segments);
      curve.line(from, to, 5, red, alpha);
      from = to;
    }
  }

  private cleared(name: string): DrawNode {
    const known = this.childByName(name);
    const drawing = known instanceof DrawNode ? known : new DrawNode();
    if (!drawing.parent) this.addChild(drawing, 0, name);
    drawing.clear();
    return drawing;
  }
}

export const debugOverlays = {
  showBoundingBox(node: Node): void {
    remove(node, names.boundingBox);
    const drawing = new DrawNode();
    const { width, height } = node;
    drawing.rect({ x: 0, y: 0, width, height }, red, 50);
    const corners = [point(0, 0), point(width, 0), point(width, height), point(0, height), point(0, 0)];
    for (const [index, corner] of corners.slice(1).entries()) {
      drawing.line(corners[index] ?? corner, corner, 1, red);
    }
    node.addChild(drawing, 0, names.boundingBox);
  },
  hideBoundingBox: (node: Node) => remove(node, names.boundingBox),

  showAnchorPoint(node: Node): void {
    remove(node, names.anchorPoint);
    const drawing = new DrawNode();
    drawing.dot(point(node.width * node.anchorX, node.height * node.anchorY), 5, red, alpha);
    node.addChild(drawing, 0, names.anchorPoint);
  },
  hideAnchorPoint: (node: Node) => remove(node, names.anchorPoint),

  /** Earlier points are kept. */
  showPoints(
    node: Node,
    points: Point | readonly Point[],
    options: { radius?: number; color?: number } = {},
  ): void {
    const list = Array.isArray(points) ? (points as readonly Point[]) : [points as Point];
    for (const [index, place] of list.entries()) {
      const drawing = new DrawNode();
      drawing.dot(place, options.radius ?? 5, options.color ?? red, alpha);
      node.addChild(drawing, 999, `${names.point}${index}`);
    }
  },

  addText(node: Node, text: string): void {
    remove(node, names.text);
    const label = new Text(text, { fontSize: 40, color: 0xffffff });
    label.setAnchor(0, 0);
    node.addChild(label, 0, names.text);
  },
  hideText: (node: Node) => remove(node, names.text),

  /** Draws a curve that can be bent with the pointer; returns the name of the drawing. */
  showBezierPath(
    node: Node,
    origin: Point,
    cp1: Point,
    cp2: Point,
    destination: Point,
    segments = 50,
  ): string {
    const others = node.children.filter((child) => child.name.includes(names.bezier)).length;
    const name = `${names.bezier}${others + 1}`;
    node.addChild(new BezierOverlay(name, { origin, cp1, cp2, destination }, segments), 0, name);
    return name;
  },
};
