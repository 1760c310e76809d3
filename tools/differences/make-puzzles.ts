/** Makes the puzzles of one place. Runs in a thread. */
import { pictureSize } from '#art/differences/size';
import type { State } from '#art/differences/state';
import { type Random, seededRandom, shuffled } from '#engine/random';
import { type Difference, findDifferences, regionAround, type SwitchInfo } from './find-differences.ts';
import { faultsOf, overlap, type Puzzle, type Region } from './puzzle.ts';
import { type DrawnPart, Scenery } from './scenery.ts';
import { type Box, boxAround, compare } from './sight.ts';
import { coverSigns } from './sign-regions.ts';

export interface Recipe {
  /** From 0, where the absurd stands alone among the usual, to 1, where only comparing helps. */
  climbed: number;
  /** Of each difference, from 0 to 1. */
  slyness: number[];
}

/** In one third of the width. */
const MOST_TOGETHER = 3;
/** At least so many of the differences make people laugh; the others may be for the eye alone. */
const JOKES = 0.6;
/** So many of the things that are alike in both pictures look otherwise than usual, in the first puzzles and the last. */
const DECOYS = [0.15, 0.6] as const;
const MOST_LATITUDE = 4;
/** What it costs to be plainer or slyer than wanted. */
const OFF = 4;
/** What a look costs for each time that it has been seen before. */
const STALE = 0.2;
/** What it costs that merely something else lies there: changed words, rows, hands and faces are wittier. */
const MERE_THING = 2;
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
  /** How often each look has been in a puzzle, so that every joke is told before one comes again. */
  const told = new Map<string, number>();

  const make = (recipe: Recipe): Puzzle => {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      const chosen = choose(left, recipe, chance, (MOST_LATITUDE * attempt) / ATTEMPTS, told);
      const puzzle = chosen && compose(scenery, switches, chosen, recipe.climbed, chance);
      if (!puzzle || faultsOf(puzzle, scenery, read).length) continue;
      left = left.filter(difference => !chosen.includes(difference));
      for (const look of chosen.flatMap(oddLooks)) told.set(look, (told.get(look) ?? 0) + 1);
      return puzzle;
    }
    throw new Error(
      `Its ${left.length} last differences give no puzzle of ${recipe.slyness.length}: it needs more switches`,
    );
  };
  const puzzles: Puzzle[] = [];
  // The first impression has the best of all. Then the last puzzles choose: they are feasts, and what is sly is rare.
  const [first, ...others] = recipes.entries();
  for (const [index, recipe] of [first!, ...others.reverse()]) puzzles[index] = make(recipe);
  return puzzles;
}

// ---- choosing

/** The more `latitude`, the less it keeps to the recipe. */
function choose(
  from: Difference[],
  { climbed, slyness: wanted }: Recipe,
  chance: Random,
  latitude: number,
  told: ReadonlyMap<string, number>,
): Difference[] | null {
  const jokes = Math.ceil(wanted.length * JOKES);
  const chosen: Difference[] = [];
  for (const [index, slyness] of shuffled(wanted, chance).entries()) {
    const next = best(
      from.filter(difference => (isWitty(difference) || index >= jokes) && fits(difference, chosen)),
      difference =>
        OFF * Math.abs(difference.slyness - slyness) +
        dull(difference, climbed) +
        oddLooks(difference).reduce((sum, look) => sum + STALE * (told.get(look) ?? 0), 0) +
        chance() * (0.1 + latitude),
    );
    if (!next) return null;
    chosen.push(next);
  }
  return chosen;
}

/** A broccoli in place of a cactus is a joke, but no good one. */
const isWitty = ({ isJoke, isThing }: Difference): boolean => isJoke && !isThing;

const oddLooks = ({ name, looks }: Difference): string[] => looks.filter(Boolean).map(look => `${name} ${look}`);

/** One that is as usual in one of the pictures comes first: so everybody sees what is absurd in the other. */
function dull({ looks, isGone, isJoke, isThing }: Difference, climbed: number): number {
  const gone = isGone ? 0.8 : 0;
  const unusual = looks.includes(0) ? 0 : 0.8;
  if (!isThing) return gone + unusual * (1 - climbed);
  return gone + unusual + MERE_THING + (isJoke ? 0 : 0.4);
}

const between = ([first, last]: readonly [number, number], climbed: number) => first + (last - first) * climbed;

function best<Item>(items: Item[], costOf: (item: Item) => number): Item | undefined {
  const costs = new Map(items.map(item => [item, costOf(item)]));
  return items.sort((one, other) => costs.get(one)! - costs.get(other)!)[0];
}

function fits({ name, region, isGone }: Difference, chosen: Difference[]): boolean {
  if (chosen.some(other => other.name === name || overlap(other.region, region))) return false;
  if (isGone && chosen.some(other => other.isGone)) return false;
  return chosen.filter(other => third(other.region) === third(region)).length < MOST_TOGETHER;
}

const third = ({ x, width }: Box) => Math.floor((x + width / 2) / (pictureSize.width / 3));

// ---- putting it together

function compose(
  scenery: Scenery,
  switches: SwitchInfo[],
  chosen: Difference[],
  climbed: number,
  chance: Random,
): Puzzle | null {
  const [up, down]: [State, State] = [{}, {}];
  for (const { name, looks } of chosen) {
    const [above, below] = shuffled(looks, chance);
    set(up, name, above!);
    set(down, name, below!);
  }
  const hasTwins = (changed: State) => [up, down].some(state => showsTwins(switches, { ...state, ...changed }));
  if (hasTwins({})) return null;
  const decoys = between(DECOYS, climbed);
  for (const { name, looks, jokes } of switches) {
    const look = 1 + Math.floor(chance() * (looks - 1));
    // What is absurd in both pictures gives nothing away.
    const isWanted = chance() < decoys && (!jokes.includes(look) || chance() < climbed);
    if (!isWanted || chosen.some(difference => difference.name === name) || hasTwins({ [name]: look })) continue;
    set(up, name, look);
    set(down, name, look);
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
  const signs = new Set(switches.filter(({ isSign }) => isSign).map(({ name }) => name));
  const signsOf = (name: string) => (signs.has(name) ? [up, down].flatMap(state => scenery.boxesOf(name, state)) : []);
  return { up, down, regions: coverSigns(regions, signsOf) };
}

/** The same thing lies in two places, other than usual. */
function showsTwins(switches: SwitchInfo[], state: State): boolean {
  const shown = switches.flatMap(({ name, things }) => things?.[state[name] ?? 0] ?? []);
  const usual = switches.flatMap(({ things }) => things?.[0] ?? []);
  const count = (among: string[], thing: string) => among.filter(other => other === thing).length;
  return shown.some(thing => count(shown, thing) > Math.max(1, count(usual, thing)));
}

/** The usual look goes without saying. */
function set(state: State, name: string, look: number): void {
  if (look === 0) delete state[name];
  else state[name] = look;
}
