/**
 * Reads the saved player of the native build at startup. Whatever is in storage, there is always a result: the three
 * records, or "player_not_found", in which case the game starts with a new player.
 */
import { log } from '../../../engine';
import { Config } from '../../config/config';
import { ConfigManager } from '../../config/config_manager';
import { deepMerge } from '../../lib/collections';
import { Integration } from '../../platform/integration';
import { native } from '../../platform/native_bridge';
import type { EventProgress, Progress } from '../player/player_record';
import { MigrateGameData } from './migrate_game_data';
import {
  completeChange,
  noteDebugPlayer,
  noteSavedTexts,
  readPlayerRecord,
  type SavedRecord,
  setAside,
} from './player_storage';

/** On a developer's phone it replaces the saved player. */
const debugGameDataPath = '/storage/emulated/0/Download/tidewend_character.json';

export interface SavedGame {
  state: SavedRecord;
  progress?: Progress;
  eventProgress?: EventProgress;
}

export type GameDataAnswer = SavedGame | { error: 'player_not_found' };

/** Calls back immediately, or later if the debug game-data file has to be read. */
export function loadSavedGame(answer: (data: GameDataAnswer) => void): void {
  completeChange();
  try {
    MigrateGameData.checkGameDataMigrateVersion();
  } catch (error) {
    log.error('The saved game could not be brought up to date', error);
  }
  fetchLocalGameData((saved) => answer(saved ?? { error: 'player_not_found' }));
}

/** The contents of the debug game-data file, if there is one. */
function debugGameData(): Promise<unknown> | undefined {
  if (!native.files.exists(debugGameDataPath)) return undefined;
  return native.files.read(debugGameDataPath).then((text) => JSON.parse(text ?? ''));
}

/** Calls back with the saved records, or with nothing if there is no saved player. */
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
  noteSavedTexts();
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

/** The file contains the state's fields with the two progress records, and optionally a configuration. */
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
