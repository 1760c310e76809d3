import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { TaskTimer } from './task-timer.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function startedTimer(): TaskTimer {
  const timer = new TaskTimer();
  timer.initTimer();
  timer.initTimer();
  return timer;
}

describe('task timer', () => {
  it('calls a task once, on the tick of its length', () => {
    const timer = startedTimer();
    const work = vi.fn();
    timer.addTask(3, work, 'order', 3);
    vi.advanceTimersByTime(2999);
    expect(work).not.toHaveBeenCalled();
    expect(timer.getCountByTarget('order')).toBe(3);
    vi.advanceTimersByTime(5000);
    expect(work).toHaveBeenCalledOnce();
    expect(timer.haveTargetTask('order')).toBe(false);
  });

  it('removes the task of a target that came last', () => {
    const timer = startedTimer();
    const [first, second] = [vi.fn(), vi.fn()];
    timer.addTask(1, first, 'order');
    timer.addTask(1, second, 'order');
    timer.removeTaskByTarget('order');
    vi.advanceTimersByTime(1000);
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 0]);
  });

  it('counts a task added during a tick from the next one, and drops the one that fired', () => {
    const timer = startedTimer();
    const next = vi.fn();
    timer.addTask(
      1,
      () => {
        timer.removeTaskByTarget('order');
        timer.addTask(1, next, 'order');
      },
      'order',
    );
    vi.advanceTimersByTime(1000);
    expect(next).not.toHaveBeenCalled();
    expect(timer.taskList).toHaveLength(1);
    vi.advanceTimersByTime(1000);
    expect(next).toHaveBeenCalledOnce();
  });

  it('does not count while a task is paused', () => {
    const timer = startedTimer();
    const work = vi.fn();
    timer.addTask(2, work, 'order');
    vi.advanceTimersByTime(1000);
    timer.taskList[0].pause();
    vi.advanceTimersByTime(5000);
    timer.taskList[0].resume();
    expect(work).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1000);
    expect(work).toHaveBeenCalledOnce();
  });
});
