/** Hands touches that its children have taken on to its own node, a frame later: an outer list moves with an inner one. */
import { register, TouchEvent } from '#engine';
import { Component } from '#engine/component';
import { dispatch } from '#engine/touch';

const touchEvents = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

export class ViewGroupNesting extends Component {
  private events: TouchEvent[] = [];
  private readonly sentAgain = new WeakSet<TouchEvent>();

  override onLoad(): void {
    for (const name of touchEvents) this.node.captureEvents.on(name, this.queue, this);
  }

  private queue(event: TouchEvent): void {
    if (this.sentAgain.has(event) || event.target === this.node) return;
    const again = new TouchEvent(event.type, { ...event.touch }, event.touches);
    this.sentAgain.add(again);
    this.events.push(again);
  }

  override update(): void {
    for (const event of this.events.splice(0)) dispatch(event, this.node);
  }
}
register({ ViewGroupNesting });
