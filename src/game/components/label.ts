/**
 * The game's one text widget: every title, count, price and timer is a `Label`. It comes in seven sizes and two
 * colours, never wraps by itself, leaves out empty lines, and shows its digits in the script of the language.
 */
import { type Color, Node, Text, type TextAlign, type TextStyle } from '../../engine';
import { localizeNumbers } from '../lib/i18n';

const sizes = {
  tiny: 1,
  small: 2,
  medium: 3,
  medium_large: 4,
  large: 5,
  large_giant: 6,
  giant: 7,
} as const;
export type LabelSize = (typeof sizes)[keyof typeof sizes];

const colors = { light: 1, dark: 2 } as const;
export type LabelColor = (typeof colors)[keyof typeof colors];

/** Height of the letters and of a row, in design units. */
const measures: Readonly<Record<LabelSize, readonly [fontSize: number, lineHeight: number]>> = {
  1: [20, 20],
  2: [27, 32],
  3: [40, 47],
  4: [54, 60],
  5: [65, 77],
  6: [80, 90],
  7: [100, 110],
};

const white = 0xffffff;
const dark = 0x2b265e;

export interface LabelStroke {
  color: Color;
  width: number;
}

export class Label extends Node {
  static readonly sizes = sizes;
  static readonly colors = colors;
  static readonly lineHeights = Object.fromEntries(
    Object.entries(measures).map(([size, [, lineHeight]]) => [size, lineHeight]),
  ) as Readonly<Record<LabelSize, number>>;

  private text = '';
  private stroke: LabelStroke | undefined;

  constructor(
    text?: unknown,
    private size: LabelSize = sizes.medium,
    private labelColor: LabelColor = colors.light,
    private readonly alignment: TextAlign = 'center',
  ) {
    super();
    this.setAnchor(0.5, 0.5);
    this.cascadeOpacity = true;
    this.setString(text);
  }

  /** Takes any value; an absent one shows nothing. */
  setString(value: unknown): void {
    const text = String(value ?? '');
    this.text = /[0-9]/.test(text) ? localizeNumbers(text) : text;
    this.rebuild();
  }

  getString(): string {
    return this.text;
  }

  setSize(size: LabelSize): void {
    this.size = size;
    this.rebuild();
  }

  getSize(): LabelSize {
    return this.size;
  }

  setColor(color: LabelColor): void {
    this.labelColor = color;
    this.rebuild();
  }

  setStroke(stroke: LabelStroke | undefined): void {
    this.stroke = stroke;
    this.rebuild();
  }

  /** The rows that are drawn: blanks at the ends go, and so do lines that are then empty. */
  private rows(): string[] {
    const rim = this.stroke ? ' ' : '';
    return this.text
      .split('\n')
      .map((line) => `${rim}${line.trim()}${rim}`)
      .filter((line) => line !== '');
  }

  private rebuild(): void {
    this.removeAllChildren();
    const [fontSize, lineHeight] = measures[this.size] ?? measures[sizes.medium];
    const style: TextStyle = {
      fontSize,
      lineHeight,
      color: this.labelColor === colors.dark ? dark : white,
      ...(this.stroke ? { outline: this.stroke } : {}),
    };
    const rows = this.rows().map((row) => new Text(row, style));
    const width = Math.max(0, ...rows.map((row) => row.width));
    this.setContentSize(width, rows.length * lineHeight);
    const free = this.alignment === 'left' ? 0 : this.alignment === 'right' ? 1 : 0.5;
    for (const [index, row] of rows.entries()) {
      row.setAnchor(0, 0);
      row.setPosition((width - row.width) * free, (rows.length - 1 - index) * lineHeight);
      this.addChild(row);
    }
  }
}
