/*
 * Drags a simulated finger between named nodes and checks whether the dog then overlaps its home,
 * after ways that count and after ways that are refused.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run } from '#engine/play';
import page from '../prefab/backHomeGame.tsx';
import { playPage } from '../testing.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

const isHome = () => get('startNodeA').worldBox().intersects(get('endNodeA').worldBox());

test('the dog runs home on the way that was drawn', async () => {
  await drag('startNodeA', 'endNodeA');
  await run(1);
  expect(isHome()).toBe(true);
});

test.each([
  ['it does not begin at the dog', 'startNodeB', 'endNodeA'],
  ['it begins in the meadow', { x: 375, y: 500 }, 'endNodeA'],
  ['it leads elsewhere', 'startNodeA', 'endNodeB'],
])('the dog stays when %s', async (_, from, to) => {
  await drag(from, to);
  await run(1);
  expect(isHome()).toBe(false);
  // The same page has to take a right way after the refused one.
  await drag('startNodeA', 'endNodeA');
  await run(1);
  expect(isHome()).toBe(true);
});
