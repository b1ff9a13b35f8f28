/** The bar of boosters beside the board. It says what the player chooses; the controller does the rest. */
import { Layer, Menu } from '../../../engine';
import type { BoostersLayer, LevelController, ViewOptions } from '../level_layers';
import type { Level } from '../model/level';

export class Match3BoostersLayer extends Layer implements BoostersLayer {
  readonly boostersMenu = new Menu();
  level: Level | undefined;

  constructor(readonly controller: LevelController) {
    super();
    this.addChild(this.boostersMenu);
  }

  setLevel(level: Level): void {
    this.level = level;
  }

  /** Offers a hammer for a film, when there is one to be seen. */
  animateAdvertisingBooster(): void {}
  showBoosterHint(): void {}
  updateBooster(_name: string): void {}
  updateView(_options: ViewOptions = {}): void {}
}
