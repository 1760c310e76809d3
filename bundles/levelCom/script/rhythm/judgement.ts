/** How good a hit is: by its distance from the line, in pixels of the track. */

/** Skins of the figure that tells it. */
export const MUSIC_WEN_ZI = { MISS: '01', YOU_XIU: '02', WAN_MEI: '03', BU_CUO: '04' } as const;

export type Verdict = (typeof MUSIC_WEN_ZI)[keyof typeof MUSIC_WEN_ZI];

export interface Judgement {
  within: number;
  grade: number;
  words: string;
  skin: Verdict;
}

const judgements: readonly Judgement[] = [
  { within: 37.5, grade: 1, words: '完美', skin: MUSIC_WEN_ZI.WAN_MEI },
  { within: 75, grade: 2, words: '不错', skin: MUSIC_WEN_ZI.YOU_XIU },
  { within: 115.5, grade: 3, words: '一般', skin: MUSIC_WEN_ZI.BU_CUO },
];

export const MISSED = 4;

/** Nothing for a note that is still too far away. */
export const judge = (x: number): Judgement | undefined => judgements.find(({ within }) => Math.abs(x) <= within);
