import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { isWon, playLevel, secondsLost } from '#game/testing';
import { lookAt } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_fault_ysma.tsx';

beforeEach(async () => {
  await playLevel(prefab);
});

afterEach(() => expect(errors).toEqual([]));

const count = () => get('findCoutLbl').getComponent(Label)!.text;
const seen = (id: number) => get(`normalBgClickRoot/${id}`);
const underGlass = (id: number) => get(`magnifyingGlassBgClickRoot/${id}`);
const warm = (id: number) => get(`cameraClickRoot/${id}`);
const isAwake = () => get('cameraViewBg2').isActive;
const takeCamera = () => tap('findGridNode/0');
const takeGlass = () => tap('findGridNode/1');

async function pickUpTools() {
  await tap('camearNode');
  await tap('magnifyingGlass');
  await run(0.4);
}

test('eye, glass and camera find twelve things, and the film is done', async () => {
  for (const id of [1, 2, 4, 5, 8]) await tap(seen(id));
  expect(count()).toBe('5/12');
  await pickUpTools();
  await takeGlass();
  for (const id of [2, 3, 6, 7]) {
    await lookAt(underGlass(id));
    await tap(underGlass(id));
  }
  await takeCamera();
  for (const id of [10, 11]) await tap(warm(id));
  expect(count()).toBe('10/12');
  await tap('corpseRect');
  await until(isAwake);
  for (const id of [9, 12]) await tap(warm(id));
  expect([count(), isWon()]).toEqual(['12/12', false]);
  await run(9);
  expect([get('wrap').isActive, isWon()]).toEqual([true, true]);
});

test('what lies under the corpse is found only once it is awake, and it wakes once', async () => {
  await pickUpTools();
  await takeCamera();
  await tap(warm(9));
  expect(count()).toBe('0/12');
  await until(isAwake);
  await tap(warm(9));
  expect(count()).toBe('1/12');
  await tap('backBtn');
  expect(get('node_fault_bg/awake').isActive).toBe(true);
});

test('the tool in hand stays where it is when it is taken again, and misses cost nothing', async () => {
  await pickUpTools();
  await takeGlass();
  await lookAt(underGlass(6));
  const { x, y } = get('magnifyingGlassView').position;
  await takeGlass();
  expect(get('magnifyingGlassView').position).toMatchObject({ x, y });
  await tap('backBtn');
  expect(await secondsLost(() => tap(get('scene').toWorld({ x: -110, y: 200 })))).toBe(0);
});

test('tools can be drawn off the floor and out of the bar, and a finger beside the glass moves it too', async () => {
  const sees = (id: number) => get('magnifyingGlassMask').worldBox().contains(underGlass(id).worldPosition());
  await drag('magnifyingGlass', seen(6));
  expect([get('magnifyingGlassView').isActive, sees(6)]).toEqual([true, true]);
  await tap(seen(3));
  await run(0.4);
  expect(sees(3)).toBe(true);
  const { x } = get('magnifyingGlassView');
  await drag(seen(4), seen(7));
  expect(get('magnifyingGlassView').x).toBeGreaterThan(x + 50);
  await tap('backBtn');
  await drag('findGridNode/1', seen(6));
  expect(sees(6)).toBe(true);
  await tap('backBtn');
  await drag('camearNode', seen(2));
  expect(get('cameraView').isActive).toBe(true);
});

test('whoever tries the curtain hears of the camera, until the man behind it is found', async () => {
  const words = () => get('talkNode').isActive && get('talkNode/hero/msg').getComponent(Label)!.text;
  await run(4);
  await tap('curtain');
  expect(words()).toContain('相机');
  await pickUpTools();
  await takeCamera();
  await tap(warm(10));
  await tap('backBtn');
  await run(4);
  await tap('curtain');
  expect(words()).toBe(false);
});
