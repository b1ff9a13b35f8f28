/** A player who hesitates is shown a swap: its pieces wobble, again and again until the player moves. */
import { moveBy, type Point, type RunningAction, repeat, scaleBy, sequence } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { Tutorial } from '../../../tutorials/tutorial';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions, timing } from '../timing';
import { captureNullSprite } from './lost_sprites';

const { hintAnimationInterval, hintAnimationDuration: step, hintMoveByDeltaAnimation: nudge } = timing;
const { scale: swollen, times, pause } = motions.hint;

const ways = { top: [0, nudge], down: [0, -nudge], left: [-nudge, 0], right: [nudge, 0] } as const;

interface Wobble {
  readonly run: RunningAction;
  /** Where the piece was, and will be put back. */
  readonly place: Point;
  readonly scale: number;
}

export class Hints {
  private isEnabled = false;
  /** s of playing time */
  private nextTime: number | undefined;
  private wobbles: readonly Wobble[] = [];

  constructor(private readonly view: Match3ElementsLayer) {}

  /** Restarts the wait each time. While a tutorial asks for a certain move there are no hints. */
  enable(enabled: boolean): void {
    this.calm();
    this.nextTime = undefined;
    this.view.level.resetHint();
    this.isEnabled = enabled && !Tutorial.isBlocking();
  }

  /** Called every frame. */
  run(seconds: number): void {
    if (!this.isEnabled) return;
    this.nextTime ??= seconds + hintAnimationInterval;
    if (seconds < this.nextTime) return;
    this.nextTime = seconds + pause;
    this.show();
  }

  private show(): void {
    const { direction, elements } = this.view.level.getElementsForHint();
    const [dx, dy] = ways[direction];
    const move = repeat(times, sequence(moveBy(step, dx, dy), moveBy(step, -dx, -dy)));
    const swell = repeat(times, sequence(scaleBy(step, swollen), scaleBy(step, 1 / swollen)));
    this.wobbles = elements.flatMap(({ sprite }, index) => {
      if (!sprite) return [];
      const { position: place, scale } = sprite;
      return [{ run: sprite.run(index === 0 ? move : swell), place, scale }];
    });
    const lost = elements.find((element) => !element.sprite);
    if (lost) captureNullSprite(this.view, lost, 'runHintAnimation');
    else audioManager.playSound(AudioManager.sounds.swapHint);
  }

  /** A piece moved in the middle of its wobble would end up next to its cell. */
  private calm(): void {
    for (const { run, place, scale } of this.wobbles) {
      if (run.ended || run.isDone) continue;
      run.stop();
      run.node.position = place;
      run.node.scale = scale;
    }
    this.wobbles = [];
  }
}
