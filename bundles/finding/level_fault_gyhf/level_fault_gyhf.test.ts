import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Label } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { isShown, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import { levelScreen } from '#kit';
import { lookAt } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_fault_gyhf.tsx';

let row: ShippedLevel;

beforeEach(async () => {
  ({ row } = await playLevel(prefab));
});

afterEach(() => expect(errors).toEqual([]));

const count = () => get('findCoutLbl').getComponent(Label)!.text;
const words = () => get('talkNode').isActive && get('talkNode/hero/msg').getComponent(Label)!.text;
const seen = (id: number) => get(`normalBgClickRoot/${id}`);
const underGlass = (id: number) => get(`magnifyingGlassBgClickRoot/${id}`);
const warm = (id: number) => get(`cameraClickRoot/${id}`);
const takeCamera = () => tap('findGridNode/0');
const takeGlass = () => tap('findGridNode/1');

async function pickUpTools() {
  await tap('camearNode');
  await tap('magnifyingGlass');
  await run(0.4);
}

test('eye, glass and camera find thirteen things, and win', async () => {
  await pickUpTools();
  expect(count()).toBe('0/13');
  await tap(seen(1));
  for (const id of [2, 3, 4, 13]) await tap(seen(id));
  await run(0.5);
  await tap(seen(1));
  expect(count()).toBe('5/13');
  await takeGlass();
  for (const id of [2, 5, 6, 7]) {
    await lookAt(underGlass(id));
    await tap(underGlass(id));
  }
  expect(count()).toBe('8/13');
  await takeCamera();
  const { x, centerY: y } = get('gown').worldBox();
  await tap({ x: x + 4, y: y - 10 });
  expect(count(), 'under the bed, and not under her skirt').toBe('8/13');
  for (const id of [8, 9, 10, 11, 12]) await tap(warm(id));
  expect(count()).toBe('13/13');
  await run(1);
  await tap('scene');
  expect([words(), get('party').isActive], 'his last worry is heard out').toEqual(['是谁...在那！', false]);
  await until(() => get('party').isActive, 'the friends');
  await run(1);
  expect([words(), isWon()]).toEqual([expect.stringContaining('是你们'), false]);
  await until(isWon);
});

test('whoever has looked at the room first can still read the first words', async () => {
  await run(levelScreen().level!.secondsToHear + 1);
  expect(words()).toContain('怪怪的');
  await run(1);
  expect(words()).toBe(false);
});

test('a tool must be picked up before it can be used', async () => {
  await takeGlass();
  await takeCamera();
  expect([get('magnifyingGlassView').isActive, get('cameraView').isActive]).toEqual([false, false]);
  await pickUpTools();
  expect(get('backBtn').isActive).toBe(false);
  await takeGlass();
  await takeCamera();
  expect([get('magnifyingGlassView').isActive, get('cameraView').isActive]).toEqual([false, true]);
  await tap('backBtn');
  expect([get('backBtn').isActive, get('cameraView').isActive]).toEqual([false, false]);
});

test('the bride is missed only once the photo is turned, and only the bare eye turns it', async () => {
  await pickUpTools();
  await takeCamera();
  await tap(seen(1));
  expect(words()).toContain('放下');
  await takeGlass();
  await lookAt(underGlass(1));
  await tap(underGlass(1));
  await tap('backBtn');
  expect(get('photo/front').isActive).toBe(false);
  await tap(seen(1));
  // The second half of a double tap finds nothing.
  await tap(seen(1));
  expect([get('photo/front').isActive, count()]).toEqual([true, '0/13']);
  await run(0.5);
  await takeGlass();
  await lookAt(underGlass(1));
  await tap(underGlass(1));
  await tap('backBtn');
  await tap(seen(1));
  expect(count()).toBe('1/13');
});

test('the hidden picture stays on the visible one, however that is moved and zoomed', async () => {
  await pickUpTools();
  await takeGlass();
  const map = get('node_fault_bg');
  map.scale *= 1.6;
  map.setPosition(90, -70);
  await run(0.1);
  await lookAt(underGlass(5));
  expect(underGlass(5).worldBox().x).toBeCloseTo(seen(5).worldBox().x);
  expect(underGlass(5).worldBox().top).toBeCloseTo(seen(5).worldBox().top);
  await tap(underGlass(5));
  expect([count(), seen(5).opacity]).toEqual(['1/13', 255]);
});

test('a miss on the bare wall costs time and sounds wrong, a good idea does not; then the time runs out', async () => {
  const heard = vi.spyOn(G.audio, 'playEffect');
  const errorSounds = () => heard.mock.calls.filter(([name]) => name === 'errorClick').length;
  expect(await secondsLost(() => tap(get('scene').toWorld({ x: -110, y: -50 })))).toBe(row.subTime);
  // Nor has the bride been looked in the face.
  expect(await secondsLost(() => tap('gown'))).toBe(0);
  expect([words(), count()]).toEqual([expect.stringContaining('肩膀'), '0/13']);
  await tap(seen(2));
  expect(await secondsLost(() => tap(seen(2)))).toBe(0);
  const floor = get('magnifyingGlass').worldPosition();
  await tap(floor);
  expect(await secondsLost(() => tap(floor))).toBe(0);
  // Somebody has hidden a camera in there, but only a camera shows that.
  expect(await secondsLost(() => tap(get('cameraClickRoot/11').worldPosition()))).toBe(0);
  expect(errorSounds()).toBe(1);
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  expect(await secondsLost(() => run(5))).toBe(0);
  G.viewMsg.hideView('levelTip');
  await run(row.time + 1);
  expect(isShown('levelTime')).toBe(true);
});
