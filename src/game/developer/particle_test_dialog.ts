/** Plays the game's particle effects one after another, repeating each every second. */
import { call, forever, sequence, wait } from '../../engine';
import { type Particle, ParticleLayer, type PresetName } from '../assets/particles';
import { ImageButton } from '../components/buttons/image_button';
import { Label } from '../components/label';
import { particleData } from '../data/particles/presets';
import { Dialog } from '../dialogs/dialog';
import { from, pointOn } from '../layout/places';

export class ParticleTestDialog extends Dialog {
  private readonly keys = Object.keys(particleData) as PresetName[];
  private index = 0;
  private readonly nameLabel = this.createText('', Label.sizes.medium_large);
  private particleLayer: ParticleLayer | undefined;

  constructor() {
    super();
    this.createMainBox(Dialog.sizes.tall);
    this.addCaption('Particles test');
    this.addCloseButton();
    const leftArrow = new ImageButton('arrow_left_big.png').addClickEventListener(() => this.turn(-1));
    const rightArrow = new ImageButton('arrow_right_big.png').addClickEventListener(() => this.turn(1));
    this.put(leftArrow, from.left(0, 0));
    this.put(rightArrow, from.right(0, 0));
    this.put(this.nameLabel, from.top(0, -100));
    this.displayDialog();
    this.showPreset();
  }

  private turn(by: 1 | -1): void {
    const { length } = this.keys;
    this.index = (this.index + by + length) % length;
    this.showPreset();
  }

  private showPreset(): void {
    const key = this.keys[this.index];
    const { background: box } = this;
    if (!key || !box) return;
    this.nameLabel.setString(key);
    this.particleLayer?.removeFromParent();
    const layer = new ParticleLayer();
    this.particleLayer = layer;
    layer.addParticleEffects();
    box.addChild(layer);
    let playing: Particle | undefined;
    const restart = () => {
      playing?.stopSystem();
      playing = layer.getParticle(key, pointOn(box, [0, 0]));
      playing.resetSystem();
    };
    layer.run(forever(sequence(call(restart), wait(1))));
  }
}
