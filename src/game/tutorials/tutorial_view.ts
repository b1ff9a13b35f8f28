/**
 * Who shows a tutorial. The runner `Tutorial` decides which step is current; the layer that it makes for each
 * tutorial (`TutorialLayer`) draws the step over the scene that is played on.
 */
import type { Node } from '../../engine';
import type { ScriptName } from '../data/tutorials/scripts';

/** The scene under a tutorial; `Match3Scene` is one. */
export interface TutorialStage extends Node {
  /** Darkens every cell but these, each written as "column_row". */
  addShading(cells: readonly string[]): void;
  removeShading(): void;
  /** Points at the goals that are still open. */
  animateNotCompletedGoals(): void;
}

/** What the layer may know of the tutorial that it shows; the runner gives itself. */
export interface RunningTutorial {
  readonly currentStep: ScriptName | null;
  /** Index of the step that the player has to do; already one further while a done step still says "Excellent!". */
  readonly iteration: number | null;
  close(): void;
}

/** Made as `new TutorialLayer(stage, tutorial)`, placed at the origin of the board and added to the stage. */
export interface TutorialView extends Node {
  showStep(step: ScriptName, iteration: number): void;
  /** The player has done the step; `done` goes on. Never called for last words that ask for nothing. */
  afterStep(step: ScriptName, iteration: number, done: () => void): void;
  hideHighlights(): void;
  removeShading(): void;
  updateView(options?: { readonly orientationChanged?: boolean }): void;
}
