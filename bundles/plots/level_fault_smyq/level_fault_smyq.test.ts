import { expect, test } from 'vitest';
import { choose, findClues } from '#bundles/levelCom/script/told/testing';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { clues } from './lines.ts';
import prefab from './prefab/level_fault_smyq.tsx';

/** Letters are put down again. */
const search = (scene: number) =>
  findClues(`${scene}`, clues[scene]!, async id => {
    const { closeUp } = clues[scene]![id]!;
    if (closeUp) await tap(closeUp);
  });

const votes = (board: string) =>
  get(board).children.flatMap(({ name }) =>
    get(board).find(`${name}/num`) ? [Number(textOf(`${board}/${name}/num`))] : [],
  );

async function reachLastVote(): Promise<void> {
  await playLevel(prefab);
  for (const scene of [0, 1, 2]) await search(scene);
  await choose('toupiao/ajie');
  expect(votes('toupiao')).toEqual([1, 0, 0, 0, 0]);
  await run(2);
  expect(votes('toupiao')).toEqual([2, 1, 0, 0, 3]);
  for (const scene of [3, 4]) await search(scene);
  await canTouch();
  expect(votes('toupiao2')).toEqual([1, 1, 1]);
}

test('who pours tea with her left hand is found out', async () => {
  await reachLastVote();
  await run(3);
  const { centerX: x, centerY: y } = get('4/people/sk_chen').worldBox();
  await tap({ x, y });
  await until(() => get('toupiao2/chen').scaleX !== 1, 'his face on the board to call');
  expect(votes('toupiao2'), 'no vote yet').toEqual([1, 1, 1]);
  await choose('toupiao2/dingding');
  expect(votes('toupiao2')).toEqual([1, 1, 2]);
  await until(isWon, 'the victory');
  expect(errors).toEqual([]);
});

test('whoever sends an innocent man away has tea with her', async () => {
  await reachLastVote();
  await choose('toupiao2/chen');
  await until(() => get('bgRoot/5').active, 'the last night');
  expect(get('5/people/sk_chen').active).toBe(false);
  await until(isLost, 'the end');
  expect(errors).toEqual([]);
});
