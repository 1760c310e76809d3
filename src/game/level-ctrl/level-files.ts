/** A level opens with its first scene. Its sounds and all that can follow come while it is played. */
import { G, G_Res } from '#core';
import { AudioClip, type EarlyRequest, Prefab, SpriteFrame, turn } from '#engine';

/** False when the level cannot be loaded. */
export async function loadLevelFiles(levelId: string): Promise<boolean> {
  return (await G_Res.loadBundle(levelId)) && !!(await G_Res.load(`prefab/${levelId}`, Prefab, levelId));
}

/** Everything of a level, in the order in which it is needed, while nobody waits for other files. */
export async function fetchLevel(bundles: string[], request: EarlyRequest): Promise<void> {
  for (const name of bundles) if (!(await G_Res.loadBundle(name, { isEarly: true }))) return;
  const own = bundles.flatMap(name => [
    G_Res.fetchDir(`prefab/${name}`, Prefab, name, request),
    G_Res.fetchDir('', AudioClip, name, request),
    G_Res.fetchDir('', SpriteFrame, name, request),
    G_Res.fetchDir('', Prefab, name, request),
  ]);
  await Promise.all(own);
}

/** What an open level still lacks: once it is here, the level is played to its result without a connection. */
export async function fetchRest(bundles: string[], isOpen: () => boolean): Promise<void> {
  const later = { turn: turn.later, isWanted: isOpen };
  await Promise.all([
    fetchLevel(bundles, { turn: turn.now, isWanted: isOpen }),
    G_Res.fetchDir('Audio', AudioClip, 'game', later),
    G_Res.fetchDir('Prefabs_panel', Prefab, 'game', later),
  ]);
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

/** Its screen stands already, and so does all that is seen first. */
export const isOpenAtOnce = ({ levelId, place }: Opened): boolean =>
  !place && !!G.viewMsg.getViewById('levelGame') && !!G_Res.getResByPath(`prefab/${levelId}`, Prefab, levelId);

const loadPictures = async (bundle: string): Promise<boolean> =>
  (await G_Res.loadBundle(bundle)) && !!(await G_Res.loadDir('', SpriteFrame, bundle));
