// What a particle effect is made of: the flat record that particle editors write. A value and its `…Variance`
// (or `…Var…`) mean that each particle draws its own between value − variance and value + variance.
// Lengths in design units, times in seconds, colours from 0 to 1. `angle` counts counter-clockwise from the
// direction to the right; the spin of a particle (`rotation…`) clockwise, as all turns of the engine.

export const RADIUS_MODE = 1;
export const ENDLESS = -1;
/** GL names of blend factors as presets carry them. */
export const BLEND_ONE = 1;

export interface ParticlePreset {
  startColorRed: number;
  startColorGreen: number;
  startColorBlue: number;
  startColorAlpha: number;
  startColorVarianceRed: number;
  startColorVarianceGreen: number;
  startColorVarianceBlue: number;
  startColorVarianceAlpha: number;
  finishColorRed: number;
  finishColorGreen: number;
  finishColorBlue: number;
  finishColorAlpha: number;
  finishColorVarianceRed: number;
  finishColorVarianceGreen: number;
  finishColorVarianceBlue: number;
  finishColorVarianceAlpha: number;

  blendFuncSource: number;
  /** 1 adds light, 771 covers. */
  blendFuncDestination: number;

  startParticleSize: number;
  startParticleSizeVariance: number;
  finishParticleSize: number;
  finishParticleSizeVariance: number;
  rotationStart: number;
  rotationStartVariance: number;
  rotationEnd: number;
  rotationEndVariance: number;

  /** Gravity mode: where a particle flies; radius mode: where it is born, seen from the emitter. */
  angle: number;
  angleVariance: number;
  emitterType: number;

  gravityx: number;
  gravityy: number;
  speed: number;
  speedVariance: number;
  radialAcceleration: number;
  radialAccelVariance: number;
  tangentialAcceleration: number;
  tangentialAccelVariance: number;
  /** "true": the particle's picture, which lies along +x, is turned to where it flies. */
  rotationIsDir?: string;

  /** Radius mode: from `maxRadius` at birth to `minRadius` at the end. */
  maxRadius: number;
  maxRadiusVariance: number;
  minRadius: number;
  rotatePerSecond: number;
  rotatePerSecondVariance: number;

  /** The most that live at once; born are this many in one life span. */
  maxParticles: number;
  /** Seconds of emission, -1 until it is stopped. */
  duration: number;
  particleLifespan: number;
  particleLifespanVariance: number;
  sourcePositionx: number;
  sourcePositiony: number;
  sourcePositionVariancex: number;
  sourcePositionVariancey: number;

  /** The frame that every particle shows. */
  _textureFileName: string;
}
