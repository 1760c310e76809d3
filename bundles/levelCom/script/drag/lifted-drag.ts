/** The base of drags that lift their prop above the scene and bring it back when the level has no use for the drop. */
import { handlers, Node, ref, type TouchEvent } from '#engine';
import { DragComponent, isUnder } from './drag-component.ts';

export abstract class LiftedDrag extends DragComponent {
  /** The layer on which the prop follows the finger. */
  dragParent = ref(Node);

  /** At every release with the node, after a mere tap too. */
  dragEndEvents = handlers();

  /** For the level to set from `dragEndEvents`. */
  isTrigger = false;

  /** Its place among its siblings: what comes back does not cover who stood before it. */
  private layer = 0;

  override reset(): void {
    this.putUnder(this.defaultParent!);
    super.reset();
    this.isTrigger = false;
  }

  protected putUnder(parent: Node): void {
    const { node } = this;
    if (isUnder(node, parent)) return;
    const isLifted = parent === this.dragParent;
    if (isLifted) this.layer = node.siblingIndex;
    node.setParent(parent);
    if (!isLifted) node.siblingIndex = this.layer;
  }

  protected override syncTouchPos(event: TouchEvent): void {
    this.putUnder(this.dragParent);
    super.syncTouchPos(event);
  }
}
