/** The banner shown when all goals are met: it rises over a dimmed board, crowned with light and laurels. */
import { backOut, ColorLayer, moveBy, moveTo, Node, Sprite, sequence, view, wait } from '../../../engine';
import { Label } from '../../components/label';
import { RepeatingSprite } from '../../components/progress/repeating_sprite';
import { Glow } from '../../components/rewards/glow';
import { positions } from '../../layout/positions';
import { t } from '../../platform/i18n';

/** From the text to the middle of the laurels on either side. */
const laurelGap = 60;

export class GoalReached extends Node {
  private readonly background = new ColorLayer(0x000000, 120);
  private readonly banner = new Node();
  private readonly glow = new Glow('striped');
  private readonly laurels = [new Sprite('goal_reached_laurel.png'), new Sprite('goal_reached_laurel.png')];
  private readonly label = new Label(t('match3.goal_reached'), Label.sizes.large, Label.colors.dark);

  constructor(isHardLevel: boolean) {
    super();
    const sprite = new RepeatingSprite(
      `goal_reached${isHardLevel ? '_hard' : ''}.png`,
      RepeatingSprite.HORIZONTAL,
      { width: Math.max(view.width, view.height) },
    );
    this.banner.setAnchor(0.5, 0.5);
    this.banner.setContentSize(sprite.width, sprite.height);
    this.banner.addChild(this.glow, -1);
    this.banner.addChild(sprite, 0, 'goalReachedSprite');
    for (const laurel of this.laurels) this.banner.addChild(laurel);
    this.banner.addChild(this.label, 0, 'goalReachedLabel');
    this.banner.setPosition(view.width / 2, -sprite.height);
    this.addChild(this.background);
    this.addChild(this.banner);
    this.placeLabel();
  }

  /** Resolves when the banner has left again. */
  async play(): Promise<void> {
    const { banner, background } = this;
    const { x, y } = positions.screenCenter();
    await banner.run(
      sequence(moveTo(0.8, x, y).ease(backOut()), wait(1.4), moveBy(0.2, 0, -banner.height / 2), wait(0.1)),
    );
    const away = this.placeAbove();
    await banner.run(moveTo(0.2, away.x, away.y));
    background.visible = false;
  }

  private placeAbove() {
    return { x: view.width / 2, y: view.height + this.banner.height };
  }

  private placeLabel(): void {
    const place = positions.match3GoalReachedLabel(this.banner);
    this.label.position = place;
    this.glow.position = place;
    for (const [index, laurel] of this.laurels.entries()) {
      const side = index === 0 ? -1 : 1;
      laurel.flipX = side > 0;
      laurel.setPosition(place.x + side * (this.label.width / 2 + laurelGap), place.y);
    }
  }

  updatePosition(): void {
    this.background.setContentSize(view.width, view.height);
    this.banner.position = this.background.visible ? positions.screenCenter() : this.placeAbove();
    this.placeLabel();
  }
}
