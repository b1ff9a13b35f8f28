/**
 * The moves, or those of an alarm clock, have run out: the player may have more for coins, for a film or with a friend's
 * help, or gives the level up by closing. The moves themselves are added by the level, which hears the same events.
 */
import { DrawNode, events, Node, point, Sprite } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { Button, type ButtonSize } from '../../components/buttons/button';
import { Label, type LabelSize } from '../../components/label';
import { PriceInCoins } from '../../components/prices/price_in_coins';
import { GoalSprite, type GoalSpriteSize, GoalsProgress } from '../../components/progress/goal_sprite';
import { UrlSpriteLoader } from '../../components/waiting/url_sprite_loader';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import { UIHelper } from '../../layout/ui_helper';
import { decorators } from '../../match3_level/model/codes';
import { Level } from '../../match3_level/model/level';
import { Goal } from '../../match3_level/model/objects/goal';
import { Player } from '../../models/player/player';
import { currentLocale, t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import type { RewardedPlacement } from '../../platform/services/advertising';
import { services } from '../../platform/services/services';
import type { FriendRecord } from '../../transport/answers';
import { buyForCoins } from '../../transport/buy';
import { endpoints } from '../../transport/endpoints';
import { Dialog, type Looks } from '../dialog';
import { levelCaption } from './level_caption';

interface Look {
  readonly dottedLine: string;
  readonly textSize: LabelSize;
  readonly buttonSize: ButtonSize;
  readonly goalSize: GoalSpriteSize;
  readonly buttonTextSize: LabelSize;
  /** For languages of long words. */
  readonly smallButtonTextSize: LabelSize;
}

const looks = {
  normal: {
    dottedLine: 'dotted_line.png',
    textSize: Label.sizes.medium,
    buttonSize: Button.sizes.medium,
    goalSize: GoalSprite.sizes.medium,
    buttonTextSize: Label.sizes.medium_large,
    smallButtonTextSize: Label.sizes.medium,
  },
  vertical: {
    dottedLine: 'vertical_dotted_line.png',
    textSize: Label.sizes.large,
    buttonSize: Button.sizes.big,
    goalSize: GoalSprite.sizes.big,
    buttonTextSize: Label.sizes.large,
    smallButtonTextSize: Label.sizes.medium_large,
  },
} as const satisfies Looks<Look>;

const localesOfLongWords: readonly string[] = ['ja', 'de', 'es'];
const filmIconGap = 30;
/** The side of the picture in the portrait's frame. */
const portraitOpening = 100;
const portraitGap = 10;

/** The white of the dial, as shares of the clock's picture, and how large a dial the number is made for. */
const clockFace = { y: 0.464, radius: 0.275, numberRadius: 18 } as const;

/** What the network's box for requests reports; the third is the request's id there. */
type RequestOutcome = readonly [unknown?, unknown?, id?: string | number];

/** The goal's picture of an alarm clock, with a 0 in place of its hands. */
function stoppedClock(size: GoalSpriteSize): Sprite {
  const clock = new GoalSprite(new Goal(decorators.alarm_clock, 0, null), size);
  const { width, height } = clock;
  const face = point(width / 2, height * clockFace.y);
  const dial = new DrawNode();
  dial.dot(face, width * clockFace.radius, 0xffffff);
  const count = new Sprite('alarm/0.png');
  count.position = face;
  count.scale = (width * clockFace.radius) / clockFace.numberRadius;
  for (const part of [dial, count]) clock.addChild(part);
  return clock;
}

export class MovesEndedDialog extends Dialog<Look> {
  /** "tall" when there is a second way to more moves. */
  currentMode: 'normal' | 'tall' = 'normal';
  friends: FriendRecord[] = [];
  /** coins */
  readonly price: number;
  private readonly advertisingZone: RewardedPlacement;
  private readonly screenPath: string;
  private readonly title: Label;
  private readonly note: Label;
  private readonly goals = new Node();
  private readonly buyButton = new Button().setName('buy');
  private secondButton: Button | undefined;

  constructor(readonly level: Level) {
    super();
    const isOutOfMoves = this.isOutOfMoves();
    this.screenPath = `/level/${level.id}/no_moves${isOutOfMoves ? '' : '_alarm'}`;
    this.advertisingZone = isOutOfMoves ? 'moves' : 'alarm_clock_moves';
    this.price = Level.basicMovesPrice * (level.movesIncrementTimes + 1);

    const box = this.createMainBox(positions.movesEndedDialog(this.currentMode));
    this.addCaption(levelCaption(level.id));
    this.addCloseButton();
    this.title = new Label(t('moves_ended.title'), this.currentSettings.textSize, Label.colors.dark);
    this.note = new Label(t('moves_ended.note'), this.currentSettings.textSize, Label.colors.dark);
    for (const part of [this.title, this.goals, this.note, this.buyButton]) box.addChild(part);
    this.buyButton.addClickEventListener(() => this.buy());
    this.updateView();
    this.displayDialog();
  }

  protected override get settings() {
    return looks;
  }

  override playDisplaySound(): void {
    audioManager.playSound(AudioManager.sounds.negativeDialog);
  }

  override onEnter(): void {
    super.onEnter();
    services.analytics.logScreen(this.screenPath);
    const goOn = () => this.closeDialog();
    this.addCustomListener(GameEvents.buyMoves, goOn);
    this.addCustomListener(GameEvents.buyAlarmClockMoves, goOn);
    const leave = () => this.closeDialog(() => this.onClose());
    this.addCustomListener(GameEvents.advertisingSuccess, leave);
    this.addCustomListener(GameEvents.advertisingFailed, leave);
    this.addCustomListener<RequestOutcome>(GameEvents.requestSuccess, (outcome) =>
      this.onRequestSuccess(outcome),
    );
    this.addCustomListener(GameEvents.requestFailed, () => this.nextFriendForRequest());
    this.addCustomListener(GameEvents.requestCancelled, () => {
      if (this.friends.length > 1) this.nextFriendForRequest();
    });
    if (services.advertising.checkRewarded(this.advertisingZone)) this.updateView();
    else this.loadFriendForAskMoves();
  }

  // ---- the level

  private isOutOfMoves(): boolean {
    return this.level.moves <= 0;
  }

  alarmClockMovesEnded(): boolean {
    return this.level.alarmClocks().some(({ alarmClockMoves }) => (alarmClockMoves ?? 1) <= 0);
  }

  private isStuck(): boolean {
    return this.isOutOfMoves() || this.alarmClockMovesEnded();
  }

  override onClose(): void {
    if (this.isStuck()) events.raise(GameEvents.levelFailed);
  }

  // ---- layout

  override updateView(options: RelayoutOptions = {}): void {
    const look = this.currentSettings;
    this.drawBuyButton();
    this.updateSecondButton();
    const mode = this.currentMode;
    this.setSize(positions.movesEndedDialog(mode));
    const { bgSize } = this;
    for (const text of [this.title, this.note]) {
      text.setSize(look.textSize);
      this.fitText(text);
    }
    this.title.position = positions.movesEndedTitle(bgSize, mode);
    this.note.position = positions.movesEndedNote(bgSize, mode);
    this.goals.position = positions.movesEndedGoals(bgSize, mode);
    this.drawGoals();
    this.buyButton.position = positions.movesEndedBuyButton(bgSize, mode);
    if (this.secondButton) this.secondButton.position = positions.movesEndedAskButton(bgSize);
    super.updateView(options);
  }

  private drawGoals(): void {
    const { dottedLine, goalSize } = this.currentSettings;
    this.goals.removeAllChildren();
    const put = (node: Node, { x, y }: { x: number; y: number }) => {
      node.setPosition(x, y);
      this.goals.addChild(node);
    };
    put(new Sprite(dottedLine), positions.movesEndedGoalsOverline(this.goals));
    put(new Sprite(dottedLine), positions.movesEndedGoalsUnderline(this.goals));
    if (this.isOutOfMoves()) {
      const { goals } = this.level;
      put(new GoalsProgress(goals, goalSize), positions.movesEndedGoalsGoal(this.goals, goals.length));
      return;
    }
    put(stoppedClock(goalSize), { x: 0, y: 0 });
  }

  getButtonFontSize(): LabelSize {
    const { buttonTextSize, smallButtonTextSize } = this.currentSettings;
    return localesOfLongWords.includes(currentLocale()) ? smallButtonTextSize : buttonTextSize;
  }

  private drawBuyButton(): void {
    const { buttonSize, buttonTextSize } = this.currentSettings;
    this.buyButton
      .setSize(buttonSize)
      .setMinWidth(positions.movesEndedButtonMinWidth())
      .setComplexLabel(
        [
          new Label(t('moves_ended.buy_moves'), this.getButtonFontSize()),
          new PriceInCoins(this.price, { fontSize: buttonTextSize }),
        ],
        positions.movesEndedBuyButtonPrice(),
      );
  }

  // ---- for coins

  private buy(): void {
    services.analytics.logScreen(`${this.screenPath}/purchase/${this.price}`);
    const { level, price } = this;
    void buyForCoins(this, () => {
      if (!this.isStuck()) return undefined;
      const data = {
        times: level.movesIncrementTimes,
        levelId: level.id ?? '',
        revisionId: level.revisionId,
        alarmClockEnded: this.alarmClockMovesEnded(),
      };
      return {
        eventName: this.isOutOfMoves() ? GameEvents.buyMoves : GameEvents.buyAlarmClockMoves,
        price,
        data,
      };
    });
  }

  // ---- for a film, or with a friend's help: never both

  private updateSecondButton(): void {
    this.secondButton?.removeFromParent();
    this.secondButton = undefined;
    const [friend] = this.friends;
    if (services.advertising.checkRewarded(this.advertisingZone)) this.addAdvertisingButton();
    else if (friend) this.addAskButton(friend);
    this.currentMode = this.secondButton ? 'tall' : 'normal';
  }

  private addSecondButton(name: string, press: () => void): Button {
    const button = new Button()
      .setName(name)
      .setColor(Button.colors.blue)
      .setSize(this.currentSettings.buttonSize)
      .setMinWidth(positions.movesEndedButtonMinWidth());
    button.addClickEventListener(press);
    this.background?.addChild(button);
    this.secondButton = button;
    return button;
  }

  private addAdvertisingButton(): void {
    const text = new Label(t('moves_ended.advertising'), this.getButtonFontSize());
    this.addSecondButton('advertising', () =>
      services.advertising.showRewarded(this.advertisingZone),
    ).setComplexLabel([new Sprite('clapperboard.png'), text], filmIconGap);
  }

  private addAskButton({ avatar }: FriendRecord): void {
    if (this.level.movesAsked || Integration.isPlatform('vk_mobile')) return;
    const text = new Label(t('moves_ended.ask_friends'), this.getButtonFontSize());
    const button = this.addSecondButton('ask', () => this.ask()).setLabel(text);
    button.setWidth(this.buyButton.width);
    const portrait = new Sprite('default_ava_big.png');
    new UrlSpriteLoader(Player.avatarUrl(avatar), {
      target: portrait,
      size: [portraitOpening, portraitOpening],
      position: positions.movesEndedFriendAvatar(portrait),
    });
    portrait.scale = positions.avatarSize().width / portraitOpening;
    portrait.position = positions.movesEndedAskButtonIcon(button);
    button.addChild(portrait);
    text.position = positions.movesEndedAskButtonTitle(button);
    const room = portrait.boundingBox().x - portraitGap;
    UIHelper.shrinkToFit(text, 2 * (room - text.x), undefined, text.scale);
  }

  private loadFriendForAskMoves(): void {
    if (Integration.isNative || this.level.movesAsked) return;
    endpoints.loadFriendForAskMoves((end) => {
      if (this.isClosed || 'failure' in end) return;
      this.friends = [...(end.answer.friends ?? [])];
      if (this.friends.length > 0) this.updateView();
    });
  }

  private ask(): void {
    const [friend] = this.friends;
    if (!friend) return;
    services.analytics.logScreen(`${this.screenPath}/ask_friend`);
    services.requests.send(friend.id, 'send_live', t('moves_ended.request_text'));
  }

  private onRequestSuccess(outcome: RequestOutcome | undefined): void {
    const [friend] = this.friends;
    if (!friend) return;
    events.raise(this.isOutOfMoves() ? GameEvents.askMoves : GameEvents.askAlarmClockMoves);
    this.level.movesAsked = true;
    const id = outcome?.[2];
    endpoints.createAppRequest({
      ...(id === undefined ? {} : { request_id: id }),
      receiver_id: friend.id,
      type: 'send_live',
      source: 'moves_ended_dialog',
    });
    this.closeDialog();
  }

  private nextFriendForRequest(): void {
    this.friends.shift();
    this.updateView();
  }
}
