import { settings } from '../settings.ts';
import { convertArguments, fullSignature } from './signature.ts';

/** What the Android and iOS apps put into the game's global scope. Both calls return at once with the result. */
export interface NativeShell {
  callStaticMethod(className: string, method: string, signature: string, ...args: unknown[]): unknown;
  callClassMethod(className: string, selector: string, ...args: unknown[]): unknown;
}

declare global {
  var nativeShell: NativeShell | undefined;
}

function shell(): NativeShell {
  if (!globalThis.nativeShell) throw new Error('The native shell is missing.');
  return globalThis.nativeShell;
}

export const AndroidBridge = {
  get CLASSNAME(): string {
    return settings.activityClass;
  },
};

/** A static method of the Android shell's activity, its signature in the short form of the tables. */
export function callAndroid(method: string, signature: string, args: unknown[]): unknown {
  const values = convertArguments(signature, args);
  return shell().callStaticMethod(AndroidBridge.CLASSNAME, method, fullSignature(signature), ...values);
}

export type IosClass = 'QBRiOSBridge' | 'QBRCommonUtils';

export function callIos(className: IosClass, selector: string, args: unknown[]): unknown {
  return shell().callClassMethod(className, selector, ...args);
}
