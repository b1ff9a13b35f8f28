/** The camera's view: in landscape a viewfinder with its marks, in portrait the back of a phone. */
import { DrawNode, Node, Sprite } from '../../../engine';
import { positions } from '../../layout/positions';

const shade = { color: 0x14000a, opacity: 150 } as const;
const paleShade = { color: 0x0a0a0a, opacity: 100 } as const;
const innerMarkScale = 0.6;

export function createPhotoLens(): Node {
  const lens = positions.isVerticalOrientation() ? createVerticalPhotoLens() : createHorizontalPhotoLens();
  lens.setAnchor(0.5, 0.5);
  return lens;
}

/** A transparent window with marks at its corners, and smaller ones halfway to its middle. */
function createHorizontalPhotoLens(): Node {
  const lens = new Node();
  lens.contentSize = positions.screenSize();
  const { width, height } = lens;
  const opening = positions.takePhotoLensViewportSize();
  const [side, above] = [(width - opening.width) / 2, (height - opening.height) / 2];
  const frame = new DrawNode();
  for (const x of [0, width - side]) frame.rect({ x, y: 0, width: side, height }, shade.color, shade.opacity);
  for (const y of [0, height - above]) {
    frame.rect({ x: side, y, width: opening.width, height: above }, shade.color, shade.opacity);
  }
  lens.addChild(frame);
  const thickness = positions.takePhotoLensAngleThickness();
  addMarks(lens, opening.width / 2 + thickness, opening.height / 2 + thickness, 1);
  addMarks(lens, opening.width / 4, opening.height / 4, innerMarkScale);
  return lens;
}

/** The original is for the upper left. */
function addMarks(lens: Node, x: number, y: number, scale: number): void {
  for (const side of [-1, 1]) {
    for (const end of [-1, 1]) {
      const mark = new Sprite('photo_lens_angle.png');
      mark.setAnchor(0, 1);
      mark.scaleX = -side * scale;
      mark.scaleY = end * scale;
      mark.setPosition(lens.width / 2 + side * x, lens.height / 2 + end * y);
      lens.addChild(mark);
    }
  }
}

function createVerticalPhotoLens(): Node {
  const lens = new Node();
  lens.contentSize = positions.screenSize();
  const { width, height } = lens;
  const dimness = new DrawNode();
  dimness.rect({ x: 0, y: 0, width, height }, paleShade.color, paleShade.opacity);
  lens.addChild(dimness);
  const edge = new Sprite('photo_lens_vertical.png');
  edge.setAnchor(0.5, 0);
  edge.setPosition(width / 2, 0);
  lens.addChild(edge);
  return lens;
}
