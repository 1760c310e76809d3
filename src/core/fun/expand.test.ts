import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '#engine';
import { TDSDK } from '#libs';
import { G_Platform } from '../platform/index.ts';
import { Efun } from './expand.ts';

const watch = vi.spyOn(G_Platform.platform, 'playVideo');
const track = vi.spyOn(TDSDK, 'onEvent');
const events = () => track.mock.calls.map(([name]) => name);

beforeEach(() => {
  vi.clearAllMocks();
  clock.freeze();
});
afterEach(() => clock.unfreeze());

test.each([
  [0, ['看视频-点击', '看视频-成功']],
  [1, ['看视频-点击', '看视频-没看完']],
  [2, ['看视频-点击']],
])('a video that ends with %i is told to the analytics', async (errCode, expected) => {
  watch.mockResolvedValueOnce({ errCode, errTip: '' });
  expect(await Efun.playVideo('看视频')).toMatchObject({ errCode });
  expect(events()).toEqual(expected);
});

test('a host that fails or keeps silent has no video', async () => {
  watch.mockRejectedValueOnce(new Error('no answer'));
  expect(await Efun.playVideo('看视频')).toMatchObject({ errCode: 2 });

  watch.mockReturnValueOnce(new Promise(() => {}));
  const ended = vi.fn();
  void Efun.playVideo('看视频').then(ended);
  // An app that was asleep for an hour has only just come back: the host may still answer.
  clock.advance(3_600_000);
  await Promise.resolve();
  expect(ended).not.toHaveBeenCalled();
  for (let second = 0; second < 180; second++) clock.advance(1000);
  await vi.waitFor(() => expect(ended).toHaveBeenCalledWith({ errCode: 2, errTip: '暂无广告，请稍后尝试' }));
});
