/**
 * Type signatures of the shell's static methods. The operation tables write T for the long name of the
 * text type; I is a 32-bit integer, F a float, Z a boolean and V no result.
 */
const TEXT = 'Ljava/lang/String;';

interface Types {
  T: string;
  /** Also takes a switch, as 1 or 0. */
  I: number | boolean;
  F: number;
  Z: boolean;
}
interface Results {
  T: string;
  I: number;
  F: number;
  Z: boolean;
  V: void;
}
type Arguments<Letters> = Letters extends `${infer First extends keyof Types}${infer Rest}`
  ? [Types[First], ...Arguments<Rest>]
  : [];

/** A function of that signature. */
export type JavaCall<S extends string> = S extends `(${infer Letters})${infer Result extends keyof Results}`
  ? (...args: Arguments<Letters>) => Results[Result]
  : never;

export const fullSignature = (short: string): string => short.replaceAll('T', TEXT);

const converters: Record<string, (value: unknown) => unknown> = {
  T: value => String(value ?? ''),
  // Also turns true and false into 1 and 0, and what is no number into 0.
  I: value => Math.trunc(Number(value)) || 0,
  F: Number,
  Z: Boolean,
};

/** The arguments in the types that the signature declares; numeric text becomes a number, for one. */
export function convertArguments(short: string, args: unknown[]): unknown[] {
  const types = short.slice(1, short.indexOf(')'));
  return [...types].map((type, index) => converters[type](args[index]));
}
