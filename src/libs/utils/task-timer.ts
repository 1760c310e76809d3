/** Work that waits for a number of ticks; a `TaskList` counts them. */
import { callSafely } from '../core/settle.ts';

export class TimedTask {
  cTime = 0;
  pauseFlag = false;

  constructor(
    protected readonly ticks: number,
    public endFunc: (() => void) | undefined,
    readonly target: unknown,
    /** Starts over after firing. */
    readonly isRecycle: boolean,
  ) {}

  heartbeat(): void {
    if (!this.pauseFlag) this.cTime += 1;
  }

  isEnd(): boolean {
    return this.cTime >= this.ticks;
  }

  callEndFunc(): void {
    callSafely(this.endFunc);
    if (!this.isRecycle) this.endFunc = undefined;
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
}

export class TaskList<T extends TimedTask> {
  readonly taskList: T[] = [];

  removeTask(task: T): void {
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

  protected newestOf(target: unknown): T | undefined {
    return this.newestFirst().find(task => task.target === target);
  }

  private newestFirst(): T[] {
    return [...this.taskList].reverse();
  }

  /** One tick. What a task adds is first counted on the next one. */
  heartbeat(): void {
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
