/** In what find-list levels differ from each other. */
import type { ScrollView } from '#engine';

export interface FindListRules {
  /**
   * Where taps are looked at. "spots": on the hit nodes and on what has `initClick`; beside them is a miss.
   * "picture": anywhere on the bare picture.
   */
  taps: 'spots' | 'picture';
  /** The shared sound for a wrong tap plays at every tap on the bare picture that finds nothing. */
  errorClick: boolean;
  /** What a tap that decides nothing costs, and the sound of the level that it plays. */
  miss: { costsTime: boolean; sound?: string };
  /** Seconds between a find and its count. */
  countsAfter: number;
  /** The first find that scrolls the list. */
  scrollsFrom: number;
  scrollSeconds: number;
  /** Finds that win; as many as there are hit nodes when left out. */
  goal?: number;
  /** Seconds from the last count to `gameWin`, and the delay given to it. */
  win: { after: number; delay: number };
}

export const findListRules: FindListRules = {
  taps: 'spots',
  errorClick: true,
  miss: { costsTime: true },
  countsAfter: 0.1,
  scrollsFrom: 5,
  scrollSeconds: 0.1,
  win: { after: 0.5, delay: 1.5 },
};

/** Taps count anywhere on the picture, and one in vain costs nothing. */
export const freeTapRules: FindListRules = {
  ...findListRules,
  taps: 'picture',
  errorClick: false,
  miss: { costsTime: false },
};

const SLOT = 80;
const GAP = 24;

/** Brings the slot of the n-th find into view, the first being 1; the list stays where it is before `scrollsFrom`. */
export function scrollToFind(list: ScrollView, find: number, { scrollsFrom, scrollSeconds }: FindListRules): void {
  if (find >= scrollsFrom) list.scrollToOffset({ x: SLOT + (find - scrollsFrom) * (SLOT + GAP) }, scrollSeconds);
}
