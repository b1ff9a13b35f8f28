/** The ids of every level and every map of the game; `LevelLogic` and `Locations` interpret them. */
export type { LevelId } from '../match3_level/model/record';

/** A travel episode's number, an event episode's key, or "theater". */
export type EpisodeId = number | string;

export type TimedEventName = 'regatta' | 'theater';
