import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, setLog } from '../../../engine';
import type { BoardView } from './board_view';
import { silentView } from './silent_view';
import { watched } from './watched';

let logged: string[];
beforeEach(() => {
  logged = [];
  setLog((_level, parts) => logged.push(parts.map(String).join(' ')));
});
afterEach(() => setLog());

test('an animation that fails is reported, and the turn continues', async () => {
  const view = watched<BoardView>(
    {
      ...silentView,
      animateSwap: () => Promise.reject(new Error('no sprite')),
      animateWrappers: () => {
        throw new Error('no cover');
      },
    },
    () => true,
  );
  await view.animateSwap([]);
  view.animateWrappers([]);
  expect(logged).toEqual([
    expect.stringMatching(/animateSwap.*no sprite/),
    expect.stringMatching(/animateWrappers.*no cover/),
  ]);
});

test('an operation that does not end is reported once, while the board is on stage', () => {
  let isShown = true;
  const view = watched<BoardView>({ ...silentView, animateMice: () => new Promise(() => {}) }, () => isShown);
  void view.animateMice([]);
  for (let second = 0; second < 40; second++) director.step(1);
  expect(logged).toEqual([expect.stringContaining('animateMice')]);
  void view.animateMice([]);
  isShown = false;
  for (let second = 0; second < 40; second++) director.step(1);
  expect(logged).toHaveLength(1);
});
