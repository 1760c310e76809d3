/** Writes a piece of music: harmony and pace come from the mood, the melody from the seed, or it is an old one. */
import { type Drum, type Instrument, type Mood, near, readScore, type Tune } from '#art/sound/index';
import { type Random, seededRandom } from '#engine/random';

export interface Note {
  part: 'lead' | 'answer' | 'chords' | 'bass' | 'drums';
  player: Instrument | Drum;
  /** As MIDI counts: 60 is middle C, 1 is a semitone. */
  pitch?: number;
  /** In eighths from the beginning. */
  at: number;
  eighths: number;
  loudness: number;
}

export interface Piece {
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

export const compose = (tune: Tune): Piece => (tune.melody ? arrange(tune.mood, tune.melody) : invent(tune));

/** A written melody, whose phrases ask and answer. */
function arrange(mood: Mood, melody: string[]): Piece {
  const { notes, steps } = readScore(melody, mood.tonic);
  const chordAt = (eighth: number) => notes.filter(({ at }) => at <= eighth).at(-1)!.chord;
  const sung = notes.map(({ at, steps, pitch, phrase }) =>
    melodyNote(mood, phrase % 2 === 1, { pitch, at, eighths: steps, loudness: at % BAR ? 0.85 : 1 }),
  );
  const bars = steps / BAR;
  const band = Array.from({ length: bars }, (_, bar) => {
    const at = bar * BAR;
    return accompany(mood, [chordAt(at), chordAt(at + BAR / 2)], at);
  });
  return { notes: [...sung, ...band.flat()], bars };
}

const later = (note: Note, eighths: number): Note => ({ ...note, at: note.at + eighths });

/** Each instrument sings where it sounds best. */
function melodyNote(mood: Mood, isAnswer: boolean, note: Omit<Note, 'part' | 'player'> & { pitch: number }): Note {
  const player = isAnswer ? mood.answer : mood.lead;
  return { ...note, part: isAnswer ? 'answer' : 'lead', player, pitch: note.pitch + (octaves[player] ?? 1) * 12 };
}

const octaves: Partial<Record<Instrument, number>> = {
  ...{ musicBox: 2, celesta: 2, xylophone: 2 },
  ...{ guitar: 0, accordion: 0, clarinet: 0, trumpet: 0, shawm: 0 },
};

function invent({ mood, seed, seconds }: Tune): Piece {
  const random = seededRandom(seed * 1000 + mood.tempo + mood.tonic);
  const phraseSeconds = (PHRASE * 4 * 60) / mood.tempo;
  const count = Math.max(1, Math.round(seconds / phraseSeconds));
  const themes = shuffled(mood.phrases, random).map((chords, i) => writePhrase(mood, chords, i === 1, random));
  const notes = formOf(count).flatMap((theme, i) =>
    themes[theme % themes.length].map(note => later(note, i * PHRASE * BAR)),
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

function writePhrase(mood: Mood, chords: number[], isAnswer: boolean, random: Random): Note[] {
  const melody = writeMelody(mood, chords, isAnswer, random);
  return [...melody, ...chords.flatMap((chord, bar) => accompany(mood, [chord, chord], bar * BAR))];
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
const accents = [1, 0.2, 0.6, 0.4, 0.85, 0.2, 0.6, 0.35];

/** A rhythm with about as many notes as the mood wishes. */
function inventRhythm(mood: Mood, random: Random): number[] {
  const wish = mood.notes + random() - 0.5;
  const order = accents
    .map((accent, eighth) => ({ eighth, place: eighth === 0 ? 2 : accent * (0.4 + random()) }))
    .sort((a, b) => b.place - a.place);
  return order
    .slice(0, Math.max(2, Math.round(wish)))
    .map(({ eighth }) => eighth)
    .sort((a, b) => a - b);
}

/** Mostly steps in one direction, now and then a leap, a turn or the same note again. */
function inventMotif(mood: Mood, direction: number, random: Random): Motif {
  const rhythm = inventRhythm(mood, random);
  const moves = rhythm.map(() => {
    const chance = random();
    if (chance < 0.1) return 0;
    if (chance < 0.35) return -direction;
    return chance < 0.55 ? 2 * direction : direction;
  });
  return { rhythm, moves };
}

/** Question, answer, question again on its new chord, and a long note to breathe on. */
function writeMelody(mood: Mood, chords: number[], isAnswer: boolean, random: Random): Note[] {
  const direction = random() < 0.6 ? 1 : -1;
  const question = inventMotif(mood, direction, random);
  const answer = inventMotif(mood, -direction, random);
  const rest = { rhythm: question.rhythm.filter(eighth => eighth < 4).slice(0, 3), moves: answer.moves };
  let step = direction > 0 ? 2 : 7;
  return [question, answer, question, rest].flatMap((motif, bar) =>
    motif.rhythm.map((eighth, i): Note => {
      const isStrong = eighth % 4 === 0 || i === motif.rhythm.length - 1;
      step = nextStep(mood, step, bar + i ? motif.moves[i] : 0, isStrong ? chords[bar] : null);
      const end = motif.rhythm[i + 1] ?? BAR;
      return melodyNote(mood, isAnswer, {
        pitch: pitchOf(mood, step, chords[bar]),
        at: bar * BAR + eighth,
        eighths: Math.min(end - eighth, LONGEST),
        loudness: eighth === 0 ? 1 : eighth % 2 ? 0.72 : 0.86,
      });
    }),
  );
}

/** A singer must breathe. */
const LONGEST = 5;

/** Where the melody goes from a step; on strong beats it rests on a note of the chord. */
function nextStep(mood: Mood, from: number, move: number, chord: number | null): number {
  // Turns back before it leaves the middle of the voice.
  const wish = from + move > 9 || from + move < -1 ? from - move : from + move;
  const fits = (step: number) => singable(mood, step) && (chord === null || inChord(step, chord));
  return nearest(wish, step => fits(step) && (move === 0 || step !== from));
}

/** Chords and bass of one bar; its second half may stand on another chord. */
function accompany(mood: Mood, chords: [number, number], at: number): Note[] {
  const changes = chords[0] !== chords[1];
  const step = (chord: number, above: number) => pitchOf(mood, chord - 1 + above, chord);
  const [first, second] = chords.map(chord =>
    [0, 2, 4].map(third => near(step(chord, third), 60)).sort((a, b) => a - b),
  );
  const voices = (eighth: number) => (eighth < 4 ? first : second);
  const note = (pitch: number, eighth: number, eighths: number, loudness = 1): Note => ({
    part: 'chords',
    player: mood.chords,
    pitch,
    at: at + eighth,
    eighths,
    loudness,
  });
  const bass = (eighth: number, eighths: number): Note => {
    const pitch = eighth && !changes ? step(chords[0], 4) : step(chords[eighth ? 1 : 0], 0);
    return { part: 'bass', player: mood.bass, pitch: near(pitch, 45), at: at + eighth, eighths, loudness: 1 };
  };
  switch (mood.figure) {
    case 'held': {
      const starts = changes ? [0, 4] : [0];
      const eighths = 8 / starts.length;
      return starts.flatMap(start => [
        bass(start, eighths),
        ...voices(start).map(pitch => note(pitch, start, eighths)),
      ]);
    }
    case 'broken': {
      const order = [0, 1, 2, 1, 0, 2, 1, 2];
      return [bass(0, 4), bass(4, 4), ...order.map((voice, i) => note(voices(i)[voice], i, 2, i % 4 ? 0.8 : 1))];
    }
    case 'offbeat':
      return [bass(0, 2), bass(4, 2), ...[2, 6].flatMap(i => voices(i).map(pitch => note(pitch, i, 1)))];
  }
}
