/** Many people who come into one picture, some of them only when somebody they need is there. */
import type { Speaker } from '#art/sound/cast';
import type { SpokenLine } from '#art/sound/lines';
import type { Piece } from './place.ts';

export interface Member {
  /** Under the portrait in the tray. */
  title: string;
  /** On the shadow in the picture. */
  sign: string;
  /** The feet, in the field. */
  place: [x: number, y: number];
  /** Standing. */
  height: number;
  voice: Speaker;
  /** The sound of the quote, which is said in the picture. */
  clip: string;
  quote: string;
  /** One of these is there already. */
  after?: string[];
  /** What is said as long as none of them is. */
  waits?: string;
}

export type Ensemble = Record<string, Member>;

/** For `assemble`. */
export const members = (
  everybody: Ensemble,
  quotes: Record<string, SpokenLine>,
  calls: Record<string, SpokenLine>,
): Piece[] =>
  Object.entries(everybody).map(([piece, { after }]) => ({ piece, after, early: calls[piece], says: quotes[piece] }));
