/** The first steps in the first scene: all is dark but one thing, and then but the list of what is wanted. */
import { UIView, viewType } from '#core';
import { type Label, type Node, register, stopTweens, type TouchEvent, tween } from '#engine';
import type { GuideScreen } from './level-logic.ts';
import { GameMgr_Vomtra } from './manager.ts';

const WIDE = 1500;
const CLOSE_SECONDS = 0.5;

export class guide_view_vomtra extends UIView implements GuideScreen {
  override viewType = viewType.guide;

  /** Keeps all touches away. */
  node_black!: Node;
  /** The round hole, and the dark around it. */
  node_Mask_circle!: Node;
  node_circle_baack!: Node;
  node_shouZhi!: Node;
  lab_msg!: Label;
  node_Mask_Rect!: Node;
  node_rect_baack!: Node;
  node_arrow!: Node;

  /** What it points at; the window may change its size meanwhile. */
  private target: Node | null = null;

  override get coversGame(): boolean {
    return false;
  }

  override initOne(): void {
    this.showParts();
    this.node_circle_baack.on('touchstart', this.touchDark, this);
    this.node_black.on('touchend', this.touchBlack, this);
  }

  private showParts(...shown: Node[]): void {
    const parts = [
      this.node_black,
      this.node_Mask_circle,
      this.node_circle_baack,
      this.node_shouZhi,
      this.lab_msg.node,
      this.node_Mask_Rect,
      this.node_rect_baack,
      this.node_arrow,
    ];
    for (const part of parts) part.active = shown.includes(part);
  }

  // ---- one thing

  lockNode(node: Node, size: number, text: string, delay = 0): void {
    this.node_black.active = true;
    this.node_arrow.active = false;
    this.scheduleOnce(() => this.closeIn(node, size, text), delay);
  }

  private closeIn(node: Node, size: number, text: string): void {
    const { node_Mask_circle: hole, lab_msg: words } = this;
    this.showParts(this.node_black, hole, this.node_circle_baack, this.node_shouZhi, words.node);
    this.target = node;
    this.textHeight = size / 2 + 70;
    this.follow();
    words.text = text;
    hole.setSize(WIDE, WIDE);
    tween(hole)
      .to(CLOSE_SECONDS, { width: size, height: size })
      .call(() => {
        this.node_black.active = false;
      })
      .start();
  }

  private textHeight = 0;

  private follow(): void {
    const { node_Mask_circle: hole, target } = this;
    if (!target?.isValid) return;
    hole.position = this.node.toLocal(target.worldPosition());
    this.node_shouZhi.position = hole.position;
    this.lab_msg.node.setPosition(0, hole.y + this.textHeight);
  }

  override update(): void {
    if (this.node_shouZhi.active) this.follow();
  }

  /** Near the thing the dark goes, and the touch is the scene's. */
  checkThrough({ location }: TouchEvent): boolean {
    const { x, y } = this.node_Mask_circle.worldPosition();
    return Math.hypot(location.x - x, location.y - y) < this.node_Mask_circle.width;
  }

  private touchDark(event: TouchEvent): void {
    if (!this.checkThrough(event)) return event.stop();
    event.letThrough = true;
    this.node_Mask_circle.active = false;
  }

  // ---- a part of the screen

  lockNodeRect(node: Node, text: string): void {
    const { node_Mask_Rect: hole, node_arrow: arrow, lab_msg: words } = this;
    this.showParts(this.node_black, hole, this.node_rect_baack, words.node, arrow);
    const { width, height } = node.localBox();
    const { centerX: x, centerY: y } = node.worldBox();
    hole.position = this.node.toLocal({ x, y });
    hole.setSize(width, height);
    arrow.setPosition(hole.x, hole.y + height / 2 + 70);
    words.node.setPosition(0, arrow.y + 110);
    words.text = text;
    this.bob(arrow);
  }

  private bob(arrow: Node): void {
    const { y } = arrow;
    stopTweens(arrow);
    const swing = () =>
      tween(arrow)
        .to(0.5, { y: y - 15 }, { easing: 'sineInOut' })
        .to(0.5, { y: y + 15 }, { easing: 'sineInOut' })
        .call(swing)
        .start();
    swing();
  }

  private touchBlack(): void {
    if (this.node_arrow.active) this.hideGuide();
  }

  hideGuide(): void {
    // Also what was still to come.
    this.unscheduleAll();
    stopTweens(this.node_Mask_circle);
    stopTweens(this.node_arrow);
    this.showParts();
    GameMgr_Vomtra.getInstance().isGuide = false;
  }
}
register({ guide_view_vomtra });
