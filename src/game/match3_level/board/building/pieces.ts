/** Creates the sprite of a piece with all its decorators. */
import { random, Sprite } from '../../../../engine';
import { AudioManager, audioManager } from '../../../assets/audio_manager';
import { SpineAnimation } from '../../../components/rewards/spine_animation';
import { positions } from '../../../layout/positions';
import { type Decorator, decorators, group, is, pieceTypes } from '../../model/codes';
import type { Element } from '../../model/objects/element';
import { decoratorNodeName } from '../../model/objects/view_nodes';
import { updateAlarmClockMovesLabel } from '../changes/alarm_clocks';
import { spideyName, startIdleAnimationFor } from '../idle/idle_animations';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { timing } from '../timing';
import { PieceSprite, zOrders } from '../view_nodes';

/** Above all other decorators. */
const jellyZ = 1;

/** The scale of a piece at rest. */
export function restingScale(element: Element): number {
  return element.jelly === decorators.jelly_2 ? timing.jellyElementScale : 1;
}

/** The sprite at its cell, not on a layer yet. */
export function createSpriteForElement(
  view: Match3ElementsLayer,
  element: Element,
  needIdleAnimation = true,
): PieceSprite {
  const sprite = new PieceSprite(element.spriteName());
  sprite.position = view.positionForElement(element);
  sprite.scale = restingScale(element);
  addDecoratorSpritesForElement(view, element, sprite);
  if (needIdleAnimation) startIdleAnimationFor(view, element, sprite);
  if (element.type === pieceTypes.compass) addHands(view, sprite);
  return sprite;
}

function addHands(view: Match3ElementsLayer, compass: PieceSprite): void {
  for (const name of ['compass_sector', 'compass_arrow']) {
    const hand = new Sprite(`${name}.png`);
    hand.setPosition(compass.width / 2, compass.height / 2);
    hand.rotation = view.level.compassDirection;
    compass.addChild(hand, 0, name);
  }
}

/** Replaces the piece's sprite with a new one. */
export function updateElement(view: Match3ElementsLayer, element: Element): void {
  if (element.sprite) removePieceSprite(element.sprite);
  putOnBoard(view, element, createSpriteForElement(view, element));
}

/** It stays hidden under a cover, unless the cover has no picture yet and is about to grow over it. */
export function putOnBoard(view: Match3ElementsLayer, element: Element, sprite: PieceSprite): void {
  element.setSprite(sprite);
  view.elementsLayer.addChild(sprite, zOrders.piece);
  if (!view.level.wrapperByPosition(element.column, element.row)?.sprite) return;
  sprite.visible = false;
  setDecoratorsVisibleFor(element, false);
}

/** A hatch takes its fountain with it. */
function removePieceSprite(sprite: PieceSprite): void {
  for (const particle of sprite.particles) particle.stopSystem();
  sprite.removeFromParent();
}

function addDecoratorSpritesForElement(
  view: Match3ElementsLayer,
  element: Element,
  sprite: PieceSprite,
): void {
  sprite.cascadeOpacity = true;
  element.blockingDecoratorSprite?.removeFromParent();
  element.setBlockingDecoratorSprite(null);
  for (const code of element.decorators) {
    const node = createDecorator(view, element, sprite, code);
    if (is(code, group.ribbon) && node instanceof Sprite) {
      element.setBlockingDecoratorSprite(node);
      view.elementsLayer.addChild(node, zOrders.above);
    } else sprite.addChild(node, is(code, group.jelly) ? jellyZ : 0);
  }
}

function createDecorator(
  view: Match3ElementsLayer,
  element: Element,
  sprite: PieceSprite,
  code: Decorator,
): Sprite | SpineAnimation {
  if (code === decorators.spidey) return createSpidey();
  const decorator = new Sprite(element.decoratorSpriteName(code));
  decorator.name = decoratorNodeName(code);
  if (is(code, group.ribbon)) decorator.position = sprite.position;
  else decorator.setPosition(sprite.width / 2, sprite.height / 2);
  if (code === decorators.jelly_2) decorator.scale = 1 / timing.jellyElementScale;
  if (code === decorators.alarm_clock) windUp(view, element, decorator);
  if (code === decorators.mouse && view.level.totalMoves > 0) {
    audioManager.playSound(AudioManager.sounds.mouseCreation);
  }
  return decorator;
}

/** It faces a random side. */
function createSpidey(): SpineAnimation {
  const spidey = SpineAnimation.create('spidey');
  spidey.name = spideyName;
  spidey.scaleX = random.pick([-1, 1]);
  spidey.position = positions.match3SpideyPosition();
  return spidey;
}

function windUp(view: Match3ElementsLayer, element: Element, clock: Sprite): void {
  clock.cascadeOpacity = true;
  clock.position = positions.match3AlarmClockPosition();
  const label = new Sprite();
  label.position = positions.match3AlarmClockLabelPosition(clock);
  clock.addChild(label);
  element.setAlarmClockSprite(clock);
  element.setAlarmClockMovesLabel(label);
  updateAlarmClockMovesLabel(element);
  view.alarmClockInField = true;
}

/** Includes decorators that aren't children of the piece's sprite. */
export function setDecoratorsVisibleFor(element: Element | null, isVisible = true): void {
  if (!element) return;
  for (const node of [element.blockingDecoratorSprite, element.alarmClockMovesLabel, element.windvane]) {
    if (node) node.visible = isVisible;
  }
}
