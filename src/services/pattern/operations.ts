/**
 * Operation tables: a service has one row per operation, and a row tells how each platform carries it out and how the
 * answer comes back, if there is one. The functions below make the cells.
 */
import { type Platform, system } from '#engine';
import { log } from '#engine/log';
import { callAndroid, callIos, type IosClass } from '../bridge/index.ts';
import type { JavaCall } from '../bridge/signature.ts';
import type { AnswerListener, Reply } from './replies.ts';

// biome-ignore lint/suspicious/noExplicitAny: one caller serves operations of every shape
export type Call = (...args: any[]) => any;

export interface Row<F> {
  android: F;
  ios: F;
  /** Windows and the desktop browser. */
  pc: F;
  /** Mini-game hosts and everything else; services without such a column use the one for PCs. */
  web?: F;
  answer?: Reply;
}

/** An operation that takes a listener has to say how it is answered. */
type Answered<F> = F extends (...args: infer A) => unknown
  ? [Extract<A[number], AnswerListener<never>>] extends [never]
    ? unknown
    : { answer: Reply }
  : never;

export type Operations<I> = { readonly [K in keyof I]: Row<I[K]> & Answered<I[K]> };

const NOT_IMPLEMENTED = 'Method not implemented.';

/** Calls the Android shell; in the signature T stands for text. The compiler holds the operation's arguments to it. */
export const java = <S extends string>(method: string, signature: S) =>
  ((...args: unknown[]) => callAndroid(method, signature, args)) as JavaCall<S>;

/** Calls the iOS shell. */
export const selector =
  (name: string, className: IosClass = 'QBRiOSBridge'): Call =>
  (...args) =>
    callIos(className, name, args);

/** Answers with a fixed value, or does nothing. */
export const gives =
  (value?: unknown): Call =>
  () =>
    value;

export const says = (text: string, value?: unknown): Call => logged(text, gives(value));

export const stub = (value?: unknown): Call => says(NOT_IMPLEMENTED, value);

export const raises: Call = () => {
  throw new Error(NOT_IMPLEMENTED);
};

export const logged =
  <A extends unknown[], R>(text: string, call: (...args: A) => R): ((...args: A) => R) =>
  (...args) => {
    log(text);
    return call(...args);
  };

/** Logs the text once the call has gone out. */
export const loggedAfter =
  <A extends unknown[], R>(call: (...args: A) => R, text: string): ((...args: A) => R) =>
  (...args) => {
    const result = call(...args);
    log(text);
    return result;
  };

/** Hands the call other arguments than the operation got: reordered, added or left out. */
export const passing =
  <Given extends unknown[], Sent extends unknown[] | [], R>(
    rearrange: (...args: Given) => Sent,
    call: (...args: Sent) => R,
  ): ((...args: Given) => R) =>
  (...args) =>
    call(...rearrange(...args));

type Column = keyof Row<unknown>;

function columnOf(platform: Platform): Column {
  switch (platform) {
    case 'android':
      return 'android';
    case 'iphone':
    case 'ipad':
      return 'ios';
    case 'windows':
    case 'desktop-browser':
      return 'pc';
    default:
      return 'web';
  }
}

/** The operations as this platform carries them out. */
export function variantOf<I>(operations: Operations<I>): I {
  const column = columnOf(system.platform);
  const rows = Object.entries<Row<unknown>>(operations);
  return Object.fromEntries(rows.map(([name, row]) => [name, row[column] ?? row.pc])) as I;
}
