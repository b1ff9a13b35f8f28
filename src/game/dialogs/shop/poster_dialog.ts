/**
 * An offer on its own picture instead of a box. It grows from the middle of the screen when its pictures are loaded;
 * without them it is skipped and the next queued dialog opens. A subclass creates its parts in `build`, which is
 * called once, when the subclass's own fields are initialised.
 */
import { backOut, type Node, point, Sprite } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { VisualLoader } from '../../components/waiting/visual_loader';
import type { ResourceKey } from '../../data/resources/files';
import { AnimationHelper } from '../../layout/animation_helper';
import { type Place, pointOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import type { CreditPackage } from '../../platform/services/shop';
import type { Looks } from '../parts';
import { MoneyDialog } from './money_dialog';

export interface PosterLook {
  /** The key of the picture. */
  readonly poster: ResourceKey;
  /** The poster's centre on the screen; by default that of all dialogs. */
  readonly place?: Place;
  /** The cross's position on the screen. */
  readonly close: Place;
}

/** s, fractions and px */
const entrance = { duration: 0.4, easing: backOut(1), scale: 0.4, drop: 400 } as const;
/** The cross overlaps the edge of the poster. */
const crossZ = 4;

export abstract class PosterDialog<Settings extends Looks<PosterLook>> extends MoneyDialog<Settings> {
  protected readonly poster = new Sprite();
  /** Before that a tap could hit a price by accident. */
  private hasArrived = false;

  protected abstract build(): void;

  protected async open(): Promise<void> {
    const pictures = resources.paths(this.pictures());
    const isThere = await VisualLoader.fetch(this, pictures);
    if (!this.bgParent.isRunning) return;
    if (!isThere) {
      this.runNextDialog();
      return;
    }
    this.poster.cascadeOpacity = true;
    this.showPicture();
    this.createMainBoxFromSprite(this.poster, (screen) => pointOn(screen, this.posterPlace));
    this.addCross();
    this.build();
    this.displayDialog();
  }

  /** The keys of the required pictures. */
  protected pictures(): readonly ResourceKey[] {
    const { settings } = this.dialogOptions;
    return settings ? [settings.normal.poster, settings.vertical.poster] : [];
  }

  private addCross(): void {
    this.addCloseButton();
    const { closeButton } = this;
    if (!closeButton) return;
    closeButton.z = crossZ;
    closeButton.setAnchor(1, 0.5);
    this.put(closeButton, (screen) => pointOn(screen, this.currentSettings.close), this);
  }

  private get posterPlace(): Place {
    return this.currentSettings.place ?? positions.dialogPosition;
  }

  private showPicture(): void {
    this.poster.setFrame(resources.path(this.currentSettings.poster));
  }

  override updateView(options?: RelayoutOptions): void {
    this.showPicture();
    super.updateView(options);
  }

  override displayDialog(): void {
    this.coverScene();
    const { poster, closeButton } = this;
    const { duration, easing } = entrance;
    AnimationHelper.fadeIn(poster, { duration });
    AnimationHelper.scaleIn(poster, { duration, easing, from: entrance.scale * poster.scale });
    this.scheduleOnce(() => this.arrive(), duration);
    if (closeButton) this.dropIn(closeButton);
    this.announce();
  }

  /** From above, like the cross. */
  protected dropIn(node: Node): void {
    const { duration, easing, drop } = entrance;
    AnimationHelper.slideInDown(node, { duration, easing, from: point(node.x, node.y + drop) });
  }

  private arrive(): void {
    if (this.isClosed) return;
    this.hasArrived = true;
    this.bindEventListeners();
  }

  protected override buy(product: CreditPackage): void {
    if (this.hasArrived) super.buy(product);
  }
}
