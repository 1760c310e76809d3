/** The device's synchronous text store, shared by every layer; in Node it lives in memory. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
  key(index: number): string | null;
  readonly length: number;
}

export class MemoryStore implements TextStore {
  private items = new Map<string, string>();
  get length(): number {
    return this.items.size;
  }
  getItem(key: string): string | null {
    return this.items.get(key) ?? null;
  }
  setItem(key: string, value: string): void {
    this.items.set(key, String(value));
  }
  removeItem(key: string): void {
    this.items.delete(key);
  }
  clear(): void {
    this.items.clear();
  }
  key(index: number): string | null {
    return [...this.items.keys()][index] ?? null;
  }
}

function deviceStore(): TextStore {
  try {
    // A browser that forbids storage throws on the mere look.
    if (typeof window !== 'undefined' && window.localStorage) return window.localStorage;
  } catch {}
  return new MemoryStore();
}

let store = deviceStore();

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
