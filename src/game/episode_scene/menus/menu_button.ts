/** What the buttons of the map's menus have in common. */
import {
  type Action,
  easeIn,
  easeOut,
  forever,
  Node,
  repeat,
  Sprite,
  scaleTo,
  sequence,
  wait,
} from '../../../engine';
import { createRays } from '../../components/rewards/rays';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';

/** Shown on the shop's button until the first purchase, which includes a present. */
export function addFirstPurchasePresent(button: Node): void {
  if (getCurrentPlayer().spentMoney) return;
  putOn(button, createRays(0.2), positions.topMenuSaleBonusIcon);
  putOn(button, new Sprite('present.png'), positions.topMenuSaleBonusIcon).scale = 0.5;
}

const beat: Action = sequence(scaleTo(0.2, 1.1).ease(easeOut(2)), scaleTo(0.1, 1).ease(easeIn(2)));
const pulse: Action = forever(sequence(repeat(5, sequence(beat, beat, wait(1.4))), wait(50)));

/** Makes a button pulse now and then. In a holder, so that it doesn't interfere with growing when pressed. */
export function pulsing(button: Node): Node {
  const holder = new Node();
  holder.setAnchor(0.5, 0.5);
  holder.setContentSize(button.width, button.height);
  putOn(holder, button, [0, 0]);
  holder.run(pulse);
  return holder;
}
