/**
 * Draws spot the difference, to be looked at:
 * npx tsx tools/differences/sheet.ts FILE.png market harbour   places: all switches in their first look, in their second, …
 * npx tsx tools/differences/sheet.ts FILE.png 12 13            puzzles, with the differences framed in the second picture
 */
import sharp from 'sharp';
import { pictureSize, switchesOf } from '#art/differences';
import { drawParts } from './draw-parts.ts';
import { findPlaces, type NamedPlace } from './places.ts';
import { readPuzzles } from './puzzle-files.ts';
import { Scenery, type Shot } from './scenery.ts';
import type { Box } from './sight.ts';

const GAP = 6;
const PER_ROW = 2;
/**
 * These constants have to stand above the first await. The functions at the end can be called from
 * there, but constants cannot be read before their line has run.
 */
const { width, height } = pictureSize;

const [file, ...wanted] = process.argv.slice(2);
if (!file || !wanted.length) throw new Error('Tell a file to write, and places or numbers of puzzles');

const isNumber = (word: string) => /^\d+$/.test(word);
/**
 * Places come first and puzzles after them, however the words were mixed on the command line.
 */
const shots = [
  ...(await shootPlaces(wanted.filter(word => !isNumber(word)))),
  ...(await shootPuzzles(wanted.filter(isNumber).map(Number))),
];
const rows = Math.ceil(shots.length / PER_ROW);
/**
 * Every picture brings a gap to its right and one below it, so the sheet also ends in a gap on
 * both sides.
 */
const sheet = {
  width: (width + GAP) * PER_ROW,
  height: (height + GAP) * rows,
  channels: 3,
  background: '#fff',
} as const;
// Shots are bare pixels without a header, so sharp must be told their size and channels.
await sharp({ create: sheet })
  .composite(
    shots.map((shot, index) => ({
      input: Buffer.from(shot),
      raw: { width, height, channels: 3 },
      left: (index % PER_ROW) * (width + GAP),
      top: Math.floor(index / PER_ROW) * (height + GAP),
    })),
  )
  .toFile(file);

async function shootPlaces(names: string[]): Promise<Shot[]> {
  // findPlaces takes an empty list to mean all places, so when only puzzles are wanted it must not
  // be asked.
  const places = names.length ? await findPlaces(names) : [];
  return (await Promise.all(places.map(shootLooks))).flat();
}

/**
 * Gives as many shots as the switch with the most looks has. A switch with fewer stays at its
 * last: with two and three looks, the third shot shows looks 1 and 2.
 */
async function shootLooks(place: NamedPlace): Promise<Shot[]> {
  const scenery = await Scenery.load(await drawParts(place));
  const switches = switchesOf(place);
  const most = Math.max(...switches.map(({ looks }) => looks.length));
  return Array.from({ length: most }, (_, look) =>
    scenery.shoot(Object.fromEntries(switches.map(({ name, looks }) => [name, Math.min(look, looks.length - 1)]))),
  );
}

/**
 * Puzzles come in the order of the table, not as typed, and numbers that are not in it are left
 * out. Each gives its upper picture and then its lower, which fill one row when only puzzles are
 * asked for.
 */
async function shootPuzzles(numbers: number[]): Promise<Shot[]> {
  const puzzles = (await readPuzzles()).filter(({ number }) => numbers.includes(number));
  const pairs = puzzles.map(async ({ place, up, down, regions }) => {
    const scenery = await Scenery.load(await drawParts((await findPlaces([place]))[0]!));
    const lower = scenery.shoot(down);
    for (const region of regions) frame(lower, region);
    return [scenery.shoot(up), lower];
  });
  return (await Promise.all(pairs)).flat();
}

/**
 * Paints into the shot itself, one pixel thick and just inside the box. Coordinates are rounded
 * down, because a fraction would spoil the place in the array. The box must lie within the
 * picture, as set throws beyond the end of the array.
 */
function frame(shot: Shot, box: Box): void {
  const draw = (x: number, y: number) => shot.set([255, 0, 0], (Math.floor(y) * width + Math.floor(x)) * 3);
  for (let x = box.x; x < box.x + box.width; x++) for (const y of [box.y, box.y + box.height - 1]) draw(x, y);
  for (let y = box.y; y < box.y + box.height; y++) for (const x of [box.x, box.x + box.width - 1]) draw(x, y);
}
