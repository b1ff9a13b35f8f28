/**
 * Asks the player to rate the game with one to five stars. Who is not quite happy is invited to write to us, who is
 * happy to say so in the store. The rating is recorded when the dialog has been closed, whichever way.
 */
import { call, fadeIn, Node, Sprite, sequence, wait } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { ImageButton } from '../../components/buttons/image_button';
import { Config } from '../../config/config';
import type { Pair } from '../../data/layout/table';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { initiateEvent } from '../../transport/game_events';
import { openUrl } from '../../transport/links';
import { Dialog } from '../dialog';

const screenPath = '/rate_dialog';

/** From the middle of the box. */
const places = {
  question: [0, 280],
  text: [0, -100],
  button: [0, -275],
} as const satisfies Record<string, Pair>;
/** From the middle of the box's left edge, and the way to the next star. */
const firstStar: Pair = [178, 110];
const starStep = 166;
/** From the lower left corner of the box, on whose side the cat sits. */
const catPlace = { x: -70, y: 260 } as const;

const starCount = 5;
/** From this rating on the player is asked to tell others. */
const happyRating = 4;
/** s, from one star to the next */
const starDelay = 0.08;
const responseFade = 0.2;

export class RateDialog extends Dialog {
  private ratedStars: number | undefined;
  private readonly stars: readonly ImageButton[];
  /** Holds the hint, then the answer to the rating. */
  private readonly response = new Node();
  private readonly cat = new Sprite('cat_and_star.png');

  constructor() {
    super();
    services.analytics.logScreen(screenPath);
    const box = this.createMainBox(Dialog.sizes.medium);
    this.addCloseButton();
    this.put(this.createText(t('rate_dialog.question')), places.question);
    this.stars = Array.from({ length: starCount }, (_, index) => this.createStar(index));
    this.put(this.response, [0, 0]);
    const hint = this.createText(t('rate_dialog.text'));
    hint.setPosition(...places.text);
    this.response.addChild(hint);
    this.cat.position = catPlace;
    box.addChild(this.cat);
    this.updateView();
    this.displayDialog();
  }

  override updateView(options: RelayoutOptions = {}): void {
    // Upright there is no room beside the box.
    this.cat.visible = positions.isHorizontalOrientation();
    super.updateView(options);
  }

  private createStar(index: number): ImageButton {
    const star = new ImageButton('star_locked.png');
    star.name = String(index);
    const [x, y] = firstStar;
    star.addClickEventListener(() => this.rate(index + 1));
    return this.put(star, [x + index * starStep - this.bgSize.width / 2, y]);
  }

  private rate(rating: number): void {
    this.ratedStars = rating;
    this.response.stopAllActions();
    this.response.removeAllChildren();
    for (const star of this.stars) star.setFrame('star_locked.png');
    for (const [index, star] of this.stars.slice(0, rating).entries()) {
      const light = call(() => star.setFrame('star_earned.png'));
      this.response.run(sequence(wait(starDelay * index), light));
    }
    this.respond(rating);
  }

  private respond(rating: number): void {
    const isHappy = rating >= happyRating;
    const kind = isHappy ? 'rate_us' : 'message_us';
    const text = this.createText(t(`rate_dialog.${kind}.text`));
    text.setPosition(...places.text);
    const button = new Button(t(`rate_dialog.${kind}.button`)).setPosition(...places.button);
    button.addClickEventListener(() => {
      if (isHappy) this.leaveFor('open_store', Config.rateAppUrl);
      else this.leaveFor('open_feedback', Config.feedbackMessageUrl.replaceAll('%s', String(rating)));
    });
    for (const part of [text, button]) {
      part.opacity = 0;
      part.run(sequence(wait(starDelay * (rating - 1)), fadeIn(responseFade)));
      this.response.addChild(part);
    }
  }

  private leaveFor(report: 'open_feedback' | 'open_store', address: string): void {
    services.analytics.logScreen(`${screenPath}/rate_${this.ratedStars}/${report}`);
    this.closeDialog(() => {
      openUrl(address);
      this.onClose();
    });
  }

  override onClose(): void {
    const { ratedStars: stars } = this;
    if (stars) initiateEvent(GameEvents.rateGame, { stars });
    services.analytics.logScreen(`${screenPath}/${stars ? `rate_${stars}` : 'no_rate'}`);
    this.runNextDialog();
  }
}
