/**
 * A device for tests of the rules: storage that the test can read, fill up or block, and a clock that stands still
 * until the test moves it, by a minute or by a month. Timers that are due in that time run in order.
 */
import { memoryStorage, setClock, setLog, setStorage, setTimers, type TimerId } from '../../engine';
import { Config, defaultConfig } from '../config/config';
import { LevelLogic } from '../models/level_logic';
import { keepCurrentPlayer } from '../models/player/current_player';
import { openShop } from '../models/shop/shop';
import { forgetLocalRecords } from '../models/storage/local_records';
import { setHostPage } from '../platform/host_page';
import { type BuildKind, Integration } from '../platform/integration';
import { resetNativePart } from '../platform/native_bridge';
import { resetServices, services } from '../platform/services/services';

type StorageBackend = NonNullable<Parameters<typeof setStorage>[0]>;

interface Alarm {
  at: number;
  every?: number;
  run: () => void;
}

export class TestDevice {
  readonly texts = new Map<string, string>();
  readonly logged: string[] = [];
  /** Called before every write; may throw like a full storage. */
  onWrite: (key: string, text: string) => void = () => {};
  private alarms: Alarm[] = [];

  constructor(
    /** ms */
    public now: number = new Date(2026, 4, 12, 10).getTime(),
    build: BuildKind = 'native',
    platform?: string,
  ) {
    setClock(() => this.now);
    setStorage(this.storage());
    setLog((_level, parts) => this.logged.push(parts.join(' ')));
    const add = (alarm: Alarm): TimerId => {
      this.alarms.push(alarm);
      return alarm;
    };
    setTimers({
      after: (ms, run) => add({ at: this.now + ms, run }),
      every: (ms, run) => add({ at: this.now + ms, every: ms, run }),
      cancel: (id) => {
        this.alarms = this.alarms.filter((alarm) => alarm !== id);
      },
    });
    Object.assign(Config, defaultConfig());
    setHostPage({});
    Integration.reset(build, platform);
    this.restart();
  }

  /** Clears what is lost on a restart; the storage and the clock are kept. */
  restart(): void {
    this.alarms = [];
    keepCurrentPlayer(undefined);
    forgetLocalRecords();
    LevelLogic.resetLastPlayedLevel();
    resetServices();
    services.shop = openShop();
    setStorage(this.storage());
  }

  /** Runs the timers due in that time; a repeating timer only runs once. */
  advance(ms: number): void {
    const end = this.now + ms;
    for (let alarm = this.nextAlarm(end); alarm; alarm = this.nextAlarm(end)) {
      const due = alarm;
      this.now = Math.max(this.now, due.at);
      if (due.every === undefined) this.alarms = this.alarms.filter((other) => other !== due);
      else due.at = ms > 60_000 ? end + due.every : this.now + due.every;
      due.run();
    }
    this.now = end;
  }

  /** The parsed JSON stored under a key. */
  stored<T = Record<string, unknown>>(key: string): T {
    return JSON.parse(this.texts.get(key) ?? 'null') as T;
  }

  close(): void {
    this.alarms = [];
    setClock();
    setTimers();
    setStorage(memoryStorage());
    setLog();
    setHostPage();
    resetServices();
    resetNativePart();
    Integration.reset();
  }

  private nextAlarm(until: number): Alarm | undefined {
    const due = this.alarms.filter((alarm) => alarm.at <= until);
    return due.toSorted((a, b) => a.at - b.at)[0];
  }

  private storage(): StorageBackend {
    return {
      getItem: (key) => this.texts.get(key) ?? null,
      setItem: (key, text) => {
        this.onWrite(key, text);
        this.texts.set(key, text);
      },
      removeItem: (key) => void this.texts.delete(key),
    };
  }
}
