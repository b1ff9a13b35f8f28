/**
 * The tall card of a level, as it is shown before the level and after a win. On a social network the friends' scores
 * stand beside or below it, so it waits for them and moves over a little; a regatta brings its track, a hard level wears
 * a ribbon. What stands on the card itself is up to the two dialogs.
 */
import { type Point, point, Sprite } from '../../../engine';
import { Label, type LabelSize } from '../../components/label';
import { RegattaEventProgress } from '../../components/progress/regatta_event_progress';
import { RequestLoader } from '../../components/waiting/request_loader';
import type { Pair } from '../../data/layout/table';
import { positions } from '../../layout/positions';
import { UIHelper } from '../../layout/ui_helper';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import type { ServerAnswers } from '../../transport/answers';
import { endpoints } from '../../transport/endpoints';
import { Dialog, type DialogOptions } from '../dialog';
import { Highscores, type HighscoresOptions } from './highscores';

export interface CardLook {
  /** Of the frames that come in two sizes. */
  readonly spritePrefix: '' | 'vertical_';
  readonly boxSize: Pair;
  readonly hardBoxSize: Pair;
  /** With the regatta's track and the friends' scores. */
  readonly hardRegattaBoxSize: Pair;
  /** How far the card moves over for its company. */
  readonly socialOffset: Pair;
  readonly regattaOffset: Pair;
  /** From the middle of the lower edge. */
  readonly hardRibbon: Pair;
  readonly hardRegattaRibbon: Pair;
  /** From the middle of the ribbon. */
  readonly ribbonText: Pair;
  readonly ribbonSize: LabelSize;
}

/** The track's middle, left of the card, or below it: alone or beneath the friends' scores. */
const trackPlaces = { left: -100, below: -50, belowFriends: -485 } as const;
/** The flat part of the ribbon, as a share of its width. */
const ribbonRoom = 0.7;

export abstract class LevelCard<Look extends CardLook> extends Dialog<Look> {
  readonly player = getCurrentPlayer();
  readonly isHardLevel: boolean;
  responseHighscores: ServerAnswers['highscores_loaded'] | undefined;

  constructor(options: DialogOptions) {
    super(options);
    this.isHardLevel = options.isHard === true;
  }

  /** Whether the level counts for a running regatta. */
  abstract needShowRegatta(): boolean;

  abstract showDialog(): void;

  /** The card comes without scores when the server has none to give; a lost connection is told by a dialog of its own. */
  protected showWithHighscores(id: LevelId | undefined): void {
    if (!Integration.isSupported('social') || id === undefined) {
      this.showDialog();
      return;
    }
    RequestLoader.showWithDelay();
    endpoints.loadHighscores(id, (end) => {
      RequestLoader.hide();
      const isOffline = 'failure' in end && end.failure === 'connection_lost';
      if (isOffline || !this.bgParent.isRunning) {
        this.isClosed = true;
        return;
      }
      if ('answer' in end) this.responseHighscores = end.answer;
      this.defineSettings();
      this.showDialog();
    });
  }

  // ---- the box

  dialogPosition(): Point {
    const { socialOffset, regattaOffset } = this.currentSettings;
    const { x, y } = positions.dialogPosition();
    const [socialX, socialY] = Integration.isSupported('social') ? socialOffset : [0, 0];
    const [regattaX, regattaY] = this.needShowRegatta() ? regattaOffset : [0, 0];
    return point(x + socialX + regattaX, y + socialY + regattaY);
  }

  protected boxSize(): Pair {
    const { boxSize, hardBoxSize, hardRegattaBoxSize } = this.currentSettings;
    if (!this.isHardLevel) return boxSize;
    return this.hasRegattaAndFriends() ? hardRegattaBoxSize : hardBoxSize;
  }

  private hasRegattaAndFriends(): boolean {
    return this.needShowRegatta() && Integration.isSupported('social');
  }

  /** For `put`: places that count from the middle of the upper edge. */
  protected top([x, y]: Pair): Pair {
    return [x, y + this.bgSize.height / 2];
  }

  /** For `put`: places that count from the middle of the lower edge. */
  protected bottom([x, y]: Pair): Pair {
    return [x, y - this.bgSize.height / 2];
  }

  // ---- what surrounds it

  protected createHardRibbon(): void {
    const { spritePrefix, hardRibbon, hardRegattaRibbon, ribbonText, ribbonSize } = this.currentSettings;
    const ribbon = new Sprite(`${spritePrefix}ribbon_hard.png`);
    const text = new Label(t('common.hard_level'), ribbonSize);
    text.setPosition(ribbon.width / 2 + ribbonText[0], ribbon.height / 2 + ribbonText[1]);
    ribbon.addChild(UIHelper.shrinkToFit(text, ribbon.width * ribbonRoom));
    this.put(ribbon, this.bottom(this.hasRegattaAndFriends() ? hardRegattaRibbon : hardRibbon));
  }

  protected createRegatta(playedLevels: number): RegattaEventProgress {
    const { width, height } = this.bgSize;
    const track = new RegattaEventProgress(playedLevels);
    const { left, below, belowFriends } = trackPlaces;
    if (!positions.isVerticalOrientation()) track.setPosition(left, height / 2);
    else track.setPosition(width / 2, Integration.isSupported('social') ? belowFriends : below);
    this.background?.addChild(track);
    return track;
  }

  protected createHighscores(id: LevelId, options: HighscoresOptions = {}): void {
    const isUpright = positions.isVerticalOrientation();
    const strip = new Highscores(id, this.className, this.responseHighscores, {
      ...options,
      needShift: this.isHardLevel && isUpright && this.needShowRegatta(),
    });
    const { width, height } = this.bgSize;
    if (isUpright) {
      strip.setAnchor(0.5, 1);
      strip.setPosition(width / 2, 0);
    } else {
      strip.setAnchor(0, 0.5);
      strip.setPosition(width, height / 2);
    }
    this.background?.addChild(strip);
  }
}
