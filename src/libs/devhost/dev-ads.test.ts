import { expect, test, vi } from 'vitest';
import type { FrameRect } from '../facade/types.ts';
import { createDevAds, type Outcome } from './dev-ads.ts';

const place: FrameRect = { left: 0, top: 500, width: 300, height: 100 };

function stageWith(outcome: Outcome) {
  const placard = { move: vi.fn(), show: vi.fn(), hide: vi.fn() };
  return { placard, ...createDevAds({ play: async () => outcome, place: () => placard }) };
}

test.each<[Outcome, unknown[]]>([
  ['watched', [{ isEnded: true, ecpm: 30 }, 'shown']],
  ['closed', [{ isEnded: false, ecpm: 30 }, 'shown']],
  ['failed', ['error 1004', 'refused 1004']],
])('a rewarded video that is %s', async (outcome, expected) => {
  const video = stageWith(outcome).createRewardedVideoAd({ adUnitId: 'unit' })!;
  const heard: unknown[] = [];
  video.onClose(result => heard.push(result));
  video.onError(({ errCode }) => heard.push(`error ${errCode}`));
  await video.show().then(
    () => heard.push('shown'),
    ({ errCode }) => heard.push(`refused ${errCode}`),
  );
  expect(heard).toEqual(expected);
});

test('a banner moves as its style is written', () => {
  const { placard, createBannerAd } = stageWith('watched');
  const banner = createBannerAd({ adUnitId: 'unit', style: place })!;
  banner.style.top = 20;
  expect(placard.move.mock.lastCall).toEqual([{ ...place, top: 20 }]);
});
