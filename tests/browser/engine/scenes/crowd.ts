import {
  ClipNode,
  ColorLayer,
  DrawNode,
  director,
  frames,
  Node,
  RepeatedSprite,
  rect,
  Scene,
  Sprite,
  textures,
} from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/** A red and a green square. */
function paintSheet(): void {
  paintPicture('crowd.png', 64, 32, (context) => {
    fill(context, '#f00', 0, 0, 32, 32);
    fill(context, '#0f0', 32, 0, 32, 32);
  });
}

/**
 * 200 green sprites of one sheet in nested groups, a long row of a repeated one, one more that moves, a white layer behind a window that shows its
 * lower half, and a sprite in a baked group.
 */
export default function crowd(): Scene {
  paintSheet();
  frames.addSheet('crowd.json', {
    meta: { image: 'crowd.png' },
    frames: {
      red: { frame: { x: 0, y: 0, w: 32, h: 32 } },
      green: { frame: { x: 32, y: 0, w: 32, h: 32 } },
      narrow: { frame: { x: 40, y: 0, w: 8, h: 32 } },
    },
  });
  const scene = new Scene('crowd');
  const addSprite = (parent: Node, x: number, y: number): Sprite => {
    const sprite = new Sprite('green');
    sprite.setPosition(x, y);
    parent.addChild(sprite);
    return sprite;
  };
  for (let row = 0; row < 10; row++) {
    const group = new Node();
    group.setPosition(20, 300 + row * 30);
    group.rotation = row % 2;
    for (let i = 0; i < 20; i++) addSprite(group, i * 36, 0);
    scene.addChild(group, row % 3);
  }
  const hem = new RepeatedSprite('narrow', 780);
  hem.setPosition(400, 40);
  scene.addChild(hem, 2);
  const mover = new Node();
  mover.setPosition(50, 200);
  addSprite(mover, 0, 0);
  scene.addChild(mover, undefined, 'mover');

  const stencil = new DrawNode();
  stencil.rect(rect(0, 0, 100, 50), 0);
  const window = new ClipNode(stencil);
  window.name = 'window';
  window.setPosition(200, 150);
  window.addChild(new ColorLayer(0xffffff, 255, 100, 100));
  scene.addChild(window, 5);

  const baked = new Node();
  baked.name = 'baked';
  baked.setPosition(400, 150);
  baked.setContentSize(64, 64);
  addSprite(baked, 32, 32);
  baked.bake();
  scene.addChild(baked, 5);
  return scene;
}

const named = (name: string): Node => director.scene?.childByName(name) ?? new Node();

/** What tests do to the running scene. */
export const changes = {
  move: () => named('mover').setPosition(150, 200),
  moveBack: () => named('mover').setPosition(50, 200),
  emptyMover: () => named('mover').removeAllChildren(),
  fillMover: () => named('mover').addChild(new Sprite('green')),
  /** Adds and removes the window's contents a few times. */
  refillWindow(): void {
    for (let i = 0; i < 5; i++) named('window').addChild(new ColorLayer(0x0000ff, 255, 100, 100));
  },
  emptyWindow: () => named('window').removeAllChildren(),
  hideWindow(): void {
    named('window').visible = !named('window').visible;
  },
  bake: () => named('baked').bake(),
  unbake: () => named('baked').unbake(),
  forgetSheet: () => textures.forget('crowd.png'),
  loadSheet: paintSheet,
};
