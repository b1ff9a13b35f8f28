// The board view hangs its nodes on the objects that they show, so that either finds the other. The model only
// keeps them, and asks one thing: whether a ribbon or a mouse is still to be seen on a piece. What the nodes
// are is the view's own business. It says so once, in a file of its own, and every slot is typed from then on:
//
//     declare module '../model/objects/view_nodes' {
//       interface ViewNodes {
//         element: PieceSprite;
//         bossBasket: BossBasket;
//       }
//     }

import type { Decorator } from '../codes';

/** As much of a node as the model knows. Every node of the engine is one. */
export interface ShownNode {
  readonly name: string;
  childByName(name: string): ShownNode | undefined;
}

/** The view's kinds of node by slot; a slot that it doesn't name holds just any node. */
// biome-ignore lint/suspicious/noEmptyInterface: the view fills it in
export interface ViewNodes {}

type Slot =
  | 'element'
  | 'blockingDecorator'
  | 'alarmClock'
  | 'alarmClockMovesLabel'
  | 'windvane'
  | 'wheelSector'
  | 'bossPlaid'
  | 'bossBasket'
  | 'tile'
  | 'backing'
  | 'wrapper'
  | 'wall'
  | 'hiddenItem'
  | 'portal';

export type ViewNode<Name extends Slot> = Name extends keyof ViewNodes ? ViewNodes[Name] : ShownNode;

const decoratorPrefix = 'decorator_';

/** The name under which the view adds a decorator's node to the node of its piece. */
export function decoratorNodeName(code: Decorator): string {
  return `${decoratorPrefix}${code}`;
}

/** The decorator that a node of such a name shows. */
export function shownDecorator(node: ShownNode): Decorator {
  return Number(node.name.slice(decoratorPrefix.length)) as Decorator;
}
