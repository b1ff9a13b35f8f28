/** The languages of the game, each by its own name, five to a page. */
import { Node } from '../../../engine';
import { Button } from '../../components/buttons/button';
import { ImageButton } from '../../components/buttons/image_button';
import { positions } from '../../layout/positions';
import { Pagination } from '../../lib/pagination';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';
import type { LocaleCode } from '../../platform/locales';

export class LanguageScreen extends Node {
  static readonly languagesPerPage = 5;

  private readonly pagination = new Pagination(LanguageScreen.languagesPerPage);
  private readonly languages = new Node();
  private readonly leftArrow = new ImageButton('arrow_left_big.png');
  private readonly rightArrow = new ImageButton('arrow_right_big.png');

  constructor(private readonly choose: (locale: LocaleCode) => void) {
    super();
    this.leftArrow.position = positions.settingsDialogLanguageLeftArrow();
    this.rightArrow.position = positions.settingsDialogLanguageRightArrow();
    this.languages.position = positions.settingsDialogLanguagePagination();
    this.languages.cascadeOpacity = true;
    this.leftArrow.addClickEventListener(() => this.showPage({ back: true }));
    this.rightArrow.addClickEventListener(() => this.showPage({ forward: true }));
    for (const part of [this.leftArrow, this.rightArrow, this.languages]) this.addChild(part);
    this.showPage();
  }

  private showPage(turn: { forward?: boolean; back?: boolean } = {}): void {
    const page = this.pagination.paginate(Player.availableLocales, turn);
    this.languages.removeAllChildren();
    for (const [index, locale] of page.entries()) this.languages.addChild(this.createButton(locale, index));
    this.leftArrow.setEnabled(this.pagination.canBack());
    this.rightArrow.setEnabled(this.pagination.canForward());
  }

  private createButton(locale: LocaleCode, index: number): Button {
    const isCurrent = locale === getCurrentPlayer().locale;
    const button = new Button(Player.localeNames[locale])
      .setColor(isCurrent ? Button.colors.green : Button.colors.blue)
      .setWidth(positions.settingsDialogLanguageButtonWidth())
      .setName(locale)
      .addClickEventListener(() => this.choose(locale));
    button.position = positions.settingsDialogLanguageButton(index, LanguageScreen.languagesPerPage);
    return button;
  }
}
