/** Turns a node, such as a clock's hand, as the finger goes around its centre. */
import { Handler, handlers, isTap, Node, ref, register, stopTweens, type TouchEvent, tween } from '#engine';
import { log } from '#engine/log';
import { radian_to_angle } from '../game-util/shapes.ts';
import { type Gated, TouchComponent } from '../touch-component.ts';

const FULL_TURN = 360;
/** Clockwise, and back. */
const SWING = { angle: -10, thereSeconds: 0.1, backSeconds: 0.35 };
const shorterWay = (turn: number): number => turn - FULL_TURN * Math.round(turn / FULL_TURN);

export class ToucheRotate extends TouchComponent {
  rotateNode = ref(Node);
  centerNode = ref(Node);

  /** The goal, in degrees from 0 up to 360. */
  minAngle = 0;
  maxAngle = FULL_TURN;

  /** With the node, after every touch that leaves the hand within the goal, moved or not. */
  callBackEvents = handlers();

  /** Degrees for each move of the finger, however far it went. */
  maxRotateSpeed = 1;
  /** The node turns as far as the finger went, and not by steps. */
  isHeld = false;

  private isMoveDown = false;
  /** Of the finger; at first the node's own, unless it is held. */
  private lastAngle = 0;
  private defaultAngle = 0;
  /** To which it swings back. */
  private restAngle = 0;

  override init(...gate: Gated): void {
    this.defaultAngle = this.rotateNode.angle;
    super.init(...gate);
  }

  reset(): void {
    this.rotateNode.angle = this.defaultAngle;
  }

  protected override myToucheStart(event: TouchEvent): void {
    event.stop();
    if (!this.isAllowDrag()) return;
    if (stopTweens(this.rotateNode)) this.rotateNode.angle = this.restAngle;
    this.isMoveDown = true;
    this.lastAngle = this.isHeld ? this.angleOf(event) : this.rotateNode.angle;
  }

  protected override myTouchMove(event: TouchEvent): void {
    event.stop();
    if (!this.isMoveDown) return;
    const angle = this.angleOf(event);
    const turn = angle - this.lastAngle;
    this.rotateNode.angle += this.isHeld ? shorterWay(turn) : Math.sign(turn) * this.maxRotateSpeed;
    this.lastAngle = angle;
  }

  /** A mere tap shows what can be turned. */
  private swing(): void {
    const { angle } = this.rotateNode;
    this.restAngle = angle;
    tween(this.rotateNode)
      .to(SWING.thereSeconds, { angle: angle + SWING.angle }, { easing: 'quadOut' })
      .to(SWING.backSeconds, { angle }, { easing: 'backOut' })
      .start();
  }

  /** Around the centre. */
  private angleOf({ location }: TouchEvent): number {
    const { x, y } = this.centerNode.toLocal(location);
    const polar = radian_to_angle(Math.atan2(y, x));
    return polar <= 0 ? polar + FULL_TURN : polar;
  }

  protected override shutOut(): void {
    this.isMoveDown = false;
  }

  protected myTouchEnd(event: TouchEvent): void {
    event.stop();
    const isTapped = this.isMoveDown && isTap(event);
    this.isMoveDown = false;
    const angle = ((this.rotateNode.angle % FULL_TURN) + FULL_TURN) % FULL_TURN;
    log('checkAngle', angle);
    if (angle >= this.minAngle && angle <= this.maxAngle) Handler.emitAll(this.callBackEvents, this.node);
    if (isTapped) this.swing();
  }
}
register({ ToucheRotate });
