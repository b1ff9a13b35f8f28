/**
 * What the player has collected at a place, on its page of the album. A tap on an item takes it off the page for a
 * closer look, the next tap puts it back. New items fly in from the map to their place.
 */
import {
  backOut,
  chase,
  type Easing,
  easeIn,
  fadeTo,
  Node,
  type Point,
  type Size,
  Sprite,
  scaleBy,
  scaleTo,
  sequence,
  together,
} from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { pointOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { EpisodeId } from '../../models/ids';
import { Locations } from '../../models/locations';
import { services } from '../../platform/services/services';
import { type AlbumItem, cardScales, createCard, createSlot, itemsOf } from './album_items';
import { itemPlaces, moveDuration } from './looks';

/** An item with what shows it outside its slot. */
export interface AlbumCard {
  readonly item: AlbumItem;
  readonly node: Node;
}

/** The bounce of an item when it is put down. */
const landing = sequence(scaleBy(0.08, 1.12), scaleBy(0.12, 1 / 1.12));
/** The distance of the strips of tape from the corner of the photograph. */
const tapeInset = 20;
/** The scale of a strip as it is being applied. */
const pressedTapeScale = 1.4;

type SlotName = Exclude<keyof typeof itemPlaces.normal, 'event'>;
const slotName = ({ type, number }: AlbumItem) => `${type}${number ?? ''}` as SlotName;

export class AlbumPage extends Node {
  /** Everything on the page that fades while a card is open. */
  readonly content = new Node();
  private readonly slots = new Map<SlotName, Node>();
  private readonly tapes = [new Sprite('tape.png'), new Sprite('tape.png')] as const;
  private card: AlbumCard | undefined;
  /** Whether a card is moving. */
  private isAnimating = false;

  constructor(
    private readonly episode: EpisodeId,
    /** Called when a card is taken off the page, and when it is back. */
    private readonly onCard: (isOut: boolean) => void,
  ) {
    super();
    for (const tape of this.tapes) tape.rotation = 45;
    this.content.cascadeOpacity = true;
    this.addChild(this.content);
    for (const item of itemsOf(episode)) {
      const slot = createSlot(episode, item, () => this.openCard(item));
      slot.name = slotName(item);
      this.slots.set(slotName(item), slot);
      this.content.addChild(slot);
      if (item.type === 'photograph') for (const tape of this.tapes) this.content.addChild(tape);
    }
    const cover = new Node();
    cover.onTouch({ began: () => this.isCardOut, ended: () => void this.putBack() });
    this.addChild(cover);
  }

  get isCardOut(): boolean {
    return this.card !== undefined || this.isAnimating;
  }

  updateView(size: Size): void {
    this.content.contentSize = size;
    for (const [name, slot] of this.slots) {
      slot.position = this.placeOf(name);
      if (name === 'photograph') this.placeTapes(slot);
    }
    if (this.card) this.card.node.position = this.placeOf('photograph');
  }

  /** On the lower left and the upper right corner. */
  private placeTapes(photograph: Node): void {
    const { x, y, width, height } = photograph.boundingBox();
    const [lower, upper] = this.tapes;
    lower.setPosition(x + tapeInset, y + tapeInset);
    upper.setPosition(x + width - tapeInset, y + height - tapeInset);
  }

  private placeOf(slot: SlotName): Point {
    const { event, ...places } = positions.lookOf(itemPlaces);
    const isEvent = Locations.isEventEpisode(this.episode);
    return pointOn(this.content, (isEvent ? { ...places, ...event } : places)[slot]);
  }

  // ---- cards

  /** Takes an item off the page for a closer look. */
  private openCard(item: AlbumItem): void {
    services.analytics.logScreen(this.screenPath(item));
    const card = this.showCard(item);
    card.scale = cardScales[item.type].slot;
    card.position = this.placeOf(slotName(item));
    this.fadeContent(0);
    void this.fly(card, 'photograph', cardScales[item.type].open, backOut());
  }

  private screenPath({ type, number }: AlbumItem): string {
    const thing = type === 'photograph' ? 'selfie' : `${type}s/${number}`;
    return `/collections/${this.episode}/${thing}`;
  }

  /** In front of the photograph's frame. */
  private showCard(item: AlbumItem): Node {
    const node = createCard(this.episode, item);
    node.scale = cardScales[item.type].open;
    node.position = this.placeOf('photograph');
    this.addChild(node);
    this.card = { item, node };
    // The photograph stays, and its card is taken from it.
    const slot = this.slots.get(slotName(item));
    if (slot && item.type !== 'photograph') slot.visible = false;
    this.onCard(true);
    return node;
  }

  private async putBack(): Promise<void> {
    if (!this.card || this.isAnimating) return;
    const { item, node } = this.card;
    services.analytics.logScreen(`${this.screenPath(item)}/back`);
    this.card = undefined;
    this.fadeContent(255);
    await this.fly(node, slotName(item), cardScales[item.type].slot, easeIn(2));
    node.removeFromParent();
    const slot = this.slots.get(slotName(item));
    if (slot) {
      slot.visible = true;
      slot.run(landing);
    }
    this.onCard(false);
  }

  private fadeContent(opacity: number): void {
    this.content.stopAllActions();
    this.content.run(fadeTo(moveDuration, opacity));
  }

  /** The target is read every frame: the page may move, or be laid out again. */
  private async fly(card: Node, slot: SlotName, scale: number, easing: Easing): Promise<void> {
    const goal = () => this.toNode(this.placeOf(slot), card.parent ?? this);
    this.isAnimating = true;
    const move = chase(moveDuration, goal).ease(easing);
    await card.run(together(move, scaleTo(moveDuration, scale).ease(easing)));
    this.isAnimating = false;
  }

  // ---- new items

  /** A new item stays above everything on its way, while the album appears below. */
  async receive({ item, node }: AlbumCard): Promise<void> {
    if (item.type === 'photograph') await this.pastePhotograph(node);
    else {
      this.content.opacity = 0;
      await this.fly(node, 'photograph', cardScales[item.type].open, easeIn(2));
      this.showCard(item);
    }
    node.removeFromParent();
  }

  private async pastePhotograph(node: Node): Promise<void> {
    const slot = this.slots.get('photograph');
    const pasted = [...(slot ? [slot] : []), ...this.tapes];
    for (const part of pasted) part.visible = false;
    await this.fly(node, 'photograph', cardScales.photograph.slot, easeIn(2));
    for (const part of pasted) part.visible = true;
    audioManager.playSound(AudioManager.sounds.ribbonBreak);
    for (const tape of this.tapes) {
      tape.scale = pressedTapeScale;
      tape.run(scaleTo(moveDuration, 1).ease(backOut()));
    }
  }
}
