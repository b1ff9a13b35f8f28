/** A web page that fills the window, below a bar with its title and a cross. */
import { ColorLayer, director, type TouchPhase, WebView } from '../../../engine';
import { positions } from '../../layout/positions';
import { onRelayout } from '../../layout/relayout';
import { t } from '../../platform/i18n';
import { ImageButton } from '../buttons/image_button';
import { Label } from '../label';

const headerHeight = 100;
const headerColor = 0x5c7fe3;
/** From the bar's right end to the middle of the cross. */
const closeButtonInset = 70;

export class Browser extends ColorLayer {
  readonly loadingText = new Label(t('common.loading'), Label.sizes.medium, Label.colors.dark);
  readonly page = new WebView(0, 0);
  readonly header = new ColorLayer(headerColor);
  readonly text: Label;
  readonly closeButton = new ImageButton('close.png');
  isClosed = false;
  private stopRelayout = () => {};

  constructor({ url, text = '' }: { url?: string; text?: string } = {}) {
    super(0xffffff);
    this.text = new Label(text);
    this.closeButton.addTouchEventListener((_button, phase) => this.closeButtonEvent(phase));
    for (const part of [this.loadingText, this.page, this.header]) this.addChild(part);
    this.header.addChild(this.text);
    this.header.addChild(this.closeButton);
    this.onTouch({ began: () => true });
    if (url) this.loadURL(url);
    this.updateView();
    const { scene } = director;
    scene?.addChild(this, scene.children.length + 1);
  }

  loadURL(url: string): void {
    this.page.loadURL(url);
  }

  closeButtonEvent(phase: TouchPhase): void {
    if (phase !== 'ended') return;
    this.closeButton.disable();
    this.removeFromParent();
  }

  updateView(): void {
    if (this.isClosed) return;
    const { width, height } = positions.screenSize();
    const pageHeight = height - headerHeight;
    this.setContentSize(width, height);
    this.header.setContentSize(width, headerHeight);
    this.header.setPosition(0, pageHeight);
    this.text.setPosition(width / 2, headerHeight / 2);
    this.closeButton.setPosition(width - closeButtonInset, headerHeight / 2);
    this.page.setContentSize(width, pageHeight);
    this.page.setPosition(width / 2, pageHeight / 2);
    this.loadingText.setPosition(width / 2, pageHeight / 2);
  }

  override onEnter(): void {
    super.onEnter();
    this.stopRelayout = onRelayout(() => this.updateView());
  }

  override onExit(): void {
    this.isClosed = true;
    this.stopRelayout();
    super.onExit();
  }
}
