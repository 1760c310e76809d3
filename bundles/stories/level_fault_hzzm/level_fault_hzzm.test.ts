import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel } from '#game/testing';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { clues } from './lines.ts';
import prefab from './prefab/level_fault_hzzm.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function touch(...names: string[]) {
  for (const name of names) {
    await canTouch();
    await run(0.6);
    await tap(name);
  }
}

/** At the next knock. */
async function answer(button: string) {
  await until(() => !get('btnNode').active);
  await until(() => get('btnNode').active);
  await choose(`btnNode/${button}`);
}

async function findAll() {
  await touch('tongji', 'ui_show_tongji', 'liefeng');
  const { 8: pants, 12: shadow, ...others } = clues;
  await findClues('living', others, async id => {
    const { closeUp } = clues[id]!;
    if (closeUp) await tap(closeUp);
  });
  await canTouch();
  await tap('living/clickParentRoot/8');
  expect(get('yingzi').active, 'ten are found').toBe(false);
  await drag('juzi', 'suo');
  await findClues('living', { 8: pants!, 12: shadow! });
}

test.each([
  { friend: 'btn_open', end: 'good' },
  { friend: 'btn_close', end: 'normal' },
])('whoever opens the window and hides in the wardrobe gets away: $end', async ({ friend, end }) => {
  await findAll();
  await answer('btn_close');
  await answer(friend);
  await touch('chuanglian', 'guizi');
  await until(() => get(end).active);
  await until(isWon);
});

test('a curtain can be pulled aside, and her friend be taken to the wardrobe by the hand', async () => {
  await findAll();
  await answer('btn_close');
  await answer('btn_open');
  await touch('sk_guimi');
  await canTouch();
  await drag('chuanglian', 'clock');
  expect(get('chuanglian/right/leaf').scaleX, 'the window is open').toBeLessThan(1);
  await canTouch();
  await drag('sk_guimi', 'desk');
  await run(3);
  expect(get('slats').active, 'from the table she reaches up to the wardrobe').toBe(false);
  await drag('sk_guimi', 'guizi');
  await until(() => get('good').active);
});

test.each([
  [
    'the one by the door',
    async () => {
      await touch('zhuru');
      await listen();
      await touch('zhuru');
    },
  ],
  [
    'the first knock',
    async () => {
      await findAll();
      await answer('btn_open');
    },
  ],
  [
    'a wardrobe in a shut room',
    async () => {
      await findAll();
      await answer('btn_close');
      await answer('btn_open');
      await touch('guizi');
    },
  ],
  [
    'the window',
    async () => {
      await findAll();
      await answer('btn_close');
      await answer('btn_close');
      await touch('chuanglian', 'chuanghu');
    },
  ],
])('%s loses', async (_, act) => {
  await act();
  await until(isLost);
});
