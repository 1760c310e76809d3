/** The bundles that are loaded, and the way to load more. */
import { addFont, addFontMeanwhile } from '../font.ts';
import { Bundle } from './bundle.ts';
import { expectCode, expectFiles, turn, waitFor, whenNobodyWaits } from './coming-files.ts';
import type { BundleModule, FirstFiles } from './manifest.ts';
import { type Importer, moduleLoader } from './module-loader.ts';

class Bundles {
  /** Set while the game is developed: settles when the server has made the bundle. */
  untilMade: ((name: string) => Promise<void>) | null = null;

  /** Every bundle that the build holds, by name. */
  private readonly loaders = new Map<string, () => Promise<BundleModule>>();
  private firstFiles: Record<string, () => FirstFiles> = {};
  private readonly loaded = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle>>();

  /** Called once by the start-up with what the build holds. */
  provide(importers: Record<string, Importer<BundleModule>>, firstFiles: Record<string, () => FirstFiles> = {}): void {
    this.loaders.clear();
    for (const name of Object.keys(importers)) {
      this.loaders.set(
        name,
        moduleLoader(attempt => importers[name]!(attempt)),
      );
    }
    this.firstFiles = firstFiles;
  }

  get names(): string[] {
    return [...this.loaders.keys()];
  }

  get(name: string): Bundle | null {
    return this.loaded.get(name) ?? null;
  }

  all(): Bundle[] {
    return [...this.loaded.values()];
  }

  /** Callers who ask at the same time share one load; the bundle is registered before any of them goes on. */
  load(name: string): Promise<Bundle> {
    const ready = this.loaded.get(name);
    if (ready) return Promise.resolve(ready);
    this.expect(name);
    return waitFor(async () => {
      if (this.untilMade) await this.untilMade(name);
      return this.share(name);
    });
  }

  /** All that its first scene needs is on its way before the first file has arrived. */
  expect(name: string): void {
    if (this.loaded.has(name)) return;
    const { code = [], font, pages = [], soon = [] } = this.firstFiles[name]?.() ?? {};
    expectCode(code);
    if (font) void addFont(font);
    expectFiles(pages);
    expectFiles(soon, { turn: turn.now });
  }

  /** Without its pictures, and while nobody waits for anything else. */
  async loadEarly(name: string): Promise<Bundle> {
    await whenNobodyWaits();
    expectCode(this.firstFiles[name]?.().code ?? []);
    return this.loaded.get(name) ?? this.share(name);
  }

  private share(name: string): Promise<Bundle> {
    const pending = this.loading.get(name) ?? this.import(name);
    this.loading.set(name, pending);
    return pending;
  }

  private async import(name: string): Promise<Bundle> {
    try {
      const load = this.loaders.get(name);
      if (!load) throw new Error(`There is no bundle ${name}`);
      const module = await load();
      await addLetters(module);
      const bundle = new Bundle(name, module);
      this.loaded.set(name, bundle);
      return bundle;
    } finally {
      this.loading.delete(name);
    }
  }

  /** Frees what it holds and forgets it. */
  remove(name: string): void {
    this.loaded.get(name)?.releaseAll();
    this.loaded.delete(name);
  }
}

/** What a bundle without prefabs says is shown by others, later. */
async function addLetters({ manifest: { font }, prefabs }: BundleModule): Promise<void> {
  if (!font) return;
  if (Object.keys(prefabs).length) await addFont(font);
  else void whenNobodyWaits().then(() => addFontMeanwhile(font));
}

export const bundles = new Bundles();
