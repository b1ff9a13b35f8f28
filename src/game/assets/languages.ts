/**
 * Which language the game speaks, and its change while the game runs: texts, the sheet of text pictures, and then
 * every screen that is open.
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
  // The page may name a language that the game doesn't know: texts are then English.
  return hostPage().locale || (isAvailableLocale(system) ? system : 'ru');
}

/** The language of the loading screen. A player whose record names none of the game's languages takes it too. */
export function chooseLanguage(): void {
  const locale = chooseLocale();
  setCurrentLocale(locale);
  const player = findCurrentPlayer();
  if (player && !isAvailableLocale(player.locale)) player.locale = spokenLocale(locale);
}

/** The sheet of words that is drawn; nothing before the first change. */
let drawnWords: string | undefined;

/**
 * The player has chosen another language, whose texts are there. All that is open speaks it at once; its drawn words
 * follow when their sheet has come. Ends then, or when there is no hope of it.
 */
export async function changeLocale(): Promise<void> {
  const { locale } = getCurrentPlayer();
  drawnWords ??= resources.path('text_png');
  setCurrentLocale(locale);
  resources.setResolution(locale);
  layOutAnew();
  const wanted = resources.path('text_png');
  if (wanted === drawnWords || !(await loadSheet(wanted))) return;
  // The player may have gone on to yet another language.
  if (wanted !== resources.path('text_png')) return;
  removeSpriteFrames(drawnWords);
  drawnWords = wanted;
  void addSpriteFrames(wanted);
}

function loadSheet(picture: string | undefined): Promise<boolean> {
  if (!picture) return Promise.resolve(false);
  // A page that brings its own frame lists has no files of them.
  const files = getWebSpriteFrameData(picture) ? [picture] : [picture, frameListOf(picture)];
  return new Promise((resolve) => {
    new ResourcesLoader(files, {
      onLoaded: () => resolve(true),
      onFailure: () => resolve(false),
    });
  });
}

/** What a scene offers that can change its texts in place. */
interface Relayout {
  updateView?(options: { localeChanged: true }): void;
}

/** The map is built from scratch; a level keeps its board and writes its texts anew. */
function layOutAnew(): void {
  const { scene } = director;
  if (scene?.name !== 'EpisodeScene') {
    (scene as Relayout | undefined)?.updateView?.({ localeChanged: true });
    return;
  }
  scenes.get('EpisodeScene')?.release?.();
  const { currentEpisode } = getCurrentPlayer();
  scenes.run('EpisodeScene', { noAdjustCurrentEpisode: true, episodeToLoad: currentEpisode });
}
