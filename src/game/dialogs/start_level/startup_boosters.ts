/**
 * The row of boosters that can be taken into a level. A tap selects or deselects one; one that the player has run out
 * of is offered for sale. If there is a video ad to watch, a fourth one joins them: it contains a random booster for
 * the next start. The selection is stored in the class `Level`, so the row can be redrawn at any moment.
 */
import { backOut, Menu, type MenuItem, moveTo, Sprite, scaleTo, sequence, wait } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { createBadge } from '../../components/badge';
import { MenuItemSprite } from '../../components/buttons/levels_menu';
import type { Pair } from '../../data/layout/table';
import { pointOn, putOn } from '../../layout/places';
import { type StartupBooster, startupBoosterInfo } from '../../match3_level/model/constants';
import { Level } from '../../match3_level/model/level';
import type { LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { getCurrentPlayer } from '../../models/player/current_player';
import type { StartLevelLook } from './looks';

/** The one for a video ad. It is never part of the selection. */
const videoAd = 'advertising';
type ItemName = StartupBooster | typeof videoAd;

const names = Object.keys(startupBoosterInfo) as StartupBooster[];

/** How far a selected or touched button lifts its picture. */
const lift = 2;
/** s: the row waits until the dialog has appeared */
const growth = { delay: 0.6, duration: 0.6 } as const;

/** The results of taps. */
export interface BoosterWishes {
  /** The player has selected or deselected a booster. */
  changed(name: StartupBooster, isChosen: boolean): void;
  buy(name: StartupBooster): void;
  watchVideoAd(): void;
}

class BoosterItem extends MenuItemSprite {
  private badge: Sprite | undefined;
  private readonly tick: Sprite;

  constructor(
    readonly boosterName: ItemName,
    isAvailable: boolean,
    private readonly look: StartLevelLook,
    onClick: (item: MenuItem) => void,
  ) {
    const { spritePrefix: prefix, advertisingSprite } = look;
    super(
      `${prefix}boost_base.png`,
      `${prefix}boost_base_selected.png`,
      `${prefix}boost_locked.png`,
      onClick,
    );
    this.name = boosterName;
    this.setEnabled(isAvailable);
    this.tick = new Sprite(`${prefix}complete_circle.png`);
    this.tick.position = pointOn(this, look.boosterAmount);
    if (!isAvailable) return;
    const frame = boosterName === videoAd ? advertisingSprite : `${prefix}startup_${boosterName}.png`;
    const picture = new Sprite(frame);
    const place = (height: number) => picture.setPosition(this.width / 2, this.height / 2 + height);
    place(0);
    this.addChild(picture);
    this.selectedEffect = () => place(lift);
    this.unselectedEffect = () => place(0);
  }

  setChosen(isChosen: boolean): void {
    this.setCurrent(false);
    if (isChosen) this.selected();
    else this.unselected();
    this.setCurrent(isChosen);
    this.tick.removeFromParent();
    if (isChosen) this.addChild(this.tick);
    if (this.badge) this.badge.visible = !isChosen;
  }

  setBadge(badge: Sprite): void {
    this.badge?.removeFromParent();
    this.badge = badge;
    putOn(this, badge, this.look.boosterAmount);
  }
}

export class StartupBoosters extends Menu {
  private readonly player = getCurrentPlayer();
  private readonly items: readonly BoosterItem[];

  constructor(
    levelId: LevelId,
    private readonly look: StartLevelLook,
    private readonly wishes: BoosterWishes,
  ) {
    super();
    this.setAnchor(0.5, 0.5);
    const [width, height] = look.boostersSize;
    this.setContentSize(width, height);
    const allowed = LevelLogic.getLevelData(levelId)?.startup_boosters;
    const isUnlocked = this.player.isStartupBoostersUnlocked();
    const items = names.map((name) => this.createBooster(name, isUnlocked && Boolean(allowed?.[name])));
    const canBeUsed = names.some((name) => allowed?.[name]);
    if (canBeUsed && this.player.isAdvertisingStartupBoosterAvailable())
      items.push(this.createBooster(videoAd, true));
    this.items = items;
    for (const [index, place] of this.slots.entries()) this.items[index]?.setPosition(...place);
  }

  private get slots(): readonly Pair[] {
    return this.look.boosterSlots[this.items.length > names.length ? 4 : 3];
  }

  private createBooster(name: ItemName, isAvailable: boolean): BoosterItem {
    const item = new BoosterItem(name, isAvailable, this.look, () => this.boosterClickEvent(item));
    this.addChild(item);
    if (!isAvailable) return item;
    this.updateBooster(item);
    if (name !== videoAd && Level.selectedStartupBoosters[name]) this.selectBooster(item, name);
    return item;
  }

  private updateBooster(item: BoosterItem): void {
    const { discPrefix: prefix, countSize } = this.look;
    const { boosterName } = item;
    if (boosterName === videoAd) {
      const isCharged = this.player.advertisingStartupBoosterCharged === true;
      item.setBadge(new Sprite(`${prefix}clapperboard_small.png`));
      item.setChosen(isCharged);
      return;
    }
    const amount = this.player.startupBoostersAmount(boosterName);
    item.setBadge(
      amount > 0
        ? createBadge(`${prefix}blue_circle.png`, amount, countSize)
        : new Sprite(`${prefix}add_small.png`),
    );
  }

  private selectBooster(item: BoosterItem, name: StartupBooster): void {
    Level.selectedStartupBoosters[name] = true;
    item.setChosen(true);
    audioManager.playSound(AudioManager.sounds.boostSelection);
  }

  private deselectBooster(item: BoosterItem, name: StartupBooster): void {
    delete Level.selectedStartupBoosters[name];
    item.setChosen(false);
    audioManager.playSound(AudioManager.sounds.boostDeselection);
  }

  private boosterClickEvent(item: BoosterItem): void {
    const { boosterName: name } = item;
    if (name === videoAd) this.wishes.watchVideoAd();
    else if (item.isCurrent()) {
      this.wishes.changed(name, false);
      this.deselectBooster(item, name);
    } else if (this.player.startupBoostersAmount(name) > 0) {
      this.wishes.changed(name, true);
      this.selectBooster(item, name);
    } else this.wishes.buy(name);
  }

  /** A purchase is selected immediately. A pack may also contain boosters that the level doesn't allow. */
  purchased(name: string): void {
    const item = this.items.find(({ boosterName }) => boosterName === name);
    if (!item?.isEnabled || item.boosterName === videoAd) return;
    this.updateBooster(item);
    this.selectBooster(item, item.boosterName);
  }

  /** The one for a video ad appears when the row is first shown; the others make room. */
  animateAdvertisingBooster(): void {
    const fourth = this.items[names.length];
    if (!fourth) return;
    const { delay, duration } = growth;
    for (const [index, item] of this.items.entries()) {
      const from: Pair | undefined = this.look.boosterSlots[3][index];
      const to = this.slots[index];
      if (!from || !to) continue;
      item.setPosition(...from);
      item.run(sequence(wait(delay), moveTo(duration, ...to).ease(backOut())));
    }
    fourth.scale = 0;
    fourth.run(sequence(wait(delay), scaleTo(duration, 1).ease(backOut())));
  }
}
