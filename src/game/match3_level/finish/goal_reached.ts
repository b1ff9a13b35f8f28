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
  /** The banner moves relative to it, so that it ends there even if the phone is turned meanwhile. */
  private readonly middle = new Node();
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
    this.addChild(this.background);
    this.addChild(this.middle);
    this.middle.addChild(this.banner);
    this.updatePosition();
    this.banner.y = -this.middle.y - sprite.height;
  }

  /** Resolves when the banner has left again. */
  async play(): Promise<void> {
    const { banner } = this;
    await banner.run(
      sequence(moveTo(0.8, 0, 0).ease(backOut()), wait(1.4), moveBy(0.2, 0, -banner.height / 2), wait(0.1)),
    );
    await banner.run(moveTo(0.2, 0, view.height - this.middle.y + banner.height));
    this.visible = false;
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
    this.middle.position = positions.screenCenter();
    this.placeLabel();
  }
}
