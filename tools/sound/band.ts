/** Several players together. */
import type { Part } from '#art/sound/index';
import { loudness } from './loudness.ts';
import { openOrchestra } from './orchestra.ts';
import { amplify, mix, silence } from './samples.ts';

/** Each part gets its own loudness, each note sounds at its exact time. */
export async function playTogether(parts: Part[], seconds: number): Promise<Float32Array> {
  const play = await openOrchestra();
  const all = silence(seconds);
  for (const part of parts) {
    const own = silence(seconds);
    for (const { at, loudness = 1, ...note } of part.notes) mix(own, play(note), at, loudness);
    const level = loudness(own);
    if (level > Number.NEGATIVE_INFINITY) mix(all, amplify(own, 10 ** ((part.loudness - level) / 20)));
  }
  return all;
}
