import type { HostName } from '../host.ts';

/** The adapters' keys, and the global object that each one reaches. The last resort has none. */
export const hostGlobals = {
  qg: 'qg',
  qq: 'qq',
  tt: 'tt',
  win: undefined,
  wx: 'wx',
  vo: 'qg',
  mz: 'qg',
  bd: 'swan',
} satisfies Record<string, HostName | undefined>;

export type HostKey = keyof typeof hostGlobals;
export const hostKeys = Object.keys(hostGlobals) as HostKey[];
export const isHostKey = (key: string): key is HostKey => key in hostGlobals;
