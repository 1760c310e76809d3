import { bundles, type Prefab } from '#engine';

/** Only the level that is shown keeps its pictures on the graphics chip; the others load theirs again. */
export function restOtherLevels({ source }: Prefab): void {
  for (const bundle of bundles.all()) if (/^level_/.test(bundle.name) && bundle !== source) bundle.rest();
}
