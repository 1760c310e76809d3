import { expect, test } from 'vitest';
import { count, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isWon, playLevel, textOf } from '#game/testing';
import prefab from './prefab/level_fault_wdxgz.tsx';

const flowers = 'dragHandEndRoot/xianhua/xianhua';

async function offerJob(): Promise<void> {
  await playLevel(prefab);
  await placeAll(1);
  expect(count(), 'before the flowers are given').toBe('');
  await drag(flowers, '1/meimei');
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
  const box = get('clickBaogao').worldPosition();
  await drag(box, { x: box.x, y: box.y - 120 });
  await run(0.5);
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
  await tap('ui_show_biyezheng');
  expect(count()).toBe('可疑点：1/4');
  expect(textOf('toastLabel/words')).toContain('企鹅');
});

test('the hint follows the player: first to the people, then to what is odd about them', async () => {
  const howTo = () => levelScreen().level!.turns.present!.nudge?.();
  await playLevel(prefab);
  expect(howTo()).toContain('影子');
  await placeAll(1);
  expect(howTo(), 'nobody is missing').toBeFalsy();
});
