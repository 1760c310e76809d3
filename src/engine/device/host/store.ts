/** The host's store of texts. */
import type { TextStore } from '../text-store.ts';
import { host } from './api.ts';

/**
 * Hosts answer an empty text for what they do not have: so that it can be told from one, each begins with a mark. Those
 * that were stored before there was any are whole.
 */
const MARK = '=';

const store: TextStore = {
  getItem(key) {
    const text = host.getStorageSync(key);
    if (typeof text !== 'string' || !text) return null;
    return text.startsWith(MARK) ? text.slice(MARK.length) : text;
  },
  setItem: (key, value) => host.setStorageSync(key, MARK + value),
  removeItem: key => host.removeStorageSync(key),
  clear: () => host.getStorageInfoSync().keys.forEach(host.removeStorageSync),
  key: index => host.getStorageInfoSync().keys[index] ?? null,
  get length() {
    return host.getStorageInfoSync().keys.length;
  },
};

const TRIAL = 'canKeep';

export function openStore(): TextStore | null {
  try {
    store.setItem(TRIAL, TRIAL);
    return store.getItem(TRIAL) === TRIAL ? store : null;
  } catch {
    return null;
  }
}
