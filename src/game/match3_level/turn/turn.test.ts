import { expect, test, vi } from 'vitest';
import type { LevelRecord } from '../model/record';
import { board, type PictureLevel } from '../model/testing/board';
import type { BoardView } from './board_view';
import { silentDisplay, silentListener, silentView } from './silent_view';
import { Turn } from './turn';

/** A level with its turn, and the calls made to the view, in order. */
function play(picture: string, record: Partial<LevelRecord> = {}, seed = 1) {
  const level = board(picture, { goals: [[9, 1000, null]], ...record }, seed);
  const shown: string[] = [];
  const view = new Proxy(silentView, {
    get(target, name) {
      const member = target[name as keyof BoardView];
      if (typeof member !== 'function') return member;
      return (...args: unknown[]) => {
        shown.push(String(name));
        return Reflect.apply(member, target, args) as unknown;
      };
    },
  });
  const turn = new Turn(level, view);
  const times = (name: keyof BoardView) => shown.filter((other) => other === name).length;
  return { level, turn, shown, times };
}

const swap = (level: PictureLevel, from: readonly [number, number], to: readonly [number, number]) => [
  level.at(...from),
  level.at(...to),
];

const simple = `
  . . . . r . . . .
  . . r r b . . . .
  . . . . . . . . .
  . . . . . . . . .`;

test('a move: swap, run, refill, the obstacles, and the next move', async () => {
  const { level, turn, shown } = play(simple);
  await turn.start();
  shown.length = 0;
  expect(await turn.swap(swap(level, [4, 3], [4, 2]))).toBe('ready');
  expect(shown.filter((name) => name !== 'setHintAnimationEnable').slice(0, 4)).toEqual([
    'animateSwap',
    'animateWrappers',
    'animateMatchedElements',
    'animateFallingElements',
  ]);
  expect(level.moves).toBe(19);
  expect(level.progressData.moves).toMatchObject([{ type: 'move', number: 1 }]);
});

test('conveyors move once per move, when its cascade has settled; not after a booster and not on a won board', async () => {
  const conveyers = [{ '8_0': 66, '8_1': 66, '8_2': 66 }] as const;
  const move = play(simple, { conveyers });
  await move.turn.start();
  expect(move.times('animateConveyers')).toBe(0);
  await move.turn.swap(swap(move.level, [4, 3], [4, 2]));
  expect(move.times('animateConveyers')).toBe(1);
  await move.turn.useBooster({ booster: 'hammer', column: 4, row: 0 });
  expect(move.times('animateConveyers')).toBe(1);
  expect(move.level.moves).toBe(19);

  const last = play(simple, { conveyers, goals: [[9, 3, null]] });
  await last.turn.start();
  expect(await last.turn.swap(swap(last.level, [4, 3], [4, 2]))).toBe('completed');
  expect(last.times('animateConveyers')).toBe(0);
});

test("mice run at the end of a move; a cascade they set off doesn't end the move again", async () => {
  const { level, turn, times } = play(`
    . . . . r . . . .
    . . r r b . . . .
    . . . . . . . . .
    cm . . . . . . . M`);
  await turn.start();
  await turn.swap(swap(level, [4, 3], [4, 2]));
  expect([times('animateMice'), times('addSpritesForWrappers')]).toEqual([1, 1]);
  expect(level.at(0, 0).decorators).not.toContain(28);
  expect(level.moveData).toBeNull();
});

test('a board without a move is shuffled until there is one, and lost if that is impossible', async () => {
  const stuck = play(`
    r g b r c
    p y c r b`);
  expect(await stuck.turn.start()).toBe('ready');
  expect(stuck.times('animateShuffle')).toBe(1);
  expect(stuck.level.progressData.shuffles).toBe(1);

  const hopeless = play('r g b', { sources: [0, 0, 0, 0, 0, 0, 0, 0, 0] });
  expect(await hopeless.turn.start()).toBe('lost');
});

test('a lost board has the record of its last move', async () => {
  const { level, turn } = play(
    `
    r - -
    b r r`,
    { sources: [0, 0, 0, 0, 0, 0, 0, 0, 0] },
  );
  await turn.start();
  expect(await turn.swap(swap(level, [0, 1], [0, 0]))).toBe('lost');
  expect(level.progressData.moves).toMatchObject([{ type: 'move', chainsCount: 1 }]);
  expect(level.moveData).toBeNull();
});

test('23 leftover moves become two large stars and three small ones; then the special pieces fire', async () => {
  for (const skips of [false, true]) {
    const { level, turn, times } = play(simple, { goals: [[9, 3, null]], moves: 24 });
    await turn.start();
    await turn.swap(swap(level, [4, 3], [4, 2]));
    const left: number[] = [];
    const { prepareBonus } = level;
    level.prepareBonus = () => {
      const targets = prepareBonus.call(level);
      left.push(level.moves, targets.length);
      return targets;
    };
    if (skips) turn.skip();
    const { score } = level;
    await turn.finish();
    expect(left).toEqual([13, 1, 3, 1, 0, 3]);
    expect(level.getNotBlockedSpecials()).toEqual([]);
    expect(level.score).toBeGreaterThan(score);
    expect(times('animateBonusStars')).toBe(skips ? 0 : 3);
  }
});

test('the clocks fall silent once the finishing bonus is skipped', async () => {
  for (const skips of [false, true]) {
    const level = board(simple.replace('.', 'I4k'), { moves: 1, alarm_clock_moves: 9 });
    const alarmClocksTicked = vi.fn();
    const turn = new Turn(level, silentView, silentDisplay, { ...silentListener, alarmClocksTicked });
    level.setFinished();
    if (skips) turn.skip();
    await turn.finish();
    expect(alarmClocksTicked.mock.calls.length > 0).toBe(!skips);
  }
});

test('the finishing bonus ends even if new special pieces appear as fast as they fire', async () => {
  const { level, turn, times } = play(simple, { moves: 20, colors: { 4: 1, 6: 1, 9: 1 } });
  level.setFinished();
  await turn.finish();
  expect(times('animateFallingElements')).toBe(30);
  expect(level.getNotBlockedSpecials()).toEqual([]);
});
