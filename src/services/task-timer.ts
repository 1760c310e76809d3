import { clock } from '#engine';
import { TimedTask as AnyTimedTask, TaskList } from '#libs/utils/task-timer';

export class TimedTask extends AnyTimedTask {
  constructor(
    readonly globalTime: number,
    endFunc: (() => void) | undefined,
    target: unknown,
    isRecycle: boolean,
    /** Calls left for a task that starts over; none or 0 means no limit. */
    public count?: number,
  ) {
    super(globalTime, endFunc, target, isRecycle);
  }

  override callEndFunc(): void {
    if (!this.endFunc) return;
    super.callEndFunc();
    const wasLast = this.count !== undefined && this.count > 0 && --this.count === 0;
    if (wasLast) this.endFunc = undefined;
  }

  getCount(): number | undefined {
    return this.count;
  }
}

const TICK_MS = 1000;

/** Delayed work in whole seconds, all on one repeating timer. */
export class TaskTimer extends TaskList<TimedTask> {
  private started = false;

  initTimer(): void {
    if (this.started) return;
    this.started = true;
    clock.setInterval(() => this.heartbeat(), TICK_MS);
  }

  addTask(seconds: number, endFunc: () => void, target: unknown, count = 1): void {
    this.taskList.push(new TimedTask(seconds, endFunc, target, false, count));
  }

  getCountByTarget(target: unknown): number | null {
    return this.newestOf(target)?.getCount() ?? null;
  }
}

/** The timer of the platform services. */
export const TimerTask = new TaskTimer();
