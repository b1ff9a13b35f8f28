import { ColorLayer, DrawNode, fadeIn, Node, rect, Scene, Sprite } from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/** Additive and normal sprites on a half green background, one with its parent's opacity; a shape that fades in. */
export default function glow(): Scene {
  paintPicture('spot', 100, 100, (context) => fill(context, '#800000', 0, 0, 100, 100));
  const scene = new Scene();
  scene.addChild(new ColorLayer(0x008800));
  const add = (x: number, blend: 'normal' | 'add', parent: Node = scene) => {
    const spot = new Sprite('spot');
    spot.blend = blend;
    spot.setPosition(x, 300);
    parent.addChild(spot);
    return spot;
  };
  add(100, 'normal');
  add(250, 'add');
  add(400, 'add');
  add(400, 'add');
  const dim = new Node();
  dim.cascadeOpacity = true;
  dim.opacity = 128;
  scene.addChild(dim);
  add(550, 'normal', dim);
  const plain = new Node();
  plain.opacity = 0;
  scene.addChild(plain);
  add(700, 'normal', plain);
  const shape = new DrawNode();
  shape.rect(rect(0, 500, 100, 100), 0x0000ff);
  shape.opacity = 0;
  shape.run(fadeIn(0.1));
  scene.addChild(shape);
  return scene;
}
