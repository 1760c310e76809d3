import { log as tell } from '#engine/log';

export function log(text: string): void {
  if (import.meta.env?.DEV) tell(`RKSDK : ${text}`);
}
