import { expect, test } from 'vitest';
import { count, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { choose } from '#bundles/levelCom/script/told/testing';
import { errors, get, run, tap } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_ldmdnr.tsx';

/** Up to the evening when he is seen again. */
async function answerHim(reply: string): Promise<void> {
  await playLevel(prefab);
  await canTouch();
  const [near, far] = [
    ['0', '1', '2', '3'],
    ['4', '5'],
  ];
  for (const id of near!) await tap(`1/clickRoot/${id}`);
  expect(count()).toBe('可疑点：4/6');
  await tap('1/WYJBtn');
  for (const id of far!) await tap(`1/clickRoot/${id}`);
  await choose(`btnNode/${reply}`);
  await canTouch();
  await tapDoubts(2);
  await canTouch();
  await tap('wangyuanjingBtn_3');
}

test('whoever greets him is warned in time', async () => {
  await answerHim('btn_dazhaohu');
  await canTouch();
  expect(count()).toBe('可疑点：0/1');
  await tap('bgRoot/3/clickRoot/0');
  await run(60);
  expect(isWon()).toBe(true);
  expect(errors).toEqual([]);
});

test('whoever insults him hears no more from him', async () => {
  await answerHim('btn_mahuiqu');
  await canTouch();
  await tap('bgRoot/3/clickRoot/0');
  await run(60);
  expect(isLost()).toBe(true);
  expect(errors).toEqual([]);
});

test('whoever ignores him understands too late', async () => {
  await answerHim('btn_bulita');
  await run(60);
  expect(isLost()).toBe(true);
  expect(errors).toEqual([]);
});

test('what is far is found through the binoculars alone, and what is near without them', async () => {
  await playLevel(prefab);
  await canTouch();
  await tap('1/clickRoot/5');
  expect(count()).toBe('可疑点：0/6');
  await tap('1/WYJBtn');
  await tap('1/clickRoot/2');
  expect(count()).toBe('可疑点：0/6');
  expect(get('wangyuanjingNode').active, 'a tap beside the points puts them down').toBe(false);
});

test('what lies below the bed is out of reach while she looks across the street', async () => {
  await answerHim('btn_dazhaohu');
  await canTouch();
  await tap('3/bedPlace/chuangxia');
  expect(get('bgRoot/3/talkNode/girl').isActive).toBe(false);
});
