/**
 * Type signatures of the shell's static methods. The operation tables write T for the long name of the
 * text type; I is a 32-bit integer, F a float, Z a boolean and V no result.
 */
const TEXT = 'Ljava/lang/String;';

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
