/** Turns a sound written as text into an MP3. */
import type { Sound } from '#art/sound/index';
import { makeEffect } from './effect.ts';
import { level } from './loudness.ts';
import { encodeMp3, type Quality, RICH, SPEECH } from './mp3.ts';
import { fade, RATE } from './samples.ts';
import { playSong } from './song.ts';
import { speak } from './speech.ts';
import { playTune } from './tune.ts';

export interface MadeSound {
  mp3: Uint8Array;
  /** Length of the sound; of one turn, when it repeats. */
  seconds: number;
}

/** Loudness in LUFS: music lies under the voices. */
const VOICE = -17;
const EFFECT = -19;
const MUSIC = -25;

export async function makeSound(sound: Sound): Promise<MadeSound> {
  switch (sound.kind) {
    case 'line':
      return makeSpeech(await speak(sound));
    case 'effect': {
      const samples = level(await makeEffect(sound), EFFECT + (sound.recipe.level ?? 0));
      return sound.loop ? endless(samples) : once(samples, RICH);
    }
    case 'tune':
      return endless(level(await playTune(sound), MUSIC));
    case 'song':
      return once(level(await playSong(sound), sound.loudness), RICH);
  }
}

export const makeSpeech = (samples: Float32Array) => once(level(samples, VOICE), SPEECH);

async function once(samples: Float32Array, quality: Quality): Promise<MadeSound> {
  return { mp3: await encodeMp3(samples, quality), seconds: samples.length / RATE };
}

/**
 * MP3 decoders put up to a tenth of a second of silence before the sound, and not all take it off again. So a repeating
 * sound goes on a little into its next turn: the player repeats a stretch of exactly one turn that begins after the
 * silence. Played only once, it ends softly.
 */
async function endless(samples: Float32Array): Promise<MadeSound> {
  const more = Math.round(0.3 * RATE);
  const longer = Float32Array.from({ length: samples.length + more }, (_, i) => samples[i % samples.length]);
  return { mp3: await encodeMp3(fade(longer, 0, 0.15), RICH), seconds: samples.length / RATE };
}
