import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Node, touches } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import page from '../prefab/shoes_game.tsx';
import { playPage } from '../testing.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

const shoes = () => get('shoesNode').children.map(slot => slot.children[0]!);
const pair = (index: number) => shoes().filter(({ name }) => name === `shoes${index}`);
const isInSlot = ({ x, y }: Node) => x === 0 && y === 0;

test('three pairs walk out, one after the other, and can come back', async () => {
  for (const index of [0, 1, 2]) {
    expect(get('win').active).toBe(false);
    for (const shoe of pair(index)) await drag(shoe, 'stageNode');
    await run(0.6);
    expect(pair(index).some(({ active }) => active)).toBe(false);
  }
  expect(get('win').active).toBe(true);
  await run(0.5);
  await tap('btnAgain');
  expect([get('win').active, shoes().every(shoe => shoe.active && isInSlot(shoe))]).toEqual([false, true]);
});

test('only the partner may join the first shoe, and nothing moves while a pair takes its steps', async () => {
  const [left, right] = pair(0) as [Node, Node];
  const [other] = pair(1) as [Node];
  await drag(left, 'stageNode');
  await drag(other, 'stageNode');
  expect([isInSlot(left), isInSlot(other)]).toEqual([false, true]);
  await drag(right, 'stageNode');
  await drag(other, 'stageNode', 0.1);
  expect([isInSlot(other), left.active]).toEqual([true, true]);
  await run(0.5);
  await drag(other, 'stageNode');
  expect([isInSlot(other), left.active]).toEqual([false, false]);
});

test('a shoe follows a finger that goes up or down', async () => {
  const [shoe] = pair(0) as [Node];
  const { x, y } = shoe.worldPosition();
  touches.down(1, x, y);
  touches.move(1, x + 200, y - 20);
  expect(isInSlot(shoe)).toBe(true);
  touches.move(1, x + 60, y - 100);
  expect(shoe.worldPosition()).toEqual({ x: x + 60, y: y - 100 });
  touches.up(1, x + 60, y - 100);
  expect(isInSlot(shoe)).toBe(true);
});

test('a shoe in hand while a pair leaves is put back when it is let go', async () => {
  const [left, right] = pair(0) as [Node, Node];
  const [other] = pair(1) as [Node];
  await drag(left, 'stageNode');
  const { x, y } = other.worldPosition();
  touches.down(1, x, y);
  touches.move(1, x, y - 100);
  const stage = get('stageNode').worldPosition();
  const from = right.worldPosition();
  touches.down(2, from.x, from.y);
  touches.move(2, stage.x, stage.y);
  touches.up(2, stage.x, stage.y);
  await run(0.1);
  touches.up(1, x, y - 100);
  expect(isInSlot(other)).toBe(true);
});
