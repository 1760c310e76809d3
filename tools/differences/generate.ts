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

/** From which puzzle on there are so many differences. */
const growth: [from: number, count: number][] = [
  [1, 3],
  [11, 4],
  [41, 5],
  [161, 6],
  [241, 8],
];

/** The third of every five puzzles climbs less high, and has fewer to be found. */
const isRest = (number: number) => number % 5 === 3;
const REST = 0.75;
/** Between the plainest and the slyest difference of a puzzle. */
const SPAN = 0.3;

function countFor(number: number): number {
  const step = growth.filter(([from]) => from <= number).length - 1;
  return growth[isRest(number) ? Math.max(0, step - 1) : step]![1];
}

/** From plain to sly: it climbs fast at first. */
function recipeFor(number: number): Recipe {
  const ahead = (COUNT - number) / (COUNT - 1);
  const climbed = (1 - ahead ** 4) * (isRest(number) ? REST : 1);
  const count = countFor(number);
  const slyness = Array.from({ length: count }, (_, index) => climbed * (1 - SPAN) + (SPAN * (index + 0.5)) / count);
  return { climbed, slyness };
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
  const switches = switchesOf(place).map(({ looks, isRead = false, ...info }) => ({
    ...info,
    looks: looks.length,
    isRead,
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
