/** Copies of one node that come and go all the time. */
import { cloneNode, type Node, type Point } from '#engine';

export class NodePool {
  private readonly idle: Node[] = [];

  constructor(private readonly template: Node) {
    template.active = false;
  }

  take(parent: Node, place: Point): Node {
    const node = this.idle.pop() ?? cloneNode(this.template);
    node.position = place;
    node.active = true;
    parent.addChild(node);
    return node;
  }

  giveBack(node: Node): void {
    node.removeFromParent();
    this.idle.push(node);
  }
}
