import { Label, type Node, Sprite } from '#engine';

/** Takes the colour out of every picture from the node down; writing and masks keep theirs. */
export const spriteGray = (node: Node): void => setGrey(node, true);

export const spriteGrayRecover = (node: Node): void => setGrey(node, false);

function setGrey(node: Node, grey: boolean): void {
  for (const sprite of node.getComponentsInChildren(Sprite)) {
    const keepsColour = sprite.node.getComponent(Label) || sprite.node.getComponent('Mask');
    if (!keepsColour) sprite.grey = grey;
  }
}
