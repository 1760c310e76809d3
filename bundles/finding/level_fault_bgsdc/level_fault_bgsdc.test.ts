import { afterEach, beforeEach, expect, test } from 'vitest';
import { G } from '#core';
import { Label, Skeleton } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { touches } from '#engine/touch';
import { canTouch, isShown, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_fault_bgsdc.tsx';

let row: ShippedLevel;

beforeEach(async () => {
  ({ row } = await playLevel(prefab));
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const nameIn = (slot: number) => get(`slot_${slot}/name`).getComponent(Label)!.text;
const spot = (id: number) => get(`clickParentRoot/${id}`);

async function does(...finds: (() => Promise<void>)[]): Promise<void> {
  for (const find of finds) {
    await find();
    await canTouch();
  }
}
const taps = (name: string) => () => tap(name);
const swipePage = async () => {
  const { centerX: x, centerY: y } = get('pingmuNode').worldBox();
  await drag({ x: x + 60, y }, { x: x - 60, y });
};
const giveWork = () => drag('wenjianNode', 'memgNanRect');
const shout = () => drag('labaNode', 'bossRect');

test('eight sayings are found by touches alone, each in its own slot, and win', async () => {
  await does(shout, giveWork, swipePage);
  expect([nameIn(6), nameIn(7)]).toEqual(['秘制犟驴', '炒鱿鱼']);
  await does(() => tap(spot(5)), taps('girlCompute'), taps('compultePop'));
  await does(
    () => tap(spot(3)),
    () => tap(spot(2)),
  );
  await does(taps('girlRect'));
  expect(nameIn(8)).toBe('');
  await does(() => tap(spot(1)));
  await tap('girlRect');
  await until(() => nameIn(8) === '蒸的油饼');
  expect(isWon()).toBe(false);
  await run(3);
  expect(isWon()).toBe(true);
});

test('the pie is behind the first page; the boss never takes a tap for anything but himself', async () => {
  await does(() => tap(spot(5)), taps('bossRect'));
  expect(get('foundCount').getComponent(Label)!.text).toBe('已找到 0/8');
  await does(swipePage, () => tap(spot(5)));
  expect(nameIn(5)).toBe('老板的饼');
});

test('whoever sleeps is spoken for, and says nothing until seven are found', async () => {
  await tap('girlRect');
  expect([get('talkNode/boss').isActive, get('talkNode/woman').isActive]).toEqual([true, false]);
  expect(get('sk_woman').getComponent(Skeleton)!.current).toBe('shuijiao');
});

test('what is dropped on the wrong person goes back, and the loudspeaker blossoms again', async () => {
  const places = [get('wenjianNode').worldPosition(), get('labaNode').worldPosition()];
  await drag('wenjianNode', 'girlRect');
  await drag('labaNode', 'girlRect');
  expect([get('wenjianNode').worldPosition(), get('labaNode').worldPosition()]).toEqual(places);
  expect(get('labaHuaNode').isActive).toBe(true);
});

test('with two fingers nothing is lost while somebody speaks', async () => {
  const { x, y } = get('labaNode').worldPosition();
  const boss = get('bossRect').worldBox();
  touches.down(2, x, y);
  touches.move(2, boss.centerX, boss.centerY);
  await giveWork();
  touches.up(2, boss.centerX, boss.centerY);
  await canTouch();
  expect(nameIn(6)).toBe('秘制犟驴');
  expect(get('labaNode').isActive).toBe(true);
});

test('a hint stops the clock, a wrong tap costs nothing, and then the time runs out', async () => {
  expect(await secondsLost(() => tap('dispenser'))).toBe(0);
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  expect(await secondsLost(() => run(5))).toBe(0);
  G.viewMsg.hideView('levelTip');
  await run(row.time + 1);
  expect(isShown('levelTime')).toBe(true);
});
