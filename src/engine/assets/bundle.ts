/** An asset bundle at run time: everything of one folder, by path, loaded piece by piece when it is asked for. */
import { Prefab } from '../prefab.ts';
import { SkeletonData } from '../skeleton/data.ts';
import { DataAsset } from './asset.ts';
import { AudioClip } from './audio-clip.ts';
import type { BundleModule } from './manifest.ts';
import { Page } from './page.ts';
import { SpriteFrame } from './sprite-frame.ts';

/** What can be asked for: `bundle.load('prefab/tray', Prefab)`. */
export type AssetKind<T = unknown> = abstract new (...args: never[]) => T;
export type Progress = (done: number, total: number) => void;

export class Bundle {
  private readonly pages: Page[];
  private readonly prefabPages: Record<string, number[]>;
  private readonly prefabs = new Map<string, Prefab>();
  private readonly frames = new Map<string, SpriteFrame>();
  private readonly clips = new Map<string, AudioClip>();
  private readonly skeletons = new Map<string, SkeletonData>();
  private readonly records = new Map<string, DataAsset>();

  constructor(
    readonly name: string,
    { manifest, prefabs, data }: BundleModule,
  ) {
    this.pages = manifest.pages.map(page => new Page(page.url, page.width, page.height));
    this.prefabPages = manifest.prefabPages;
    for (const [path, info] of Object.entries(manifest.frames)) {
      this.frames.set(path, new SpriteFrame(path, info, this.pages[info.page]!));
    }
    for (const [path, info] of Object.entries(manifest.sounds)) this.clips.set(path, new AudioClip(path, info));
    for (const [path, { bones, slots, animations, skins }] of Object.entries(manifest.skeletons)) {
      this.skeletons.set(path, new SkeletonData(bones, slots, animations, skins, path, this));
    }
    for (const [path, tree] of Object.entries(prefabs)) this.prefabs.set(path, new Prefab(path, tree, this));
    for (const [path, json] of Object.entries(data)) this.records.set(path, new DataAsset(path, json));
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
    const asset = this.table(kind).get(path) as T | undefined;
    if (!asset) throw new Error(`Bundle ${this.name} has no ${path}`);
    await this.fetchFiles(asset);
    return asset;
  }

  /** The same at once, or null when it is not loaded yet. */
  loaded<T>(path: string, kind: AssetKind<T>): T | null {
    const asset = this.table(kind).get(path) as T | undefined;
    return asset && this.isLoaded(asset) ? asset : null;
  }

  async loadFolder<T>(folder: string, kind: AssetKind<T>, progress?: Progress): Promise<T[]> {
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

  /** Frees pictures and sounds; the bundle stays usable and loads them again when asked. */
  releaseAll(): void {
    for (const page of this.pages) page.release();
    for (const clip of this.clips.values()) clip.release();
  }

  /** For what is kept and not shown: its pictures leave the graphics chip, and come back when they are loaded again. */
  rest(): void {
    for (const page of this.pages) page.rest();
  }

  private pagesOf(prefab: Prefab): Page[] {
    return (this.prefabPages[prefab.name] ?? []).map(index => this.pages[index]!);
  }

  private async fetchFiles(asset: unknown): Promise<void> {
    if (asset instanceof SpriteFrame || asset instanceof AudioClip) await asset.load();
    else if (asset instanceof Prefab) await Promise.all(this.pagesOf(asset).map(page => page.load()));
  }

  private isLoaded(asset: unknown): boolean {
    if (asset instanceof SpriteFrame || asset instanceof AudioClip) return asset.isLoaded;
    return !(asset instanceof Prefab) || this.pagesOf(asset).every(page => page.isLoaded);
  }
}
