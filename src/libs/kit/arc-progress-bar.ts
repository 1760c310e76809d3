/** A ring, or a part of one, that fills up. */
import { Graphics, register, stopTweens, type Tween, tween } from '#engine';
import { Component } from '#engine/component';
import { optionalRef } from '#engine/references';
import { properties } from '#engine/widgets/properties';
import type { Color } from '#engine/widgets/text/style';
import { fadeIn, fadeOut } from './fading.ts';

export class ArcProgressBar extends Component {
  /** The node's own when left out. */
  graphics = optionalRef(Graphics);

  declare radius: number;
  declare clockwise: boolean;
  /** 0 begins at the top, 90 at the left. */
  declare startAngle: number;
  /** Of the whole arc, in degrees. */
  declare range: number;
  declare lineWidth: number;
  declare lineCap: Graphics['lineCap'];
  /** From 0 to 1. */
  declare progress: number;
  declare backgroundColor: Color;
  declare progressColor: Color;

  private curTween: Tween | null = null;
  private curTweenRes: (() => void) | null = null;

  override onFilled(): void {
    this.graphics ??= this.node.getComponent(Graphics);
    this.updateProperties();
  }

  onChange(property: string): void {
    if (property === 'progress') this.updateProgress(this.progress);
    else this.updateProperties();
  }

  updateProperties(): void {
    const { graphics, lineWidth, lineCap } = this;
    if (graphics) Object.assign(graphics, { lineWidth, lineCap });
    this.updateProgress(this.progress);
  }

  updateProgress(progress: number): void {
    // Nothing of nothing, which is no number, is none.
    const share = Math.min(1, Math.max(0, progress || 0));
    if (share !== progress) {
      // Comes back here with what it may be.
      this.progress = share;
      return;
    }
    this.graphics?.clear();
    this.drawArc(this.range, this.backgroundColor);
    this.drawArc(this.range * share, this.progressColor);
  }

  private drawArc(range: number, color: Color): void {
    const { graphics, radius, clockwise } = this;
    if (!graphics || !range) return;
    const start = this.startAngle + 90;
    graphics.strokeColor = color;
    graphics.arc(0, 0, radius, start, start + (clockwise ? -range : range), clockwise).stroke();
  }

  /** Settles when it is there, or when something else has been asked for. */
  to(seconds: number, progress: number): Promise<void> {
    this.stop();
    return new Promise(resolve => {
      this.curTweenRes = resolve;
      this.curTween = tween<ArcProgressBar>(this, this.node)
        .to(seconds, { progress })
        .call(() => this.stop())
        .start() as Tween;
    });
  }

  stop(): void {
    const { curTween, curTweenRes } = this;
    this.curTween = null;
    this.curTweenRes = null;
    if (curTween) stopTweens(this);
    curTweenRes?.();
  }

  show(): Promise<void> {
    return fadeIn(this.graphics!.node);
  }

  hide(): Promise<void> {
    return fadeOut(this.graphics!.node);
  }

  override onDestroy(): void {
    this.stop();
  }
}
properties(ArcProgressBar, {
  radius: 100,
  clockwise: true,
  startAngle: 90,
  range: 180,
  lineWidth: 20,
  lineCap: 'round',
  progress: 0.4,
  backgroundColor: 0xffffff,
  progressColor: 0x3265f6,
});
register({ ArcProgressBar });
