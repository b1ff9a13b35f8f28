/** The won stars fly into the plate of the episode, which counts them one by one. */
import {
  backOut,
  call,
  fadeOut,
  moveTo,
  Node,
  point,
  removeSelf,
  rotateBy,
  type Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { positions } from '../../layout/positions';
import { EpisodeProgress } from './episode_progress';

/** s, from one star to the next */
const starDelay = 0.2;
/** The plate rises from this far below its position. */
const plateDepth = 300;

export class StarFlight extends Node {
  private readonly plate = new EpisodeProgress();
  private end: (() => void) | undefined;

  /** `total`: the episode's stars without the new ones. */
  constructor(private readonly total: number) {
    super();
    this.plate.setProgress(total);
    this.addChild(this.plate);
  }

  /** The sprites fly from where they are, in order. */
  play(stars: readonly Sprite[]): Promise<void> {
    const { plate } = this;
    const { x, y } = positions.bottomMenuProgress();
    plate.setPosition(x, y - plateDepth);
    return new Promise((end) => {
      this.end = end;
      plate.run(
        sequence(
          moveTo(0.5, x, y).ease(backOut()),
          call(() => {
            for (const [index, star] of stars.entries()) this.fly(star, index);
          }),
          wait(starDelay * stars.length + 0.3),
          call(() => this.finish()),
        ),
      );
    });
  }

  /** Also cuts the flight short. */
  finish(): void {
    const { end } = this;
    this.end = undefined;
    if (end) this.plate.stopAllActions();
    end?.();
  }

  private fly(star: Sprite, index: number): void {
    const { plate } = this;
    const from = star.toNode(point(star.width / 2, star.height / 2), this);
    const mark = plate.star;
    const to = mark.toNode(point(mark.width / 2, mark.height / 2), this);
    star.removeFromParent();
    star.position = from;
    this.addChild(star, 1);
    const turn = positions.isVerticalOrientation() ? -360 : 360;
    star.run(
      sequence(
        wait(starDelay * index),
        call(() => audioManager.playSound(AudioManager.sounds.dialogStars_3)),
        together(moveTo(0.35, to.x, to.y), rotateBy(0.35, turn - star.rotation)),
        scaleTo(0.1, (mark.width * mark.scaleX) / star.width),
        call(() => plate.setProgress(this.total + index + 1)),
        fadeOut(0.1),
        removeSelf(),
      ),
    );
  }
}
