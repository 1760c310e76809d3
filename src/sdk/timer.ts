import { TaskList, TimedTask } from '#libs/utils/task-timer';
import type { Surroundings } from './surroundings.ts';

const TICK_MS = 1000;

/** Work that waits for a number of seconds. */
export class TimerTask extends TimedTask {
  get golableTime(): number {
    return this.ticks;
  }
}

/** All delayed work of the SDK, on one timer of the host. */
export class Timer extends TaskList<TimerTask> {
  constructor(private readonly clock: Surroundings['clock']) {
    super();
  }

  initTimer(): void {
    this.clock.setInterval(() => this.heartbeat(), TICK_MS);
  }

  addTask(task: TimerTask): void {
    this.taskList.push(task);
  }

  /** Takes the place of the task that waits under the same target. */
  restart(target: unknown, seconds: number, endFunc?: () => void, isRecycle = false): TimerTask {
    this.removeTaskByTarget(target);
    const task = new TimerTask(seconds, endFunc, target, isRecycle);
    this.addTask(task);
    return task;
  }
}
