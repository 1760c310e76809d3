import type { Part, SongNote, Tune } from '#art/sound/index';
import { type Random, seededRandom } from '#engine/random';
import { playTogether } from './band.ts';
import { compose, type Note } from './composer.ts';
import { grooves } from './grooves.ts';
import { inRoom } from './room.ts';
import { foldTail, RATE } from './samples.ts';

/** How long the last notes may ring on into the next turn, in seconds. */
const TAIL = 4;

/** Loudness beside each other in LUFS: the melody leads, and the rest leaves it room. */
const balance: Record<Note['part'], number> = { lead: -20, answer: -20, bass: -24, chords: -26.5, drums: -30 };

/** One turn of the piece; played again and again it has no seam. */
export async function playTune(tune: Tune): Promise<Float32Array> {
  const { mood } = tune;
  const random = seededRandom(tune.seed);
  const eighth = 30 / mood.tempo;
  const { notes, bars } = compose(tune);
  const length = Math.round(bars * 8 * eighth * RATE) / RATE;

  const perform = ({ player, pitch, at, eighths, loudness }: Note): SongNote => ({
    player,
    pitch,
    at: (at + (at % 2 ? mood.swing : 0)) * eighth + late(random),
    seconds: eighths * eighth,
    loudness: loudness * (0.92 + random() * 0.16),
  });
  const all = [...notes, ...drumming(grooves[mood.groove], bars)];
  const parts = Object.entries(balance).map(
    ([name, loudness]): Part => ({ loudness, notes: all.filter(({ part }) => part === name).map(perform) }),
  );
  return foldTail(inRoom(await playTogether(parts, length + TAIL), mood.room), length);
}

const strengths: Record<string, number> = { X: 0.9, x: 0.55 };

function drumming(groove: (typeof grooves)[keyof typeof grooves], bars: number): Note[] {
  const bar = Object.entries(groove).flatMap(([drum, beats]) =>
    [...beats].flatMap((beat, at): Note[] => {
      const player = drum as keyof typeof groove;
      return beat in strengths ? [{ part: 'drums', player, at, eighths: 1, loudness: strengths[beat] }] : [];
    }),
  );
  return Array.from({ length: bars }, (_, i) => bar.map(note => ({ ...note, at: note.at + i * 8 }))).flat();
}

/** Players are never quite together. */
const late = (random: Random) => random() * 0.009;
