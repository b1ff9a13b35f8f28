/**
 * The game's language, and changing it while the game is running: texts, the sheet of text pictures, and then every
 * open screen.
 */
import { director } from '../../engine';
import { findCurrentPlayer, getCurrentPlayer } from '../models/player/current_player';
import { hostPage } from '../platform/host_page';
import { setCurrentLocale } from '../platform/i18n';
import { Integration } from '../platform/integration';
import { isAvailableLocale, spokenLocale, systemLanguage } from '../platform/locales';
import { scenes } from '../platform/registry';
import { resources } from './resource_manager';
import { ResourcesLoader } from './resources_loader';
import { addSpriteFrames, frameListOf, getWebSpriteFrameData, removeSpriteFrames } from './sprite_sheets';

function chooseLocale(): string {
  const system = systemLanguage();
  if (Integration.isNative) return spokenLocale(findCurrentPlayer()?.locale || system);
  // The page may specify an unsupported language: the texts are then in English.
  return hostPage().locale || (isAvailableLocale(system) ? system : 'ru');
}

/** The language of the loading screen. A player without a supported language gets it too. */
export function chooseLanguage(): void {
  const locale = chooseLocale();
  setCurrentLocale(locale);
  const player = findCurrentPlayer();
  if (player && !isAvailableLocale(player.locale)) player.locale = spokenLocale(locale);
}

/** The current sheet of text pictures; nothing before the first change. */
let drawnWords: string | undefined;

/**
 * Called when the player has chosen another language and its texts are loaded. Everything that is open changes
 * immediately; its text pictures follow when their sheet has loaded. Resolves then, or if that fails.
 */
export async function changeLocale(): Promise<void> {
  const { locale } = getCurrentPlayer();
  drawnWords ??= resources.path('text_png');
  setCurrentLocale(locale);
  resources.setResolution(locale);
  relayout();
  const wanted = resources.path('text_png');
  if (wanted === drawnWords || !(await loadSheet(wanted))) return;
  // The player may have switched to yet another language.
  if (wanted !== resources.path('text_png')) return;
  removeSpriteFrames(drawnWords);
  drawnWords = wanted;
  void addSpriteFrames(wanted);
}

function loadSheet(picture: string | undefined): Promise<boolean> {
  if (!picture) return Promise.resolve(false);
  // A page that includes its own frame lists has no files for them.
  const files = getWebSpriteFrameData(picture) ? [picture] : [picture, frameListOf(picture)];
  return new Promise((resolve) => {
    new ResourcesLoader(files, {
      onLoaded: () => resolve(true),
      onFailure: () => resolve(false),
    });
  });
}

/** A scene that can change its texts in place. */
interface Relayout {
  updateView?(options: { localeChanged: true }): void;
}

/** The map is rebuilt from scratch; a level keeps its board and updates its texts. */
function relayout(): void {
  const { scene } = director;
  if (scene?.name !== 'EpisodeScene') {
    (scene as Relayout | undefined)?.updateView?.({ localeChanged: true });
    return;
  }
  scenes.get('EpisodeScene')?.release?.();
  const { currentEpisode } = getCurrentPlayer();
  scenes.run('EpisodeScene', { noAdjustCurrentEpisode: true, episodeToLoad: currentEpisode });
}
