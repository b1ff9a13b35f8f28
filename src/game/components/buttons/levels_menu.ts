/**
 * Pictures to choose from. The current `MenuItemSprite` keeps its looks, whatever the finger or the mouse does. The
 * `LevelsMenu` is on the map, which is dragged by the same finger: only a touch that hardly moved opens a level.
 */
import { Menu, MenuItem, type Touch, view } from '../../../engine';
import { AudioManager } from '../../assets/audio_manager';
import { PressZoom, watchPointer } from './feedback';

export class MenuItemSprite extends MenuItem {
  private current = false;
  /** For owners that show the selection in their own way. */
  selectedEffect: ((this: MenuItemSprite) => void) | undefined;
  unselectedEffect: ((this: MenuItemSprite) => void) | undefined;
  /** Determines its sound under the mouse. */
  menuType: 'level' | undefined;
  private readonly zoom = new PressZoom(this);

  constructor(...args: ConstructorParameters<typeof MenuItem>) {
    super(...args);
    watchPointer(this, {
      isAwake: (comesIn) => !this.current && (this.isEnabled || !comesIn),
      show: (isOver) => (isOver ? this.selected() : this.unselected()),
      sound: () => AudioManager.sounds[this.menuType === 'level' ? 'levelHover' : 'buttonHover'],
    });
  }

  isCurrent(): boolean {
    return this.current;
  }

  setCurrent(current: boolean): void {
    this.current = current;
  }

  /** Called when the finger is on it, or has been lifted. */
  press(isPressed: boolean): void {
    this.zoom.show(isPressed ? 'pressed' : 'normal');
  }

  override selected(): void {
    if (this.current) return;
    super.selected();
    this.selectedEffect?.();
  }

  override unselected(): void {
    if (this.current) return;
    super.unselected();
    this.unselectedEffect?.();
  }
}

/** Page pixels. */
const dragDistance = 10;

/** Whether a finger that began on a button has travelled so far that it drags the map. */
export const isDrag = ({ x, y, start }: Touch): boolean =>
  Math.hypot(x - start.x, y - start.y) >= dragDistance * view.pagePixel;

export class LevelsMenu extends Menu {
  /** Whether the last touch began on an item. */
  touchOnItem = false;
  /** Under the finger, until that drags the map. */
  private pressed: MenuItemSprite | undefined;

  constructor() {
    super({ swallow: false });
  }

  protected override touchBegan(touch: Touch): boolean {
    const item = this.itemForTouch(touch);
    this.touchOnItem = item !== undefined;
    this.touchCancelled();
    this.pressed = item instanceof MenuItemSprite ? item : undefined;
    this.pressed?.press(true);
    return true;
  }

  protected override touchMoved(touch: Touch): void {
    if (isDrag(touch)) this.touchCancelled();
  }

  protected override touchEnded(touch: Touch): void {
    this.touchCancelled();
    if (isDrag(touch)) return;
    const item = this.itemForTouch(touch);
    item?.unselected();
    item?.activate();
  }

  protected override touchCancelled(): void {
    this.pressed?.press(false);
    this.pressed = undefined;
  }
}
