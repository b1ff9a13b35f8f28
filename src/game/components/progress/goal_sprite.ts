/** The picture of a level's goal, and the row that shows the progress of a lost level's goals. */
import { Layer, log, Sprite } from '../../../engine';
import { positions } from '../../layout/positions';
import { goalIcon, modifiers } from '../../match3_level/model/codes';
import { Goal } from '../../match3_level/model/objects/goal';
import { Label } from '../label';

const sizes = { big: 1, medium: 2 } as const;
export type GoalSpriteSize = (typeof sizes)[keyof typeof sizes];

type ShownGoal = Pick<Goal, 'type' | 'count' | 'current' | 'isCompleted'>;

function checked(size: GoalSpriteSize, widget: string): GoalSpriteSize {
  if (Object.values(sizes).includes(size)) return size;
  log.warn(`Wrong ${widget} size "${size}". Default is used.`);
  return sizes.medium;
}

/** Between two neighbouring counts, which all have the size that fits the longest one. */
const countGap = 24;

const prefixOf = (size: GoalSpriteSize): string => (size === sizes.big ? 'vertical_' : '');

export class GoalSprite extends Sprite {
  static readonly sizes = sizes;

  /** On goals that are arrows, for the owner to animate. */
  readonly arrow: Sprite | undefined;

  constructor(goal: Pick<Goal, 'type'>, size: GoalSpriteSize) {
    const prefix = prefixOf(checked(size, 'GoalSprite'));
    super(`goals/${prefix}${goalIcon(goal.type)}.png`);
    this.cascadeOpacity = true;
    if (!Goal.arrowTypes.includes(goal.type)) return;
    const isCrossed = goal.type === modifiers.crossed_arrows;
    this.arrow = new Sprite(`boosters/${isCrossed ? 'crossed' : 'horizontal'}_arrow_1.png`);
    if (goal.type === modifiers.vertical_arrow) this.arrow.rotation = 90;
    this.arrow.setPosition(this.width / 2, this.height / 2);
    this.addChild(this.arrow);
  }
}

export class GoalsProgress extends Layer {
  constructor(goals: readonly ShownGoal[], size: GoalSpriteSize) {
    super();
    const shownSize = checked(size, 'GoalProgress');
    const prefix = prefixOf(shownSize);
    const fontSize = shownSize === sizes.big ? Label.sizes.large : Label.sizes.medium;
    const counts = goals.map(({ current, count }) => {
      return new Label(`${Math.min(current, count)}/${count}`, fontSize, Label.colors.dark);
    });
    const room = positions.goalsProgressValueLabel(1).x - positions.goalsProgressValueLabel(0).x - countGap;
    const scale = Math.min(1, ...counts.map(({ width }) => room / width));
    for (const [index, goal] of goals.entries()) {
      const count = counts[index];
      count.scale = scale;
      const parts = [
        [new GoalSprite(goal, shownSize), positions.goalsProgressIconSprite(index)],
        [
          new Sprite(`${prefix}${goal.isCompleted() ? 'complete' : 'incomplete'}.png`),
          positions.goalsProgressCompletedIcon(index),
        ],
        [count, positions.goalsProgressValueLabel(index)],
      ] as const;
      for (const [part, place] of parts) {
        part.setPosition(place.x, place.y);
        this.addChild(part);
      }
    }
  }
}
