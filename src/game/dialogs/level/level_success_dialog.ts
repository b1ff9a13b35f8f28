/**
 * The result of a won level: its stars, or a bonus level's reward, and the score beside the best one so far. New stars
 * fly into the episode's plate when the player goes on, and feed the piggy bank when there is one.
 */
import {
  call,
  fadeIn,
  moveBy,
  type Node,
  Sprite,
  scaleTo,
  sequence,
  type TouchPhase,
  together,
  wait,
} from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { Button, type ButtonSize } from '../../components/buttons/button';
import type { CloseButton } from '../../components/buttons/close_button';
import { Label, type LabelSize } from '../../components/label';
import type { RegattaEventProgress } from '../../components/progress/regatta_event_progress';
import { StarsProgress } from '../../components/progress/stars_progress';
import type { Pair } from '../../data/layout/table';
import type { MapEntryOptions } from '../../episode_scene/map_entry_options';
import { GameEvents } from '../../events/game_events';
import { getFinishedParams, type WinAnswer } from '../../launcher/after_win';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import { UIHelper } from '../../layout/ui_helper';
import type { Level } from '../../match3_level/model/level';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import { checkSelectedStartupBoosters } from '../../models/startup_boosters';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { scenes } from '../../platform/registry';
import { services } from '../../platform/services/services';
import { ask } from '../../transport/ask';
import type { Looks } from '../dialog';
import { levelCaption } from './level_caption';
import { type CardLook, LevelCard } from './level_card';
import { PiggyBankVisit } from './piggy_bank_visit';
import { StarFlight } from './star_flight';
import { nextLevelAtOnce, showNextScene } from './won_level_exit';

/** Places count from the part of the box that their comment names. */
interface Look extends CardLook {
  readonly showGirl: boolean;
  readonly girl: Pair;
  /** top */
  readonly completed: Pair;
  readonly stars: Pair;
  readonly score: Pair;
  readonly rewardTitle: Pair;
  /** bottom of the score's plate */
  readonly firstScore: readonly [label: Pair, value: Pair];
  readonly nextScore: readonly [label: Pair, value: Pair];
  readonly bestScore: readonly [label: Pair, value: Pair];
  readonly record: Pair;
  /** bottom */
  readonly continueButton: Pair;
  /** middle */
  readonly rewards: readonly [hammer: Pair, arrows: Pair];
  readonly collected: readonly [icon: Pair, label: Pair];
  /** bottom of the reward's picture */
  readonly rewardAmount: Pair;
  readonly rewardEnding: string;
  readonly textSize: LabelSize;
  /** Of the best score and of the words before it. */
  readonly bestSizes: readonly [label: LabelSize, value: LabelSize];
  readonly smallSize: LabelSize;
  readonly buttonSize: ButtonSize;
}

const looks = {
  normal: {
    spritePrefix: '',
    showGirl: true,
    girl: [-430, 0],
    boxSize: [553, 752],
    hardBoxSize: [553, 852],
    hardRegattaBoxSize: [553, 852],
    socialOffset: [0, 0],
    regattaOffset: [0, 0],
    completed: [0, -106],
    stars: [0, -237],
    score: [0, -462],
    rewardTitle: [0, -145],
    firstScore: [
      [0, 135],
      [0, 80],
    ],
    nextScore: [
      [0, 180],
      [0, 128],
    ],
    bestScore: [
      [0, 82],
      [0, 46],
    ],
    record: [0, 44],
    continueButton: [0, 100],
    hardRibbon: [0, 196],
    hardRegattaRibbon: [0, 196],
    rewards: [
      [-80, 120],
      [80, 120],
    ],
    collected: [
      [-120, 145],
      [45, 145],
    ],
    rewardAmount: [0, 14],
    ribbonText: [0, 16],
    rewardEnding: '_small',
    textSize: Label.sizes.medium,
    bestSizes: [Label.sizes.small, Label.sizes.medium],
    smallSize: Label.sizes.small,
    ribbonSize: Label.sizes.medium,
    buttonSize: Button.sizes.medium,
  },
  vertical: {
    spritePrefix: 'vertical_',
    showGirl: false,
    girl: [0, 0],
    boxSize: [843, 1134],
    hardBoxSize: [843, 1274],
    hardRegattaBoxSize: [843, 1134],
    socialOffset: [0, 170],
    regattaOffset: [0, 130],
    completed: [0, -140],
    stars: [0, -324],
    score: [0, -690],
    rewardTitle: [0, -235],
    firstScore: [
      [0, 260],
      [0, 170],
    ],
    nextScore: [
      [0, 338],
      [0, 262],
    ],
    bestScore: [
      [0, 166],
      [0, 88],
    ],
    record: [0, 130],
    continueButton: [0, 130],
    hardRibbon: [0, 260],
    hardRegattaRibbon: [0, -45],
    rewards: [
      [-120, 200],
      [120, 200],
    ],
    collected: [
      [-180, 255],
      [45, 255],
    ],
    rewardAmount: [0, 20],
    ribbonText: [0, 24],
    rewardEnding: '',
    textSize: Label.sizes.large,
    bestSizes: [Label.sizes.large, Label.sizes.large],
    smallSize: Label.sizes.medium,
    ribbonSize: Label.sizes.medium_large,
    buttonSize: Button.sizes.big,
  },
} as const satisfies Looks<Look>;

/** Between the notches of the score's plate, as a share of its width. */
const plateRoom = 0.8;
/** Of what flies, above the box. */
const flightZ = { pig: 10, stars: 20 } as const;
/** s, from the dialog's coming in to its first star, and from one star to the next */
const firstStarDelay = 0.95;
const starDelay = 0.25;
const starSounds = [
  AudioManager.sounds.dialogStars_1,
  AudioManager.sounds.dialogStars_2,
  AudioManager.sounds.dialogStars_3,
] as const;

export class LevelSuccessDialog extends LevelCard<Look> {
  private animatedStars: Sprite[] = [];
  private continueButton = new Button();
  private record: Sprite | undefined;
  private girl: Sprite | undefined;
  private regatta: RegattaEventProgress | undefined;
  private pigVisit: PiggyBankVisit | undefined;
  private starFlight: StarFlight | undefined;
  /** Set by the first press: while prizes fly and the next level is asked for, nothing else closes the dialog. */
  private isLeaving = false;

  constructor(
    readonly level: Level,
    private readonly answer: WinAnswer = {},
  ) {
    super({ isHard: LevelLogic.isHardLevel(level.id) });
    this.showWithHighscores(level.id);
  }

  protected override get settings() {
    return looks;
  }

  override showDialog(): void {
    this.drawDialog();
    this.hideNews();
    this.displayDialog();
  }

  override playDisplaySound(): void {
    const { theaterWin, positiveDialog } = AudioManager.sounds;
    audioManager.playSound(LevelLogic.isTheaterLevel(this.level.id) ? theaterWin : positiveDialog);
  }

  // ---- the box

  override needShowRegatta(): boolean {
    const { id } = this.level;
    return id !== undefined && this.answer.firstSuccess === true && this.player.isRegattaLevel(id);
  }

  private drawDialog(): void {
    const look = this.currentSettings;
    this.background?.removeFromParent();
    this.girl?.removeFromParent();
    this.createMainBox(this.boxSize(), this.dialogPosition());
    this.addCaption(levelCaption(this.level.id));
    this.put(this.createText(t('match3.completed'), look.textSize), this.top(look.completed));
    if (LevelLogic.isBonusLevel(this.level.id)) this.createReward();
    else this.createStars();
    this.createScore();
    this.continueButton = new Button(t('common.continue')).setName('continue').setSize(look.buttonSize);
    this.continueButton.addClickEventListener(() => void this.goOn());
    this.put(this.continueButton, this.bottom(look.continueButton));
    if (this.needShowRegatta()) {
      // The balloon makes its newest step before the player's eyes, and only once.
      const comingStep = this.parent ? 0 : 1;
      this.regatta = this.createRegatta(this.player.regattaPlayedLevels() - comingStep);
    } else if (look.showGirl) this.createGirl();
    const { id } = this.level;
    if (Integration.isSupported('social') && id !== undefined) this.createHighscores(id);
    this.addCloseButton();
    if (this.isHardLevel) this.createHardRibbon();
  }

  override updateView(options: RelayoutOptions = {}): void {
    super.updateView(options);
    this.drawDialog();
    if (this.isLeaving) this.continueButton.disable();
    this.pigVisit?.setPosition(positions.screenBottom().x, 0);
    this.starFlight?.finish();
    this.starFlight?.removeFromParent();
  }

  private createGirl(): void {
    this.girl = new Sprite('happy_girl_big.png');
    const { x, y } = this.dialogPosition();
    const [dx, dy] = this.currentSettings.girl;
    this.girl.setPosition(x + dx, y + dy);
    this.addChild(this.girl);
  }

  private createStars(): void {
    const { stars: place, spritePrefix } = this.currentSettings;
    const row = this.put(new StarsProgress(0, this.isHardLevel), this.top(place));
    row.z = 1;
    this.animatedStars = row.children.slice(0, this.level.stars()).map((locked) => {
      const star = new Sprite(`${spritePrefix}star_earned.png`);
      star.position = locked.position;
      star.rotation = locked.rotation;
      row.addChild(star, 1);
      return star;
    });
  }

  private createReward(): void {
    const { rewardTitle, rewards, rewardAmount, rewardEnding, collected, textSize, smallSize } =
      this.currentSettings;
    if (!this.answer.firstSuccess) {
      const [icon, label] = collected;
      this.put(new Sprite('complete.png'), icon);
      this.put(this.createText(t('match3.reward_collected'), smallSize), label);
      return;
    }
    this.put(this.createText(t('match3.your_reward'), textSize), this.top(rewardTitle));
    for (const [index, booster] of (['hammer', 'crossed_arrows'] as const).entries()) {
      const picture = new Sprite(`reward_boost_${booster}${rewardEnding}.png`);
      const amount = new Label('1', smallSize);
      amount.setPosition(picture.width / 2 + rewardAmount[0], rewardAmount[1]);
      picture.addChild(amount);
      this.put(picture, rewards[index] ?? [0, 0]);
    }
  }

  private createScore(): void {
    const look = this.currentSettings;
    const { firstSuccess, lastHighscore } = this.answer;
    const { score } = this.level;
    const plate = this.put(new Sprite(`${look.spritePrefix}score.png`), this.top(look.score));
    const put = (node: Node, [x, y]: Pair) => {
      node.setPosition(plate.width / 2 + x, y);
      plate.addChild(node);
    };
    const text = (words: string | number, size: LabelSize) =>
      UIHelper.shrinkToFit(new Label(words, size, Label.colors.dark), plate.width * plateRoom);
    const [label, value] = firstSuccess ? look.firstScore : look.nextScore;
    put(text(t('match3.scores.current'), look.textSize), label);
    put(text(score, Label.sizes.large), value);
    this.record = undefined;
    if (firstSuccess || lastHighscore === undefined) return;
    if (lastHighscore > score) {
      put(text(t('match3.scores.best'), look.bestSizes[0]), look.bestScore[0]);
      put(text(lastHighscore, look.bestSizes[1]), look.bestScore[1]);
      return;
    }
    this.record = new Sprite(`${look.spritePrefix}text_record.png`);
    put(this.record, look.record);
  }

  // ---- coming in

  override onEnter(): void {
    super.onEnter();
    services.analytics.logScreen(`/level/${this.level.id}/victory`);
    this.showNews();
  }

  /** What is new comes to be seen piece by piece. */
  private hideNews(): void {
    const { animatedStars, record } = this;
    for (const star of animatedStars) {
      star.opacity = 0;
      star.scale = 1.5;
    }
    if (animatedStars.length > 0) this.continueButton.disable();
    if (!record) return;
    record.opacity = 0;
    record.scale = 1.5;
    record.y += 20;
  }

  private showNews(): void {
    const { animatedStars, record, continueButton } = this;
    for (const [index, star] of animatedStars.entries()) {
      const begin = () => {
        const sound = starSounds[index];
        if (sound) audioManager.playSound(sound);
        if (index === animatedStars.length - 1) continueButton.enable();
      };
      const appear = together(scaleTo(0.35, 1), fadeIn(0.35));
      star.run(sequence(wait(firstStarDelay + starDelay * index), call(begin), appear));
    }
    const lastStar = animatedStars.length > 0 ? 0.45 + starDelay * (animatedStars.length - 1) : 0;
    record?.run(sequence(wait(0.35 + lastStar), together(scaleTo(0.3, 1), fadeIn(0.1), moveBy(0.3, 0, -20))));
    this.regatta?.moveBalloon();
  }

  // ---- leaving

  override closeButtonEvent(_sender: CloseButton, phase: TouchPhase): void {
    if (phase === 'ended') void this.goOn();
  }

  override closeDialog(callback?: () => void): void {
    if (!this.isLeaving) super.closeDialog(callback);
  }

  private async goOn(): Promise<void> {
    if (this.isLeaving || this.isClosed || !this.continueButton.isEnabled) return;
    this.isLeaving = true;
    this.continueButton.disable();
    const params = getFinishedParams(this.level.id, this.answer);
    if (this.winsStars()) {
      if (this.player.isPiggyBankAvailable()) await this.animatePiggyBank();
      await this.animateStars();
    }
    const next = nextLevelAtOnce(params);
    if (next !== undefined && (await this.startLevel(next))) return;
    this.isLeaving = false;
    this.closeDialog(() => this.onClose(params));
  }

  private winsStars(): boolean {
    const { currentEpisode } = this.player;
    const isEvent = Locations.isEvent() && currentEpisode === Locations.eventEpisode();
    return this.newStars().length > 0 && !isEvent && !Locations.isTheaterEpisode(currentEpisode);
  }

  /** The last one first. */
  private newStars(): Sprite[] {
    return this.animatedStars.toReversed().slice(0, this.answer.additionalStars ?? 0);
  }

  private async animatePiggyBank(): Promise<void> {
    this.pigVisit = new PiggyBankVisit();
    this.pigVisit.setPosition(positions.screenBottom().x, 0);
    this.addChild(this.pigVisit, flightZ.pig);
    await this.pigVisit.play(this.newStars(), this.answer.piggyBankWasFull === true);
  }

  private async animateStars(): Promise<void> {
    const stars = this.newStars();
    const { player, answer } = this;
    const shown = player.currentEpisode;
    const episode = answer.changedEpisode && typeof shown === 'number' ? shown - 1 : shown;
    this.starFlight = new StarFlight(player.starsCountByEpisode(episode) - stars.length);
    this.addChild(this.starFlight, flightZ.stars);
    // Its plate stays until the dialog leaves, so that the new sum can be read.
    await this.starFlight.play(stars);
  }

  /** False when the rules or the connection refuse it. */
  private async startLevel(levelId: number): Promise<boolean> {
    const startupBoosters = checkSelectedStartupBoosters(levelId).join(',');
    const end = await ask(GameEvents.startLevel, { levelId, startupBoosters }, this);
    if (!end.granted) return false;
    const { startupBoosters: taken, levelData } = end.data;
    this.isLeaving = false;
    this.closeDialog(() =>
      scenes.run('Match3Scene', { id: levelId, startupBoosters: taken, data: levelData }),
    );
    return true;
  }

  override onClose(params: MapEntryOptions = getFinishedParams(this.level.id, this.answer)): void {
    services.advertising.showInterstitial('level', () => showNextScene(params, this.answer));
  }
}
