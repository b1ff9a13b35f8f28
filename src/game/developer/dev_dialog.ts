/**
 * A white panel over the entire window with a column of large buttons: the base of the developer menus. It opens and
 * closes without animation, and its cross is the only way out.
 */
import {
  ColorLayer,
  Node,
  PictureButton,
  ScrollView,
  type Size,
  sequence,
  size as sizeOf,
  tintTo,
} from '../../engine';
import { Label, type LabelSize } from '../components/label';
import { Dialog } from '../dialogs/dialog';
import { from } from '../layout/places';
import { positions } from '../layout/positions';
import type { RelayoutOptions } from '../layout/relayout';
import { UIHelper } from '../layout/ui_helper';

const white = 0xffffff;
const green = 0x00ff00;
const buttonGap = 10;
/** Parts of the window's height: the title above the list, and the free space below it. */
const listMargin = { both: 150, bottom: 50 } as const;

interface DevButtonOptions {
  readonly text: string;
  readonly size?: Size;
  readonly titleFontSize?: LabelSize;
  readonly callback?: (button: DevButton) => void;
}

class DevButton extends PictureButton {
  readonly label: Label;

  constructor({ text, size = sizeOf(800, 190), titleFontSize = Label.sizes.medium_large }: DevButtonOptions) {
    super('inbox_block_bg.png', 22);
    this.contentSize = size;
    this.label = new Label(text, titleFontSize, Label.colors.dark);
    this.label.setPosition(size.width / 2, size.height / 2);
    this.addChild(this.label);
  }
}

export class DevDialog extends Dialog {
  private readonly dialog = new ColorLayer(white);
  private readonly title = this.createText('', Label.sizes.medium_large);
  private readonly scrollView = new ScrollView(0, 0);
  /** The column of buttons. */
  private readonly inner = new Node();

  constructor() {
    super();
    this.createMainBoxFromSprite(this.dialog);
    this.put(this.title, from.top(0, -50));
    this.scrollView.setAnchor(0.5, 0);
    this.inner.setAnchor(0.5, 0);
    this.scrollView.inner.addChild(this.inner);
    this.put(this.scrollView, from.bottom(0, listMargin.bottom));
    this.addCloseButton(undefined, from.topRight(-70, -70));
  }

  override displayDialog(): void {
    this.coverScene();
  }

  override closeDialog(callback?: () => void): void {
    if (this.isClosed) return;
    this.removeFromParent();
    callback?.();
  }

  setTitle(text: string): void {
    this.title.setString(text);
  }

  setButtons(buttons: readonly Node[]): void {
    this.inner.removeAllChildren();
    UIHelper.placeInVerticalLayout(this.inner, buttons, buttonGap);
    this.updateView();
  }

  makeButton(options: DevButtonOptions): DevButton {
    const button = new DevButton(options);
    const { callback } = options;
    if (callback) {
      button.addClickEventListener(() => {
        this.greenHighlight(button);
        callback(button);
      });
    }
    return button;
  }

  greenHighlight(node: Node): void {
    node.run(sequence(tintTo(0.2, green), tintTo(0.3, white)));
  }

  override updateView(options: RelayoutOptions = {}): void {
    const { width, height } = positions.screenSize();
    const { scrollView, inner } = this;
    this.dialog.setContentSize(width, height);
    scrollView.setContentSize(width, Math.min(height - listMargin.both, inner.height));
    scrollView.setInnerSize(width, inner.height);
    inner.setPosition(width / 2, 0);
    super.updateView(options);
  }
}
