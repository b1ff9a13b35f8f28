/**
 * The player's side of the two timed events, the regatta (a race over regular levels) and the theater. The rules
 * engine determines which one is due; here it is registered, runs, and ends.
 *
 * Their times are measured on the player clock, which is unset until the first server time arrives.
 */
import { clock } from '../../../engine';
import { Config } from '../../config/config';
import type { LevelId, TimedEventName } from '../ids';
import { LevelLogic } from '../level_logic';
import { Locations } from '../locations';
import type { EpisodeProgress, PlayerAttributes, TimedEventsData } from './player_record';
import { PlayerResources } from './resources';

const lastRegularLevel = LevelLogic.lastLevelByEpisode(Locations.count);
/** The minimum number of levels for a race. */
const shortestRegatta = 12;

export const eventStatus = { unavailable: 1, needInternet: 2, needToReachMinLevel: 3, available: 4 } as const;
export type EventStatus = (typeof eventStatus)[keyof typeof eventStatus];

export function newEpisodeProgress(): EpisodeProgress {
  return { levels: {}, sum: 0, starsReward: [] };
}

const enabled = (name: TimedEventName): boolean =>
  name === 'regatta' ? Config.enableRegattaEvent : Config.enableTheaterEvent;

export abstract class PlayerTimedEvents extends PlayerResources {
  static readonly eventStatus = eventStatus;

  /** Stores the schedule of timed events from the game server or the host page. */
  storeEventsData(data: TimedEventsData | undefined): void {
    this.gameEventsData = data;
  }

  /** Starts an event for the player at a time in ms of the player clock; false if the player can't take part. */
  registerEvent(name: TimedEventName, time: number): boolean {
    const event = this.gameEventsData?.[name];
    if (!event || this.level < event.minLevel) return false;
    if (!this.firstEventHasBeenStartedAt) this.updateAttributes({ firstEventHasBeenStartedAt: time / 1000 });
    // A race would run past the end of the map.
    if (name === 'regatta' && this.level - 1 + (event.totalLevels ?? 0) > lastRegularLevel) return false;

    const changes: PlayerAttributes = {
      currentEvent: event.name,
      currentEventExpireAt: Math.floor(time / 1000) + event.length,
    };
    if (name === 'theater') {
      changes.theaterPlayedSets = this.playedSetsWithLastRun();
      changes.theaterLevelId = 0;
      changes.theaterFirstLevelCompleted = false;
      this.progress[Locations.theaterEpisode] = newEpisodeProgress();
      this.save();
    } else {
      changes.regattaStartLevelId = this.level;
    }
    this.updateAttributes(changes);
    return true;
  }

  /** A visit counts once a level has been won in it. */
  private playedSetsWithLastRun(): number {
    if (typeof this.theaterPlayedSets !== 'number') return 0;
    return this.theaterPlayedSets + (this.theaterFirstLevelCompleted ? 1 : 0);
  }

  canEventBeContinued(name: TimedEventName): boolean {
    if (this.currentEvent !== name || !enabled(name)) return false;
    if (!this.endsAfter(this.time || clock.now())) return false;
    return name !== 'regatta' || !this.isRegattaFinished();
  }

  isEventActive(name: TimedEventName): boolean {
    if (this.currentEvent !== name || !this.gameEventsData?.[name] || !enabled(name)) return false;
    return this.time !== undefined && this.endsAfter(this.time);
  }

  private endsAfter(time: number): boolean {
    return (this.currentEventExpireAt ?? 0) * 1000 > time;
  }

  getEventStatus(name: TimedEventName): EventStatus {
    const isDue = Boolean(this.eventCanStart) && this.nearestEvent?.name === name;
    const canBeContinued = this.canEventBeContinued(name);
    if (!isDue && !canBeContinued) return eventStatus.unavailable;
    if (!this.gameEventsData) {
      const tooLate = name === 'regatta' && !canBeContinued && !this.canRegattaLaunch();
      return tooLate ? eventStatus.unavailable : eventStatus.needInternet;
    }
    if (this.level < (this.gameEventsData[name]?.minLevel ?? 0)) return eventStatus.needToReachMinLevel;
    if (!this.isEventActive(name)) return eventStatus.unavailable;
    if (name === 'regatta' && this.isRegattaFinished()) return eventStatus.unavailable;
    return eventStatus.available;
  }

  isEventAvailableForShow(name: TimedEventName): boolean {
    return this.getEventStatus(name) !== eventStatus.unavailable;
  }

  /** ms left of the current event at a time in ms; uses the device clock while the player clock is unset. */
  eventTimeLeft(name: TimedEventName | null | undefined, time: number = clock.now()): number {
    if (!name || this.currentEvent !== name) return 0;
    return Math.max(0, (this.currentEventExpireAt ?? 0) * 1000 - time);
  }

  canRegattaLaunch(): boolean {
    return this.level - 1 <= lastRegularLevel - shortestRegatta;
  }

  isRegattaLevel(id: LevelId): boolean {
    if (typeof id !== 'number' || !this.isEventActive('regatta')) return false;
    const start = this.regattaStartLevelId ?? 0;
    return start <= id && id < start + this.regattaTotalLevels();
  }

  regattaPlayedLevels(): number {
    return this.isEventActive('regatta') ? this.level - (this.regattaStartLevelId ?? 0) : 0;
  }

  isRegattaFinished(): boolean {
    return (
      this.gameEventsData?.regatta !== undefined && this.regattaPlayedLevels() >= this.regattaTotalLevels()
    );
  }

  private regattaTotalLevels(): number {
    return this.gameEventsData?.regatta?.totalLevels ?? 0;
  }
}
