/**
 * Keeps the text legible and clear of the board: on tall phones the scroll is larger and hangs under the back button, on
 * others it hangs beside it.
 */
import { Component, ref, register, view, Widget } from '#engine';

/** Under the back button, and under the scroll. */
const HEADER = 126;
const GAP = 8;
const BESIDE = 12;
/** What the back button takes on the left. */
const MARGIN = 112;
/** Wider than that it would touch the edges. */
const LARGEST = 1.16;
/** What the heap of tiles needs, and what stands below it. */
export const BOARD = 744;
export const BELOW = 250;

export class ScrollPlace extends Component {
  scroll = ref(Widget);
  board = ref(Widget);
  /** What is still to be made. */
  counter = ref(Widget);

  override onEnable(): void {
    this.node.on('size', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.node.off('size', this.fit, this);
  }

  private fit(): void {
    const { scroll, board } = this;
    const { top, bottom } = view.safeArea;
    const room = this.node.height - top - bottom - BELOW - BOARD - HEADER - GAP;
    const scale = Math.min(LARGEST, room / scroll.node.height);
    const isLarge = scale > 1;
    scroll.node.scale = isLarge ? scale : 1;
    scroll.top = isLarge ? HEADER : BESIDE;
    scroll.centerX = isLarge ? 0 : Math.max(0, MARGIN + (scroll.node.width - this.node.width) / 2);
    board.top = scroll.top + scroll.node.height * scroll.node.scale + GAP;
    Object.assign(this.counter, isLarge ? { left: (this.node.width - 100) / 2, top: 12 } : { left: 6, top: 124 });
    for (const widget of [scroll, board, this.counter]) widget.align();
  }
}
register({ ScrollPlace });
