// Actions that change one property or two from a start to an end: moves, scale, turn, skew, opacity, tint. Moves
// work by differences, so two moves on one node add up; the others set their value.
import type { Color, Point } from '../geometry';
import { mixColors } from '../geometry';
import type { Node } from '../node';
import { Action, type Motion, type Run } from './action';

// ---- moves

/** Where a move is, counted from its start, when `share` of its time has gone. Filled in place: no allocation. */
type Path = (share: number, out: Point) => void;

class MoveAction extends Action {
  constructor(
    readonly duration: number,
    /** Asked when the move begins, because a move to a place takes its start then. */
    private readonly pathFrom: (node: Node) => Path,
    private readonly target?: Point,
  ) {
    super();
  }

  begin({ node }: Run): Motion {
    return new MoveMotion(node, this.duration, this.pathFrom(node), this.target);
  }
}

class MoveMotion implements Motion {
  private startX: number;
  private startY: number;
  private lastX: number;
  private lastY: number;
  private readonly way: Point = { x: 0, y: 0 };

  constructor(
    private readonly node: Node,
    private readonly duration: number,
    private readonly path: Path,
    private readonly target: Point | undefined,
  ) {
    this.startX = this.lastX = node.x;
    this.startY = this.lastY = node.y;
  }

  at(seconds: number): void {
    const { node, way, target } = this;
    const share = this.duration > 0 ? seconds / this.duration : 1;
    // What others moved since is added to the start.
    const undisturbed = node.x === this.lastX && node.y === this.lastY;
    if (!undisturbed) {
      this.startX += node.x - this.lastX;
      this.startY += node.y - this.lastY;
    }
    this.path(share, way);
    this.lastX = this.startX + way.x;
    this.lastY = this.startY + way.y;
    // Sums of fractions miss by a hair; a lone move ends exactly at its target.
    if (share === 1 && target && Math.abs(this.lastX - target.x) + Math.abs(this.lastY - target.y) < 1e-6) {
      this.lastX = target.x;
      this.lastY = target.y;
    }
    node.setPosition(this.lastX, this.lastY);
  }
}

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
  new MoveAction(seconds, () => straight(dx, dy));

export const moveTo = (seconds: number, x: number, y: number): Action =>
  new MoveAction(seconds, (node) => straight(x - node.x, y - node.y), { x, y });

export const jumpBy = (seconds: number, dx: number, dy: number, height: number, count: number): Action =>
  new MoveAction(seconds, () => hopping(dx, dy, height, count));

export const jumpTo = (seconds: number, x: number, y: number, height: number, count: number): Action =>
  new MoveAction(seconds, (node) => hopping(x - node.x, y - node.y, height, count), { x, y });

/** A cubic curve; both control points and the end are offsets from the start. */
export const bezierBy = (seconds: number, c1: Point, c2: Point, end: Point): Action =>
  new MoveAction(seconds, () => (t, out) => {
    const left = 1 - t;
    const first = 3 * left * left * t;
    const second = 3 * left * t * t;
    const last = t * t * t;
    out.x = first * c1.x + second * c2.x + last * end.x;
    out.y = first * c1.y + second * c2.y + last * end.y;
  });

// ---- everything else

/** Reads the start when begun and answers with what sets the value for a share of the time. */
type Setter = (node: Node) => (share: number) => void;

class ChangeAction extends Action {
  constructor(
    readonly duration: number,
    private readonly setter: Setter,
  ) {
    super();
  }

  begin({ node }: Run): Motion {
    const { duration } = this;
    const set = this.setter(node);
    return { at: (seconds) => set(duration > 0 ? seconds / duration : 1) };
  }
}

/** `end` exactly at the end, whatever fractions do. */
const between = (start: number, end: number, share: number) =>
  share === 1 ? end : start + (end - start) * share;

const scaleFrom = (endOf: (node: Node) => Point): Setter => {
  return (node) => {
    const { scaleX, scaleY } = node;
    const end = endOf(node);
    return (share) => {
      node.scaleX = between(scaleX, end.x, share);
      node.scaleY = between(scaleY, end.y, share);
    };
  };
};

export const scaleTo = (seconds: number, x: number, y = x): Action =>
  new ChangeAction(
    seconds,
    scaleFrom(() => ({ x, y })),
  );

export const scaleBy = (seconds: number, x: number, y = x): Action =>
  new ChangeAction(
    seconds,
    scaleFrom((node) => ({ x: node.scaleX * x, y: node.scaleY * y })),
  );

/** Takes the shorter way round. */
export const rotateTo = (seconds: number, degrees: number): Action =>
  new ChangeAction(seconds, (node) => {
    const start = node.rotation;
    const turn = ((((degrees - start) % 360) + 540) % 360) - 180;
    return (share) => {
      node.rotation = share === 1 ? degrees : start + turn * share;
    };
  });

/** Also several full turns. */
export const rotateBy = (seconds: number, degrees: number): Action =>
  new ChangeAction(seconds, (node) => {
    const start = node.rotation;
    return (share) => {
      node.rotation = start + degrees * share;
    };
  });

export const skewBy = (seconds: number, degreesX: number): Action =>
  new ChangeAction(seconds, (node) => {
    const start = node.skewX;
    return (share) => {
      node.skewX = start + degreesX * share;
    };
  });

export const fadeTo = (seconds: number, opacity: number): Action =>
  new ChangeAction(seconds, (node) => {
    const start = node.opacity;
    return (share) => {
      node.opacity = between(start, opacity, share);
    };
  });

export const fadeIn = (seconds: number): Action => fadeTo(seconds, 255);
export const fadeOut = (seconds: number): Action => fadeTo(seconds, 0);

export const tintTo = (seconds: number, color: Color): Action =>
  new ChangeAction(seconds, (node) => {
    const start = node.tint;
    return (share) => {
      node.tint = mixColors(start, color, share);
    };
  });

/** Shows frames one after the other; the last one stays. Only for nodes that show a frame. */
export const animate = (frameNames: readonly string[], secondsPerFrame: number): Action =>
  new ChangeAction(frameNames.length * secondsPerFrame, (node) => {
    const sprite = node as Node & { setFrame?(name: string): void };
    let shown = -1;
    return (share) => {
      const index = Math.min(
        frameNames.length - 1,
        Math.max(0, Math.floor(share * frameNames.length + 1e-6)),
      );
      const name = frameNames[index];
      if (index === shown || name === undefined) return;
      shown = index;
      sprite.setFrame?.(name);
    };
  });
