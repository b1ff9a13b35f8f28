/**
 * How everything on the board moves: times, paths and easings in one table. Times are in seconds, distances in design
 * pixels and rotations in degrees, clockwise, unless a name says otherwise. First the board's own constants, then one
 * entry for each motion.
 */
import { backInOut, easeIn, easeInOut, easeOut } from '../../../engine';

const baseDuration = 0.15;
const swapDuration = 0.15;
const shuffleDuration = 0.4;
const praiseDuration = 0.5;
const hintAnimationInterval = 5;
const hintAnimationDuration = 0.2;

export const timing = {
  /** One leg of a swap; a refused one goes there and back. */
  swapDuration,
  /** Two special pieces sliding onto each other. */
  mergeDuration: 0.15,
  /** A removed piece shrinking away. */
  scaleDuration: 0.25,
  shuffleDuration,
  praiseDuration,
  /** The base unit for falls, belts and portals. */
  baseDuration,
  /** From one cell to the next. */
  mouseAnimationDuration: 0.3,
  /** One turn of a mixer's vane by `vane.idleTurn`. */
  idleDuration: 1.5,
  paintCanAnimationDuration: 0.5,

  // for each frame
  mouseSpriteAnimationDuration: 0.05,
  arrowAnimationDuration: 0.03,
  balloonAnimationDuration: 0.03,
  dirtAnimationDuration: 0.05,
  webAnimationDuration: 0.05,

  // for each pixel of the path
  arrowProjectileDuration: 0.001,
  crystalProjectileDuration: 0.001,
  goalProjectileDuration: 0.0007,
  goalElementDuration: 0.001,

  /** Where two crystals blast, as columns and rows. */
  crystalExplosionPositions: [
    [1, 1],
    [1, 7],
    [4, 4],
    [7, 1],
    [7, 7],
  ],
  bonusStarAnimationDuration: 0.8,
  /** The growth of a new special piece. */
  elementGenerationDurations: { crystal: 0.7, arrow: 0.45, balloon: 0.45 },

  /** Playing time before the first hint and between hints. */
  hintAnimationInterval,
  /** One step of the wobble. */
  hintAnimationDuration,
  hintMoveByDeltaAnimation: 10,

  /** ms between the starts of a step's chains */
  matchedChainDelta: 90,
  /** ms; many chains start closer together, so that all have started by then */
  matchedChainMaxDuration: 500,

  /** A piece under a double jelly. */
  jellyElementScale: 0.9,
} as const;

/** One row of a fall. */
const cellDuration = baseDuration * 0.7;

export const motions = {
  selection: { duration: 0.1, scale: 1.2 },
  /** Distances are shares of the reach; the wall ends where it began. */
  wallShake: { stepDuration: 0.025, reach: 8, way: [0.5, -1, 1, -1, 1, -0.5] },
  mergeEasing: easeOut(0.15),

  fall: {
    cellDuration,
    /** New pieces of a column start one after another. */
    stagger: 0.02,
    /** Over the entire path, including the landing. */
    easing: easeInOut(1.75),
  },
  landing: { duration: 0.1, lean: 5, depth: 5 },
  portalPulse: { duration: baseDuration * 0.3, scale: 1.1 },

  shuffle: {
    easing: easeOut(0.4),
    /** Pieces scatter by whole numbers up to a cell, times this. */
    scatter: 2,
    caption: { scale: 0.3, easing: easeIn(0.4), stay: shuffleDuration * 2.5, fade: shuffleDuration * 0.5 },
  },

  belt: {
    /** How far things lean out, as a fraction of a cell. */
    reach: 0.1,
    step: baseDuration / 2,
    /** From cell to cell. */
    stretch: baseDuration,
    breath: baseDuration / 8,
    rest: baseDuration / 4,
    /** The rotations of stuck objects, one after another. */
    shake: [5, -10, 10, -5],
    leap: { grown: 1.3, shrunk: 0.2, opacity: 128, arrived: 1.2 },
  },

  lastSuitcase: {
    lift: { duration: 0.2, height: 8, easing: easeIn(0.5) },
    pause: 0.2,
    slide: { duration: 0.4, distance: 100, easing: easeOut(0.4) },
    stay: 0.3,
  },
  suitcaseLayerFade: 0.3,
  freedPiece: { duration: 0.3, scale: 0.1 },

  /** An obstacle that has lost a layer fades over the next one while it rocks. */
  lostLayer: { fade: 0.4, rock: [7, -10, 10, -7], step: 0.1 },
  wheelSector: { leave: 0.3, rise: 100, fade: 0.3 },

  spreadingDirt: 0.7,
  webbedSpider: 0.3,
  spider: { pauses: [5, 11, 19] },

  balloonWobble: { duration: 5 * swapDuration, scale: 1.05, lean: -6, latestStart: 0.5 },
  vane: { idleTurn: 140, paintTurn: 46 },
  paint: { turn: 360 },

  clockTick: { step: 0.05, pause: 0.1, lean: 10, stretch: 1.1, shift: 0.1, lift: 0.05 },
  clockRing: { step: 0.02, times: 10, lean: 10, shift: 0.1, lift: 0.1 },
  compass: { arrow: { duration: 0.5, easing: backInOut() }, sector: { fade: 0.1, turn: 0.3 } },

  basketFill: 0.5,
  /** Fits one cell. */
  boosterGift: { scale: 0.2 },

  hint: { scale: 1.1, times: 2, pause: hintAnimationInterval + hintAnimationDuration },
  praise: {
    scale: 0.3,
    grow: praiseDuration / 2,
    easing: easeIn(0.5),
    rise: { duration: praiseDuration * 2.5, height: 50 },
    fade: praiseDuration / 2,
  },
  shadingFade: 0.3,
} as const;
