import { bundles, freeEffectSheets, type Prefab } from '#engine';

/** Only the level that is shown keeps its pictures on the graphics chip; the others load theirs again. */
export function restOtherLevels({ source }: Prefab, alsoShown: string[] = []): void {
  for (const bundle of bundles.all()) {
    const isLevels = /^(level|difference)_/.test(bundle.name);
    if (isLevels && bundle !== source && !alsoShown.includes(bundle.name)) bundle.rest();
  }
  freeEffectSheets();
}
