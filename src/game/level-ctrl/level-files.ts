/** What a level shows and plays comes into memory before it starts, so that nothing loads while it is played. */
import { G_Res } from '#core';
import { AudioClip, Prefab, SpriteFrame } from '#engine';

/** All that can open over a level, its result included: with it a level is played to its end without a connection. */
export function loadScreens(): Promise<unknown[] | null> {
  void G_Res.loadDir('Audio', AudioClip, 'game');
  return G_Res.loadDir('Prefabs_panel', Prefab, 'game');
}

/** False when the level cannot be loaded. */
export async function loadLevelFiles(levelId: string): Promise<boolean> {
  if (!(await G_Res.loadBundle(levelId))) return false;
  const [screens, prefab] = await Promise.all([
    loadScreens(),
    G_Res.load(`prefab/${levelId}`, Prefab, levelId),
    G_Res.loadDir('', Prefab, levelId),
    G_Res.loadDir('', SpriteFrame, levelId),
    G_Res.loadDir('', AudioClip, levelId),
  ]);
  return !!screens && !!prefab;
}

interface Opened {
  levelId: string;
  /** In spot the difference: its pictures have a bundle of their own. */
  place?: string;
}

export const placeBundle = (place: string): string => `difference_${place}`;

/** Those that the level shows. */
export const bundlesOf = ({ levelId, place }: Opened): string[] => (place ? [levelId, placeBundle(place)] : [levelId]);

/** All that a row opens; false when something is missing. */
export async function loadRowFiles({ levelId, place }: Opened): Promise<boolean> {
  const loaded = await Promise.all([loadLevelFiles(levelId), !place || loadPictures(placeBundle(place))]);
  return loaded.every(Boolean);
}

const loadPictures = async (bundle: string): Promise<boolean> =>
  (await G_Res.loadBundle(bundle)) && !!(await G_Res.loadDir('', SpriteFrame, bundle));
