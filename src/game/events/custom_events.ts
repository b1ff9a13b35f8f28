/**
 * Two small buses in addition to the engine's events: `CustomEvents` for layout changes and `TransportEvents` for the
 * game server's responses. They keep working while the engine's event dispatch is switched off. A bus is created by
 * `createBus`, so each has its own table.
 *
 * A list of callbacks is never modified in place: a trigger in progress still calls a callback that was removed
 * meanwhile, and skips those that were added.
 */
import type { GameEvents } from './game_events';
import type { ResponseEventName } from './response_events';

type LayoutChange = (typeof GameEvents)['fullScreenChanged' | 'screenOrientationChanged'];

/** Listeners declare the types of their event's values; the bus passes them on unchecked. */
type Callback = (...values: never[]) => unknown;
type AnyValues = (...values: unknown[]) => unknown;

/** One name, or two separated by a space. */
type Names<Name extends string> = Name | `${Name} ${Name}`;

export interface EventBus<Name extends string> {
  /** Adds the callback to each of the names. */
  bind(names: Names<Name>, callback: Callback): EventBus<Name>;
  /** As `bind`, for one call only: the first of the names to be triggered uses it up for all of them. */
  one(names: Names<Name>, callback: Callback): EventBus<Name>;
  /** Calls the name's callbacks in order until one returns `false`. Returns true if the name was ever bound. */
  trigger(name: Name, ...values: unknown[]): true | undefined;
  /** Without arguments clears the bus; with names removes their callbacks; with a callback its first entry. */
  unbind(names?: Names<Name> | '', callback?: Callback): EventBus<Name>;
}

function createBus<Name extends string>(): EventBus<Name> {
  const lists = new Map<string, Callback[]>();

  const bus: EventBus<Name> = {
    bind(names, callback) {
      for (const name of names.split(' ')) {
        const list = lists.get(name);
        if (list) list.push(callback);
        else lists.set(name, [callback]);
      }
      return bus;
    },

    one(names, callback) {
      const once: AnyValues = (...values) => {
        bus.unbind(names, once);
        return (callback as AnyValues)(...values);
      };
      return bus.bind(names, once);
    },

    trigger(name, ...values) {
      const list = lists.get(name);
      if (!list) return undefined;
      for (const callback of list.slice()) {
        if ((callback as AnyValues)(...values) === false) break;
      }
      return true;
    },

    unbind(...args) {
      const [names, callback] = args;
      if (args.length === 0) lists.clear();
      if (!names) return bus;
      for (const name of names.split(' ')) {
        if (!callback) {
          lists.delete(name);
          continue;
        }
        const list = lists.get(name);
        const index = list ? list.indexOf(callback) : -1;
        if (list && index >= 0) lists.set(name, list.toSpliced(index, 1));
      }
      return bus;
    },
  };
  return bus;
}

export const CustomEvents = createBus<LayoutChange>();
export const TransportEvents = createBus<ResponseEventName>();
