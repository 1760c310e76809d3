import type { Node } from '#engine';

/** What stands on the mat. */
export class ShoesMgr {
  /** Not while a pair is about to leave. */
  canGameDrag = true;
  leftShoes: Node | null = null;
  rightShoes: Node | null = null;
  /** Pairs that have left. */
  dismissCount = 0;

  resetGame(): void {
    Object.assign(this, new ShoesMgr());
  }
}
