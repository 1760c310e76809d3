/** The framework's one clock: the device's time, corrected to the game server's, and what a calendar says of it. */
import { clock } from '#engine/clock';

export const DAY_MS = 86_400_000;

let serverOffset = 0;

/** A missing time, or 0, trusts the device's clock again. */
export function updateServerTime(serverTime?: number): void {
  serverOffset = serverTime ? serverTime - clock.now() : 0;
}

export const getTime = (): number => clock.now() + serverOffset;
export const getDate = (): Date => new Date(getTime());

export const getDayStartTimestamp = (time: number | Date): number => new Date(time).setHours(0, 0, 0, 0);

export const isSameDay = (first: number | Date, second: number | Date): boolean =>
  getDayStartTimestamp(first) === getDayStartTimestamp(second);

/** Whole days between two dates; the days on which clocks change have 23 or 25 hours. */
export const getDiffDayNum = (first: number | Date, second: number | Date): number =>
  Math.round(Math.abs(getDayStartTimestamp(first) - getDayStartTimestamp(second)) / DAY_MS);

interface Fields {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  second: number;
  millisecond: number;
}

/** Replaces the first run of each letter; a run of two or more gives two digits. */
function fill(pattern: string, fields: Fields): string {
  const year = String(fields.year).padStart(4, '0');
  const values: [RegExp, number][] = [
    [/M+/, fields.month],
    [/d+/, fields.day],
    [/h+/, fields.hour],
    [/m+/, fields.minute],
    [/s+/, fields.second],
    [/q+/, Math.floor((fields.month + 2) / 3)],
    [/S/, fields.millisecond],
  ];
  return values.reduce(
    (text, [run, value]) =>
      text.replace(run, found => (found.length === 1 ? String(value) : String(value).padStart(2, '0'))),
    pattern.replace(/y+/, found => year.slice(Math.max(4 - found.length, 0))),
  );
}

/** Tokens: y year, M month, d day, h hour, m minute, s second, q quarter, S milliseconds. */
export function formatTime(time: number | Date, pattern: string): string {
  const date = new Date(time);
  return fill(pattern, {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
    millisecond: date.getMilliseconds(),
  });
}

/** For a span of time, such as what is left of a countdown: no time zone enters, and the years count from 0. */
export function formatStandard(span: number | Date, pattern: string): string {
  const date = new Date(span);
  return fill(pattern, {
    year: date.getUTCFullYear() - 1970,
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    hour: date.getUTCHours(),
    minute: date.getUTCMinutes(),
    second: date.getUTCSeconds(),
    millisecond: date.getUTCMilliseconds(),
  });
}
