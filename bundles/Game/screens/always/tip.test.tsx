import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Label, loop } from '#engine';
import { errors, get, run } from '#engine/play';
import { toastScreen } from '#game';
import { isShown, startGame } from '#game/testing';
import { GameLogic } from '#services';
import loading from './loading.tsx';
import tip from './tip.tsx';

beforeEach(async () => {
  await startGame({}, { tip, loading });
  await G.viewMsg.showView('tip');
  errors.length = 0;
});
afterEach(() => {
  loop.resume();
  expect(errors).toEqual([]);
});

const messages = () =>
  get('tip')
    .children.filter(node => node.isActive && node.name === 'node_tip')
    .map(node => [node.getComponentInChildren(Label)!.text, Math.round(node.y)]);
const flying = () => get('tip').children.filter(node => node.isActive && node.name === 'node_vit_tip').length;

test('messages make room for each other and go, also while the game is held', async () => {
  const toasts = toastScreen()!;
  loop.pause();
  toasts.showTip('');
  toasts.showTip(0, 0.1);
  toasts.showTip('一');
  toasts.showTip(2, 0.2);
  await run(0.8);
  expect(messages()).toEqual([
    ['一', 514],
    ['2', 432],
  ]);
  await run(2);
  expect(messages()).toEqual([]);
});

test('a message that has time waits until neither the loading cover nor an ad lies over it', async () => {
  const interruption = vi.spyOn(GameLogic, 'isInterrupted', 'get').mockReturnValue(false);
  await G.viewMsg.showView('loading');
  toastScreen()!.showTip('一', 0.1);
  await run(3);
  interruption.mockReturnValue(true);
  await G.viewMsg.hideView('loading');
  await run(3);
  expect(messages()).toEqual([]);
  interruption.mockReturnValue(false);
  await run(1);
  expect(messages()).toHaveLength(1);
});

test('rewards fly one after another to where they belong', async () => {
  toastScreen()!.showVitTip({ x: 0, y: 0 }, { x: 100, y: 1200 }, 5);
  await run(0.12);
  expect(flying()).toBe(3);
  await run(0.5);
  expect(flying()).toBe(0);
});

test('the loading cover waits for its time and tells, unless it was closed before', async () => {
  const timeCall = vi.fn();
  await G.viewMsg.showView('loading', { maxTime: 1, timeCall });
  await run(0.5);
  await G.viewMsg.hideView('loading');
  await run(1);
  expect(timeCall).not.toHaveBeenCalled();
  await G.viewMsg.showView('loading', { maxTime: 1, timeCall });
  await run(1.1);
  expect([timeCall.mock.calls.length, isShown('loading')]).toEqual([1, false]);
});
