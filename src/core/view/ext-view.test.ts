import { expect, test, vi } from 'vitest';
import { Efun, G_Res, type PlatformResult, UIView } from '#core';
import { loop, Node, Sprite, type SpriteFrame, whiteFrame } from '#engine';

class Offer extends UIView {
  toasts: string[] = [];
  override tip(message: string) {
    this.toasts.push(message);
  }
}

test('one video at a time holds the game, pays once, and lets the game go on whatever becomes of it', async () => {
  const answers: ((result: PlatformResult) => void)[] = [];
  vi.spyOn(Efun, 'playVideo').mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  const offer = new Node().addComponent(Offer);
  const [paid, refused] = [vi.fn(), vi.fn()];
  void offer.playVideo('hint').then(paid);
  void offer.playVideo('hint', {}, refused).then(paid);
  await vi.waitFor(() => expect(refused).toHaveBeenCalledOnce());
  expect([answers.length, loop.paused]).toEqual([1, true]);
  answers[0]!({ errCode: 0, errTip: '' });
  await vi.waitFor(() => expect(paid).toHaveBeenCalledTimes(1));
  expect(loop.paused).toBe(false);

  void offer.playVideo('hint', {}, refused).then(paid);
  answers[1]!({ errCode: 2, errTip: '暂无广告，请稍后尝试' });
  await vi.waitFor(() => expect(refused).toHaveBeenCalledTimes(2));
  expect([offer.toasts, loop.paused, paid.mock.calls.length]).toEqual([['暂无广告，请稍后尝试'], false, 1]);
});

test('the picture that was asked for last stays, however late the others come', async () => {
  const faces: ((face: SpriteFrame | null) => void)[] = [];
  vi.spyOn(G_Res, 'loadUrl').mockImplementation(() => new Promise(resolve => faces.push(resolve)));
  const view = new Node().addComponent(Offer);
  const row = new Node();
  const [old, present] = ['http://old', 'http://new'].map(address => view.setImg(row, address));
  faces[1]!(whiteFrame);
  await present;
  faces[0]!(null);
  await old;
  expect(row.getComponent(Sprite)!.frame).toBe(whiteFrame);
});
