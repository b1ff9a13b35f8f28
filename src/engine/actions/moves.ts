// Moves work by differences: each adds its own way to wherever the node is, so two moves on one node add up. All ways
// are of one kind, a cubic curve with hops on it, which a straight one fills with zeros: one piece of code for all
// moves, without a call for each kind, is what keeps a board of hundreds of moving pieces cheap.
import type { Point } from '../geometry';
import type { Body } from '../tree/body';
import type { Action, Motion } from './action';
import { Change } from './change';

/** Counted from the start; `x` is `x1`·t + `x2`·t² + `x3`·t³ when the share `t` of the way has gone, `y` alike. */
interface Way {
  readonly x1: number;
  readonly y1: number;
  readonly x2: number;
  readonly y2: number;
  readonly x3: number;
  readonly y3: number;
  /** So many hops on the way, each so high. */
  readonly hops: number;
  readonly hopHeight: number;
}

class MoveMotion implements Motion {
  private startX: number;
  private startY: number;
  private lastX: number;
  private lastY: number;

  constructor(
    private readonly body: Body,
    private readonly change: Change,
    private readonly way: Way,
    private readonly target: Point | undefined,
  ) {
    this.startX = this.lastX = body.x;
    this.startY = this.lastY = body.y;
  }

  at(seconds: number): void {
    const { body, way } = this;
    const t = this.change.shareAt(seconds);
    // What others moved since is added to the start.
    if (body.x !== this.lastX || body.y !== this.lastY) {
      this.startX += body.x - this.lastX;
      this.startY += body.y - this.lastY;
    }
    this.lastX = this.startX + ((way.x3 * t + way.x2) * t + way.x1) * t;
    this.lastY = this.startY + ((way.y3 * t + way.y2) * t + way.y1) * t;
    if (way.hops !== 0) this.lastY += hopAt(t * way.hops) * way.hopHeight;
    if (t === 1 && this.target) this.arrive(this.target);
    body.moveTo(this.lastX, this.lastY);
  }

  /** Sums of fractions miss by a hair; a lone move ends exactly at its target. */
  private arrive({ x, y }: Point): void {
    if (Math.abs(this.lastX - x) + Math.abs(this.lastY - y) > 1e-6) return;
    this.lastX = x;
    this.lastY = y;
  }
}

/** 0 on the ground, 1 at the top. Each whole number is a landing. */
function hopAt(hops: number): number {
  const share = hops - Math.floor(hops);
  return 4 * share * (1 - share);
}

const curve = (c1: Point, c2: Point, end: Point): Way => ({
  x1: 3 * c1.x,
  y1: 3 * c1.y,
  x2: 3 * (c2.x - 2 * c1.x),
  y2: 3 * (c2.y - 2 * c1.y),
  x3: end.x - 3 * (c2.x - c1.x),
  y3: end.y - 3 * (c2.y - c1.y),
  hops: 0,
  hopHeight: 0,
});

const straight = (dx: number, dy: number, hops = 0, hopHeight = 0): Way => ({
  x1: dx,
  y1: dy,
  x2: 0,
  y2: 0,
  x3: 0,
  y3: 0,
  hops,
  hopHeight,
});

const by = (seconds: number, way: Way): Action =>
  new Change(seconds, ({ body }, change) => new MoveMotion(body, change, way, undefined));

/** Takes its start when it begins. */
const to = (seconds: number, x: number, y: number, hops = 0, hopHeight = 0): Action =>
  new Change(seconds, ({ body }, change) => {
    return new MoveMotion(body, change, straight(x - body.x, y - body.y, hops, hopHeight), { x, y });
  });

export const moveBy = (seconds: number, dx: number, dy: number): Action => by(seconds, straight(dx, dy));
export const moveTo = (seconds: number, x: number, y: number): Action => to(seconds, x, y);

/** Goes there in `count` hops, each `height` high. */
export const jumpBy = (seconds: number, dx: number, dy: number, height: number, count: number): Action =>
  by(seconds, straight(dx, dy, count, height));
export const jumpTo = (seconds: number, x: number, y: number, height: number, count: number): Action =>
  to(seconds, x, y, count, height);

/** A cubic curve; both control points and the end are offsets from the start. */
export const bezierBy = (seconds: number, c1: Point, c2: Point, end: Point): Action =>
  by(seconds, curve(c1, c2, end));
