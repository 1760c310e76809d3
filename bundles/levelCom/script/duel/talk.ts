/** Who asks what in a quiz. The words themselves stand in the language table, under these ids. */
import type { Speaker } from '#art/sound/cast';
import type { SpokenLine } from '#art/sound/lines';

/** The first two are also the names of their sounds; nobody reads out what is wrong. */
export type TalkRow = readonly [question: number, right: number, wrong: number, other: number];

export interface TalkTable {
  /** The voice of the player's figure, "sk_role". */
  player: Speaker;
  /** By the number of the figure: 2 is "sk_role_2". */
  opponents: Readonly<Record<number, { speaker: Speaker; rows: readonly TalkRow[] }>>;
}

/** What that opponent asks, and what should be replied, row by row. */
export function spokenWith(
  { player, opponents }: TalkTable,
  id: number,
  textOf: (id: string) => string,
): { asked: SpokenLine; right: SpokenLine }[] {
  const { speaker, rows } = opponents[id]!;
  return rows.map(([question, right]) => ({
    asked: { speaker, clip: `${question}`, text: textOf(`${question}`), who: `role_${id}` },
    right: { speaker: player, clip: `${right}`, text: textOf(`${right}`), who: 'role' },
  }));
}
