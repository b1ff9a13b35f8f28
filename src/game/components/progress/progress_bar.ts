/**
 * A trough that fills up, horizontal or vertical. Only the part of the fill picture that has been reached is shown,
 * and the trough keeps its round ends at any length.
 */
import { type Action, frames, log, NineSlice, Node, Sprite } from '../../../engine';

const types = { vertical: 1, horizontal: 2 } as const;
export type ProgressBarType = (typeof types)[keyof typeof types];

export interface ProgressBarOptions {
  /** 0 to 1 */
  readonly progress?: number;
  readonly width?: number;
  readonly height?: number;
  readonly noBackground?: boolean;
}

const stems: Readonly<Record<ProgressBarType, string>> = {
  1: 'progress_vertical',
  2: 'progress_horizontal',
};

function roundEnded(frame: string): NineSlice {
  const { width = 0, height = 0 } = frames.size(frame) ?? {};
  const end = Math.min(width, height) / 2;
  return new NineSlice(frame, end);
}

export class ProgressBar extends Node {
  static readonly types = types;

  private readonly isHorizontal: boolean;
  private readonly fill: Sprite;
  private readonly background: NineSlice | undefined;
  /** Between the ends of trough and fill. */
  private readonly border: number = 0;
  /** Across the bar. */
  private readonly thickness: number;
  private progress = 0;

  constructor(type: ProgressBarType, options: ProgressBarOptions = {}) {
    super();
    this.setAnchor(0.5, 0.5);
    if (!stems[type]) log.warn(`Wrong ProgressBar type "${type}". Vertical is used.`);
    this.isHorizontal = type === types.horizontal;
    const stem = stems[this.isHorizontal ? types.horizontal : types.vertical];
    this.fill = new Sprite(`${stem}.png`);
    this.thickness = this.isHorizontal ? this.fill.height : this.fill.width;
    if (!options.noBackground) {
      this.background = roundEnded(`${stem}_bg.png`);
      this.background.setAnchor(0, 0);
      this.addChild(this.background);
      const side = this.isHorizontal ? 'width' : 'height';
      this.border = (this.background[side] - this.fill[side]) / 2;
    }
    const natural = this.background ?? this.fill;
    this.setContentSize(options.width ?? natural.width, options.height ?? natural.height);
    this.background?.setContentSize(this.width, this.height);
    this.fill.setAnchor(this.isHorizontal ? 0 : 0.5, this.isHorizontal ? 0.5 : 0);
    this.addChild(this.fill);
    this.setProgress(options.progress ?? 0);
  }

  /** 0 to 1 */
  setProgress(progress: number): void {
    this.progress = progress;
    const { fill, border, thickness, width, height } = this;
    if (this.isHorizontal) {
      fill.setTextureRect({ x: 0, y: 0, width: (width - 2 * border) * progress, height: thickness });
      fill.setPosition(border, height / 2);
    } else {
      fill.setTextureRect({ x: 0, y: 0, width: thickness, height: (height - 2 * border) * progress });
      fill.setPosition(width / 2, border);
    }
    fill.visible = progress > 0;
  }

  /** A vertical bar keeps its width. */
  setWidth(width: number): void {
    if (!this.isHorizontal) return;
    this.setContentSize(width, this.height);
    this.background?.setContentSize(width, this.height);
    this.setProgress(this.progress);
  }

  runActionForChildren(action: Action): void {
    this.fill.run(action);
    this.background?.run(action);
  }
}
