import type { Node } from '#engine';
import type { Beat } from '#game';

/** Its word can be read a little longer than it is heard. */
const READING_SECONDS = 0.5;

/** A sound that matters, for those who play without: the word of a `<Noise>` stands in the picture meanwhile. */
export async function hearNoise(beat: Beat, word: Node, sound: string): Promise<void> {
  word.active = true;
  await beat.hear(sound);
  await beat.linger(READING_SECONDS);
  word.active = false;
}
