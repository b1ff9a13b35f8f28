/** Asks whether to leave the game; the phone's build alone can be left. */
import { Sprite } from '../../../engine';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label } from '../../components/label';
import type { Pair } from '../../data/layout/table';
import { t } from '../../lib/i18n';
import { native } from '../../lib/native_bridge';
import type { DialogSizeName } from '../../lib/positions';
import type { RelayoutOptions } from '../../lib/relayout';
import { UIHelper } from '../../lib/ui_helper';
import { Dialog, type Looks } from '../dialog';

/** Places are counted from the middle of the box. */
interface Look {
  readonly box: DialogSizeName;
  readonly girl: Pair;
  readonly textKey: string;
  readonly text: Pair;
  readonly textWidth: number;
  readonly yes: Pair;
  readonly no: Pair;
  readonly buttonSize: ButtonSize;
  readonly buttonWidth: number;
}

const looks: Looks<Look> = {
  normal: {
    box: 'small',
    girl: [-381, -18],
    textKey: 'quit_game.text',
    text: [99, 72],
    textWidth: 600,
    yes: [-41, -98],
    no: [239, -98],
    buttonSize: Button.sizes.medium,
    buttonWidth: 240,
  },
  vertical: {
    box: 'short',
    girl: [0, 130],
    textKey: 'quit_game.text_vertical',
    text: [0, -150],
    textWidth: 750,
    yes: [-170, -300],
    no: [170, -300],
    buttonSize: Button.sizes.big,
    buttonWidth: 300,
  },
};

export class QuitGameDialog extends Dialog<Look> {
  private readonly girl = new Sprite('sad_girl.png');
  private readonly text = new Label('', Label.sizes.medium, Label.colors.dark);
  private readonly yesButton = new Button(t('common.yes')).setName('yes');
  private readonly noButton = new Button(t('common.no')).setName('no').setColor(Button.colors.red);

  constructor() {
    super();
    this.createMainBox(this.currentSettings.box);
    this.addCaption(t('quit_game.title'));
    this.addCloseButton();
    this.yesButton.addClickEventListener(() => this.closeDialog(() => native.exit()));
    this.noButton.addClickEventListener(() => this.closeDialog());
    this.updateView();
    this.displayDialog();
  }

  protected override get settings(): Looks<Look> {
    return looks;
  }

  override updateView(options: RelayoutOptions = {}): void {
    const look = this.currentSettings;
    this.setSize(look.box);
    this.put(this.girl, look.girl);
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
