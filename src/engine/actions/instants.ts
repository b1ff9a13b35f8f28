// Actions without a length. Each happens once, in the very step in which its moment comes.
import type { Node } from '../node';
import { Action, type Motion, type Run } from './action';

class InstantAction extends Action {
  readonly duration = 0;

  constructor(private readonly happen: (node: Node) => void) {
    super();
  }

  begin({ node }: Run): Motion {
    // Bent time may pass the same moment twice.
    let happened = false;
    return {
      at: () => {
        if (happened) return;
        happened = true;
        this.happen(node);
      },
    };
  }
}

export const call = (fn: () => void): Action => new InstantAction(() => fn());
export const place = (x: number, y: number): Action => new InstantAction((node) => node.setPosition(x, y));
export const removeSelf = (): Action => new InstantAction((node) => node.removeFromParent());
export const show = (): Action =>
  new InstantAction((node) => {
    node.visible = true;
  });
export const hide = (): Action =>
  new InstantAction((node) => {
    node.visible = false;
  });
