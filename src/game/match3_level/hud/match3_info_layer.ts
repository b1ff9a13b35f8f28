/**
 * The head-up display of a level: moves, score, three stars that fill with it, and a picture with a counter for each
 * goal.
 */
import { Layer, Node } from '../../../engine';
import type { InfoLayer, LevelController, ViewOptions } from '../level_layers';
import type { Level } from '../model/level';
import type { Chain } from '../model/matches/chain';
import type { Goal } from '../model/objects/goal';

export class Match3InfoLayer extends Layer implements InfoLayer {
  readonly goals = new Node();
  level: Level | undefined;

  constructor(readonly controller: LevelController) {
    super();
    this.addChild(this.goals);
  }

  setLevel(level: Level): void {
    this.level = level;
    for (const { type } of level.goals) {
      this.goals.addChild(new Node(), 0, `goal_${type}_icon`);
      this.goals.addChild(new Node(), 0, `goal_${type}_label`);
    }
  }

  getGoalIconByType(type: number): Node | undefined {
    return this.goals.childByName(`goal_${type}_icon`);
  }

  getGoalLabelByType(type: number): Node | undefined {
    return this.goals.childByName(`goal_${type}_label`);
  }

  updateMoves(): void {}
  updateScore(): void {}
  updateProgress(): void {}
  updateGoals(_chains: readonly Chain[]): void {}
  completeStepFor(_goal: Goal): void {}
  startGoalsAnimation(): void {}
  animateNotCompletedGoals(): void {}
  updateView(_options: ViewOptions = {}): void {}
}
