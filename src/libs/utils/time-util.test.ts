import { afterEach, expect, test, vi } from 'vitest';
import { formatStandard, formatTime, getDiffDayNum, getTime, isSameDay, updateServerTime } from './time-util.ts';

afterEach(() => void vi.useRealTimers());

test('the clock follows the server until an answer without a time', () => {
  vi.useFakeTimers({ now: 1_000_000 });
  updateServerTime(1_010_000);
  vi.advanceTimersByTime(500);
  expect(getTime()).toBe(1_010_500);
  updateServerTime(0);
  expect(getTime()).toBe(1_000_500);
});

test('days are those of the calendar, also where clocks change', () => {
  const zone = process.env.TZ;
  process.env.TZ = 'Europe/Berlin';
  try {
    const beforeChange = new Date(2024, 2, 30, 23, 59);
    const afterChange = new Date(2024, 3, 1, 0, 1);
    expect(getDiffDayNum(beforeChange, afterChange)).toBe(2);
    expect(getDiffDayNum(afterChange, beforeChange)).toBe(2);
    expect(isSameDay(new Date(2024, 2, 31), new Date(2024, 2, 31, 23, 59))).toBe(true);
    expect(isSameDay(afterChange, new Date(2024, 2, 31, 23, 59))).toBe(false);
  } finally {
    if (zone === undefined) delete process.env.TZ;
    else process.env.TZ = zone;
  }
});

test.each([
  ['yyyy-MM-dd hh:mm:ss', '2024-03-05 07:08:09'],
  ['yy/M/d h:m:s.S', '24/3/5 7:8:9.45'],
  ['qq MM MM', '01 03 MM'],
])('formatTime %s', (pattern, expected) => {
  expect(formatTime(new Date(2024, 2, 5, 7, 8, 9, 45), pattern)).toBe(expected);
});

test('a span is told without a time zone', () => {
  expect(formatStandard((20 * 60 + 5) * 60_000 + 7000, 'hh:mm:ss')).toBe('20:05:07');
});
