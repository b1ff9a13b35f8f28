/**
 * Checked by the compiler, never run: each line makes a mistake with a name in quotes, and must not compile. If one
 * of the tables loses its types, the type check fails here.
 */
import { events } from '../../engine';
import { DialogManager } from '../dialogs/dialog_manager';
import { t } from '../platform/i18n';
import { dialogs, scenes } from '../platform/registry';
import { initiateEvent } from '../transport/actions/game_events';
import { endpoints } from '../transport/server/endpoints';

export function mistakes(): void {
  // @ts-expect-error no such text
  t('common.yess');
  // @ts-expect-error a group of texts
  t('common.maintenance');

  // @ts-expect-error no such dialog
  dialogs.open('StartLevelDialogue', 5);
  // @ts-expect-error the level is missing
  dialogs.open('StartLevelDialog');
  // @ts-expect-error the level is missing
  DialogManager.addToQueue('StartLevelDialog');
  // @ts-expect-error never queued
  DialogManager.addToQueue('QuitGameDialog');
  // @ts-expect-error no such option
  scenes.run('EpisodeScene', { openInbocks: true });

  // @ts-expect-error no such event
  events.raise('money_updatet');
  // @ts-expect-error the target is missing
  events.raise('purchase_failed');
  // @ts-expect-error a name, not a number
  events.on('booster_used', (booster: number) => booster);

  // @ts-expect-error no such game action
  initiateEvent('buy_live');
  // @ts-expect-error a response to another request
  endpoints.loadAppRequests((end) => 'answer' in end && end.answer.highscores);
}
