import type { Surroundings } from '../surroundings.ts';

/** What storing a missing value leaves behind. */
const ABSENT = String(undefined);

/** The device's text store, which the rest of the game uses, too. */
export const localStore = (storage: Surroundings['storage']) => ({
  /** The fallback stands for what is missing, empty or was stored as missing. */
  getItem<Fallback>(key: string, fallback: Fallback): string | Fallback {
    const text = storage.getItem(key);
    return text && text !== ABSENT ? text : fallback;
  },

  /** False when the device is full. */
  setItem: (key: string, value: unknown): boolean => storage.setItem(key, String(value)) !== false,
});

export type Store = ReturnType<typeof localStore>;
