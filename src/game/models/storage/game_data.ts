/**
 * Reads the saved player of the native build at start. Whatever the storage holds, there is an answer: the three
 * records, or "player_not_found", upon which the game begins with a new player.
 */
import { log } from '../../../engine';
import { Config } from '../../config/config';
import { ConfigManager } from '../../config/config_manager';
import { deepMerge } from '../../lib/collections';
import { Integration } from '../../platform/integration';
import { native } from '../../platform/native_bridge';
import type { EventProgress, Progress } from '../player/player_record';
import { MigrateGameData } from './migrate_game_data';
import { noteDebugPlayer, readPlayerRecord, type SavedRecord, setAside } from './player_storage';

/** On a developer's phone it takes the place of the saved player. */
const debugGameDataPath = '/storage/emulated/0/Download/tidewend_character.json';

export interface SavedGame {
  state: SavedRecord;
  progress?: Progress;
  eventProgress?: EventProgress;
}

export type GameDataAnswer = SavedGame | { error: 'player_not_found' };

/** Answers at once, or later when the debug game-data file is read. */
export function loadSavedGame(answer: (data: GameDataAnswer) => void): void {
  try {
    MigrateGameData.checkGameDataMigrateVersion();
  } catch (error) {
    log.error('The saved game could not be brought up to date', error);
  }
  fetchLocalGameData((saved) => answer(saved ?? { error: 'player_not_found' }));
}

/** The record of the debug game-data file, when there is one. */
function debugGameData(): Promise<unknown> | undefined {
  if (!native.files.exists(debugGameDataPath)) return undefined;
  return native.files.read(debugGameDataPath).then((text) => JSON.parse(text ?? ''));
}

/** Calls back with the saved records, or with nothing when there is no saved player. */
export function fetchLocalGameData(callback: (saved?: SavedGame) => void): void {
  const file = Integration.isNative && Config.debug ? debugGameData() : undefined;
  noteDebugPlayer(file !== undefined);
  if (!file) {
    callback(readSavedGame());
    return;
  }
  file.then(readDebugFile).then(callback, (error) => {
    log.error('The debug game-data file could not be read', error);
    callback();
  });
}

export function readSavedGame(): SavedGame | undefined {
  const state = readPlayerRecord('state');
  if (!state || Object.keys(state).length === 0) {
    // A new player will overwrite what is left of the old one.
    setAside('progress');
    setAside('eventProgress');
    return undefined;
  }
  return {
    state,
    progress: readPlayerRecord('progress') as Progress | undefined,
    eventProgress: readPlayerRecord('eventProgress') as EventProgress | undefined,
  };
}

/** The file holds the state's fields with the two progress records, and may bring a configuration. */
function readDebugFile(content: unknown): SavedGame {
  if (typeof content !== 'object' || content === null) throw new Error('not a record');
  const { progress, eventProgress, config, ...state } = content as SavedRecord;
  if (typeof config === 'object' && config) {
    ConfigManager.enabled = false;
    deepMerge(Config, config);
  }
  return {
    state,
    progress: progress as Progress | undefined,
    eventProgress: eventProgress as EventProgress | undefined,
  };
}
