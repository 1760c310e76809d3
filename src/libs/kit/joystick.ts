/** A stick on the screen that tells the framework's bus where it is pushed. */
import { Node, type Point, register, type TouchEvent } from '#engine';
import { ref } from '#engine/references';
import { ComponentBase } from '../core/component-base.ts';
import { EventManager } from '../core/event-manager.ts';

export const JoystickEvent = { RUN: 'JOYSTICK_RUN', STOP: 'JOYSTICK_STOP' } as const;
/** It stays in its place, jumps under the finger, or is never seen. */
export const JoystickType = { FIXED: 0, FOLLOW: 1, HIDDEN: 2 } as const;
export type JoystickType = (typeof JoystickType)[keyof typeof JoystickType];
/** The knob is inside the rim, or held at it. */
export const JoystickStatus = { NORMAL: 0, FAST: 1 } as const;
export const JoystickDirectionType = { FOUR: 4, EIGHT: 8, ALL: 0 } as const;

const NO_TOUCH = -1;

export class Joystick extends ComponentBase {
  dot = ref(Node);
  /** Only seen while it is touched. */
  hidden = true;

  private _joystickType: JoystickType = JoystickType.FIXED;
  private _touchId = NO_TOUCH;
  private _oldPosition: Point = { x: 0, y: 0 };
  private _radius = 0;
  /** Bears the listeners, also when the stick has left it. */
  private touched: Node | null = null;

  get joystickType(): JoystickType {
    return this._joystickType;
  }
  set joystickType(type: JoystickType) {
    this._joystickType = type;
    if (type === JoystickType.HIDDEN && this.isFilled) this.node.opacity = 0;
  }

  override start(): void {
    const { node } = this;
    if (this.joystickType === JoystickType.HIDDEN) node.opacity = 0;
    this._oldPosition = node.position;
    this._radius = node.width / 2;
    const touched = this.joystickType === JoystickType.FIXED ? node : node.parent!;
    this.touched = touched;
    touched.on('touchstart', this.touchStart, this);
    touched.on('touchmove', this.touchMove, this);
    touched.on('touchend', this.touchEnd, this);
    touched.on('touchcancel', this.touchEnd, this);
  }

  private touchStart({ touch }: TouchEvent): void {
    if (this._touchId !== NO_TOUCH || !this.isRunning) return;
    this._touchId = touch.id;
    const { node, joystickType } = this;
    if (joystickType === JoystickType.HIDDEN) return;
    if (joystickType === JoystickType.FOLLOW) node.position = node.parent!.toLocal(touch);
    if (joystickType === JoystickType.FOLLOW || this.hidden) node.opacity = 255;
  }

  private touchMove({ touch, delta }: TouchEvent): void {
    if (touch.id !== this._touchId) return;
    const { dot, _radius: radius } = this;
    const offset = { x: dot.x + delta.x, y: dot.y + delta.y };
    const length = Math.hypot(offset.x, offset.y);
    const direction = { x: length && offset.x / length, y: length && offset.y / length };
    const isFast = length >= radius;
    dot.position = isFast ? { x: direction.x * radius, y: direction.y * radius } : offset;
    EventManager.instance.emit(JoystickEvent.RUN, isFast ? JoystickStatus.FAST : JoystickStatus.NORMAL, direction);
  }

  private touchEnd({ touch }: TouchEvent): void {
    if (touch.id === this._touchId) this.letGo();
  }

  private letGo(): void {
    this._touchId = NO_TOUCH;
    this.dot.setPosition(0, 0);
    this.node.position = this._oldPosition;
    if (this.hidden) this.node.opacity = 0;
    EventManager.instance.emit(JoystickEvent.STOP);
  }

  /** Nobody tells a hidden node that its finger was lifted. */
  override onDisable(): void {
    if (this._touchId !== NO_TOUCH) this.letGo();
  }

  override onDestroy(): void {
    this.touched?.events.targetOff(this);
    super.onDestroy();
  }
}
register({ Joystick });
