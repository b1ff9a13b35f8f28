/** One goal on the head-up display: its picture, how many are still needed, and a tick once it is reached. */
import {
  animate,
  fadeIn,
  forever,
  moveBy,
  moveTo,
  type Node,
  type Point,
  repeat,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '../../../engine';
import { Label } from '../../components/label';
import { GoalSprite } from '../../components/progress/goal_sprite';
import type { Pair } from '../../data/layout/table';
import { modifiers } from '../model/codes';
import type { Goal } from '../model/objects/goal';
import type { InfoLook } from './info_looks';

/** s, each of the two halves */
const pulseDuration = 0.15;
const pulseScale = 1.15;
/** s */
const markDuration = 0.35;
const nudges = { times: 5, height: 10, seconds: 0.2 } as const;
/** s a frame */
const goalAnimationDuration = 0.03;

const lightning = (name: string): string[] =>
  Array.from({ length: 17 }, (_, index) => `boosters/${name}_arrow_${index}.png`);
const lightningFrames = { single: lightning('horizontal'), crossed: lightning('crossed') };

export class GoalCounter {
  readonly icon: GoalSprite;
  /** Until the goal is reached. */
  label: Label | undefined;
  private mark: Sprite | undefined;
  private shownCount: number;
  /** The number of flights on their way here. */
  private awaited = 0;
  private readonly home: Point;

  /** `index` is the goal's position among those of the level. */
  constructor(
    readonly goal: Goal,
    index: number,
    private readonly look: InfoLook['goals'],
    private readonly holder: Node,
  ) {
    const { step, size, scale, counterSize } = look;
    this.home = { x: step[0] * (index + 1), y: step[1] * (index + 1) };
    this.icon = new GoalSprite(goal, size);
    this.icon.scale = scale;
    this.put(this.icon, look.icon, 'icon');
    this.shownCount = goal.count - goal.current;
    if (goal.isCompleted()) this.addMark();
    else {
      this.label = new Label(goal.toString(), counterSize, Label.colors.dark);
      this.put(this.label, look.counter, 'label');
    }
  }

  private put(node: Node, offset: Pair, part: string): void {
    node.position = this.placeOf(offset);
    this.holder.addChild(node, 0, `goal_${this.goal.type}_${part}`);
  }

  private placeOf([x, y]: Pair): Point {
    return { x: this.home.x + x, y: this.home.y + y };
  }

  private addMark(): Sprite {
    this.mark = new Sprite(this.look.markFrame);
    this.put(this.mark, this.look.mark, 'icon_completed');
    return this.mark;
  }

  /** The intro lets the goals appear one by one. */
  hide(): void {
    this.icon.visible = false;
    if (this.label) this.label.opacity = 0;
  }

  /** Reads the goal again; also needed when the language's digits change. */
  updateText(): void {
    this.label?.setString(this.goal.toString());
  }

  awaitFlight(): void {
    this.awaited++;
  }

  /** The first flight of a step shows everything the step has counted. */
  land(): void {
    this.awaited = Math.max(0, this.awaited - 1);
    this.count();
  }

  private count(): void {
    const { goal, icon, label, look } = this;
    const count = goal.count - goal.current;
    if (!label || this.shownCount <= 0 || this.shownCount === count) return;
    this.shownCount = count;
    this.updateText();
    const { scale } = look;
    icon.run(sequence(scaleTo(pulseDuration, scale * pulseScale), scaleTo(pulseDuration, scale)));
  }

  /** Counts what doesn't fly here, and ticks the goal off once it is reached. */
  endStep(): void {
    if (this.awaited === 0) this.count();
    if (!this.goal.isCompleted() || this.mark) return;
    this.label?.removeFromParent();
    this.label = undefined;
    const mark = this.addMark();
    mark.scale = 2;
    mark.opacity = 0;
    mark.run(together(scaleTo(markDuration, 1), fadeIn(markDuration)));
  }

  /** Draws the player's attention to an unfinished goal. */
  remind(): void {
    if (this.goal.isCompleted()) return;
    this.updateText();
    const { times, height, seconds } = nudges;
    const { x, y } = this.placeOf(this.look.icon);
    this.icon.run(
      sequence(
        repeat(times, sequence(moveBy(seconds, 0, height), moveBy(seconds, 0, -height))),
        moveTo(seconds, x, y),
      ),
    );
  }

  /** Lightning flickers as it does on the board; other goals are still. */
  startAnimation(): void {
    const { arrow } = this.icon;
    if (!arrow) return;
    const frames = lightningFrames[this.goal.type === modifiers.crossed_arrows ? 'crossed' : 'single'];
    arrow.stopAllActions();
    arrow.run(forever(animate(frames, goalAnimationDuration)));
  }
}
