/**
 * A long row or column of which only the items in sight exist: copies of `template`, each filled by `renders` with
 * (item node, index). When `paged`, it comes to rest item by item.
 */
import { Handler } from '../handler.ts';
import { Node } from '../node.ts';
import { cloneNode } from '../prefab.ts';
import { handlers, ref } from '../references.ts';
import { register } from '../registry.ts';
import { PageView } from './page-view.ts';

export class List extends PageView {
  template = ref(Node);
  renders = handlers();
  spacing = 0;
  override paged = false;

  private count = 0;
  private readonly items = new Map<number, Node>();
  private readonly spare: Node[] = [];

  override onFilled(): void {
    this.template.active = false;
    super.onFilled();
    this.node.on('scroll', this.showItems, this);
  }

  /** Setting it draws all items in sight anew. */
  get numItems(): number {
    return this.count;
  }
  set numItems(count: number) {
    this.count = count;
    this.updateAll();
  }

  /** From 0. */
  get curPageNum(): number {
    return this.currentPage;
  }

  /** A page that does not exist changes nothing. */
  skipPage(page: number, seconds = 0): void {
    if (page < 0 || page >= this.count) return;
    const turned = page !== this.currentPage;
    this.scrollToPage(page, seconds);
    if (turned) this.tellTurn();
  }

  updateAll(): void {
    const before = [...this.items.keys()];
    this.arrangePages();
    this.showItems();
    // What came into sight just now has been drawn already.
    for (const index of before) if (this.items.has(index)) this.render(this.items.get(index)!, index);
  }

  override get pageCount(): number {
    return this.count;
  }

  protected override get pitch(): number {
    return this.spacing + (this.horizontal ? this.template.width : this.template.height);
  }

  protected override arrangePages(): void {
    const length = Math.max(0, this.count * this.pitch - this.spacing);
    this.content.setSize(this.horizontal ? length : this.content.width, this.horizontal ? this.content.height : length);
    for (const [index, item] of this.items) this.place(item, index);
  }

  protected override resized(): void {
    super.resized();
    this.showItems();
  }

  private place(item: Node, index: number): void {
    const box = this.content.localBox();
    if (this.horizontal) item.x = box.x + index * this.pitch + item.anchorX * item.width;
    else item.y = box.top - index * this.pitch - (1 - item.anchorY) * item.height;
  }

  private showItems(): void {
    const [first, last] = this.inSight();
    for (const [index, item] of this.items) {
      if (index >= first && index <= last) continue;
      this.items.delete(index);
      item.active = false;
      this.spare.push(item);
    }
    for (let index = first; index <= last; index++) if (!this.items.has(index)) this.addItem(index);
  }

  private inSight(): [first: number, last: number] {
    const from = this.horizontal ? this.offset.x : this.offset.y;
    const length = this.horizontal ? this.node.width : this.node.height;
    const first = Math.floor((from + this.spacing) / this.pitch);
    return [Math.max(0, first), Math.min(this.count, Math.ceil((from + length) / this.pitch)) - 1];
  }

  private addItem(index: number): void {
    const item = this.spare.pop() ?? cloneNode(this.template);
    this.items.set(index, item);
    item.setParent(this.content);
    item.active = true;
    this.place(item, index);
    this.render(item, index);
  }

  private render(item: Node, index: number): void {
    Handler.emitAll(this.renders, item, index);
  }
}
register({ List });
