/** Puts a picture together from the parts of its place. */
import { drawnLook } from '#art/differences/turned';
import { Node, Sprite, type SpriteFrame } from '#engine';

/**
 * The names of the parts in alphabetical order tell what lies behind what: "07" is always there, "07/pot/1" while the pot
 * has its look 1. `looks` tells which it has; those left out have their usual one, 0.
 */
export function compose(picture: Node, parts: SpriteFrame[], looks: Record<string, number>): void {
  for (const part of [...parts].sort((one, other) => (one.name < other.name ? -1 : 1))) {
    const [, piece, look] = part.name.split('/');
    const shown = looks[piece ?? ''] ?? 0;
    if (piece !== undefined && drawnLook(shown) !== Number(look)) continue;
    const node = picture.addChild(new Node('part'));
    node.setSize(picture.width, picture.height);
    node.addComponent(Sprite).frame = part;
    if (shown < 0) turn(node, part);
  }
}

/** Where it is, not across the picture. */
function turn(node: Node, { info, width }: SpriteFrame): void {
  const { left = 0, w, h, rotated, pixels } = info;
  const middle = left + (rotated ? h : w) / pixels / 2;
  node.scaleX = -1;
  node.x = 2 * middle - width;
}
