/**
 * Pieces in a tray that belong into a picture: each on the outline that bears its name. The prefab is made of a
 * `<FillTray>` and `<Outline>`s; the level itself has nothing to add, unless a piece has conditions.
 */
import { Label, Node, ref, register, tween } from '#engine';
import { levelBase } from '#game';
import { NodeDragComNew } from '../drag/drag-and-return.ts';
import { nodeOf, placeIn, touch } from '../drops.ts';
import { winWithFinale } from '../finale.ts';

const SHOW_SECONDS = 0.3;

export class DragFillLevel extends levelBase {
  /** Its children are the outlines. */
  bgNode = ref(Node);
  /** Its children are the slots of the tray, each with its piece. */
  dragHandEndRoot = ref(Node);
  foundCount = ref(Label);

  node_fault_bg!: Node;

  /** Pieces placed so far. */
  addFindCount = 0;

  private get pieces(): NodeDragComNew[] {
    return this.dragHandEndRoot.children.map(slot => slot.children[0]!.getComponent(NodeDragComNew)!);
  }

  override init(): void {
    this.initMap(this.node_fault_bg);
    nodeOf(this.node, 'pieces').active = true;
    for (const piece of this.pieces) piece.init(() => true, this);
    for (const piece of this.pieces) piece.reset();
    this.showCount();
  }

  protected showCount(): void {
    this.foundCount.text = `已摆好 ${this.addFindCount}/${this.dragHandEndRoot.children.length}`;
  }

  /** A piece was let go. */
  dragPropEnd(piece: Node): void {
    const outline = this.bgNode.children.find(({ name, children }) => {
      return name === piece.name && touch(piece, children.find(child => child.name === 'size')!);
    });
    if (outline) this.place(piece, outline);
    else this.refuse(piece);
  }

  protected refuse(piece: Node): void {
    const place = placeIn(this.node_fault_bg.parent!, piece);
    if (!place) return;
    void this.playEffect('w_0');
    this.showMiss(place);
  }

  protected place(piece: Node, outline: Node): void {
    void this.playEffect('s_0');
    this.showHit(outline.worldPosition());
    this.dragHandEndRoot.child(piece.name)!.active = false;
    piece.active = false;
    this.setOpcity(outline);
    this.addFindCount++;
    this.showCount();
    if (this.addFindCount === this.dragHandEndRoot.children.length) winWithFinale(this, 1);
  }

  setOpcity(node: Node): void {
    tween(node).to(SHOW_SECONDS, { opacity: 255 }).start();
  }
}
register({ DragFillLevel });
