/**
 * The goods of a package in a row: a heap of coins, the boosters with their number, the duration of unlimited lives.
 * Boosters of the same kind overlap like a fan of cards.
 */
import { Node, Sprite } from '../../../../engine';
import { Label } from '../../../components/label';
import { putOn } from '../../../layout/places';
import { UIHelper } from '../../../layout/ui_helper';
import { characters } from '../../../platform/i18n';
import type { CreditPackage } from '../../../platform/services/shop';
import { livesTimeFormat } from '../../../platform/time';
import type { BlockLook } from './looks';

/** By the key of the package; others are identified by their boosters. */
const packageSprites: Readonly<Record<string, string | undefined>> = {
  v4_ads_off: 'tv.png',
  v4_coins_60: 'coins_1.png',
  v4_coins_350: 'coins_2.png',
  v4_coins_1000: 'coins_3.png',
  v4_coins_3000: 'coins_4.png',
};
const television = 'tv.png';
const boosterOrder = ['crossed_arrows', 'hammer', 'crystal', 'balloon'];

const gap = 10;
const livesScale = 0.45;
/** The total width of the ends of the plate with the time. */
const plateEnds = 44;
/** Pictures with something at the bottom or top are centred on their main part. */
const heavyMiddle = 0.45;

interface Part {
  readonly node: Node;
  readonly kind: 'picture' | 'fanned' | 'number';
}

function createPackageSprite(frame: string, scale: number): Sprite {
  const picture = new Sprite(frame);
  picture.name = 'sprite';
  if (frame === television) picture.setAnchor(0.5, heavyMiddle);
  else picture.scale = scale;
  return picture;
}

/** Named after its contents, for the flight after a purchase. */
function createBoosterSprite(name: string, scale: number): Sprite {
  const picture = new Sprite(`shop_boost_${name}.png`);
  picture.name = name;
  picture.scale = scale;
  return picture;
}

function createLivesSprite(duration: string): Sprite {
  const heart = new Sprite('lives_unlimited.png');
  heart.name = 'lives';
  heart.scale = livesScale;
  heart.setAnchor(0.5, heavyMiddle);
  const plate = putOn(heart, new Sprite('amount_bg.png'), [0, -34 / livesScale]);
  const text = putOn(plate, new Label(duration, Label.sizes.small), [0, 0]);
  // At the size of all small texts, although the plate is scaled down.
  UIHelper.shrinkToFit(text, plate.width - plateEnds, undefined, 1 / livesScale);
  return heart;
}

function partsOf({ key, boosters = {}, lives }: CreditPackage, look: BlockLook): Part[] {
  const frame = packageSprites[key];
  const [count = 1] = Object.values(boosters);
  const texts = count === 1 ? [] : [characters.multiply, count];
  const part = (kind: Part['kind'], node: Node): Part => ({ node, kind });
  return [
    ...(frame ? [part('picture', createPackageSprite(frame, look.pictureScale))] : []),
    ...boosterOrder
      .filter((name) => name in boosters)
      .map((name) => part(count === 1 ? 'picture' : 'fanned', createBoosterSprite(name, look.pictureScale))),
    ...texts.map((text) => part('number', new Label(text, Label.sizes.large))),
    ...(lives ? [part('picture', createLivesSprite(livesTimeFormat(lives)))] : []),
  ];
}

function gapBetween(left: Part, right: Part): number {
  if (left.kind === 'fanned' && right.kind === 'fanned') return -left.node.boundingBox().width / 2;
  return right.kind === 'number' ? 0 : gap;
}

/** A row centred on its origin. */
export function createFillment(product: CreditPackage, look: BlockLook): Node {
  const row = new Node();
  row.cascadeOpacity = true;
  let end = 0;
  let last: Part | undefined;
  for (const part of partsOf(product, look)) {
    const { width } = part.node.boundingBox();
    if (last) end += gapBetween(last, part);
    part.node.setPosition(end + width / 2, 0);
    row.addChild(part.node);
    end += width;
    last = part;
  }
  for (const node of row.children) node.x -= end / 2;
  return row;
}
