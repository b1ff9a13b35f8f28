/** The languages of the game, each by its own name, five to a page. */
import { Node } from '../../../engine';
import type { LocaleCode } from '../../../locales/languages';
import { Button } from '../../components/buttons/button';
import { ImageButton } from '../../components/buttons/image_button';
import { putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import { Pagination } from '../../lib/pagination';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';

export class LanguageScreen extends Node {
  /**
   * Used twice: to cut the list into pages and to space the buttons.
   */
  static readonly languagesPerPage = 5;

  /**
   * Remembers the current page between calls of `showPage`, which only says which way to turn.
   */
  private readonly pagination = new Pagination(LanguageScreen.languagesPerPage);
  /**
   * Holds only the page's buttons, so that it can be emptied without touching the arrows.
   */
  private readonly languages = new Node();
  private readonly leftArrow = new ImageButton('arrow_left_big.png');
  private readonly rightArrow = new ImageButton('arrow_right_big.png');

  constructor(private readonly choose: (locale: LocaleCode) => void) {
    super();
    putOn(this, this.leftArrow, positions.settingsDialogLanguageLeftArrow);
    putOn(this, this.rightArrow, positions.settingsDialogLanguageRightArrow);
    putOn(this, this.languages, positions.settingsDialogLanguagePagination);
    // The dialog fades the whole screen, and without this the fading would stop at this inner
    // node.
    this.languages.cascadeOpacity = true;
    this.leftArrow.addClickEventListener(() => this.showPage({ back: true }));
    this.rightArrow.addClickEventListener(() => this.showPage({ forward: true }));
    this.showPage();
  }

  /**
   * Turns the page first and rebuilds the buttons from the result. Without an argument it shows
   * the page without turning, as the constructor does.
   */
  private showPage(turn: { forward?: boolean; back?: boolean } = {}): void {
    const page = this.pagination.paginate(Player.availableLocales, turn);
    this.languages.removeAllChildren();
    // `index` counts within the page, from 0 to 4. The full page size is passed on even when fewer
    // languages are left, so two on a last page are spaced like the first two of five.
    for (const [index, locale] of page.entries()) {
      putOn(this.languages, this.createButton(locale), () =>
        positions.settingsDialogLanguageButton(index, LanguageScreen.languagesPerPage),
      );
    }
    // Asked after `paginate`, since the answers depend on the page just turned to.
    this.leftArrow.setEnabled(this.pagination.canBack());
    this.rightArrow.setEnabled(this.pagination.canForward());
  }

  private createButton(locale: LocaleCode): Button {
    // The current language is only coloured differently: it can still be pressed, and
    // `chooseLanguage` of the dialog then does nothing.
    const isCurrent = locale === getCurrentPlayer().locale;
    return new Button(Player.localeNames[locale])
      .setColor(isCurrent ? Button.colors.green : Button.colors.blue)
      .setWidth(positions.settingsDialogLanguageButtonWidth())
      .setName(locale)
      .addClickEventListener(() => this.choose(locale));
  }
}
