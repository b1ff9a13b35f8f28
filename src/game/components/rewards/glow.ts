/** The halo behind precious things: wheels of light that rotate against each other and pulse. */
import {
  fadeOut,
  fadeTo,
  forever,
  Node,
  type RunningAction,
  removeSelf,
  rotateBy,
  Sprite,
  scaleTo,
  sequence,
  wait,
} from '../../../engine';
import { ParticleLayer } from '../../assets/particles';

interface Halo {
  readonly frame: string;
  /** s */
  readonly turn: number;
  readonly direction: 1 | -1;
  readonly pulsing: boolean;
}

const rays: Halo = { frame: 'glow_2.png', turn: 6, direction: 1, pulsing: true };
const presets = {
  default: [
    { frame: 'glow_0.png', turn: 18, direction: 1, pulsing: false },
    { frame: 'glow_1.png', turn: 12, direction: -1, pulsing: true },
    rays,
  ],
  striped: [rays],
  soft: [{ frame: 'glow_0.png', turn: 18, direction: -1, pulsing: false }],
} as const satisfies Record<string, readonly Halo[]>;

export type GlowPreset = keyof typeof presets;

const breathing = forever(sequence(scaleTo(1, 1.9), scaleTo(1, 2)));
const pulse = sequence(wait(0.5), forever(sequence(fadeTo(1, 255), fadeTo(1, 150))));
const appearing = fadeTo(1, 230);
const leaving = sequence(fadeOut(1), removeSelf());

export class Glow extends Node {
  static readonly presets: Readonly<Record<GlowPreset, readonly Halo[]>> = presets;
  /** The action that animates each halo, to be stopped before it fades out. */
  private readonly lights = new Map<Sprite, RunningAction>();

  constructor(preset: GlowPreset = 'default') {
    super();
    this.cascadeOpacity = true;
    this.add(preset);
  }

  /** Cross-fades from the previous one; an unknown preset changes nothing. */
  add(preset: GlowPreset): void {
    const halos = Glow.presets[preset];
    if (!halos) return;
    this.removeAll();
    for (const { frame, turn, direction, pulsing } of halos) {
      const halo = new Sprite(frame);
      halo.blend = 'add';
      halo.opacity = 0;
      this.addChild(halo);
      halo.run(forever(rotateBy(turn, 360 * direction)));
      halo.run(breathing);
      this.lights.set(halo, halo.run(pulsing ? pulse : appearing));
    }
  }

  removeAll(): void {
    for (const [halo, light] of this.lights) {
      light.stop();
      halo.run(leaving);
    }
    this.lights.clear();
  }

  /** Sparks that go with a glow; they rise at the layer's origin. */
  static createParticles(): ParticleLayer {
    const layer = new ParticleLayer();
    layer.addParticleEffects();
    layer.getParticle('reward_glow', { x: 0, y: 0 }).resetSystem();
    return layer;
  }
}
