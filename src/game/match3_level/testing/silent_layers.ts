// The layers of a level without pictures: whole levels are played on them in tests, from touches to reports. They
// remember what they were told, and each board animation takes as long as a test wants.

import { Layer, type Node, Node as PlainNode, type Point } from '../../../engine';
import { positions } from '../../layout/positions';
import type { BoostersLayer, ElementsLayer, InfoLayer, LevelLayers, TilesLayer } from '../level_layers';
import type { Level } from '../model/level';
import { silentDisplay, silentView } from '../turn/silent_view';

/** What the layers were told, in order; the turn's and the controller's calls by their names. */
export type Told = string[];

/** Gives every operation of a silent record to a node, and writes each call down. */
function speaking<Silent extends object>(node: Node, silent: Silent, told: Told): Node & Silent {
  for (const [name, member] of Object.entries(silent)) {
    const value =
      typeof member === 'function'
        ? (...args: unknown[]) => {
            told.push(name);
            return Reflect.apply(member, silent, args) as unknown;
          }
        : member;
    Object.defineProperty(node, name, { value, writable: true });
  }
  return node as Node & Silent;
}

const nothing = (): void => {};

export function silentLayers(told: Told = []): LevelLayers {
  const board = new Layer();
  const tileSize = positions.match3TileSize();
  const elementsLayer: ElementsLayer = speaking(
    board,
    {
      ...silentView,
      setLevel: nothing,
      addSprites: nothing,
      animateStartupBoosters: () => Promise.resolve(),
      positionForCoords: (x: number, y: number): [number, number] => [
        Math.floor((x - board.x) / tileSize + 0.5),
        Math.floor((y - board.y) / tileSize + 0.5),
      ],
      coordsForPosition: (column: number, row: number): Point => ({
        x: board.x + column * tileSize,
        y: board.y + row * tileSize,
      }),
      bossPosition: () => null,
      runHintAnimation: nothing,
      addShading: nothing,
      removeShading: nothing,
      animateProgressStar: nothing,
    },
    told,
  );
  const goals = new PlainNode();
  const infoLayer: InfoLayer = speaking(
    new PlainNode(),
    {
      ...silentDisplay,
      goals,
      setLevel(level: Level) {
        for (const { type } of level.goals) {
          for (const part of ['icon', 'label']) goals.addChild(new PlainNode(), 0, `goal_${type}_${part}`);
        }
      },
      getGoalIconByType: (type: number) => goals.childByName(`goal_${type}_icon`),
      getGoalLabelByType: (type: number) => goals.childByName(`goal_${type}_label`),
      startGoalsAnimation: nothing,
      animateNotCompletedGoals: nothing,
      awaitStepFor: nothing,
      completeStepFor: nothing,
      updateView: nothing,
    },
    told,
  );
  infoLayer.addChild(goals);
  const tilesLayer: TilesLayer = speaking(new PlainNode(), { setLevel: nothing, addSprites: nothing }, told);
  const match3BoostersLayer: BoostersLayer = speaking(
    new PlainNode(),
    {
      boostersMenu: new PlainNode(),
      setLevel: nothing,
      animateAdvertisingBooster: nothing,
      showBoosterHint: nothing,
      updateView: nothing,
    },
    told,
  );
  return { tilesLayer, infoLayer, elementsLayer, match3BoostersLayer };
}
