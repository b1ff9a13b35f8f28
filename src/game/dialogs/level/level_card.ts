/**
 * The tall card of a level, shown before the level and after a win. On a social network the friends' scores are
 * beside or below it, so it waits for them and moves aside a little; a regatta adds its track, a hard level a ribbon.
 * What is on the card itself is up to the two dialogs.
 */
import { type Point, point, Sprite } from '../../../engine';
import { Label } from '../../components/label';
import { RegattaEventProgress } from '../../components/progress/regatta_event_progress';
import { RequestLoader } from '../../components/waiting/request_loader';
import type { Pair } from '../../data/layout/table';
import { from, type Place } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import type { LevelId } from '../../models/ids';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import type { ServerAnswers } from '../../transport/server/answers';
import { endpoints } from '../../transport/server/endpoints';
import { Dialog } from '../dialog';
import type { Looks, PartLook } from '../parts';
import { Highscores, type HighscoresOptions } from './highscores';

/** What both dialogs have in common. */
export const cardLooks = {
  normal: {
    spritePrefix: '',
    boxSize: [553, 752],
    hardBoxSize: [553, 852],
    hardRegattaBoxSize: [553, 852],
    ribbonText: { at: [0, 16], fontSize: Label.sizes.medium, room: 450 },
  },
  vertical: {
    spritePrefix: 'vertical_',
    boxSize: [843, 1134],
    hardBoxSize: [843, 1274],
    hardRegattaBoxSize: [843, 1134],
    ribbonText: { at: [0, 24], fontSize: Label.sizes.medium_large, room: 690 },
  },
} as const;

export interface CardLook {
  /** The prefix of frames that exist in two sizes. */
  readonly spritePrefix: '' | 'vertical_';
  readonly boxSize: Pair;
  readonly hardBoxSize: Pair;
  /** With the regatta's track and the friends' scores. */
  readonly hardRegattaBoxSize: Pair;
  /** How far the card moves aside for the scores. */
  readonly socialOffset: Pair;
  readonly regattaOffset: Pair;
  readonly hardRibbon: Place;
  readonly hardRegattaRibbon: Place;
  readonly ribbonText: PartLook;
}

/** Left of the card, or below it: alone or beneath the friends' scores. */
const track = { left: from.left(-100, 0), below: from.bottom(0, -50), belowFriends: from.bottom(0, -485) };

export abstract class LevelCard<Settings extends Looks<CardLook>> extends Dialog<Settings> {
  readonly player = getCurrentPlayer();
  readonly isHardLevel = this.dialogOptions.isHard === true;
  responseHighscores: ServerAnswers['highscores_loaded'] | undefined;

  /** Whether the level counts towards the current regatta. */
  abstract needShowRegatta(): boolean;

  showDialog(): void {
    this.displayDialog();
  }

  /** The card appears without scores if the server has none; a lost connection is reported by a separate dialog. */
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
      this.showDialog();
    });
  }

  // ---- the box

  /** Adds the dialog's contents to an empty card. */
  protected abstract drawCard(): void;

  /** Nearly all of it depends on the player, so the card is redrawn each time. */
  override updateView(options: RelayoutOptions = {}): void {
    this.createMainBox(
      () => this.boxSize(),
      () => this.dialogPosition(),
    );
    this.drawCard();
    this.addCloseButton();
    if (this.isHardLevel) this.createHardRibbon();
    super.updateView(options);
  }

  private dialogPosition(): Point {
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

  // ---- what surrounds it

  private createHardRibbon(): void {
    const ribbon = new Sprite(`${this.currentSettings.spritePrefix}ribbon_hard.png`);
    this.put(ribbon, this.hasRegattaAndFriends() ? 'hardRegattaRibbon' : 'hardRibbon');
    this.put(new Label(t('common.hard_level')), 'ribbonText', ribbon);
  }

  protected createRegatta(playedLevels: number): RegattaEventProgress {
    const below = Integration.isSupported('social') ? track.belowFriends : track.below;
    const place = positions.isVerticalOrientation() ? below : track.left;
    return this.put(new RegattaEventProgress(playedLevels), place);
  }

  protected createHighscores(id: LevelId, options: HighscoresOptions = {}): void {
    const isPortrait = positions.isVerticalOrientation();
    const strip = new Highscores(id, this.className, this.responseHighscores, {
      ...options,
      needShift: this.isHardLevel && isPortrait && this.needShowRegatta(),
    });
    if (isPortrait) strip.setAnchor(0.5, 1);
    else strip.setAnchor(0, 0.5);
    this.put(strip, isPortrait ? from.bottom(0, 0) : from.right(0, 0));
  }
}
