/**
 * Every scene and dialog that is opened by name, in one list. The launcher, the map's queue of dialogs, the map editor
 * and the live reload know screens by these names only.
 */
import { EpisodeScene } from './episode_scene/episode_scene';
import { scenes } from './lib/registry';
import { Match3Scene } from './match3_level/match3_scene';

export function registerScreens(): void {
  scenes.register('EpisodeScene', EpisodeScene);
  scenes.register('Match3Scene', Match3Scene);
}
