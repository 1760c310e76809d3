/** Asset loading for screens and levels: what cannot be loaded is null after a log line, never an error. */
import {
  type AssetKind,
  type Bundle,
  bundles,
  type EarlyRequest,
  LostFile,
  Prefab,
  reportError,
  SkeletonData,
  SpriteFrame,
  turn,
} from '#engine';
import { log } from '#engine/log';
import { within } from './fun/within.ts';

/** A connection that has gone silent keeps nobody waiting for longer. What it still brings is there for the next call. */
const MOST_SECONDS = 60;

export class Resources {
  /** By lower-case name, since callers write "Game" and "game", "levelCom" and "levelcom" alike. */
  private readonly registry = new Map<string, Bundle | null>();

  init(): void {
    this.registry.clear();
    this.registry.set('res', null);
    this.registry.set('game', null);
  }

  /** Takes over what the start-up has loaded. */
  initBundle(): void {
    for (const bundle of bundles.all()) this.register(bundle);
  }

  private register(bundle: Bundle): void {
    this.registry.set(bundle.name.toLowerCase(), bundle);
  }

  /** True at once for a bundle that is here, else a promise whether it could be loaded. An early one gives way to others. */
  loadBundle(name: string, { isEarly = false } = {}): boolean | Promise<boolean> {
    if (!name) return false;
    if (this.registry.get(name.toLowerCase())) return true;
    const stored = storedName(name);
    const coming = isEarly ? bundles.loadEarly(stored) : bundles.load(stored);
    const loading = coming.then(bundle => this.register(bundle));
    // One that the build leaves out is only closed; one that is there may have a fault, or not compile.
    const isMissed = !isEarly && bundles.names.includes(stored);
    if (isMissed) loading.catch(error => error instanceof LostFile || reportError(error));
    return settled(loading, `载入bundle失败, bundleName=${name}`).then(() => !!this.registry.get(name.toLowerCase()));
  }

  /** Frees everything that the bundle holds. */
  removeBundle(name: string): void {
    log(`释放bundle:${name}`);
    bundles.remove(storedName(name));
    this.registry.delete(name.toLowerCase());
  }

  /** Without a bundle, prefabs come from Game and all else from Res. */
  async load<T>(path: string, kind: AssetKind<T>, bundleName = defaultBundle(kind)): Promise<T | null> {
    return settled(this.find(bundleName)?.load(path, kind), `载入资源失败, path=${path}`);
  }

  /** True when the asset is here already; else its files come when nobody waits for others. */
  preload(path: string, kind: AssetKind, bundleName = defaultBundle(kind)): true | undefined {
    if (this.getResByPath(path, kind, bundleName)) return true;
    void this.preloadDir(path, kind, bundleName).then(assets => {
      log(`预加载资源${assets ? '成功' : '失败'}, path=${path}`);
    });
    return undefined;
  }

  async loadDir<T>(folder: string, kind: AssetKind<T>, bundleName: string): Promise<T[] | null> {
    return settled(this.find(bundleName)?.loadFolder(folder, kind), `载入资源组失败, path=${folder}`);
  }

  /** The same in the background, ready to be shown at once. */
  async preloadDir<T>(folder: string, kind: AssetKind<T>, bundleName: string): Promise<T[] | null> {
    await this.fetchDir(folder, kind, bundleName, { turn: turn.next });
    return this.loadDir(folder, kind, bundleName);
  }

  /** Only the files, which then need no connection any more, while nobody waits for others. */
  async fetchDir(folder: string, kind: AssetKind, bundleName: string, request: EarlyRequest): Promise<void> {
    await this.find(bundleName)?.fetchFolder(folder, kind, request);
  }

  async loadSp(path: string, bundleName: string): Promise<SkeletonData | null> {
    return path ? this.load(path, SkeletonData, bundleName) : null;
  }

  /** A picture of a bundle, or from an address. */
  async loadImg(path: string, extension = 'png', bundleName?: string): Promise<SpriteFrame | null> {
    if (!path) return null;
    return path.startsWith('http') ? this.loadUrl(path, extension) : this.load(path, SpriteFrame, bundleName);
  }

  /** Pictures are all that the game takes from addresses; their files tell what kind they are. */
  async loadUrl(address: string, _type: string): Promise<SpriteFrame | null> {
    return settled(SpriteFrame.fromUrl(address), `载入资源失败, path=${address}`);
  }

  checkExist(path: string, kind: AssetKind, bundleName = defaultBundle(kind)): boolean {
    return this.find(bundleName)?.has(path, kind) ?? false;
  }

  /** The asset, whether its files are here or not. */
  known<T>(path: string, kind: AssetKind<T>, bundleName = defaultBundle(kind)): T | null {
    return this.find(bundleName)?.known(path, kind) ?? null;
  }

  /** The asset when it is here already. */
  getResByPath<T>(path: string, kind: AssetKind<T>, bundleName?: string): T | null {
    return (bundleName && this.registry.get(bundleName.toLowerCase())?.loaded(path, kind)) || null;
  }

  /** "image/bear.png" is "bear". */
  getFilename(path: string): string {
    return path.slice(path.lastIndexOf('/') + 1).replace(/\.[^.]*$/, '');
  }

  private find(name: string): Bundle | null {
    const bundle = this.registry.get(name?.toLowerCase());
    if (!bundle) log(`bundle没有加载, bundleName=${name}`);
    return bundle ?? null;
  }
}

/** What was loaded, or null. */
function settled<T>(loading: Promise<T> | undefined, failure: string): Promise<T | null> {
  if (!loading) return Promise.resolve(null);
  loading.catch(error => log(`${failure}, err=${error}`));
  return within<T | null>(MOST_SECONDS, loading, null);
}

const defaultBundle = (kind: AssetKind): string => ((kind as unknown) === Prefab ? 'game' : 'res');

/** Servers tell upper from lower case, so a bundle is fetched by the name it was built under. */
function storedName(name: string): string {
  return bundles.names.find(stored => stored.toLowerCase() === name.toLowerCase()) ?? name;
}

export const G_Res = new Resources();
