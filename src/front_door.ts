/**
 * What both builds do before the launcher takes over: the canvas, the screens' names, and word that the player has come
 * back to the game.
 */
import { events, startRenderer } from './engine';
import { RequestLoader } from './game/components/waiting/request_loader';
import { launcher } from './game/launcher/launcher';
import { loadLevels } from './game/levels/levels';
import { type BuildKind, Integration } from './game/platform/integration';
import { registerScreens } from './game/screens';
import { provideServices } from './game/services';

export async function openGame(build: BuildKind): Promise<void> {
  Integration.build = build;
  registerScreens();
  loadLevels();
  provideServices({ requestLoader: RequestLoader });
  await startRenderer(document.getElementById('game') ?? document.body);
  document.addEventListener('visibilitychange', () => {
    if (!document.hidden) events.raise('game_on_show');
  });
  await launcher.startGame();
}
