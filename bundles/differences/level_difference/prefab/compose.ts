/** Puts a picture together from the parts of its place. */
import { lookOf, type Shown, type State, scaleOf } from '#art/differences/shown';
import { Node, Sprite, type SpriteFrame } from '#engine';

/**
 * The names of the parts in alphabetical order tell what lies behind what: "07" is always there, "07/pot/1" while the pot
 * has its look 1.
 */
export function compose(picture: Node, parts: SpriteFrame[], state: State): void {
  for (const part of [...parts].sort((one, other) => (one.name < other.name ? -1 : 1))) {
    const [, piece, look] = part.name.split('/');
    const shown = state[piece ?? ''];
    if (piece !== undefined && lookOf(shown) !== Number(look)) continue;
    const node = picture.addChild(new Node('part'));
    node.setSize(picture.width, picture.height);
    node.addComponent(Sprite).frame = part;
    scale(node, part, shown);
  }
}

/** Where it stands, not around the middle of the picture. */
function scale(node: Node, { info, width, height }: SpriteFrame, shown?: Shown): void {
  const { left = 0, top = 0, w, h, rotated, pixels } = info;
  const [wide, high] = rotated ? [h, w] : [w, h];
  const foot = { x: left + wide / pixels / 2 - width / 2, y: height / 2 - top - high / pixels };
  [node.scaleX, node.scaleY] = scaleOf(shown);
  node.setPosition((1 - node.scaleX) * foot.x, (1 - node.scaleY) * foot.y);
}
