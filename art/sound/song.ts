/** Songs whose notes sound at exact times, so that somebody can play along. */
import type { Drum, Instrument } from './players.ts';

export interface SongNote {
  /** In seconds: it is heard at that very moment. */
  at: number;
  player: Instrument | Drum;
  /** As MIDI counts; drums have none. */
  pitch?: number;
  /** How long it is held; struck things ring on by themselves. */
  seconds?: number;
  /** Beside the other notes of its part; 1 unless told. */
  loudness?: number;
}

export interface Part {
  /** In LUFS, before the whole is brought to its own: the parts' balance. */
  loudness: number;
  notes: SongNote[];
}

export interface Song {
  kind: 'song';
  parts: Part[];
  seconds: number;
  /** Of the whole, in LUFS. */
  loudness: number;
}

/**
 * A song from a score and a chart, as rhythm games have them:
 *
 *     const { notes } = readScore(['5 . 5 . 5 6 3 . ; 11111'], 62);
 *     const time = songClock(chart.map(note => note.time + 1 / 12), firstStep, 0.2667);
 *     const lead = notes.map(note => ({ at: time(note.at), player: 'dulcimer', pitch: note.pitch }));
 *     export default { 'audio/bgm': song({ seconds: 37.4, parts: [{ loudness: -18, notes: lead }] }) };
 *
 * The player of the game starts a sound at its first audible sample: begin with a soft note at 0.
 */
export const song = ({ loudness = -20, ...rest }: Omit<Song, 'kind' | 'loudness'> & { loudness?: number }): Song => ({
  kind: 'song',
  loudness,
  ...rest,
});

/**
 * The clock of a song that follows a chart: tells when a step sounds. The chart's moments, in seconds, fall on steps, the
 * first one on `first`. The steps between two of them lie evenly, so that the band never rubs against them; before the first
 * and after the last they are `step` seconds apart.
 */
export function songClock(moments: number[], first: number, step: number): ClockOfSong {
  const steps: number[] = [];
  for (const [i, moment] of moments.entries()) {
    // A little less than half a step is still the same step.
    const gap = i ? Math.max(1, Math.round((moment - moments[i - 1]) / step - 0.01)) : first;
    steps.push((steps.at(-1) ?? 0) + gap);
  }
  const time = (at: number): number => {
    const next = steps.findIndex(known => known >= at);
    if (next === 0) return moments[0] + (at - first) * step;
    if (next < 0) return moments.at(-1)! + (at - steps.at(-1)!) * step;
    const share = (at - steps[next - 1]) / (steps[next] - steps[next - 1]);
    return moments[next - 1] + (moments[next] - moments[next - 1]) * share;
  };
  return Object.assign(time, { steps });
}

export interface ClockOfSong {
  (step: number): number;
  /** The step of each moment. */
  steps: number[];
}
