/**
 * The strip of friends' best scores on a level. Rows without a friend offer an invitation instead. Its dialog fetches
 * the scores and builds a new strip from the same response at every relayout; without a response the list is empty.
 */
import { events, Node, Pressable, Sprite, type TouchPhase } from '../../../engine';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { white } from '../../components/buttons/feedback';
import { ImageButton } from '../../components/buttons/image_button';
import { Label, type LabelSize } from '../../components/label';
import { UrlSpriteLoader } from '../../components/waiting/url_sprite_loader';
import type { RequestContext } from '../../events/event_values';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import { positions, type Settings } from '../../layout/positions';
import { UIHelper } from '../../layout/ui_helper';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';
import { currentLocale, t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { services } from '../../platform/services/services';
import { sendRequest } from '../../transport/friends/send_request';
import type { FriendRecord, HighscoreRecord, ServerAnswers, UserId } from '../../transport/server/answers';
import { endpoints } from '../../transport/server/endpoints';

export interface HighscoresOptions {
  /** The first row stays free. */
  readonly needShift?: boolean;
  /** The sixth row has no number. */
  readonly needHideNumber6?: boolean;
}

interface Look {
  readonly spritePrefix: string;
  readonly highScoreCaptionSize: LabelSize;
  readonly buttonSize: ButtonSize;
  readonly hasTitle: boolean;
  readonly recordListAnchorPoint: readonly [number, number];
  readonly nameAnchorPoint: readonly [number, number];
  readonly perPage: number;
  /** Wider names are cut to the number of characters given below. */
  readonly recordWidth: number;
  readonly recordCharLength: number;
  readonly recordJapaneseCharLength: number;
}

const settings = {
  normal: {
    props: {
      spritePrefix: '',
      highScoreCaptionSize: Label.sizes.small,
      buttonSize: Button.sizes.medium,
      hasTitle: true,
      recordListAnchorPoint: [0.5, 0.5],
      nameAnchorPoint: [0.5, 0.5],
      perPage: 6,
      recordWidth: 185,
      recordCharLength: 11,
      recordJapaneseCharLength: 6,
    },
  },
  vertical: {
    props: {
      spritePrefix: 'vertical_',
      highScoreCaptionSize: Label.sizes.medium,
      buttonSize: Button.sizes.big,
      hasTitle: false,
      recordListAnchorPoint: [0.5, 1],
      nameAnchorPoint: [0, 0.5],
      perPage: 3,
      recordWidth: 342,
      recordCharLength: 16,
      recordJapaneseCharLength: 9,
    },
  },
} as const satisfies Settings & Record<string, { props: Look }>;

/** The dialogs that report what the player does here, with their names in the reports. */
const reportedHosts: Readonly<Record<string, string | undefined>> = {
  StartLevelDialog: 'start',
  LevelSuccessDialog: 'victory',
};

/** Names of wide characters become a little smaller, then shorter. */
const leastNameScale = 0.8;

export class Highscores extends Sprite {
  readonly settings = settings;
  readonly props: Look = settings.normal.props;

  readonly recordList = new Node();
  readonly inviteButton: Button;
  /** The part of the response that is shown. */
  private highscores: readonly HighscoreRecord[] = [];
  private friendsForInvite: readonly FriendRecord[] = [];
  /** What to update when a request has been sent, by its key and receiver. */
  private readonly marks = new Map<string, () => void>();
  private readonly googleAnalyticsPath: string | undefined;

  constructor(
    levelId: LevelId,
    context = '',
    private readonly highscoreRequest?: Partial<ServerAnswers['highscores_loaded']>,
    private readonly options: HighscoresOptions = {},
  ) {
    super();
    positions.defineSettingsFor(this);
    const { spritePrefix, hasTitle, recordListAnchorPoint, perPage, buttonSize } = this.props;
    this.setFrame(`${spritePrefix}high_score_bg.png`);
    const host = reportedHosts[context];
    this.googleAnalyticsPath = host && `/level/${levelId}/${host}`;

    if (hasTitle) putOn(this, new Label(t('match3.highscores')), positions.highscoreTitle);
    const rowStep = positions.highscoreFriend(this, 0).y - positions.highscoreFriend(this, 1).y;
    this.recordList.setContentSize(this.width, perPage * rowStep);
    this.recordList.setAnchor(...recordListAnchorPoint);
    putOn(this, this.recordList, positions.highscoreFriendList);
    this.inviteButton = new Button(t('common.invite')).setSize(buttonSize).setColor(Button.colors.blue);
    this.inviteButton.addTouchEventListener((_button, phase) => this.inviteButtonEvent(phase));
    putOn(this, this.inviteButton, positions.highscoreInviteButton);
    // A touch on the strip must not count as one outside the dialog's box.
    this.onTouch({ began: (touch) => this.containsScreenPoint(touch), lasting: true });
  }

  override onEnter(): void {
    super.onEnter();
    events.on(GameEvents.requestSuccess, (request) => this.onRequestSuccess(request), this);
    this.fillList();
  }

  override onExit(): void {
    events.offAll(this);
    super.onExit();
  }

  private fillList(): void {
    const { highscores = [], friends_for_invite = [] } = this.highscoreRequest ?? {};
    const shift = this.options.needShift ? 1 : 0;
    const rows = this.props.perPage - shift;
    this.highscores = highscores.slice(0, rows);
    this.friendsForInvite = friends_for_invite.slice(0, rows - this.highscores.length);
    this.marks.clear();
    this.recordList.removeAllChildren();
    const records = [
      ...this.highscores.map((friend, index) => this.createFriendScoreRecord(friend, index)),
      ...this.friendsForInvite.map((friend) => this.createFriendInviteRecord(friend)),
    ];
    for (const [index, record] of records.entries()) {
      putOn(this.recordList, record, (list) => positions.highscoreFriend(list, shift + index));
    }
  }

  // ---- rows

  createFriendScoreRecord(friend: HighscoreRecord, index: number): Node {
    const player = getCurrentPlayer();
    const isPlayer = friend.id === player.id;
    const row = new Sprite(isPlayer ? `${this.props.spritePrefix}high_score_current.png` : undefined);
    this.shapeRow(row);
    const place = index + 1;
    const isNumbered = place !== 6 || !this.options.needHideNumber6;
    putOn(row, new Label(isNumbered ? place : ''), positions.highscoreFriendPlace);
    this.addFriend(row, friend.name, isPlayer ? player.avatar : friend.avatar);
    putOn(row, new Label(friend.score, this.props.highScoreCaptionSize), positions.highscoreFriendScore);
    if (!isPlayer && friend.life_sent !== undefined && !Integration.isPlatform('vk_mobile')) {
      this.addSendButton(row, friend.id, friend.life_sent);
    }
    return row;
  }

  createFriendInviteRecord(friend: FriendRecord): Node {
    const row = new Pressable();
    this.shapeRow(row);
    row.addTouchEventListener((_row, phase) => this.inviteFriendButtonEvent(friend.id, phase));
    this.addFriend(row, friend.name, friend.avatar);
    if (this.props.hasTitle) {
      const invitation = new Label(t('common.invite'), this.props.highScoreCaptionSize);
      putOn(row, invitation, positions.highscoreFriendScore);
    }
    const envelope = putOn(row, new Sprite('mail.png'), positions.highscoreFriendSendButton);
    envelope.name = 'inviteButton';
    this.marks.set(`invite ${friend.id}`, () => {
      envelope.setFrame('complete.png');
      row.setEnabled(false);
    });
    return row;
  }

  /** A name in a list: if it is too wide, it ends in "…". */
  getRecordLabel(text: string): Label {
    const { recordWidth, recordCharLength, recordJapaneseCharLength, highScoreCaptionSize } = this.props;
    const label = new Label(text, highScoreCaptionSize);
    if (label.width <= recordWidth) return label;
    const locale = currentLocale();
    // By complete characters: an emoji in a name is never cut in two.
    const kept = [...text].slice(0, locale === 'ja' ? recordJapaneseCharLength : recordCharLength);
    const write = () => label.setString(locale === 'fa' ? `…${kept.join('')}` : `${kept.join('')}…`);
    write();
    while (label.width > recordWidth / leastNameScale) {
      kept.pop();
      write();
    }
    return UIHelper.shrinkToFit(label, recordWidth);
  }

  private shapeRow(row: Node): void {
    const { width, height } = positions.highscoreFriendSize();
    row.setContentSize(width, height);
    row.setAnchor(0.5, 1);
  }

  private addFriend(row: Node, name: string, avatar: string | null | undefined): void {
    putOn(row, new Sprite('default_ava_friend.png'), positions.highscoreFriendAvatarFrame);
    const url = Player.avatarUrl(avatar);
    if (url) {
      new UrlSpriteLoader(url, {
        target: row,
        position: positions.highscoreFriendAvatar(),
        size: positions.highscoreAvatarSize(),
      });
    }
    const label = this.getRecordLabel(name);
    label.setAnchor(...this.props.nameAnchorPoint);
    putOn(row, label, positions.highscoreFriendName);
  }

  private addSendButton(row: Node, friendId: UserId, isSent: boolean): void {
    const button = putOn(row, new ImageButton('live.png'), positions.highscoreFriendSendButton);
    button.addTouchEventListener((_button, phase) => this.sendButtonEvent(friendId, phase));
    const mark = () => {
      button.setFrame('live_sent.png');
      button.disable();
      button.tint = white;
    };
    this.marks.set(`send_live ${friendId}`, mark);
    if (isSent) mark();
  }

  // ---- requests

  inviteButtonEvent(phase: TouchPhase): void {
    if (phase !== 'ended') return;
    this.report('invite_friends');
    services.requests.showInvitation();
  }

  sendButtonEvent(friendId: UserId, phase: TouchPhase): void {
    if (phase !== 'ended') return;
    this.report('send_life');
    this.sendLifeRequestFor(friendId);
  }

  async inviteFriendButtonEvent(friendId: UserId, phase: TouchPhase): Promise<void> {
    if (phase !== 'ended') return;
    const end = await sendRequest({ receiver: friendId, key: 'invite' });
    if (end === 'sent') endpoints.updateLastInvitedFriends({ receiver_ids: friendId });
  }

  sendLifeRequestFor(friendId: UserId): void {
    if (friendId === getCurrentPlayer().id) return;
    void sendRequest({ receiver: friendId, key: 'send_live', source: 'highscores' });
  }

  /** Marks the friend's row, even in a strip rebuilt since the request. After a refusal it can be pressed again. */
  onRequestSuccess(request: RequestContext | null): void {
    if (request) this.marks.get(`${request[1]} ${request[0]}`)?.();
  }

  private report(action: string): void {
    if (this.googleAnalyticsPath) services.analytics.logScreen(`${this.googleAnalyticsPath}/${action}`);
  }
}
