/**
 * The framework's one door to bundles and what they hold. A request with a `success` callback is answered through its
 * callbacks, at once where nothing has to be loaded; one without gets a promise.
 */
import { type Asset, DataAsset } from '#engine/assets/asset';
import { AudioClip } from '#engine/assets/audio-clip';
import type { AssetKind, Bundle } from '#engine/assets/bundle';
import { bundles } from '#engine/assets/bundles';
import { turn } from '#engine/assets/coming-files';
import { SpriteFrame } from '#engine/assets/sprite-frame';
import { Prefab } from '#engine/prefab';
import { SkeletonData } from '#engine/skeleton/data';
import { type Answers, type Settle, settleOnce } from '../core/settle.ts';
import * as Logger from '../log/logger.ts';
import { isEmpty } from '../utils/string-util.ts';

export { loadRemote, loadRemotePlist } from './remote.ts';

/** The bundle that is meant where none is named; it holds the scenes, so it is always there. */
const DEFAULT_BUNDLE = 'main';

interface Source {
  /** Counts before the name. */
  bundle?: Bundle;
  bundleName?: string;
}

export interface BundleRequest extends Source, Answers<Bundle> {}

export interface AssetRequest<T> extends Source, Answers<T> {
  /** One path inside the bundle, without its ending. */
  paths: string;
  type: AssetKind<T>;
}

export interface FolderRequest extends Source, Answers<unknown[]> {
  dir: string;
}

type WithCallback<Request> = Request extends { success?: infer Success }
  ? Request & { success: NonNullable<Success> }
  : never;

const kinds: AssetKind[] = [Prefab, SpriteFrame, AudioClip, SkeletonData, DataAsset];

function answer<T>(request: Answers<T>, run: (settle: Settle<T, unknown>) => void): Promise<T> | undefined {
  if (!request.success) return new Promise((success, fail) => run({ success, fail }));
  run(settleOnce(request));
  return undefined;
}

const nameOf = (bundleName?: string): string => (isEmpty(bundleName) ? DEFAULT_BUNDLE : bundleName!);

function withBundle(source: Source, use: (bundle: Bundle) => void, fail: (error: unknown) => void): void {
  const name = nameOf(source.bundleName);
  const ready = source.bundle ?? bundles.get(name);
  if (ready) use(ready);
  else bundles.load(name).then(use, fail);
}

export function loadBundle(request: WithCallback<BundleRequest>): void;
export function loadBundle(request: BundleRequest): Promise<Bundle>;
export function loadBundle(request: BundleRequest): Promise<Bundle> | undefined {
  return answer(request, ({ success, fail }) => withBundle(request, success, fail));
}

export function loadAsset<T>(request: WithCallback<AssetRequest<T>>): void;
export function loadAsset<T>(request: AssetRequest<T>): Promise<T>;
export function loadAsset<T>(request: AssetRequest<T>): Promise<T> | undefined {
  const { paths, type } = request;
  return answer(request, ({ success, fail }) => {
    const load = (bundle: Bundle) => {
      const ready = bundle.loaded(paths, type);
      if (ready) return success(ready);
      bundle.load(paths, type).then(success, error => {
        Logger.e(error);
        fail(error);
      });
    };
    withBundle(request, load, fail);
  });
}

/** All results in the order of the requests. Those with callbacks of their own leave their places empty. */
export const loadAssetAny = ({ requests }: { requests: AssetRequest<unknown>[] }): Promise<unknown[]> =>
  Promise.all(requests.map(request => loadAsset(request)));

/** What is in memory already; never loads. */
export const loadAssetSync = <T>(path: string, type: AssetKind<T>, bundleName?: string): T | null =>
  bundles.get(nameOf(bundleName))?.loaded(path, type) ?? null;

/** Everything below the folder, of whatever kind. */
export function loadDir(request: WithCallback<FolderRequest>): void;
export function loadDir(request: FolderRequest): Promise<unknown[]>;
export function loadDir(request: FolderRequest): Promise<unknown[]> | undefined {
  const load = (bundle: Bundle) => Promise.all(kinds.map(kind => bundle.loadFolder(request.dir, kind)));
  return answer(request, ({ success, fail }) =>
    withBundle(request, bundle => void load(bundle).then(lists => success(lists.flat()), fail), fail),
  );
}

const ignore = (): void => {};

/** In the background; whoever needs the asset later learns of a failure then. */
export function preload({ paths, type, ...source }: Pick<AssetRequest<Asset>, 'paths' | 'type'> & Source): void {
  withBundle(source, bundle => void bundle.load(paths, type).catch(ignore), ignore);
}

/** The same for a whole folder, while nobody waits for other files. */
export async function preloadDir({ dir, ...source }: { dir: string } & Source): Promise<void> {
  const load = async (): Promise<void> => {
    const bundle = await loadBundle(source);
    await Promise.all(kinds.map(kind => bundle.fetchFolder(dir, kind, { turn: turn.next })));
    await loadDir({ dir, bundle });
  };
  await load().catch(ignore);
}

/** Atlases stay for the whole run; whoever asks to drop them asks in vain. */
export function removeCache(): void {}
