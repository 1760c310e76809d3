const MINUTE = 60;
const HOUR = 3600;

const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** Minutes within the hour and seconds: 02:05. */
export const formatTimer = (seconds: number): string =>
  `${twoDigits((seconds % HOUR) / MINUTE)}:${twoDigits(seconds % MINUTE)}`;

/** 1:02:05 */
export const formatTimerHaveHour = (seconds: number): string => `${Math.floor(seconds / HOUR)}:${formatTimer(seconds)}`;

/** 02分05秒, and 100分00秒 beyond the hour. */
export const formatTimerCN = (seconds: number): string =>
  `${twoDigits(seconds / MINUTE)}分${twoDigits(seconds % MINUTE)}秒`;

/**
 * Fills a pattern such as "hh:mm:ss" with a length of time in seconds, or with a date in milliseconds. The first run
 * of each letter is replaced: a single letter by the plain number, a longer run by as many digits.
 */
export function formatTime(value: number, pattern: string, isDate = false): string {
  if (Number.isNaN(Number(value))) return 'NaN';
  const fields = isDate ? dateFields(new Date(value)) : lengthFields(value);
  return Object.entries(fields).reduce(
    (text, [letter, number]) => text.replace(new RegExp(`${letter}+`), run => String(number).padStart(run.length, '0')),
    pattern,
  );
}

function lengthFields(seconds: number) {
  const minutes = Math.floor(seconds / MINUTE);
  return { h: Math.floor(minutes / MINUTE), m: minutes % MINUTE, s: seconds % MINUTE };
}

const dateFields = (date: Date) => ({
  Y: date.getFullYear(),
  M: date.getMonth() + 1,
  D: date.getDate(),
  h: date.getHours(),
  m: date.getMinutes(),
  s: date.getSeconds(),
});
