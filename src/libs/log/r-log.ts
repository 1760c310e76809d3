/** The host's real-time log, as far as the host has one. */
import type { LogSink } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';

let sink: LogSink | null = null;

export function init(): void {
  sink = vq.getRealtimeLogManager();
}

export const debug = (...values: unknown[]): void => sink?.debug(...values);
export const info = (...values: unknown[]): void => sink?.info(...values);
export const warn = (...values: unknown[]): void => sink?.warn(...values);
export const error = (...values: unknown[]): void => sink?.error(...values);

export function setFilterMsg(text: unknown): void {
  if (typeof text === 'string') sink?.setFilterMsg?.(text);
}

export function addFilterMsg(text: unknown): void {
  if (typeof text === 'string') sink?.addFilterMsg?.(text);
}
