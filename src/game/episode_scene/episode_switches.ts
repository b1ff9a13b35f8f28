/**
 * Enters and leaves the places outside the journey: the seasonal event and the theater. Each switch changes the
 * player's current episode and returns the options for the map; nothing if it is refused, as an event may end while
 * its pictures load.
 */
import { AudioManager } from '../assets/audio_manager';
import { LevelLogic } from '../models/level_logic';
import { Locations } from '../models/locations';
import { getCurrentPlayer } from '../models/player/current_player';
import type { MapEntryOptions } from './map_entry_options';

/** The start dialog of the level to play next, if there is one. */
const opening = (levelId: MapEntryOptions['levelId']): MapEntryOptions =>
  levelId === undefined ? {} : { levelId };

function nextLevelOfJourney(): MapEntryOptions {
  const player = getCurrentPlayer();
  return player.episodesFinished() ? {} : { levelId: player.level };
}

export function enterEvent(): MapEntryOptions | undefined {
  const player = getCurrentPlayer();
  if (!player.changeCurrentEpisode('event')) return undefined;
  const episode = player.currentEpisode;
  const isCompleted = player.isEpisodeCompleted(episode);
  return {
    noAdjustCurrentEpisode: true,
    ...opening(isCompleted ? undefined : player.currentEventLevel(episode)),
  };
}

/** Returns to where the player came from, or else to the player's own place on the journey. */
export function leaveEvent(): MapEntryOptions {
  const player = getCurrentPlayer();
  player.changeCurrentEpisode('old');
  if (Locations.isRegularEpisode(player.currentEpisode)) {
    return { noAdjustCurrentEpisode: true, ...nextLevelOfJourney() };
  }
  LevelLogic.resetLastPlayedLevel();
  return nextLevelOfJourney();
}

export function enterTheater(): MapEntryOptions | undefined {
  const player = getCurrentPlayer();
  if (!player.changeCurrentEpisode('theater')) return undefined;
  const isCompleted = player.isEpisodeCompleted(Locations.theaterEpisode);
  return {
    noAdjustCurrentEpisode: true,
    music: AudioManager.music.theaterMap,
    ...opening(isCompleted ? undefined : player.currentTheaterLevel()),
  };
}

/** Returns to the player's own place, whatever was shown before. */
export function leaveTheater(): MapEntryOptions {
  LevelLogic.resetLastPlayedLevel();
  getCurrentPlayer().changeCurrentEpisode('old');
  return { music: AudioManager.music.level, ...nextLevelOfJourney() };
}
