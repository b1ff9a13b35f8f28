/** "Tap to continue" at the bottom of the window, while the remaining moves turn into stars. */
import { fadeIn, fadeOut, GradientLayer, Node, view } from '../../../engine';
import { Label } from '../../components/label';
import { UIHelper } from '../../layout/ui_helper';
import { t } from '../../platform/i18n';

/** s */
const fadeDuration = 0.2;

export class SkipStrip extends Node {
  private readonly background = new GradientLayer(0x000000, 0x000000, 0, 255);
  private readonly label = new Label(t('match3.skip_animations'));
  private isLeaving = false;

  /** Takes every touch on the screen; the first one calls `onSkip`. */
  constructor(onSkip: () => void) {
    super();
    for (const node of [this, this.background]) node.cascadeOpacity = true;
    this.background.addChild(this.label);
    this.addChild(this.background);
    this.onTouch({
      began: () => {
        if (!this.isLeaving) {
          this.fadeAway(fadeDuration);
          onSkip();
        }
        return true;
      },
    });
  }

  override onEnter(): void {
    super.onEnter();
    this.opacity = 0;
    this.run(fadeIn(fadeDuration));
  }

  fadeAway(seconds: number): void {
    if (this.isLeaving) return;
    this.isLeaving = true;
    this.stopAllActions();
    this.run(fadeOut(seconds));
  }

  /** `middle` is the x of the board's middle column on the screen. */
  updateView(middle: number): void {
    this.background.setContentSize(view.width, view.height / 8);
    // In portrait everything is smaller, which leaves more room here.
    this.label.setSize(view.width < view.height ? Label.sizes.large : Label.sizes.medium_large);
    UIHelper.shrinkToFit(this.label, view.width * 0.9);
    this.label.setPosition(middle, this.background.height * 0.4);
  }
}
