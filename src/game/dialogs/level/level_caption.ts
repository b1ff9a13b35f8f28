/** What a level is called on the plates of its dialogs. */
import type { LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { t } from '../../platform/i18n';

export function levelCaption(id: LevelId | undefined): string {
  if (LevelLogic.isBonusLevel(id)) return t('match3.bonus_level');
  const level = typeof id === 'string' ? LevelLogic.eventLevelNumber(id) : (id ?? '');
  return t('match3.level', { level });
}
