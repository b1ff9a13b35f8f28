/**
 * Ready-made entrances, exits and a pulse for any node. A preset fills in what the caller omits, mostly from the
 * node's current state, and runs as one action, so stopping the node's actions also drops the callback. Slides are
 * relative, so a screen that is laid out again in the middle of one can move the node by as much as its place has
 * moved.
 */
import {
  type Action,
  call,
  type Easing,
  fadeIn,
  fadeOut,
  fadeTo,
  moveBy,
  type Node,
  type Point,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../engine';

interface Timing {
  /** s */
  delay?: number;
  /** s */
  duration?: number;
  /** Bends the main action. */
  easing?: Easing;
  callback?: ((node: Node) => void) | undefined;
}

export interface AnimationOptions<Value> extends Timing {
  from?: Value;
  to?: Value;
}

type Preset<Value> = (node: Node, options?: AnimationOptions<Value>) => true;

function eased(action: Action, easing: Easing | undefined): Action {
  return easing ? action.ease(easing) : action;
}

function play(node: Node, { delay = 0, callback }: Timing, ...steps: Action[]): true {
  node.run(
    sequence(
      wait(delay),
      ...steps,
      call(() => callback?.(node)),
    ),
  );
  return true;
}

const scale: Preset<number> = (node, options = {}) => {
  const { duration = 0.5, from = node.scale, to = node.scale } = options;
  node.scale = from;
  return play(node, options, eased(scaleTo(duration, to), options.easing));
};

const fade: Preset<number> = (node, options = {}) => {
  const { duration = 0.5, from = node.opacity, to = node.opacity } = options;
  node.opacity = from;
  return play(node, options, eased(fadeTo(duration, to), options.easing));
};

const slideIn: Preset<Point> = (node, options = {}) => {
  const { duration = 0, from = node.position, to = node.position } = options;
  const way = moveBy(duration, to.x - from.x, to.y - from.y);
  node.setPosition(from.x, from.y);
  node.opacity = 0;
  return play(node, options, together(fadeIn(duration / 2), eased(way, options.easing)));
};

const slideOut: Preset<Point> = (node, options = {}) => {
  const { duration = 0, to = node.position } = options;
  const way = moveBy(duration, to.x - node.x, to.y - node.y);
  return play(node, options, together(fadeOut(duration / 2), eased(way, options.easing)));
};

/** A position one node's width or height away; the shares give the direction. */
function beside(node: Node, shareX: number, shareY: number): Point {
  return { x: node.x + shareX * node.width, y: node.y + shareY * node.height };
}

const comingFrom =
  (shareX: number, shareY: number): Preset<Point> =>
  (node, options) =>
    slideIn(node, { from: beside(node, shareX, shareY), ...options });

const goingTo =
  (shareX: number, shareY: number): Preset<Point> =>
  (node, options) =>
    slideOut(node, { to: beside(node, shareX, shareY), ...options });

export const AnimationHelper = {
  scale,
  fade,
  slideIn,
  slideOut,
  scaleIn: ((node, options) => scale(node, { from: 0, ...options })) as Preset<number>,
  scaleOut: ((node, options) => scale(node, { to: 0, ...options })) as Preset<number>,
  fadeIn: ((node, options) => fade(node, { from: 0, ...options })) as Preset<number>,
  fadeOut: ((node, options) => fade(node, { to: 0, ...options })) as Preset<number>,
  // A slide is named after its direction: `slideInLeft` starts on the right and moves left into place.
  slideInLeft: comingFrom(1, 0),
  slideInRight: comingFrom(-1, 0),
  slideInDown: comingFrom(0, 1),
  slideInUp: comingFrom(0, -1),
  slideOutLeft: goingTo(-1, 0),
  slideOutRight: goingTo(1, 0),
  slideOutDown: goingTo(0, -1),
  slideOutUp: goingTo(0, 1),
  /** Grows and shrinks back; takes no easing. */
  pulse: ((node, options = {}) => {
    const { duration = 0.5, from = node.scale, to = node.scale + 0.2 } = options;
    node.scale = from;
    return play(node, options, scaleTo(duration / 2, to), scaleTo(duration / 2, from));
  }) as Preset<number>,
};
