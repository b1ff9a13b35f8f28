/** Asks whether to leave the game; the phone's build alone can be left. */
import { native } from '../../platform/native_bridge';
import { QuestionDialog } from '../question_dialog';

export class QuitGameDialog extends QuestionDialog {
  constructor() {
    super('quit_game');
    this.displayDialog();
  }

  override yesButtonEvent(): void {
    this.closeDialog(() => native.exit());
  }
}
