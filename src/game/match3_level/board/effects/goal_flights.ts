/**
 * Whatever counts towards a goal flies from the board to the goal's picture in the display, which counts it when it
 * arrives: some pieces as a picture, all others as a stream of sparks. All flights of one kind to one goal take the
 * same time, wherever they start.
 */
import {
  type Action,
  chase,
  moveTo,
  type Point,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
} from '../../../../engine';
import type { ParticleSetName } from '../../../assets/particles';
import { positions } from '../../../layout/positions';
import { type Decorator, decorators, group, is, pieceTypes, wrapperTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import type { Goal } from '../../model/objects/goal';
import { Tile } from '../../model/objects/tile';
import type { Wrapper } from '../../model/objects/wrapper';
import { pause } from '../clock';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { motions } from './motions';
import { fly, runExplodeActions } from './sparks';

/** Which of the piece's attributes the goal counts. */
export type GoalMode = 'type' | 'modifier' | 'decorator';

export function runGoalElementAnimation(
  view: Match3ElementsLayer,
  element: Element,
  goal: Goal,
  mode: GoalMode = 'type',
): void {
  const picture = mode === 'decorator' ? decoratorPicture(element, goal) : piecePicture(element);
  const start = view.positionForElement(element);
  const color = is(element.type, group.color) ? element.type : undefined;
  void countOnLanding(
    view,
    goal,
    picture ? flyPicture(view, picture, start, goal) : flyStream(view, 'goal_projectile', start, goal, color),
  );
}

/** The display is told that a flight is on its way, and counts what it carries when it lands. */
export async function countOnLanding(
  { infoLayer }: Match3ElementsLayer,
  goal: Goal,
  flight: Promise<void>,
): Promise<void> {
  infoLayer.awaitStepFor(goal);
  await flight;
  infoLayer.completeStepFor(goal);
}

/** A cover that has been hit, or a tile that has lost a layer. */
export function runGoalWrapperOrTileAnimation(
  view: Match3ElementsLayer,
  object: Wrapper | Tile,
  goal: Goal,
): void {
  const start = view.positionForElement(object);
  void countOnLanding(view, goal, flyStream(view, 'crystal_projectile', start, goal, streamColor(object)));
}

function streamColor(object: Wrapper | Tile): string | undefined {
  if (object instanceof Tile || object.type === wrapperTypes.suitcase) return 'brown';
  return object.type === wrapperTypes.dirt ? 'cyan' : undefined;
}

// ---- pictures

function decoratorPicture(element: Element, goal: Goal): Sprite {
  const sprite = new Sprite(element.decoratorSpriteName(goal.type as Decorator));
  if (goal.type === decorators.paint_can) {
    const vane = new Sprite('windvane.png');
    vane.position = positions.match3WindvanePosition();
    sprite.addChild(vane);
  }
  return sprite;
}

/** Only these fly as pictures. */
const flyingPieces: readonly number[] = [
  pieceTypes.gift,
  pieceTypes.icecream,
  pieceTypes.gold,
  pieceTypes.compass,
];

function piecePicture(element: Element): Sprite | undefined {
  const type = element.type || element.oldType;
  if (!flyingPieces.includes(type)) return undefined;
  if (type === pieceTypes.gold || type === pieceTypes.compass) {
    return new Sprite(`goals/${type === pieceTypes.gold ? 'gold' : 'compass'}.png`);
  }
  return new Sprite(element.type ? element.spriteName() : element.oldSpriteName());
}

async function flyPicture(
  view: Match3ElementsLayer,
  picture: Sprite,
  start: Point,
  goal: Goal,
): Promise<void> {
  const way = wayToGoal(view, goal, timing.goalElementDuration);
  if (!way) return;
  const { swell, flight } = motions.goalPicture;
  picture.cascadeOpacity = true;
  picture.position = start;
  view.animationLayer.addChild(picture);
  picture.run(
    sequence(
      together(
        scaleTo(swell.duration, swell.scale).ease(swell.easing),
        moveTo(swell.duration, start.x, start.y - swell.sink).ease(swell.easing),
      ),
      together(way.ease(flight), scaleTo(way.duration, 1)),
      removeSelf(),
    ),
  );
  await pause(view, swell.duration + way.duration);
}

/** Ends on the goal's picture, wherever the display is by then: the window may be rotated. */
export function wayToGoal(
  view: Match3ElementsLayer,
  goal: Goal,
  secondsPerPixel: number,
): Action | undefined {
  const find = () => {
    const icon = view.infoLayer.getGoalIconByType(goal.type);
    return icon && view.fromScreen(icon.toScreen({ x: icon.width / 2, y: icon.height / 2 }));
  };
  const place = find();
  return place && chase(Math.hypot(place.x, place.y) * secondsPerPixel, () => find() ?? place);
}

// ---- sparks

async function flyStream(
  view: Match3ElementsLayer,
  name: ParticleSetName,
  start: Point,
  goal: Goal,
  color: string | number | undefined,
): Promise<void> {
  const way = wayToGoal(view, goal, timing.goalProjectileDuration);
  if (!way) return;
  const particles = view.getParticleSet(name, start);
  runExplodeActions(particles, color);
  fly(particles, way);
  await pause(view, way.duration);
}
