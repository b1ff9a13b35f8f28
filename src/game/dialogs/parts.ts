/**
 * How a dialog's settings describe its parts. Each part has an entry under its name with its place, and with whatever
 * else depends on the orientation: another picture, larger letters, a wider button. `Dialog.put` applies it when the
 * dialog opens and again at every relayout.
 *
 *     const settings = {
 *       normal: { box: 'small', cat: { at: [-260, 0], frame: 'cat.png' }, buy: from.bottom(160, 120) },
 *       vertical: { box: 'short', cat: 'hidden', buy: { at: from.bottom(0, 150), size: Button.sizes.big } },
 *     } as const satisfies Looks;
 */
import { backOut, moveBy, type Node, PictureButton, type Point, Sprite } from '../../engine';
import { Button, type ButtonSize } from '../components/buttons/button';
import { Label, type LabelSize } from '../components/label';
import type { Pair } from '../data/layout/table';
import { type Place, pointOn } from '../layout/places';
import { type DialogSizeName, positions } from '../layout/positions';
import type { Sized } from '../layout/screen_layout';
import { type TextKey, t } from '../platform/i18n';

export type BoxSize = DialogSizeName | Pair;

export interface PartLook {
  readonly at: Place;
  readonly scale?: number;
  /** For a picture. */
  readonly frame?: string;
  /** For a text; a button's own font size follows its size. */
  readonly fontSize?: LabelSize;
  readonly text?: TextKey;
  /** The maximum width of a text with something next to it. Otherwise it can use the entire box. */
  readonly room?: number;
  /** For a button. */
  readonly size?: ButtonSize;
  readonly width?: number;
  readonly minWidth?: number;
}

export type Part = Place | PartLook | 'hidden';

/** What a dialog looks like in one orientation. */
export interface Look {
  readonly box?: BoxSize;
  /** The part of the box's width not available to the title. */
  readonly captionMargin?: number;
  readonly [name: string]: Part | string | number | boolean | undefined;
}

/** `mobile`, with the same entries as `normal`, is for landscape on platforms that have the phone's view. */
export interface Looks<Each = Look> {
  readonly normal: Each;
  readonly vertical: Each;
  readonly mobile?: Each;
}

const isPlace = (part: Exclude<Part, 'hidden'>): part is Place =>
  typeof part === 'function' || Array.isArray(part);

/** The margin of texts and buttons at the sides of the box. */
const margin = 55;

/** How wide a node at this position on the box may be. A full-screen box reaches under a phone's camera. */
function roomAt({ width }: Sized, x: number, anchorX: number): number {
  const isFullScreen = width >= positions.screenSize().width;
  const left = isFullScreen ? positions.screenTopLeft().x : 0;
  const right = isFullScreen ? positions.screenTopRight().x : width;
  return Math.min((x - left - margin) / anchorX, (right - margin - x) / (1 - anchorX));
}

/** Defaults for what a look omits, even if the previous look specified it. */
const plain = {
  scale: 1,
  fontSize: Label.sizes.medium,
  size: Button.sizes.medium,
  width: 0,
  minWidth: 0,
} as const satisfies Partial<PartLook>;

function dress(node: Node, { scale, frame, fontSize, text, size, width, minWidth }: PartLook): void {
  if (scale !== undefined) node.scale = scale;
  if (frame !== undefined && (node instanceof Sprite || node instanceof PictureButton)) node.setFrame(frame);
  const options = { size, fontSize, width, minWidth };
  if (node instanceof Button && Object.values(options).some((option) => option !== undefined)) {
    node.setOptions(options);
  }
  if (!(node instanceof Label)) return;
  if (fontSize !== undefined) node.setSize(fontSize);
  if (text !== undefined) node.setString(t(text));
}

/** A node with its place in a dialog. */
export class PlacedPart {
  private point: Point | undefined;
  private wasHidden = false;
  private lastLook: Partial<PartLook> = {};

  constructor(
    readonly node: Node,
    private readonly holder: Node,
    private readonly look: () => Part,
    /** Creates the node's contents, if a look isn't enough to describe them. */
    private readonly draw?: () => Node | undefined,
  ) {}

  /** With `seconds` the node glides to its new place, otherwise it moves immediately. */
  layOut(box: Node | undefined, seconds = 0): void {
    const { node, holder } = this;
    const part = this.look();
    const isHidden = part === 'hidden';
    // Otherwise its visibility is up to the dialog.
    if (isHidden || this.wasHidden) node.visible = !isHidden;
    this.wasHidden = isHidden;
    if (isHidden) return;

    const look: PartLook = isPlace(part) ? { at: part } : part;
    const place = pointOn(holder, look.at);
    const content = this.draw ? this.redraw(this.draw) : node;
    const changed = Object.entries(plain).filter(([name]) => name in this.lastLook);
    dress(content, { ...Object.fromEntries(changed), ...look });
    this.lastLook = look;
    const room = look.room ?? (holder === box ? roomAt(holder, place.x, content.anchorX) : 0);
    if (room > 0 && (content instanceof Label || content instanceof Button)) content.setMaxWidth(room);
    const { point } = this;
    this.point = place;
    if (!point) node.position = place;
    else this.shift(place.x - point.x, place.y - point.y, seconds);
  }

  /** Moves by the difference, so that a moving node arrives at its new place. */
  private shift(x: number, y: number, seconds: number): void {
    const { node } = this;
    if (seconds > 0) node.run(moveBy(seconds, x, y).ease(backOut()));
    else node.setPosition(node.x + x, node.y + y);
  }

  /** If there is nothing to draw, the node is left empty. */
  private redraw(draw: () => Node | undefined): Node {
    const { node } = this;
    node.removeAllChildren();
    const content = draw();
    if (!content) return node;
    node.addChild(content, content.z, content.name || node.name);
    return content;
  }
}
