import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { isWon, playLevel } from '#game/testing';
import dishes from '../../../helping/level_fault_shcp/prefab/level_fault_shcp.tsx';
import fruit from '../../../helping/level_sgl/prefab/level_sgl.tsx';
import { usePiece } from './testing.ts';

/** An outline is filled in, or somebody has taken the place of the shadow. */
const isFilled = (place: Node) => place.child('figure')?.active ?? place.opacity === 255;
const first = () => get('dragHandEndRoot').children.find(slot => slot.active)!;

test.each([fruit, dishes])('every piece goes to its own place, and no other; the last one wins', async prefab => {
  await playLevel(prefab);
  const { name } = first();
  await drag(first().children[0]!, `bgNode/${name === 'icon1' ? 'icon2' : 'icon1'}`);
  await run(0.4);
  await tap(first().children[0]!);
  expect(first().name).toBe(name);
  expect(isFilled(get(`bgNode/${name}`))).toBe(false);

  for (let left = get('dragHandEndRoot').children.length; left > 0; left--) {
    expect(isWon()).toBe(false);
    await usePiece(first().name, `bgNode/${first().name}`);
  }
  await run(3);
  expect(get('bgNode').children.filter(place => !isFilled(place))).toEqual([]);
  await until(isWon);
  expect(errors).toEqual([]);
});
