/**
 * The base of every dialog. Making a dialog shows it: the constructor of each class builds its box and ends with
 * `displayDialog`. While a dialog is open nothing below it can be touched. It goes by its cross, by a tap beside the
 * box or by the back key, and whichever way it goes, also when its scene leaves the stage, the screen below gets its
 * input back and everything that the dialog listened to is let go.
 */
import {
  BACK_KEY,
  backOut,
  ColorLayer,
  call,
  dialogStack,
  director,
  easeOut,
  events,
  fadeOut,
  fadeTo,
  Layer,
  log,
  moveTo,
  NineSlice,
  type Node,
  PictureButton,
  type Point,
  type RunningAction,
  type Scene,
  type Size,
  sequence,
  size as sizeOf,
  Toggle,
  type TouchPhase,
} from '../../engine';
import { AudioManager, audioManager } from '../assets/audio_manager';
import { resources } from '../assets/resource_manager';
import { CloseButton, type CloseButtonSize } from '../components/buttons/close_button';
import { Caption, type CaptionSize } from '../components/caption';
import { Label, type LabelSize } from '../components/label';
import { backdrop } from '../components/waiting/request_loader';
import type { Pair } from '../data/layout/table';
import { isInputEnabled } from '../layout/input_switch';
import { type DialogSizeName, positions } from '../layout/positions';
import { onRelayout, type RelayoutOptions } from '../layout/relayout';
import { UIHelper } from '../layout/ui_helper';
import { Integration } from '../platform/integration';
import { services } from '../platform/services/services';
import type { PaymentContext } from '../transport/actions';
import { DialogManager } from './dialog_manager';

const sizes = {
  big: 'big',
  medium: 'medium',
  small: 'small',
  level: 'level',
  tall: 'tall',
  short: 'short',
} as const satisfies Record<DialogSizeName, DialogSizeName>;

export interface DialogOptions {
  /** The looks of a hard level's dialogs. */
  readonly isHard?: boolean;
  /** The box of a bonus level; a hard one comes first. */
  readonly isBonus?: boolean;
}

/** A class's looks by the way the screen stands; `mobile` is for landscape on platforms that have the phone's view. */
export interface Looks<Look> {
  readonly normal: Look;
  readonly vertical: Look;
  readonly mobile?: Look;
}

/** What a scene may say of the level that is played in it. */
interface LevelInPlay {
  readonly id?: PaymentContext['levelId'];
  readonly revisionId?: PaymentContext['revisionId'];
}
interface LevelHolder {
  readonly levelId?: PaymentContext['levelId'];
  readonly revisionId?: PaymentContext['revisionId'];
  readonly level?: LevelInPlay;
  readonly match3GameLayer?: { readonly level?: LevelInPlay };
}

/** Dark layer and dialog lie above a scene's layers, unless one of those was put higher. */
const dialogZ = 1;
const boxZ = 3;
/** Title plate and cross, above the content of the box. */
const frameZ = 2;

/** s */
const times = { darken: 0.3, comeIn: 0.6, goOut: 0.15 } as const;

/** From the edge of the box's picture to its plain middle. */
const boxInset = 96;
/** The plate hangs on the upper edge of the box, this much below its middle, and leaves the corners free. */
const captionDrop: Readonly<Record<CaptionSize, number>> = { 1: 10, 2: 14 };
const captionMargin = 160;
const closeButtonOffset = -8;
/** What a text leaves free of the box's width, both sides together. */
const textMargin = 110;

export abstract class Dialog<Look = unknown> extends Layer {
  static readonly sizes = sizes;

  /** Under this name the dialog is found in its scene, reported and, in snake case, named as the source of a purchase. */
  readonly className = this.constructor.name;
  readonly bgParent: Scene;
  readonly blackBackground = new ColorLayer(backdrop.color, 0);
  /** The box. A touch that ends beside it closes the dialog. */
  background: Node | undefined;
  bgSprite: NineSlice | undefined;
  bgSize: Size = sizeOf(0, 0);
  isClosed = false;
  /** The look for the way the screen stands now, of those in `settings`. */
  declare currentSettings: Look;

  private boxPosition: Point | undefined;
  private caption: Caption | undefined;
  private captionSize: CaptionSize | undefined;
  private closeButton: CloseButton | undefined;
  private closeButtonSize: CloseButtonSize | undefined;
  private entrance: RunningAction | undefined;
  private isHoldingInput = false;
  private stopRelayout = () => {};

  constructor(readonly dialogOptions: DialogOptions = {}) {
    super();
    const { scene } = director;
    if (!scene) throw new Error(`${this.className} has no scene to be shown over`);
    this.bgParent = scene;
    this.name = this.className;
    this.defineSettings();
  }

  /** Classes whose layout depends on the way the screen stands override it; see `currentSettings`. */
  protected get settings(): Looks<Look> | undefined {
    return undefined;
  }

  /** Runs before the constructor of the class itself, and before each `updateView` after a turn. */
  defineSettings(): void {
    const look = this.settings && positions.lookOf(this.settings);
    if (look !== undefined) this.currentSettings = look;
  }

  // ---- coming and going

  /** The callback comes when the box has arrived. */
  displayDialog(callback?: () => void): void {
    this.coverScene();
    this.setPosition(0, positions.screenSize().height);
    this.entrance = this.run(
      sequence(
        moveTo(times.comeIn, 0, 0).ease(backOut()),
        call(() => {
          this.entrance = undefined;
          this.bindEventListeners();
          callback?.();
        }),
      ),
    );
    this.playDisplaySound();
    this.trackOpenDialog();
  }

  /** Takes the input from the scene, darkens it and puts the dialog over it: for dialogs with an entrance of their own. */
  protected coverScene(): void {
    this.bgParent.pauseInput();
    this.isHoldingInput = true;
    this.bgParent.addChild(this.blackBackground, dialogZ);
    this.bgParent.addChild(this, dialogZ);
    this.blackBackground.run(fadeTo(times.darken, backdrop.opacity));
  }

  playDisplaySound(): void {
    audioManager.playSound(AudioManager.sounds.neutralDialog);
  }

  trackOpenDialog(): void {
    services.analytics.logScreen(`/${this.decamelcase(this.className)}/open`);
  }

  bindEventListeners(): void {
    this.onTouch({
      began: () => true,
      ended: (touch) => {
        if (!this.background?.containsScreenPoint(touch)) this.onClickOutsideEvent();
      },
    });
    if (!Integration.isNative) return;
    this.onKey({
      released: (key) => {
        if (key === BACK_KEY && isInputEnabled()) this.closeDialog(() => this.onClose());
      },
    });
  }

  onClickOutsideEvent(): void {
    this.closeDialog(() => this.onClose());
  }

  closeButtonEvent(_sender: CloseButton, phase: TouchPhase): void {
    if (phase === 'ended') this.closeDialog(() => this.onClose());
  }

  /** Only the first call counts. The callback comes when the dialog has left the scene. */
  closeDialog(callback?: () => void): void {
    if (!this.beginClosing()) return;
    this.run(
      sequence(
        moveTo(times.goOut, 0, -1.2 * positions.screenSize().height).ease(easeOut(0.5)),
        call(() => {
          this.removeFromParent();
          callback?.();
        }),
      ),
    );
    this.blackBackground.run(fadeOut(times.goOut));
  }

  /**
   * For every way of closing: answers whether this is the first call. From then on nothing in it can be pressed; what
   * lies below stays out of reach until it has left the scene.
   */
  protected beginClosing(): boolean {
    if (this.isClosed) return false;
    this.isClosed = true;
    this.giveInputBack();
    this.pauseInput();
    if (this.entrance) this.stopAction(this.entrance);
    audioManager.playSound(AudioManager.sounds.dialogClosed);
    return true;
  }

  /** After the player has closed the dialog without choosing anything in it. */
  onClose(): void {}

  /** Once for each dialog: wakes the whole scene. What lies below another open dialog stays out of reach all the same. */
  private giveInputBack(): void {
    if (this.isHoldingInput) this.bgParent.resumeInput();
    this.isHoldingInput = false;
  }

  override onEnter(): void {
    super.onEnter();
    dialogStack.push(this);
    this.stopRelayout = onRelayout((options) => {
      if (this.isClosed) return;
      this.defineSettings();
      this.updateView(options);
    });
  }

  override onExit(): void {
    this.isClosed = true;
    this.stopRelayout();
    this.removeAllListeners();
    this.removeAllCustomListeners();
    this.giveInputBack();
    this.blackBackground.removeFromParent();
    // A scene that is kept and shown again must not come back under a dead dialog.
    this.removeFromParent();
    super.onExit();
  }

  runNextDialog(): void {
    DialogManager.runNextDialog();
  }

  // ---- events of the game

  /** Hears an event of the engine for as long as the dialog is open. */
  addCustomListener<Value>(name: string, hear: (value: Value) => void): void {
    events.on(name, hear, this);
  }

  removeAllCustomListeners(): void {
    events.offAll(this);
  }

  // ---- the box

  /** An empty box with its picture, in the middle of the screen unless another centre is given. */
  createMainBox(size: DialogSizeName | Pair, position?: Point): Layer {
    const { isHard, isBonus } = this.dialogOptions;
    const picture = isHard ? 'dialog_bg_hard' : isBonus ? 'dialog_bg_bonus' : 'dialog_bg';
    const box = new Layer();
    this.bgSprite = new NineSlice(resources.path(picture) ?? '', boxInset);
    this.bgSprite.setAnchor(0, 0);
    box.addChild(this.bgSprite);
    this.putUpBox(box, position);
    this.setSize(size);
    return box;
  }

  /** Takes any node as the box, with the size that it has. */
  createMainBoxFromSprite<Box extends Node>(node: Box, position?: Point): Box {
    this.bgSize = node.contentSize;
    this.putUpBox(node, position);
    this.centreBox();
    return node;
  }

  private putUpBox(box: Node, position: Point | undefined): void {
    this.background = box;
    this.boxPosition = position;
    this.addChild(box, boxZ);
  }

  setSize(size: DialogSizeName | Pair): void {
    const [width, height] = typeof size === 'string' ? positions.dialogSize(size) : size;
    this.bgSize = sizeOf(width, height);
    this.bgSprite?.setContentSize(width, height);
    // Its picture is wider than any box and the same all along: two halves of it keep the border sharp.
    this.bgSprite?.setInsets({ left: width / 2, right: width / 2, top: boxInset, bottom: boxInset });
    this.background?.setContentSize(width, height);
    this.centreBox();
    this.updateFrame();
  }

  /** By the middle of what is seen of it, whatever its anchor. */
  private centreBox(): void {
    const { background: box } = this;
    if (!box) return;
    const centre = this.boxPosition ?? positions.dialogPosition();
    const { x, y, width, height } = box.boundingBox();
    box.setPosition(box.x + centre.x - x - width / 2, box.y + centre.y - y - height / 2);
  }

  /** Classes lay their content out anew and then call this. */
  updateView(_options: RelayoutOptions = {}): void {
    const { width, height } = positions.screenSize();
    this.setContentSize(width, height);
    this.blackBackground.setContentSize(width, height);
    this.boxPosition = undefined;
    this.centreBox();
    this.updateFrame();
  }

  private updateFrame(): void {
    if (this.closeButton) this.updateCloseButton();
    if (this.caption) this.updateCaption();
  }

  /** Puts a node on the box, by its distance from the middle; again when the box has changed. */
  protected put<Content extends Node>(node: Content, [x, y]: Pair): Content {
    node.setPosition(this.bgSize.width / 2 + x, this.bgSize.height / 2 + y);
    if (this.background && node.parent !== this.background) this.background.addChild(node);
    return node;
  }

  /** A dark text for the box, smaller where a language needs more room than there is. */
  protected createText(
    text: string,
    size: LabelSize = Label.sizes.medium,
    room = this.bgSize.width - textMargin,
  ): Label {
    return this.fitText(new Label(text, size, Label.colors.dark), room);
  }

  /** Again whenever the text or the box has changed. */
  protected fitText(text: Label, room = this.bgSize.width - textMargin): Label {
    return UIHelper.shrinkToFit(text, room);
  }

  addCaption(text: string, size?: CaptionSize): void {
    this.checkSize('Caption', Caption.sizes, size);
    this.captionSize = size;
    this.caption = new Caption(text, size, this.dialogOptions.isHard);
    this.background?.addChild(this.caption, frameZ, 'caption');
    this.updateCaption();
  }

  /** Without a size of its own the plate takes the one for the way the screen stands. */
  updateCaption(size = this.captionSize): void {
    const { caption, bgSize } = this;
    if (!caption) {
      log.warn('Trying to call Dialog.updateCaption without initialized caption');
      return;
    }
    this.captionSize = size;
    caption.setSize(size ?? caption.getDefaultSize());
    caption.setWidth(bgSize.width - captionMargin);
    caption.setPosition(bgSize.width / 2, bgSize.height - captionDrop[caption.getSize()]);
  }

  addCloseButton(size?: CloseButtonSize): void {
    this.checkSize('CloseButton', CloseButton.sizes, size);
    this.closeButtonSize = size;
    this.closeButton = new CloseButton(size, this.dialogOptions.isHard);
    this.closeButton.addTouchEventListener((sender, phase) => this.closeButtonEvent(sender, phase));
    this.background?.addChild(this.closeButton, frameZ, 'closeButton');
    this.updateCloseButton();
  }

  updateCloseButton(): void {
    const { closeButton, closeButtonSize, bgSize } = this;
    if (!closeButton) {
      log.warn('Trying to call Dialog.updateCloseButton without initialized closeButton');
      return;
    }
    closeButton.setSize(closeButtonSize ?? closeButton.getDefaultSize());
    // A box may be nearly as wide as the window; the cross stays whole.
    const windowEdge = (bgSize.width + positions.screenSize().width) / 2;
    const x = Math.min(bgSize.width + closeButtonOffset, windowEdge - closeButton.width / 2);
    closeButton.setPosition(x, bgSize.height + closeButtonOffset);
  }

  private checkSize(part: string, known: object, size: number | undefined): void {
    if (size === undefined || Object.values(known).includes(size)) return;
    log.warn(`Wrong Dialog ${part} size "${size}"`);
  }

  // ---- while the player waits

  enableButtons(parent: Node = this): void {
    this.setButtonsEnabled(parent, true);
  }

  disableButtons(parent: Node = this): void {
    this.setButtonsEnabled(parent, false);
  }

  /** Check boxes stay as they are. */
  private setButtonsEnabled(parent: Node, isEnabled: boolean): void {
    for (const child of parent.children) {
      if (child instanceof PictureButton && !(child instanceof Toggle)) child.setEnabled(isEnabled);
      else this.setButtonsEnabled(child, isEnabled);
    }
  }

  /** What goes with a purchase made from this dialog. */
  paymentContext(): PaymentContext {
    const scene = (this.parent ?? {}) as LevelHolder;
    const level = scene.match3GameLayer?.level;
    const levelId = scene.levelId ?? scene.level?.id ?? level?.id;
    const revisionId = scene.revisionId ?? scene.level?.revisionId ?? level?.revisionId;
    return {
      ...(levelId === undefined ? {} : { levelId }),
      ...(revisionId === undefined ? {} : { revisionId }),
      ...(this.className ? { source: this.decamelcase(this.className) } : {}),
    };
  }

  /** "MoreLivesDialog" gives "more_lives_dialog". */
  decamelcase(name: string): string {
    return name.replace(/(.)([A-Z])/g, '$1_$2').toLowerCase();
  }
}
