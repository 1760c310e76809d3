/**
 * Lines of the log with the time, the calling site and a colour. `v` and `d` are there to be called, not to print; only `e`
 * is heard of in players' builds.
 */
import { log, warn } from '#engine/log';
import { vq } from '../facade/vq.ts';
import { formatTime, getDate } from '../utils/time-util.ts';

const GREEN = '#00CD00';
const RED = '#FF0000';

let debug: boolean | undefined;

/** The host's switch is read once, by the first line that anybody logs. */
function isDebug(): boolean {
  debug ??= vq.isDebug();
  return debug;
}

const asText = (value: unknown): string => {
  if (typeof value !== 'object' || value === null) return String(value);
  if (value instanceof Error) return value.stack ?? String(value);
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
};

const asNumber: Record<string, (value: unknown) => string> = {
  d: value => String(Math.trunc(Number(value))),
  i: value => String(Math.trunc(Number(value))),
  f: value => String(Number(value)),
};

/** Placeholders in the first value take the following ones in turn; what is left over comes after it. */
function format([first, ...rest]: unknown[]): string {
  if (typeof first !== 'string') return [first, ...rest].map(asText).join(' ');
  const message = first.replace(/%([sdifoOj%])/g, (placeholder, kind: string) => {
    if (kind === '%') return rest.length ? '%' : placeholder;
    return rest.length ? (asNumber[kind] ?? asText)(rest.shift()) : placeholder;
  });
  return [message, ...rest.map(asText)].join(' ');
}

/** How deep below the caller the stack is read: this function, `line` and the level's function. */
const OWN_FRAMES = 3;

/** "(Class->method:line)" of the code that logs, or nothing where the platform keeps no such stack. */
function callingSite(): string {
  const frames = (new Error().stack ?? '').split('\n').flatMap(line => {
    const place = line.match(/:(\d+):\d+\)?$/);
    const name = line.match(/^\s*at (?:async |new )?(\S+) .*\(|^([^@]*)@/);
    return place ? [{ line: place[1], name: name?.[1] ?? name?.[2] ?? '' }] : [];
  });
  const caller = frames[OWN_FRAMES];
  if (!caller) return '';
  const names = caller.name.split('.');
  const method = names.pop();
  return `(${names.join('.')}->${method}:${caller.line})`;
}

function line(colour: string, values: unknown[]): string[] {
  const now = getDate();
  const time = `[${formatTime(now, 'hh:mm:ss')}:${String(now.getMilliseconds()).padStart(3, '0')}]`;
  return ['%c%s', `color:${colour}`, `${time}${callingSite()}:${format(values)}`];
}

export function v(..._values: unknown[]): void {
  if (import.meta.env?.DEV) isDebug();
}
export { v as d };

export function i(...values: unknown[]): void {
  if (import.meta.env?.DEV && isDebug()) log(...line(GREEN, values));
}

export function w(...values: unknown[]): void {
  if (!import.meta.env?.DEV) return;
  isDebug();
  warn(...line(GREEN, values));
}

export function e(...values: unknown[]): void {
  isDebug();
  console.error(...line(RED, values));
}
