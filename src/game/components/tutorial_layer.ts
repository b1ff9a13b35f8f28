/** Shows a step of a tutorial: the guide with her words, a hand that makes the move, glowing lines round its cells. */
import { Layer } from '../../engine';
import type { ScriptName } from '../data/tutorials/scripts';
import type { RunningTutorial, TutorialStage, TutorialView } from '../tutorials/tutorial_view';

export class TutorialLayer extends Layer implements TutorialView {
  constructor(
    readonly stage: TutorialStage,
    readonly tutorial: RunningTutorial,
  ) {
    super();
  }

  showStep(_step: ScriptName, _iteration: number): void {}

  afterStep(_step: ScriptName, _iteration: number, done: () => void): void {
    done();
  }

  hideHighlights(): void {}

  removeShading(): void {
    this.stage.removeShading();
  }

  updateView(_options: { readonly orientationChanged?: boolean } = {}): void {}
}
