import { clock } from '#engine/clock';

/** Milliseconds for the next file to arrive. */
const PATIENCE = 8000;

/** A player before the progress bar: he waits as long as something arrives, and for one end alone. */
export class Wait {
  isOver = false;
  private timer = 0;

  constructor(private readonly giveUp: () => void) {
    this.extend();
  }

  extend(): void {
    clock.clear(this.timer);
    this.timer = clock.setTimeout(() => this.end(this.giveUp), PATIENCE);
  }

  end(then: () => void): void {
    clock.clear(this.timer);
    if (this.isOver) return;
    this.isOver = true;
    then();
  }
}
