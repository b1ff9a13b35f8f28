/**
 * The tutorial of the first levels. `Tutorial` runs the steps of a level's script: it says which pieces the player
 * may use, is notified of what the player does, and continues if that was what the step asked for. Anything else ends
 * it, and so does a board on which the step can't be done any more, so that nobody ever gets stuck in one.
 *
 * There is one runner for the entire game, and at most one tutorial. The pictures belong to the `TutorialLayer`.
 */
import {
  type CellName,
  type ScriptName,
  TutorialSettings,
  type TutorialStep,
} from '../data/tutorials/scripts';
import { positions } from '../layout/positions';
import type { IngameBooster } from '../match3_level/model/constants';
import type { Level } from '../match3_level/model/level';
import type { LevelId } from '../models/ids';
import { findCurrentPlayer } from '../models/player/current_player';
import { TutorialLayer } from './tutorial_layer';
import type { RunningTutorial, TutorialStage, TutorialView } from './tutorial_view';

/** What the player can do, with the data reported for it. */
interface PlayerActions {
  /** A touch that the level has accepted and handled. */
  click: undefined;
  /** The two swapped cells or the one that a booster hit. */
  match3_swap: readonly string[];
  select_booster: IngameBooster;
  start_bonus_level: undefined;
  start_5_level: undefined;
}

interface Cell {
  readonly column: number;
  readonly row: number;
}

export const cellName = ({ column, row }: Cell): CellName => `${column}_${row}`;

type MakeLayer = (stage: TutorialStage, tutorial: RunningTutorial) => TutorialView;

class TutorialRunner implements RunningTutorial {
  currentStep: ScriptName | null = null;
  iteration: number | null = null;
  tutorialLayer: TutorialView | null = null;
  /** Tests replace it by their own. */
  makeLayer: MakeLayer = (stage, tutorial) => new TutorialLayer(stage, tutorial);

  showMatch3Tutorial(levelId: LevelId | undefined, stage: TutorialStage): void {
    this.initialize();
    const script = TutorialSettings.match3[String(levelId)];
    if (script) this.start(script, stage);
  }

  showMapTutorial(name: string, stage: TutorialStage): void {
    this.initialize();
    const script = TutorialSettings.map[name];
    if (script) this.start(script, stage);
  }

  private initialize(): void {
    this.currentStep = null;
    this.iteration = null;
    this.tutorialLayer = null;
  }

  private start(script: ScriptName, stage: TutorialStage): void {
    if (this.isLearned(script)) return;
    this.currentStep = script;
    this.iteration = 0;
    const layer = this.makeLayer(stage, this);
    this.tutorialLayer = layer;
    layer.position = this.isMatch3Tutorial()
      ? positions.match3ElementsLayerPosition()
      : positions.screenBottom();
    stage.addChild(layer, 0);
    layer.showStep(script, 0);
  }

  isLearned(script: ScriptName): boolean {
    const learned = findCurrentPlayer()?.tutorial;
    return Boolean(learned) && ((learned as Record<string, number>)[script] ?? 0) > 0;
  }

  isMatch3Tutorial(): boolean {
    return Object.values(TutorialSettings.match3).includes(this.currentStep ?? undefined);
  }

  isMapTutorial(): boolean {
    return Object.values(TutorialSettings.map).includes(this.currentStep ?? undefined);
  }

  /** The step that the player has to do. */
  private get step(): TutorialStep | undefined {
    if (this.currentStep === null || this.iteration === null) return undefined;
    return TutorialSettings[this.currentStep][this.iteration];
  }

  private isLastStep(): boolean {
    return this.currentStep !== null && this.iteration === TutorialSettings[this.currentStep].length - 1;
  }

  isBlocking(): boolean {
    return this.step?.blocking === true;
  }

  /** Whether the step stops the player from using the cell. */
  isBlocked(cell: Cell): boolean {
    const { step } = this;
    return step?.blocking === true && !step.coords?.includes(cellName(cell));
  }

  /**
   * Called when the step has been done. The next one is active from now on, even while the layer still praises; after
   * the last one the player is free.
   */
  private learn(): void {
    const { currentStep: script, iteration, tutorialLayer: layer } = this;
    if (script === null || iteration === null) return;
    const isLast = this.isLastStep();
    // Last words that ask for nothing end on their own.
    if (isLast && this.step?.withoutResponse) return;
    this.iteration = iteration + 1;
    layer?.afterStep(script, iteration, () => {
      if (isLast) this.close();
      else layer.showStep(script, iteration + 1);
    });
  }

  close(): void {
    const { tutorialLayer: layer } = this;
    this.initialize();
    layer?.removeShading();
    layer?.removeFromParent();
  }

  /** The player is making a move: the hand and the glowing lines disappear, the words stay. */
  hideHighlights(): void {
    this.tutorialLayer?.hideHighlights();
  }

  processPlayerAction<Name extends keyof PlayerActions>(name: Name, data?: PlayerActions[Name]): void;
  processPlayerAction(name: keyof PlayerActions, data?: PlayerActions[keyof PlayerActions]): void {
    const { step, currentStep } = this;
    if (!step) return;
    if (name === 'start_bonus_level' && currentStep === 'first_bonus_level') this.learn();
    if (name === 'start_5_level' && currentStep === 'after_first_bonus_level') this.learn();
    if (!this.isMatch3Tutorial()) return;
    if (name === 'match3_swap') {
      if (isAskedFor(step, data as readonly string[])) this.learn();
      else this.close();
    } else if (name === 'select_booster' && data === step.booster) this.learn();
    else if (name === 'click' && step.withoutResponse && this.isLastStep()) this.close();
  }

  /**
   * Called when the board is waiting for the player. A step that can't be done there (a random cascade has moved the
   * pieces, or the booster is locked) ends the tutorial.
   */
  checkBoard(level: Pick<Level, 'possibleSwaps' | 'isBoosterAvailable'>): void {
    const { step } = this;
    if (step?.blocking && !canBeDone(step, level)) this.close();
  }
}

function canBeDone(step: TutorialStep, level: Pick<Level, 'possibleSwaps' | 'isBoosterAvailable'>): boolean {
  const { booster, coords } = step;
  if (booster && booster !== 'advertising') {
    return level.isBoosterAvailable(booster) && Boolean(findCurrentPlayer()?.isBoosterUnlocked(booster));
  }
  return coords?.length !== 2 || level.possibleSwaps.some((pair) => isAskedFor(step, pair.map(cellName)));
}

/** Whether a move over these cells completes the step, in either order. */
function isAskedFor(step: TutorialStep, cells: readonly string[]): boolean {
  if (step.booster) return false;
  if (!step.coords) return true;
  const asked = step.coords.join();
  return asked === cells.join() || asked === cells.toReversed().join();
}

export const Tutorial = new TutorialRunner();
