/** A large sign in which smaller ones hide, as its level reads it. */
export interface StrokeSign {
  /** The hidden signs and how they are read, both joined by "、". */
  idiomRes: string;
  topic: string;
  /** For each of them, all choices of strokes that form it. */
  AnswerArr: number[][][];
  /** How many have to be found. */
  wordNum: number;
  wordParts: number;
  /** Where the pieces lie: all x, then all y. */
  partsPos: [x: number[], y: number[]];
  /** Both belong to the names of its pictures. */
  cfgNum: number;
  name: string;
}

export const pictureOf = ({ cfgNum }: Pick<StrokeSign, 'cfgNum'>, word: string): string =>
  `image/zzry${cfgNum}_${word}`;
