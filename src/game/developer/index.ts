/**
 * The developer tools: the map editor, the test screens and live reload. Players never download this folder; it is
 * loaded if a host page requests the editor or is under development, or by the developer button.
 */
import type { EpisodeId } from '../models/ids';
import { hostPage } from '../platform/host_page';
import { dialogs, scenes } from '../platform/registry';
import { DevMenuDialog } from './dev_menu_dialog';
import { EpisodeEditorScene } from './editor/episode_editor_scene';
import { LocationEditorDialog } from './editor/location_editor_dialog';
import { HotUpdate } from './hot_update';
import { ParticleTestDialog } from './particle_test_dialog';

export function openDeveloperTools(): void {
  dialogs.register('LocationEditorDialog', LocationEditorDialog);
  dialogs.register('ParticleTestDialog', ParticleTestDialog);
  scenes.register('EpisodeEditorScene', {
    instance: ({ episode }: { episode: EpisodeId }) => new EpisodeEditorScene(episode),
  });
  const page = hostPage();
  page.DevMenuDialog ??= DevMenuDialog;
  // For the browser's console.
  if (page.development) Object.assign(globalThis, { HotUpdate });
}
