/**
 * The players of the local game server, one file each. The game's rules only know one player at a time, as on a
 * phone: `enter` makes a player current, with their own storage, and everything until the next `enter` applies to
 * that player. Requests are therefore handled one after another, without waiting in between.
 */
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { clock, log, setStorage, setTimers } from '../../src/engine';
import { keepCurrentPlayer } from '../../src/game/models/player/current_player';
import { Player } from '../../src/game/models/player/player';
import type { TimedEventsData } from '../../src/game/models/player/player_record';
import { loadSavedGame } from '../../src/game/models/storage/game_data';
import { forgetLocalRecords } from '../../src/game/models/storage/local_records';
import { Integration } from '../../src/game/platform/integration';
import schedule from '../../src/native/events.json';
import { playingFriends } from '../people';

interface Guest {
  /** The contents of the player's storage. */
  readonly texts: Map<string, string>;
  player?: Player;
}

/** Only names that can't point outside the folder. */
export const isPlayerId = (id: string): boolean => /^\d{1,9}$/.test(id);

export class Players {
  private readonly guests = new Map<string, Guest>();

  constructor(
    private readonly folder: string,
    platform: string,
  ) {
    mkdirSync(folder, { recursive: true });
    // The rules work as on a phone, but for players from the platform's network.
    Integration.reset('native', platform);
    // Nothing listens to the events that would follow, and every request updates the player's clock.
    setTimers({ after: () => 0, every: () => 0, cancel: () => {} });
  }

  enter(id: string): Player {
    const guest = this.guests.get(id) ?? { texts: this.read(id) };
    this.guests.set(id, guest);
    const { texts } = guest;
    setStorage({
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, text) => void texts.set(key, text),
      removeItem: (key) => void texts.delete(key),
    });
    forgetLocalRecords();
    guest.player ??= loadPlayer(id);
    keepCurrentPlayer(guest.player);
    guest.player.startTimer(clock.now());
    return guest.player;
  }

  /** Saves a player. The file is replaced atomically, so a crash can't leave half of it. */
  save(id: string): void {
    const texts = this.guests.get(id)?.texts;
    if (!texts) return;
    const file = this.fileOf(id);
    writeFileSync(`${file}.new`, JSON.stringify(Object.fromEntries(texts), null, 1));
    renameSync(`${file}.new`, file);
  }

  private fileOf(id: string): string {
    if (!isPlayerId(id)) throw new Error(`"${id}" names no player`);
    return join(this.folder, `${id}.json`);
  }

  private read(id: string): Map<string, string> {
    const file = this.fileOf(id);
    try {
      return new Map(Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Record<string, string>));
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return new Map();
      log.error(`${file} can't be read; it is kept as ${file}.damaged, and the player begins anew.`, error);
      renameSync(file, `${file}.damaged`);
      return new Map();
    }
  }
}

function loadPlayer(id: string): Player {
  keepCurrentPlayer(undefined);
  loadSavedGame((saved) => {
    if ('error' in saved) Player.createCurrentPlayer().save();
    else Player.setCurrentPlayer(saved.state, saved.progress, saved.eventProgress);
  });
  const player = Player.getCurrentPlayer();
  if (!player) throw new Error(`Player ${id} could not be loaded`);
  player.id = Number(id);
  player.friendsInvited = playingFriends.length;
  player.storeEventsData(schedule.events as TimedEventsData);
  return player;
}
