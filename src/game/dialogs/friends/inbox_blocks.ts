/**
 * What the inbox shows, one block below the other: friends with one button for all of them, a message from the
 * developers, and the invitation. Blocks are created from data whenever the inbox is laid out; what their buttons do
 * is up to the inbox.
 */
import { NineSlice, type Node, Sprite } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { cutText } from '../../components/cut_text';
import { Label } from '../../components/label';
import { createPortrait } from '../../components/portrait';
import type { Pair } from '../../data/layout/table';
import { from, putOn } from '../../layout/places';
import { LAYOUT_HORIZONTAL, UIHelper } from '../../layout/ui_helper';
import { splitString } from '../../lib/split_string';
import { isRightToLeft, t } from '../../platform/i18n';
import type { AdminMessage, FriendRecord, UserId } from '../../transport/server/answers';
import type { InboxLook } from './inbox_looks';

/** Friends who ask for a life, who have sent one, and who have just started to play. */
export type BlockKind = 'ask_live' | 'send_live' | 'help_friends';

/** `request_id`: the id of the friend's own request, if there is one. */
export interface Sender extends FriendRecord {
  readonly request_id?: UserId;
}

const inset = 22;
/** The margin of texts on each side of their block. */
const margin = 30;
const heartGap = 20;

class Block extends NineSlice {
  constructor(frame: string, [width, height]: Pair) {
    super(frame, inset);
    this.setContentSize(width, height);
    this.cascadeOpacity = true;
  }
}

// ---- friends

/** The maximum number of faces in a block. */
const sendersCount = 5;
/** The middle of the leftmost face's left edge, and the distance between faces, by their number. */
const row = { x: 140, y: 90, steps: [0, 0, 40, 40, 40, 30] } as const;
/** The part of the block's width that a name may take up: its sentence then fits into two lines. */
const nameShare = 0.5;
/** Between five faces and the button. */
const faceGap = 12;

const icons: Readonly<Record<BlockKind, string>> = {
  ask_live: 'ask_friends.png',
  send_live: 'send_live_icon.png',
  help_friends: 'message_friend.png',
};
const buttonTexts = { ask_live: 'send', send_live: 'accept', help_friends: 'help' } as const;

const portraitName = ({ request_id, id }: Sender): string => `avatar_${request_id ?? id}`;

function headerText(kind: BlockKind, friends: readonly Sender[], cut: (name: string) => string): string {
  const [friend] = friends;
  const gender = friend?.gender === 'female' ? 'female' : 'male';
  const options = { name: cut(friend?.name ?? ''), count: friends.length - 1 };
  return kind === 'help_friends'
    ? t(`inbox.friend_message.${gender}`, options)
    : t(`inbox.request_text.${gender}.${kind}`, options);
}

export class AvatarBlock extends Block {
  readonly button: Button;
  private readonly header: Label;

  /** The first friend's name represents them all, and is last in the row, on top of the others. */
  constructor(
    private readonly kind: BlockKind,
    friends: readonly Sender[],
    private readonly look: InboxLook,
  ) {
    super('inbox_block_bg.png', look.avatarBlock.size);
    this.name = kind;
    const { icon, header, button } = look.avatarBlock;
    putOn(this, new Sprite(icons[kind]), from.bottomLeft(...icon));

    this.header = new Label('', look.textSize, Label.colors.dark, 'left');
    this.header.setAnchor(isRightToLeft() ? 1 : 0, 1);
    this.header.setMaxWidth(this.width - header[0] - margin);
    putOn(this, this.header, isRightToLeft() ? from.topRight(-margin, header[1]) : from.topLeft(...header));
    this.updateText(friends);

    const shown = friends.slice(0, sendersCount);
    for (const [index, friend] of [...shown.entries()].toReversed()) {
      const portrait = createPortrait(friend.avatar);
      const x = row.x + (shown.length - 1 - index) * (row.steps[shown.length] ?? 0);
      portrait.name = portraitName(friend);
      putOn(this, portrait, from.bottomLeft(x + portrait.width / 2, row.y));
    }

    this.button = new Button(t(`inbox.${buttonTexts[kind]}`))
      .setSize(look.buttonSize)
      .setName(buttonTexts[kind]);
    this.button.setMaxWidth(Math.min(look.buttonMaxWidth, this.roomForButton()));
    this.button.setAnchor(1, 0);
    putOn(this, this.button, from.bottomRight(...button));
  }

  private roomForButton(): number {
    const portraitWidth = new Sprite('default_ava_big.png').width;
    const rowEnd = row.x + (sendersCount - 1) * row.steps[sendersCount] + portraitWidth;
    return this.width + this.look.avatarBlock.button[0] - rowEnd - faceGap;
  }

  updateText(friends: readonly Sender[]): void {
    const { headerLength, textSize, avatarBlock } = this.look;
    const width = avatarBlock.size[0] * nameShare;
    this.header.setString(
      splitString(
        headerText(this.kind, friends, (name) => cutText(name, textSize, width)),
        headerLength,
      ),
    );
  }

  portraitOf(friend: Sender): Node | undefined {
    return this.childByName(portraitName(friend));
  }
}

// ---- a message

/** The minimum gap beside and between the two buttons. */
const buttonGap = 30;

export class MessageBlock extends Block {
  readonly moreButton: Button;
  readonly hideButton: Button;

  constructor({ id, text, displayed }: AdminMessage, look: InboxLook) {
    const { size, header, icon, text: textY, buttons } = look.messageBlock;
    super('inbox_block_bg.png', size);
    this.name = 'messageBlock';
    const writer = putOn(
      this,
      new Sprite(id % 2 === 0 ? 'message_male.png' : 'message_female.png'),
      from.bottomLeft(...icon),
    );
    const title = new Label(t('inbox.admin_message'), Label.sizes.medium, Label.colors.dark);
    title.setMaxWidth(this.width - 2 * margin);
    putOn(this, title, from.top(0, header));

    const left = icon[0] + writer.width / 2;
    const words = new Label(splitString(text, look.textLength), look.textSize, Label.colors.dark);
    const middle = (left + this.width - margin) / 2;
    const room = { width: this.width - margin - left, height: 2 * (this.height + header - textY - margin) };
    UIHelper.shrinkToFit(words, room.width, room.height);
    putOn(this, words, from.bottomLeft(middle, textY));

    const widest = Math.min(look.buttonMaxWidth, (this.width - 3 * buttonGap) / 2);
    const createButton = (key: 'more' | 'hide') =>
      new Button(t(`inbox.${key}`)).setSize(look.buttonSize).setMaxWidth(widest).setName(key);
    this.moreButton = createButton('more');
    this.hideButton = createButton('hide').setColor(Button.colors.blue).setEnabled(displayed);
    const pair = [this.moreButton, this.hideButton];
    UIHelper.positionEquallyOnNode(this, LAYOUT_HORIZONTAL, pair);
    for (const button of pair) {
      button.y = buttons;
      this.addChild(button);
    }
  }
}

// ---- the invitation

export class TextBlock extends Block {
  readonly button: Button;

  constructor(look: InboxLook) {
    const { size, text, button, buttonTextSize, heartScale } = look.inviteBlock;
    super('inbox_text_bg.png', size);
    const words = splitString(t('inbox.invite_more_friends'), look.headerLength);
    const label = new Label(words, look.textSize, Label.colors.dark);
    label.setMaxWidth(this.width - 2 * margin);
    putOn(this, label, from.top(0, text));
    const heart = new Sprite('ask_friends.png');
    heart.scale = heartScale;
    this.button = new Button()
      .setSize(look.buttonSize)
      .setColor(Button.colors.blue)
      .setComplexLabel([heart, new Label(t('common.invite'), buttonTextSize)], heartGap)
      .setName('invite');
    this.button.setAnchor(0.5, 0);
    putOn(this, this.button, from.bottom(0, button));
  }
}
