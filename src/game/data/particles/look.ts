/**
 * A short way to write particle effects. An effect only lists what is special about it; `preset` fills in the flat
 * record that the engine's particle system reads. A pair [value, spread] means that every particle picks its own
 * between value − spread and value + spread.
 */
import type { ParticlePreset } from '../../../engine';

export type Varied = number | readonly [value: number, spread: number];
/** Red, green, blue and alpha, 0 to 1. */
export type Rgba = readonly [number, number, number, number];

/** With the two colours as hexadecimal text, as particle editors write them; only the components are used. */
export interface PresetRecord extends ParticlePreset {
  readonly startColor: string;
  readonly finishColor: string;
}

export interface Look {
  frame: string;
  /** Covers what is below instead of adding light. */
  covers?: boolean;
  /** The most alive at once. */
  count: number;
  /** s */
  life: Varied;
  /** s of emission; without it the effect continues until it is stopped */
  duration?: number;
  /** At birth and at the end of life. */
  size: readonly [Varied, Varied];
  color: readonly [Rgba, Rgba];
  colorSpread?: readonly [Rgba, Rgba];
  /** Rotation of the picture at birth and at the end, degrees. */
  spin?: readonly [Varied, Varied];
  /** The picture points in the direction of flight. */
  along?: boolean;
  /** Degrees counter-clockwise from the right. */
  direction?: Varied;
  /** px/s */
  speed?: Varied;
  /** px/s² */
  gravity?: readonly [number, number];
  pull?: Varied;
  swirl?: Varied;
  /** Particles orbit the emitter instead, from one radius to another, at degrees per second. */
  orbit?: { from: Varied; to: number; turn: Varied };
  /** The emitter's offset from the given point. */
  offset?: readonly [number, number];
  /** How far from the emitter particles are born. */
  scatter?: readonly [number, number];
}

const value = (varied: Varied = 0): number => (typeof varied === 'number' ? varied : varied[0]);
const spread = (varied: Varied = 0): number => (typeof varied === 'number' ? 0 : varied[1]);

function hex([red, green, blue]: Rgba): string {
  const part = (share: number) =>
    Math.round(share * 255)
      .toString(16)
      .padStart(2, '0');
  return `#${part(red)}${part(green)}${part(blue)}`;
}

const none: Rgba = [0, 0, 0, 0];

export function preset(look: Look): PresetRecord {
  const [start, finish] = look.color;
  const [startSpread, finishSpread] = look.colorSpread ?? [none, none];
  const [spinStart, spinEnd] = look.spin ?? [0, 0];
  return {
    startColorRed: start[0],
    startColorGreen: start[1],
    startColorBlue: start[2],
    startColorAlpha: start[3],
    startColorVarianceRed: startSpread[0],
    startColorVarianceGreen: startSpread[1],
    startColorVarianceBlue: startSpread[2],
    startColorVarianceAlpha: startSpread[3],
    finishColorRed: finish[0],
    finishColorGreen: finish[1],
    finishColorBlue: finish[2],
    finishColorAlpha: finish[3],
    finishColorVarianceRed: finishSpread[0],
    finishColorVarianceGreen: finishSpread[1],
    finishColorVarianceBlue: finishSpread[2],
    finishColorVarianceAlpha: finishSpread[3],
    startColor: hex(start),
    finishColor: hex(finish),
    blendFuncSource: 770,
    blendFuncDestination: look.covers ? 771 : 1,
    startParticleSize: value(look.size[0]),
    startParticleSizeVariance: spread(look.size[0]),
    finishParticleSize: value(look.size[1]),
    finishParticleSizeVariance: spread(look.size[1]),
    rotationStart: value(spinStart),
    rotationStartVariance: spread(spinStart),
    rotationEnd: value(spinEnd),
    rotationEndVariance: spread(spinEnd),
    angle: value(look.direction),
    angleVariance: spread(look.direction),
    emitterType: look.orbit ? 1 : 0,
    gravityx: look.gravity?.[0] ?? 0,
    gravityy: look.gravity?.[1] ?? 0,
    speed: value(look.speed),
    speedVariance: spread(look.speed),
    radialAcceleration: value(look.pull),
    radialAccelVariance: spread(look.pull),
    tangentialAcceleration: value(look.swirl),
    tangentialAccelVariance: spread(look.swirl),
    ...(look.along ? { rotationIsDir: 'true' } : {}),
    maxRadius: value(look.orbit?.from),
    maxRadiusVariance: spread(look.orbit?.from),
    minRadius: look.orbit?.to ?? 0,
    rotatePerSecond: value(look.orbit?.turn),
    rotatePerSecondVariance: spread(look.orbit?.turn),
    maxParticles: look.count,
    duration: look.duration ?? -1,
    particleLifespan: value(look.life),
    particleLifespanVariance: spread(look.life),
    sourcePositionx: look.offset?.[0] ?? 0,
    sourcePositiony: look.offset?.[1] ?? 0,
    sourcePositionVariancex: look.scatter?.[0] ?? 0,
    sourcePositionVariancey: look.scatter?.[1] ?? 0,
    _textureFileName: look.frame,
  };
}
