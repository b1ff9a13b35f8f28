/** Asks whether to leave the game; the phone's build alone can be left. */
import { Button } from '../../components/buttons/button';
import { t } from '../../platform/i18n';
import { native } from '../../platform/native_bridge';
import type { Looks } from '../dialog';
import { QuestionDialog, type QuestionLook } from '../question_dialog';

const looks: Looks<QuestionLook> = {
  normal: {
    box: 'small',
    picture: 'sad_girl.png',
    pictureAt: [-381, -18],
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
    picture: 'sad_girl.png',
    pictureAt: [0, 130],
    textKey: 'quit_game.text_vertical',
    text: [0, -150],
    textWidth: 750,
    yes: [-170, -300],
    no: [170, -300],
    buttonSize: Button.sizes.big,
    buttonWidth: 300,
  },
};

export class QuitGameDialog extends QuestionDialog {
  constructor() {
    super();
    this.show(t('quit_game.title'));
  }

  protected override get settings(): Looks<QuestionLook> {
    return looks;
  }

  override yesButtonEvent(): void {
    this.closeDialog(() => native.exit());
  }
}
