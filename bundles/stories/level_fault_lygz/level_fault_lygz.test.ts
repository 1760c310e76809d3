import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_lygz.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function touch(...places: string[]): Promise<void> {
  for (const place of places) {
    await canTouch();
    // Not twice in haste.
    await run(0.5);
    await tap(place);
  }
}

async function carry(thing: string, to: string): Promise<void> {
  await canTouch();
  await drag(thing, to);
}

async function pryHandbook(): Promise<void> {
  await touch('bg0_shouze', 'bg1_guizi_close');
  await carry('bg1_drag_dao', 'bg1_shouce_rect');
  await touch('btn_Leave');
}

async function tidyUp(): Promise<void> {
  await touch('bg0_guizi_close');
  await carry('bg0_drag_yifu', 'bg0_guizi_open');
  await touch('bg0_matong');
}

async function wipe(): Promise<void> {
  await canTouch();
  const { x, y, width, height } = get('bg2_scratchNode').worldBox();
  for (const row of [0.16, 0.28, 0.45, 0.57, 0.74, 0.86])
    await drag({ x: x + width * 0.04, y: y + height * row }, { x: x + width * 0.96, y: y + height * row });
}

test('keeps the rules, makes somebody scream and gets away through the duct', async () => {
  await pryHandbook();
  await tidyUp();
  await touch('bg0_matong');
  await until(() => get('hall').isActive);
  await touch('bg2_chuizi');
  await wipe();
  await touch('bg2_zoulangRect', 'bg3_hefan', 'bg3_fanhe');
  await carry('bg3_zhanglang', 'bg3_canche');
  await touch('ventOpen', 'cuodaoBtn', 'chuiziBtn');
  await until(() => get('outside').isActive);
  await until(isWon);
});

test('who has opened the handbook has 15 seconds to tidy up', async () => {
  await pryHandbook();
  await canTouch();
  await run(14);
  expect(get('caught').active).toBe(false);
  await until(isLost);
});

test('whoever opens the handbook after the pill is looked after again, and gets another one', async () => {
  await touch('bg0_shouze', 'btn_Leave');
  await tidyUp();
  await pryHandbook();
  await touch('bg0_shouze');
  expect([get('desk').isActive, get('orders/sheet').isActive], 'only to be read').toEqual([false, true]);
  await tap('orders/sheet');
  await touch('bed', 'bg0_matong', 'bg0_guizi_open', 'bg0_guizi_close');
  expect(get('bg0_guizi_open').active, 'the clothes hang in it').toBe(false);
  await until(() => get('bg0_doctorNode1').active);
  await until(() => !get('bg0_doctorNode1').active);
  await touch('bg0_matong');
  await until(() => get('hall').isActive);
});

test('the bed is as bad an idea as the way on past somebody who knocks', async () => {
  await touch('bg0_shouze', 'btn_Leave');
  await tidyUp();
  await touch('bed');
  await canTouch();
  expect(get('eyelids').active).toBe(false);
  await listen();
  await touch('bed');
  await until(isLost);
});

test('the cook warns him once, also when he has a cockroach in his lunchbox', async () => {
  await touch('bg0_shouze', 'btn_Leave');
  await tidyUp();
  await touch('bg0_matong');
  await until(() => get('hall').isActive);
  await carry('bg2_chuizi', 'pane');
  await wipe();
  await touch('bg2_zoulangRect', 'bg3_hefan', 'bg3_fanhe', 'sk_cook');
  await listen();
  expect(get('caught').active).toBe(false);
  await touch('sk_cook');
  await until(isLost);
});

test('without the hammer nobody gets out, and he wonders once', async () => {
  await touch('bg0_shouze', 'btn_Leave');
  await tidyUp();
  await touch('bg0_matong');
  await until(() => get('hall').isActive);
  await wipe();
  await touch('bg2_zoulangRect');
  await canTouch();
  expect(get('hall').isActive).toBe(true);
  await listen();
  await touch('bg2_zoulangRect', 'bg3_hefan', 'bg3_fanhe');
  await carry('bg3_zhanglang', 'bg3_canche');
  await touch('ventOpen', 'cuodaoBtn');
  await until(isLost);
});

test('a double tap opens the wardrobe, and does not shut it again', async () => {
  await touch('bg0_shouze', 'btn_Leave', 'bg0_guizi_close');
  await run(0.1);
  await tap('bg0_guizi_open');
  expect(get('bg0_guizi_open').active).toBe(true);
  await touch('bg0_guizi_open');
  expect(get('bg0_guizi_open').active).toBe(false);
});
