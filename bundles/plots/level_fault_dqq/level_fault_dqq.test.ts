import { expect, test } from 'vitest';
import { count, doubtAll, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { isWon, playLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_fault_dqq.tsx';

test('four scenes tell who deceives whom', async () => {
  await playLevel(prefab);
  await placeAll(1);
  expect(count()).toBe('可疑点：0/2');
  await doubtAll(1);
  for (const scene of [2, 3]) {
    await placeAll(scene);
    await doubtAll(scene);
  }
  const inTheSky = get('sceneStage').worldBox();
  await drag('dragHandEndRoot/girl/girl', { x: inTheSky.centerX, y: inTheSky.top - 60 });
  await run(0.6);
  expect(get('dragHandEndRoot/girl').active, 'nobody is used up beside her place').toBe(true);
  await placeAll(4, { girl: 'chuan0' });
  expect([get('chuan0').active, get('chuan1').active]).toEqual([false, true]);
  expect(count()).toBe('可疑点：0/6');
  await tapDoubts(4);
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test('who is dropped on the place of another goes back, and what was found counts once', async () => {
  await playLevel(prefab);
  await drag('dragHandEndRoot/boy/boy', 'bgRoot/1/girl');
  await run(0.3);
  expect(get('bgRoot/1/girl/figure').active).toBe(false);
  expect(get('dragHandEndRoot/boy/boy').parent!.name).toBe('boy');
  expect(get('toastLabel/words').getComponent(Label)!.text).toContain('换个影子');

  expect(await secondsLost(() => tap(get('bgRoot/1/clickRoot/1').worldPosition()))).toBe(0);

  await placeAll(1);
  // The thread that leads to the knot.
  expect(await secondsLost(() => tap('bgRoot/1/clickRoot/0/also'))).toBe(0);
  await tap('bgRoot/1/clickRoot/0');
  expect(count()).toBe('可疑点：1/2');
  expect(get('toastLabel/words').isActive).toBe(true);

  expect(await secondsLost(() => tap('bgRoot/1/boy'))).toBe(0);
  expect(get('toastLabel/words').getComponent(Label)!.text).toContain('他笑什么');
  const { x, y } = get('bgRoot').worldPosition();
  const grass = { x, y: y - 400 };
  expect(await secondsLost(() => tap(grass))).toBeGreaterThan(0);
});

test('the hint follows the player: first to the people, then to what is odd about them', async () => {
  const howTo = () => levelScreen().level!.turns.present!.nudge?.();
  await playLevel(prefab);
  expect(howTo()).toContain('影子');
  await placeAll(1);
  expect(howTo(), 'nobody is missing').toBeFalsy();
});
