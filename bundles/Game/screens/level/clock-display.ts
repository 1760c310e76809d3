/** The clock above the level: red in the last half minute. */
import type { Label, Node, Sprite } from '#engine';
import type { Countdown } from './countdown.ts';

const RED_SECONDS = 30;

export interface ClockNodes {
  node_time: Node;
  lab_time: Label;
  img_time_a_1: Sprite;
  node_time_red: Node;
  lab_time_red: Label;
  img_time_b_1: Sprite;
}

export class ClockDisplay {
  constructor(
    private readonly nodes: ClockNodes,
    private readonly countdown: Countdown,
  ) {}

  hide(): void {
    this.nodes.node_time.active = false;
    this.nodes.node_time_red.active = false;
  }

  /** At the start of a level. One of half a minute or less shows its red clock with the first second that has passed. */
  open(): void {
    this.showSeconds();
    this.showShare();
    this.nodes.node_time_red.active = false;
  }

  showSeconds(): void {
    const { seconds } = this.countdown;
    const { node_time, lab_time, node_time_red, lab_time_red } = this.nodes;
    node_time.active = seconds > RED_SECONDS;
    node_time_red.active = seconds <= RED_SECONDS;
    lab_time.text = lab_time_red.text = String(Math.max(0, seconds));
  }

  showShare(): void {
    this.nodes.img_time_a_1.fillRange = this.nodes.img_time_b_1.fillRange = this.countdown.share;
  }
}
