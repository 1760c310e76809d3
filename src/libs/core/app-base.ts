import { director } from '#engine/director';
import { Node } from '#engine/node';
import { Canvas } from '#engine/widgets/canvas';
import { Widget } from '#engine/widgets/widget';

/** Carries what stays on the screen when scenes change: popups at 1, the loading layer at 199, toasts at 999. */
export let rootNode: Node;

export class AppBase {
  static init(): void {
    rootNode = new Node('Root');
    // What lies over the game goes on while that is held.
    rootNode.ignoresPause = true;
    director.keep(rootNode);
    rootNode.addComponent(Canvas);
  }
}

/** A node that is as large as its parent at all times. */
export function addLayer(name: string, parent: Node, z: number): Node {
  const layer = parent.addChild(new Node(name), z);
  layer.addComponent(Widget, widget => Object.assign(widget, { left: 0, right: 0, top: 0, bottom: 0 }));
  return layer;
}
