import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Event_key, G, G_Playinfo, GameData, property } from '#core';
import { clock, EditBox, Label, Node, storage, system } from '#engine';
import { errors, find, get, run, tap, tapBoth } from '#engine/play';
import { isShown, startGame, textOf, toasts } from '#game/testing';
import { ShareUtil } from '#libs';
import cdkey from './cdkey.tsx';
import gain from './gain.tsx';
import inviteFriends from './inviteFriends.tsx';
import moreGame from './moreGame.tsx';
import sidebarCard from './sidebarCard.tsx';
import sign from './sign.tsx';

beforeEach(async () => {
  const levels = { level_1: { prefab: <Node name="level" /> }, level_2: { prefab: <Node name="level" /> } };
  await startGame(levels, { sign, cdkey, inviteFriends, sidebarCard, moreGame, gain });
  errors.length = 0;
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

const points = () => G_Playinfo.getData(property.cur_vit, property.cur_tip);
const shown = (...names: string[]) => names.filter(name => find(name)?.isActive);

async function open(id: string): Promise<void> {
  await G.viewMsg.showView(id);
  await run(1);
}

async function close(id: string): Promise<void> {
  void G.viewMsg.hideView(id);
  await run(1);
}

async function closeGain(): Promise<void> {
  await tap(get('gain').find('btn_close')!);
  await run(1);
}

test('each day is claimed once, plainly and then once more for a video, or twofold at once', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  const buttons = () => shown('btn_ok', 'btn_video', 'btn_more', 'node_signed', 'node_over');
  await open('sign');
  expect(buttons()).toEqual(['btn_ok', 'btn_video']);
  await tap('btn_ok');
  await run(1);
  expect([isShown('sign'), points()]).toEqual([false, [13, 0]]);
  await closeGain();

  await open('sign');
  expect([buttons(), textOf('day2/name')]).toEqual([['btn_more'], '今天']);
  await tap('btn_more');
  await run(1);
  expect(points()).toEqual([13, 1]);
  await closeGain();
  await open('sign');
  expect([buttons(), textOf('day2/name')]).toEqual([['node_signed'], '第二天']);
  await close('sign');

  G_Playinfo.setData(property.sign_num, 0);
  await open('sign');
  await tap('btn_video');
  await run(1);
  expect(G_Playinfo.getData(property.sign_day, property.sign_num, property.cur_tip)).toEqual([2, 2, 3]);
});

const enterCode = (code: string) => {
  get('node_input_cdk/text').getComponent(EditBox)!.text = code;
};

test('a gift is stored together with the mark that it was taken, whenever the phone dies', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  vi.spyOn(ShareUtil, 'getInviter').mockResolvedValue([1] as never);
  Object.assign(GameData.constInfo, { codeGift: 'GIFT', codeGiftType: 'vit', codeGiftGain: '3' });
  const ways = [
    ['sign', 'sign_num', 'btn_ok'],
    ['sign', 'sign_num', 'btn_more'],
    ['cdkey', 'cdkey', 'btn_ok'],
    ['inviteFriends', 'shareAwardList', 'claim'],
  ] as const;
  const { setItems } = storage;
  for (const [screen, mark, button] of ways) {
    await open(screen);
    if (screen === 'cdkey') enterCode('GIFT');
    const onDevice = () => [mark, 'cur_vit', 'cur_tip'].map(name => storage.getItem(`undefined_${name}`)).join();
    const states = new Set([onDevice()]);
    vi.spyOn(storage, 'setItems').mockImplementation(items => {
      const isStored = setItems(items);
      states.add(onDevice());
      return isStored;
    });
    await tap(`${screen}/${button}`);
    await run(1);
    expect([screen, [...states]]).toEqual([screen, [expect.anything(), onDevice()]]);
    await closeGain();
    await close(screen);
  }
});

test('two thumbs on both buttons take the gift once, and no video plays in vain', async () => {
  const video = vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  await open('sign');
  await tapBoth('btn_ok', 'btn_video');
  await run(1);
  expect([points(), video.mock.calls.length]).toEqual([[13, 0], 0]);
});

test('on the seventh day the second video pays that day, also after a restart', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  G_Playinfo.setData(property.sign_day, 7);
  G_Playinfo.setData(property.sign_num, 1);
  await open('sign');
  await tap('btn_more');
  await run(1);
  expect(points()).toEqual([20, 0]);
});

test('midnight brings the next gift to an open sheet, and a video that ends after it does not use that up', async () => {
  G_Playinfo.setData(property.sign_day, 1);
  G_Playinfo.setData(property.sign_num, 1);
  const midnight = () => {
    clock.advance(86_400_000);
    G.event.emit(Event_key.time_zero);
  };
  vi.spyOn(G.pf.platform, 'playVideo').mockImplementation(async () => {
    midnight();
    return { errCode: 0, errTip: '' };
  });
  await open('sign');
  await tap('btn_more');
  await run(1);
  expect([points(), G_Playinfo.getData(property.sign_num)]).toEqual([[10, 1], 0]);
  await closeGain();

  G_Playinfo.setData(property.sign_num, 2);
  await open('sign');
  midnight();
  expect(shown('btn_ok', 'node_signed')).toEqual(['btn_ok']);
});

test('a code counts once, letter for letter', async () => {
  Object.assign(GameData.constInfo, {
    codeGift: 'GIFT,,BROKEN',
    codeGiftType: 'tip,vit,vit',
    codeGiftGain: '3,9,many',
  });
  await open('cdkey');
  const enter = async (code: string) => {
    enterCode(code);
    await tap('cdkey/btn_ok');
    await run(1);
  };
  for (const code of ['', 'gift', 'GIFT ', 'BROKEN']) await enter(code);
  expect([toasts, points()]).toEqual([Array(4).fill('请输入正确的兑换码'), [10, 0]]);
  await enter('GIFT');
  expect([isShown('gain'), points()]).toEqual([true, [10, 3]]);
  await closeGain();
  await enter('GIFT');
  expect([toasts.at(-1), points()]).toEqual(['兑换码已经被使用', [10, 3]]);
});

test('invited friends fill the rows, and each full one pays once', async () => {
  vi.spyOn(ShareUtil, 'getInviter').mockResolvedValue([1, 2, 3, 4] as never);
  await open('inviteFriends');
  const rows = get('inviteFriends/node_content').children;
  const states = () => rows.map(row => ['claim', 'invite', 'claimed'].find(name => row.child(name)!.active));
  expect([states(), shown('node_offline')]).toEqual([['claim', 'claim', 'invite', 'invite'], []]);
  await tap(rows[0]!.child('claim')!);
  await run(1);
  expect([states(), points()]).toEqual([
    ['claimed', 'claim', 'invite', 'invite'],
    [15, 0],
  ]);
  await closeGain();

  vi.spyOn(ShareUtil, 'getInviter').mockResolvedValue(null);
  await tap('inviteFriends/sheet');
  expect(isShown('inviteFriends')).toBe(true);
  await tap({ x: 20, y: 20 });
  await run(1);
  expect(isShown('inviteFriends')).toBe(false);
  await open('inviteFriends');
  expect([states(), shown('node_offline')]).toEqual([['claimed', 'invite', 'invite', 'invite'], ['node_offline']]);
});

test('coming back through the sidebar opens a level, once a day', async () => {
  const leave = vi.spyOn(G.pf.pf, 'navigateToScene');
  GameData.curLevelType = 1;
  await open('sidebarCard');
  await tap('btn_reword');
  expect(leave).toHaveBeenCalledOnce();
  G.pf.pf.is_sidebar_card = true;
  G.event.emit(Event_key.event_on_show);
  await run(1);
  expect([isShown('sidebarCard'), toasts]).toEqual([false, ['解锁关卡:level_1']]);
  expect(G_Playinfo.getData(property.last_sidebar_card_time)).toBeGreaterThan(clock.now() - 2000);
  await open('sidebarCard');
  await tap('btn_reword');
  expect(toasts.at(-1)).toBe('当天奖励已领取');
  G.pf.pf.is_sidebar_card = false;
});

test('other games open where they can, and say so where they cannot', async () => {
  const visit = vi.spyOn(G.pf.pf, 'navigateToMiniProgram');
  const imgs = [{ icon: 'partner/1' }];
  GameData.wx_exporter = [
    { name: 'one', position: '', app_id: 'wx1' },
    { name: 'two', position: '', app_id: '', imgs },
  ];
  await open('moreGame');
  const tiles = get('moreGame/node_content').children;
  const names = () => tiles.map(tile => tile.child('label')!.getComponent(Label)!.text);
  await tap(tiles[0]!);
  expect(visit).toHaveBeenCalledWith({ info: expect.objectContaining({ appid: 'wx1' }) });
  await run(0.1);
  expect([names(), system.isBrowser]).toEqual([['two', 'one'], true]);
  await tap(tiles[0]!);
  expect(toasts).toEqual(['敬请期待']);
});
