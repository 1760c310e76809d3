/** Deals puzzles, and keeps for each place the one that fits it best. */
import { isSorted, type Units } from '#bundles/puzzles/level_watersort/rules/pouring';
import { solve } from '#bundles/puzzles/level_watersort/rules/solve';
import { type Random, shuffled } from '#engine/random';
import { patternOf } from './pattern.ts';
import { wantedAt } from './plan.ts';
import { riskOf } from './risk.ts';

/** They show how to pour, and which colours go together. */
const lessons: Units[][] = [
  [
    [1, 1],
    [1, 1],
  ],
  [[3, 3, 3, 2], [2, 2, 2, 3], []],
];

const TRIES = 30;
/** Up to here there are always empty tubes, which show what to do. */
const CLASSIC = 12;

/** All full with some empty ones beside them, or the same water in all tubes alike. */
type Shape = 'full' | 'even';

interface Dealt {
  tubes: Units[];
  /** Neighbours are to look different. */
  shape: string;
}

export function makePuzzles(count: number, palette: number, chance: Random): Units[][] {
  const puzzles = [...lessons];
  const seen = new Set(lessons.map(patternOf));
  let shapeBefore = '';
  while (puzzles.length < count) {
    const { tubes, shape } = bestFor(puzzles.length + 1, palette, chance, seen, shapeBefore);
    puzzles.push(tubes);
    seen.add(patternOf(tubes));
    shapeBefore = shape;
  }
  return puzzles;
}

function bestFor(number: number, palette: number, chance: Random, seen: Set<string>, shapeBefore: string): Dealt {
  const { risk, colours, mostPours } = wantedAt(number);
  let best: Dealt | null = null;
  let least = Number.POSITIVE_INFINITY;
  for (let tried = 0; tried < TRIES; ) {
    const candidate = deal(colours, palette, chance, number > CLASSIC);
    const { tubes, shape } = candidate;
    if (shape === shapeBefore || tubes.some(isSorted) || seen.has(patternOf(tubes))) continue;
    if ((solve(tubes)?.length ?? Number.POSITIVE_INFINITY) > mostPours) continue;
    tried += 1;
    const miss = Math.abs(riskOf(tubes) - risk);
    if (miss >= least) continue;
    best = candidate;
    least = miss;
  }
  return best!;
}

const pick = (chance: Random, least: number, most: number): number => least + Math.floor(chance() * (most + 1 - least));

function deal([least, most]: [number, number], palette: number, chance: Random, mayBeEven: boolean): Dealt {
  const colours = pick(chance, least, most);
  const spare = pick(chance, 1, colours > 6 ? 3 : 2);
  const shape: Shape = mayBeEven && chance() < 0.3 ? 'even' : 'full';
  // The brightest come first.
  const known = Array.from({ length: Math.min(palette, colours + 3) }, (_, index) => index + 1);
  const chosen = shuffled(known, chance).slice(0, colours);
  const units = shuffled(
    chosen.flatMap(colour => [colour, colour, colour, colour]),
    chance,
  );
  const tubes: number[][] = Array.from({ length: colours + spare }, () => []);
  const filled = shape === 'full' ? colours : tubes.length;
  for (const [index, unit] of units.entries()) tubes[index % filled]!.push(unit);
  return { tubes, shape: `${colours} ${spare} ${shape}` };
}
