/** Where nothing is drawn or heard: in tests, and while bundles are compiled. */
import type { Device } from './device.ts';
import { addresses } from './page/address.ts';
import { network } from './page/network.ts';
import { timeAndChance } from './page/time-and-chance.ts';
import { detectPlatform } from './platform.ts';
import { noSpeaker } from './speaker.ts';
import { MemoryStore } from './text-store.ts';

/**
 * Throws at the call instead of handing out a dummy that would fail somewhere later. As it returns
 * `never`, it fits methods of different result types.
 */
const missing = (): never => {
  throw new Error('Nothing is drawn here');
};

export const device: Device = {
  platform: detectPlatform() ?? 'desktop-browser',
  screen: null,
  // An empty screen, yet with a sharpness of 1: sizes multiplied or divided by it stay finite.
  frame: () => ({ x: 0, y: 0, width: 0, height: 0, sharpness: 1, insets: { top: 0, bottom: 0, left: 0, right: 0 } }),
  listen() {},
  makeCanvas: missing,
  expectScripts() {},
  unpackPicture: missing,
  addFont: missing,
  speaker: noSpeaker,
  store: new MemoryStore(),
  // Null is also what the host's `write` answers without a keyboard.
  write: () => null,
  openWindow: () => null,
  ...network,
  ...timeAndChance,
  ...addresses,
  end() {},
  showNotice() {},
  hideNotice() {},
};
