import type { Component, TouchEvent } from '#engine';
import { OneFinger } from '#game';

/** A piece that a finger presses, drags and lets go. */
export interface Held extends Component {
  press?(event: TouchEvent): void;
  drag?(event: TouchEvent): void;
  letGo(event: TouchEvent): void;
}

/** One finger at a time: others that come down on the piece meanwhile have to wait. */
export function letFingerHold(piece: Held): void {
  const holder = new OneFinger();
  const hear = (event: TouchEvent) => {
    if (!holder.isFrom(event)) return;
    if (event.type === 'touchstart') piece.press?.(event);
    else if (event.type === 'touchmove') piece.drag?.(event);
    else piece.letGo(event);
  };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) piece.node.on(type, hear, piece);
}
