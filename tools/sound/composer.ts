/** Writes a piece of music: harmony and pace come from the mood, the melody from the seed. */
import type { Instrument, Mood, Tune } from '#art/sound/index';
import { type Random, seededRandom } from './random.ts';

export interface Note {
  instrument: Instrument;
  /** As MIDI counts: 60 is middle C, 1 is a semitone. */
  pitch: number;
  /** In eighths from the beginning. */
  at: number;
  eighths: number;
  loudness: number;
}

export interface Score {
  notes: Note[];
  bars: number;
}

const BAR = 8;
const PHRASE = 4;

/** Semitones above the tonic. */
const scales: Record<Mood['scale'], number[]> = {
  major: [0, 2, 4, 5, 7, 9, 11],
  pentatonic: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  harmonicMinor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
};

export function compose({ mood, seed, seconds }: Tune): Score {
  const random = seededRandom(seed);
  const phraseSeconds = (PHRASE * 4 * 60) / mood.tempo;
  const count = Math.max(1, Math.round(seconds / phraseSeconds));
  const themes = shuffled(mood.phrases, random).map(chords => writePhrase(mood, chords, random));
  const notes = formOf(count).flatMap((theme, i) =>
    themes[theme % themes.length].map(note => ({ ...note, at: note.at + i * PHRASE * BAR })),
  );
  return { notes, bars: count * PHRASE };
}

/** Which theme each phrase plays: the first one comes back, so that an ear can hold on to it. */
function formOf(phrases: number): number[] {
  const form = [0, 0, 1, 0, 2, 1];
  return phrases === 2 ? [0, 1] : phrases === 3 ? [0, 1, 0] : Array.from({ length: phrases }, (_, i) => form[i % 6]);
}

function shuffled<T>(list: T[], random: Random): T[] {
  return list
    .map(item => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

function writePhrase(mood: Mood, chords: number[], random: Random): Note[] {
  return [...writeMelody(mood, chords, random), ...chords.flatMap((chord, bar) => accompany(mood, chord, bar * BAR))];
}

/** The pitch of a step of the scale (0 is the tonic, 7 its octave) while a chord sounds. */
function pitchOf({ tonic, scale }: Mood, step: number, chord: number): number {
  const octave = Math.floor(step / 7);
  const inOctave = step - octave * 7;
  // The leading note belongs to the dominant only; elsewhere it would sound foreign.
  const raised = scale === 'harmonicMinor' && chord === 5 && inOctave === 6 ? 1 : 0;
  return tonic + octave * 12 + scales[scale][inOctave] + raised;
}

const inChord = (step: number, chord: number) => [0, 2, 4].includes((((step - chord + 1) % 7) + 7) % 7);

/** The fourth and seventh step give a five-note melody its unrest, so it leaves them out. */
const singable = (mood: Mood, step: number) => mood.scale !== 'pentatonic' || ![3, 6].includes(((step % 7) + 7) % 7);

function nearest(step: number, fits: (step: number) => boolean): number {
  for (let away = 0; ; away++) {
    if (fits(step - away)) return step - away;
    if (fits(step + away)) return step + away;
  }
}

interface Motif {
  /** Eighths of the bar on which its notes begin. */
  rhythm: number[];
  /** Steps from each note to the next. */
  moves: number[];
}

/** How readily a note begins on each eighth of a bar. */
const accents = [1, 0.25, 0.6, 0.4, 0.85, 0.25, 0.6, 0.35];

function inventMotif(mood: Mood, random: Random): Motif {
  const wish = mood.notes / accents.reduce((sum, accent) => sum + accent, 0);
  const rhythm = accents.flatMap((accent, eighth) => (eighth === 0 || random() < accent * wish ? [eighth] : []));
  const direction = random() < 0.5 ? -1 : 1;
  const moves = rhythm.map(() => {
    const size = random() < 0.7 ? 1 : 2;
    return random() < 0.7 ? size * direction : -size * direction;
  });
  return { rhythm, moves };
}

/** Question, answer, question again on its new chord, and a long note to breathe on. */
function writeMelody(mood: Mood, chords: number[], random: Random): Note[] {
  const question = inventMotif(mood, random);
  const answer = inventMotif(mood, random);
  const rest = { rhythm: question.rhythm.filter(eighth => eighth < 3), moves: question.moves };
  let step = 4;
  return [question, answer, question, rest].flatMap((motif, bar) => {
    const chord = chords[bar];
    return motif.rhythm.map((eighth, i): Note => {
      step += i ? motif.moves[i - 1] : 0;
      // Gently back to the middle of the voice.
      if (step > 9) step -= 3;
      if (step < 0) step += 3;
      const strong = eighth % 4 === 0 || i === motif.rhythm.length - 1;
      step = nearest(step, s => singable(mood, s) && (!strong || inChord(s, chord)));
      const end = motif.rhythm[i + 1] ?? BAR;
      return {
        instrument: mood.lead,
        pitch: pitchOf(mood, step, chord) + leadShift[mood.lead],
        at: bar * BAR + eighth,
        eighths: end - eighth,
        loudness: eighth === 0 ? 1 : eighth % 2 ? 0.72 : 0.86,
      };
    });
  });
}

/** Each instrument sings where it sounds best. */
const leadShift: Record<Instrument, number> = {
  marimba: 12,
  kalimba: 12,
  musicBox: 24,
  pluck: 12,
  flute: 12,
  pad: 0,
  strings: 12,
  softBass: -24,
  brass: 0,
};

function accompany(mood: Mood, chord: number, at: number): Note[] {
  const root = pitchOf(mood, chord - 1, chord);
  const voices = [0, 2, 4].map(third => near(pitchOf(mood, chord - 1 + third, chord), 60)).sort((a, b) => a - b);
  const note = (pitch: number, eighth: number, eighths: number, loudness: number): Note => ({
    instrument: mood.chords,
    pitch,
    at: at + eighth,
    eighths,
    loudness,
  });
  const low = near(root, 42);
  const fifth = near(pitchOf(mood, chord + 3, chord), 42);
  const bass = (pitch: number, eighth: number, eighths: number): Note => ({
    instrument: 'softBass',
    pitch,
    at: at + eighth,
    eighths,
    loudness: 0.9,
  });
  switch (mood.figure) {
    case 'held':
      return [bass(low, 0, 8), ...voices.map(pitch => note(pitch, 0, 8, 0.4))];
    case 'broken': {
      const order = [0, 1, 2, 1, 0, 2, 1, 2];
      return [bass(low, 0, 4), bass(fifth, 4, 4), ...order.map((v, i) => note(voices[v], i, 2, i % 4 ? 0.36 : 0.45))];
    }
    case 'offbeat':
      return [
        bass(low, 0, 2),
        bass(fifth, 4, 2),
        ...[2, 6].flatMap(eighth => voices.map(pitch => note(pitch, eighth, 1, 0.36))),
      ];
  }
}

/** The same note in the octave around the centre. */
function near(pitch: number, centre: number): number {
  return pitch - 12 * Math.round((pitch - centre) / 12);
}
