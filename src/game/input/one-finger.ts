/** Tells the finger that holds a thing from others that come down on it meanwhile: those may not tear it away. */
import type { Touch, TouchEvent } from '#engine';

export class OneFinger {
  private finger: Touch | null = null;
  private readonly others = new WeakSet<Touch>();

  /** To be asked at every event of the node. */
  isFrom({ type, touch, touches }: TouchEvent): boolean {
    if (type === 'touchstart') {
      const isHeld = this.finger !== touch && !!this.finger && touches.includes(this.finger);
      // One that was ignored may begin again once the thing is free.
      if (isHeld) this.others.add(touch);
      else this.others.delete(touch);
    }
    if (this.others.has(touch)) return false;
    const isOver = type === 'touchend' || type === 'touchcancel';
    this.finger = isOver ? null : touch;
    return true;
  }
}
