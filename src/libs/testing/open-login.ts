/*
 * Opens a Login scene in a freshly started app that talks to the server behind the given
 * connection. The scene's script is a subclass of the framework's loading scene whose callbacks
 * append to `road`, so a test can compare the order of login, configuration, data and scene
 * change. Tips are collected with their submit functions. Time moves only through `until` and
 * `run`, which advance the app's clock and step its loop while real promises get their turn.
 */
import type { BundleModule } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import type { LoginOptions, Vq } from '../facade/types.ts';
import type { GameData } from '../net/local-game-data.ts';
import type { LoadSceneBase } from '../start/load-scene-base.ts';
import type { Connection } from './connection.ts';
import { startApp } from './start-app.ts';
import { until } from './until.ts';

type Engine = typeof import('#engine');

type Start = NonNullable<Parameters<typeof startApp>[0]> & {
  connection: Connection;
  /** Of an app that updates itself. */
  manifest?: string;
  /** Adds to the scene before it runs. */
  furnish?(engine: Engine, login: LoadSceneBase): void;
};

export const online = { forbiddenNetWork: false, mixedLogin: false };
export const mixed = { forbiddenNetWork: false, mixedLogin: true };
/** A host that knows its player. */
export const knownPlayer = { login: ((options: LoginOptions) => options.success!({ code: 'device' })) as Vq['login'] };

const account = { uid: 1, adId: { rewardedVideoAdUnitIds: ['video'] } };
const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
/**
 * Makes an importer, not a bundle: the content is handed over only when the returned function is
 * called, and given fields replace the empty defaults.
 */
const bundle =
  (content: Partial<BundleModule> = {}) =>
  async () => ({ manifest, prefabs: {}, data: {}, ...content });

/** A Login scene whose script notes what reaches it; the game scene is empty. */
export async function openLogin({ connection, furnish, manifest: ownManifest, config, ...options }: Start) {
  const app = await startApp({ ...options, config: { httpUrl: connection.server.url, ...config } });
  // Must follow `startApp`, which resets the module registry; an import made earlier would yield a
  // different engine instance from the one the framework uses.
  const engine = await import('#engine');
  // The connection delays its answers on this clock, so it has to be set before the first request
  // and again for each started app.
  connection.clock = engine.clock;
  const scene: Element = { type: engine.Node, props: { name: 'Main' }, children: [] };
  const VQC = bundle({ data: { 'config/vq_local_data': account } });
  const importers = { VQC, main: bundle({ prefabs: { 'scene/Main': scene } }), Game: bundle(), Res: bundle() };
  engine.bundles.provide(importers);

  const road: string[] = [];
  const tips: { message: string; submit(): void }[] = [];
  const { AppEvent, EventManager, LoadSceneBase } = app;
  const onTip = (message: string, submit: () => void) => tips.push({ message, submit });
  EventManager.instance.on(AppEvent.SHOW_TIP, onTip);
  EventManager.instance.on(AppEvent.ENTER_GAME, () => road.push('ENTER_GAME'));
  // Declared inside the function because its base class belongs to the modules of this particular
  // start.
  class Login extends LoadSceneBase {
    override resVersion = 22;
    override gameSceneName = 'Main';
    override manifest = ownManifest ?? null;
    override needAuth = false;
    override onLoad(): void {
      // Added before `super.onLoad()`, so the base class finds both names in the list when it
      // begins.
      this.bundles.push('Game', 'Res');
      super.onLoad();
    }
    override userLoginRes({ uid, isNew, vType }: { uid?: unknown; isNew?: boolean; vType?: unknown }): void {
      road.push(`login ${uid} ${isNew ? 'new' : 'known'} ${vType}`);
    }
    override gameConfigRes(configuration: object): void {
      road.push(`configuration ${Object.keys(configuration)}`);
    }
    override userDataRes(data: GameData): void {
      road.push(`data ${Object.keys(data)}`);
    }
    override loadComplete(): void {
      road.push(engine.director.scene.name);
    }
  }
  const content = new engine.Node();
  const login = content.addChild(new engine.Node('Canvas')).addComponent(Login);
  // Runs before the scene does, so nodes or settings added here are in place when the script
  // starts.
  furnish?.(engine, login);
  engine.director.runScene('Login', content);
  engine.loop.step();
  // One pass is 250 ms of game time and one loop step.
  const pass = () => {
    engine.clock.advance(250);
    engine.loop.step();
  };
  const wait = (isSo: () => unknown) => until(isSo, pass);
  // Measured in game time: `run(1)` sets the end 1000 ms ahead, about four passes. `until` still
  // gives up after 5000 ms of real time.
  const run = (seconds: number) => {
    const end = engine.clock.uptime() + seconds * 1000;
    return wait(() => engine.clock.uptime() >= end);
  };
  return { ...app, engine, importers, login, road, tips, until: wait, run };
}
