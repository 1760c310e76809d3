/** A synchronous store of texts. */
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
    // With `??` a stored empty text comes back as such; only a missing key gives null.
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
    // Keys stand in the order they were first set, and an index past the end gives null. Removing
    // one moves up all that follow, so a loop that removes by index has to run backwards.
    return [...this.items.keys()][index] ?? null;
  }
}
