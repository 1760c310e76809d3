import { textToBase64 } from '#libs/utils/base64';
import { md5Hex } from '#libs/utils/crypto-util';
import { signatureOf } from '#libs/utils/signature';
import type { Rksdk } from './rksdk.ts';

type EngineType = 'creator' | 'unity' | 'unknown';

export const createTools = (sdk: Rksdk) => ({
  isValueEnable: (value: unknown): boolean => value !== null && value !== undefined,

  /** A whole number between the two, both included. */
  randNum: (min: number, max: number): number => Math.floor(sdk.around.random() * (max - min + 1) + min),

  isFunction: (value: unknown): boolean => typeof value === 'function',

  getGameEngineType(): EngineType {
    if (sdk.around.platform) return 'creator';
    return sdk.around.scope.GameGlobal?.unityNamespace ? 'unity' : 'unknown';
  },
  isCreatorGame: (): boolean => sdk.tools.getGameEngineType() === 'creator',
  isUnityGame: (): boolean => sdk.tools.getGameEngineType() === 'unity',

  getTimeSec: (from: number, to: number): number => (to - from) / 1000,

  /** Milliseconds, cut down to the whole second, as all records carry them. */
  timeStamp: (): number => Math.floor(sdk.around.clock.now() / 1000) * 1000,

  md5: md5Hex,
  base64: { encode: textToBase64 },
  genSign: (key: string, record: Readonly<Record<string, unknown>>): string => signatureOf(record, key),
});
