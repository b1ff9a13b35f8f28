/** Check boxes: a plain one, one with a text that can also be tapped, and one with its own picture. */
import { frames, Pressable, Toggle, type TouchPhase } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { UIHelper } from '../../layout/ui_helper';
import { crashReporter } from '../../platform/crash_reporter';
import { Label, type LabelSize } from '../label';
import { playClick, watchPointerByTint } from './feedback';

export class CheckBox extends Toggle {
  protected override released(): void {
    super.released();
    playClick(this, AudioManager.sounds.neutralButtonClick);
  }
}

const textGap = 16;

interface CheckboxOptions {
  readonly fontSize?: LabelSize;
  readonly room?: number;
}

export class CheckboxWithLabel extends CheckBox {
  /** `room`: for box and text together; a longer text is made smaller. */
  constructor(text: string, { fontSize = Label.sizes.medium, room }: CheckboxOptions = {}) {
    super('share.png', 'complete.png');
    this.setSelected(true);
    const button = new Pressable(new Label(text, fontSize, Label.colors.dark));
    if (room !== undefined) UIHelper.shrinkToFit(button, room - this.width - textGap);
    button.setAnchor(0, 0.5);
    button.setPosition(this.width + textGap, this.height / 2);
    button.addTouchEventListener((_button, phase) => this.onButtonEvent(phase));
    this.addChild(button);
  }

  onButtonEvent(phase: TouchPhase): void {
    if (phase === 'ended' && this.isEnabled) this.toggle();
  }
}

/** Its owner shows the selection, with another picture or a colour. */
export class ImageCheckBox extends CheckBox {
  constructor(fileName: string) {
    super(fileName);
    if (!frames.has(fileName)) crashReporter.captureMessage(`No picture "${fileName}" for a check box`);
    watchPointerByTint(this, true);
  }
}
