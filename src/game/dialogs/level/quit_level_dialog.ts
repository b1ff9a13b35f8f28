/** Asks whether to give up the level in play. "Yes!" loses it; after anything else it goes on where it was. */
import { events } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { GameEvents } from '../../events/game_events';
import type { Level } from '../../match3_level/model/level';
import { LevelLogic } from '../../models/level_logic';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import type { Looks } from '../dialog';
import { QuestionDialog, type QuestionLook } from '../question_dialog';

const looks: Looks<QuestionLook> = {
  normal: {
    box: 'small',
    picture: 'broken_heart.png',
    pictureAt: [-242, -13],
    textKey: 'quit_level.text',
    text: [158, 57],
    textWidth: 540,
    yes: [18, -78],
    no: [268, -78],
    buttonSize: Button.sizes.medium,
    buttonWidth: 240,
  },
  vertical: {
    box: 'short',
    picture: 'broken_heart_vertical.png',
    pictureAt: [0, 160],
    textKey: 'quit_level.text_vertical',
    text: [0, -100],
    textWidth: 750,
    yes: [-170, -280],
    no: [170, -280],
    buttonSize: Button.sizes.big,
    buttonWidth: 300,
  },
};

export class QuitLevelDialog extends QuestionDialog {
  constructor(level?: Pick<Level, 'id'>) {
    const id = level?.id;
    super({ isHard: LevelLogic.isHardLevel(id) });
    if (id !== undefined) services.analytics.logScreen(`/level/${id}/play/quit`);
    this.show(t('quit_level.title'));
  }

  protected override get settings(): Looks<QuestionLook> {
    return looks;
  }

  override yesButtonEvent(): void {
    this.closeDialog(() => events.raise(GameEvents.levelFailed, true));
  }
}
