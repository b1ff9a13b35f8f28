/** Whether the levels of a place differ from each other: in what they ask for, and in how long they take. */
import { type GoalName, isColor, type LevelPage } from '../../src/game/levels/page';
import type { LevelId } from '../../src/game/match3_level/model/record';

type Levels = readonly (readonly [id: LevelId, page: LevelPage])[];

/** How many of the 20 levels should have no colour among their goals. */
const fewestWithout = 8;
const mostWithout = 12;
const longestRunOfColors = 3;
const longestRunOfLength = 2;

const asksForColor = ({ goals }: LevelPage) => (Object.keys(goals) as GoalName[]).some(isColor);
const lengthOf = ({ moves }: LevelPage) => (moves < 18 ? 'quick' : moves < 25 ? 'normal' : 'long');

/** What is wrong with the regular levels of a place, taken together. */
export function monotony(levels: Levels): string[] {
  const without = levels.filter(([, page]) => !asksForColor(page)).length;
  const share = `${without} of ${levels.length} levels have no colour among their goals`;
  return [
    ...(without < fewestWithout || without > mostWithout ? [share] : []),
    ...runs(levels, (page) => (asksForColor(page) ? 'all ask for a colour' : undefined), longestRunOfColors),
    ...runs(levels, (page) => `are all ${lengthOf(page)}`, longestRunOfLength),
  ];
}

/** Levels in a row that have something in common, more of them than is good. */
function runs(levels: Levels, common: (page: LevelPage) => string | undefined, longest: number): string[] {
  const found: string[] = [];
  let start = 0;
  for (let end = 1; end <= levels.length; end++) {
    const name = common(levels[start][1]);
    if (end < levels.length && common(levels[end][1]) === name) continue;
    if (name && end - start > longest) found.push(`${levels[start][0]} to ${levels[end - 1][0]} ${name}`);
    start = end;
  }
  return found;
}
