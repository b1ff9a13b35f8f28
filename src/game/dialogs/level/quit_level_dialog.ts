/** Asks whether to give up the current level. "Yes!" loses it; otherwise it continues where it was. */
import { events } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import type { Level } from '../../match3_level/model/level';
import { LevelLogic } from '../../models/level_logic';
import { services } from '../../platform/services/services';
import { QuestionDialog } from '../question_dialog';

export class QuitLevelDialog extends QuestionDialog {
  constructor(level?: Pick<Level, 'id'>) {
    const id = level?.id;
    super('quit_level', LevelLogic.isHardLevel(id));
    if (id !== undefined) services.analytics.logScreen(`/level/${id}/play/quit`);
    this.displayDialog();
  }

  override yesButtonEvent(): void {
    this.closeDialog(() => events.raise(GameEvents.levelFailed, true));
  }
}
