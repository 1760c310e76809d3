/** A scroll view whose content comes to rest page by page. Each child of the content is a page as large as the view. */
import type { Point } from '../geometry.ts';
import { Handler } from '../handler.ts';
import { handlers } from '../references.ts';
import { register } from '../registry.ts';
import type { TouchEvent } from '../touch.ts';
import { isTweening } from '../tween.ts';
import { ScrollView } from './scroll-view.ts';

const TURN_SECONDS = 0.3;

export class PageView extends ScrollView {
  /** Pages lie side by side, or one below the other. */
  override horizontal = true;

  /** Called with the component when a swipe has ended; the node emits "pageEnd" too. */
  turns = handlers();

  protected paged = true;
  private page = 0;
  private swiped = false;

  override onFilled(): void {
    this.vertical = !this.horizontal;
    this.arrangePages();
    super.onFilled();
    this.content.on('children', this.arrangePages, this);
  }

  /** From 0. */
  get currentPage(): number {
    return this.nearest(this.page);
  }

  get pageCount(): number {
    return this.content.children.length;
  }

  /** From one page to the next. */
  protected get pitch(): number {
    return this.horizontal ? this.node.width : this.node.height;
  }

  protected arrangePages(): void {
    const { width, height } = this.node;
    const { content, horizontal, pageCount } = this;
    content.setSize(horizontal ? width * pageCount : width, horizontal ? height : height * pageCount);
    const box = content.localBox();
    for (const [index, page] of content.children.entries()) {
      if (horizontal) page.x = box.x + (index + page.anchorX) * width;
      else page.y = box.top - (index + 1 - page.anchorY) * height;
    }
  }

  protected override resized(): void {
    this.arrangePages();
    super.resized();
  }

  /** Beyond the first or last page it stops there. */
  scrollToPage(page: number, seconds = TURN_SECONDS): void {
    this.page = this.nearest(page);
    this.scrollToOffset(this.offsetOf(this.page), seconds);
  }

  private nearest(page: number): number {
    return Math.max(0, Math.min(this.pageCount - 1, page));
  }

  private offsetOf(page: number): Point {
    return this.clamp(this.horizontal ? { x: page * this.pitch, y: 0 } : { x: 0, y: page * this.pitch });
  }

  /** A throw goes to a neighbouring page, however strong it is. */
  protected override restingPlace(thrown: Point): Point {
    if (!this.paged) return this.clamp(thrown);
    const { x, y } = thrown;
    const reached = Math.round((this.horizontal ? x : y) / this.pitch);
    this.page = this.nearest(Math.min(this.page + 1, Math.max(this.page - 1, reached)));
    this.swiped = true;
    return this.offsetOf(this.page);
  }

  protected override rest(): void {
    super.rest();
    if (!this.swiped) return;
    this.swiped = false;
    this.tellTurn();
  }

  protected tellTurn(): void {
    Handler.emitAll(this.turns, this);
    this.node.emit('pageEnd', this);
  }

  protected override turn(event: TouchEvent): void {
    if (!this.paged) return super.turn(event);
    event.stop();
    if (isTweening(this)) return;
    this.swiped = true;
    this.scrollToPage(this.page - event.wheel);
  }
}
register({ PageView });
