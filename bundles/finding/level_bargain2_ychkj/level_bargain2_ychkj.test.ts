import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel, secondsLost } from '#game/testing';
import { levelScreen } from '#kit';
import { findUnderGlass, lookAt, underGlass } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_bargain2_ychkj.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const textOf = (name: string) => get(name).getComponent(Label)!.text;
const closePhone = () => tap('ui_show_phone');

test('a concert without any flaw left costs nothing', async () => {
  await findUnderGlass(2, 3, 4, 5);
  expect(get('ui_show_phone').isActive).toBe(true);
  await closePhone();
  await findUnderGlass(6, 7, 8, 9, 10, 11, 12);
  await until(() => textOf('talkNode/host/msg').includes('还剩一处'));
  expect(textOf('moneyLbl')).toBe('520000');
  await findUnderGlass(1);
  expect(get('narmalBgNode').isActive).toBe(true);
  await tap('sbulimeBtn');
  await until(isWon);
});

test('of two loudspeakers either one is the flaw, and only once', async () => {
  const [left, right] = get('magnifyingGlassBgClickRoot').children.filter(spot => spot.name === '8');
  for (const speaker of [right!, left!]) {
    await lookAt(speaker);
    await tap(speaker);
  }
  await run(2);
  expect([textOf('moneyLbl'), textOf('foundCount')]).toEqual(['1976000', '1/12']);
});

test('a tap on what is found already costs nothing, and the excuse is heard once more', async () => {
  await findUnderGlass(10);
  await run(4);
  await lookAt(underGlass(3));
  expect(await secondsLost(() => tap(get('normalBgClickRoot/10')))).toBe(0);
  expect([textOf('foundCount'), textOf('talkNode/host/msg')]).toEqual(['1/12', '这是我们特约嘉宾']);
});

test('who insists on paying at once has paid for everything, and sees the whole concert once more', async () => {
  await tap('sbulimeBtn');
  await listen();
  const { scale } = get('node_fault_bg');
  levelScreen().level!.playMapScaleAnim(true);
  await run(0.5);
  await tap('sbulimeBtn');
  await run(0.5);
  expect(get('node_fault_bg').scale).toBeCloseTo(scale);
  await until(isLost);
});
