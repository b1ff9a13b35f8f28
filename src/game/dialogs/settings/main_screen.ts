/** The menu's first screen: what it offers depends on the build, the current level and the orientation. */
import { Node, Sprite } from '../../../engine';
import { createBadge } from '../../components/badge';
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { Config } from '../../config/config';
import { from, putOn } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { Level } from '../../match3_level/model/level';
import { getCurrentPlayer } from '../../models/player/current_player';
import { hostPage } from '../../platform/host_page';
import { t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { native } from '../../platform/native_bridge';
import { dialogs } from '../../platform/registry';
import type { Dialog } from '../dialog';
import { InboxDialog } from '../friends/inbox_dialog';

/**
 * The highest number on the mail badge: 250 letters show as 99.
 */
const mostLetters = 99;

/**
 * The little this screen needs of its dialog. SettingsDialog fits because its own `changeScreen`
 * accepts this name among others.
 */
export interface MenuDialog extends Pick<Dialog, 'closeDialog'> {
  changeScreen(name: 'infoScreen'): void;
}

export class MainScreen extends Node {
  constructor(
    private readonly dialog: MenuDialog,
    private readonly level: Level | undefined,
  ) {
    super();
    // The information button is always there and comes first; the conditions below only add to it.
    // The choice is made once, when the screen is created.
    const buttons = [
      this.createButton('info', t('settings_dialog.info')).addClickEventListener(() =>
        dialog.changeScreen('infoScreen'),
      ),
    ];
    // On the web the mail is offered in the vertical orientation only, and never in a native
    // build.
    if (!Integration.isNative && positions.isVerticalOrientation()) buttons.push(this.createMailButton());
    // On the web there is something to quit only during a level; a native build can also quit the
    // game itself.
    if (Integration.isNative || level) buttons.push(this.createExitButton());
    if (Config.debug) buttons.push(this.createDeveloperButton());
    // The number of buttons matters to the layout as well as the index. In a vertical web game
    // during a level, without debug, these are info, mail and exit: 0, 1 and 2 of 3.
    for (const [index, button] of buttons.entries()) {
      putOn(this, button, () => positions.settingsDialogMainButton(index, buttons.length));
    }
  }

  /**
   * The text may be left out, as for the mail button, which gets a picture and a label instead.
   */
  private createButton(name: string, text = ''): Button {
    return new Button(text)
      .setSize(Button.sizes.big)
      .setWidth(positions.settingsDialogMainScreenButtonWidth())
      .setColor(name === 'info' ? Button.colors.green : Button.colors.blue)
      .setName(name);
  }

  private createMailButton(): Button {
    const box = new Sprite('inbox.png');
    // With no letters the count is 0 and the box gets no badge at all.
    const count = Math.min(getCurrentPlayer().inboxCount, mostLetters);
    if (count > 0) {
      putOn(box, createBadge('blue_circle.png', count, Label.sizes.small), from.topRight(0, 0));
    }
    const text = new Label(t('settings_dialog.mail'), Label.sizes.large);
    // The inbox is created in the callback of `closeDialog`, not along with the button.
    return this.createButton('mail')
      .setComplexLabel([box, text])
      .addClickEventListener(() => this.dialog.closeDialog(() => InboxDialog.create()));
  }

  private createExitButton(): Button {
    // The same level decides both the text and the dialog: with one the player quits the level,
    // without one the game.
    const { level } = this;
    return this.createButton(
      'exit',
      t(`settings_dialog.${level ? 'quit_level' : 'quit_game'}`),
    ).addClickEventListener(() =>
      this.dialog.closeDialog(() => {
        if (level) dialogs.open('QuitLevelDialog', level);
        else dialogs.open('QuitGameDialog');
      }),
    );
  }

  /** Opens the developer tools: those of the page, otherwise those of the phone's native part. */
  private createDeveloperButton(): Button {
    // The label tells what a click will do first: open the page's menu, or start the native tools.
    const button = this.createButton('developer', hostPage().DevMenuDialog ? 'dev menu' : 'run dev mode');
    return button.addClickEventListener(() => {
      // Looked up again on each click, so a menu that the page has gained since the button was
      // made is found. Without one, a click does something only in a native build.
      const { DevMenuDialog } = hostPage();
      if (DevMenuDialog) this.dialog.closeDialog(() => new DevMenuDialog());
      else if (Integration.isNative) {
        // Unlike the page's menu this leaves the dialog open, so the button's label is changed in
        // place.
        native.DebugRunner.run();
        button.setLabel('dev menu');
      }
    });
  }
}
