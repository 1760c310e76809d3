/** Melodies written down as in a song book: the degrees of the major scale, one sign for each step of time. */

export interface WrittenNote {
  /** Steps from the beginning, and how many it lasts. */
  at: number;
  steps: number;
  /** As MIDI counts: 60 is middle C, 1 is a semitone. */
  pitch: number;
  /** The degree on which the chord under it stands. */
  chord: number;
  /** Which line it stands in, from 0. */
  phrase: number;
}

export interface Score {
  notes: WrittenNote[];
  steps: number;
}

const MAJOR = [0, 2, 4, 5, 7, 9, 11];

/**
 * Each line is a phrase: `5 . 1' - 6, 1 ; 1144`. `1` to `7` are degrees, `'` is an octave up and `,` one down, `-` holds
 * on and `.` rests. After the semicolon stands one chord for each note. `tonic` is the pitch of `1`.
 */
export function readScore(lines: string[], tonic: number): Score {
  const notes: WrittenNote[] = [];
  let steps = 0;
  for (const [phrase, line] of lines.entries()) {
    const [melody, chords] = line.split(';').map(part => part.trim().split(/\s+/));
    const roots = [...chords.join('')].map(Number);
    if (melody.filter(isNote).length !== roots.length) throw new Error(`"${line}" wants one chord for each note`);
    for (const sign of melody) {
      if (isNote(sign)) notes.push({ at: steps, steps: 1, pitch: pitchOf(sign, tonic), chord: roots.shift()!, phrase });
      else if (sign === '-') notes.at(-1)!.steps++;
      steps++;
    }
  }
  return { notes, steps };
}

const isNote = (sign: string) => /^[1-7][',]*$/.test(sign);

function pitchOf(sign: string, tonic: number): number {
  const octaves = sign.split("'").length - sign.split(',').length;
  return tonic + MAJOR[Number.parseInt(sign, 10) - 1] + 12 * octaves;
}

/** The three pitches of the chord on that degree, from its root upwards. */
export const chordOn = (degree: number, tonic: number): number[] =>
  [0, 2, 4].map(third => {
    const step = degree - 1 + third;
    return tonic + MAJOR[step % 7] + (step >= 7 ? 12 : 0);
  });

/** The same note in the octave around the centre. */
export const near = (pitch: number, centre: number): number => pitch - 12 * Math.round((pitch - centre) / 12);
