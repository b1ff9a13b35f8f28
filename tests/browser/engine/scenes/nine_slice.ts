import { NineSlice, Scene } from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/** A frame with red corners, green edges and a blue middle, at three sizes. */
export default function nineSlice(): Scene {
  paintPicture('nine', 60, 60, (context) => {
    fill(context, '#f00', 0, 0, 60, 60);
    fill(context, '#0f0', 20, 0, 20, 60);
    fill(context, '#0f0', 0, 20, 60, 20);
    fill(context, '#00f', 20, 20, 20, 20);
  });
  const scene = new Scene();
  const add = (x: number, y: number, width: number, height: number) => {
    const node = new NineSlice('nine', 20);
    node.setContentSize(width, height);
    node.setPosition(x, y);
    scene.addChild(node);
  };
  add(200, 400, 300, 200);
  add(600, 400, 60, 300);
  add(400, 100, 20, 20);
  return scene;
}
