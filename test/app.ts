/** The whole product in Node: the real bundles from the Login scene on, closed and opened again like an app on a phone. */
import { vi } from 'vitest';
import { MemoryStore } from '#engine/storage';

/** Nothing is left in memory of an app that ran before; `device` holds what it stored. */
export async function startApp(device = new MemoryStore(), seed = 1) {
  vi.resetModules();
  const engine = await import('#engine');
  const play = await import('#engine/play');
  const { G, GameData, property, screenManager, viewType } = await import('#core');
  const { default: importers } = await import('virtual:bundles');
  engine.storage.use(device);
  play.takeControl(seed);
  play.collectErrors();
  // All are here before any time passes: loading takes real time, and the game's clock would run ahead of it.
  await Promise.all(Object.values(importers).map(load => load()));
  engine.bundles.provide(importers);
  await engine.director.loadScene('Login');

  /** Ids of the screens that can be seen, the topmost first. */
  const screens = () =>
    Object.values(viewType)
      .reverse()
      .flatMap(layer => screenManager()?.shownOn(layer) ?? []);
  const isShown = (id: string) => screens().includes(id);
  return { ...play, engine, G, GameData, property, device, screens, isShown };
}

export type App = Awaited<ReturnType<typeof startApp>>;
