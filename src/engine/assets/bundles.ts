/** The bundles that are loaded, and the way to load more. */
import { addFont } from '../font.ts';
import { Bundle } from './bundle.ts';
import type { BundleModule } from './manifest.ts';

type Importer = () => Promise<BundleModule>;

class Bundles {
  /** Every bundle that the build holds, by name. */
  private importers: Record<string, Importer> = {};
  private readonly loaded = new Map<string, Bundle>();
  private readonly loading = new Map<string, Promise<Bundle>>();

  /** Called once by the start-up with what the build holds. */
  provide(importers: Record<string, Importer>): void {
    this.importers = importers;
  }

  get names(): string[] {
    return Object.keys(this.importers);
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
    const pending = this.loading.get(name) ?? this.import(name);
    this.loading.set(name, pending);
    return pending;
  }

  private async import(name: string): Promise<Bundle> {
    try {
      const importer = this.importers[name];
      if (!importer) throw new Error(`There is no bundle ${name}`);
      const module = await importer();
      if (module.manifest.font) await addFont(module.manifest.font);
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

export const bundles = new Bundles();
