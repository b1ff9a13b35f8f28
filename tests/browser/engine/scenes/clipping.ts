import {
  ClipNode,
  ColorLayer,
  DrawNode,
  moveBy,
  type Node,
  rect,
  Scene,
  Sprite,
} from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/**
 * Clipped white squares: by a shape, around a shape, by a picture with a transparent half, around that picture, by a
 * shape that moves up and by a picture that moves to the right.
 */
export default function clipping(): Scene {
  paintPicture('half', 100, 100, (context) => fill(context, '#000', 0, 0, 50, 100));
  const scene = new Scene();
  const add = (x: number, stencil: Node, inverted: boolean, y = 200) => {
    const clip = new ClipNode(stencil, inverted);
    clip.setPosition(x, y);
    clip.addChild(new ColorLayer(0xffffff, 255, 100, 100));
    scene.addChild(clip);
  };
  const shape = () => {
    const node = new DrawNode();
    node.rect(rect(0, 0, 100, 50), 0);
    return node;
  };
  const picture = () => {
    const node = new Sprite('half');
    node.setPosition(50, 50);
    return node;
  };
  scene.addChild(new ColorLayer(0x0000ff));
  add(50, shape(), false);
  add(200, shape(), true);
  add(350, picture(), false);
  add(500, picture(), true);
  const movingShape = shape();
  movingShape.run(moveBy(1, 0, 100));
  add(650, movingShape, false);
  const movingPicture = picture();
  movingPicture.run(moveBy(1, 100, 0));
  add(50, movingPicture, false, 350);
  return scene;
}
