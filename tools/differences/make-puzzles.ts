/** Makes the puzzles of one place. Runs in a thread. */
import type { State } from '#art/differences';
import { pictureSize } from '#art/differences/size';
import { turned } from '#art/differences/turned';
import { type Random, seededRandom, shuffled } from '#engine/random';
import { FINGER, faultsOf, isPlain, overlap, type Puzzle, type Region, turnsPlainly } from './puzzle.ts';
import { type DrawnPart, Scenery } from './scenery.ts';
import { amountSeen, type Box, boxAround, compare, contrast, countSpots } from './sight.ts';

export interface SwitchInfo {
  name: string;
  looks: number;
  isRead: boolean;
  turns: boolean;
}

/** From 0, what is seen at once, to 3, the same thing looking the other way: one for each difference. */
export type Recipe = (0 | 1 | 2 | 3)[];
const TURNED = 3;

interface Difference {
  name: string;
  looks: readonly [number, number];
  seen: number;
  region: Region;
  hardness: number;
}

/** Whoever changes a drawing a little later on need not make all puzzles anew. */
const GENEROSITY = 1.2;
/** A cake that is turned round looks the same; a duck does not. */
const TURNED_GENEROSITY = 2.5;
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
      const chosen = choose(fresh, recipe, chance, (3 * attempt) / ATTEMPTS);
      const puzzle = chosen && compose(scenery, switches, chosen, chance);
      if (!puzzle || faultsOf(puzzle, scenery, read).length) continue;
      left = left.filter(difference => !chosen.includes(difference));
      before = chosen.map(({ name }) => name);
      return puzzle;
    }
    throw new Error(`Its ${left.length} last differences give no puzzle of ${recipe.length}: it needs more switches`);
  };
  const puzzles: Puzzle[] = [];
  // A feast needs room to choose.
  const feastsFirst = [...recipes.entries()].sort(([, one], [, other]) => other.length - one.length);
  for (const [index, recipe] of feastsFirst) puzzles[index] = make(recipe);
  return puzzles;
}

// ---- what can differ

/** Any two looks of a switch, if one can tell them apart, and each turned round. */
function findDifferences(scenery: Scenery, switches: SwitchInfo[]): Difference[] {
  const numbersOf = ({ looks }: SwitchInfo) => Array.from({ length: looks }, (_, look) => look);
  const others = switches.flatMap(info => {
    const numbers = numbersOf(info);
    const pairs = numbers.flatMap(one => numbers.slice(one + 1).map(other => [one, other] as const));
    return pairs.flatMap(looks => differenceOf(scenery, info, looks) ?? []);
  });
  others.sort((one, other) => other.seen - one.seen);
  const turning = switches
    .filter(({ turns }) => turns)
    .flatMap(info => numbersOf(info).flatMap(look => differenceOf(scenery, info, [look, turned(look)]) ?? []));
  return [
    // A third each is easy, middling and hard.
    ...others.map((difference, rank) => ({ ...difference, hardness: Math.floor((rank * 3) / others.length) })),
    ...turning.map(difference => ({ ...difference, hardness: TURNED })),
  ];
}

function differenceOf(
  scenery: Scenery,
  { name, isRead }: SwitchInfo,
  looks: readonly [number, number],
): Omit<Difference, 'hardness'> | null {
  const [one, other] = [scenery.shoot({ [name]: looks[0] }), scenery.shoot({ [name]: looks[1] })];
  const distances = compare(one, other);
  const box = boxAround(distances);
  const seen = amountSeen(distances);
  if (!box || seen > MOST_SEEN || countSpots(distances) > 1) return null;
  const isTurned = looks[1] < 0;
  if (isTurned && !turnsPlainly(seen, scenery.sizeOf(name, looks[0]), GENEROSITY)) return null;
  const generosity = isTurned ? TURNED_GENEROSITY : GENEROSITY;
  if (!isPlain(seen, contrast(one, other, box), isRead, generosity)) return null;
  return { name, looks, seen, region: regionAround(name, box) };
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

/** The more `latitude`, from 0, the less it keeps to the recipe. */
function choose(from: Difference[], recipe: Recipe, chance: Random, latitude: number): Difference[] | null {
  const chosen: Difference[] = [];
  const left = new Map<string, number>();
  for (const { name } of from) left.set(name, (left.get(name) ?? 0) + 1);
  for (const hardness of shuffled(recipe, chance)) {
    // The last of a thing are kept, so that the last puzzles still have many things to choose from.
    const cost = ({ name, hardness: own }: Difference) =>
      Math.abs(own - hardness) + 1 / left.get(name)! + chance() * (0.5 + latitude);
    const candidates = from.filter(difference => fits(difference, chosen)).map(next => ({ next, cost: cost(next) }));
    const [best] = candidates.sort((one, other) => one.cost - other.cost);
    if (!best) return null;
    chosen.push(best.next);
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
