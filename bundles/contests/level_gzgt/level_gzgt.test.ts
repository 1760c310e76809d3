import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_gzgt.tsx';

const keep: Record<number, () => Promise<void>> = {
  1: () => drag('jd', 'sk_hong'),
  2: () => drag('qz', 'sk_gai'),
  3: () => tap('nan2_box'),
  4: () => lowerHead(),
  5: () => tap('cl'),
};

function lowerHead(): Promise<void> {
  const { x, y } = get('nantou_box').worldPosition();
  return drag('nantou_box', { x, y: y - 140 });
}

async function keepRules(...rules: number[]): Promise<void> {
  for (const rule of rules) {
    await canTouch();
    await keep[rule]!();
  }
}

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
  await tap('sheet');
  await run(0.1);
  await canTouch();
});
afterEach(() => expect(errors).toEqual([]));

test.each([[[1, 2, 3, 4, 5]], [[5, 3, 4, 2, 1]]])(
  'rules %s let the train arrive, and who hides there has won',
  async order => {
    await keepRules(...order.slice(0, 4));
    await run(5);
    expect(get('arrived').active).toBe(false);
    await keepRules(order[4]!);
    await until(() => get('men_box').active);
    await canTouch();
    await tap('nan4_box');
    await until(isWon);
  },
);

test('the train arrives once nobody reads the rules any more', async () => {
  await keepRules(1, 2, 3, 4, 5);
  await canTouch();
  await tap('sz_view/button');
  await run(8);
  expect(get('arrived').active).toBe(false);
  await tap('sheet');
  expect(get('sheet').active).toBe(false);
  await until(() => get('arrived').active);
});

test('curtains can be pulled shut, the old man to the seat, and he to his hiding place', async () => {
  await keepRules(1, 2);
  await canTouch();
  await drag('sk_lao', 'bench');
  await keepRules(4);
  await canTouch();
  const { centerX, centerY } = get('cl').worldBox();
  await drag({ x: centerX + 120, y: centerY }, { x: centerX, y: centerY });
  await until(() => get('men_box').active);
  await canTouch();
  await drag('nan3/sk_nan', 'bench');
  await until(isWon);
});

test('the attendant takes her words along', async () => {
  await keepRules(3);
  await canTouch();
  expect(get('talkNode/cwy').isActive).toBe(true);
  await keepRules(4);
  expect(get('talkNode/cwy').isActive).toBe(false);
});

test('who does not hide hears whose footprints they were', async () => {
  await keepRules(1, 2, 3, 4, 5);
  await until(() => get('men_box').active);
  await until(isLost);
});

test('a passenger wants to be left alone', async () => {
  await tap('sk_hei2');
  await until(isLost);
});
