/** The end of a level sent by an editor page for testing: shows its statistics and offers to play again. */
import { hostPage } from '../../platform/host_page';
import { Integration } from '../../platform/integration';
import { dialogs, scenes } from '../../platform/registry';
import type { Level } from '../model/level';
import type { LevelRecord } from '../model/record';

export function endLevelUnderTest(level: Level): void {
  if (Integration.isNative) {
    dialogs.open(level.isCompleted() ? 'LevelSuccessDialog' : 'LevelFailedDialog', level);
    return;
  }
  level.sendStatistics();
  if (window.confirm('Сыграть еще раз?')) {
    scenes.run('Match3Scene', { data: hostPage().levelAttributes as LevelRecord | undefined });
  } else window.close();
}
