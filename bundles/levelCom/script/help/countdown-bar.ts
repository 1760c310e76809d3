/** Time for one task, beside the clock of the level: a bar that runs out or fills up, and a marker that moves with its end. */
import { Component, Node, ProgressBar, ref, register } from '#engine';
import { levelScreen } from '#game';
import { GameLogic } from '#services';

export class CountdownBar extends Component {
  bar = ref(ProgressBar);
  marker = ref(Node);
  /** The marker moves so far. */
  way = 0;

  /** It shows the time that has passed instead of the time left. */
  fills = false;

  /** It runs on while a scene plays or the player has paused, but not under an interstitial. */
  neverWaits = false;

  /** With each second that has passed, for a tick near the end. */
  onSecond: (left: number) => void = () => {};

  left = 0;
  private all = 0;
  /** Of what was said as it was shown: until then it stands still. */
  private toHear = 0;
  private timeUp: (() => void) | null = null;

  /** Shows itself, full; `timeUp` is called once, unless it is stopped before. */
  run(seconds: number, timeUp: () => void): void {
    this.left = this.all = seconds;
    this.toHear = levelScreen().level?.secondsToHear ?? 0;
    this.timeUp = timeUp;
    this.node.active = true;
    this.show();
  }

  /** In time: it stays as it is, until it is hidden. */
  stop(): void {
    this.timeUp = null;
  }

  override update(seconds: number): void {
    if (!this.timeUp || GameLogic.isInterrupted || (!this.neverWaits && this.isHeldUp)) return;
    this.toHear -= seconds;
    if (this.toHear > 0 && !this.neverWaits) return;
    const before = Math.ceil(this.left);
    this.left = Math.max(0, this.left - seconds);
    this.show();
    const now = Math.ceil(this.left);
    if (now !== before) this.onSecond(now);
    if (this.left > 0) return;
    const { timeUp } = this;
    this.timeUp = null;
    timeUp();
  }

  private get isHeldUp(): boolean {
    const screen = levelScreen();
    return screen.isTimePaused() || !!screen.level?.isInputClosed;
  }

  private show(): void {
    const left = this.left / this.all;
    const share = this.fills ? 1 - left : left;
    this.bar.progress = share;
    this.marker.x = this.way * (share - 0.5);
  }
}
register({ CountdownBar });
