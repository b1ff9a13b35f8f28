/**
 * The one question that may stand in the way of a start on the phone: a new version must be fetched ("hard"), can
 * be fetched ("soft"), or the terms want to be accepted ("policy"). It is drawn with the preloader's own pictures,
 * because no sprite sheet exists yet.
 */
import { loader, NineSlice, Node, type Point, type Size } from '../../engine';
import { Label } from '../components/label';
import { Config } from '../config/config';
import { t } from '../lib/i18n';
import { Integration } from '../lib/integration';
import { positions, type Settings } from '../lib/positions';
import { resources } from '../lib/resource_manager';
import { findCurrentPlayer } from '../models/player/current_player';
import { services } from '../services';
import { loadStartupCount } from '../storage/local_records';

export type PromptMode = 'hard' | 'soft' | 'policy';

interface ButtonPlaces {
  readonly updateButton: Point;
  /** Only where there is a choice. */
  readonly skipButton?: Point;
}
interface Places extends Readonly<Record<PromptMode, ButtonPlaces>> {
  readonly updateText: Point;
}
interface Sizes {
  readonly bgUpdate: Size;
}

const settings = {
  normal: {
    sizes: { bgUpdate: { width: 1128, height: 412 } },
    positions: {
      updateText: { x: 0, y: 90 },
      hard: { updateButton: { x: 0, y: -80 } },
      soft: { updateButton: { x: -250, y: -80 }, skipButton: { x: 250, y: -80 } },
      policy: { updateButton: { x: 0, y: -116 } },
    },
  },
  vertical: {
    sizes: { bgUpdate: { width: 992, height: 448 } },
    positions: {
      updateText: { x: 0, y: 100 },
      hard: { updateButton: { x: 0, y: -80 } },
      soft: { updateButton: { x: -240, y: -80 }, skipButton: { x: 240, y: -80 } },
      policy: { updateButton: { x: 0, y: -116 } },
    },
  },
} satisfies Settings;

/** From this start of the app on, who never accepted the terms is asked. */
const askedFromStart = 3;
const neverAccepted = -1;

export function choosePrompt(): PromptMode | undefined {
  if (!Integration.isNative) return undefined;
  const { appUpdatePolicy, versionCode, licenseAgreementVersion } = Config;
  if ((appUpdatePolicy.hard ?? 0) > versionCode) return 'hard';
  if ((appUpdatePolicy.soft ?? 0) > versionCode) return 'soft';
  const accepted = findCurrentPlayer()?.acceptedLicenceAgreementVersion ?? neverAccepted;
  const isDue = accepted !== neverAccepted || loadStartupCount() >= askedFromStart;
  return accepted < licenseAgreementVersion && isDue ? 'policy' : undefined;
}

const boxInset = 44;
const buttonInset = 62;
const buttonHeight = 124;
const buttonWidth = 420;

type Answer = 'update' | 'skip' | 'agree';

export class Prompt extends Node {
  readonly settings = settings;
  positions: Places = settings.normal.positions;
  sizes: Sizes = settings.normal.sizes;

  private box: NineSlice | undefined;
  private text: Node | undefined;
  private updateButton: Node | undefined;
  private skipButton: Node | undefined;

  /** Shows itself when its pictures have arrived; `onAnswered` lets the game go on. */
  constructor(
    readonly mode: PromptMode,
    private readonly onAnswered: () => void,
  ) {
    super();
    if (mode === 'policy') {
      services.analytics.exec('Agreement_Prompt', { version: Config.licenseAgreementVersion });
    } else services.analytics.exec('Update_Prompt', { type: mode });
    const pictures = ['text_bg', 'button_green', 'button_blue'].map(picture);
    void loader.load(pictures).then(() => this.build());
  }

  /** The place of the box; what stands in it follows. */
  place(x: number, y: number): void {
    positions.defineSettingsFor(this);
    this.setPosition(x, y);
    const { box } = this;
    if (!box) return;
    const { width, height } = this.sizes.bgUpdate;
    box.setContentSize(width, height);
    const put = (node: Node | undefined, offset: Point | undefined) => {
      if (offset) node?.setPosition(width / 2 + offset.x, height / 2 + offset.y);
    };
    put(this.text, this.positions.updateText);
    put(this.updateButton, this.positions[this.mode].updateButton);
    put(this.skipButton, this.positions[this.mode].skipButton);
  }

  private build(): void {
    const { mode } = this;
    const box = new NineSlice(picture('text_bg'), boxInset);
    box.setAnchor(0.5, 0.3);
    box.cascadeOpacity = true;
    const { termsUrl, privacyUrl } = Config;
    this.text = new Label(t(`preloader.text.${mode}`, { termsUrl, privacyUrl }), Label.sizes.medium_large);
    this.updateButton = this.button(mode === 'policy' ? 'agree' : 'update', 'button_green');
    if (mode === 'soft') this.skipButton = this.button('skip', 'button_blue');
    for (const node of [this.text, this.updateButton, this.skipButton]) if (node) box.addChild(node);
    this.box = box;
    this.addChild(box);
    this.place(this.x, this.y);
  }

  private button(answer: Answer, face: string): Node {
    const label = new Label(t(`preloader.${answer}`), Label.sizes.medium_large, Label.colors.light);
    const button = new NineSlice(picture(face), buttonInset);
    button.setContentSize(answer === 'agree' ? label.width + 200 : buttonWidth, buttonHeight);
    label.setPosition(button.width / 2, button.height / 2);
    button.addChild(label);
    button.onTouch({
      began: (touch) => button.containsScreenPoint(touch),
      ended: (touch) => {
        if (button.containsScreenPoint(touch)) this.answer(answer);
      },
    });
    return button;
  }

  private answer(answer: Answer): void {
    const { analytics } = services;
    const version = Config.licenseAgreementVersion;
    if (answer === 'agree') {
      analytics.exec('Agreement_Accept', { version });
      findCurrentPlayer()?.updateAttributes({ acceptedLicenceAgreementVersion: version });
    } else {
      analytics.exec(answer === 'skip' ? 'Update_Skip' : 'Update_Proceed', { type: this.mode });
      if (answer === 'update') services.openLink(Config.rateAppUrl);
    }
    if (this.mode !== 'hard') this.onAnswered();
  }
}

const picture = (name: string): string => resources.path(`preloader_${name}`) ?? '';
