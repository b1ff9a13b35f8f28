/**
 * What friends and the developers have sent the player: friends who ask for a life or have sent one, friends who have
 * started to play, and messages. It appears when the game server has sent its contents. One press responds to all
 * friends of a block, through one box of the network after another, and each fades from the row.
 */
import {
  backOut,
  easeOut,
  events,
  fadeOut,
  moveBy,
  Node,
  type Point,
  removeSelf,
  Sprite,
  scaleTo,
  sequence,
  together,
  wait,
} from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { from } from '../../layout/places';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { dialogs } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { takeInboxCount } from '../../transport/friends/inbox_count';
import { reportRequest } from '../../transport/friends/request_reports';
import { sendRequest } from '../../transport/friends/send_request';
import type { AdminMessage, AppRequest, ServerAnswers } from '../../transport/server/answers';
import { endpoints } from '../../transport/server/endpoints';
import { openUrl } from '../../transport/server/links';
import { Dialog } from '../dialog';
import { AvatarBlock, type BlockKind, MessageBlock, type Sender, TextBlock } from './inbox_blocks';
import { inboxLooks } from './inbox_looks';

const source = 'inbox_dialog';

/** s */
const fadeTime = 0.4;
/** A life that is sent or received rises from the friend's face. */
const heart = { z: 5, grow: 0.25, rise: 0.7, height: 90 } as const;

/** The height of the title, and where the lowest block ends. */
const headRoom = 140;
const footRoom = 50;
/** The icons extend over the left edge of their blocks, which are this much further right. */
const iconRoom = 30;

/** In the order in which they are shown. */
const kinds: readonly BlockKind[] = ['ask_live', 'send_live', 'help_friends'];

/** Game servers send a number or a date string. */
const timeOf = ({ created_at }: AppRequest): number =>
  Number.isNaN(Number(created_at)) ? Date.parse(String(created_at)) : Number(created_at);

export class InboxDialog extends Dialog<typeof inboxLooks> {
  private static running: InboxDialog | undefined;

  readonly player = getCurrentPlayer();
  /** The oldest first. */
  private readonly friends: Readonly<Record<BlockKind, Sender[]>> = {
    ask_live: [],
    send_live: [],
    help_friends: [],
  };
  private adminMessages: readonly AdminMessage[] = [];
  private readonly blocks = new Map<BlockKind, AvatarBlock>();
  /** The block whose friends are being sent lives: the network shows one box at a time. */
  private currentRequestsType: BlockKind | undefined;
  /** Whether the server has yet to respond about accepted lives. */
  private isAccepting = false;

  /** From the creation of a dialog until it has closed. */
  static get isRunning(): boolean {
    return InboxDialog.running?.isClosed === false;
  }

  /** For buttons, which must not open two. */
  static create(): void {
    if (!InboxDialog.isRunning) dialogs.open('InboxDialog');
  }

  /** `autoOpen`: opened by the map, not by the player. */
  constructor(private readonly autoOpen = false) {
    super({ settings: inboxLooks });
    InboxDialog.running = this;
    this.createMainBox(Dialog.sizes.big);
    this.addCaption(t('inbox.title'));
    this.draw(() => this.createBlocks(), from.bottomLeft(0, 0));
    this.addCloseButton();
    services.requestLoader.showWithDelay();
    endpoints.loadAppRequests((end) => {
      services.requestLoader.hide();
      if ('answer' in end && this.bgParent.isRunning) this.show(end.answer);
      else this.giveUp();
    });
  }

  private show(answer: ServerAnswers['app_requests_loaded']): void {
    takeInboxCount(answer);
    for (const { type_name, id, sender } of answer.appRequests.toSorted((a, b) => timeOf(a) - timeOf(b))) {
      this.friends[type_name]?.push({ ...sender, request_id: id });
    }
    this.friends.help_friends.push(...(answer.friendsJoined ?? []));
    this.adminMessages = answer.adminMessages ?? [];
    this.displayDialog();
  }

  /** The map's queue must not wait forever. */
  private giveUp(): void {
    this.isClosed = true;
    this.runNextDialog();
  }

  override onEnter(): void {
    super.onEnter();
    this.report(`open/${this.autoOpen ? 'auto' : 'manual'}`);
  }

  override onClose(): void {
    this.runNextDialog();
  }

  private report(path: string): void {
    services.analytics.logScreen(`/inbox/${path}`);
  }

  // ---- the blocks

  private createBlocks(): Node {
    const look = this.currentSettings;
    const { blocksCount } = look;
    const { width, height } = this.bgSize;
    const content = new Node();
    const put = (block: Node, x: number, y: number) => {
      block.setPosition(x, y);
      content.addChild(block);
    };
    const slot = (index: number) =>
      ((height - headRoom) * (blocksCount - index - 0.5)) / blocksCount + footRoom;

    this.blocks.clear();
    const shown = kinds.filter((kind) => this.friends[kind].length > 0).slice(0, blocksCount);
    for (const [index, kind] of shown.entries()) {
      const block = new AvatarBlock(kind, this.friends[kind], look);
      block.button.addClickEventListener(
        () => void (kind === 'send_live' ? this.acceptLives() : this.sendLives(kind)),
      );
      this.blocks.set(kind, block);
      put(block, width / 2 + iconRoom, slot(index));
    }
    this.updateAcceptButton();

    const [message] = shown.length === 0 ? this.adminMessages : [];
    if (message) {
      const [x, y] = look.messageBlock.place;
      put(this.createMessage(message), width / 2 + x, height / 2 + y);
    }
    const isEmpty = shown.length === 0 && !message;
    if (shown.length < blocksCount) {
      put(this.createInvitation(), width / 2, isEmpty ? height / 2 : slot(blocksCount - 1));
    }
    return content;
  }

  /** Called after a response, which may arrive while the dialog is closing. */
  private redraw(): void {
    if (!this.isClosed) this.updateView();
  }

  /** Shows the remaining friends, or moves up the next blocks. */
  private updateBlock(kind: BlockKind): void {
    const friends = this.friends[kind];
    if (friends.length > 0) this.blocks.get(kind)?.updateText(friends);
    else this.updateView();
  }

  /** The oldest friends have faces in the row; those beyond the fifth have none. */
  private facesOf(kind: BlockKind, friends: readonly Sender[]): Node[] {
    return friends.flatMap((friend) => this.blocks.get(kind)?.portraitOf(friend) ?? []);
  }

  /** Nothing can be pressed meanwhile. */
  private async fade(faces: readonly Node[]): Promise<void> {
    if (faces.length === 0) return;
    this.pauseInput();
    for (const face of faces) face.run(fadeOut(fadeTime));
    await this.run(wait(fadeTime));
    this.resumeInput();
  }

  private middleOf(face: Node): Point {
    return this.fromScreen(face.toScreen({ x: face.width / 2, y: face.height / 2 }));
  }

  /** A life that was sent or received. It isn't attached to the block, which may be gone before it is. */
  private raiseHeart(place: Point): void {
    const { z, grow, rise, height } = heart;
    const life = new Sprite('life_gift.png');
    life.position = place;
    life.scale = 0;
    this.addChild(life, z);
    life.run(
      sequence(
        scaleTo(grow, 1).ease(backOut()),
        together(moveBy(rise, 0, height).ease(easeOut(2)), sequence(wait(rise / 2), fadeOut(rise / 2))),
        removeSelf(),
      ),
    );
  }

  // ---- lives for friends

  /**
   * Sends lives to one friend after another. The outcome of a request counts for the friend it was for, even if
   * another block's button was pressed meanwhile; that block's friends are then next.
   */
  private async sendLives(kind: 'ask_live' | 'help_friends'): Promise<void> {
    this.report(kind === 'ask_live' ? 'accept_life_request' : 'help_new_friend');
    if (kind === 'help_friends' && Integration.isPlatform('vk_mobile')) {
      this.helpWithoutBoxes();
      return;
    }
    const friends = this.friends[kind];
    this.currentRequestsType = kind;
    for (let [friend] = friends; friend && this.currentRequestsType === kind; [friend] = friends) {
      const { id: receiver, request_id: answerTo } = friend;
      const answered = answerTo === undefined ? {} : { answerTo };
      const end = await sendRequest({ receiver, key: 'send_live', source, ...answered });
      if (end === 'failed' || this.isClosed) return;
      friends.shift();
      const faces = this.facesOf(kind, [friend]);
      if (end === 'sent') for (const face of faces) this.raiseHeart(this.middleOf(face));
      await this.fade(faces);
    }
    this.updateBlock(kind);
  }

  /** VK's mobile page has no box for friends who haven't asked for anything. */
  private helpWithoutBoxes(): void {
    for (const { id } of this.friends.help_friends.splice(0)) {
      reportRequest({ receiver_id: id, type: 'send_live', source });
    }
    this.updateBlock('help_friends');
  }

  // ---- lives from friends

  /** As many as the player is missing. After a refusal the friends are back in the row. */
  private async acceptLives(): Promise<void> {
    this.report('accept_life');
    const friends = this.friends.send_live;
    const accepted = friends.splice(0, this.player.leftLivesToMax());
    this.isAccepting = accepted.length > 0;
    this.updateAcceptButton();
    if (!this.isAccepting) return;

    const faces = this.facesOf('send_live', accepted);
    const places = faces.map((face) => this.middleOf(face));
    const request_ids = accepted.flatMap(({ request_id }) => request_id ?? []);
    endpoints.acceptAppRequests({ type_name: 'send_live', request_ids }, (end) => {
      this.isAccepting = false;
      if ('answer' in end) this.takeLives(end.answer, places);
      else {
        friends.unshift(...accepted);
        this.redraw();
      }
      this.updateAcceptButton();
    });
    await this.fade(faces);
    this.updateBlock('send_live');
  }

  /** Applies even if the dialog has been closed meanwhile, since the server has granted them. */
  private takeLives(answer: ServerAnswers['app_requests_accepted'], places: readonly Point[]): void {
    const { lives = 0 } = answer;
    if (lives > 0) {
      this.player.addLives(lives);
      events.raise(GameEvents.livesUpdated);
    }
    takeInboxCount(answer);
    for (const place of places.slice(0, lives)) this.raiseHeart(place);
  }

  private updateAcceptButton(): void {
    const canAccept = !this.isAccepting && this.player.leftLivesToMax() > 0;
    this.blocks.get('send_live')?.button.setEnabled(canAccept);
  }

  // ---- messages and invitations

  private createMessage(message: AdminMessage): MessageBlock {
    const block = new MessageBlock(message, this.currentSettings);
    block.moreButton.addClickEventListener(() => this.visit(message));
    block.hideButton.addClickEventListener(() => this.hide(message));
    return block;
  }

  private visit({ id, url, displayed }: AdminMessage): void {
    this.report(`admin_message/${id}/visit`);
    if (!displayed) {
      endpoints.markDisplayedAdminMessage({ message_id: id }, (end) => {
        if (!('answer' in end)) return;
        takeInboxCount(end.answer);
        const { message } = end.answer;
        this.adminMessages = this.adminMessages.map((one) =>
          one.id === message.id ? { ...one, displayed: message.displayed } : one,
        );
        this.redraw();
      });
    }
    openUrl(url);
  }

  private hide({ id }: AdminMessage): void {
    this.report(`admin_message/${id}/hide`);
    endpoints.hideAdminMessage({ message_id: id }, (end) => {
      if (!('answer' in end)) return;
      takeInboxCount(end.answer);
      this.adminMessages = end.answer.adminMessages;
      this.redraw();
    });
  }

  private createInvitation(): TextBlock {
    const block = new TextBlock(this.currentSettings);
    block.button.addClickEventListener(() => {
      this.report('invite_friends');
      services.requests.showInvitation();
    });
    return block;
  }
}
