/** The notes of a song that is played along with. */
export interface ChartNote {
  id: number;
  /** Its kind, from 1. */
  type: number;
  /** Seconds from the start of the song until it is so far before the hit line. */
  time: number;
  /** The phrase that it belongs to. */
  duan: number;
}

/** Pixels of the track in a second. */
export const SPEED = 600;
/** Pixels that a note has left to go at its `time`. */
export const START = 50;

/** When it crosses the hit line, and is to be heard. */
export const hitTime = ({ time }: ChartNote): number => time + START / SPEED;

/** Each phrase is a row of times and kinds: `4.592 1, 5.118 1, 5.914 2`. */
export const readChart = (phrases: readonly string[]): ChartNote[] =>
  phrases
    .flatMap((phrase, index) => phrase.split(',').map(note => ({ note, duan: index + 1 })))
    .map(({ note, duan }, index) => {
      const [time, type] = note.trim().split(' ').map(Number);
      return { id: index + 1, type: type!, time: time!, duan };
    });
