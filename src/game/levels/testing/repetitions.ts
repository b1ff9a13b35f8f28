/** What comes twice on the journey, by level. */
import type { LevelId } from '../../match3_level/model/record';
import type { LevelPage } from '../page';
import { shapeOf } from './faults';

/** Of all levels, in their order. */
export function repetitions(levels: ReadonlyMap<LevelId, LevelPage>): Map<LevelId, string[]> {
  const found = new Map<LevelId, string[]>();
  const shapes = new Map<string, LevelId>();
  let before: [id: LevelId, goals: string] | undefined;
  for (const [id, page] of levels) {
    const texts: string[] = [];
    const shape = shapeOf(page);
    const goals = Object.keys(page.goals).sort().join(' ');
    const twin = shapes.get(shape);
    if (twin !== undefined) texts.push(`has the board shape of ${twin}`);
    if (before?.[1] === goals && typeof before[0] === typeof id)
      texts.push(`has the goals of ${before[0]} just before it`);
    shapes.set(shape, twin ?? id);
    before = [id, goals];
    if (texts.length > 0) found.set(id, texts);
  }
  return found;
}
