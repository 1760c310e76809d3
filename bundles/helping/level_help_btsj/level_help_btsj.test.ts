import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { G } from '#core';
import { drag, errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_help_btsj.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

async function swipe(name: string, x: number, y: number): Promise<void> {
  const from = get(name).worldPosition();
  await drag(name, { x: from.x + x, y: from.y + y });
  await canTouch();
}

const putLegsBack = () => swipe('girlLegRect', 0, 120);
/** It comes away in any direction. */
const movePillow = (x: number, y: number) => swipe('pillowNode', x, y);

test('six disturbances have to go before the light can', async () => {
  await does('matches > wenxiang', 'sponge > forwordWall', 'phone > girlRect');
  await putLegsBack();
  await does('water > girlDownRect', 'book > girlRect', 'lightSwitch');
  expect(mood()).toBe(5);
  expect(isWon()).toBe(false);
  await movePillow(-60, 0);
  await does('controlNode > girlRect');
  expect(get('sk_boy').isActive).toBe(false);
  await act('lightSwitch');
  await until(isWon);
  expect(mood()).toBe(7);
});

test('nobody talks over what has just been won', async () => {
  await act('sponge > forwordWall');
  await run(0.8);
  const gain = get('scene')
    .find('moodGain')!
    .parent!.children.find(({ name, active }) => name === 'moodGain' && active)!;
  expect(get('talkNode/girl').isActive).toBe(true);
  expect(get('talkNode/girl/shape').worldBox().intersects(gain.worldBoxWithChildren())).toBe(false);
});

test('nothing helps twice, or too early', async () => {
  await does('water > girlDownRect', 'water > girlUpRect', 'book > girlRect');
  expect(mood()).toBe(0);
  await putLegsBack();
  await does('water > girlDownRect', 'water > girlDownRect', 'phone > girlRect', 'phone > girlRect');
  expect(mood()).toBe(2);
});

test.each([['hammer > forwordWall'], ['matches > smell'], ['speaker > room']])(
  'the night is over with %s',
  async step => {
    await act(step);
    await until(isLost);
  },
);

test('over the loudspeaker no other music begins', async () => {
  await act('phone > girlRect');
  await run(3);
  const music = vi.spyOn(G.audio, 'playMusic');
  await act('speaker > room');
  await until(isLost);
  expect(music).not.toHaveBeenCalled();
  music.mockRestore();
});

test('behind foam the neighbours are not heard, and without feet nothing explodes', async () => {
  await until(() => get('wallTalk').isActive);
  await does('sponge > forwordWall');
  await run(6);
  expect(get('wallTalk').isActive).toBe(false);
  await movePillow(0, 60);
  await does('controlNode > girlRect', 'matches > smell');
  await run(3);
  expect(isLost()).toBe(false);
});
