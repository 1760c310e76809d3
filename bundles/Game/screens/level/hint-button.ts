/** The hint button with its badge, and the hand that points at it when the player has been idle for long. */
import type { ComView } from '#core';
import type { Label, Node } from '#engine';
import { SinglePress } from '#game';

export interface HintNodes {
  btn_ts: Node;
  /** The badge, with either a number or the sign of a video. */
  node_ts_small: Node;
  lab_ts_num: Label;
  node_tip_ico_video: Node;
  node_shou: Node;
}

/** Seconds until the hand comes: at the start, and after the last touch. */
const FIRST_WAIT = 5;
const WAIT = 8;

export class HintButton {
  /** Off and grey: there is nothing left to hint at. */
  isTipGray = false;

  private idleSeconds = FIRST_WAIT;
  readonly press = new SinglePress();

  constructor(
    private readonly nodes: HintNodes,
    private readonly screen: ComView,
  ) {}

  open(isOffered: boolean): void {
    this.nodes.btn_ts.active = isOffered;
    this.nodes.node_shou.active = false;
    this.idleSeconds = FIRST_WAIT;
  }

  /** `left` is how many hints are in stock: with none, the next one takes a video. */
  show(left: number, { spent = false, hasBadge = true } = {}): void {
    const { btn_ts, node_ts_small, lab_ts_num, node_tip_ico_video } = this.nodes;
    this.isTipGray = spent;
    this.screen.setNodeGray(btn_ts, !spent, !spent);
    node_ts_small.active = hasBadge;
    lab_ts_num.node.active = left > 0;
    node_tip_ico_video.active = left <= 0;
    lab_ts_num.text = String(left);
  }

  // ---- the hand

  /** Only while the countdown runs. Where there is nothing to hint at, it shows the last step. */
  pass(seconds: number, lastStep: Node | null): void {
    const { btn_ts, node_shou } = this.nodes;
    this.idleSeconds -= seconds;
    const goal = lastStep ?? (this.isTipGray || !btn_ts.active ? null : btn_ts);
    if (this.idleSeconds >= 0 || node_shou.active || !goal) return;
    node_shou.position = node_shou.parent!.toLocal(goal.worldPosition());
    node_shou.active = true;
  }

  hideHand(): void {
    this.nodes.node_shou.active = false;
  }

  touched(): void {
    this.hideHand();
    this.idleSeconds = WAIT;
  }
}
