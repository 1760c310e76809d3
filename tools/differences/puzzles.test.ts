/*
 * Checks the stored puzzles against the places as they are drawn now. The first test looks at the
 * pixels, place by place, and remembers its answers; the other two need only the states, the
 * regions and the switches. Each gathers offenders into a list and expects it to be empty or free
 * of repeats, so a failure shows which puzzles or differences are to blame.
 */
import { expect, test } from 'vitest';
import { switchesOf } from '#art/differences';
import { kept } from '../bundles/cache.ts';
import { tool } from '../bundles/workers.ts';
import { drawParts } from './draw-parts.ts';
import { findPlaces, type NamedPlace } from './places.ts';
import { type Numbered, readPuzzles } from './puzzle-files.ts';

/** What has been looked at before is known, as long as neither the drawings nor the puzzles change. */
async function faultsIn(place: NamedPlace, puzzles: Numbered[]): Promise<string[]> {
  const checker = await tool<typeof import('./check-puzzles.ts')>('tools/differences/check-puzzles.ts');
  const read = switchesOf(place).flatMap(({ name, isRead }) => (isRead ? [name] : []));
  // The same list is the key of the remembered answer and the arguments of the check, so whatever
  // can change the faults has to be in it.
  const order = [await drawParts(place), puzzles, read] as const;
  return kept('differences', [checker.version, order], () => checker.run('faultsIn', ...order));
}

test('in every pair of pictures each difference can be seen, and tapped by itself', async () => {
  const [places, puzzles] = await Promise.all([findPlaces(), readPuzzles()]);
  const faults = await Promise.all(
    places.map(place =>
      faultsIn(
        place,
        puzzles.filter(puzzle => puzzle.place === place.name),
      ),
    ),
  );
  expect(faults.flat()).toEqual([]);
  // The check above goes by place, so a puzzle whose place is not found would be passed over
  // without a word.
  expect(puzzles.filter(({ place }) => !places.some(({ name }) => name === place))).toEqual([]);
});

test('no difference comes twice, and no place twice in a row', async () => {
  const puzzles = await readPuzzles();
  // A difference is its place, its switch and the two looks in sorted order. Looks 1 above 0 and 0
  // above 1 are thus the same one. A switch missing from a state has look 0.
  const differences = puzzles.flatMap(({ place, up, down, regions }) =>
    regions.map(({ name }) => [place, name, ...[up[name] ?? 0, down[name] ?? 0].map(String).sort()].join(' ')),
  );
  expect(new Set(differences).size).toBe(differences.length);
  // Compares neighbours in the order of the table. The last puzzle has none after it, and
  // undefined equals no place.
  expect(puzzles.filter(({ place }, index) => puzzles[index + 1]?.place === place)).toEqual([]);
});

test('most differences of every pair make people laugh, and no more than one thing is only gone', async () => {
  const [places, puzzles] = await Promise.all([findPlaces(), readPuzzles()]);
  const switches = new Map(places.map(place => [place.name, switchesOf(place)]));
  const dull = puzzles.filter(({ place, up, down, regions }) => {
    const changed = regions.map(region => {
      const { looks, jokes, things } = switches.get(place)!.find(({ name }) => name === region.name)!;
      return [up[region.name] ?? 0, down[region.name] ?? 0].map(look => ({
        // That merely something else lies there is no joke worth telling.
        isJoke: !things && jokes.includes(look),
        isGone: !looks[look],
      }));
    });
    // Counts differences, not looks: one of the two looks being a joke, or empty, is enough, and
    // both together still count once.
    const count = (kind: 'isJoke' | 'isGone') => changed.filter(looks => looks.some(look => look[kind])).length;
    // Exactly half is too few: of four differences three must be jokes, and of five also three.
    return count('isJoke') <= regions.length / 2 || count('isGone') > 1;
  });
  expect(dull.map(({ number }) => number)).toEqual([]);
});
