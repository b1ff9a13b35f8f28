/**
 * The game's maps: 29 travel episodes, four seasonal event episodes and the theater; which one an id refers to, the
 * current seasonal event, and where each map's buttons are.
 *
 * Progress records store all event episodes under the key "event", which isn't an episode id.
 */
import { createMarkup, type LocationMarkup, type MarkupTable } from '../data/locations/markup';
import { type EventPlace, eventLevels, journey } from '../data/locations/places';
import { hostPage } from '../platform/host_page';
import { recordClock } from '../platform/time';
import type { EpisodeId } from './ids';

const count = journey.length;
const theaterEpisode = 'theater';

export type EventEpisode = EventPlace;

const eventEpisodes = Object.keys(eventLevels) as EventEpisode[];
const markup: MarkupTable = createMarkup();

/** The host page may announce nothing, or an event that this version doesn't know. */
function runningEvent() {
  const { name, finishAt } = hostPage().gameEvent ?? {};
  return Locations.isEventEpisode(name) ? { name, finishAt } : undefined;
}

export const Locations = {
  count,
  eventEpisodes: eventEpisodes as readonly EventEpisode[],
  theaterEpisode,
  /** By episode, and by "vertical_" plus the episode for portrait screens. Only the map editor changes it. */
  markup,

  isEventEpisode(episode: EpisodeId | undefined): episode is EventEpisode {
    return eventEpisodes.some((key) => key === episode);
  },

  /** Also true for "theater_four", the episode of a theater level being played. */
  isTheaterEpisode(episode: EpisodeId | undefined): boolean {
    return typeof episode === 'string' && episode.startsWith(theaterEpisode);
  },

  isRegularEpisode(episode: EpisodeId | undefined): boolean {
    const number = Number(episode);
    return number > 0 && number <= count;
  },

  isValidEpisode(episode: EpisodeId | undefined): boolean {
    return (
      Locations.isRegularEpisode(episode) ||
      Locations.isTheaterEpisode(episode) ||
      Locations.isEventEpisode(episode)
    );
  },

  /** Whether a seasonal event is running; only host pages announce them. */
  isEvent(): boolean {
    return runningEvent() !== undefined;
  },

  eventEpisode(): EventEpisode | undefined {
    return runningEvent()?.name;
  },

  /** ms; negative once the event is over, 0 without one */
  eventEpisodeTimeLeft(): number {
    const event = runningEvent();
    return event ? Number(event.finishAt) - recordClock.now() : 0;
  },

  loadLocation(key: EpisodeId): LocationMarkup | undefined {
    return Object.hasOwn(markup, key) ? markup[key] : undefined;
  },

  levelCount(episode: EpisodeId): number {
    return Locations.loadLocation(episode)?.levels.length ?? 0;
  },
};
