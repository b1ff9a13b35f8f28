/**
 * The fireworks over a board whose goals are reached: nine rockets rise from below the screen, each bursts once large
 * and twice small, in its own colour.
 */
import { moveBy, type Point, quadOut, random, sequence, together, wait } from '../../../engine';
import { Particle, type ParticleColors, ParticleLayer, type ParticleSetName } from '../../assets/particles';
import { positions } from '../../layout/positions';
import { colors, pieceTypes } from '../../match3_level/model/codes';

type ColorType = (typeof colors)[number];

const { yellow, blue, red, cyan, green } = pieceTypes;

/** Launch time in s; positions as fractions of the screen, the start along its lower edge. */
const fireworks: readonly {
  readonly delay: number;
  readonly from: number;
  readonly to: readonly [x: number, y: number];
  readonly color: ColorType;
  readonly majorExplosion: ParticleSetName;
}[] = [
  { delay: 0, from: 0.45, to: [0.2, 0.55], color: yellow, majorExplosion: 'big_explosion' },
  { delay: 0.5, from: 0.5, to: [0.55, 0.75], color: blue, majorExplosion: 'big_explosion' },
  { delay: 0.3, from: 0.54, to: [0.8, 0.65], color: red, majorExplosion: 'big_explosion' },
  { delay: 1.2, from: 0.48, to: [0.1, 0.3], color: yellow, majorExplosion: 'balloon' },
  { delay: 1.3, from: 0.5, to: [0.3, 0.8], color: red, majorExplosion: 'big_explosion' },
  { delay: 1.2, from: 0.42, to: [0.5, 0.6], color: cyan, majorExplosion: 'balloon' },
  { delay: 1.3, from: 0.56, to: [0.8, 0.8], color: green, majorExplosion: 'balloon' },
  { delay: 1.3, from: 0.6, to: [0.7, 0.2], color: red, majorExplosion: 'big_explosion' },
  { delay: 1.2, from: 0.55, to: [0.9, 0.4], color: blue, majorExplosion: 'balloon' },
];

/** Design units below the lower edge of the screen. */
const launchDepth = 50;
/** s, from the burst until its last spark is gone */
const burstDuration = 2;
/** How far the small bursts are from the large one. */
const strayDistance = 150;
/** The fraction of small bursts in the firework's colour. */
const coloredShare = 0.7;

export interface Firework {
  /** s */
  readonly delay: number;
  readonly startPosition: Point;
  readonly endPosition: Point;
  readonly color: ColorType;
  readonly majorExplosion?: ParticleSetName;
  readonly minorExplosion?: ParticleSetName;
}

export class VictoryAnimation extends ParticleLayer {
  /** s */
  static readonly missileDuration = 0.8;
  /** s after the large burst */
  static readonly extraExplosionDelays = [0.3, 0.7] as const;

  constructor() {
    super();
    this.addParticleEffects();
  }

  /** Calls back once, when everything has burnt out; the layer can then be removed. */
  async start(callback?: () => void): Promise<void> {
    const { width, height } = positions.screenSize();
    await Promise.all(
      fireworks.map(({ delay, from, to, color, majorExplosion }) =>
        this.launchFirework({
          delay,
          startPosition: { x: from * width, y: -launchDepth },
          endPosition: { x: to[0] * width, y: to[1] * height },
          color,
          majorExplosion,
        }),
      ),
    );
    callback?.();
  }

  /** Resolves with the firework's last spark; never if the layer is removed before that. */
  async launchFirework(firework: Firework): Promise<void> {
    const { delay, startPosition, endPosition, color } = firework;
    const { majorExplosion = 'big_explosion', minorExplosion = 'balloon' } = firework;
    await this.launchMissile(delay, startPosition, endPosition, color);
    await Promise.all([
      this.animateExplosion(majorExplosion, endPosition, color),
      ...VictoryAnimation.extraExplosionDelays.map((later) => {
        const place = { x: endPosition.x + stray(), y: endPosition.y + stray() };
        const ownColor = random.next() < coloredShare ? color : undefined;
        return this.animateExplosion(minorExplosion, place, ownColor, later);
      }),
    ]);
  }

  async launchMissile(delay: number, from: Point, to: Point, color?: ColorType): Promise<void> {
    const missile = this.getParticleSet('goal_projectile', from);
    this.runExplodeActions(missile, color);
    const flight = this.createParabolicMoveAction(
      VictoryAnimation.missileDuration,
      to.x - from.x,
      to.y - from.y,
    );
    await Promise.all(missile.map((particle) => particle.runAction(sequence(wait(delay), flight))));
    for (const particle of missile) particle.stopSystem();
  }

  async animateExplosion(set: ParticleSetName, place: Point, color?: ColorType, delay = 0): Promise<void> {
    await this.run(wait(delay));
    this.runExplodeActions(this.getParticleSet(set, place), color);
    await this.run(wait(burstDuration));
  }

  /** Starts the effects, in the colour of a piece if one is given. */
  runExplodeActions(particles: readonly Particle[], color?: ColorType): void {
    const tint: ParticleColors | undefined =
      color && colors.includes(color) ? Particle.colors[color] : undefined;
    for (const particle of particles) {
      if (tint) {
        particle.setStartColor(tint[0]);
        particle.setEndColor(tint[1]);
      }
      particle.resetSystem();
    }
  }

  /** Rises more and more slowly while drifting sideways. */
  createParabolicMoveAction(duration: number, deltaX: number, deltaY: number) {
    return together(moveBy(duration, deltaX, 0), moveBy(duration, 0, deltaY).ease(quadOut));
  }
}

const stray = (): number => random.int(-strayDistance, strayDistance - 1);
