import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_fault_fdly.tsx';

let row: ShippedLevel;

beforeEach(async () => {
  ({ row } = await playLevel(prefab));
});

afterEach(() => expect(errors).toEqual([]));

const count = () => get('foundCount').getComponent(Label)!.text;
const thing = (id: number) => get(`clickParentRoot/${id}`);

async function find(...ids: number[]) {
  for (const id of ids) {
    await tap(thing(id));
    await run(0.2);
    await canTouch();
  }
}

async function swipe(node: Node, x: number, y: number) {
  const from = node.worldPosition();
  await drag(from, { x: from.x + x, y: from.y + y });
  await canTouch();
}

/** Drags the glass over the thing and taps it there. */
async function lookAt(id: number) {
  const grip = get('magnifyingGlassMask').worldPosition();
  await drag(grip, { x: grip.x, y: grip.y + 20 });
  await drag({ x: grip.x, y: grip.y + 20 }, thing(id).worldPosition());
  await tap(thing(id));
}

test('twelve kinds of wealth are found by day, by night and under the glass, until oil runs out of the ground', async () => {
  await find(1, 2, 3, 6, 7, 9);
  await swipe(get('longPaoRect'), 0, -90);
  await find(5);
  await swipe(get('changBgRect'), 120, 0);
  await find(4, 8, 10);
  expect(count()).toBe('已找到 10/12');
  await tap('fdjCllickRect');
  await lookAt(11);
  await lookAt(12);
  await run(9);
  expect([get('oil').isActive, isWon()]).toEqual([true, true]);
});

test('each hour has its own things, and says so', async () => {
  await find(4, 8, 10);
  expect(count()).toBe('已找到 0/12');
  expect(get('talkNode/boss/msg').getComponent(Label)!.text).toContain('太阳');
  await swipe(get('changBgRect'), 120, 0);
  await find(3, 8);
  expect(count()).toBe('已找到 1/12');
  await tap('rail_1');
  await canTouch();
  expect([get('bg1').isActive, get('bg2').isActive, thing(8).isActive]).toEqual([true, false, false]);
});

test('the rain of red packets takes every tap for a second, and goes on when it is found', async () => {
  await tap(thing(9));
  await run(0.7);
  await tap(thing(1));
  expect([count(), levelScreen().level!.isInputClosed]).toEqual(['已找到 0/12', true]);
  await run(0.3);
  await tap(thing(1));
  expect([count(), get('redRain').active]).toEqual(['已找到 2/12', true]);
});

test('the glass can be dragged straight from the lawn to what looks odd', async () => {
  await drag('fdjCllickRect', thing(12));
  await find(12);
  expect(count()).toBe('已找到 1/12');
});

test('wealth that is no find has an excuse, and costs nothing; a double tap on a find is no tap on its owner', async () => {
  const words = (who: string) => get(`talkNode/${who}/msg`).getComponent(Label)!.text;
  expect(await secondsLost(() => tap('diamond'))).toBe(0);
  expect(words('aunt')).toContain('玻璃');
  await find(7);
  const said = words('boss');
  await tap(thing(7));
  expect(words('boss')).toBe(said);
});

test('with the glass in hand only what lies under it is found, and a tap on nothing there costs time', async () => {
  await find(12);
  await tap('fdjCllickRect');
  await find(2);
  expect(count()).toBe('已找到 0/12');
  expect(await secondsLost(() => tap('magnifyingGlassMask'))).toBe(0);
  const cloud = get('scene').toWorld({ x: 300, y: 220 });
  await drag('magnifyingGlassMask', cloud);
  expect(await secondsLost(() => tap(cloud))).toBe(row.subTime);
  expect(await secondsLost(() => tap(get('scene').toWorld({ x: 0, y: -450 })))).toBe(0);
  await tap('backBtn');
  await find(2);
  expect(count()).toBe('已找到 1/12');
});
