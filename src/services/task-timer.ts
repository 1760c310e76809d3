import { clock } from '#engine';
import { callSafely } from '#libs/core/settle';

/** Work that waits for a number of ticks; `TaskTimer` counts them. */
export class TimedTask {
  cTime = 0;
  pauseFlag = false;

  constructor(
    readonly globalTime: number,
    public endFunc: (() => void) | undefined,
    readonly target: unknown,
    /** Starts over after firing. */
    readonly isRecycle: boolean,
    /** Calls left for a task that starts over; none or 0 means no limit. */
    public count?: number,
  ) {}

  heartbeat(): void {
    if (!this.pauseFlag) this.cTime += 1;
  }

  isEnd(): boolean {
    return this.cTime >= this.globalTime;
  }

  callEndFunc(): void {
    if (!this.endFunc) return;
    callSafely(this.endFunc);
    const wasLast = this.count !== undefined && this.count > 0 && --this.count === 0;
    if (wasLast || !this.isRecycle) this.endFunc = undefined;
  }

  recycle(): void {
    this.cTime = 0;
  }

  pause(): void {
    this.pauseFlag = true;
  }

  resume(): void {
    this.pauseFlag = false;
  }

  getCount(): number | undefined {
    return this.count;
  }
}

const TICK_MS = 1000;

/** Delayed work in whole seconds, all on one repeating timer. */
export class TaskTimer {
  readonly taskList: TimedTask[] = [];
  private started = false;

  initTimer(): void {
    if (this.started) return;
    this.started = true;
    clock.setInterval(() => this.tick(), TICK_MS);
  }

  addTask(seconds: number, endFunc: () => void, target: unknown, count = 1): void {
    this.taskList.push(new TimedTask(seconds, endFunc, target, false, count));
  }

  removeTask(task: TimedTask): void {
    const index = this.taskList.lastIndexOf(task);
    if (index >= 0) this.taskList.splice(index, 1);
  }

  /** Removes the task of that target which was added last. */
  removeTaskByTarget(target: unknown): void {
    const task = this.newestOf(target);
    if (task) this.removeTask(task);
  }

  haveTargetTask(target: unknown): boolean {
    return this.newestOf(target) !== undefined;
  }

  getCountByTarget(target: unknown): number | null {
    return this.newestOf(target)?.getCount() ?? null;
  }

  private newestOf(target: unknown): TimedTask | undefined {
    return this.newestFirst().find(task => task.target === target);
  }

  private newestFirst(): TimedTask[] {
    return [...this.taskList].reverse();
  }

  /** Walks the tasks present at its beginning: what a task adds is first counted on the next tick. */
  private tick(): void {
    for (const task of this.newestFirst()) {
      // An earlier task of this tick may have called it off.
      if (!this.taskList.includes(task)) continue;
      task.heartbeat();
      if (!task.isEnd()) continue;
      task.callEndFunc();
      if (task.isRecycle) task.recycle();
      else this.removeTask(task);
    }
  }
}

/** The timer of the platform services. */
export const TimerTask = new TaskTimer();
