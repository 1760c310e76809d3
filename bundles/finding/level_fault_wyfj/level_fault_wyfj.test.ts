import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, ScrollView } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { touches } from '#engine/touch';
import { canTouch, isLost, isWon, listen, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_wyfj.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const days = () => Number(get('moneyLbl').getComponent(Label)!.text);
const takes = async (...things: string[]) => {
  for (const thing of things) {
    await tap(thing);
    await canTouch();
  }
};
const uses = async (tool: string, on: string) => {
  await drag(tool, on);
  await canTouch();
};
const tearPoster = async () => {
  const { centerX: x, centerY: y } = get('haibao2').worldBox();
  await drag({ x, y: y + 50 }, { x, y: y - 50 });
  await canTouch();
};
/** All but the wheel and the money. */
const giveReasons = async () => {
  await tap('phone');
  await takes('phoneBtn');
  await tearPoster();
  await takes('haibao2', 'zhengduanbaogao', 'gongpai', 'kaiguan', 'dangao', 'womenTouch');
  await uses('jianDao', 'xian');
  await uses('langyabang', 'bossTouch');
  await uses('st', 'womenTouch');
};

test('with the wheel clamped, twelve reasons are worth 999 days', async () => {
  await giveReasons();
  await takes('guizi');
  await uses('jiazi', 'zhanpan');
  await takes('zhanpan');
  expect(days()).toBe(699);
  await takes('qiandai');
  await run(0.6);
  await tap('qiandaiOpen');
  await until(isWon);
  expect(days()).toBe(999);
});

test('the wheel gives work to whoever does not listen, and that is one week too much', async () => {
  await tap('zhanpan');
  await tap('zhanpan');
  expect(days()).toBe(0);
  await listen();
  await takes('zhanpan');
  expect(days()).toBe(-7);
  await takes('zhanpan', 'qiandai');
  await giveReasons();
  await tap('qiandaiOpen');
  await until(isLost);
  expect(days()).toBe(627);
});

test('what a tap shows him can be brought to him, and the wheel can be pushed', async () => {
  for (const reason of ['dangao', 'zhengduanbaogao', 'gongpai', 'qiandai']) await uses(reason, 'bossTouch');
  expect(days()).toBe(1 + 1 + 30 + 300);
  expect(get('scrollView').getComponent(ScrollView)!.offset.x).toBeCloseTo(80);
  await uses('zhanpan', 'haibao2');
  await run(3);
  await uses('zhanpan', 'haibao2');
  expect(days()).toBe(332);
  await takes('guizi');
  await uses('jiazi', 'zhanpan');
  await uses('zhanpan', 'haibao2');
  expect(days()).toBe(332 + 365);
});

test('the boss pays for the first blow only, and the power fails once', async () => {
  await uses('langyabang', 'bossTouch');
  await uses('langyabang', 'bossTouch');
  await takes('kaiguan', 'kaiguan', 'kaiguan');
  expect(days()).toBe(32);
});

test('the poster below cannot be taken through the upper one', async () => {
  await takes('haibao2');
  expect(days()).toBe(0);
  await tearPoster();
  await takes('haibao2', 'haibao2');
  expect(days()).toBe(3);
});

test('a reason that is in hand when a scene begins is put back, not taken', async () => {
  const { x, y } = get('dangao').worldPosition();
  touches.down(7, x, y);
  await run(0.1);
  touches.move(7, x + 60, y + 100);
  await run(0.1);
  await drag('jianDao', 'xian');
  touches.up(7, x + 60, y + 100);
  await run(3);
  expect([days(), get('dangao').isActive]).toEqual([5, true]);
});
