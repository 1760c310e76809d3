import { expect, test } from 'vitest';
import { count, hintsAlong, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel, textOf, toasts } from '#game/testing';
import prefab from './prefab/level_fault_wdxgz.tsx';

const flowers = 'dragHandEndRoot/xianhua/xianhua';

async function offerJob(): Promise<void> {
  await playLevel(prefab);
  await placeAll(1);
  expect(count(), 'before the flowers are given').toBe('');
  await drag(flowers, '1/meimei');
  await run(0.5);
}

async function pullLetter(): Promise<void> {
  const box = get('clickBaogao').worldPosition();
  await drag(box, { x: box.x, y: box.y - 120 });
  await run(0.5);
}

test('the sister goes south, and finds out who cooks there', async () => {
  await offerJob();
  expect(count()).toBe('可疑点：0/4');
  await tapDoubts(1);
  await canTouch();
  await placeAll(2);
  await tapDoubts(2);
  await canTouch();
  await placeAll(3, { nanzhu1: 'nanzhu' });
  await tap('3/clickRoot/11');
  expect(count(), 'one door, two plates').toBe('可疑点：2/5');
  await tapDoubts(3);
  expect(count(), 'the letter is still in its box').toBe('可疑点：4/5');
  await tap('3/clickRoot/12');
  expect(get('ui_show_zhitiao').active).toBe(false);
  await pullLetter();
  await tapDoubts(3);
  await canTouch();
  await placeAll(4, { nanzhu2: 'nanzhu' });
  await tapDoubts(4);
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test('flowers are for the sister alone, and a certificate counts once it was read', async () => {
  await playLevel(prefab);
  await placeAll(1);
  await tap('1/sign');
  expect(textOf('toastLabel/words'), 'nobody is missing').toContain('下面还有东西');
  await drag(flowers, '1/jiejie');
  await run(0.5);
  expect(get(flowers).isActive).toBe(true);
  await drag(flowers, '1/meimei');
  await run(0.5);
  await tap('1/clickRoot/4');
  expect(count()).toBe('可疑点：0/4');
  await tap('btn_ts');
  expect(toasts.at(-1), 'nobody pays for a hint while he reads').toBe('先看看接下来怎么了');
  await run(0.5);
  await tap('ui_show_biyezheng');
  expect(count()).toBe('可疑点：1/4');
  expect(textOf('toastLabel/words')).toContain('企鹅');
});

test('the hint is always the next thing to do', async () => {
  await playLevel(prefab);
  const hints = [
    ...(await hintsAlong(1, 'jiejie', 'nanzhu', 'meimei', 'xianhua > meimei', '4', '3', '2', '1')),
    ...(await hintsAlong(2, 'jiejie', 'mom', 'meimei', '5', '7', '6', '8', '9')),
    ...(await hintsAlong(3, 'jiejie', 'meimei', 'nanzhu1 > nanzhu', '10', '13')),
  ];
  await pullLetter();
  hints.push(
    ...(await hintsAlong(3, '12', '14')),
    ...(await hintsAlong(4, 'jiejie', 'meimei', 'nanzhu2 > nanzhu', '15', '18', '17', '19', '16')),
  );
  expect(hints).toEqual(Array.from({ length: 31 }, (_, step) => step + 1));
  await until(isWon, 'the win');
});

test('what was done without a hint is not hinted at', async () => {
  await playLevel(prefab);
  expect(await hintsAlong(1, 'meimei', 'nanzhu', 'jiejie', 'xianhua > meimei', '1', '4', '3')).toEqual([
    1, 1, 1, 4, 5, 5, 6,
  ]);
});
