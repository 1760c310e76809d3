/** Which signs can be made from which tiles, and where in the tray a tile belongs. */
import type { Sign } from './stages.ts';

/** A sign of the text that waits for its parts. */
export interface Target {
  index: number;
  name: string;
  /** The ways to make it. */
  ids: string[][];
  isComplete: boolean;
}

export interface Part {
  wordId: string;
}

export const targetsOf = (word: Sign[]): Target[] =>
  word.map(({ id, name }, index) => ({
    index,
    name,
    ids: id.split(';').map(way => way.split(',')),
    isComplete: false,
  }));

/** The first open sign that is this part alone, and nothing else. */
export const directTarget = (targets: Target[], id: string): Target | undefined =>
  targets.find(({ isComplete, ids }) => !isComplete && ids.length === 1 && ids[0]!.length === 1 && ids[0]![0] === id);

export const relevantTargets = (targets: Target[], id: string): Target[] =>
  targets.filter(({ isComplete, ids }) => !isComplete && ids.some(way => way.includes(id)));

/** The parts that one way takes, each tile once; none when one is missing. */
function partsFor<Tile extends Part>(way: string[], tiles: Tile[]): Tile[] | null {
  const picked: Tile[] = [];
  for (const id of way) {
    const tile = tiles.find(tile => tile.wordId === id && !picked.includes(tile));
    if (!tile) return null;
    picked.push(tile);
  }
  return picked;
}

interface Made<Tile> {
  target: Target;
  parts: Tile[];
}

/** The open signs that the tiles make, in the order of the text. */
function* signsOf<Tile extends Part>(targets: Target[], tiles: Tile[]): Generator<Made<Tile>> {
  for (const target of targets) {
    if (target.isComplete) continue;
    for (const way of target.ids) {
      const parts = partsFor(way, tiles);
      if (parts) yield { target, parts };
    }
  }
}

/** The first of them whose parts suit. */
export function findSign<Tile extends Part>(
  targets: Target[],
  tiles: Tile[],
  suit: (parts: Tile[]) => boolean = () => true,
): Made<Tile> | undefined {
  for (const made of signsOf(targets, tiles)) if (suit(made.parts)) return made;
  return undefined;
}

/** What helps most: a sign that frees the tray, by as few taps as can be, and by no more than there is room for. */
export function adviseSign<Tile extends Part>(
  targets: Target[],
  tray: Tile[],
  free: Tile[],
  room: number,
): Made<Tile> | undefined {
  const taps = ({ parts }: Made<Tile>) => parts.filter(tile => free.includes(tile)).length;
  const frees = ({ parts }: Made<Tile>) => parts.filter(tile => tray.includes(tile)).length;
  return [...signsOf(targets, [...tray, ...free])]
    .filter(made => taps(made) <= room)
    .sort(
      (one, other) =>
        Number(!frees(one)) - Number(!frees(other)) || taps(one) - taps(other) || frees(other) - frees(one),
    )[0];
}

/** The tray holds something that this sign is made of. */
export const isBegun = ({ ids }: Target, tray: Part[]): boolean =>
  ids.some(way => way.length > 1 && tray.some(({ wordId }) => way.includes(wordId)));

/** Parts of one sign gather side by side, in the order in which they are written. */
export function placeInTray(targets: Target[], tray: Part[], id: string): number {
  const relevant = relevantTargets(targets, id).map(({ ids }) => ({
    ids,
    own: ids
      .filter(way => way.includes(id))
      .pop()!
      .indexOf(id),
  }));
  let place = tray.length;
  for (const [index, { wordId }] of tray.entries()) {
    for (const { ids, own } of relevant) {
      for (const way of ids) {
        if (way.includes(wordId)) place = way.indexOf(wordId) > own ? index : index + 1;
      }
    }
  }
  return place;
}
