/** The bases of all components that answer to a finger on their node. */
import { Component, type TouchEvent } from '#engine';

export abstract class TouchListener extends Component {
  protected listen(): void {
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) this.node.on(type, this.hear, this);
  }

  private hear(event: TouchEvent): void {
    if (!this.isMeant(event)) return;
    if (event.type === 'touchstart') this.myToucheStart?.(event);
    else if (event.type === 'touchmove') this.myTouchMove?.(event);
    else if (event.isShutOut) this.shutOut(event);
    // A cancelled touch ends like any other.
    else this.myTouchEnd(event);
  }

  /** Whether the finger is any business of this component. */
  protected isMeant(_event: TouchEvent): boolean {
    return true;
  }

  protected stopListening(): void {
    this.node.events.targetOff(this);
  }

  override onDestroy(): void {
    this.stopListening();
  }

  protected myToucheStart?(event: TouchEvent): void;
  protected myTouchMove?(event: TouchEvent): void;
  protected abstract myTouchEnd(event: TouchEvent): void;

  /**
   * The touch was taken away, mostly since the level has closed its input: what was held goes back, and nothing that the
   * finger was about to do may count.
   */
  protected shutOut(event: TouchEvent): void {
    this.myTouchEnd(event);
  }
}

/** Tells whether the player may do this now. */
export type Gate = () => boolean;

/** What `init` takes. Without a cell a gate would be open: nobody can forget it. */
export type Gated = [] | [gate: Gate | null, cell: unknown];

/**
 * Waits for its level: that calls `init` once, and `reset` whenever it starts.
 *
 * What the component has to tell, it tells on the spot to the methods that the prefab wires to its outputs, so that
 * these can still change what follows.
 */
export abstract class TouchComponent extends TouchListener {
  protected isAllowDragFunc: Gate | null = null;
  protected cell: unknown = null;

  /**
   * Begins to listen. The gate is asked at every single event, with `cell` as its `this`; without a cell it is open.
   * Called again, it notes the node's resting state anew.
   */
  init(...[isAllowDragFunc = null, cell = null]: Gated): void {
    this.isAllowDragFunc = isAllowDragFunc;
    this.cell = cell;
    this.listen();
  }

  isAllowDrag(): boolean {
    const { isAllowDragFunc, cell } = this;
    return !isAllowDragFunc || !cell || isAllowDragFunc.call(cell);
  }
}
