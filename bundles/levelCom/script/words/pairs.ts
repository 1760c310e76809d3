/** What a matching level is made of: each text on the left belongs to one on the right. The rows stand in pair-rows.ts. */

/** A column of cards. */
export interface Side {
  txtDes: string[];
  /** Height of the letters. */
  fnotSize: number;
  /** Whether the cards show that they can be heard. */
  hasSoundIcon: 0 | 1;
  /** What is heard of each card; the clips are named by their words. */
  soundFile: string[];
}

export interface PairRow {
  left: Side;
  right: Side;
  /** Said when the pair is joined. */
  overSound: string[];
  /**
   * Said when the left card was joined with another one: why that is wrong, without telling what is right. Where there is
   * nothing, the card is heard again.
   */
  errorSound: string[];
}

interface Pair {
  left: string;
  right: string;
  /** The left card, aloud. */
  says?: string;
  over?: string;
  why?: string;
}

/** Column by column. */
export function rowOf(pairs: Pair[], fnotSize = 40): PairRow {
  const all = (read: (pair: Pair) => string | undefined) => pairs.flatMap(pair => read(pair) ?? []);
  const soundFile = all(({ says }) => says);
  return {
    left: { txtDes: all(({ left }) => left), fnotSize, hasSoundIcon: soundFile.length ? 1 : 0, soundFile },
    right: { txtDes: all(({ right }) => right), fnotSize, hasSoundIcon: 0, soundFile: [] },
    overSound: all(({ over }) => over),
    errorSound: all(({ why }) => why),
  };
}
