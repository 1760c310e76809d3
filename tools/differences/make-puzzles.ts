/** Makes the puzzles of one place. Runs in a thread. */
import type { State } from '#art/differences';
import { pictureSize } from '#art/differences/size';
import { type Random, seededRandom, shuffled } from '#engine/random';
import { FINGER, faultsOf, isPlain, overlap, type Puzzle, type Region } from './puzzle.ts';
import { type DrawnPart, Scenery } from './scenery.ts';
import { amountSeen, type Box, boxAround, compare, contrast, countSpots } from './sight.ts';

export interface SwitchInfo {
  name: string;
  looks: number;
  isRead: boolean;
}

/** From 0, what is seen at once, to 2, what takes a while: one for each difference. */
export type Recipe = (0 | 1 | 2)[];

interface Difference {
  name: string;
  looks: [number, number];
  seen: number;
  region: Region;
  hardness: number;
}

/** Whoever changes a drawing a little later on need not make all puzzles anew. */
const GENEROSITY = 1.2;
/** Half of the picture has changed: nothing to search for. */
const MOST_SEEN = 7000;
/** Around what differs. */
const MARGIN = 8;
/** In one third of the width. */
const MOST_TOGETHER = 3;
/** So many of the things that are alike in both pictures look otherwise than usual. */
const DECOYS = 0.4;
const ATTEMPTS = 300;

export async function makePuzzles(
  parts: DrawnPart[],
  switches: SwitchInfo[],
  recipes: Recipe[],
  seed: number,
): Promise<Puzzle[]> {
  const scenery = await Scenery.load(parts);
  const read = new Set(switches.filter(({ isRead }) => isRead).map(({ name }) => name));
  const chance = seededRandom(seed);
  let left = findDifferences(scenery, switches);
  let before: string[] = [];

  const make = (recipe: Recipe): Puzzle => {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      // Things of the puzzle before come back only when there is nothing else.
      const fresh = attempt < ATTEMPTS / 2 ? left.filter(({ name }) => !before.includes(name)) : left;
      const chosen = choose(fresh, recipe, chance);
      const puzzle = chosen && compose(scenery, switches, chosen, chance);
      if (!puzzle || faultsOf(puzzle, scenery, read).length) continue;
      left = left.filter(difference => !chosen.includes(difference));
      before = chosen.map(({ name }) => name);
      return puzzle;
    }
    throw new Error(`Its ${left.length} last differences give no puzzle of ${recipe.length}: it needs more switches`);
  };
  return recipes.map(make);
}

// ---- what can differ

/** Any two looks of a switch, if one can tell them apart; a third each is easy, middling and hard. */
function findDifferences(scenery: Scenery, switches: SwitchInfo[]): Difference[] {
  const found = switches.flatMap(({ name, looks, isRead }) => {
    const shots = Array.from({ length: looks }, (_, look) => scenery.shoot({ [name]: look }));
    return shots.flatMap((one, first) =>
      shots.slice(first + 1).flatMap((other, index) => {
        const distances = compare(one, other);
        const box = boxAround(distances);
        const seen = amountSeen(distances);
        if (!box || seen > MOST_SEEN || countSpots(distances) > 1) return [];
        if (!isPlain(seen, contrast(one, other, box), isRead, GENEROSITY)) return [];
        return [{ name, looks: [first, first + 1 + index] as [number, number], seen, region: regionAround(name, box) }];
      }),
    );
  });
  found.sort((one, other) => other.seen - one.seen);
  return found.map((difference, rank) => ({ ...difference, hardness: Math.floor((rank * 3) / found.length) }));
}

function regionAround(name: string, { x, y, width, height }: Box): Region {
  const along = (start: number, length: number, whole: number) => {
    const side = Math.max(FINGER, length + 2 * MARGIN);
    const from = Math.round(start + length / 2 - side / 2);
    return [Math.max(0, Math.min(from, whole - side)), Math.min(side, whole)] as const;
  };
  const [left, wide] = along(x, width, pictureSize.width);
  const [top, high] = along(y, height, pictureSize.height);
  return { name, x: left, y: top, width: wide, height: high };
}

// ---- choosing

function choose(from: Difference[], recipe: Recipe, chance: Random): Difference[] | null {
  const chosen: Difference[] = [];
  for (const hardness of shuffled(recipe, chance)) {
    const far = (difference: Difference) => Math.abs(difference.hardness - hardness);
    const candidates = shuffled(from, chance).filter(difference => fits(difference, chosen));
    const [next] = candidates.sort((one, other) => far(one) - far(other));
    if (!next) return null;
    chosen.push(next);
  }
  return chosen;
}

function fits({ name, region }: Difference, chosen: Difference[]): boolean {
  if (chosen.some(other => other.name === name || overlap(other.region, region))) return false;
  return chosen.filter(other => third(other.region) === third(region)).length < MOST_TOGETHER;
}

const third = ({ x, width }: Box) => Math.floor((x + width / 2) / (pictureSize.width / 3));

// ---- putting it together

function compose(scenery: Scenery, switches: SwitchInfo[], chosen: Difference[], chance: Random): Puzzle | null {
  const alike: State = {};
  for (const { name, looks } of switches) {
    const look = Math.floor(chance() * looks);
    if (look && chance() < DECOYS) alike[name] = look;
  }
  const [up, down] = [{ ...alike }, { ...alike }];
  for (const { name, looks } of chosen) {
    const [above, below] = shuffled(looks, chance);
    set(up, name, above!);
    set(down, name, below!);
  }
  // Hints begin with what is hardest to see.
  const order = [...chosen].sort((one, other) => one.seen - other.seen);
  const regions: Region[] = [];
  for (const { name } of order) {
    // Things stand before each other: where a difference is seen depends on the rest.
    const changed = { ...up };
    set(changed, name, down[name] ?? 0);
    const box = boxAround(compare(scenery.shoot(up), scenery.shoot(changed)));
    if (!box) return null;
    regions.push(regionAround(name, box));
  }
  return { up, down, regions };
}

/** The usual look goes without saying. */
function set(state: State, name: string, look: number): void {
  if (look) state[name] = look;
  else delete state[name];
}
