import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { Skeleton } from '#engine';
import { drag, errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_help_mvhz.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const mendsHut = ['hammer > girlRect', 'hammer > windowsRect', 'towel > moguRect', 'moguRect > girlRect'];
const looksAfterPig = ['stone > matongRect', 'tub > pigRect', 'broom > pigRect'];
const roasts = ['plate > wenziNode', 'matches > fireMainNode', 'fullPlate > fireMainNode', 'wenziMeet > pigRect'];

/** Held by its ears: the rest of it hangs down beside the grill. */
async function layPigOnPillow(): Promise<void> {
  const { x, y } = get('bed').worldPosition();
  await drag('pigRoot', { x: x - 116, y: y - 54 });
  await canTouch();
}

test('nine good things make her sleepy; then she needs her pig, a quilt, and straw in it', async () => {
  await does(...mendsHut, ...looksAfterPig, ...roasts, 'pigRoot > girlRect');
  expect(mood()).toBe(8);
  expect(get('pigInArms').active).toBe(false);
  await does('food > girlRect', 'quilt > girlRect');
  await layPigOnPillow();
  expect(get('pigInArms').active).toBe(true);
  for (const useless of ['broom > girlRect', 'stone > girlRect', 'hammer > bed']) {
    await act(useless);
    expect(get('sk_girl').getComponent(Skeleton)!.current, 'she sleeps on').toBe('shuijiao');
  }
  await does('quilt > girlRect');
  expect(mood()).toBe(9);
  await act('caoNode > girlRect');
  await until(isWon);
  expect(mood()).toBe(10);
});

test('a freezing pig sneezes the fire out, whichever was there first', async () => {
  await does('matches > fireMainNode');
  expect(mood()).toBe(1);
  await does('stone > matongRect');
  expect(get('fireNode').active).toBe(false);
  await does('matches > fireMainNode');
  expect(get('fireNode').active).toBe(false);
  await does('tub > pigRect', 'matches > fireMainNode');
  expect(get('fireNode').active).toBe(true);
  expect(mood()).toBe(3);
});

test('what cannot hold, or nobody eats, changes nothing', async () => {
  await does(
    'towel > windowsRect',
    'board > matongRect',
    'stone > windowsRect',
    'broom > pigRect',
    'pigRoot > girlRect',
  );
  await does('stone > matongRect', 'food > pigRect', 'moguRect > pigRect', 'matongRect');
  expect(mood()).toBe(1);
  expect(get('moguRect').active).toBe(true);
});

test('a board that fell down is not put up again, and she says why each time', async () => {
  for (const time of [1, 2]) {
    await does('board > windowsRect');
    expect(get('talkNode/girl').isActive, `${time}`).toBe(true);
    await run(4);
    expect(get('talkNode/girl').isActive).toBe(false);
  }
  await act('board > girlRect');
  expect(get('talkNode/girl').isActive, 'it has not done its work').toBe(true);
});

test.each([
  ['towel', 'towel > moguRect'],
  ['board', 'hammer > windowsRect'],
  ['stone', 'stone > matongRect'],
])('nobody is told what the %s is for once that is done', async (prop, step) => {
  await does(step);
  await run(5);
  await act(`${prop} > girlRect`);
  expect(get('talkNode').isActive).toBe(false);
});

test.each([
  ['a dirty mushroom is eaten', ['moguRect > girlRect']],
  ['the fountain is hit', ['hammer > matongRect']],
  ['her pig comes near the grill', ['stone > matongRect', 'pigRoot > grill']],
])('all is lost when %s', async (_, steps) => {
  await does(...steps.slice(0, -1));
  await act(steps.at(-1)!);
  await until(isLost);
});
