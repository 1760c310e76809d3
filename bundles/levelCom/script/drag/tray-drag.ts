/**
 * A prop in a tray that scrolls sideways: a swipe along the tray is the tray's, a pull up or down takes the prop out.
 * So does a pull towards an end at which the tray already is, as from the first prop to the second.
 * Let go, it glides back into its slot; with `isTrigger` set by the end handler it is back at once.
 *
 *     <ScrollView content="props" horizontal vertical={false} takesTouches={false} />
 */
import { Handler, hasStrayed, isTap, register, stopTweens, type TouchEvent, tween } from '#engine';
import { FAR } from './drag-component.ts';
import { LiftedDrag } from './lifted-drag.ts';
import { showWay } from './show-way.ts';

const RETURN_SECONDS = 0.3;
const RETURN = 5102;
const GROW_SECONDS = 0.1;

export class NodeDragComNew1 extends LiftedDrag {
  /** How far up or down the finger has to go. */
  protected moveOffset = 30;

  /** Out of the tray, in the present touch. */
  protected isMove = false;

  /** The present touch has found it on its way back. */
  private isCaught = false;

  override reset(): void {
    // A start of the level may come while the prop still flies.
    stopTweens(this.node, RETURN);
    super.reset();
  }

  canStartMove({ touch }: TouchEvent): boolean {
    return Math.abs(touch.y - touch.startY) > this.moveOffset;
  }

  protected follows(event: TouchEvent): boolean {
    return this.isMove || this.canStartMove(event) || this.isLeftBehind(event);
  }

  /** The finger went on alone: the tray has hardly moved with it. */
  private isLeftBehind({ touch }: TouchEvent): boolean {
    const finger = touch.x - touch.startX;
    const slid = this.node.worldPosition().x - this.dragOffset.x - touch.startX;
    return Math.abs(finger - slid) > Math.max(this.moveOffset, Math.abs(slid));
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (!this.isAllowDrag()) return;
    this.isCaught = stopTweens(this.node, RETURN) > 0;
    this.grip(event);
    this.isMove = false;
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (!this.isAllowDrag() || !this.isMouseDown || !this.follows(event)) return;
    this.isMove = true;
    event.stop();
    this.syncTouchPos(event);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.isAllowDrag()) this.letGo(event);
  }

  protected letGo(event: TouchEvent): void {
    const wasOut = this.isMove;
    if (wasOut) event.stop();
    // It was the tray that moved: nobody has tapped this prop.
    if (!wasOut && hasStrayed(event.touch, FAR)) this.wasShutOut = true;
    this.isMouseDown = false;
    this.isMove = false;
    Handler.emitAll(this.dragEndEvents, this.node);
    // A finger that comes back to where it came down has not tapped.
    const isTapped = isTap(event) && !wasOut && !this.isTrigger && !this.isCaught;
    if (!isTapped || !this.node.isActive) return this.comeBack();
    this.land();
    showWay(this.node, this.dragParent);
  }

  protected comeBack(): void {
    if (this.isTrigger) return this.reset();
    this.node.moveTo(this.defaultParent!);
    tween(this.node)
      .tag(RETURN)
      .to(RETURN_SECONDS, { ...this.initPos })
      .call(() => this.land())
      .start();
  }

  protected land(): void {
    this.reset();
  }
}

export class NodeDragCom_21 extends NodeDragComNew1 {}
export class NodeDragCom_22 extends NodeDragComNew1 {}
export class NodeDragCom_24 extends NodeDragComNew1 {}
export class NodeDragCom_25 extends NodeDragComNew1 {}
export class NodeDragCom_29 extends NodeDragComNew1 {}
export class NodeDragCom_53_2 extends NodeDragComNew1 {}
export class NodeDragCom_91 extends NodeDragComNew1 {}

/** Lies in no tray and goes with the finger almost at once. */
export class NodeDrag_ylsj extends NodeDragComNew1 {
  protected override moveOffset = 3;
}

/** Stands still whenever the finger comes near the height at which it came down. */
export class NodeDragCom_23 extends NodeDragComNew1 {
  protected override follows(event: TouchEvent): boolean {
    return this.canStartMove(event);
  }
}

/** Can grow to double size while it is out of the tray. */
export class NodeDragCom_26 extends NodeDragComNew1 {
  isMoveBig = false;

  protected override syncTouchPos(event: TouchEvent): void {
    super.syncTouchPos(event);
    if (this.isMoveBig) tween(this.node).to(GROW_SECONDS, { scale: 2 }).start();
  }

  protected override comeBack(): void {
    this.shrink();
    super.comeBack();
  }

  protected override land(): void {
    this.shrink();
    super.land();
  }

  private shrink(): void {
    stopTweens(this.node);
    this.node.scale = 1;
  }

  /** A prop that its level has hidden stays hidden. */
  override reset(): void {
    const { active } = this.node;
    super.reset();
    this.node.active = active;
  }
}

register({
  NodeDragComNew1,
  NodeDragCom_21,
  NodeDragCom_22,
  NodeDragCom_23,
  NodeDragCom_24,
  NodeDragCom_25,
  NodeDragCom_26,
  NodeDragCom_29,
  NodeDragCom_53_2,
  NodeDragCom_91,
  NodeDrag_ylsj,
});
