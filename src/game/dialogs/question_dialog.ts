/**
 * A question next to a picture, with "Yes!" and "No!" below it: whether to leave the game, or a level. What "Yes!"
 * does is up to the subclass; every other way of closing changes nothing.
 */
import { Sprite } from '../../engine';
import { Button } from '../components/buttons/button';
import { Label } from '../components/label';
import { t } from '../platform/i18n';
import { Dialog } from './dialog';
import type { Looks } from './parts';

const medium = { size: Button.sizes.medium, width: 240 } as const;
const big = { size: Button.sizes.big, width: 300 } as const;

/** By the question's name in the texts. */
const settings = {
  quit_game: {
    normal: {
      box: 'small',
      picture: { at: [-345, -14], frame: 'sad_girl.png' },
      text: { at: [99, 72], text: 'quit_game.text' },
      yes: { at: [-41, -98], ...medium },
      no: { at: [239, -98], ...medium },
    },
    vertical: {
      box: 'short',
      picture: { at: [0, 130], frame: 'sad_girl.png' },
      text: { at: [0, -150], text: 'quit_game.text_vertical' },
      yes: { at: [-170, -300], ...big },
      no: { at: [170, -300], ...big },
    },
  },
  quit_level: {
    normal: {
      box: 'small',
      picture: { at: [-242, -13], frame: 'broken_heart.png' },
      text: { at: [158, 57], text: 'quit_level.text', room: 460 },
      yes: { at: [18, -78], ...medium },
      no: { at: [268, -78], ...medium },
    },
    vertical: {
      box: 'short',
      picture: { at: [0, 160], frame: 'broken_heart_vertical.png' },
      text: { at: [0, -100], text: 'quit_level.text_vertical' },
      yes: { at: [-170, -280], ...big },
      no: { at: [170, -280], ...big },
    },
  },
} as const satisfies Record<string, Looks>;

type Question = keyof typeof settings;

export abstract class QuestionDialog extends Dialog<(typeof settings)[Question]> {
  constructor(question: Question, isHard = false) {
    super({ settings: settings[question], isHard });
    this.createMainBox();
    this.addCaption(t(`${question}.title`));
    this.addCloseButton();
    this.put(new Sprite(), 'picture');
    this.put(this.createText('', Label.sizes.medium_large), 'text');
    const yesButton = this.put(new Button(t('common.yes')), 'yes');
    yesButton.addClickEventListener(() => this.yesButtonEvent());
    const noButton = this.put(new Button(t('common.no')).setColor(Button.colors.red), 'no');
    noButton.addClickEventListener(() => this.noButtonEvent());
  }

  abstract yesButtonEvent(): void;

  noButtonEvent(): void {
    this.closeDialog();
  }
}
