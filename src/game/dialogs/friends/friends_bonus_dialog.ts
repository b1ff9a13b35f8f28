/**
 * A reward for every five friends who have started to play after an invitation from the player. A row shows the five
 * steps of the current cycle, and one of them at a time can be collected. The game server is asked first; what it
 * grants flies from its position in the row to the middle of the box.
 */
import {
  easeOut,
  fadeOut,
  forever,
  moveBy,
  moveTo,
  Node,
  Sprite,
  scaleTo,
  sequence,
  wait,
} from '../../../engine';
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { ProgressBar } from '../../components/progress/progress_bar';
import { createRays } from '../../components/rewards/rays';
import { Reward } from '../../components/rewards/reward';
import { GameEvents } from '../../events/game_events';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';
import { nameAndCount, type RewardBundle } from '../../models/player/reward';
import { findText, t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { ask } from '../../transport/actions/ask';
import { initiateEvent } from '../../transport/actions/game_events';
import { Dialog } from '../dialog';

/** s, and sizes at its end */
const flight = { duration: 0.6, scale: 1.3, raysScale: 0.9 } as const;
/**
 * Height of the node that holds the row; its width comes from the layout.
 */
const blockHeight = 240;
/** The minimum distance between a friend and the number of friends. */
const stepGap = 4;

/**
 * The four moves add up to zero, so a prize doesn't drift however long it shakes. One round takes
 * 4 * 0.1 + 0.5 = 0.9 s.
 */
const shake = forever(
  sequence(moveBy(0.1, 2, 0), moveBy(0.1, -2, 0), moveBy(0.1, 2, 0), moveBy(0.1, -2, 0), wait(0.5)),
);

/**
 * What a reward looks like: `frame` and `amount` go to the `Reward` node, while `text` is needed
 * only for the sentence shown after the flight.
 */
interface Prize {
  readonly frame: string;
  readonly amount: number;
  readonly text: string;
}

/** These rewards are coins or boosters for a level. */
function prizeOf({ money, ingameBooster }: RewardBundle): Prize {
  // A booster takes precedence over money, and a bundle with neither becomes 0 coins. For example,
  // `ingameBooster: ['hammer', 7]` gives the frame `boost_hammer` and the amount 7.
  if (!ingameBooster) {
    const amount = money ?? 0;
    return { frame: 'money', amount, text: t('rewards.money', { count: amount }) };
  }
  const [name, amount] = nameAndCount(ingameBooster);
  const booster = findText(`data.boosters.ingame.${name}.name`);
  return { frame: `boost_${name}`, amount, text: t('rewards.ingame_booster', { booster }) };
}

/**
 * Switches between two views in the same box. The row comes with the status and the invite button;
 * a collected reward comes with its text and the continue button. `collect` asks the server,
 * `animateReward` changes to the second view, and `browse` returns to the first with a newly built
 * row.
 */
export class FriendsBonusDialog extends Dialog {
  /**
   * Has to stay above `friendsBonusNumbers`, whose initializer reads it: fields are initialized in
   * the order of their declaration.
   */
  readonly player = getCurrentPlayer();
  /** They stay the same, even when the last of them has been collected. */
  readonly friendsBonusNumbers = this.player.friendsBonusNumbersByCycle();
  private readonly inviteText: Label;
  /**
   * Stays in place for the life of the dialog; only its children are replaced when the row is
   * rebuilt.
   */
  private readonly inviteProgress = new Node();
  private readonly status: Sprite;
  private readonly inviteButton: Button;
  private readonly continueButton: Button;
  private readonly rewardText: Label;
  /** By their steps. */
  private readonly markers = new Map<number, Node>();
  /** The collected reward, in the middle of the box. */
  private readonly reward = new Node();

  /** `updateTimer`: whether it was opened by the map, which happens every few hours. */
  constructor(private readonly updateTimer = false) {
    super();
    this.createMainBox(Dialog.sizes.medium);
    this.addCaption(t('friends_bonus.title'));
    this.inviteText = this.put(
      this.createText(t('friends_bonus.text'), Label.sizes.small),
      positions.friendsBonusText,
    );
    this.inviteProgress.setAnchor(0.5, 0.5);
    this.inviteProgress.setContentSize(positions.friendsBonusInviteProgressWidth(), blockHeight);
    // `animateReward` fades this node only. The bar and the markers set the same flag, so that the
    // fade reaches what is inside them.
    this.inviteProgress.cascadeOpacity = true;
    this.put(this.inviteProgress, positions.friendsBonusInviteProgress);
    this.createInviteProgress();
    this.status = this.put(this.createStatus(), positions.friendsBonusStatus);
    // Both buttons get the same position, so no more than one of them may be visible at a time.
    const createButton = (text: string) =>
      this.put(new Button(text).setSize(Button.sizes.big), positions.friendsBonusInviteButton);
    this.inviteButton = createButton(t('friends_bonus.invite')).setName('invite');
    this.inviteButton.addClickEventListener(() => this.invite());
    this.continueButton = createButton(t('common.continue')).setName('continue');
    this.continueButton.addClickEventListener(() => this.browse());
    this.continueButton.visible = false;
    // At the origin, so that a flight to (0, 0) in this node's coordinates ends in the middle of
    // the box.
    this.put(this.reward, [0, 0]);
    this.rewardText = this.put(this.createText(), positions.friendsBonusRewardText);
    this.rewardText.visible = false;
    this.addCloseButton();
    this.displayDialog();
  }

  private get friendsInvited(): number {
    return this.player.friendsInvited ?? 0;
  }

  override onEnter(): void {
    // Sent only for an opening by the map, so that a player who opens the dialog by hand doesn't
    // shift the time of the next automatic one. Nothing waits for the answer.
    if (this.updateTimer) initiateEvent(GameEvents.showFriendsBonus);
    super.onEnter();
    services.analytics.logScreen(`/friends_bonus/${this.friendsInvited}`);
  }

  override onClose(): void {
    this.runNextDialog();
  }

  private createStatus(): Sprite {
    const plate = new Sprite('label_bg_dark.png');
    const text = new Label(t('friends_bonus.status', { count: this.friendsInvited }));
    // A text centred at the label's x reaches the plate's left edge when its width is twice that
    // x. Subtracting the plate's height leaves half of that height free on each side.
    text.setMaxWidth(2 * positions.friendsBonusStatusLabel().x - plate.height);
    putOn(plate, text, positions.friendsBonusStatusLabel);
    putOn(plate, new Sprite('air_balloon.png'), positions.friendsBonusStatusIcon);
    return plate;
  }

  // ---- the row

  private createInviteProgress(): void {
    // Also runs after a refusal and after a collected reward, so it reads the player's current
    // numbers each time and starts from an empty node.
    const { inviteProgress, friendsBonusNumbers: numbers, friendsInvited, markers } = this;
    const collected = this.player.friendsBonusCollected ?? 0;
    const [first = 0] = numbers;
    const last = numbers.at(-1) ?? 0;
    // With steps from 5 to 25, 12 friends give 7 / 20 = 0.35. Fewer than 5 would be negative and
    // more than 25 above 1, hence the limits.
    const progress = Math.min(1, Math.max(0, (friendsInvited - first) / (last - first)));
    const width = positions.friendsBonusInviteProgressWidth();
    const bar = new ProgressBar(ProgressBar.types.horizontal, { width, progress });
    bar.cascadeOpacity = true;
    inviteProgress.removeAllChildren();
    // Cleared together with the children, or the map would still lead to nodes that have left the
    // row.
    markers.clear();
    putOn(inviteProgress, bar, positions.friendsBonusInviteProgressBg);

    // The lowest step that is reached but not collected. With 5 collected and 12 friends it is 10;
    // with 10 collected there is none, and the row gets no button.
    const next = numbers.find((number) => number > collected && number <= friendsInvited);
    for (const [index, number] of numbers.entries()) {
      // The place depends on the index, but the map's key is the number of friends, which is what
      // `collect` passes on.
      const marker = putOn(inviteProgress, new Node(), () => positions.friendsBonusReward(index));
      marker.cascadeOpacity = true;
      markers.set(number, marker);
      if (number <= collected) {
        putOn(marker, new Sprite('green_circle.png'), positions.friendsBonusRewardBg);
      } else {
        const { frame, amount } = prizeOf(this.player.friendsBonusReward(number));
        // The button covers the amount.
        const prize = new Reward(frame, number === next ? '' : amount);
        putOn(marker, prize, positions.friendsBonusRewardIcon);
        if (number === next) prize.run(shake);
      }
      if (number === next)
        putOn(marker, this.createCollectButton(number), positions.friendsBonusRewardCollect);
      else {
        const friend = putOn(marker, new Sprite('friends_number.png'), positions.friendsBonusRewardFriends);
        const step = this.createText(String(number), Label.sizes.small);
        putOn(marker, step, positions.friendsBonusRewardNumber);
        // Wide numbers are pushed to the right, away from the picture. With the picture at 20,
        // widths of 30 and 20 and the gap of 4, the number's centre is at least 20 + 25 + 4 = 49.
        step.x = Math.max(step.x, friend.x + (friend.width + step.width) / 2 + stepGap);
      }
    }
  }

  private createCollectButton(number: number): Button {
    return new Button(t('friends_bonus.collect'))
      .setSize(Button.sizes.small)
      .setName('collect')
      .addClickEventListener(() => void this.collect(number));
  }

  // ---- a reward

  private async collect(number: number): Promise<void> {
    // Logged before the server decides, so refused attempts are counted too.
    services.analytics.logScreen(`/friends_bonus/collect/${number}`);
    const end = await ask(GameEvents.collectFriendsBonus, undefined, this);
    // The dialog may have been closed while the answer was on its way; there is then no row left
    // to change.
    if (this.isClosed) return;
    // `number` only tells where the flight starts. What flies is the server's reward, which can
    // differ from the one in the row.
    if (end.granted) await this.animateReward(number, end.data.reward);
    else this.createInviteProgress();
  }

  /** Nothing can be pressed until it has landed. */
  private async animateReward(number: number, granted: RewardBundle): Promise<void> {
    const { reward, rewardText, inviteText, inviteProgress } = this;
    const { frame, amount, text } = prizeOf(granted);
    const icon = new Reward(frame, amount);
    const marker = this.markers.get(number);
    // The icon starts exactly where the prize was. The position must be converted while the marker
    // is still in the tree, so before the marker is removed.
    if (marker) icon.position = marker.toNode(positions.friendsBonusRewardIcon(), reward);
    marker?.removeFromParent();
    reward.addChild(icon);
    this.pauseInput();
    this.showInvitation(false);
    for (const node of [inviteText, inviteProgress]) node.run(fadeOut(flight.duration));
    // Growing and moving run side by side for the same time, so waiting for the move alone covers
    // both.
    icon.run(scaleTo(flight.duration, flight.scale).ease(easeOut(2)));
    await icon.run(moveTo(flight.duration, 0, 0).ease(easeOut(2)));
    // The negative order puts the rays behind the icon.
    reward.addChild(createRays(flight.raysScale), -1);
    rewardText.setString(t('friends_bonus.rewards', { reward: text }));
    for (const node of [rewardText, this.continueButton]) node.visible = true;
    this.resumeInput();
  }

  /** Returns to the row, which may have another step to collect. */
  private browse(): void {
    this.reward.removeAllChildren();
    for (const node of [this.rewardText, this.continueButton]) node.visible = false;
    // The player's collected number may have changed by now, so the old row can't simply be shown
    // again.
    this.createInviteProgress();
    // The fade left both nodes at opacity 0, and rebuilding the row only replaces children, so it
    // has to be restored here.
    for (const node of [this.inviteText, this.inviteProgress]) node.opacity = 255;
    this.showInvitation(true);
  }

  private showInvitation(isShown: boolean): void {
    for (const node of [this.status, this.inviteButton]) node.visible = isShown;
  }

  private invite(): void {
    services.analytics.logScreen(`/friends_bonus/${this.friendsInvited}/invite_friends`);
    services.requests.showInvitation();
  }
}
