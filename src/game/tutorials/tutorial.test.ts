import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, Node, Scene } from '../../engine';
import { positions } from '../layout/positions';
import { TestGame } from '../testing/game';
import { Tutorial } from './tutorial';
import type { TutorialStage, TutorialView } from './tutorial_view';

let game: TestGame;
/** What the layer shows; after a completed step it continues when the test says so. */
let shown: string | undefined;
let goOn: () => void;

class Stage extends Scene implements TutorialStage {
  addShading = () => {};
  removeShading = () => {};
  animateNotCompletedGoals = () => {};
}
let stage: Stage;
const { makeLayer } = Tutorial;

class Guide extends Node implements TutorialView {
  hideHighlights = () => {};
  removeShading = () => {};
  updateView = () => {};
  showStep(step: string, iteration: number): void {
    shown = `${step} ${iteration}`;
  }
  afterStep(_step: string, _iteration: number, done: () => void): void {
    shown = undefined;
    goOn = done;
  }
  override onExit(): void {
    super.onExit();
    shown = undefined;
  }
}

beforeEach(() => {
  game = new TestGame();
  positions.setScreenSize({ width: 1920, height: 1080 });
  Tutorial.makeLayer = () => new Guide();
  stage = new Stage();
  director.run(stage);
});
afterEach(() => {
  Tutorial.close();
  Tutorial.makeLayer = makeLayer;
  director.run(undefined);
  game.close();
});

const cell = (column: number, row: number) => ({ column, row });

test('levels have the script of their id, unless it has been completed', () => {
  for (const [id, script] of [
    [1, 'match3_basic 0'],
    [6, undefined],
    [7, 'match3_boost_hammer 0'],
    ['1_1', undefined],
    [undefined, undefined],
  ] as const) {
    Tutorial.close();
    Tutorial.showMatch3Tutorial(id, stage);
    expect(shown).toBe(script);
  }
  Tutorial.close();
  game.player.tutorial = { match3_basic: 1 };
  Tutorial.showMatch3Tutorial(1, stage);
  expect(shown).toBeUndefined();
});

test('a swap in either direction completes a step; the next one is active immediately, but shown after the praise', () => {
  Tutorial.showMatch3Tutorial(1, stage);
  expect([Tutorial.isBlocked(cell(4, 4)), Tutorial.isBlocked(cell(3, 4))]).toEqual([false, true]);
  Tutorial.processPlayerAction('match3_swap', ['4_5', '4_4']);
  expect(shown).toBeUndefined();
  expect([Tutorial.isBlocked(cell(4, 4)), Tutorial.isBlocked(cell(6, 3))]).toEqual([true, false]);
  goOn();
  expect(shown).toBe('match3_basic 1');
  Tutorial.processPlayerAction('match3_swap', ['6_3', '6_4']);
  goOn();
  Tutorial.processPlayerAction('match3_swap', ['2_3', '2_4']);
  // The last praise doesn't stop the player from continuing.
  expect([Tutorial.isBlocking(), Tutorial.isBlocked(cell(0, 0))]).toEqual([false, false]);
  Tutorial.processPlayerAction('match3_swap', ['0_0', '0_1']);
  expect(Tutorial.currentStep).toBe('match3_basic');
  goOn();
  expect([Tutorial.currentStep, stage.children]).toEqual([null, []]);
});

test('the hammer: nothing on the board until it is selected, then one cell; the last words disappear with a touch', () => {
  Tutorial.showMatch3Tutorial(7, stage);
  expect(Tutorial.isBlocked(cell(4, 4))).toBe(true);
  Tutorial.processPlayerAction('select_booster', 'balloon');
  Tutorial.processPlayerAction('click');
  expect(shown).toBe('match3_boost_hammer 0');
  Tutorial.processPlayerAction('select_booster', 'hammer');
  goOn();
  expect([Tutorial.isBlocked(cell(4, 4)), Tutorial.isBlocked(cell(4, 5))]).toEqual([false, true]);
  Tutorial.processPlayerAction('match3_swap', ['4_4']);
  goOn();
  Tutorial.processPlayerAction('match3_swap', ['0_0', '0_1']);
  expect(shown).toBe('match3_boost_hammer 2');
  Tutorial.processPlayerAction('click');
  expect(Tutorial.currentStep).toBeNull();
});

test('another move ends the tutorial, and so does a board on which the step is impossible', () => {
  Tutorial.showMatch3Tutorial(3, stage);
  Tutorial.processPlayerAction('match3_swap', ['4_5']);
  expect(Tutorial.currentStep).toBeNull();

  const look = (possibleSwaps: object[][]) =>
    Tutorial.checkBoard({ possibleSwaps: possibleSwaps as never, isBoosterAvailable: () => true });
  Tutorial.showMatch3Tutorial(3, stage);
  look([
    [cell(0, 0), cell(1, 0)],
    [cell(4, 5), cell(4, 6)],
  ]);
  expect(shown).toBe('match3_crossed_arrows 0');
  look([[cell(0, 0), cell(1, 0)]]);
  expect([Tutorial.currentStep, shown]).toEqual([null, undefined]);
});

test("the hammer is not requested if the player or the level doesn't have it", () => {
  const look = (hasHammer: boolean) =>
    Tutorial.checkBoard({ possibleSwaps: [], isBoosterAvailable: () => hasHammer });
  for (const [playerLevel, hasHammer, step] of [
    [7, true, 'match3_boost_hammer'],
    [7, false, null],
    [1, true, null],
  ] as const) {
    game.player.level = playerLevel;
    Tutorial.showMatch3Tutorial(7, stage);
    look(hasHammer);
    expect(Tutorial.currentStep).toBe(step);
    Tutorial.close();
  }
});
