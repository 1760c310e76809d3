import { expect, test } from 'vitest';
import { count, doubtAll, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_fault_sbtjh.tsx';

test('five scenes lead the suitor to a pair that he did not expect', async () => {
  await playLevel(prefab);
  for (const scene of [1, 2, 3, 4]) {
    await placeAll(scene);
    await doubtAll(scene);
  }
  await placeAll(5);
  expect(count()).toBe('可疑点:0/6');
  await tapDoubts(5);
  await until(isWon, 'the win');
  expect(get('cuffs').active).toBe(true);
  expect(errors).toEqual([]);
});

test('the parents come together, whichever of their shadows is met', async () => {
  for (const parent of ['dad', 'mom']) {
    await playLevel(prefab);
    await drag('dragHandEndRoot/dad/dad', `bgRoot/1/${parent}`);
    await run(0.5);
    expect(['dad', 'mom'].map(name => get(`bgRoot/1/${name}/figure`).active)).toEqual([true, true]);
    expect(get('dragHandEndRoot/dad/dad').active).toBe(false);
  }
});

test('whoever is dropped on the shadow of a neighbour goes back', async () => {
  await playLevel(prefab);
  await drag('dragHandEndRoot/black/black', 'bgRoot/1/white');
  await run(0.5);
  expect(['white', 'black'].map(name => get(`bgRoot/1/${name}/figure`).active)).toEqual([false, false]);
});

test('the report on television is heard when its point is found', async () => {
  await playLevel(prefab);
  for (const scene of [1, 2, 3, 4]) {
    await placeAll(scene);
    await doubtAll(scene);
  }
  await placeAll(5);
  await canTouch();
  await tap('bgRoot/5/clickRoot/4');
  expect(get('bgRoot/5/talkNode/boy_5').isActive).toBe(true);
  expect(count()).toBe('可疑点:1/6');
});

test('whoever compares the cups of the twins loses no time', async () => {
  await playLevel(prefab);
  await placeAll(1);
  const { x, y } = get('bgRoot/1/white').worldPosition();
  expect(await secondsLost(() => tap({ x: x - 81, y: y + 222 }))).toBe(0);
  expect(get('toastLabel/words').getComponent(Label)!.text).toContain('小雪用右手');
});

test('whoever is tapped is meant, not a neighbour whose elbow is near', async () => {
  await playLevel(prefab);
  await placeAll(1);
  await doubtAll(1);
  await placeAll(2);
  const { x, y } = get('bgRoot/2/black').worldPosition();
  expect(await secondsLost(() => tap({ x: x - 50, y: y + 220 }))).toBe(0);
  expect(get('toastLabel/words').getComponent(Label)!.text).toContain('小墨');
});
