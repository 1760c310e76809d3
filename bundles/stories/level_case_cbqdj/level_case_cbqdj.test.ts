import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel, textOf } from '#game/testing';
import { lines } from './lines.ts';
import prefab from './prefab/level_case_cbqdj.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function touch(...places: string[]): Promise<void> {
  for (const place of places) {
    await canTouch();
    // Not as a hasty thumb that still means the scene before.
    await run(0.5);
    await tap(place);
  }
}

async function enterRoom(): Promise<void> {
  await until(() => get('hallway').isActive);
  await touch('bg1_door', 'bg1_biantiao');
  await until(() => get('firstNote').active);
  await touch('firstNote');
  await until(() => get('room').isActive);
}

async function giveGift(): Promise<void> {
  await touch('bg2_phone');
  await canTouch();
  for (let taps = 0; taps < 4; taps++) await tap('bg2_phone_ui_gift');
  await run(1.1);
  expect(textOf('bg2_phone_ui_money')).toBe('100000');
  await tap('bg2_phone_ui_gift_open');
  expect(get('bg2_phone_ui').active).toBe(true);
  await tap('bg2_phone_ui');
  await until(() => get('bg2_nvGui').active);
}

test('through the mirror into the yard, where the dog knows the flowers', async () => {
  await enterRoom();
  await giveGift();
  await touch('bg2_jingzi', 'bg3_xcsbRect', 'bg3_bzRect', 'bg3_ylsbRect', 'toYard');
  await touch('bg4_three', 'bg4_jing', 'bg4_three');
  await canTouch();
  await drag('bg4_flowers', 'bg4_dog');
  await touch('bg4_dog');
  await until(() => get('hospital').isActive);
  await until(isWon);
});

test('twenty seconds after she has come nobody gets out, and reading stops the time', async () => {
  await enterRoom();
  await giveGift();
  await touch('bg2_idCard');
  await run(25);
  expect(isLost()).toBe(false);
  await tap('bg2_idCardUI');
  await until(isLost);
});

test('no paper covers what he thinks of it: he says so once it is put away', async () => {
  await enterRoom();
  await touch('bg2_idCard');
  await run(1);
  expect(get('voiceOver').active).toBe(false);
  await tap('bg2_idCardUI');
  expect([get('voiceOver').active, textOf('voiceOver/msg')]).toEqual([true, lines.me6.text]);
});

test('the stream and the note hold nobody up', async () => {
  await enterRoom();
  await giveGift();
  await touch('bg2_zhituan');
  await run(10);
  expect([get('secondNote').active, isLost()]).toEqual([true, false]);
  await until(isLost);
  expect(get('secondNote').active).toBe(false);
});

test('his parents ask him once not to disturb them', async () => {
  await enterRoom();
  await touch('sk_stepdad');
  for (let taps = 0; taps < 4; taps++) {
    await run(0.3);
    await tap('sk_stepdad');
  }
  expect(get('caught').active).toBe(false);
  await listen();
  await touch('sk_stepdad');
  await until(isLost);
});
