/**
 * The layout service: one accessor for each thing that a screen places, named after its section and entry in the
 * layout tables. An accessor reads the table of the current orientation, so a screen that is laid out again makes the
 * same call and gets the new result. Long, because it is one list with a line for each place.
 */
import { type Node, type Point, point, type Size, size } from '../../engine';
import type { Pair } from '../data/layout/table';
import { Integration } from '../platform/integration';
import { type Placed, ScreenLayout, type Sized } from './screen_layout';

export type { Settings, SettingsVariant, Sized } from './screen_layout';
export { orientations } from './screen_layout';

const anchors = {
  TOP_LEFT: { x: 0, y: 1 },
  TOP_CENTER: { x: 0.5, y: 1 },
  TOP_RIGHT: { x: 1, y: 1 },
  CENTER_LEFT: { x: 0, y: 0.5 },
  CENTER: { x: 0.5, y: 0.5 },
  CENTER_RIGHT: { x: 1, y: 0.5 },
  BOTTOM_LEFT: { x: 0, y: 0 },
  BOTTOM_CENTER: { x: 0.5, y: 0 },
  BOTTOM_RIGHT: { x: 1, y: 0 },
} as const;

export type DialogSizeName = 'big' | 'medium' | 'small' | 'level' | 'tall' | 'short';
export type MovesEndedMode = 'tall' | 'normal';

export class Positions extends ScreenLayout {
  static readonly anchors = anchors;

  dialogSize(name: DialogSizeName): Pair {
    return this.current.dialog.sizes[name];
  }

  avatarSize = this.size((t) => t.avatarSize);

  /** Where collected rewards fly to. */
  rewardDestination(): Point {
    const [x, y] = this.current.rewardDestination;
    return this.beside(this.screenTopLeft(), [x, y]);
  }

  /** An offset from the top centre of the node, for a pair provided by the caller. */
  centeredXTopY(parent: Sized, [x, y]: Pair): Point {
    return this.point(parent.width / 2 + x, parent.height + y);
  }

  // Level buttons of the map
  episodeLevelMenu = this.entry((t) => t.episode.levelMenu);
  episodeLevelFriend(side: 'left' | 'right' = 'right'): Point {
    return this.point(...this.current.episode.levelFriend[side]);
  }
  episodeLevelTitle = this.fromBottom((t) => t.episode.levelTitle);
  episodeLevelBonusDoneIcon = this.fromBottom((t) => t.episode.levelBonusDone);
  episodeLevelBonusSouvenirIcon = this.fromBottom((t) => t.episode.levelBonusSouvenir);
  episodeLevelBonusFactIcon = this.fromBottom((t) => t.episode.levelBonusFact);
  episodeLevelLockedIcon = this.fromBottom((t) => t.episode.levelLockedIcon);
  episodeLevelStarsIcon(sprite: Sized, count: 1 | 2 | 3): Point {
    const [x, y] = this.current.episode[`levelStarsIcon${count}`];
    return this.point(sprite.width / 2 + x, y);
  }
  episodeLevelFriendAvatar = this.fromCenter((t) => t.episode.levelFriendAvatar);
  episodeLevelPlayerAvatar = this.fromCenter((t) => t.episode.levelPlayerAvatar);
  episodeLevelHighlight = this.middle();
  episodeMenuAvatar(menuItem: Readonly<Point>): Point {
    return this.beside(menuItem, this.current.episode.levelAvatar);
  }
  episodeMenuGlow(menuItem: Readonly<Point>): Point {
    return this.beside(menuItem, this.current.episode.levelGlow);
  }
  episodeLevelBonusTimerIcon(sprite: Pick<Node, 'boundingBox'>): Point {
    return this.beside(this.centerOf(sprite), [0, 40]);
  }
  episodeLevelAvatarSize = this.size((t) => t.episode.levelAvatarSize);

  // The map's top bar and the timer plates of its left column
  topMenuSize(): Size {
    return size(this.visibleWidth(), this.current.topMenu.height);
  }
  topMenuLives = this.entry((t) => t.topMenu.lives);
  topMenuMoney = this.entry((t) => t.topMenu.money);
  topMenuLivesLabel = this.entry((t) => t.topMenu.livesLabel);
  topMenuLivesValue = this.entry((t) => t.topMenu.livesValue);
  topMenuMoneyValue = this.entry((t) => t.topMenu.moneyValue);
  topMenuSaleBonusIcon = this.entry((t) => t.topMenu.shopButton.saleBonusIcon);
  topMenuInboxAmountLabel = this.entry((t) => t.topMenu.inboxAmountLabel);
  topMenuRegattaEventTimer = this.entry((t) => t.topMenu.regattaEventTimer);
  topMenuEpisodeEventTimer = this.entry((t) => t.topMenu.episodeEventTimer);
  topMenuEpisodeEventExit = this.entry((t) => t.topMenu.episodeEventExitBg);
  topMenuLivesButton = this.fromRight((t) => t.topMenu.livesButton);
  topMenuMoneyButton = this.fromRight((t) => t.topMenu.moneyButton);
  topMenuInboxButton = this.fromBottomRight((t) => t.topMenu.inboxButton);
  topMenuSettingsButton = this.fromBottomRight((t) => t.topMenu.settingsButton);
  topMenuFriendsBonusButton = this.fromBottomRight((t) => t.topMenu.friendsBonus.button);
  topMenuInboxAmountBg = this.fromBottomRight((t) => t.topMenu.inboxAmountBg);
  topMenuRegattaEventTimerLabel = this.fromCenter((t) => t.topMenu.regattaEventTimerLabel);
  topMenuShopButton(parent: Sized): Point {
    const { device, normal } = this.current.topMenu.shopButton;
    return Integration.isNative ? this.point(...device) : this.point(parent.width + normal[0], normal[1]);
  }

  // The map's bottom bar
  bottomMenuPosition = this.screenBottom;
  bottomMenuSize(): Size {
    return size(this.visibleWidth(), this.current.bottomMenu.height);
  }
  bottomMenuEpisodeName = this.entry((t) => t.bottomMenu.episodeName);
  bottomMenuEpisodeBg = this.entry((t) => t.bottomMenu.episodeBg);
  bottomMenuCollectionButton = this.fromBottomRight((t) => t.bottomMenu.collection);
  bottomMenuProgress(): Point {
    const { progress } = this.current.bottomMenu;
    return this.isVerticalOrientation()
      ? this.point(...progress)
      : this.beside(point(this.visibleWidth(), 0), progress);
  }

  // Friends' scores
  highscoreTitle = this.fromCenter((t) => t.highscore.title);
  highscoreInviteButton = this.fromCenter((t) => t.highscore.inviteButton);
  highscoreFriendList(parent: Sized): Point {
    const [x, y] = this.current.highscore.list;
    const top = this.isVerticalOrientation() ? parent.height : parent.height / 2;
    return this.point(parent.width / 2 + x, top + y);
  }
  /** Rows hang from the list's top edge, one below the other. */
  highscoreFriend(parent: Sized, index: number): Point {
    const { size: row, verticalOffset } = this.current.highscore.friend;
    return this.point(parent.width / 2, parent.height - index * (row[1] + verticalOffset));
  }
  highscoreFriendPlace = this.entry((t) => t.highscore.friend.place);
  highscoreFriendAvatarFrame = this.entry((t) => t.highscore.friend.avatar.frame);
  highscoreFriendAvatar(): Point {
    const { frame, offset } = this.current.highscore.friend.avatar;
    return this.point(frame[0] + offset[0], frame[1] + offset[1]);
  }
  highscoreFriendName = this.entry((t) => t.highscore.friend.name);
  highscoreFriendScore = this.entry((t) => t.highscore.friend.score);
  highscoreFriendSendButton = this.entry((t) => t.highscore.friend.sendButton);
  highscoreFriendSize = this.size((t) => t.highscore.friend.size);
  highscoreAvatarSize = this.size((t) => t.highscore.avatarSize);

  /** Spreads the shop's goods evenly around the centre; the table has positions for up to four. */
  shopDialogFillment(center: Readonly<Point>, index: number, count: number): Point {
    const { fillmentPos, fillmentStep } = this.current.shopDialog;
    const places = Object.entries(fillmentPos).find(([key]) => key === String(count))?.[1];
    return point(center.x + (places?.[index] ?? 2 * index - count + 1) * fillmentStep, center.y);
  }

  // Level failed
  levelFailedGirl = this.entry((t) => t.levelFailed.girl);
  levelFailedText = this.fromBottom((t) => t.levelFailed.text);
  levelFailedNote = this.fromBottom((t) => t.levelFailed.note);
  levelFailedLifeLost = this.fromBottom((t) => t.levelFailed.lifeLost);
  levelFailedLivesUnlimited = this.fromBottom((t) => t.levelFailed.livesUnlimited);
  levelFailedReplayButton = this.fromBottom((t) => t.levelFailed.replayButton);

  // Moves ended
  movesEndedDialog(mode: MovesEndedMode): Pair {
    return this.current.movesEnded.dialog[mode];
  }
  movesEndedButtonMinWidth = this.value((t) => t.movesEnded.buttonMinWidth);
  movesEndedTitle(parent: Sized, mode: MovesEndedMode): Point {
    return this.inMiddle(parent, this.current.movesEnded.title[mode]);
  }
  movesEndedGoals(parent: Sized, mode: MovesEndedMode): Point {
    return this.inMiddle(parent, this.current.movesEnded.goals[mode]);
  }
  movesEndedNote(parent: Sized, mode: MovesEndedMode): Point {
    return this.inMiddle(parent, this.current.movesEnded.note[mode]);
  }
  movesEndedBuyButton(parent: Sized, mode: MovesEndedMode): Point {
    return this.inMiddle(parent, this.current.movesEnded.buyButton.position[mode]);
  }
  movesEndedAskButton = this.fromCenter((t) => t.movesEnded.askButton.position);
  movesEndedAskButtonTitle = this.fromCenter((t) => t.movesEnded.askButton.title);
  movesEndedAskButtonIcon = this.fromRight((t) => t.movesEnded.askButton.icon);
  movesEndedFriendAvatar = this.fromCenter((t) => t.movesEnded.friendAvatar);
  movesEndedGoalsOverline = this.fromCenter((t) => [0, t.movesEnded.goalsBorderOffset]);
  movesEndedGoalsUnderline = this.fromCenter((t) => [0, -t.movesEnded.goalsBorderOffset]);
  movesEndedGoalsGoal(parent: Sized, amount: number): Point {
    return this.inMiddle(parent, [-this.current.movesEnded.goalOffset * (amount - 1), 0]);
  }
  movesEndedBuyButtonLabel = this.middle();
  /** Its distance from the button's text. */
  movesEndedBuyButtonPrice = this.value((t) => t.movesEnded.buyButton.price);
  movesEndedAlarmClock = this.entry((t) => t.movesEnded.alarmClock);
  movesEndedAlarmClockLabel = this.entry((t) => t.movesEnded.alarmClockLabel);

  // The row of goals
  goalsProgressIconSprite = this.step((t) => t.goalsProgress.iconSprite);
  goalsProgressValueLabel = this.step((t) => t.goalsProgress.valueLabel);
  goalsProgressCompletedIcon(index: number): Point {
    const [step, y, extra] = this.current.goalsProgress.completedIcon;
    return this.point((step ?? 0) * index + (extra ?? 0), y ?? 0);
  }

  // More lives
  /** The icon (0), text (1) or button (2) inside a row of the dialog. */
  moreLivesGrid(position: number): Point {
    const { elements, elementsMobile } = this.current.moreLives;
    return this.listed(this.isMobileOrientation() ? elementsMobile : elements, position);
  }
  /** The row to buy lives (0), for unlimited lives (1) or free ones (2). */
  moreLivesGridBlocks(parent: Sized, position: number, isShort = false): Point {
    const { longRows, shortRows, shortRowsMobile } = this.current.moreLives;
    const shortList = this.isMobileOrientation() ? shortRowsMobile : shortRows;
    const row = this.listed(isShort ? shortList : longRows, position);
    return point(row.x, row.y + parent.height);
  }
  moreLivesMeme(sprite: Sized): Point {
    const { memeOffsetX } = this.current.moreLives;
    const { width, height } = this.current.screen;
    return Integration.isSupported('mobile_view')
      ? this.point(width / 2 - sprite.width / 2 + memeOffsetX, height / 2)
      : this.point(memeOffsetX, sprite.height / 2);
  }
  moreLivesButtonWidth(): number {
    const { buttonWidth, buttonWidthMobile } = this.current.moreLives;
    return Integration.isSupported('mobile_view') ? buttonWidthMobile : buttonWidth;
  }

  // Ask friends
  askFriendsSelector = this.entry((t) => t.askFriends.friendSelector);
  askFriendsTabs(index: number): Point {
    return this.listed(this.current.askFriends.tabs, index);
  }
  askFriendsTabBg = this.entry((t) => t.askFriends.tabBg);
  askFriendsSearchBg = this.entry((t) => t.askFriends.searchBg);
  askFriendsFriendList = this.entry((t) => t.askFriends.friendList);
  askFriendsSelectButton = this.entry((t) => t.askFriends.friendButton);
  askFriendsSelectAllButton = this.entry((t) => t.askFriends.selectAllButton);
  askFriendsTabLabel = this.fromCenter((t) => t.askFriends.tabLabelOffset);
  askFriendsSearchField = this.fromCenter((t) => t.askFriends.searchFieldOffset);
  askFriendsSearchFieldSize = this.size((t) => t.askFriends.searchFieldSize);
  askFriendsScrollSize = this.size((t) => t.askFriends.scrollSize);
  /** What each friend adds to the height of the list. */
  askFriendsFriendHeight = this.value((t) => t.askFriends.friendPositionOffset);
  askFriendsSendButton = this.fromBottomRight((t) => t.askFriends.sendButton);
  /** Two columns; friends 2k and 2k + 1 share a row. */
  askFriendsFriend(index: number, layerHeight: number): Point {
    const table = this.current.askFriends;
    const odd = index % 2;
    return this.point(
      odd ? table.friendPositionOffsetOdd : table.friendPositionOffsetEven,
      layerHeight - table.friendWrapperOffset - (index - odd) * table.friendPositionOffset,
    );
  }

  // The end of a seasonal event, of all episodes; facts and souvenirs
  eventEpisodeFinishedText = this.fromCenter((t) => t.eventEpisodeFinished.text);
  eventEpisodeFinishedGirl = this.fromCenter((t) => t.eventEpisodeFinished.girl);
  eventEpisodeFinishedButton = this.fromCenter((t) => t.eventEpisodeFinished.button);
  eventEpisodeFinishedRewardMoney = this.fromCenter((t) => t.eventEpisodeFinished.rewardMoney);
  eventEpisodeFinishedRewardLives = this.fromCenter((t) => t.eventEpisodeFinished.rewardLives);
  eventEpisodeFinishedRewardCrystal = this.fromCenter((t) => t.eventEpisodeFinished.rewardCrystal);
  eventEpisodeFinishedRewardHammer = this.fromCenter((t) => t.eventEpisodeFinished.rewardHammer);
  eventEpisodeFinishedRewardAmount = this.fromBottom((t) => t.eventEpisodeFinished.rewardAmount);
  episodesFinishedText = this.fromCenter((t) => t.episodesFinished.text);
  episodesFinishedButton = this.fromBottom((t) => t.episodesFinished.button);
  episodesFinishedMeme = this.entry((t) => t.episodesFinished.meme);
  levelFactTextBg = this.fromCenter((t) => t.levelFact.text);
  levelFactTextAnimation = this.fromCenter((t) => t.levelFact.textAnimation);
  levelFactMeme = this.fromCenter((t) => t.levelFact.memeOffset);
  levelFactText = this.middle();
  levelFactContinueButton = this.fromBottom((t) => t.levelFact.continueButton);
  levelSouvenirText = this.fromCenter((t) => t.levelSouvenir.textOffset);
  levelSouvenirMeme = this.fromCenter((t) => t.levelSouvenir.memeOffset);
  levelSouvenirPicture = this.fromCenter((t) => t.levelSouvenir.pictureOffset);
  levelSouvenirContinueButton = this.fromBottom((t) => t.levelSouvenir.continueButton);

  // Bonus for invited friends
  friendsBonusStatus = this.fromCenter((t) => t.friendsBonus.statusOffset);
  friendsBonusInviteProgress = this.fromCenter((t) => t.friendsBonus.inviteProgressOffset);
  friendsBonusText = this.fromCenter((t) => t.friendsBonus.text);
  friendsBonusInviteButton = this.fromCenter((t) => t.friendsBonus.inviteButton);
  friendsBonusStatusLabel = this.entry((t) => t.friendsBonus.statusLabel);
  friendsBonusStatusIcon = this.entry((t) => t.friendsBonus.statusIcon);
  friendsBonusInviteProgressBg = this.entry((t) => t.friendsBonus.inviteProgressBg);
  friendsBonusRewardBg = this.entry((t) => t.friendsBonus.rewardBg);
  friendsBonusRewardIcon = this.entry((t) => t.friendsBonus.rewardIcon);
  friendsBonusRewardFriends = this.entry((t) => t.friendsBonus.rewardFriends);
  friendsBonusRewardNumber = this.entry((t) => t.friendsBonus.rewardNumber);
  friendsBonusRewardCollect = this.entry((t) => t.friendsBonus.rewardCollect);
  friendsBonusInviteProgressWidth = this.value((t) => t.friendsBonus.inviteProgressWidth);
  friendsBonusReward = this.step(
    (t) => t.friendsBonus.reward,
    (t) => t.friendsBonus.rewardIconOffset,
  );
  friendsBonusRewardAnimation = this.step(
    (t) => t.friendsBonus.rewardAnimation,
    (t) => t.friendsBonus.rewardOffset,
  );
  friendsBonusRewardText = this.fromTop((t) => t.friendsBonus.rewardTextOffset);
  friendsBonusRewardAmount = this.fromBottom((t) => t.friendsBonus.rewardAmount);

  // The level
  match3TileSize = this.value((t) => t.match3.tileSize);
  match3SpideyPosition(): Point {
    const half = this.current.match3.tileSize / 2;
    return this.point(half, half);
  }
  match3ElementsLayerPosition = this.fromScreen('center', (t) => t.match3.elementsLayer.offset);
  match3Menu = this.fromScreen('topRight', (t) => t.match3.menuButton);
  match3RibbonLayer = this.screenCenter;
  match3Info(): Point {
    const [x, y] = this.current.screen[this.isVerticalOrientation() ? 'top' : 'center'];
    return this.inMiddle({ width: 2 * x, height: 2 * y }, this.current.match3.infoLayer);
  }
  match3Boosters(): Point {
    const [x, y] = this.current.screen[this.isVerticalOrientation() ? 'bottom' : 'center'];
    return this.inMiddle({ width: 2 * x, height: 2 * y }, this.current.match3.boostersLayer);
  }
  /** The background is aligned to the top edge of the screen. */
  match3Background(sprite: Sized & { readonly scaleY: number }): Point {
    const { width, height } = this.current.screen;
    return this.point(width / 2, height - (sprite.height * sprite.scaleY) / 2);
  }
  match3GoalReachedLabel = this.fromCenter((t) => [0, t.match3.elementsLayer.goalReachedLabelOffset]);
  match3RibbonLabel = this.fromCenter((t) => [0, t.match3.elementsLayer.ribbonLabelOffset]);
  match3RibbonGoalsLayer(sprite: Sized, goalsSize: number): Point {
    const { goals, tileSize, ribbonGoalLayerOffset } = this.current.match3.elementsLayer;
    const width = (goalsSize - 1) * goals.iconSprite[0] + tileSize;
    return this.inMiddle(sprite, [-width / 2, -ribbonGoalLayerOffset]);
  }
  match3RibbonGoalsIconSprite = this.step((t) => t.match3.elementsLayer.goals.iconSprite);
  match3RibbonGoalsValueLabel(index: number): Point {
    const { iconSprite, valueLabel } = this.current.match3.elementsLayer.goals;
    return this.point(iconSprite[0] * index + valueLabel[0], valueLabel[1]);
  }
  match3WindvanePosition = this.entry((t) => t.match3.elementsLayer.windvane);
  match3AlarmClockPosition = this.entry((t) => t.match3.elementsLayer.alarmClock) as (
    sprite?: Sized,
  ) => Point;
  match3BonusStar = this.entry((t) => t.match3.elementsLayer.bonusStar);
  match3AlarmClockLabelPosition = this.fromBottom((t) => t.match3.elementsLayer.alarmClockLabel);
  /** Sectors are numbered from 1. */
  match3WheelSectorPosition(sprite: Placed, index: number): Point {
    const offset = this.match3WheelSectorVector(index);
    return this.point(sprite.x + sprite.width / 2 + offset.x, sprite.y - sprite.height / 2 + offset.y);
  }
  match3WheelSectorVector(index: number): Point {
    const [x, y] = this.current.match3.elementsLayer.wheelSector[index - 1] ?? [0, 0];
    return point(x, y);
  }

  // Overtaken by a friend
  overtakenByPointsTitle = this.fromTop((t) => t.overTakenByPoints.titleOffset);
  overtakenByPointsSprite = this.fromCenter((t) => t.overTakenByPoints.sprite);
  overtakenByPointsSupportFriendText = this.fromBottom((t) => t.overTakenByPoints.supportFriendOffset);
  overtakenByPointsSendButton = this.fromBottom((t) => t.overTakenByPoints.sendButton);
  overtakenByPointsFriendName = this.entry((t) => t.overTakenByPoints.friendName);
  overtakenByPointsFriendScore = this.entry((t) => t.overTakenByPoints.friendScore);
  overtakenByPointsFriendAvatar = this.entry((t) => t.overTakenByPoints.friendAvatar);
  overtakenByPointsPlayerName = this.entry((t) => t.overTakenByPoints.playerName);
  overtakenByPointsPlayerScore = this.entry((t) => t.overTakenByPoints.playerScore);
  overtakenByPointsPlayerAvatar = this.entry((t) => t.overTakenByPoints.playerAvatar);
  overtakenByLevelTitle = this.fromTop((t) => t.overtakenByLevel.titleOffset);
  overtakenByLevelSprite = this.fromCenter((t) => t.overtakenByLevel.sprite);
  overtakenByLevelSupportFriendText = this.fromBottom((t) => t.overtakenByLevel.supportFriendOffset);
  overtakenByLevelSendButton = this.fromBottom((t) => t.overtakenByLevel.sendButton);
  overtakenByLevelPlayerName = this.entry((t) => t.overtakenByLevel.playerName);
  overtakenByLevelPlayerLevel = this.entry((t) => t.overtakenByLevel.playerLevel);
  overtakenByLevelPlayerAvatar = this.entry((t) => t.overtakenByLevel.playerAvatar);
  overtakenByLevelFriendName = this.entry((t) => t.overtakenByLevel.friendName);
  overtakenByLevelFriendLevel = this.entry((t) => t.overtakenByLevel.friendLevel);
  overtakenByLevelFriendAvatar = this.entry((t) => t.overtakenByLevel.friendAvatar);

  // Rewards for stars
  starsRewardBackground = this.entry((t) => t.starsReward.background);
  starsRewardSouvenirBackground(index: number): Point {
    return this.listed(this.current.starsReward.souvenirBackground, index);
  }
  starsRewardSouvenirStar = this.entry((t) => t.starsReward.souvenirStar);
  starsRewardSouvenirLabel = this.entry((t) => t.starsReward.souvenirLabel);
  starsRewardText = this.fromTop((t) => t.starsReward.textOffset);
  starsRewardProgress = this.fromCenter((t) => t.starsReward.progressOffset);
  starsRewardSouvenir(parent: Sized, status: 'opened' | 'closed' | 'ready'): Point {
    return this.inMiddle(parent, this.current.starsReward.souvenirPosition[status]);
  }
  starsRewardButton = this.fromBottom((t) => t.starsReward.button);

  // Not enough coins
  notEnoughMoneyGirl = this.entry((t) => t.notEnoughMoney.girl);
  notEnoughMoneyText = this.entry((t) => t.notEnoughMoney.text);
  notEnoughMoneyOffer = this.entry((t) => t.notEnoughMoney.offer);
  notEnoughMoneyButton = this.entry((t) => t.notEnoughMoney.button);
  notEnoughMoneyBuyButton = this.fromCenter((t) => t.notEnoughMoney.buyButton);
  notEnoughMoneyPrice = this.fromCenter((t) => t.notEnoughMoney.price);
  notEnoughMoneyAmount = this.fromCenter((t) => t.notEnoughMoney.amount);
  notEnoughMoneyButtonWidth = this.value((t) => t.notEnoughMoney.buttonWidth);
  notEnoughMoneyShopButtonWidth = this.value((t) => t.notEnoughMoney.shopButtonWidth);
  notEnoughMoneyButtonIcon(parent: Sized): Point {
    return this.isVerticalOrientation()
      ? this.point(-25, parent.height / 2 - 5)
      : this.point(0, parent.height / 2 - 15);
  }

  // System dialogs
  internetRequiredDialogText = this.fromCenter((t) => t.internetRequiredDialog.textOffset);
  internetRequiredDialogButton = this.fromCenter((t) => t.internetRequiredDialog.buttonOffset);
  maintenanceDialogTitle = this.fromCenter((t) => t.maintenanceDialog.titleOffset);
  maintenanceDialogText = this.fromCenter((t) => t.maintenanceDialog.textOffset);

  // Taking a photograph
  takePhotoPicture = this.fromCenter((t) => t.takePhoto.picture);
  takePhotoAddButton = this.fromBottom((t) => t.takePhoto.addButton);
  takePhotoBackground = this.fromScreen('center', (t) => t.takePhoto.background);
  takePhotoButton = this.fromScreen('center', (t) => t.takePhoto.button);
  takePhotoLens = this.entry((t) => t.takePhoto.lens.offset);
  takePhotoLensViewportSize = this.size((t) => t.takePhoto.lens.viewportSize);
  takePhotoLensAngleThickness = this.value((t) => t.takePhoto.lens.angleThickness);
  /** From a lowest to a highest drift. */
  takePhotoLensVariationX = this.value((t) => t.takePhoto.lensVariationX);
  takePhotoLensVariationY = this.value((t) => t.takePhoto.lensVariationY);

  eventDialogText = this.fromCenter((t) => t.eventDialog.text);
  eventDialogPlayButton = this.fromBottom((t) => t.eventDialog.playButton);

  // Sales
  saleDialog(): Point {
    return this.exactlyFromScreen('center', this.current.saleDialog.offset);
  }
  saleDialogShopButton = this.fromBottom((t) => [0, t.saleDialog.shopButton]);
  saleDialogLinkButton = this.fromBottom((t) => t.saleDialog.link);
  saleDialogCaption(parent: Sized): Point {
    return this.inSaleBox(this.centeredXTopY(parent, this.current.blackFridaySaleDialog.caption));
  }
  saleDialogMoneyBg(): Point {
    const { moneyBg } = this.current.saleDialog;
    if (!this.isVerticalOrientation()) return this.exactlyFromScreen('center', moneyBg);
    const [x, y] = this.current.screen.topLeft;
    return this.point(x + moneyBg[0], y + moneyBg[1]);
  }
  saleDialogCloseButton(_parent?: Sized): Point {
    return this.exactlyFromScreen(
      this.isVerticalOrientation() ? 'topRight' : 'center',
      this.current.saleDialog.closeButton,
    );
  }
  blackFridaySaleDialogText = this.onSaleBox((t) => t.blackFridaySaleDialog.text);
  blackFridaySaleDialogPercentage = this.onSaleBox((t) => t.blackFridaySaleDialog.percentage);
  blackFridaySaleDialogPlusSign = this.onSaleBox((t) => t.blackFridaySaleDialog.plusSign);
  blackFridaySaleDialogPackAmount(parent: Sized, index: 0 | 1): Point {
    return this.onSaleBox((t) => t.blackFridaySaleDialog.packs[index]?.amount ?? [0, 0])(parent);
  }
  blackFridaySaleDialogPackButton(parent: Sized, index: 0 | 1): Point {
    return this.onSaleBox((t) => t.blackFridaySaleDialog.packs[index]?.button ?? [0, 0])(parent);
  }
  blackFridaySaleDialogParticle(): Point {
    return this.exactlyFromScreen('center', this.current.blackFridaySaleDialog.particle);
  }
  /** A star next to the title: -1 on its left, 1 on its right. */
  saleDialogStar(title: Placed, sign: -1 | 1): Point {
    const [x, y] = this.current.blackFridaySaleDialog.star;
    return this.beside(title, [sign * (title.width / 2 + x), y]);
  }
  saleDialogStarFixed(sign: -1 | 1): Point {
    const [x, y] = this.current.blackFridaySaleDialog.starFixed;
    return this.point(sign * x, y);
  }
  newYearSaleDialogText = this.onSaleBox((t) => t.newYearSaleDialog.text);
  newYearSaleDialogPlusSign = this.onSaleBox((t) => t.newYearSaleDialog.plusSign);
  newYearSaleDialogPackAmount(parent: Sized, index: 0 | 1): Point {
    return this.onSaleBox((t) => t.newYearSaleDialog.packs[index]?.amount ?? [0, 0])(parent);
  }
  newYearSaleDialogPackButton(parent: Sized, index: 0 | 1): Point {
    return this.onSaleBox((t) => t.newYearSaleDialog.packs[index]?.button ?? [0, 0])(parent);
  }
  newYearSaleDialogBoosterLabel(parent: Sized, index: 0 | 1 | 2): Point {
    return this.onSaleBox((t) => t.newYearSaleDialog.boosterLabel[index] ?? [0, 0])(parent);
  }

  // Reward for coming back
  rewardForReturnBackground = this.fromCenter((t) => t.rewardForReturn.background);
  rewardForReturnText = this.fromTop((t) => t.rewardForReturn.text);
  rewardForReturnCenter = this.fromTop((t) => t.rewardForReturn.center);
  rewardForReturnOneRewardButton = this.fromTop((t) => t.rewardForReturn.oneRewardButton);
  rewardForReturnTwoRewardsButton = this.fromTop((t) => t.rewardForReturn.twoRewardsButton);
  rewardForReturnLeft = this.fromTop((t) => t.rewardForReturn.left);
  rewardForReturnRight = this.fromTop((t) => t.rewardForReturn.right);

  // Settings
  settingsDialogButtons = this.fromTop((t) => t.settingsDialog.buttons.position);
  settingsDialogScreen(parent: Sized): Point {
    return this.point(parent.width / 2, 0);
  }
  /** Sound (0), music (1), language (2) and, where there is one, full screen (3). */
  settingsDialogButton(index: number): Point {
    const row = this.current.settingsDialog.buttons[Integration.isSupported('fullscreen') ? '4' : '3'];
    return this.point(row[index] ?? 0, 0);
  }
  settingsDialogSupportButton = this.entry((t) => t.settingsDialog.info.supportButton);
  settingsDialogPolicyButton = this.entry((t) => t.settingsDialog.info.policyButton);
  settingsDialogTermsButton = this.entry((t) => t.settingsDialog.info.termsButton);
  /** If there are more buttons than positions, they are closer together between the first and the last position. */
  settingsDialogMainButton(index: number, count = 0): Point {
    const places = this.current.settingsDialog.main.buttons;
    if (count <= places.length) return this.listed(places, index);
    const first = this.listed(places, 0);
    const last = this.listed(places, places.length - 1);
    return this.point(first.x, first.y + ((last.y - first.y) * index) / (count - 1));
  }
  settingsDialogLanguagePagination = this.entry((t) => t.settingsDialog.language.pagination);
  settingsDialogLanguageRightArrow = this.entry((t) => t.settingsDialog.language.rightArrow);
  settingsDialogLanguageLeftArrow = this.entry((t) => t.settingsDialog.language.leftArrow);
  settingsDialogInfoScreenButtonWidth = this.value((t) => t.settingsDialog.info.buttonWidth);
  settingsDialogMainScreenButtonWidth = this.value((t) => t.settingsDialog.main.buttonWidth);
  settingsDialogLanguageButtonWidth(_index?: number): number {
    return this.current.settingsDialog.language.buttonWidth;
  }
  /** The first button of a page is at the top, the last at 0. */
  settingsDialogLanguageButton(index: number, count: number): Point {
    return this.point(0, this.current.settingsDialog.language.buttonY * (count - 1 - index));
  }

  private listed(list: readonly Pair[], index: number): Point {
    const [x, y] = list[index] ?? [0, 0];
    return this.point(x, y);
  }

  private inMiddle(parent: Sized, [x, y]: Pair): Point {
    return this.point(parent.width / 2 + x, parent.height / 2 + y);
  }

  /** An offset from a fixed point. */
  private beside(place: Readonly<Point>, [x, y]: Pair): Point {
    return point(place.x + x, place.y + y);
  }

  private inSaleBox(place: Point): Point {
    return this.beside(place, this.current.saleDialog.bgCenterOffset);
  }

  private onSaleBox(select: (table: Positions['current']) => Pair): (parent: Sized) => Point {
    const place = this.fromBottom(select);
    return (parent) => this.inSaleBox(place(parent));
  }
}

export const positions = new Positions();
