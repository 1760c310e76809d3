import type { Layer, Tune } from '#art/sound/index';
import { compose } from './composer.ts';
import { playOnce } from './effect.ts';
import { grooves, instruments } from './instruments.ts';
import { type Random, seededRandom } from './random.ts';
import { inRoom } from './room.ts';
import { foldTail, mix, RATE, silence } from './samples.ts';

/** How long the last notes may ring on into the next turn. */
const TAIL = 4;

/** One turn of the piece; played again and again it has no seam. */
export function playTune(tune: Tune): Float32Array {
  const { mood } = tune;
  const random = seededRandom(tune.seed);
  const score = compose(tune);
  const eighth = 30 / mood.tempo;
  const swung = (at: number) => (at + (at % 2 ? mood.swing : 0)) * eighth;
  const length = score.bars * 8 * eighth;
  const dry = silence(length + TAIL);

  for (const { instrument, pitch, at, eighths, loudness } of score.notes) {
    const hertz = 440 * 2 ** ((pitch - 69) / 12);
    const sound = instruments[instrument](hertz, eighths * eighth, random);
    mix(dry, sound, swung(at) + late(random), loudness * (0.92 + random() * 0.16));
  }
  for (const { drum, bar } of grooves[mood.groove]) {
    const hit = playOnce(drum, 1, random);
    for (let at = 0; at < score.bars * 8; at++) {
      const strength = strengths[bar[at % 8]] * ((drum as Layer).loudness ?? 1);
      if (strength) mix(dry, hit, swung(at) + late(random), strength * (0.9 + random() * 0.2));
    }
  }
  return foldTail(inRoom(dry, mood.room), Math.round(length * RATE) / RATE);
}

const strengths: Record<string, number> = { X: 0.9, x: 0.55, '.': 0 };

/** Players are never quite together. */
const late = (random: Random) => random() * 0.009;
