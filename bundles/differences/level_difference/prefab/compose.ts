/** Puts a picture together from the parts of its place. */
import type { State } from '#art/differences/state';
import { Node, Sprite, type SpriteFrame } from '#engine';

/**
 * The names of the parts in alphabetical order tell what lies behind what: "07" is always there, "07/pot/1" while the pot
 * has its look 1.
 */
export function compose(picture: Node, parts: SpriteFrame[], state: State): void {
  for (const part of [...parts].sort((one, other) => (one.name < other.name ? -1 : 1))) {
    const [, piece, look] = part.name.split('/');
    if (piece !== undefined && (state[piece] ?? 0) !== Number(look)) continue;
    const node = picture.addChild(new Node('part'));
    node.setSize(picture.width, picture.height);
    node.addComponent(Sprite).frame = part;
  }
}
