/** Lines spoken by a speech synthesiser, each speaker with a throat of their own. */
import type { Line, Voice } from '#art/sound/index';
import { equalise, Filter } from './filter.ts';
import { readable } from './reading.ts';
import { inRoom } from './room.ts';
import { fade, RATE, trim } from './samples.ts';
import { synthesise } from './synthesiser.ts';
import { chorus, comeThrough } from './voice-colour.ts';

/** At a speaker's speed of 1: a little over four syllables a second. */
const WORDS_A_MINUTE = 195;

export async function speak({ text, voice }: Line): Promise<Float32Array> {
  const plain = trim(await synthesise(readable(text), throat(voice), Math.round(WORDS_A_MINUTE * voice.speed)));
  if (plain.length < RATE * 0.05) throw new Error(`Nothing to speak in "${text}"`);
  return fade(trim(colour(plain, voice)), 0.01, 0.04);
}

/**
 * The speaker as the synthesiser's voice file. A formant is a resonance of throat and mouth: its place, strength and
 * width in percent of a grown man's. Wider ones sound softer and less like a machine.
 */
function throat({ pitch, range, size, breath = 0, rough = 0 }: Voice): string {
  // Higher voices come from shorter throats, whose resonances are wider and weaker towards the top.
  const short = Math.min(1, Math.max(0, (size - 0.95) / 0.3));
  const width = Math.round(115 + 40 * short);
  const strengths = [100, 100, 100 - 10 * short, 95 - 15 * short, 85 - 10 * short, 80, 75, 70, 70].map(Math.round);
  // Tones span about this much of their lower end in lively speech; too narrow, they blur into a drone.
  const span = 0.9 * range;
  const low = pitch / (1 + 0.36 * span);
  return [
    'language variant',
    'name speaker',
    `pitch ${Math.round(low)} ${Math.round(low * (1 + span))}`,
    `flutter ${Math.round(3 + rough * 17)}`,
    `roughness ${Math.round(rough * 4)}`,
    `voicing ${Math.round(100 - breath * 75)}`,
    'consonants 85 85',
    ...strengths.map((strength, i) => `formant ${i} ${Math.round(size * 100)} ${strength} ${width}`),
    `breath ${[75, 75, 50, 40, 15, 10].map(share => Math.round(share * Math.max(breath, 0.04))).join(' ')}`,
    'breathw 150 150 200 200 400 400',
    '',
  ].join('\n');
}

function colour(samples: Float32Array, voice: Voice): Float32Array {
  equalise(
    samples,
    new Filter('high', Math.max(90, voice.pitch * 0.6)),
    new Filter('peak', 280, 0.8, 2),
    new Filter('peak', 3000, 1, -2.5),
    new Filter('highShelf', 4500, 0.7, voice.bright ?? 0),
  );
  const soft = chorus(samples);
  return voice.through ? comeThrough[voice.through](soft) : inRoom(soft, 0.07);
}
