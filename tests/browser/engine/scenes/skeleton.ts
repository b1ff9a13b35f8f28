import { type Node, Scene, Skeleton, Sprite } from '../../../../src/engine';
import type { SkeletonData } from '../../../../src/engine/skeleton/format';
import { fill, paintPicture } from './paint';

/** An arm of two parts: red from the shoulder to the elbow, green from there to the hand. */
const arm: SkeletonData = {
  bounds: { x: 0, y: -20, width: 200, height: 40 },
  bones: [{ name: 'upper' }, { name: 'fore', parent: 'upper', x: 100 }],
  slots: [
    { name: 'fore', bone: 'fore', frame: 'fore', x: 50 },
    { name: 'upper', bone: 'upper', frame: 'upper', x: 50 },
  ],
  animations: {
    bend: {
      duration: 1,
      bones: {
        upper: {
          rotate: [
            [0, 0],
            [0.5, -90],
          ],
        },
        fore: {
          rotate: [
            [0, 0],
            [0.5, 90],
          ],
          scale: [
            [0, 1, 1, 'step'],
            [0.5, 1.5, 1],
          ],
        },
      },
    },
  },
};

/** At rest on the left, bent on the right, there with a blue square at the elbow. */
export default function skeleton(): Scene {
  paintPicture('upper', 100, 40, (context) => fill(context, '#f00', 0, 0, 100, 40));
  paintPicture('fore', 100, 40, (context) => fill(context, '#0f0', 0, 0, 100, 40));
  paintPicture('square', 20, 20, (context) => fill(context, '#00f', 0, 0, 20, 20));
  const scene = new Scene();
  const add = <T extends Node>(node: T, x: number, y: number): T => {
    node.setPosition(x, y);
    scene.addChild(node);
    return node;
  };
  add(new Skeleton(arm), 100, 300);
  const bent = add(new Skeleton(arm), 500, 300);
  bent.play('bend');
  bent.follow('fore', add(new Sprite('square'), 0, 0));
  return scene;
}
