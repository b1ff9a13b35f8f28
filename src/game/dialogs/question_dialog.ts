/**
 * A question with a picture, and "Yes!" and "No!" below it: whether to leave the game, or a level. What "Yes!" does is
 * up to the class that asks; every other way of closing changes nothing.
 */
import { Sprite } from '../../engine';
import { Button, type ButtonSize } from '../components/buttons/button';
import { Label } from '../components/label';
import type { Pair } from '../data/layout/table';
import type { DialogSizeName } from '../layout/positions';
import type { RelayoutOptions } from '../layout/relayout';
import { UIHelper } from '../layout/ui_helper';
import { type TextKey, t } from '../platform/i18n';
import { Dialog } from './dialog';

/** Places are counted from the middle of the box. */
export interface QuestionLook {
  readonly box: DialogSizeName;
  readonly picture: string;
  readonly pictureAt: Pair;
  readonly textKey: TextKey;
  readonly text: Pair;
  readonly textWidth: number;
  readonly yes: Pair;
  readonly no: Pair;
  readonly buttonSize: ButtonSize;
  readonly buttonWidth: number;
}

export abstract class QuestionDialog extends Dialog<QuestionLook> {
  private readonly picture = new Sprite();
  private readonly text = new Label('', Label.sizes.medium_large, Label.colors.dark);
  private readonly yesButton = new Button(t('common.yes')).setName('yes');
  private readonly noButton = new Button(t('common.no')).setName('no').setColor(Button.colors.red);

  /** For the end of the constructors. */
  protected show(title: string): void {
    this.createMainBox(this.currentSettings.box);
    this.addCaption(title);
    this.addCloseButton();
    this.yesButton.addClickEventListener(() => this.yesButtonEvent());
    this.noButton.addClickEventListener(() => this.noButtonEvent());
    this.updateView();
    this.displayDialog();
  }

  abstract yesButtonEvent(): void;

  noButtonEvent(): void {
    this.closeDialog();
  }

  override updateView(options: RelayoutOptions = {}): void {
    const look = this.currentSettings;
    this.setSize(look.box);
    this.picture.setFrame(look.picture);
    this.put(this.picture, look.pictureAt);
    this.text.setString(t(look.textKey));
    this.put(UIHelper.shrinkToFit(this.text, look.textWidth), look.text);
    const buttons = [
      [this.yesButton, look.yes],
      [this.noButton, look.no],
    ] as const;
    for (const [button, place] of buttons) {
      this.put(button.setSize(look.buttonSize).setWidth(look.buttonWidth), place);
    }
    super.updateView(options);
  }
}
