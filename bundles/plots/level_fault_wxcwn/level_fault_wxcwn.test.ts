import { expect, test } from 'vitest';
import { count, hintsAlong, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { choose } from '#bundles/levelCom/script/told/testing';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_wxcwn.tsx';

function below(name: string) {
  const { x, y } = get(name).worldPosition();
  return { x, y: y - 90 };
}

async function openBag(): Promise<void> {
  const bag = get('clickBag').worldPosition();
  await drag(bag, { x: bag.x, y: bag.y + 120 });
  await tap('ui_show_phone');
}

async function meetWitch(): Promise<void> {
  await playLevel(prefab);
  await placeAll(1);
  await tapDoubts(1);
  expect(count(), 'the bag is shut').toBe('可疑点：5/6');
  await openBag();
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

test('the hint is always the next thing to do', async () => {
  await playLevel(prefab);
  const nextHint = () => levelScreen().level!.getCurrTipId();
  const hints = [...(await hintsAlong(1, 'wushi', 'nuzhu', 'guimi', '2')), nextHint()];
  await openBag();
  hints.push(...(await hintsAlong(1, '6', '1', '5', '4')));
  await canTouch();
  hints.push(nextHint());
  await choose('btnNode/btn_tongyi');
  hints.push(
    ...(await hintsAlong(2, 'laoban', 'nuzhu', 'guimi', '11', '8', '10', '12', '9', '7')),
    ...(await hintsAlong(3, 'nuzhu', 'guimi', '18', '16', '15', '17')),
  );
  await tap('3/glass');
  await run(0.5);
  hints.push(...(await hintsAlong(3, '14', '13')));
  await canTouch();
  hints.push(nextHint());
  expect(hints).toEqual(Array.from({ length: 28 }, (_, step) => step + 1));
  await choose('btnNode1/btn_nuzhu');
  await until(isWon, 'the win');
});
