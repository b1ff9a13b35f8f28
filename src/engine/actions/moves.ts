// Moves work by differences: each adds its own way to wherever the node is, so two moves on one node add up.
import type { Point } from '../geometry';
import type { Body } from '../tree/body';
import type { Action, Motion } from './action';
import { Change } from './change';

/** Where a move is, counted from its start, when `share` of its way has gone. Filled in place. */
type Path = (share: number, out: Point) => void;

class MoveMotion implements Motion {
  private startX: number;
  private startY: number;
  private lastX: number;
  private lastY: number;
  private readonly way: Point = { x: 0, y: 0 };

  constructor(
    private readonly body: Body,
    private readonly change: Change,
    private readonly path: Path,
    private readonly target: Point | undefined,
  ) {
    this.startX = this.lastX = body.x;
    this.startY = this.lastY = body.y;
  }

  at(seconds: number): void {
    const { body, way } = this;
    const share = this.change.shareAt(seconds);
    // What others moved since is added to the start.
    if (body.x !== this.lastX || body.y !== this.lastY) {
      this.startX += body.x - this.lastX;
      this.startY += body.y - this.lastY;
    }
    this.path(share, way);
    this.lastX = this.startX + way.x;
    this.lastY = this.startY + way.y;
    if (share === 1 && this.target) this.arrive(this.target);
    body.moveTo(this.lastX, this.lastY);
  }

  /** Sums of fractions miss by a hair; a lone move ends exactly at its target. */
  private arrive({ x, y }: Point): void {
    if (Math.abs(this.lastX - x) + Math.abs(this.lastY - y) > 1e-6) return;
    this.lastX = x;
    this.lastY = y;
  }
}

/** `pathFrom` is asked when the move begins, because a move to a place takes its start then. */
const move = (seconds: number, pathFrom: (body: Body) => Path, target?: Point): Action =>
  new Change(seconds, ({ body }, change) => new MoveMotion(body, change, pathFrom(body), target));

const straight =
  (dx: number, dy: number): Path =>
  (share, out) => {
    out.x = dx * share;
    out.y = dy * share;
  };

/** `count` hops, each `height` high, on the way. */
const hopping =
  (dx: number, dy: number, height: number, count: number): Path =>
  (share, out) => {
    const hop = (((share * count) % 1) + 1) % 1;
    out.x = dx * share;
    out.y = dy * share + height * 4 * hop * (1 - hop);
  };

export const moveBy = (seconds: number, dx: number, dy: number): Action =>
  move(seconds, () => straight(dx, dy));

export const moveTo = (seconds: number, x: number, y: number): Action =>
  move(seconds, (body) => straight(x - body.x, y - body.y), { x, y });

export const jumpBy = (seconds: number, dx: number, dy: number, height: number, count: number): Action =>
  move(seconds, () => hopping(dx, dy, height, count));

export const jumpTo = (seconds: number, x: number, y: number, height: number, count: number): Action =>
  move(seconds, (body) => hopping(x - body.x, y - body.y, height, count), { x, y });

/** A cubic curve; both control points and the end are offsets from the start. */
export const bezierBy = (seconds: number, c1: Point, c2: Point, end: Point): Action =>
  move(seconds, () => (t, out) => {
    const left = 1 - t;
    const first = 3 * left * left * t;
    const second = 3 * left * t * t;
    const last = t * t * t;
    out.x = first * c1.x + second * c2.x + last * end.x;
    out.y = first * c1.y + second * c2.y + last * end.y;
  });
