import { afterEach, beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { director } from '../../../../engine';
import { audioManager } from '../../../assets/audio_manager';
import { Chain } from '../../model/matches/chain';
import type { Element } from '../../model/objects/element';
import { board } from '../../model/testing/picture_level';
import { boardFaults } from '../testing/board_faults';
import { BoardStage } from '../testing/board_stage';
import { type ChainBoardName, chainBoards } from '../testing/chain_boards';

let stage: BoardStage;
let playSound: MockInstance<typeof audioManager.playSound>;
beforeEach(() => {
  playSound = vi.spyOn(audioManager, 'playSound').mockReturnValue(undefined);
});
afterEach(() => {
  stage.close();
  playSound.mockRestore();
});

const names = Object.keys(chainBoards) as ChainBoardName[];
/** ms; by then, effects that nobody waits for have finished */
const leftovers = 2000;

const timesPlayed = (sound: string) => playSound.mock.calls.filter(([key]) => key === sound).length;

/** Plays a board's move to the end of its first step, and no further. */
async function firstStep(name: ChainBoardName, prepare = (_pieces: readonly Element[]) => {}) {
  const level = chainBoards[name].level();
  stage = new BoardStage(level);
  const { view } = stage;
  const animate = view.animateMatchedElements.bind(view);
  let step: { readonly chains: readonly Chain[]; readonly end: Promise<void> } | undefined;
  view.animateMatchedElements = (chains) => {
    prepare(chains.flatMap(({ elements }) => elements));
    step = { chains, end: animate(chains) };
    return new Promise(() => {});
  };
  void chainBoards[name].play(stage.turn, level);
  while (!step) await stage.time.play(10);
  return { chains: step.chains, seconds: await stage.until(step.end, 10) };
}

// ---- every kind

test.each(names)('%s plays to its end, and the board shows what the rules hold', async (name) => {
  const { level, play } = chainBoards[name];
  const drawn = level();
  stage = new BoardStage(drawn);
  await stage.until(play(stage.turn, drawn), 60);
  await stage.time.play(leftovers);
  expect(stage.complaints).toEqual([]);
  expect(boardFaults(stage.view)).toEqual([]);
  expect(stage.view.animationLayer.children).toEqual([]);
  expect(stage.view.starLayer.children).toEqual([]);
});

test('the boards set off every kind of chain', async () => {
  const seen = new Set<string | undefined>();
  for (const { level, play } of Object.values(chainBoards)) {
    const drawn = level();
    stage = new BoardStage(drawn);
    const { view } = stage;
    const { animateMatchedElements, animateFoundItems } = view;
    view.animateMatchedElements = (chains) => {
      for (const chain of chains) seen.add(chain.typeName());
      return animateMatchedElements.call(view, chains);
    };
    view.animateFoundItems = (chain) => {
      seen.add(chain.typeName());
      animateFoundItems.call(view, chain);
    };
    await stage.until(play(stage.turn, drawn), 60);
    stage.close();
  }
  expect(Object.keys(Chain.types).filter((name) => !seen.has(name))).toEqual([]);
});

test.each(names.filter((name) => name !== 'bonus'))(
  '%s ends also when pictures are missing',
  async (name) => {
    const { seconds } = await firstStep(name, (pieces) => {
      for (const piece of pieces) {
        piece.sprite?.removeFromParent();
        piece.setSprite(null);
      }
    });
    expect(seconds).toBeLessThan(5);
    await stage.time.play(leftovers);
    expect(stage.complaints).toEqual([]);
  },
);

test.each(names)('%s leaves nothing behind when the scene is left in the middle of it', async (name) => {
  const { level, play } = chainBoards[name];
  const drawn = level();
  stage = new BoardStage(drawn);
  void play(stage.turn, drawn);
  await stage.time.play(450);
  director.run(undefined);
  await stage.time.play(leftovers);
  expect(stage.complaints).toEqual([]);
  expect(stage.view.children.flatMap(({ children }) => children)).toEqual([]);
});

test('rotating the window in the middle of a step holds nothing up', async () => {
  const drawn = chainBoards.twoCrystals.level();
  stage = new BoardStage(drawn);
  const end = chainBoards.twoCrystals.play(stage.turn, drawn);
  await stage.time.play(400);
  stage.view.stopAllActions();
  stage.view.setPosition(85, 380);
  await stage.until(end, 30);
  await stage.time.play(leftovers);
  expect(boardFaults(stage.view)).toEqual([]);
});

// ---- times

/** Seconds of the first step. Each wait ends with a frame, which adds a few frames. */
test.each<[ChainBoardName, number]>([
  ['horizontal', 0.25],
  ['runOfFour', 0.6],
  ['runOfFive', 0.7 * (4 / 3)],
  ['row', 0.09 + 0.25],
  ['wheel', 0.25],
  ['boss', 0.09 + 0.7],
  // The ray to the upper left corner flies longest; then the pieces go.
  ['color', Math.hypot(4, 4) * 0.114 + 0.25],
])('the first step of %s takes %f s', async (name, expected) => {
  const { seconds } = await firstStep(name);
  expect(seconds).toBeGreaterThan(expected - 0.01);
  expect(seconds).toBeLessThan(expected + 0.08);
});

/** `count` runs of three, none next to one of its colour. */
function runs(count: number): string {
  const lines = ['r r r g g g b b b', 'g g g b b b r r r', 'b b b r r r g g g', 'r r r g g g b b b'];
  const triples = lines.flatMap((line) => line.match(/\S \S \S/g) ?? []);
  const shown = triples.map((triple, index) => (index < count ? triple : '. . .'));
  return [0, 3, 6, 9].map((start) => shown.slice(start, start + 3).join(' ')).join('\n');
}

test.each([
  [5, 4 * 0.09],
  [10, 9 * 0.05],
])('the last of %i chains starts after %f s', async (count, start) => {
  const level = board(runs(count));
  stage = new BoardStage(level);
  const chains = level.processMatches();
  expect(chains).toHaveLength(count);
  const seconds = await stage.until(stage.view.animateMatchedElements(chains));
  expect(seconds).toBeCloseTo(start + 0.25, 1);
});

test('whatever follows a crystal in a step waits for it', async () => {
  const { chains } = await firstStep('crystalAndRow');
  expect(chains[0]?.typeName()).toBe('specialCrystal');
  const rays = playSound.mock.calls.findIndex(([key]) => key === 'crystal_particles_explode');
  const blasts = playSound.mock.calls.findIndex(([key]) => key === 'arrow_blast');
  expect(rays).toBeGreaterThan(0);
  expect(blasts).toBeGreaterThan(rays);
});

// ---- goals and sounds

test('flights to one goal land together, wherever they start', async () => {
  const level = chainBoards.color.level();
  stage = new BoardStage(level);
  const end = chainBoards.color.play(stage.turn, level);
  const landed = new Set<number>();
  const watch = director.onStep(() => landed.add(stage.display.countedGoals.length));
  await stage.until(end);
  watch();
  // The crystal first, then all reds.
  expect([...landed]).toEqual([0, 1, 1 + stage.display.countedGoals.filter(({ type }) => type === 9).length]);
});

test('found items land on their goal, even if the display has moved meanwhile', async () => {
  const level = chainBoards.largeHiddenItem.level();
  stage = new BoardStage(level);
  const { view, time } = stage;
  void chainBoards.largeHiddenItem.play(stage.turn, level);
  while (view.animationLayer.children.length === 0) await time.play(16);
  const items = view.animationLayer.children;
  await time.play(700);
  view.infoLayer.setPosition(500, 1000);
  while (view.animationLayer.children.length > 0) await time.play(16);
  const icon = view.infoLayer.getGoalIconByType(51);
  const goal = icon && view.fromScreen(icon.toScreen({ x: icon.width / 2, y: icon.height / 2 }));
  expect(items.map(({ position }) => position)).toEqual([goal, goal]);
});

test('an obstacle that counts towards a goal is counted with each layer it loses', async () => {
  const { chains } = await firstStep('spideys');
  await stage.time.play(leftovers);
  const ground = stage.level.goals.find(({ type }) => type === 56);
  expect(chains[0]?.goals).toContain(ground);
  expect(stage.display.countedGoals).toContain(ground);
});

test('crossed arrows sound once, for both their chains', async () => {
  await firstStep('crossedArrows');
  expect([timesPlayed('arrow_blast_cross'), timesPlayed('arrow_blast')]).toEqual([1, 0]);
});

test('the sound of a match rises up to the fifth step', async () => {
  const level = board('r r r');
  stage = new BoardStage(level);
  const chains = level.processMatches();
  for (const step of [1, 5, 7]) {
    level.matchNumber = step;
    void stage.view.animateMatchedElements(chains);
  }
  expect(playSound.mock.calls.map(([key]) => key)).toEqual(['match_1', 'match_5', 'match_5']);
});
