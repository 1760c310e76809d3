import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel, textOf } from '#game/testing';
import prefab from './prefab/level_pjdjlw.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

/** As soon as the counter stands still. */
const owed = async () => {
  await run(1.6);
  return Number(textOf('moneyLbl'));
};
const sells = async (...things: (string | Node)[]) => {
  for (const thing of things) {
    await tap(thing);
    await canTouch();
  }
};
const hands = async (thing: string, to: string) => {
  await drag(thing, to);
  await canTouch();
};
const furnishings = ['sbdz', 'msjp', 'yao', 'quilt', 'diaoshan', 'jiankong', 'bbzh'];

test('her photo and a bicycle that she sat on pay for him, and the eleventh thing wins', async () => {
  await sells('danche');
  expect(await owed()).toBe(5000);
  await hands('jl_chushi', 'danche');
  await sells('danche');
  expect(await owed()).toBe(2100);

  await sells('guimen', 'xiangji');
  await hands('xiangji', 'jl_chushi');
  expect(await owed()).toBe(-2900);

  await sells('siwa', 'xizaoshui', 'jl_chushi', ...furnishings.slice(0, 5));
  expect(isWon()).toBe(false);
  await tap('jiankong');
  await until(isWon);
});

test('when nothing but the walls is left, they can be sold as well', async () => {
  await sells(...furnishings.slice(1));
  expect(get('diqi').isActive).toBe(false);
  await hands('sbdz', 'dl_ani_box');
  expect(get('sbdz').isActive).toBe(true);
  await sells('sbdz');
  await until(() => get('diqi').isActive);
  await sells('diqi');
  expect(await owed()).toBe(4850);
  expect(get('bg2').opacity).toBe(255);
});

test('several things can be sold at once, and the house last', async () => {
  for (const thing of furnishings) {
    expect(get('diqi').isActive).toBe(false);
    await tap(thing);
    await run(0.2);
  }
  expect(textOf('foundCount')).toBe('已找到 7/11');
  await until(() => get('diqi').isActive);
  await until(() => get('talkNode').isActive && textOf('dl_qp/msg').includes('四壁'));
  const slots = get('findGridNode').children.slice(0, 7);
  expect(slots.map(slot => slot.find('price')!.getComponent(Label)!.text)).toEqual([
    '20',
    '5',
    '20',
    '15',
    '10',
    '5',
    '10',
  ]);
});

test('while she poses the camera takes no picture', async () => {
  await sells('guimen');
  await hands('jl_chushi', 'danche');
  await hands('xiangji', 'jl_mt');
  expect([get('xiangji').isActive, await owed()]).toEqual([true, 5000]);
});

test('what cannot be dragged to the dealer is answered there and then', async () => {
  await drag('danche', 'xmq_ani');
  expect([get('xmq_qp').isActive, textOf('xmq_qp/msg')]).toEqual([true, expect.stringContaining('破车')]);
});
