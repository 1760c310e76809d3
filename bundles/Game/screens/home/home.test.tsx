import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type ConstInfo, G, G_Playinfo, GameData, property } from '#core';
import { Label, Node } from '#engine';
import { errors, find, get, run, tap } from '#engine/play';
import { isShown, startGame, textOf, toasts } from '#game/testing';
import { vq } from '#libs';
import gain from '../rewards/gain.tsx';
import levelMgr from '../selection/levelMgr.tsx';
import vitOnline from '../stamina/vitOnline.tsx';
import home from './home.tsx';
import home_new_v1 from './home_new_v1.tsx';

beforeEach(async () => {
  const levels = Array.from({ length: 13 }, (_, index) => [`level_${index + 1}`, { prefab: <Node name="level" /> }]);
  await startGame(Object.fromEntries(levels), { home, home_new_v1, gain, levelMgr, vitOnline });
  GameData.constInfo.startType = '1';
  errors.length = 0;
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

/** It is open from the start; this opens it anew, under other constants. */
async function openHome(constants: Partial<ConstInfo> = {}): Promise<void> {
  Object.assign(GameData.constInfo, constants);
  await G.viewMsg.hideView('home');
  await G.viewMsg.showView('home');
  await run(0.4);
}
const hasDot = (button: string) => get(button).child('red')!.active;
const countdown = () => textOf('lab_online_vit_downT');

test('the start leads to the levels, a closed mode tells why it does not open', async () => {
  G.configData.get('ConfigLevelType')[1]!.isOpen = 0;
  await openHome();
  await tap('btn_game1');
  expect([toasts, find('node_suo1')!.isActive, isShown('home')]).toEqual([['敬请期待'], true, true]);
  await tap('btn_start');
  await run(0.4);
  expect([isShown('levelMgr'), isShown('home'), GameData.isHome]).toEqual([true, false, false]);
  await tap('btn_close');
  await run(0.4);
  expect([isShown('levelMgr'), isShown('home'), GameData.isHome]).toEqual([false, true, true]);
});

test('people answer to a tap: they hop, and the girl goes on talking', async () => {
  const words = () => get('lab_role_desc').getComponent(Label)!.text;
  const before = words();
  for (const name of ['sk_girl', 'sk_dog']) {
    const figure = get(name);
    const [ground, { x, y }] = [figure.y, figure.worldPosition()];
    await tap({ x, y: y + 60 });
    await run(0.05);
    expect(figure.y).toBeGreaterThan(ground);
  }
  expect(words()).not.toBe(before);
});

test('side features show as they are switched on; friends can be invited where the host has some, and a server counts them', async () => {
  const features = ['btn_sign', 'btn_change', 'btn_friend', 'btn_online_vit', 'btn_game'];
  const offered = () => features.filter(name => get(name).isActive);
  expect(offered()).toEqual(features.filter(name => name !== 'btn_friend'));
  vq.gameConfig.forbiddenNetWork = false;
  await openHome();
  expect(offered()).not.toContain('btn_friend');
  vi.spyOn(G.pf.pf, 'canShare', 'get').mockReturnValue(true);
  await openHome();
  vq.gameConfig.forbiddenNetWork = true;
  expect(offered()).toEqual(features);
  await openHome({ offSign: '1', offCdk: '1', offInvite: '1', offOnline: '1', offMoreGame: '1' });
  expect(offered()).toEqual([]);
  await openHome({ offOnline: '0' });
  await tap('btn_online_vit');
  expect(toasts.at(-1)).toBe('领取时间未到');
});

test('a dot is on what was never tapped', async () => {
  await openHome({ offOnline: '0' });
  const dots = () => ['btn_sign', 'btn_change', 'btn_friend', 'btn_online_vit', 'btn_game'].filter(hasDot);
  expect(dots()).toHaveLength(5);
  for (const button of ['btn_sign', 'btn_online_vit', 'btn_game']) await tap(button);
  await openHome();
  expect(dots()).toEqual(['btn_change', 'btn_friend']);
});

test('time in levels counts towards the online gift, and a gift starts the wait for the next', async () => {
  await openHome({ offOnline: '0', onlineTime: '60,180', onlineVitGain: '1,2' });
  await run(9.65);
  expect(countdown()).toBe('00:50');
  await tap('btn_start');
  await run(20);
  await tap('btn_close');
  await run(0.4);
  expect(countdown()).toMatch(/^00:(29|30)$/);
  await run(31);
  expect(countdown()).toBe('可领取');

  await tap('btn_online_vit');
  await run(1);
  const before = G_Playinfo.getData(property.cur_vit);
  await tap('btn_get');
  await run(1);
  expect([isShown('gain'), isShown('vitOnline'), G_Playinfo.getData(property.cur_vit) - before]).toEqual([
    true,
    false,
    1,
  ]);
  expect(countdown()).toMatch(/^02:5\d$/);
});

test('each second of play counts once towards one gift, however short the stays at home', async () => {
  await openHome({ offOnline: '0', onlineTime: '60,180,300', onlineVitGain: '1,2,3' });
  const playFor = async (seconds: number) => {
    await tap('btn_start');
    await run(seconds);
    await tap('btn_close');
    await run(0.4);
  };
  for (let stays = 0; stays < 2; stays++) await playFor(20);
  expect(countdown()).toMatch(/^00:(19|20)$/);
  await playFor(600);
  expect(countdown()).toBe('可领取');
  await tap('btn_online_vit');
  await run(1);
  await tap('btn_get');
  await run(1);
  await tap(get('gain').find('btn_close')!);
  await run(1);
  for (let stays = 0; stays < 3; stays++) await playFor(0.4);
  expect(countdown()).toMatch(/^02:5\d$/);
});

test('a new grade waits on the home screen until it was looked at', async () => {
  G_Playinfo.getData(property.obj_grade_up).role_lv = 2;
  await openHome();
  expect([get('btn_role_up').isActive, get('btn_build_up').isActive]).toEqual([true, false]);
  await tap('btn_role_up');
  await run(1);
  expect(textOf('lab_desc')).toBe(GameData.roleInfo[2]!.name);
  expect([get('btn_role_up').isActive, G_Playinfo.getData(property.obj_grade_up).last_role_lv]).toEqual([false, 2]);
});

test('the home screen with tabs shows the levels itself', async () => {
  G.configData.setConfig('levelCfg_11', { level: G.configData.levelList(1).level });
  G_Playinfo.setData(property.curr_level, 8);
  await G.viewMsg.showView('home_new_v1');
  await run(0.4);
  const label = () => textOf('lab_tip');
  expect([label(), textOf('lab_name_1')]).toEqual(['2/3', 'level_7']);
  await tap('btn_levelType2');
  expect([GameData.curLevelType, get('btn_levelType2').children[0]!.active]).toEqual([12, true]);
});
