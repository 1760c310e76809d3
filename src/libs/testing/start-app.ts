import { vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import type { GameConfig } from '../facade/game-config.ts';
import type { Vq } from '../facade/types.ts';

interface Start {
  /** What is stored on the device; hand the same one to the next start. */
  device?: MemoryStore;
  /** What the host adapter supplies. */
  host?: Partial<Vq>;
  config?: Partial<GameConfig>;
}

/** Starts the framework as an app that was closed before: nothing is left in memory, only what the device stored. */
export async function startApp({ device = new MemoryStore(), host = {}, config = {} }: Start = {}) {
  vi.resetModules();
  Object.assign(globalThis, { vq: { ...host } });
  const { storage } = await import('#engine/storage');
  storage.use(device);
  const libs = await import('../index.ts');
  Object.assign(libs.vq.gameConfig, config);
  return libs;
}
