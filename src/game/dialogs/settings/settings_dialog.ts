/**
 * The game's menu: a row of round switches at the top and one of three screens below. The main screen leads to the
 * information screen; the language switch shows the list of languages and, switched off, the previous screen.
 */
import {
  call,
  easeIn,
  fadeIn,
  fadeOut,
  moveBy,
  Node,
  removeSelf,
  sequence,
  together,
  view,
} from '../../../engine';
import type { LocaleCode } from '../../../locales/languages';
import { audioManager } from '../../assets/audio_manager';
import { changeLocale } from '../../assets/languages';
import { ImageCheckBox } from '../../components/buttons/check_boxes';
import { Label } from '../../components/label';
import { Config } from '../../config/config';
import { version } from '../../config/version';
import { GameEvents } from '../../events/game_events';
import { from } from '../../layout/places';
import { positions } from '../../layout/positions';
import type { RelayoutOptions } from '../../layout/relayout';
import type { Match3Scene } from '../../match3_level/match3_scene';
import { getCurrentPlayer } from '../../models/player/current_player';
import { loadTexts, t } from '../../platform/i18n';
import { Integration } from '../../platform/integration';
import { dialogs } from '../../platform/registry';
import { ask, holdScreen } from '../../transport/actions/ask';
import { initiateEvent } from '../../transport/actions/game_events';
import { Dialog } from '../dialog';
import { InfoScreen } from './info_screen';
import { LanguageScreen } from './language_screen';
import { MainScreen } from './main_screen';

/** The transition between two screens: both move down together. */
const screenChange = { duration: 0.3, distance: 600 } as const;

/** Clear of the round rim of the corner. */
const versionPlace = from.bottomRight(-54, 30);
/**
 * Web builds show only the first characters of their version; native builds show
 * `Config.versionName` in full.
 */
const versionLength = 8;

/**
 * The pictures for both states of each switch. The language switch has plain circles because the
 * code of the language is written on top.
 */
const switchFrames = {
  sound: { on: 'sound.png', off: 'sound_blocked.png' },
  music: { on: 'music.png', off: 'music_blocked.png' },
  language: { on: 'green_circle_big.png', off: 'blue_circle_big.png' },
  fullScreen: { on: 'fullscreen_on.png', off: 'fullscreen_off.png' },
} as const;
type SwitchName = keyof typeof switchFrames;

/**
 * Changes the picture only. Whether the box is selected is separate state, which the callers keep
 * in step with it.
 */
function showSwitch(button: ImageCheckBox, name: SwitchName, isOn: boolean): void {
  button.setFrame(switchFrames[name][isOn ? 'on' : 'off']);
}

/**
 * Functions rather than nodes: a screen is built anew each time it is shown, so it reflects the
 * player and the orientation of that moment. The key also becomes the node's name.
 */
const screens = {
  mainScreen: (dialog: SettingsDialog) => new MainScreen(dialog, dialog.level),
  infoScreen: () => new InfoScreen(),
  languageScreen: (dialog: SettingsDialog) => new LanguageScreen((locale) => dialog.chooseLanguage(locale)),
} as const;
type ScreenName = keyof typeof screens;

/**
 * The switches and the screen are independent parts: `changeScreen` replaces only the screen, and
 * the row of switches stays for the dialog's whole life.
 */
export class SettingsDialog extends Dialog {
  /** The current level; on the map there is none. */
  readonly level =
    this.bgParent.name === 'Match3Scene' ? (this.bgParent as Match3Scene).match3GameLayer.level : undefined;
  /**
   * The number of its children gives the next switch its index.
   */
  private readonly buttons = new Node();
  private fullScreenSwitch: ImageCheckBox | undefined;
  private screenName: ScreenName;
  /**
   * Where the language switch leads when it is switched off.
   */
  private prevScreenName: ScreenName;
  private screen: Node;

  constructor() {
    super();
    this.createMainBox(Dialog.sizes.tall);
    this.addCaption(t('settings_dialog.menu'));
    this.addCloseButton();
    // Comes before the screen fields are set, which works because the switches' callbacks read
    // them only when pressed.
    this.addSwitches();
    // On the web, in landscape and on the map, the main screen would offer little more than the
    // information button, so its target is opened directly.
    const hasMainScreen = this.level || Integration.isNative || positions.isVerticalOrientation();
    this.screenName = hasMainScreen ? 'mainScreen' : 'infoScreen';
    this.prevScreenName = this.screenName;
    this.screen = this.addScreen(this.screenName);
    const number = Integration.isNative ? Config.versionName : version.slice(0, versionLength);
    const versionLabel = new Label(`Ver: ${number}`, Label.sizes.small, Label.colors.dark);
    // Anchored by its bottom right corner, so a longer version grows to the left, away from the
    // screen's edge.
    versionLabel.setAnchor(1, 0);
    this.put(versionLabel, versionPlace);
    this.displayDialog();
  }

  // ---- the switches

  private addSwitches(): void {
    this.put(this.buttons, positions.settingsDialogButtons);
    const { sound, music, locale } = getCurrentPlayer();
    // A change takes effect in the audio at once and is also sent as an event with the new state.
    // Music works the same way.
    this.addSwitch('sound', sound, (isOn) => {
      audioManager.soundEnable(isOn);
      initiateEvent(GameEvents.toggleSound, { sound: isOn });
    });
    this.addSwitch('music', music, (isOn) => {
      audioManager.musicEnable(isOn);
      initiateEvent(GameEvents.toggleMusic, { music: isOn });
    });
    // Starts switched off, since the dialog never opens on the languages. From the information
    // screen, switching on stores `infoScreen` as the previous screen and switching off returns
    // there; the name is read before `changeScreen` overwrites it.
    const language = this.addSwitch('language', false, (isOn) =>
      this.changeScreen(isOn ? 'languageScreen' : this.prevScreenName),
    );
    this.put(new Label(locale.toUpperCase(), Label.sizes.large), [0, 0], language);
    // Full screen comes last because of this return; without support its switch stays undefined.
    if (!Integration.isSupported('fullscreen')) return;
    this.fullScreenSwitch = this.addSwitch('fullScreen', view.isFullScreen, async (isOn) => {
      // The picture already shows the wish at this point. Once the request is over, the real state
      // is read back and replaces it.
      await (isOn ? view.enterFullScreen() : view.exitFullScreen());
      this.showFullScreen();
    });
  }

  private addSwitch(name: SwitchName, wasOn: boolean, changed: (isOn: boolean) => void): ImageCheckBox {
    const button = new ImageCheckBox(switchFrames[name][wasOn ? 'on' : 'off']);
    button.name = name;
    button.setSelected(wasOn);
    button.addEventListener((_button, isOn) => {
      showSwitch(button, name, isOn);
      changed(isOn);
    });
    // Taken before the button is added and kept for the place function: sound 0, music 1, language
    // 2, full screen 3. Counting inside that function would count buttons added later as well.
    const index = this.buttons.children.length;
    return this.put(button, () => positions.settingsDialogButton(index), this.buttons);
  }

  /** A browser may refuse full screen, and its own keys leave it too. */
  private showFullScreen(): void {
    const { fullScreenSwitch: button } = this;
    button?.setSelected(view.isFullScreen);
    if (button) showSwitch(button, 'fullScreen', view.isFullScreen);
  }

  /**
   * A new layout is also the moment to notice that full screen was entered or left without the
   * switch.
   */
  override updateView(options: RelayoutOptions = {}): void {
    this.showFullScreen();
    super.updateView(options);
  }

  // ---- the screens

  private addScreen(name: ScreenName): Node {
    const screen = screens[name](this);
    screen.name = name;
    // Without it the fading in `changeScreen` would not reach the screen's children.
    screen.cascadeOpacity = true;
    return this.put(screen, positions.settingsDialogScreen);
  }

  /** The dialog takes no touches until the new screen has appeared; it still gets the game's events. */
  changeScreen(name: ScreenName): void {
    const { duration, distance } = screenChange;
    // The move is relative: the old screen ends 600 below its place, while the new one starts 600
    // above and ends exactly on it.
    const moveDown = moveBy(duration, 0, -distance).ease(easeIn(2));
    // The old screen removes itself after 0.3 s; until then both are there, though `this.screen`
    // already means the new one.
    this.screen.run(sequence(together(fadeOut(duration), moveDown), removeSelf()));
    this.prevScreenName = this.screenName;
    this.screenName = name;
    this.screen = this.addScreen(name);
    // Must follow `addScreen`, which puts the screen at its final place.
    this.screen.y += distance;
    this.screen.opacity = 0;
    this.pauseInput();
    this.screen.run(
      sequence(
        together(fadeIn(duration), moveDown),
        call(() => {
          // The dialog may have been closed during the transition, and then it must not take
          // touches again.
          if (!this.isClosed) this.resumeInput();
        }),
      ),
    );
  }

  /**
   * The texts come first, then the server's consent, and only then does the dialog close and the
   * language change. If either step fails, the language stays as it was.
   */
  async chooseLanguage(locale: LocaleCode): Promise<void> {
    const { locale: current, currentEpisode } = getCurrentPlayer();
    if (locale === current) return;
    // The hold ends as soon as loading does, whatever the result, so it is gone before the dialog
    // about the connection opens.
    const release = holdScreen(this);
    const hasTexts = await loadTexts(locale);
    release();
    if (!hasTexts) {
      // Trying again starts the whole method over with the same language.
      dialogs.open('InternetRequiredDialog', currentEpisode, () => this.chooseLanguage(locale));
      return;
    }
    const end = await ask(GameEvents.changeLocale, { locale }, this);
    // The change of language waits for the dialog to close.
    if (end.granted) this.closeDialog(() => void changeLocale());
  }
}
