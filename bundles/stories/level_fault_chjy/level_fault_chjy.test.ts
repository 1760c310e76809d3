import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { inGorge } from './lines.ts';
import prefab from './prefab/level_fault_chjy.tsx';

beforeEach(crash);
afterEach(() => expect(errors).toEqual([]));

async function crash() {
  await playLevel(prefab);
  await until(() => get('crash').isActive);
  await canTouch();
}

const swipeBag = () => drag('clickBao', 'thing_2');

async function lookAbout() {
  await swipeBag();
  await findClues('crash', inGorge, async id => {
    await run(0.6);
    if (id === 3) await tap('ui_show_baogao');
  });
  await until(() => get('tips').active);
}

test.each([
  { button: 'wifeBtn', news: 'withWife' },
  { button: 'sonBtn', news: 'withChild' },
])('whoever helps somebody has won, and is blamed for it: $button', async ({ button, news }) => {
  await lookAbout();
  await choose(`tips/${button}`);
  await until(() => get(news).active);
  await until(isWon);
});

test('whoever saves himself, or nobody in time, has lost', async () => {
  await lookAbout();
  await run(6.5);
  expect(get('nobody').active).toBe(true);
  await until(isLost);

  await crash();
  await lookAbout();
  await choose('tips/chemen');
  await until(() => get('alone').active);
  await until(isLost);
});

test('the report is found in the open bag only, and counts once it was read', async () => {
  await tap('clickBao');
  expect(get('ui_show_baogao').active).toBe(false);
  await swipeBag();
  await tap('baoOpen');
  expect(get('ui_show_baogao').active).toBe(true);
});
