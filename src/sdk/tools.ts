import { textToBase64 } from '#libs/utils/base64';
import { md5Hex } from '#libs/utils/crypto-util';
import { signatureOf } from '#libs/utils/signature';
import type { Surroundings } from './surroundings.ts';

type EngineType = 'creator' | 'unity' | 'unknown';

export type Tools = ReturnType<typeof createTools>;

const engineOf = ({ platform, scope }: Surroundings): EngineType => {
  if (platform) return 'creator';
  return scope.GameGlobal?.unityNamespace ? 'unity' : 'unknown';
};

export const createTools = (around: Surroundings) => ({
  isValueEnable: (value: unknown): boolean => value !== null && value !== undefined,

  /** A whole number between the two, both included. */
  randNum: (min: number, max: number): number => Math.floor(around.random() * (max - min + 1) + min),

  isFunction: (value: unknown): boolean => typeof value === 'function',

  getGameEngineType: (): EngineType => engineOf(around),
  isCreatorGame: (): boolean => engineOf(around) === 'creator',
  isUnityGame: (): boolean => engineOf(around) === 'unity',

  getTimeSec: (from: number, to: number): number => (to - from) / 1000,

  /** Milliseconds, cut down to the whole second, as all records carry them. */
  timeStamp: (): number => Math.floor(around.clock.now() / 1000) * 1000,

  md5: md5Hex,
  base64: { encode: textToBase64 },
  genSign: (key: string, record: Readonly<Record<string, unknown>>): string => signatureOf(record, key),
});
