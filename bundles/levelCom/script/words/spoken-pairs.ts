import type { Saying, SpokenLine } from '#art/sound/lines';
import type { PairRow } from './pairs.ts';

type Manner = Omit<Saying, 'text'> & Pick<SpokenLine, 'speaker'>;
type Said = 'says' | 'over' | 'why';

/** All that is said of the pairs of a row, by its words. Tells who says it, and how, of each pair. */
export function spokenPairs(row: PairRow, manner: (index: number, said: Said) => Manner): Record<string, SpokenLine> {
  const said: Record<Said, string[]> = { says: row.left.soundFile, over: row.overSound, why: row.errorSound };
  const lines = (Object.keys(said) as Said[]).flatMap(kind =>
    said[kind].map((text, index): [string, SpokenLine] => [text, { text, clip: text, ...manner(index, kind) }]),
  );
  return Object.fromEntries(lines);
}
