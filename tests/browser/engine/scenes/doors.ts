import { ColorLayer, dialogStack, type Node, type Point, Scene, view } from '../../../../src/engine';

/** A door in the upper right corner of the window opens a dialog that closes when pressed. */
export default function doors(): Scene {
  const scene = new Scene('doors');
  const button = (name: string, color: number, act: () => void): Node => {
    const node = new ColorLayer(color, 255, 100, 60);
    node.name = name;
    const isThere = (place: Point) => node.containsScreenPoint(place);
    node.onTouch({ began: isThere, isButtonAt: isThere, ended: act });
    return node;
  };
  const door = button('door', 0x00ff00, () => {
    const dialog = new ColorLayer(0x0000ff, 255, 300, 300);
    dialog.name = 'dialog';
    dialog.addChild(button('close', 0xff0000, () => dialog.removeFromParent()));
    scene.addChild(dialog);
    dialogStack.push(dialog);
  });
  const layOut = () => door.setPosition(view.width - 110, view.height - 70);
  view.onChange(layOut);
  layOut();
  scene.addChild(door);
  return scene;
}
