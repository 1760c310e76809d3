/** Keeps the bundles of the levels that were opened last, and frees the others. */
import { G_Res, GameData } from '#core';

export class BundleCache {
  /** By level, the one opened longest ago first. */
  private readonly levels = new Map<string, string[]>();

  /** The level's own bundle comes first. Spot the difference shows pictures from another one each time. */
  add(bundles: string[]): void {
    const [level] = bundles as [string];
    const before = this.levels.get(level) ?? [];
    this.levels.delete(level);
    this.levels.set(level, bundles);
    free(before.filter(name => !bundles.includes(name)));
    if (this.levels.size <= Math.max(1, GameData.cachNum)) return;
    const [[oldest, others]] = this.levels as Iterable<[string, string[]]>;
    this.levels.delete(oldest);
    free(others);
  }
}

function free(bundles: string[]): void {
  for (const name of bundles) G_Res.removeBundle(name);
}
