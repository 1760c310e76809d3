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
  /** JSON files of the account bundle, by path. */
  files?: Record<string, unknown>;
}

/**
 * Starts the framework as an app that was closed before: nothing is left in memory, only what the device stored.
 * The clock stands still until the test moves it on.
 */
export async function startApp({ device = new MemoryStore(), host = {}, config = {}, files = {} }: Start = {}) {
  vi.resetModules();
  Object.assign(globalThis, { vq: { ...host } });
  const engine = await import('#engine');
  engine.storage.use(device);
  engine.clock.freeze();
  const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
  engine.bundles.provide({ VQC: async () => ({ manifest, prefabs: {}, data: files }) });
  const libs = await import('../index.ts');
  Object.assign(libs.vq.gameConfig, config);
  return { ...libs, clock: engine.clock, system: engine.system, director: engine.director, view: engine.view };
}
