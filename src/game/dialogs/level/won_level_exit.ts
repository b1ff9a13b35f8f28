/** Where a won level leads: straight into the next one while the player is still learning, otherwise to the map. */
import { director } from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { VisualLoader } from '../../components/waiting/visual_loader';
import type { MapEntryOptions } from '../../episode_scene/map_entry_options';
import type { WinAnswer } from '../../launcher/after_win';
import { launcher } from '../../launcher/launcher';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Integration } from '../../platform/integration';
import { scenes } from '../../platform/registry';

/** Before this level, each level leads straight into the next. */
const firstLevelFromMap = 4;
/** The level that follows immediately, if any. */
export function nextLevelAtOnce(params: MapEntryOptions): number | undefined {
  const { level } = getCurrentPlayer();
  return level < firstLevelFromMap && params.levelFirstSuccess ? level : undefined;
}

/** On a phone the pictures of a new episode are loaded first; without them the map shows the old one. */
export function showNextScene(params: MapEntryOptions, answer: WinAnswer): void {
  const { scene } = director;
  const player = getCurrentPlayer();
  const { episode } = player;
  if (!Integration.isNative || !answer.changedEpisode || !scene) {
    scenes.run('EpisodeScene', params);
    return;
  }
  VisualLoader.load(scene, resources.getResources('episode', { episode }), (error) => {
    const staysBehind = error !== undefined && player.currentEpisode === episode;
    if (staysBehind) player.changeCurrentEpisode('previous');
    scenes.run('EpisodeScene', staysBehind ? { ...params, noAdjustCurrentEpisode: true } : params);
    if (error === undefined) launcher.checkAndLoadEpisodeResources(episode);
  });
}
