// Small pictures made on the spot, so that the engine's scenes need no art.
import { textures } from '../../../../src/engine';

/** Adds a picture drawn by `paint` under the path. */
export function paintPicture(
  path: string,
  width: number,
  height: number,
  paint: (context: CanvasRenderingContext2D) => void,
): void {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  paint(context);
  textures.add(path, canvas);
}

export function fill(
  context: CanvasRenderingContext2D,
  color: string,
  ...box: [number, number, number, number]
) {
  context.fillStyle = color;
  context.fillRect(...box);
}
