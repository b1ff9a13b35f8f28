/** Asks whether to leave the game; only used by the phone's build. */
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
