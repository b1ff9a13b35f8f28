/** Which files a new player waits for: the game's own lists say so, for the build that `npm start` serves. */

import { resources } from '../../src/game/assets/resource_manager';
import { Integration } from '../../src/game/platform/integration';

export function neededAtStart(): (path: string) => boolean {
  Integration.reset('native');
  resources.world = {
    ...resources.world,
    player: () => ({ level: 1, currentEpisode: 1, isEpisodeCompleted: () => false }),
  };
  resources.setResolution('en');
  const waitedFor = new Set(resources.getResources('base'));
  // The loading screen fetches its own pictures before it looks at any list, and a first visit has a sheet of its own.
  return (path) => waitedFor.has(path) || /^res\/(?:preloader\/|first_level)/.test(path);
}
