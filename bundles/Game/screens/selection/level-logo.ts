import { G } from '#core';
import { type Sprite, SpriteFrame } from '#engine';

/** What each sprite is to show, since a slower picture may arrive after the one that took its place. */
const asked = new WeakMap<Sprite, string>();

const pathOf = (levelId: string) => `levelLogo/${levelId}`;

export function preloadLogo(levelId: string): void {
  G.res.preload(pathOf(levelId), SpriteFrame, 'levelCom');
}

/** The level's picture; nothing while it loads. */
export async function showLogo(sprite: Sprite, levelId: string): Promise<void> {
  const path = pathOf(levelId);
  asked.set(sprite, path);
  sprite.frame = G.res.getResByPath(path, SpriteFrame, 'levelCom');
  const logo = await G.res.load(path, SpriteFrame, 'levelCom');
  if (asked.get(sprite) === path) sprite.frame = logo;
}
