import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { playLevel } from '#game/testing';
import thread from '../../../plots/level_fault_dqq/prefab/level_fault_dqq.tsx';
import diary from '../../../plots/level_fault_hhrj/prefab/level_fault_hhrj.tsx';
import soup from '../../../plots/level_fault_jcr/prefab/level_fault_jcr.tsx';
import burglar from '../../../stories/level_case_jzca/prefab/level_case_jzca.tsx';

afterEach(() => vi.restoreAllMocks());

test.each([
  { story: 'the red thread', prefab: thread, plays: [] },
  { story: 'the soup', prefab: soup, plays: ['audio/bgm', 'levelcom'] },
  { story: 'the burglar', prefab: burglar, plays: ['audio/spooky', 'levelcom'] },
  { story: 'the diary', prefab: diary, plays: ['audio/bgm', 'level_fault_hhrj'] },
])('$story plays what was chosen for it: $plays', async ({ prefab, plays }) => {
  const music = vi.spyOn(G.audio, 'playMusic');
  await playLevel(prefab);
  expect(music.mock.calls.filter(([, bundle]) => bundle !== 'game').flat()).toEqual(plays);
});
