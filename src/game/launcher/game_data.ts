/** Creates the player from what this device has saved, or from what the host page provides. */
import { events, log } from '../../engine';
import { chooseLanguage } from '../assets/languages';
import { GameEvents } from '../events/game_events';
import { findCurrentPlayer } from '../models/player/current_player';
import { Player } from '../models/player/player';
import type { EventProgress, Progress } from '../models/player/player_record';
import { type GameDataAnswer, readSavedGame } from '../models/storage/game_data';
import { isSavedElsewhere } from '../models/storage/player_storage';
import { hostPage } from '../platform/host_page';
import { services } from '../platform/services/services';

/** Without a saved player a new one is created; the language is chosen first, as the new player uses it. */
export function takeSavedPlayer(answer: GameDataAnswer): void {
  if ('error' in answer) {
    chooseLanguage();
    Player.createCurrentPlayer();
    return;
  }
  const player = Player.setCurrentPlayer(answer.state, answer.progress, answer.eventProgress);
  player.adjustCurrentEpisode();
  chooseLanguage();
}

/**
 * Two pages of the game on one device share the saved player. What the other one has saved is adopted before this one
 * changes anything, so that neither overwrites the other's progress.
 */
export function takeChangesOfOtherPages(): void {
  const player = findCurrentPlayer();
  const saved = player && isSavedElsewhere() ? readSavedGame() : undefined;
  if (!player || !saved) return;
  const { level, currentEpisode } = player;
  player.replaceBy(new Player(saved.state, saved.progress, saved.eventProgress));
  // Each page keeps showing its own place.
  player.currentEpisode = currentEpisode;
  events.raise(GameEvents.moneyUpdated);
  events.raise(GameEvents.livesUpdated);
  if (player.level !== level) events.raise(GameEvents.levelReachedElsewhere);
}

export function takePlayerFromPage(): void {
  const page = hostPage();
  if (page.playerState) {
    const { playerState, playerProgress, playerEventProgress } = page;
    Player.setCurrentPlayer(
      playerState,
      playerProgress as Progress | undefined,
      playerEventProgress as EventProgress | undefined,
    );
  } else {
    log.error('The host page hands over no player; a new one begins.');
    Player.createCurrentPlayer();
  }
  const player = Player.getCurrentPlayer();
  player?.setInboxCount(page.inboxCount ?? 0);
  player?.adjustCurrentEpisode();

  const { creditPackages, sales, promotions } = services.shop;
  creditPackages.populate(page.creditPackages ?? []);
  sales.populate([page.currentSale]);
  promotions.populate([page.currentPromotion]);
}
