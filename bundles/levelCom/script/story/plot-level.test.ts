import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { playLevel } from '#game/testing';
import thread from '../../../plots/level_fault_dqq/prefab/level_fault_dqq.tsx';
import soup from '../../../plots/level_fault_jcr/prefab/level_fault_jcr.tsx';
import twins from '../../../plots/level_fault_sbtjh/prefab/level_fault_sbtjh.tsx';
import money from '../../../plots/level_fault_txjh/prefab/level_fault_txjh.tsx';

afterEach(() => vi.restoreAllMocks());

test.each([
  { story: 'the red thread', prefab: thread, isHeard: false },
  { story: 'the soup', prefab: soup, isHeard: true },
  { story: 'the twins', prefab: twins, isHeard: true },
  { story: 'the money of the class', prefab: money, isHeard: true },
])('$story has music: $isHeard', async ({ prefab, isHeard }) => {
  const music = vi.spyOn(G.audio, 'playMusic');
  await playLevel(prefab);
  expect(music.mock.calls.some(([name]) => name === 'audio/bgm')).toBe(isHeard);
});
