/** Songs whose melody is played along with: score and chart become one row of steps. */
import { type Drum, type Instrument, type Song, type SongNote, song, songClock } from '#art/sound/index';
import { readScore, type WrittenNote } from '#art/sound/score';
import { type ChartNote, hitTime } from '../script/rhythm/chart.ts';

export interface SongStep {
  /** When it sounds. */
  at: number;
  /** The row of the score, and the step in it. */
  phrase: number;
  beat: number;
  /** The degree on which its chord stands. */
  chord: number;
  /** Of the note that the player hits. */
  kind?: number;
  note?: WrittenNote & { seconds: number };
}

interface SongOnChart {
  chart: readonly ChartNote[];
  /** See `readScore`. */
  score: readonly string[];
  tonic: number;
  /** On which step the first note of the chart falls, and how long steps are before it. */
  first: number;
  step: number;
}

export function songSteps({ chart, score, tonic, first, step }: SongOnChart): SongStep[] {
  const { notes } = readScore([...score], tonic);
  const time = songClock(chart.map(hitTime), first, step);
  const kinds = new Map(time.steps.map((at, index) => [at, chart[index]!.type]));
  const steps: SongStep[] = [];
  for (const [phrase, row] of score.entries()) {
    const own = notes.filter(note => note.phrase === phrase);
    const { length } = row.split(';')[0]!.trim().split(/\s+/);
    const start = steps.length;
    for (let beat = 0; beat < length; beat++) {
      const index = start + beat;
      const note = own.find(({ at }) => at === index);
      const kind = kinds.get(index);
      if (kind && !note) throw new Error(`Nothing sounds at step ${beat} of "${row}", where the player hits`);
      steps.push({
        at: time(index),
        phrase,
        beat,
        chord: (own.filter(({ at }) => at <= index).at(-1) ?? own[0]!).chord,
        kind,
        note: note && { ...note, seconds: time(index + note.steps) - time(index) },
      });
    }
  }
  return steps;
}

export type Struck = readonly [player: Instrument | Drum, loudness: number, pitch?: number];

/** All that sounds at the moment of each step that has it. */
export const strikes = (steps: readonly SongStep[], struckAt: (step: SongStep) => readonly Struck[]): SongNote[] =>
  steps.flatMap(step => struckAt(step).map(([player, loudness, pitch]) => ({ at: step.at, player, loudness, pitch })));

/** Wood, before the first note; the first is hardly heard, and begins the sound. */
export const countIn = (times: readonly number[]): SongNote[] => [
  { at: 0.003, player: 'templeBlocks', pitch: 60, loudness: 0.2 },
  ...times.map((at, index): SongNote => {
    const isLast = index === times.length - 1;
    return { at, player: 'templeBlocks', pitch: isLast ? 62 : 60, loudness: isLast ? 1.3 : 1 };
  }),
];

/** A hit of the player's own. */
export const struck = (notes: readonly Struck[]): Song =>
  song({
    seconds: 0.6,
    loudness: -19,
    parts: [{ loudness: -19, notes: notes.map(([player, loudness, pitch]) => ({ at: 0, player, loudness, pitch })) }],
  });
