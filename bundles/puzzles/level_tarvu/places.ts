/**
 * Where tiles lie. Each group is a layer, drawn as it looks: eight in a row lie edge to edge, and seven lie upon the seams
 * between them.
 */
import type { Stage } from './stages.ts';

export const TILE = { width: 88, height: 90 };
const STEP = { x: 90, y: 92 };
/** The board's middle lies above that of the whole, since the stacks lie below it. */
const RAISED = 50;
const STACKS = -324;
/** Higher layers lie a little further up, so that one sees how high a pile is. */
const LIFT = 1.6;

export type Place = readonly [x: number, y: number];

function drawn(rows: string): Place[] {
  const lines = rows.trim().split(/\s+/);
  return lines.flatMap((line, row) =>
    [...line].flatMap((mark, column): Place[] =>
      mark === 'x'
        ? [[(column - (line.length - 1) / 2) * STEP.x, ((lines.length - 1) / 2 - row) * STEP.y + RAISED]]
        : [],
    ),
  );
}

/** In the order of their numbers. */
export const groups: Place[][] = [
  `xxx
   xxx`,
  `xxx`,
  `...x...
   .x...x.
   .......
   .......
   .x...x.
   ...x...`,
  `.x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.`,
  `x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x`,
  `x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x`,
  `x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x`,
  `.x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.`,
  `.x...x.
   x..x..x
   .......
   .......
   x..x..x
   .x...x.`,
  `xxxxxxx`,
  `x......x
   x......x`,
  `.xxxxx.`,
  `.x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.
   x.x..x.x
   .x.xx.x.`,
  `x.....x
   ..x.x..
   .......
   .......
   ..x.x..
   x.....x`,
].map(drawn);

/** The last one lies on top. */
export const stacks: [Place[], Place[]] = [-1, 1].map(side =>
  Array.from({ length: 8 }, (_, index): Place => [side * (322 - index * 14), STACKS]),
) as [Place[], Place[]];

/** Taken in this order when a stage's own groups have too few places. */
const addExLayer = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

export interface Layers {
  /** From the bottom up, with exactly as many places as there are tiles. */
  places: Place[][];
  /** So many of them, the first ones, are stacks. */
  stacks: number;
}

export function layersOf({ layer, exLayer, surname }: Stage): Layers {
  const places = exLayer.map((count, side) => stacks[side]!.slice(0, count)).filter(stack => stack.length > 0);
  const used = places.length;
  let left = surname.reduce((sum, { quantity }) => sum + quantity, 0) - places.flat().length;
  for (const group of [...layer, ...addExLayer]) {
    if (left <= 0) break;
    const lift = places.length * LIFT;
    places.push(groups[group]!.slice(0, left).map(([x, y]) => [x, y + lift]));
    left -= groups[group]!.length;
  }
  return { places, stacks: used };
}

const SHARE = 4 / 5;

/** For each place, counted through all layers, those whose tiles keep the one there from being taken. */
export function coversOf({ places, stacks }: Layers): number[][] {
  const all = places.flatMap((layer, index) => layer.map(([x, y]) => ({ layer: index, x, y })));
  return all.map((own, index) =>
    all.flatMap((other, place) => {
      const covers =
        own.layer < stacks
          ? other.layer === own.layer && place > index
          : other.layer > own.layer &&
            Math.abs(other.x - own.x) <= TILE.width * SHARE &&
            Math.abs(other.y - own.y) <= TILE.height * SHARE;
      return covers ? [place] : [];
    }),
  );
}
