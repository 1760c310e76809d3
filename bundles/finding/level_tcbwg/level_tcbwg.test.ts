import { beforeEach, expect, test } from 'vitest';
import { Skeleton } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_tcbwg.tsx';

let time: number;

beforeEach(async () => {
  ({
    row: { time },
  } = await playLevel(prefab));
  await canTouch();
});

const isTaken = (thing: string) => !get(thing).isActive;
const idle = () => get('sk_boss').getComponent(Skeleton)!.current;

async function smash(): Promise<void> {
  await drag('chuiziNode', 'diban');
  await run(0.2);
  await canTouch();
}

test('all twelve come home by touches; the last two at once, and she has the last word', async () => {
  for (const thing of ['fengguanNode', 'yuzhanNode', 'huapingNode', 'wanNode', 'zhongNode', 'ciqiNode'])
    await tap(thing);
  await tap('paibianNode');
  await drag('qiangbiNode', 'yuzhanNode');
  await tap('yiguiNode');
  await tap('xieguiNode');
  await run(0.6);
  for (const thing of ['bihuaNode', 'guzhuangNode', 'hutouxieNode']) await tap(thing);
  await smash();
  await tap('gushuNode');
  await tap('zhubaoNode');
  await run(1);
  expect(get('museum').isActive).toBe(false);
  await until(() => get('museum').isActive);
  expect(isWon()).toBe(false);
  await until(isWon);
  expect(errors).toEqual([]);
});

test('the mural is found when neither statue nor wallpaper is before it', async () => {
  const wallpaper = { x: get('qiangbiNode').worldPosition().x, y: get('qiangbiNode').worldPosition().y + 120 };
  await drag(wallpaper, 'yuzhanNode');
  await run(1);
  expect(isTaken('qiangbiNode')).toBe(false);
  await tap('paibianNode');
  await tap(wallpaper);
  expect(isTaken('bihuaNode')).toBe(false);
  await drag(wallpaper, 'yuzhanNode');
  await run(1);
  await tap(wallpaper);
  expect(isTaken('bihuaNode')).toBe(true);
});

test('the mallet breaks the floor once, hits him as often as one likes, and is always back on its hook', async () => {
  const hook = get('chuiziNode').worldPosition();
  for (const target of ['bossTou', 'diban', 'bossTou', 'diban', 'wanNode']) {
    await drag('chuiziNode', target);
    await run(0.2);
    await canTouch();
    expect(get('chuiziNode').isActive).toBe(true);
    expect(get('chuiziNode').worldPosition()).toEqual(hook);
  }
  expect(get('zhubaoNode').isActive).toBe(true);
  expect(get('bump').scale).toBeCloseTo(2 / 3);
});

test('without the crown he is another man', async () => {
  expect(idle()).toBe('daiji01');
  await tap('fengguanNode');
  await run(6);
  expect(idle()).toBe('daiji01_01');
});

test('the time runs out', async () => {
  await run(time + 1);
  expect(isShown('levelTime')).toBe(true);
});
