/** Behaviour on a node: hooks that the engine calls, and timers that live and pause with the node. */
import type { Node } from './node.ts';
import { nameOfClass } from './registry.ts';
import { type Callback, TimerList } from './timers.ts';

export abstract class Component {
  static readonly isBuildingBlock = true;

  /** The node it sits on, from right after construction until it is destroyed. */
  node!: Node;

  /** Its fields hold what the prefab or `addComponent` gave. */
  isFilled = false;

  /** Set by the engine once `onLoad` ran, `onEnable` ran without its `onDisable`, `start` ran. */
  isLoaded = false;
  isRunning = false;
  isStarted = false;
  isValid = true;

  readonly timers = new TimerList(this);

  private enabledFlag = true;

  get enabled(): boolean {
    return this.enabledFlag;
  }
  set enabled(value: boolean) {
    if (value === this.enabledFlag) return;
    this.enabledFlag = value;
    this.node?.refreshComponent(this);
  }

  /** The name its class is registered under. */
  get className(): string {
    return nameOfClass(this);
  }

  /** Once, as soon as its fields are filled; the node may be hidden or outside of the scene. */
  onFilled(): void {}
  /** Once, when the node first becomes active in the scene. */
  onLoad(): void {}
  onEnable(): void {}
  /** Once, before the first update. */
  start(): void {}
  /** Every frame, 59 times a second. Define it only where it is needed: the engine skips components without it. */
  update?(seconds: number): void;
  /** After all updates, timers and tweens of the frame. */
  lateUpdate?(seconds: number): void;
  onDisable(): void {}
  onDestroy(): void {}

  /**
   * Calls back every `interval` seconds, first after `delay` (one interval when left out), `repeat` more times.
   * Scheduling the same callback again replaces its timer.
   */
  schedule(callback: Callback, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval): void {
    this.timers.add(callback, interval, repeat, delay);
  }

  /** Once, after `delay` seconds of running game time; with 0, in the next frame. */
  scheduleOnce(callback: Callback, delay = 0): void {
    this.timers.add(callback, 0, 0, delay);
  }

  unschedule(callback: Callback): void {
    this.timers.remove(callback);
  }

  unscheduleAll(): void {
    this.timers.clear();
  }

  getComponent<C extends Component>(type: string | (abstract new () => C)): C | null {
    return this.node.getComponent(type);
  }

  destroy(): void {
    this.node.removeComponent(this);
  }
}
