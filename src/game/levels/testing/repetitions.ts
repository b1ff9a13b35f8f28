/** What comes twice on the journey, by level. */
import type { LevelId } from '../../match3_level/model/record';
import type { LevelPage } from '../page';
import { findTwins } from './likeness';

/** Of all levels, in their order. */
export function repetitions(levels: ReadonlyMap<LevelId, LevelPage>): Map<LevelId, string[]> {
  const found = new Map<LevelId, string[]>();
  const note = (id: LevelId, text: string) => found.set(id, [...(found.get(id) ?? []), text]);
  for (const [id, twin] of findTwins(levels))
    note(id, `its shape is ${twin.cells} cells away from ${twin.id}`);
  let before: [id: LevelId, goals: string] | undefined;
  for (const [id, page] of levels) {
    const goals = Object.keys(page.goals).sort().join(' ');
    if (before?.[1] === goals && typeof before[0] === typeof id)
      note(id, `has the goals of ${before[0]} just before it`);
    before = [id, goals];
  }
  return found;
}
