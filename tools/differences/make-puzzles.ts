/** Makes the puzzles of one place. Runs in a thread. */
import type { Shown, State } from '#art/differences/shown';
import { pictureSize } from '#art/differences/size';
import { type Random, seededRandom, shuffled } from '#engine/random';
import { type Difference, findDifferences, regionAround, type SwitchInfo } from './find-differences.ts';
import { faultsOf, overlap, type Puzzle, type Region, trickOf } from './puzzle.ts';
import { type DrawnPart, Scenery } from './scenery.ts';
import { type Box, boxAround, compare } from './sight.ts';

/** The slyness of each difference, from 0 to 1. One of them is a joke. */
export type Recipe = number[];

/** In one third of the width. */
const MOST_TOGETHER = 3;
/** Things that are turned, or small, in one pair. */
const MOST_OF_A_TRICK = 2;
/** So many of the things that are alike in both pictures look otherwise than usual. */
const DECOYS = 0.2;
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
      const chosen = choose(fresh, recipe, chance, attempt / ATTEMPTS);
      const puzzle = chosen && compose(scenery, switches, chosen, chance);
      if (!puzzle || faultsOf(puzzle, scenery, read).length) continue;
      left = left.filter(difference => !chosen.includes(difference));
      before = chosen.map(({ name }) => name);
      return puzzle;
    }
    throw new Error(`Its ${left.length} last differences give no puzzle of ${recipe.length}: it needs more switches`);
  };
  const puzzles: Puzzle[] = [];
  // A feast needs room to choose; then come the plainest and the slyest, and what is between is left to the rest.
  const order = [...recipes.entries()].sort(
    ([, one], [, other]) => other.length - one.length || farFromMiddle(other) - farFromMiddle(one),
  );
  for (const [index, recipe] of order) puzzles[index] = make(recipe);
  return puzzles;
}

const farFromMiddle = (recipe: Recipe) => Math.max(1 - Math.min(...recipe), Math.max(...recipe));

// ---- choosing

/** The more `latitude`, from 0 to 1, the less it keeps to the recipe. */
function choose(from: Difference[], recipe: Recipe, chance: Random, latitude: number): Difference[] | null {
  const [forJoke, ...others] = shuffled(recipe, chance);
  const joke = best(
    from.filter(({ isJoke }) => isJoke),
    ({ looks, slyness }) => 5 * unusual(looks) + Math.abs(slyness - forJoke!) + 0.2 * chance(),
  );
  if (!joke) return null;
  const chosen = [joke];
  const serious = from.filter(({ isJoke }) => !isJoke);
  const left = new Map<string, number>();
  for (const { name } of serious) left.set(name, (left.get(name) ?? 0) + 1);
  for (const slyness of others) {
    const next = best(
      serious.filter(difference => fits(difference, chosen)),
      // The last of a thing are kept, so that the last puzzles still have many things to choose from.
      ({ name, looks, slyness: own }) =>
        Math.abs(own - slyness) + 0.1 / left.get(name)! + unusual(looks) + chance() * (0.1 + latitude),
    );
    if (!next) return null;
    chosen.push(next);
  }
  return chosen;
}

/** One that is as usual in one of the pictures comes first. */
const unusual = (looks: readonly Shown[]) => (looks.includes(0) ? 0 : 0.2);

function best<Item>(items: Item[], costOf: (item: Item) => number): Item | undefined {
  const costs = new Map(items.map(item => [item, costOf(item)]));
  return items.sort((one, other) => costs.get(one)! - costs.get(other)!)[0];
}

function fits({ name, region, looks }: Difference, chosen: Difference[]): boolean {
  if (chosen.some(other => other.name === name || overlap(other.region, region))) return false;
  const trick = trickOf(...looks);
  if (trick && chosen.filter(other => trickOf(...other.looks) === trick).length >= MOST_OF_A_TRICK) return false;
  return chosen.filter(other => third(other.region) === third(region)).length < MOST_TOGETHER;
}

const third = ({ x, width }: Box) => Math.floor((x + width / 2) / (pictureSize.width / 3));

// ---- putting it together

function compose(scenery: Scenery, switches: SwitchInfo[], chosen: Difference[], chance: Random): Puzzle | null {
  const alike: State = {};
  for (const { name, looks, jokes } of switches) {
    const look = Math.floor(chance() * looks);
    // What is absurd in both pictures is not absurd any more.
    if (look && !jokes.includes(look) && chance() < DECOYS) alike[name] = look;
  }
  const [up, down] = [{ ...alike }, { ...alike }];
  for (const { name, looks } of chosen) {
    const [above, below] = shuffled(looks, chance);
    set(up, name, above!);
    set(down, name, below!);
  }
  // Hints begin with what is hardest to see.
  const order = [...chosen].sort((one, other) => other.slyness - one.slyness);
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
function set(state: State, name: string, shown: Shown): void {
  if (shown === 0) delete state[name];
  else state[name] = shown;
}
