/**
 * The sparks, glows and bursts of the game. A `Particle` is one effect from a named preset, thinned out to what the
 * device can draw. A `ParticleLayer` holds all effects of a screen in two batches, one that adds light and one that
 * covers, so that a busy board costs two draw calls; it creates effects and entire sets placed at a point.
 */
import {
  type Action,
  easeIn,
  fadeOut,
  Layer,
  type Node,
  ParticleBatch,
  type ParticlePreset,
  ParticleSystem,
  type Point,
  point,
  type Scheduled,
} from '../../engine';
import { type PresetName, particleData } from '../data/particles/presets';
import { type ParticleSetName, particleSetData } from '../data/particles/sets';
import { gameProfiler } from '../platform/fps_profiler';
import { Integration, isMobileDevice } from '../platform/integration';

export type { ParticleSetName, PresetName };

/** Red, green, blue, 0 to 255. */
export type ParticleColor = readonly [number, number, number];
export type ParticleColors = readonly [start: ParticleColor, end: ParticleColor];

/** By the code of a piece's colour, and by name for anything else. */
const colors = {
  4: [
    [51, 51, 255],
    [51, 102, 255],
  ],
  5: [
    [51, 153, 255],
    [51, 204, 255],
  ],
  6: [
    [51, 102, 51],
    [51, 255, 51],
  ],
  8: [
    [102, 51, 204],
    [153, 51, 255],
  ],
  9: [
    [153, 51, 51],
    [255, 51, 51],
  ],
  10: [
    [51, 153, 51],
    [255, 255, 51],
  ],
  62: [
    [51, 102, 51],
    [51, 255, 51],
  ],
  cyan: [
    [51, 153, 255],
    [51, 204, 255],
  ],
  brown: [
    [65, 9, 21],
    [137, 41, 43],
  ],
  earth: [
    [196, 132, 84],
    [150, 96, 58],
  ],
} as const satisfies Record<string | number, ParticleColors>;

/** How many of a preset's particles to draw: few in phone browsers, elsewhere as many as the frame rate allows. */
export function scaledCount(count: number): number {
  if (!Integration.isNative && isMobileDevice()) {
    const third = Math.ceil(count / 3);
    return Math.min(15, third < 5 && count >= 5 ? 5 : third);
  }
  if (count <= 5) return count;
  return Math.ceil(count * Math.max(0.5, gameProfiler.getFrameRate() / 60));
}

export class Particle {
  /** Start and end colour of a piece's effects. */
  static readonly colors = colors;

  readonly system: ParticleSystem;
  /** The emitter's offset from the effect's position. */
  readonly positionDelta: Point;
  /** "770_1" adds light, "770_771" covers. */
  readonly blendingMode: string;
  /** s; -1 continues until it is stopped */
  readonly duration: number;
  isStopped = false;
  private pendingStop: Scheduled | undefined;
  private hasOwnColor = false;
  private fading: { stop(): void } | undefined;

  constructor(readonly type: PresetName) {
    const record = particleData[type];
    if (!record) throw new Error(`There is no particle effect named ${type}`);
    const preset: ParticlePreset = { ...record, maxParticles: scaledCount(record.maxParticles) };
    this.system = new ParticleSystem(preset);
    this.positionDelta = point(preset.sourcePositionx, preset.sourcePositiony);
    this.system.setPosition(this.positionDelta.x, this.positionDelta.y);
    this.blendingMode = `${preset.blendFuncSource}_${preset.blendFuncDestination}`;
    this.duration = preset.duration;
  }

  /** Starts the emission, or starts it over; a stopped effect stays stopped. */
  resetSystem(): void {
    if (this.isStopped) return;
    this.system.unschedule(this.pendingStop);
    this.pendingStop = undefined;
    if (this.duration !== -1) {
      this.pendingStop = this.system.scheduleOnce(() => this.stopSystem(), this.duration);
      if (this.hasOwnColor) this.fadeAway();
    }
    this.system.restart();
  }

  /** Custom colours stay opaque for a particle's entire life, so a burst using them fades as one. */
  private fadeAway(): void {
    const { system, duration } = this;
    this.fading?.stop();
    system.opacity = 255;
    this.fading = system.run(fadeOut(duration + system.preset.particleLifespan).ease(easeIn(3)));
  }

  /** Stops emitting permanently. The last particles live out their lives, then the system removes itself. */
  stopSystem(): void {
    if (this.isStopped) return;
    this.isStopped = true;
    this.system.stop();
  }

  getPosition(): Point {
    return this.system.position;
  }

  /** Places the effect exactly there, without the preset's own offset. */
  setPosition(place: Point): void;
  setPosition(x: number, y: number): void;
  setPosition(x: Point | number, y = 0): void {
    if (typeof x === 'number') this.system.setPosition(x, y);
    else this.system.setPosition(x.x, x.y);
  }

  runAction(action: Action): ReturnType<Node['run']> {
    return this.system.run(action);
  }

  /** Where it is on the screen. */
  worldPosition(): Point {
    return this.system.worldPosition();
  }

  setStartColor(color: ParticleColor): void {
    this.system.setColors(toRgb(color));
  }

  setEndColor(color: ParticleColor): void {
    this.hasOwnColor = true;
    this.system.setColors(undefined, toRgb(color));
  }

  /** Degrees, counter-clockwise from the right. */
  setAngle(degrees: number): void {
    this.system.angle = degrees;
  }
}

function toRgb([red, green, blue]: ParticleColor): number {
  return (red << 16) | (green << 8) | blue;
}

/** One batch: all effects with the same blend mode, drawn together. */
export class ParticleEffect {
  readonly layer: ParticleBatch;

  constructor(
    readonly capacity: number,
    blendingMode = '770_1',
  ) {
    this.layer = new ParticleBatch(blendingMode === '770_1' ? 'add' : 'normal');
  }

  addParticle(particle: Particle): void {
    this.layer.addChild(particle.system);
  }

  clear(): void {
    this.layer.removeAllChildren();
  }
}

export class ParticleLayer extends Layer {
  /** The particle capacity of each blend mode's batch. */
  readonly particleBlendingModes: ReadonlyMap<string, number> = new Map([
    ['770_1', 1500],
    ['770_771', 500],
  ]);
  particleEffects: ReadonlyMap<string, ParticleEffect> | undefined;

  /** Call once, at the point in the draw order where particles belong. */
  addParticleEffects(): void {
    this.particleEffects = this.createParticleEffects();
    for (const effect of this.particleEffects.values()) this.addChild(effect.layer, this.children.length);
  }

  createParticleEffects(): ReadonlyMap<string, ParticleEffect> {
    return new Map(
      [...this.particleBlendingModes].map(([mode, capacity]) => [mode, new ParticleEffect(capacity, mode)]),
    );
  }

  /** An effect at a point of this layer, not started yet. */
  getParticle(type: PresetName, place: Point): Particle {
    const particle = new Particle(type);
    const effect = this.particleEffects?.get(particle.blendingMode);
    if (!effect) throw new Error(`No batch for the particle effect ${type}: call addParticleEffects first`);
    effect.addParticle(particle);
    particle.setPosition(place.x + particle.positionDelta.x, place.y + particle.positionDelta.y);
    return particle;
  }

  getParticleSet(name: ParticleSetName, place: Point): Particle[] {
    return particleSetData[name].map((type) => this.getParticle(type, place));
  }

  clearParticleEffects(): void {
    for (const effect of this.particleEffects?.values() ?? []) effect.clear();
  }

  override onExit(): void {
    this.clearParticleEffects();
    super.onExit();
  }
}
