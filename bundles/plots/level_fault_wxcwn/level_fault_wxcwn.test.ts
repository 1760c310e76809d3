import { expect, test } from 'vitest';
import { count, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { choose } from '#bundles/levelCom/script/told/testing';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_wxcwn.tsx';

const isLost = () => isShown('levelLost2');

function below(name: string) {
  const { x, y } = get(name).worldPosition();
  return { x, y: y - 90 };
}

async function meetWitch(): Promise<void> {
  await playLevel(prefab);
  await placeAll(1);
  await tapDoubts(1);
  expect(count(), 'the bag is shut').toBe('可疑点：5/6');
  const bag = get('clickBag').worldPosition();
  await drag(bag, { x: bag.x, y: bag.y + 120 });
  await tap('ui_show_phone');
  expect(count()).toBe('可疑点：6/6');
}

test('who does not swap is a cat', async () => {
  await meetWitch();
  await choose('btnNode/btn_bu');
  await until(isLost, 'the loss');
  expect(get('notAgree').isActive).toBe(true);
  expect(errors).toEqual([]);
});

test.each([
  { singer: 'btn_nuzhu', isOver: isWon, windDown: () => drag('3/glass', below('3/glass')) },
  { singer: 'btn_guimi', isOver: isLost, windDown: () => tap('3/glass') },
])('after a day in the other life, $singer sings', async ({ singer, isOver, windDown }) => {
  await meetWitch();
  await choose('btnNode/btn_tongyi');
  await canTouch();
  await placeAll(2);
  expect(get('shou_yao').isActive, 'the contract').toBe(true);
  await tapDoubts(2);
  await canTouch();
  await placeAll(3);
  await canTouch();
  await windDown();
  await run(0.5);
  expect(count(), 'the window is down, and nothing is said yet').toBe('可疑点：0/6');
  await tapDoubts(3);
  await choose(`btnNode1/${singer}`);
  await until(isOver, 'the end');
  expect(errors).toEqual([]);
});
