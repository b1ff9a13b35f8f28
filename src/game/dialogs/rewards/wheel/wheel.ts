/** The wheel of fortune: its disc turns slowly until it is spun, and its pins click past the pointer. */
import { call, forever, Node, rotateBy, Sprite, sequence } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { from, putOn } from '../../../layout/places';
import { Lights } from './lights';
import { moveCap, pinsPassed, type Turn, turnsTo } from './spin';

/** s for a full turn of the idle wheel: 50 degrees per second */
const idleTurn = 7.2;
/** s between the lights' changes */
const blinking = { idle: 0.5, spinning: 0.18 } as const;

const turning = ({ seconds, degrees, easing }: Turn) => rotateBy(seconds, degrees).ease(easing);

export class Wheel extends Node {
  private readonly lights = new Lights();
  /** The disc, the only part that turns. */
  readonly prizes = new Sprite('gacha_prizes.png');
  private readonly pointerCap = new Sprite('gacha_pointer_cap.png');
  private isSpinning = false;
  private isRollingBack = false;
  private pins = 0;

  constructor() {
    super();
    this.setAnchor(0.5, 0.5);
    this.cascadeOpacity = true;
    const rim = new Sprite('gacha_wheel.png');
    this.contentSize = rim.contentSize;
    const pointer = new Sprite('gacha_pointer.png');
    pointer.setAnchor(0.5, 0);
    this.pointerCap.setAnchor(0.5, 0.75);
    putOn(this, rim, [0, 0]);
    putOn(this, this.lights, [0, 0]);
    putOn(this, this.prizes, [0, 0]);
    putOn(this, pointer, [0, -28]);
    putOn(this, this.pointerCap, from.top(0, 10));
    putOn(this, new Sprite('gacha_star.png'), [0, 0]);
    this.lights.blinkLights(blinking.idle);
    this.prizes.run(forever(rotateBy(idleTurn, 360)));
    this.scheduleUpdate();
  }

  override update(seconds: number): void {
    const { rotation } = this.prizes;
    this.pointerCap.rotation = moveCap(this.pointerCap.rotation, rotation, seconds, this.isRollingBack);
    const pins = pinsPassed(rotation);
    if (this.isSpinning && pins > this.pins) audioManager.playSound(AudioManager.sounds.levelHover);
    this.pins = pins;
  }

  /** `stopped` is called when the prize has stopped under the pointer. */
  spin(key: string, stopped: () => void): void {
    this.isSpinning = true;
    this.lights.blinkLights(blinking.spinning);
    this.prizes.stopAllActions();
    const { speedUp, runOut, rollBack } = turnsTo(key, this.prizes.rotation);
    this.prizes.run(
      sequence(
        turning(speedUp),
        turning(runOut),
        call(() => {
          this.isRollingBack = true;
        }),
        turning(rollBack),
        call(() => {
          this.lights.blinkAllLights();
          stopped();
        }),
      ),
    );
  }
}
