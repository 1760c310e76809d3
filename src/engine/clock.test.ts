import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from './clock.ts';

const HOUR = 3_600_000;

beforeEach(() => clock.freeze(new Date(2027, 0, 1, 12).getTime()));

test.each([
  ['back', -HOUR],
  ['on', HOUR],
])('a device that is set %s an hour changes no timer', (_, change) => {
  const [once, period] = [vi.fn(), vi.fn()];
  clock.setTimeout(once, 500);
  const timer = clock.setInterval(period, 1000);
  clock.freeze(clock.now() + change);
  clock.advance(499);
  expect(once).not.toHaveBeenCalled();
  clock.advance(1);
  clock.advance(500);
  expect([once.mock.calls.length, period.mock.calls.length]).toEqual([1, 1]);
  clock.clear(timer);
});

test('after a sleep a period is due once, and then again when it has passed', () => {
  const period = vi.fn();
  const timer = clock.setInterval(period, 1000);
  for (const [passed, calls] of [
    [HOUR + 300, 1],
    [999, 1],
    [1, 2],
    [1000, 3],
  ] as const) {
    clock.advance(passed);
    expect(period).toHaveBeenCalledTimes(calls);
  }
  clock.clear(timer);
});
