/** Rolls the number on its node's label to another one. */
import { Component, Label, register } from '#engine';

export class NumScrollEffect extends Component {
  private lbl!: Label;
  private targetNum = 0;
  private currNum = 0;
  private isPlayAnim = false;
  /** For each second. */
  private addStep = 0;

  /** Before all else. */
  init(): void {
    this.lbl = this.getComponent(Label)!;
  }

  reset(): void {
    this.playAnim(0, 0);
  }

  /** At once without a time. */
  playAnim(target: number, seconds: number): void {
    this.targetNum = target;
    this.isPlayAnim = seconds > 0;
    if (this.isPlayAnim) {
      this.addStep = (target - this.currNum) / seconds;
    } else {
      this.currNum = target;
      this.lbl.text = String(target);
    }
  }

  override update(seconds: number): void {
    if (!this.isPlayAnim) return;
    const next = this.currNum + this.addStep * seconds;
    this.currNum = this.addStep > 0 ? Math.min(next, this.targetNum) : Math.max(next, this.targetNum);
    this.lbl.text = String(Math.ceil(this.currNum));
    this.isPlayAnim = this.currNum !== this.targetNum;
  }
}

export class NumScrollEffect_45 extends NumScrollEffect {}
export class NumScrollEffect_53 extends NumScrollEffect {}

register({ NumScrollEffect, NumScrollEffect_45, NumScrollEffect_53 });
