import { Scene, Text } from '../../../../src/engine';

/** A text that doesn't wait for its font. */
export default function letters(): Scene {
  const scene = new Scene('letters');
  const text = new Text('Play', { fontSize: 100 });
  text.setPosition(400, 300);
  scene.addChild(text);
  return scene;
}
