/** Loads a picture from a URL, usually a friend's portrait, and puts it over the owner's placeholder. */
import { type Node, type Point, type Size, Sprite } from '../../../engine';
import { loadImage } from '../../transport/server/links';

type Pair = readonly [number, number];

export interface UrlSpriteOptions {
  readonly target?: Node;
  /** The picture is stretched to exactly this. */
  readonly size?: Readonly<Size> | Pair;
  /** In the target's space. */
  readonly position?: Readonly<Point> | Pair;
}

const isPair = (value: object): value is Pair => Array.isArray(value);

export class UrlSpriteLoader {
  constructor(url: string | undefined, options: UrlSpriteOptions = {}) {
    void loadImage(url, UrlSpriteLoader.show, options);
  }

  private static show(picture: string, { target, size, position }: UrlSpriteOptions): void {
    const sprite = new Sprite(picture);
    if (size) {
      const [width, height] = isPair(size) ? size : [size.width, size.height];
      sprite.scaleX = width / sprite.width;
      sprite.scaleY = height / sprite.height;
    }
    if (position) sprite.setPosition(...(isPair(position) ? position : ([position.x, position.y] as const)));
    target?.addChild(sprite);
  }
}
