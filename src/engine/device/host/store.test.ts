/*
 * Runs the host's text store against a fake `wx` global that, like the hosts, answers an empty
 * text for a key it lacks.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test('what a host keeps is read, also from before texts had a mark; only what is not there is missing', async () => {
  const kept = new Map([['old', '"5"']]);
  vi.stubGlobal('wx', {
    getStorageSync: (key: string) => kept.get(key) ?? '',
    setStorageSync: (key: string, text: string) => void kept.set(key, text),
  });
  // Imported only once the stub stands, so that the modules behind the store find `wx` as they
  // load.
  const { openStore } = await import('./store.ts');
  const store = openStore()!;
  store.setItem('new', '=5');
  store.setItem('empty', '');
  expect(['old', 'new', 'empty', 'never'].map(store.getItem)).toEqual(['"5"', '=5', '', null]);
});
