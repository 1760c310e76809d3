/** Keeps the bundles of the levels that were opened last, and frees the others. */
import { G_Res, GameData } from '#core';

export class BundleCache {
  /** The one opened longest ago comes first. */
  readonly names: string[] = [];

  add(name: string): void {
    const index = this.names.indexOf(name);
    if (index >= 0) this.names.splice(index, 1);
    this.names.push(name);
    if (this.names.length > GameData.cachNum) G_Res.removeBundle(this.names.shift()!);
  }
}
