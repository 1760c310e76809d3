/** An asset bundle at run time: everything of one folder, by path, loaded piece by piece when it is asked for. */
import { loop } from '../loop.ts';
import { Prefab } from '../prefab.ts';
import { SkeletonData } from '../skeleton/data.ts';
import { DataAsset } from './asset.ts';
import { AudioClip } from './audio-clip.ts';
import { type EarlyRequest, waitFor } from './coming-files.ts';
import type { BundleContent, BundleModule } from './manifest.ts';
import { moduleLoader } from './module-loader.ts';
import { Page } from './page.ts';
import { SoundPack } from './sound-pack.ts';
import { SpriteFrame } from './sprite-frame.ts';

/** What can be asked for: `bundle.load('prefab/tray', Prefab)`. */
export type AssetKind<T = unknown> = abstract new (...args: never[]) => T;
export type Progress = (done: number, total: number) => void;

export class Bundle {
  private readonly pages: Page[];
  private readonly packs: SoundPack[];
  private readonly prefabPages: Record<string, number[]>;
  private readonly prefabs = new Map<string, Prefab>();
  private readonly frames = new Map<string, SpriteFrame>();
  private readonly clips = new Map<string, AudioClip>();
  private readonly skeletons = new Map<string, SkeletonData>();
  private readonly records = new Map<string, DataAsset>();
  private loadMore: (() => Promise<BundleContent>) | null;

  constructor(
    readonly name: string,
    { manifest, prefabs, data, more }: BundleModule,
  ) {
    this.pages = manifest.pages.map(page => new Page(page.url, page.width, page.height));
    this.prefabPages = manifest.prefabPages;
    for (const [path, info] of Object.entries(manifest.frames)) {
      this.frames.set(path, new SpriteFrame(path, info, this.pages[info.page]!));
    }
    this.packs = manifest.soundPacks.map(({ url, bytes }) => new SoundPack(url, bytes));
    for (const [path, { seconds, pack, at, bytes }] of Object.entries(manifest.sounds)) {
      this.clips.set(path, new AudioClip(path, seconds, { pack: this.packs[pack]!, at, bytes }));
    }
    for (const [path, { bones, slots, animations, skins }] of Object.entries(manifest.skeletons)) {
      this.skeletons.set(path, new SkeletonData(bones, slots, animations, skins, path, this));
    }
    this.take({ prefabs, data });
    this.loadMore = more ? moduleLoader(more) : null;
  }

  private take({ prefabs, data }: BundleContent): void {
    for (const [path, tree] of Object.entries(prefabs)) this.prefabs.set(path, new Prefab(path, tree, this));
    for (const [path, json] of Object.entries(data)) this.records.set(path, new DataAsset(path, json));
  }

  /** Until then it knows some of its prefabs and data not even by name. */
  get isComplete(): boolean {
    return !this.loadMore;
  }

  async complete(): Promise<void> {
    if (!this.loadMore) return;
    const content = await waitFor(this.loadMore);
    // Another call may have been sooner.
    if (!this.isComplete) this.take(content);
    this.loadMore = null;
  }

  // ---- what prefabs ask for

  frame(path: string): SpriteFrame | null {
    return this.frames.get(path) ?? null;
  }
  clip(path: string): AudioClip | null {
    return this.clips.get(path) ?? null;
  }
  skeleton(path: string): SkeletonData | null {
    return this.skeletons.get(path) ?? null;
  }
  data(path: string): unknown {
    return this.records.get(path)?.json;
  }

  show(prefab: Prefab): void {
    for (const page of this.pagesOf(prefab)) page.send();
  }

  /** One page a frame, so that no frame is late. */
  async showSoon(prefab: Prefab, isWanted: () => boolean): Promise<void> {
    for (const page of this.pagesOf(prefab)) {
      await new Promise<void>(go => loop.events.once('frame', () => go()));
      if (!isWanted()) return;
      page.send();
    }
  }

  // ---- what the game asks for

  private table(kind: AssetKind): Map<string, unknown> {
    const tables: [AssetKind, Map<string, unknown>][] = [
      [Prefab, this.prefabs],
      [SpriteFrame, this.frames],
      [AudioClip, this.clips],
      [SkeletonData, this.skeletons],
      [DataAsset, this.records],
    ];
    const table = tables.find(([type]) => type === kind)?.[1];
    if (!table) throw new Error(`Bundles hold no ${kind.name}`);
    return table;
  }

  has(path: string, kind: AssetKind): boolean {
    return this.table(kind).has(path);
  }

  /** What lies in the folder; the path of a single thing names that thing. */
  paths(folder: string, kind: AssetKind): string[] {
    const start = folder && `${folder.replace(/\/$/, '')}/`;
    return [...this.table(kind).keys()].filter(path => path === folder || path.startsWith(start));
  }

  /** Ready to be shown or played; rejects when the bundle has no such thing or its file does not load. */
  async load<T>(path: string, kind: AssetKind<T>): Promise<T> {
    if (!this.isComplete) await this.complete();
    const asset = this.known(path, kind);
    if (!asset) throw new Error(`Bundle ${this.name} has no ${path}`);
    await this.loadFiles(asset);
    return asset;
  }

  /** Whether its files are here or not. */
  known<T>(path: string, kind: AssetKind<T>): T | null {
    return (this.table(kind).get(path) as T | undefined) ?? null;
  }

  /** At once, or null when its files are not here yet. */
  loaded<T>(path: string, kind: AssetKind<T>): T | null {
    const asset = this.known(path, kind);
    return asset && this.isLoaded(asset) ? asset : null;
  }

  async loadFolder<T>(folder: string, kind: AssetKind<T>, progress?: Progress): Promise<T[]> {
    if (!this.isComplete) await this.complete();
    const paths = this.paths(folder, kind);
    let done = 0;
    return Promise.all(
      paths.map(async path => {
        const asset = await this.load(path, kind);
        progress?.(++done, paths.length);
        return asset;
      }),
    );
  }

  /**
   * The files of what lies in the folder, while nobody waits for others. Pictures stay packed until they are asked for,
   * and take little memory.
   */
  async fetchFolder(folder: string, kind: AssetKind, request: EarlyRequest): Promise<void> {
    const files = this.paths(folder, kind).flatMap(path => this.filesOf(this.known(path, kind)));
    await Promise.all([...new Set(files)].map(file => file.fetch(request)));
  }

  /** Frees pictures and sounds; the bundle stays usable and loads them again when asked. */
  releaseAll(): void {
    for (const page of this.pages) page.release();
    for (const clip of this.clips.values()) clip.release();
    for (const pack of this.packs) pack.release();
  }

  /**
   * For what is kept and not shown: its pictures leave the graphics chip, and come back when they are loaded again. With a
   * prefab, only those that nothing else in the bundle shows.
   */
  rest(prefab?: Prefab): void {
    const stay = new Set(prefab && [...this.prefabs.values()].filter(other => other !== prefab).flatMap(this.pagesOf));
    for (const page of prefab ? this.pagesOf(prefab) : this.pages) if (!stay.has(page)) page.rest();
  }

  private readonly pagesOf = (prefab: Prefab): Page[] =>
    (this.prefabPages[prefab.name] ?? []).map(index => this.pages[index]!);

  private filesOf(asset: unknown): (Page | SoundPack)[] {
    if (asset instanceof SpriteFrame) return [this.pages[asset.info.page]!];
    if (asset instanceof AudioClip) return asset.place ? [asset.place.pack] : [];
    return asset instanceof Prefab ? this.pagesOf(asset) : [];
  }

  private async loadFiles(asset: unknown): Promise<void> {
    await Promise.all(this.filesOf(asset).map(file => file.load()));
  }

  private isLoaded(asset: unknown): boolean {
    if (asset instanceof SpriteFrame || asset instanceof AudioClip) return asset.isLoaded;
    return !(asset instanceof Prefab) || this.pagesOf(asset).every(page => page.isLoaded);
  }
}
