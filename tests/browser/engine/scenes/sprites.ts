import {
  DrawNode,
  frames,
  GradientLayer,
  greyFrame,
  Node,
  point,
  RepeatedSprite,
  rect,
  Scene,
  Sprite,
} from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/** Frames of one sheet, shown in every possible way; the frame is 40 by 80, red below, with a blue left edge. */
export default function sprites(): Scene {
  paintPicture('sheet.png', 256, 128, (context) => {
    const paint = () => {
      fill(context, '#fff', 0, 0, 40, 40);
      fill(context, '#f00', 0, 40, 40, 40);
      fill(context, '#00f', 0, 0, 10, 80);
    };
    paint();
    // The same rotated clockwise, as sheets store long frames.
    context.setTransform(0, 1, -1, 0, 180, 0);
    paint();
    context.setTransform(1, 0, 0, 1, 200, 0);
    fill(context, '#0f0', 0, 0, 20, 20);
  });
  frames.addSheet('sheet.json', {
    meta: { image: 'sheet.png' },
    frames: {
      upright: { frame: { x: 0, y: 0, w: 40, h: 80 } },
      turned: { frame: { x: 100, y: 0, w: 40, h: 80 }, rotated: true },
      trimmed: {
        frame: { x: 200, y: 0, w: 20, h: 20 },
        spriteSourceSize: { x: 60, y: 10, w: 20, h: 20 },
        sourceSize: { w: 80, h: 80 },
      },
      overhanging: {
        frame: { x: 200, y: 0, w: 20, h: 20 },
        spriteSourceSize: { x: -15, y: 0, w: 20, h: 20 },
        sourceSize: { w: 10, h: 20 },
      },
    },
  });
  const scene = new Scene();
  const add = <T extends Node>(node: T, x: number, y: number): T => {
    node.setPosition(x, y);
    scene.addChild(node);
    return node;
  };
  add(new Sprite('upright'), 100, 500);
  add(new Sprite(greyFrame('overhanging')), 740, 350);
  add(new Sprite('turned'), 200, 500);
  add(new Sprite('trimmed'), 300, 500);
  add(new Sprite('upright'), 400, 500).flipX = true;
  add(new Sprite('upright'), 500, 500).flipY = true;
  add(new Sprite('upright'), 600, 500).rotation = 90;
  add(new Sprite('upright'), 700, 500).setTextureRect(rect(0, 0, 40, 20));
  add(new RepeatedSprite('upright', 100), 100, 350);
  add(new Sprite('nobody has it'), 200, 350);

  const group = add(new Node(), 300, 310);
  group.setContentSize(80, 80);
  const inner = new Sprite('upright');
  inner.setPosition(20, 40);
  group.addChild(inner);
  group.bake();
  group.rotation = 0;
  group.x = 400;

  const lines = add(new DrawNode(), 0, 200);
  lines.line(point(50, 0), point(150, 0), 10, 0xff0000);
  lines.dot(point(200, 0), 10, 0x00ff00);
  lines.cubicBezier(point(250, 0), point(250, 60), point(350, 60), point(350, 0), 10, 0x0000ff);
  lines.polygon([point(400, 0), point(440, 0), point(400, 40)], 0xffff00);

  const shade = add(new GradientLayer(0xff0000, 0x0000ff), 600, 50);
  shade.setContentSize(100, 200);
  return scene;
}
