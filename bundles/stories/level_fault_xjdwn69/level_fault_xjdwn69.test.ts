import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import { findClues } from '../../levelCom/script/told/testing.ts';
import { afterDark, inFlat, inHiding, inMockery, oneMore, onVisit } from './lines.ts';
import prefab from './prefab/level_fault_xjdwn69.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function goThrough(door: string) {
  await canTouch();
  await tap(door);
  await canTouch();
}

test('chalk in two rooms, and a story about five evenings, until she opens her eyes', async () => {
  const { 7: inBathroom, ...inLivingRoom } = inFlat;
  await findClues('flat', inLivingRoom, async id => {
    await run(0.6);
    if (id === 5) await tap('flat/clickParentRoot/5');
    if (id === 6) await tap('mangrenzheng');
  });
  await goThrough('menBtn');
  await findClues('flat', { 7: inBathroom! });
  for (const [scene, clues] of Object.entries({
    visit: onVisit,
    mockery: inMockery,
    dark: afterDark,
    darker: oneMore,
    hiding: inHiding,
  })) {
    await until(() => get(scene).isActive);
    await findClues(scene, clues);
    await until(() => !get('clueList').active);
  }
  await until(isWon);
  expect(get('asked/sk_woman').isActive).toBe(true);
});

test('only what is in the room that is shown can be found', async () => {
  await canTouch();
  const found = () => get('flat/clickParentRoot').children.filter(({ opacity }) => opacity).length;
  await tap('flat/clickParentRoot/7');
  expect(found()).toBe(0);
  await goThrough('menBtn');
  await tap('flat/clickParentRoot/4');
  expect(found()).toBe(0);
  await goThrough('chumenBtn');
  await tap('flat/clickParentRoot/4');
  expect(found()).toBe(1);
});
