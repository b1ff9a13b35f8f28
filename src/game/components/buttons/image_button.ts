/** Buttons with their own picture: no text, no stretching, and they only grow when pressed. */
import { PictureButton, type PressStyle } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { disabledTint, hoverTint, PressZoom, playClick, watchPointer, white } from './feedback';

export class ImageButton extends PictureButton {
  /** Whether it grows while it is pressed. */
  clickAnimation = true;
  /** Whether it reacts to the mouse. */
  hoverAnimation = true;
  private readonly zoom = new PressZoom(this);

  /** The second picture is shown under the mouse; without one the first is tinted. */
  constructor(
    protected fileName?: string,
    private readonly highlightedFileName?: string,
  ) {
    super(fileName);
    watchPointer(this, {
      isAwake: () => this.hoverAnimation && this.isEnabled,
      show: (isOver) => (isOver ? this.highlight() : this.removeHighlight()),
    });
  }

  highlight(): void {
    if (this.highlightedFileName) this.setFrame(this.highlightedFileName);
    else this.tint = hoverTint;
  }

  removeHighlight(): void {
    if (this.fileName && this.highlightedFileName) this.setFrame(this.fileName);
    else this.tint = white;
  }

  enableClickAnimation(): void {
    this.clickAnimation = true;
  }

  disableClickAnimation(): void {
    this.clickAnimation = false;
  }

  override setEnabled(enabled: boolean): this {
    super.setEnabled(enabled);
    this.tint = enabled ? white : disabledTint;
    return this;
  }

  enable(): this {
    return this.setEnabled(true);
  }

  disable(): this {
    return this.setEnabled(false);
  }

  protected override styleChanged(style: PressStyle): void {
    if (this.clickAnimation) this.zoom.show(style);
  }

  protected override released(): void {
    super.released();
    playClick(this, AudioManager.sounds.neutralButtonClick);
  }
}
