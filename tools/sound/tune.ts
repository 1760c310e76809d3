import type { Layer, Tune } from '#art/sound/index';
import { type Random, seededRandom } from '#engine/random';
import { compose, type Note } from './composer.ts';
import { playOnce } from './effect.ts';
import { grooves, instruments } from './instruments.ts';
import { loudness } from './loudness.ts';
import { inRoom } from './room.ts';
import { foldTail, mix, RATE, silence } from './samples.ts';

/** How long the last notes may ring on into the next turn, in seconds. */
const TAIL = 4;

/** Loudness beside each other in LUFS: the melody leads, and the rest leaves it room. */
const balance: Record<Note['part'] | 'drums', number> = { lead: -20, bass: -24, chords: -26.5, drums: -30 };

/** One turn of the piece; played again and again it has no seam. */
export function playTune(tune: Tune): Float32Array {
  const { mood } = tune;
  const random = seededRandom(tune.seed);
  const score = compose(tune);
  const eighth = 30 / mood.tempo;
  const length = Math.round(score.bars * 8 * eighth * RATE) / RATE;
  const swung = (at: number) => (at + (at % 2 ? mood.swing : 0)) * eighth;

  const parts = { lead: silence(length + TAIL), bass: silence(length + TAIL), chords: silence(length + TAIL) };
  for (const { part, instrument, pitch, at, eighths, loudness } of score.notes) {
    const hertz = 440 * 2 ** ((pitch - 69) / 12);
    const sound = instruments[instrument](hertz, eighths * eighth, random);
    mix(parts[part], sound, swung(at) + late(random), loudness * (0.92 + random() * 0.16));
  }
  const drums = silence(length + TAIL);
  for (const { drum, bar } of grooves[mood.groove]) {
    const hit = playOnce(drum, 1, random);
    for (let at = 0; at < score.bars * 8; at++) {
      const strength = strengths[bar[at % 8]] * ((drum as Layer).loudness ?? 1);
      if (strength) mix(drums, hit, swung(at) + late(random), strength * (0.9 + random() * 0.2));
    }
  }
  return foldTail(inRoom(together({ ...parts, drums }), mood.room), length);
}

function together(parts: Record<keyof typeof balance, Float32Array>): Float32Array {
  const all = new Float32Array(parts.lead.length);
  for (const [name, wish] of Object.entries(balance)) {
    const part = parts[name as keyof typeof balance];
    const level = loudness(part);
    if (level > -Infinity) mix(all, part, 0, 10 ** ((wish - level) / 20));
  }
  return all;
}

const strengths: Record<string, number> = { X: 0.9, x: 0.55, '.': 0 };

/** Players are never quite together. */
const late = (random: Random) => random() * 0.009;
