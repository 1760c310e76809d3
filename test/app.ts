/** The whole product in Node: the real bundles from the Login scene on, closed and opened again like an app on a phone. */
import { vi } from 'vitest';
import type { AssetKind } from '#engine';
import { MemoryStore } from '#engine/storage';
import { levelsAtHand, scenesAtHand } from './levels.ts';

/** What stays when the app is closed. */
export interface Phone {
  storage: MemoryStore;
  /** Its clock, in ms. */
  now: number;
  /** What the game fills, in pixels. */
  window: { width: number; height: number };
  /** What the notch takes of its upper edge, in design units. */
  notch: number;
}

export const newPhone = (): Phone => ({
  storage: new MemoryStore(),
  now: new Date(2027, 0, 1, 12).getTime(),
  window: { width: 750, height: 1334 },
  notch: 0,
});

const bundlesAtHand = ['main', 'VQC', 'Game', 'Res', 'levelCom', ...levelsAtHand];

/** What becomes of a rewarded video. */
export type VideoEnd = 'watched' | 'closed' | 'missing' | 'silent';

/** Starts with nothing in memory but what the phone has stored, and waits for the home screen. */
export async function startApp(phone = newPhone(), seed = 1, scenes = scenesAtHand) {
  vi.resetModules();
  vi.spyOn(console, 'debug').mockReturnValue();
  const engine = await import('#engine');
  const play = await import('#engine/play');
  const core = await import('#core');
  const { levelScreen } = await import('#game');
  const { browserAds } = await import('#services/browser-ads');
  const { default: importers } = await import('virtual:bundles');
  engine.storage.use(phone.storage);
  engine.view.setFrame(phone.window.width, phone.window.height);
  engine.view.safeArea.top = phone.notch;
  play.takeControl(seed);
  engine.clock.freeze(phone.now);
  play.collectErrors();
  // They are here before any time passes: loading takes real time, and the game's clock would run ahead of it.
  const known = Object.fromEntries([...bundlesAtHand, ...scenes].map(name => [name, importers[name]!]));
  await Promise.all(Object.values(known).map(load => load()));
  engine.bundles.provide(known);

  /** Ids of the screens that can be seen, the topmost first. */
  const screens = () =>
    Object.values(core.viewType)
      .reverse()
      .flatMap(layer => core.screenManager()?.shownOn(layer) ?? []);
  const isShown = (id: string) => screens().includes(id);

  const app = {
    ...play,
    ...core,
    engine,
    levelScreen,
    phone,
    screens,
    isShown,
    /** What becomes of the next video, and after how many seconds. */
    video: 'watched' as VideoEnd,
    videoSeconds: 0,
    /** Awaited before a file is fetched for the first time. */
    connect: async (): Promise<void> => {},

    textOf: (name: string): string => play.get(name).getComponent(engine.Label)!.text,

    /** A tap on a node of that screen, and time for what follows. */
    async press(screen: string, name: string): Promise<void> {
      const node = play.find(`${screen}/${name}`);
      if (!node?.isActive) throw new Error(`${screen} shows no ${name}; open are ${screens()}`);
      await play.tap(node);
      await play.run(1.5);
    },
  };
  const { load } = engine.Bundle.prototype;
  const fetched = new Set<string>();
  const fetchOnce = async (file: string): Promise<void> => {
    if (!fetched.has(file)) await app.connect();
    fetched.add(file);
  };
  engine.Bundle.prototype.load = async function <T>(path: string, kind: AssetKind<T>): Promise<T> {
    await fetchOnce(`${this.name}/${path}`);
    return load.call(this, path, kind) as Promise<T>;
  };
  // What comes early may also not come.
  engine.Bundle.prototype.fetchFolder = async function (folder, kind): Promise<void> {
    await Promise.allSettled(this.paths(folder, kind).map(path => fetchOnce(`${this.name}/${path}`)));
  };
  Object.assign(browserAds(), {
    isAdReady: () => app.video !== 'missing',
    openAd(_position: string, listener?: (watched: boolean, details: object) => void) {
      if (app.video === 'silent') return;
      const isWatched = app.video === 'watched';
      if (app.videoSeconds) engine.clock.setTimeout(() => listener?.(isWatched, {}), app.videoSeconds * 1000);
      else listener?.(isWatched, {});
    },
  });

  await engine.director.loadScene('Login');
  await play.until(() => isShown('home'), 'the home screen');
  await play.run(1);
  return app;
}

export type App = Awaited<ReturnType<typeof startApp>>;

/** Everything that the game keeps of the player, as it is in memory. */
export const recordOf = ({ G_Playinfo, propertyNames, property }: App): Record<string, unknown> =>
  JSON.parse(JSON.stringify(Object.fromEntries(propertyNames.map(name => [name, G_Playinfo.getData(property[name])]))));

/** The app is gone without a word, and starts again some seconds later. */
export function restart({ phone, engine }: App, secondsLater = 0, seed?: number): Promise<App> {
  phone.now = engine.clock.now() + secondsLater * 1000;
  return startApp(phone, seed);
}
