/** The ribbon of a prize draw, with its own picture, which is loaded on first use. */
import { loader, type Point, point, Sprite } from '../../../engine';
import { OfferRibbon, type RibbonOptions } from './offer_ribbon';

interface Options extends RibbonOptions {
  /** The path of the picture. */
  readonly sprite?: string | undefined;
  readonly spritePosition?: Point;
}

export class SpriteRibbon extends OfferRibbon {
  protected readonly picture = new Sprite();

  constructor(private readonly options: Options) {
    super(options.text, point(360, 60));
    this.picture.position = options.spritePosition ?? point(150, 80);
    this.addChild(this.picture);
    void this.loadPicture(options.sprite);
  }

  private async loadPicture(path: string | undefined): Promise<void> {
    if (!path) return;
    await loader.load([path]);
    this.picture.setFrame(path);
  }

  protected tapped(): void {
    this.options.callback?.();
  }
}
