/** The game event bus: screens, levels, the player record and the clock talk through it. */
import { type Listener, reportError } from '#engine/events';

type Key = number | string;

interface Entry {
  listener: Listener;
  target: unknown;
  data: unknown;
  once: boolean;
  live: boolean;
}

export class EventBus {
  /** Per key in the order of calls. Lists are replaced, never changed, so that an emit under way keeps its own. */
  private readonly entries = new Map<Key, readonly Entry[]>();

  /**
   * `data`, unless it is empty, comes before the event's own arguments.
   * `position` puts the listener at that place in the order of calls in place of the end.
   */
  on(key: Key, listener: Listener, target?: unknown, data?: unknown, position?: number): true {
    return this.add(key, { listener, target, data, once: false, live: true }, position);
  }

  once(key: Key, listener: Listener, target?: unknown, data?: unknown, position?: number): true {
    return this.add(key, { listener, target, data, once: true, live: true }, position);
  }

  private add(key: Key, entry: Entry, position?: number): true {
    const list = [...(this.entries.get(key) ?? [])];
    list.splice(position ?? list.length, 0, entry);
    this.entries.set(key, list);
    return true;
  }

  /** Removes the latest registration of the pair; false when there is none. */
  off(key: Key, listener: Listener, target?: unknown): boolean {
    const entry = this.entries
      .get(key)
      ?.filter(entry => entry.listener === listener && entry.target === target)
      .pop();
    if (entry) this.remove(key, entry);
    return !!entry;
  }

  /** Without a key, every listener of every key. */
  offAll(key?: Key): void {
    for (const gone of key === undefined ? [...this.entries.keys()] : [key]) {
      for (const entry of this.entries.get(gone) ?? []) entry.live = false;
      this.entries.delete(gone);
    }
  }

  private remove(key: Key, entry: Entry): void {
    entry.live = false;
    this.entries.set(
      key,
      this.entries.get(key)!.filter(other => other !== entry),
    );
  }

  /** True when at least one listener ran. */
  emit(key: Key, ...args: unknown[]): boolean {
    let heard = false;
    for (const entry of this.entries.get(key) ?? []) {
      if (!entry.live) continue;
      if (entry.once) this.remove(key, entry);
      heard = true;
      try {
        entry.listener.apply(entry.target, entry.data ? [entry.data, ...args] : args);
      } catch (error) {
        reportError(error);
      }
    }
    return heard;
  }
}

export const G_Event = new EventBus();
