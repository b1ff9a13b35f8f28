/** The piggy bank that the player fills by playing: it oinks, rattles its coins and, in the end, bursts. */
import { Node, random, type Skeleton } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { SpineAnimation } from '../rewards/spine_animation';

export type PiggyBankAnimation = 'oink' | 'ready' | 'money' | 'boom';

const { sounds } = AudioManager;
/** The sounds, and how many seconds into the animation they play. */
const soundsOf = {
  oink: { delay: 0.3, keys: [sounds.piggyBankOink] },
  ready: { delay: 0, keys: [sounds.piggyBankReady] },
  money: { delay: 0, keys: [sounds.piggyBankReady] },
  boom: { delay: 1.5, keys: [sounds.piggyBankSmash, sounds.victoryBalloons] },
} as const;

const bodyBone = 'bone7';
/** From the bone to the plate with the amount. */
const amountOffset = { x: 40, y: 240 } as const;

export class PiggyBank extends Node {
  readonly delta = { x: 30, y: 0 } as const;
  readonly pig: Skeleton;
  amount: Node | undefined;

  constructor() {
    super();
    this.setAnchor(0.5, 0.5);
    this.setContentSize(1014, 849);
    this.cascadeOpacity = true;
    this.pig = SpineAnimation.create('piggy');
    this.pig.setPosition(this.delta.x, this.delta.y);
    this.addChild(this.pig);
    this.pig.play('oink');
  }

  setAnimation(name: PiggyBankAnimation): void {
    this.pig.play(name);
    const { delay, keys } = soundsOf[name];
    const play = () => {
      for (const key of keys) audioManager.playSound(key);
    };
    if (delay > 0) this.scheduleOnce(play, delay);
    else play();
  }

  /** The plate with the amount, a child of this node: it sways with the pig. */
  setAmountSprite(amount: Node): void {
    this.amount = amount;
    this.pig.follow(bodyBone, amount, amountOffset);
  }

  playStepSound(): void {
    audioManager.playSound(random.next() < 0.5 ? sounds.piggyBankStep1 : sounds.piggyBankStep2);
  }
}
