/** The time that a level gives. It runs from the start of the level until the end, a pause, or 0. */
export class Countdown {
  /** Seconds left, with their fraction. */
  left = 0;

  private total = 0;
  private shownSeconds = 0;
  private isStarted = false;
  private isHeld = false;

  /** For a new level; without seconds there is no countdown. */
  reset(seconds: number): void {
    this.left = this.total = this.shownSeconds = seconds;
    this.isStarted = false;
    this.isHeld = false;
  }

  /** The level has one. */
  get exists(): boolean {
    return this.total > 0;
  }

  /** Whole seconds left, as the player sees them. */
  get seconds(): number {
    return this.shownSeconds;
  }

  /** What is left, from 1 to 0; 0 without a countdown. */
  get share(): number {
    return this.total && this.left / this.total;
  }

  get isPaused(): boolean {
    return !this.isStarted || this.isHeld;
  }

  /** False when it has started already. */
  start(): boolean {
    if (this.isStarted) return false;
    this.isStarted = true;
    return true;
  }

  hold(): void {
    this.isHeld = true;
  }
  release(): void {
    this.isHeld = false;
  }

  /** True when another second has begun. */
  pass(seconds: number): boolean {
    this.left -= seconds;
    return this.count();
  }

  private count(): boolean {
    const before = this.shownSeconds;
    this.shownSeconds = Math.ceil(this.left);
    return before !== this.shownSeconds;
  }

  add(seconds: number): void {
    this.left += seconds;
    this.total = Math.max(this.total, this.left);
  }

  /** Takes at most what is left, and tells how much it took in whole seconds. */
  take(seconds: number): number {
    const taken = Math.min(seconds, this.shownSeconds);
    if (taken <= 0) return 0;
    this.left = Math.max(0, this.left - taken);
    this.count();
    return taken;
  }
}
