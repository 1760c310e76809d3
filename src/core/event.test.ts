import { expect, test, vi } from 'vitest';
import { setErrorReporter } from '#engine';
import { EventBus } from './event.ts';

const KEY = 1;

test('listeners run in their order, a placed one before those behind it', () => {
  const bus = new EventBus();
  const calls: string[] = [];
  bus.on(KEY, () => calls.push('first'));
  bus.on(KEY, () => calls.push('last'), null, null, 9);
  bus.on(KEY, () => calls.push('placed'), null, null, 0);
  expect(bus.emit(KEY)).toBe(true);
  expect(calls).toEqual(['placed', 'first', 'last']);
  expect(bus.emit('nobody listens')).toBe(false);
});

test('bound data comes first, unless it is empty; the target receives the call', () => {
  const bus = new EventBus();
  const target = { heard: [] as unknown[][] };
  function listener(this: typeof target, ...args: unknown[]) {
    this.heard.push(args);
  }
  bus.on(KEY, listener, target, 'data');
  bus.on(KEY, listener, target, 0);
  bus.emit(KEY, 1, 2);
  expect(target.heard).toEqual([
    ['data', 1, 2],
    [1, 2],
  ]);
});

test('each registration counts, and goes by itself', () => {
  const bus = new EventBus();
  const listener = vi.fn();
  bus.once(KEY, listener);
  bus.on(KEY, listener);
  bus.emit(KEY);
  bus.emit(KEY);
  expect(listener).toHaveBeenCalledTimes(3);
  expect(bus.off(KEY, listener)).toBe(true);
  expect(bus.off(KEY, listener)).toBe(false);
  expect(bus.emit(KEY)).toBe(false);
});

test('whoever comes, goes or fails during an emit disturbs no other', () => {
  const before = setErrorReporter(() => {});
  const bus = new EventBus();
  const [gone, late, last] = [vi.fn(), vi.fn(), vi.fn()];
  bus.on(KEY, () => {
    bus.off(KEY, gone);
    bus.on(KEY, late);
    throw new Error('mine alone');
  });
  bus.on(KEY, gone);
  bus.on(KEY, last);
  bus.emit(KEY);
  setErrorReporter(before);
  expect([gone, late, last].map(listener => listener.mock.calls.length)).toEqual([0, 0, 1]);
});
