/** The host's real-time log, as far as the host has one. */
import { callSafely } from '../core/settle.ts';
import type { LogSink } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';

let sink: LogSink | null = null;

export function init(): void {
  callSafely(() => {
    sink = vq.getRealtimeLogManager();
  });
}

const writer =
  (level: 'debug' | 'info' | 'warn' | 'error') =>
  (...values: unknown[]): void =>
    callSafely(() => sink?.[level](...values));

export const debug = writer('debug');
export const info = writer('info');
export const warn = writer('warn');
export const error = writer('error');

export function setFilterMsg(text: unknown): void {
  if (typeof text === 'string') sink?.setFilterMsg?.(text);
}

export function addFilterMsg(text: unknown): void {
  if (typeof text === 'string') sink?.addFilterMsg?.(text);
}
