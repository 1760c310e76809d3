import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import { Haunting, roomOf } from './prefab/haunting.ts';
import prefab from './prefab/level_fault_jkyy.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const ids = Array.from({ length: 14 }, (_, index) => index + 1);
const count = () => Number(/\d+/.exec(get('foundCount').getComponent(Label)!.text)![0]);
const isHaunted = (id: number) => get(`thing_${id}/1`).active;
const changed = () => ids.filter(isHaunted);
const isHere = (id: number) => get(`clickParentRoot/${id}`).isActive;

test('fourteen changes are found on the way through the rooms, and she gets her deposit back', async () => {
  for (let walks = 0; count() < 14 && walks < 200; walks++) {
    await tap('right');
    await run(walks ? 0.3 : 3.2);
    const here = changed().filter(isHere);
    // As fast as two thumbs can.
    for (const id of here) await tap(`clickParentRoot/${id}`);
    await run(0.5);
    if (count() < 14) await canTouch();
    expect(count() === 14 || !here.some(isHaunted)).toBe(true);
  }
  expect([count(), isWon()]).toEqual([14, false]);
  await run(40);
  expect([get('visit').isActive, isWon()]).toEqual([true, true]);
});

test('nothing changes before somebody walks, nor where they are, and only what has changed is found', async () => {
  await run(20);
  expect(changed()).toEqual([]);
  for (const id of ids.filter(isHere)) await tap(`clickParentRoot/${id}`);
  expect(count()).toBe(0);
  await tap('left');
  await run(3.2);
  expect(changed()).toHaveLength(1);
  expect(changed().filter(isHere)).toEqual([]);
});

test('three changes wait at most, two in a room, and she goes on once her trace is found', () => {
  const flat = new Haunting();
  for (const room of [0, 1, 2]) flat.enter(room);
  for (let tries = 0; tries < 50; tries++) flat.haunt(tries % 3);
  const rooms = [...flat.showing].map(roomOf);
  expect(rooms).toHaveLength(3);
  expect(new Set(rooms).size).toBeGreaterThan(1);
  const all = new Set(flat.showing);
  for (let tries = 0; tries < 500; tries++) {
    for (const id of flat.showing) flat.calm(id);
    const id = flat.haunt(tries % 3);
    if (id) all.add(id);
  }
  expect(all.size).toBe(14);
});
