// The engine's own events: a name and one value, delivered at once to everybody who listens, in the order in
// which they registered. Listeners belong to whoever registered them, not to a node, so a dialog whose input is
// paused still hears the answer that it waits for. `dispatch` is the switch that silences input and events.

/** While off, touches, keys and engine events are lost, not kept. A flag, not a count. */
export const dispatch = { enabled: true };

export interface EventListener {
  readonly name: string;
  readonly owner: object | undefined;
}

interface Entry extends EventListener {
  readonly hear: (value: unknown) => void;
  removed: boolean;
}

/** A list is replaced, never changed, so that a delivery under way keeps the one it began with. */
const entries = new Map<string, readonly Entry[]>();

function drop(name: string, gone: (entry: Entry) => boolean): void {
  const left = (entries.get(name) ?? []).filter((entry) => {
    if (gone(entry)) entry.removed = true;
    return !entry.removed;
  });
  if (left.length > 0) entries.set(name, left);
  else entries.delete(name);
}

export const events = {
  // The value's type is a promise between the raising and the hearing side, as with every named event.
  on<T = unknown>(name: string, fn: (value: T) => void, owner?: object): EventListener {
    const entry: Entry = { name, owner, hear: fn as (value: unknown) => void, removed: false };
    entries.set(name, [...(entries.get(name) ?? []), entry]);
    return entry;
  },

  off(listener: EventListener | undefined): void {
    if (listener) drop(listener.name, (entry) => entry === listener);
  },

  offAll(owner: object): void {
    for (const name of [...entries.keys()]) drop(name, (entry) => entry.owner === owner);
  },

  raise(name: string, value?: unknown): void {
    if (!dispatch.enabled) return;
    for (const entry of entries.get(name) ?? []) {
      // A listener may have removed a later one.
      if (!entry.removed) entry.hear(value);
    }
  },
};
