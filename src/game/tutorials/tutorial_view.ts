/**
 * The view of a tutorial. The runner `Tutorial` decides which step is current; the layer it creates for each tutorial
 * (`TutorialLayer`) draws the step over the scene being played.
 */
import type { Node } from '../../engine';
import type { ScriptName } from '../data/tutorials/scripts';

/** The scene under a tutorial; `Match3Scene` is one. */
export interface TutorialStage extends Node {
  /** Darkens every cell except these, each written as "column_row". */
  addShading(cells: readonly string[]): void;
  removeShading(): void;
  /** Draws attention to the unfinished goals. */
  animateNotCompletedGoals(): void;
}

/** What the layer may know about the tutorial it shows; the runner passes itself. */
export interface RunningTutorial {
  readonly currentStep: ScriptName | null;
  /** Index of the step the player has to do; already the next one while a completed step still says "Excellent!". */
  readonly iteration: number | null;
  close(): void;
}

/** Made as `new TutorialLayer(stage, tutorial)`, placed at the origin of the board and added to the stage. */
export interface TutorialView extends Node {
  showStep(step: ScriptName, iteration: number): void;
  /** Called when the player has done the step; `done` continues. Never called for last words that ask for nothing. */
  afterStep(step: ScriptName, iteration: number, done: () => void): void;
  hideHighlights(): void;
  removeShading(): void;
  updateView(options?: { readonly orientationChanged?: boolean }): void;
}
