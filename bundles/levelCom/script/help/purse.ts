/** What somebody has left to spend. It can melt away by itself, and every price is seen to leave it. */
import { Component, Node, ref, register } from '#engine';
import { isTimeHeld } from '#game';
import { NumScrollEffect } from '../small/num-scroll-effect.ts';
import { showGain } from './gain.ts';

const ROLL_SECONDS = 0.5;

export class Purse extends Component {
  counter = ref(NumScrollEffect);
  /** The model of what rises with each change, from where it stands in the scene. */
  gain = ref(Node);

  amount = 0;
  private meltsEachSecond = 0;

  open(amount: number, meltsEachSecond = 0): void {
    this.meltsEachSecond = meltsEachSecond;
    this.counter.init();
    this.set(amount, 0);
    this.unschedule(this.melt);
    if (meltsEachSecond) this.schedule(this.melt, 1);
  }

  /** From now on nothing melts away. */
  keep(): void {
    this.unschedule(this.melt);
  }

  /** False when that was more than there is, or all of it: what was paid for does not happen then. */
  pay(price: number): boolean {
    this.change(-price);
    return this.amount > 0;
  }

  earn(amount: number, seconds = ROLL_SECONDS): void {
    this.change(amount, seconds);
  }

  private change(by: number, seconds = ROLL_SECONDS): void {
    this.set(this.amount + by, seconds);
    showGain(this.gain, by);
  }

  private set(amount: number, seconds: number): void {
    this.amount = amount;
    this.counter.playAnim(amount, seconds);
  }

  /** To nothing, but not into debts. */
  private melt(): void {
    if (isTimeHeld()) return;
    this.set(Math.max(0, this.amount - this.meltsEachSecond), 0);
    if (!this.amount) this.keep();
  }
}
register({ Purse });
