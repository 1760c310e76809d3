/** Makes a declared sound, or measures a recorded one. */
import { parseFile } from 'music-metadata';
import type { Sound } from '#art/sound/sound';
import { makeSound } from '../sound/index.ts';
import { writeWhole } from './cache.ts';

export async function writeSound(sound: Sound, file: string): Promise<number> {
  const { mp3, seconds } = await makeSound(sound);
  await writeWhole(file, mp3);
  return seconds;
}

export async function measureSound(file: string): Promise<number> {
  const { format } = await parseFile(file, { duration: true });
  if (!format.duration) throw new Error(`${file} has no length: is it a sound?`);
  return format.duration;
}
