import { Scene, Sprite, textures } from '../../../../src/engine';
import { fill, paintPicture } from './paint';

/** Makes a green picture that is kept as its file. */
async function packPicture(): Promise<void> {
  paintPicture('packed.png', 100, 100, (context) => fill(context, '#0f0', 0, 0, 100, 100));
  const canvas = textures.picture('packed.png') as HTMLCanvasElement;
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (file) textures.add('packed.png', { width: 100, height: 100, file });
}

export default async function packed(): Promise<Scene> {
  if (!textures.has('packed.png')) await packPicture();
  const scene = new Scene('packed');
  const sprite = new Sprite('packed.png');
  sprite.setPosition(100, 100);
  scene.addChild(sprite);
  return scene;
}
