import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { errors, get, run, tap } from '#engine/play';
import page from '../prefab/bbq_puzzle.tsx';
import { playPage } from '../testing.ts';
import { bbq_puzzle_item } from './bbq-puzzle-item.ts';

const heard = vi.spyOn(G.audio, 'playEffect');
beforeEach(async () => {
  await playPage(page);
  heard.mockClear();
});
afterEach(() => expect(errors).toEqual([]));

const sides = ['left', 'center', 'right'] as const;
type Side = (typeof sides)[number];

/** From the bottom up, as they are to be seen. */
const piecesOn = (side: Side) =>
  get(`${side}Parent`)
    .getComponentsInChildren(bbq_puzzle_item)
    .sort((one, other) => one.node.y - other.node.y);
const kinds = () => sides.map(side => piecesOn(side).map(({ Type }) => Type));

/** The piece so many from the top, with all that lies on it. */
async function move(from: Side, count: number, to: Side): Promise<void> {
  await tap(piecesOn(from).at(-count)!.node);
  await tap(`${to}Click`);
  await run(1);
}

test('four of a kind on the first skewer are the goal', async () => {
  await move('left', 1, 'right');
  await move('left', 1, 'center');
  await move('left', 1, 'right');
  await move('center', 2, 'left');
  await move('center', 1, 'right');
  expect(heard.mock.calls.map(([name]) => name)).not.toContain('win');
  await move('center', 1, 'left');
  expect(kinds()).toEqual([[1, 1, 1, 1], [2], [2, 2, 2]]);
  expect(heard.mock.calls.map(([name]) => name)).toContain('win');
});

test('what does not fit goes back, and can be lifted again at once', async () => {
  const before = kinds();
  await move('left', 2, 'right');
  await move('left', 1, 'center');
  await move('left', 1, 'left');
  expect(kinds()).toEqual(before);
  await move('left', 1, 'right');
  expect(kinds()).toEqual([[1, 2, 1], [2, 1, 2, 1], [2]]);
});

test('a second tap while pieces are on their way changes nothing', async () => {
  await tap(piecesOn('left').at(-1)!.node);
  await tap('rightClick');
  await tap('centerClick');
  await tap(piecesOn('center').at(-1)!.node);
  await run(1);
  expect(kinds()).toEqual([[1, 2, 1], [2, 1, 2, 1], [2]]);
});
