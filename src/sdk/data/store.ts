import type { Rksdk } from '../rksdk.ts';

/** What storing a missing value leaves behind. */
const ABSENT = String(undefined);

/** The device's text store, which the rest of the game uses, too. */
export const localStore = (sdk: Rksdk) => ({
  /** The fallback stands for what is missing, empty or was stored as missing. */
  getItem<Fallback>(key: string, fallback: Fallback): string | Fallback {
    const text = sdk.around.storage.getItem(key);
    return text && text !== ABSENT ? text : fallback;
  },

  /** False when the device is full. */
  setItem: (key: string, value: unknown): boolean => sdk.around.storage.setItem(key, String(value)) !== false,
});
