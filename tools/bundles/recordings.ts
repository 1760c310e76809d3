/**
 * Where the recording of a spoken line lies. Its name is all that the line tells: one with other words or another speaker
 * finds none, and two levels that say the same share it.
 */
import type { Line, Sound } from '#art/sound/sound';
import { hashOf } from './cache.ts';

export const RECORDINGS = 'art/voices';

/** From the project folder. */
export function recordingOf({ speaker, text, speed, pitch, seconds }: Line): string {
  const manner = [
    speed !== 1 && `speed ${speed}`,
    pitch !== 1 && `pitch ${pitch}`,
    seconds !== undefined && `${seconds} s`,
  ].filter(Boolean);
  const ending = manner.length ? ` (${manner.join(', ')})` : '';
  return `${RECORDINGS}/${speaker}/${fileName(text)}${ending}.mp3`;
}

export const isLine = (sound: Sound): sound is Line => sound.kind === 'line';

/** The spoken lines among a bundle's sounds. What a person has recorded beside them, under their names, wins. */
export const linesOf = (sounds: Record<string, Sound>, recorded: string[]): Line[] =>
  Object.entries(sounds)
    .filter(([name]) => !recorded.includes(name))
    .map(([, sound]) => sound)
    .filter(isLine);

/** Systems forbid some of the narrow signs in names, and names longer than 255 bytes. */
function fileName(text: string): string {
  const wide = text
    .replace(/\s*\n\s*/g, '，')
    .replace(/[!-/:-@[-`{-~]/g, sign => String.fromCharCode(sign.charCodeAt(0) + 0xfee0));
  return Buffer.byteLength(wide) < 200 ? wide : `${wide.slice(0, 40)}… ${hashOf(text)}`;
}
