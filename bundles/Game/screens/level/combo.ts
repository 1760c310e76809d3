/** Finds that follow one another quickly are counted aloud. */
import { G } from '#core';
import { type Animation, type Label, stopTweens, tween } from '#engine';

const WINDOW_MS = 1500;
/** From the fifth on the player has a little longer. */
const LONG_WINDOW_MS = 2000;
const LONG_FROM = 5;
const FADE_SECONDS = { short: 1.5, long: 2 };
const LONG_FADE_FROM = 4;

export class Combo {
  private count = 0;
  private lastHit = 0;

  /** Its node carries the clips "twice_in" and "twice_lab". */
  constructor(
    private readonly display: Animation,
    private readonly number: Label,
  ) {}

  reset(): void {
    this.count = this.lastHit = 0;
    stopTweens(this.display.node);
    this.display.node.active = false;
  }

  hit(): void {
    const now = G.time.getTime();
    const gap = now - this.lastHit;
    this.lastHit = now;
    this.count += 1;
    if (gap > (this.count >= LONG_FROM ? LONG_WINDOW_MS : WINDOW_MS)) this.count = 1;
    if (this.count >= 2) this.show();
  }

  private show(): void {
    const { display, count } = this;
    const { node } = display;
    const clip = node.active ? 'twice_lab' : 'twice_in';
    void G.audio.playEffect('twice', 'game');
    this.number.text = String(count);
    stopTweens(node);
    node.active = true;
    node.opacity = 255;
    display.play(clip);
    tween(node)
      .delay(display.clips[clip]!.seconds)
      .to(count >= LONG_FADE_FROM ? FADE_SECONDS.long : FADE_SECONDS.short, { opacity: 1 })
      .set({ active: false })
      .start();
  }
}
