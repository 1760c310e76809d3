/** The device's text store, shared by every layer. */
import { device } from '#device';
import { MemoryStore, type TextStore } from './device/text-store.ts';

export { MemoryStore, type TextStore };

let store: TextStore = device.store ?? new MemoryStore();

export const storage = {
  getItem: (key: string): string | null => store.getItem(key),
  /** False when the device is full: what was stored before is then still there. */
  setItem(key: string, value: string): boolean {
    try {
      store.setItem(key, value);
      return true;
    } catch {
      return false;
    }
  },
  /** All of them, or, when the device has no room, none: false. */
  setItems(items: Record<string, string>): boolean {
    const before: [key: string, value: string | null][] = [];
    for (const [key, value] of Object.entries(items)) {
      const old = store.getItem(key);
      if (!storage.setItem(key, value)) {
        // Step by step back, so that each state on the way had room before.
        for (const [key, old] of before.reverse()) old === null ? store.removeItem(key) : storage.setItem(key, old);
        return false;
      }
      before.push([key, old]);
    }
    return true;
  },
  removeItem: (key: string): void => store.removeItem(key),
  clear: (): void => store.clear(),
  keys: (): string[] => Array.from({ length: store.length }, (_, index) => store.key(index)!),
  /** Tests put a store of their own beneath the game. */
  use(next: TextStore): void {
    store = next;
  },
};
