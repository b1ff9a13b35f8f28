import { PictureNode } from '../drawing/picture_node';
import type { Node } from '../node';
import { textures } from './textures';

/** The files of the pictures that this node and everything below it show, as far as they have yet to load. */
export function picturesToCome(node: Node): string[] {
  if (!node.visible) return [];
  const file = node instanceof PictureNode ? node.pictureFile : undefined;
  const own = file !== undefined && textures.isExpected(file) ? [file] : [];
  return [...new Set([...own, ...node.children.flatMap(picturesToCome)])];
}
