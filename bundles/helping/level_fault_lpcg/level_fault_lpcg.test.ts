import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { NodeDragComNew } from '#kit';
import prefab from './prefab/level_fault_lpcg.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

async function puts(thing: string, place: string) {
  await drag(thing, place);
  await run(0.1);
  await canTouch();
}

const isThere = (name: string) => get(name).active;
const canLift = (name: string) => get(name).getComponent(NodeDragComNew)!.isAllowDrag();

test('asleep on a friend, at work before a television, on the road with a fan', async () => {
  expect(canLift('roleDDragNode'), 'nobody calls him yet').toBe(false);
  await puts('roleADragNode', 'roleRectB');
  expect(isThere('asleep')).toBe(true);
  await puts('remoteControl', 'tv');
  expect(isThere('tv_03')).toBe(true);
  await puts('remoteControl', 'tv');
  expect(isThere('tv_02')).toBe(true);
  await puts('roleDDragNode', 'curtainTouch');
  expect(isThere('atWindow')).toBe(false);
  await puts('screwdriverNode', 'fenshanNode');
  await tap('curtainTouch');
  await puts('roleDDragNode', 'atWindow');
  await drag('dragFenShan', 'atWindow');
  await until(isWon);
});

test('she comes when the time is up', async () => {
  await until(isLost);
});
