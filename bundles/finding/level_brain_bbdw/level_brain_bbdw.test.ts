import { beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel, secondsLost } from '#game/testing';
import { weddingDay } from './prefab/level_brain_bbdw.ts';
import prefab from './prefab/level_brain_bbdw.tsx';

let time: number;

beforeEach(async () => {
  ({
    row: { time },
  } = await playLevel(prefab));
  await canTouch();
});

const isFound = (id: number) => get(`clickParentRoot/${id}`).opacity === 255;

/** As soon as nothing keeps the finger off. */
async function next(step: Promise<void>): Promise<void> {
  await step;
  await run(0.1);
  await canTouch();
}
const pull = (cover: string) => next(drag(cover, 'sk_men'));
const use = (tool: string, place: string) => next(drag(tool, place));

async function type(code: string): Promise<void> {
  for (const digit of code) await tap(`keyRoot/${digit}`);
  await tap('keyRoot/ok');
}

test('nine explanations, and the dog is the better father: played by touches alone', async () => {
  await pull('hua');
  await pull('hezi');
  await tap('huazhaungping');
  await pull('jiuxiang');
  await tap('jiuxiang');
  await use('mabu', 'gouTouch');
  await use('jiandao', 'safaPatch');
  await use('yaoshi', 'suo');
  await tap('yiguei');
  await use('cuiziTouch', 'dibanTouch');
  await tap('baoxian');
  await type(weddingDay);
  await tap('youhueijuan');
  await next(tap('bingxiang'));
  await use('moveJidanTouch', 'diannao');
  await tap('diannao');
  await until(() => get('washboards').isActive);
  expect(isWon()).toBe(false);
  await until(isWon);
  expect(errors).toEqual([]);
});

test('what is still covered cannot be found, and asking for it costs nothing; the bare wall does', async () => {
  for (const [id, thing] of [
    [1, 'hua'],
    [2, 'gouTouch'],
    [3, 'dibanTouch'],
    [4, 'safa'],
    [5, 'hezi'],
    [6, 'jiuxiang'],
    [7, 'yiguei'],
    [9, 'diannao'],
  ] as const) {
    expect(await secondsLost(() => tap(thing))).toBe(0);
    expect(isFound(id)).toBe(false);
  }
  const { x, y } = get('zhaopian').worldPosition();
  expect(await secondsLost(() => tap({ x: x + 110, y }))).toBe(5);
});

test('whoever takes the other disorder for outrageous is answered, and loses no time', async () => {
  const said = () => get('talkNode/xiaohai/msg').getComponent(Label)!.text;
  for (const [thing, word] of Object.entries({
    teddy: '小熊',
    ball: '足球',
    'furniture/paper': '纸',
    redScrawl: '草稿',
  })) {
    expect(await secondsLost(() => tap(thing))).toBe(0);
    expect(said()).toContain(word);
  }
});

test('the lock takes four digits, forgets a wrong code, and keeps what is typed while it is closed', async () => {
  const shown = () =>
    get('passwordRoot')
      .children.map(digit => digit.getComponent(Label)!.text)
      .join('');
  await use('cuiziTouch', 'dibanTouch');
  await tap('baoxian');
  for (const key of ['9', '0', '5', '2', '7']) await tap(`keyRoot/${key}`);
  expect(shown()).toBe('9052');
  await tap('keyRoot/ok');
  expect(get('erroMsg').isActive).toBe(true);
  for (const key of ['del', '0', '5', '1', 'del']) await tap(`keyRoot/${key}`);
  expect(get('erroMsg').isActive).toBe(false);
  get('passwordUIMask').emit('touchend');
  expect(get('passwordUI').isActive).toBe(false);
  await tap('baoxian');
  expect(shown()).toBe('05');
  await type('20');
  expect(get('youhueijuan').isActive).toBe(true);
});

test('the time runs out', async () => {
  await run(time + 1);
  expect(isShown('levelTime')).toBe(true);
});
