import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, type Node, ParticleSystem, Scene, TestTime } from '../../engine';
import { availableLocales } from '../../locales/languages';
import { Label } from '../components/label';
import { TutorialSettings } from '../data/tutorials/scripts';
import { CustomEvents } from '../events/custom_events';
import { GameEvents } from '../events/game_events';
import { positions } from '../layout/positions';
import { loadTexts, setCurrentLocale } from '../platform/i18n';
import { TestGame } from '../testing/game';
import { Tutorial } from './tutorial';
import type { TutorialStage } from './tutorial_view';

let game: TestGame;
let time: TestTime;
/** The cells that are bright; nothing while no cell is dark. */
let bright: readonly string[] | undefined;

class Stage extends Scene implements TutorialStage {
  addShading(cells: readonly string[]): void {
    bright = cells;
  }
  removeShading(): void {
    bright = undefined;
  }
  animateNotCompletedGoals(): void {}
}

beforeEach(() => {
  game = new TestGame();
  time = new TestTime();
  positions.setScreenSize({ width: 1920, height: 1080 });
});
afterEach(() => {
  Tutorial.close();
  director.run(undefined);
  time.restore();
  game.close();
});

function start(levelId: number): void {
  const stage = new Stage();
  director.run(stage);
  Tutorial.showMatch3Tutorial(levelId, stage);
}

function allBelow(node: Node): Node[] {
  return node.children.flatMap((child) => [child, ...allBelow(child)]);
}

/** Her words, the cells of the glowing lines' middles, and whether the hand is visible. */
function shown() {
  const layer = Tutorial.tutorialLayer;
  if (!layer?.visible) return undefined;
  const nodes = allBelow(layer);
  const words = nodes.find((node) => node instanceof Label)?.getString();
  const lines = nodes.filter((node) => node instanceof ParticleSystem).map(({ x, y }) => [x / 114, y / 114]);
  return { words: words?.replace(/\s+/g, ' '), lines, hand: layer.children.at(-1)?.visible };
}

test("a step's cells glow until the player moves; the praise stays for a moment, then the next step appears", async () => {
  start(2);
  await time.play(500);
  expect(bright).toEqual(['4_6', '5_6', '4_7', '4_5', '4_4']);
  expect(shown()).toMatchObject({ words: expect.stringContaining('4 elements'), hand: true });
  expect(shown()?.lines).toHaveLength(8);
  expect(shown()?.lines[0]).toEqual([4, 3.5]);

  Tutorial.hideHighlights();
  Tutorial.processPlayerAction('match3_swap', ['5_6', '4_6']);
  expect([shown(), bright]).toEqual([{ words: 'Excellent!', lines: [], hand: false }, undefined]);
  await time.play(1000);
  expect(shown()?.words).toBe('Excellent!');
  await time.play(600);
  expect([shown()?.words, bright?.[0]]).toEqual([expect.stringContaining('with the lightning'), '0_3']);
});

test("praise overtaken by the next move doesn't bring back a step", async () => {
  start(2);
  await time.play(500);
  Tutorial.processPlayerAction('match3_swap', ['5_6', '4_6']);
  await time.play(800);
  Tutorial.processPlayerAction('match3_swap', ['4_3', '4_4']);
  await time.play(1000);
  expect([shown()?.words, bright]).toEqual(['Awesome!', undefined]);
  await time.play(1000);
  expect([shown()?.words, bright]).toEqual([expect.stringContaining('Continue'), undefined]);
});

test('the hand slides from the piece to its new place, again and again', async () => {
  start(1);
  const hand = Tutorial.tutorialLayer?.children.at(-1);
  const cell = () => [((hand?.x ?? 0) - 50) / 114, ((hand?.y ?? 0) + 44) / 114].map(Math.round);
  await time.play(1000);
  expect(cell()).toEqual([4, 5]);
  await time.play(900);
  expect([cell(), hand?.opacity]).toEqual([[4, 4], 255]);
  await time.play(3000);
  expect(cell()).toEqual([4, 5]);
});

test('rotating the screen keeps the step, with lines for the new layout', async () => {
  start(2);
  Tutorial.tutorialLayer?.showStep('match3_arrows', 2);
  await time.play(500);
  const before = shown();
  positions.setScreenSize({ width: 1080, height: 1920 });
  CustomEvents.trigger(GameEvents.screenOrientationChanged);
  expect(shown()).toMatchObject({ words: before?.words });
  expect(shown()?.lines).toHaveLength(4);
  expect(shown()?.lines).not.toEqual(before?.lines);
  expect(Tutorial.tutorialLayer?.position).toEqual(positions.match3ElementsLayerPosition());
});

test('last words disappear on their own', async () => {
  start(5);
  Tutorial.tutorialLayer?.showStep('match3_crystal', 2);
  await time.play(9000);
  expect(shown()?.words).toContain('Keep up');
  await time.play(1500);
  expect(Tutorial.tutorialLayer).toBeNull();
});

test("the guide's words are large in every language", async () => {
  for (const locale of availableLocales) {
    await loadTexts(locale);
    setCurrentLocale(locale);
    for (const levelId of [1, 2, 3, 4, 5, 7]) {
      start(levelId);
      const layer = Tutorial.tutorialLayer;
      const script = TutorialSettings.match3[levelId];
      if (!layer || !script) throw new Error(`Level ${levelId} has no tutorial`);
      for (const iteration of TutorialSettings[script].keys()) {
        layer.showStep(script, iteration);
        const words = allBelow(layer).find((node) => node instanceof Label);
        expect(words?.scale, `${locale}: ${words?.getString()}`).toBeGreaterThan(0.83);
      }
    }
  }
});
