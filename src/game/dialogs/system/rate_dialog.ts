/**
 * Asks the player to rate the game with one to five stars. Players who aren't quite happy are invited to write to us,
 * those who are to rate the game in the store. The rating is recorded when the dialog has been closed, in whatever
 * way.
 */
import { call, fadeIn, Node, Sprite, sequence, wait } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { ImageButton } from '../../components/buttons/image_button';
import { Config } from '../../config/config';
import { GameEvents } from '../../events/game_events';
import { from, type Place } from '../../layout/places';
import { t } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { initiateEvent } from '../../transport/actions/game_events';
import { openUrl } from '../../transport/server/links';
import { Dialog } from '../dialog';
import type { Looks } from '../parts';

const screenPath = '/rate_dialog';

/** In portrait there is no room for the cat beside the box. */
const settings = {
  normal: { box: 'medium', cat: from.bottomLeft(-70, 260) },
  vertical: { box: 'medium', cat: 'hidden' },
} as const satisfies Looks;
const starStep = 166;
/** The hint, then the response to the rating: clear of the cat. */
const answer = { at: [0, -100], room: 800 } as const;
const answerButton: Place = [0, -275];

const starCount = 5;
/** From this rating on the player is asked to rate the game in the store. */
const happyRating = 4;
/** s, from one star to the next */
const starDelay = 0.08;
const responseFade = 0.2;

export class RateDialog extends Dialog<typeof settings> {
  private ratedStars: number | undefined;
  private readonly stars: readonly ImageButton[];
  private readonly response = new Node();

  constructor() {
    super({ settings });
    services.analytics.logScreen(screenPath);
    this.createMainBox();
    this.addCloseButton();
    this.put(this.createText(t('rate_dialog.question')), [0, 280]);
    this.stars = Array.from({ length: starCount }, (_, index) => this.createStar(index));
    this.put(this.response, [0, 0]);
    this.put(this.createText(t('rate_dialog.text')), answer, this.response);
    this.put(new Sprite('cat_and_star.png'), 'cat');
    this.displayDialog();
  }

  private createStar(index: number): ImageButton {
    const star = this.put(new ImageButton('star_locked.png'), from.left(178 + starStep * index, 110));
    star.name = String(index);
    star.addClickEventListener(() => this.rate(index + 1));
    return star;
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
    const text = this.put(this.createText(t(`rate_dialog.${kind}.text`)), answer, this.response);
    const button = this.put(new Button(t(`rate_dialog.${kind}.button`)), answerButton, this.response);
    button.addClickEventListener(() => {
      if (isHappy) this.leaveFor('open_store', Config.rateAppUrl);
      else this.leaveFor('open_feedback', Config.feedbackMessageUrl.replaceAll('%s', String(rating)));
    });
    for (const part of [text, button]) {
      part.opacity = 0;
      part.run(sequence(wait(starDelay * (rating - 1)), fadeIn(responseFade)));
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
