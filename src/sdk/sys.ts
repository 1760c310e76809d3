/** Puts the adapters together. */
import type { Adapter } from './adapter.ts';
import type { Fields, HostName } from './host.ts';
import type { HostKey } from './hosts/keys.ts';
import { hostGlobals } from './hosts/keys.ts';
import { log } from './log.ts';
import type { Rksdk } from './rksdk.ts';

type Call = (argument?: unknown) => unknown;

export const createSys = (sdk: Rksdk) => ({
  /** Copies what the target lacks. */
  extend<Target extends object>(source: object | undefined, target: Target): Target {
    const members = target as Fields;
    for (const [name, value] of Object.entries(source ?? {})) members[name] ??= value;
    return target;
  },

  /** Roads to the host, for every name of the table that the adapter has nothing under. */
  funcExtend(table: object, adapter: Adapter): void {
    const forwards = Object.keys(table).map(name => {
      const forward: Call = argument => adapter.callFunc(name, argument);
      return [name, Object.assign(forward, { funcName: name })];
    });
    sdk.sys.extend(Object.fromEntries(forwards), adapter);
  },

  otherExtend(adapter: Adapter): void {
    for (const table of Object.values(sdk.oterInterfaceList)) sdk.sys.extend(table, adapter);
  },

  IFSExtend(adapter: Adapter, host: HostName | undefined): void {
    const functions = sdk.sys.extend(host && sdk.around.scope[host], {} as Fields);
    adapter.IFS = functions;
    adapter.callFunc = (name, argument) => {
      log(`funStr: ${name}  pt: ${host ?? 'win'}`);
      return typeof functions[name] === 'function' ? (functions[name] as Call)(argument) : undefined;
    };
  },

  extendAll(key: HostKey, host: HostName | undefined = hostGlobals[key]): void {
    const { sys } = sdk;
    const adapter = sdk[key];
    sys.funcExtend(sdk.coreInterface, adapter);
    sys.funcExtend(sdk.adInterface, adapter);
    sys.otherExtend(adapter);
    sys.IFSExtend(adapter, host);
    sys.extend(sdk.rkCommonFunc, adapter);
  },
});
