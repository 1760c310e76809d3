/** The dark sheet behind a popup. */
import { type Node, Sprite, whiteFrame } from '#engine';

const BLACK = 0x000000;

export function addShade(node: Node): Sprite {
  const sprite = node.getComponent(Sprite) ?? node.addComponent(Sprite);
  if (!sprite.frame) {
    const { width, height } = node;
    sprite.frame = whiteFrame;
    node.setSize(width, height);
    node.color = BLACK;
  }
  return sprite;
}
