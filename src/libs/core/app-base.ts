import { director } from '#engine/director';
import { Node } from '#engine/node';
import { view } from '#engine/view';

/** Carries what stays on the screen when scenes change: popups at 1, the loading layer at 199, toasts at 999. */
export let rootNode: Node;

export class AppBase {
  static init(): void {
    rootNode = new Node('Root');
    rootNode.setSize(view.visibleWidth, view.visibleHeight);
    rootNode.setPosition(view.visibleWidth / 2, view.visibleHeight / 2);
    director.keep(rootNode);
  }
}
