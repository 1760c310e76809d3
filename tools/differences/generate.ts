/**
 * Makes the puzzles of spot the difference anew, from all places that there are: `npx tsx tools/differences/generate.ts`.
 * The same places give the same puzzles.
 */
import { rm } from 'node:fs/promises';
import { switchesOf } from '#art/differences';
import { seededRandom, shuffled } from '#engine/random';
import { tool } from '../bundles/workers.ts';
import { drawParts } from './draw-parts.ts';
import type { Recipe } from './make-puzzles.ts';
import { findPlaces, type NamedPlace } from './places.ts';
import { mapsFolder, type Numbered, writePuzzles } from './puzzle-files.ts';

const COUNT = 266;

/** By the puzzle's number, how many differences it has where that is not five: few to begin with, a feast now and then. */
const unusual: Record<number, number> = {
  1: 3,
  2: 3,
  3: 4,
  4: 4,
  25: 6,
  50: 8,
  75: 6,
  100: 8,
  125: 6,
  150: 8,
  200: 8,
  250: 8,
};
const USUAL = 5;

/** From easy to hard. */
const stages: Recipe[] = [
  [0, 0, 1, 0, 1],
  [0, 1, 2, 1, 2],
  [1, 2, 3, 1, 2],
  [2, 1, 3, 2, 2],
  [2, 3, 2, 3, 1],
];
const BREATHER = 5;

/** It climbs fast at first; every fifth puzzle is a rest. */
function recipeFor(number: number): Recipe {
  const climbed = Math.floor(Math.cbrt(number / COUNT) * stages.length);
  const stage = Math.min(climbed, stages.length - 1) - (number % BREATHER ? 0 : 1);
  const hardness = stages[Math.max(0, stage)]!;
  return Array.from({ length: unusual[number] ?? USUAL }, (_, index) => hardness[index % hardness.length]!);
}

/** The first impression. */
const FIRST = 'market';

/** All places come once before one comes again, in another order each time. */
function inTurns(places: NamedPlace[]): NamedPlace[] {
  const chance = seededRandom(places.length);
  const isFirst = ({ name }: NamedPlace) => name === FIRST;
  const turns = shuffled(places, chance).sort((one, other) => Number(isFirst(other)) - Number(isFirst(one)));
  while (turns.length < COUNT) {
    const next = shuffled(places, chance);
    if (next[0] !== turns.at(-1)) turns.push(...next);
  }
  return turns.slice(0, COUNT);
}

const places = await findPlaces();
const turns = inTurns(places);
const maker = await tool<typeof import('./make-puzzles.ts')>('tools/differences/make-puzzles.ts');

async function puzzlesOf(place: NamedPlace, seed: number): Promise<Numbered[]> {
  const numbers = turns.flatMap((turn, index) => (turn === place ? [index + 1] : []));
  const switches = switchesOf(place).map(({ name, looks, isRead = false, turns = false }) => ({
    name,
    looks: looks.length,
    isRead,
    turns,
  }));
  try {
    const puzzles = await maker.run('makePuzzles', await drawParts(place), switches, numbers.map(recipeFor), seed);
    return puzzles.map((puzzle, index) => ({ ...puzzle, place: place.name, number: numbers[index]! }));
  } catch (error) {
    throw new Error(`${place.name}: ${(error as Error).message}`, { cause: error });
  }
}

const puzzles = await Promise.all(places.map(puzzlesOf));
await rm(mapsFolder, { recursive: true, force: true });
await writePuzzles(puzzles.flat());
console.log(`${COUNT} puzzles from ${places.length} places`);
