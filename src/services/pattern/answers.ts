/** Names by which the shell and the publisher SDK reach the managers, and what their texts hold. */
import { parseJson } from '#libs/utils/json';
import { isObject } from '#libs/utils/type-util';
import { Utils } from '../utils.ts';

const globals = globalThis as unknown as Record<string, Record<string, (...args: unknown[]) => void>>;

/** The name is spelled out by the caller, since a minifier changes class names. */
export function publish<T extends object>(name: string, receiver: T): T {
  Object.assign(globalThis, { [name]: receiver });
  return receiver;
}

/** Answers the way the shell does, for services that finish a request on their own. */
export function deliver(receiver: string, callback: string, ...args: unknown[]): void {
  globals[receiver][callback](...args);
}

/** The text of a Base64 payload, empty when the answer carries none, undefined when it cannot be read. */
export function decodePayload(payload: unknown): string | undefined {
  try {
    return Utils.base64_decode(String(payload ?? ''));
  } catch {
    return undefined;
  }
}

/** The value of a JSON text when it is an object. */
export function parseRecord(text: string): Record<string, unknown> | undefined {
  const value = parseJson(text);
  return isObject(value) ? value : undefined;
}
