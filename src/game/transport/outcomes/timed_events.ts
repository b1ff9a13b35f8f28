/** Stores the schedule of timed events, and starts the event that is due. */
import { services } from '../../platform/services/services';
import type { Outcomes } from './outcome';

export const timedEventOutcomes = {
  events_data_loaded(player, { time: seconds, eventStartAfter, events }) {
    const time = seconds * 1000;
    if (eventStartAfter !== undefined) player.setEventStartAfter(eventStartAfter);
    player.storeEventsData(events);
    if (player.checkGameEvents(time) && player.nearestEvent) {
      player.registerEvent(player.nearestEvent.name, time);
    }
    services.notifications.scheduleEvents(time);
  },
} satisfies Outcomes;
