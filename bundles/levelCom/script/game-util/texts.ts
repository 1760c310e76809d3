import { clock } from '#engine';

/** 1:05, and 60:00 for an hour. */
export function secondFormat2Str(seconds: number): string {
  const whole = Math.floor(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

/** Whether a new day has begun since then, as the device counts days. */
export const checkNewDay = (time: number): boolean => startOfDay(clock.now()) > startOfDay(time);

const startOfDay = (time: number): number => new Date(time).setHours(0, 0, 0, 0);

/** Its digits read as one number: 12 for "a1b2". */
export const strToNum = (text?: string | null): number | undefined =>
  text ? Number(text.replace(/\D/g, '')) : undefined;

/** Puts the values in place of "%s" and "%d", in order. */
export function formatStr(format: string, ...values: unknown[]): string {
  let next = 0;
  return format.replace(/%[sd]/g, placeholder => (next < values.length ? String(values[next++]) : placeholder));
}
