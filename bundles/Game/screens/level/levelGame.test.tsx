import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { Button, bundles, clock, Label, Node, register } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { type LevelScreen, ListSlot, levelBase, levelController } from '#game';
import { isShown, openLevelAt, startGame, toasts } from '#game/testing';

const log: string[] = [];

/** Three faults on a map; the second is shown in two places. */
class Room extends levelBase {
  node_fault_bg!: Node;
  node_faults!: Node;

  override initOne() {
    this.initMap(this.node_fault_bg, true);
    this.initFaultGroup(this.node_faults);
  }
  override onHide() {
    super.onHide();
    log.push('hidden');
  }
}
register({ Room });

const room = (
  <Node name="room">
    <Room />
    <Node name="view" size={[750, 920]}>
      <Node name="node_fault_bg" size={[750, 920]}>
        <Node name="node_faults">
          <Node name="fault_1" at={[-200, 100]} size={[90, 90]} />
          <Node name="fault_2" at={[0, 100]} size={[90, 90]} />
          <Node name="fault_2_b" at={[0, -200]} size={[90, 90]} />
          <Node name="fault_3" at={[200, 100]} size={[90, 90]} />
        </Node>
      </Node>
    </Node>
  </Node>
);

let screen: LevelScreen;

beforeEach(async () => {
  await startGame({
    level_first: { prefab: room, time: 60, addTime: 30, subTime: 5, pngName: ['风铃'] },
    level_second: { prefab: room },
    level_broken: { prefab: <Node name="nothing" />, levelId: 'level_gone' },
    level_watersort: { prefab: room },
  });
  screen = await openLevelAt(1);
  log.length = 0;
  errors.length = 0;
});

afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

/** On the picture, where nothing is wrong. */
const miss = { x: 600, y: 300 };

const dataOf = (id: string) => G.viewMsg.getViewById(id)!.data;
const names = () => get('node_group').children.map(slot => slot.getComponent(ListSlot)!.node.child('lab_name')!);
const textOf = (node: Node) => node.getComponent(Label)!.text;
const video = (errCode: number) =>
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode, errTip: '没有看完' });

test('a fault that is refused lies behind its neighbour as before', async () => {
  screen.level!.checkFaultClick = name => name !== 'fault_1';
  get('fault_2').x = -150;
  const { x, y } = get('fault_1').worldPosition();
  await tap({ x: x - 20, y });
  await tap({ x: x + 30, y });
  expect([get('fault_1').active, get('fault_2').active]).toEqual([true, false]);
});

test('finding every fault wins the level, once', async () => {
  await tap('fault_2_b');
  expect([get('fault_2').active, get('lab_found').getComponent(Label)!.text]).toEqual([false, '已找到 1/3']);
  await tap('fault_1');
  await run(0.5);
  expect(names().map(textOf)).toEqual(['2', '风铃', '']);
  await tap('fault_3');
  screen.gameLose();
  await run(0.9);
  const levels = G_Playinfo.getData(property.obj_level);
  expect([isShown('unlockTip'), levels[1]!.finish, !!levels[2]]).toEqual([false, 1, true]);
  await run(0.5);
  expect(dataOf('unlockTip')).toEqual({ winName: 'levelWin2', isfinish: true });
  expect([isShown('levelLost2'), screen.isTimePaused()]).toEqual([false, true]);
});

test('wrong taps and time end the level; added time lets it go on', async () => {
  const label = () => textOf(get('lab_time_red'));
  await tap(miss);
  expect(screen.getTimeRange()).toBeCloseTo(55 / 60, 1);
  await run(27);
  expect([get('node_time_red').active, label()]).toEqual([true, '28']);
  for (let taps = 0; taps < 6; taps++) await tap(miss);
  await run(0.5);
  expect([label(), isShown('levelTime')]).toEqual(['0', true]);

  G.viewMsg.hideView('levelTime');
  screen.addTime();
  expect(toasts.at(-1)).toBe('加时成功，+30s');
  await run(29);
  expect(isShown('levelTime')).toBe(false);
  await run(2);
  expect(isShown('levelTime')).toBe(true);
  screen.gameLose();
  await run(0.2);
  screen.gameWin();
  await run(2);
  expect([isShown('levelLost2'), isShown('unlockTip')]).toEqual([true, false]);
});

test('what a miss costs stands once, and within the screen', async () => {
  await tap(miss);
  await tap({ x: 745, y: 300 });
  const shown = get('levelGame').children.filter(({ name, active }) => name === 'node_err_time' && active);
  const { x } = shown[0]!.child('time')!.worldPosition();
  expect([shown.length, x]).toEqual([1, 670]);
});

test('the clock goes on after a refused video and after every popup', async () => {
  G_Playinfo.setData(property.cur_tip, 0);
  video(1);
  await tap('btn_ts');
  await run(0.2);
  expect([toasts.at(-1), screen.isTimePaused(), isShown('levelTip')]).toEqual(['没有看完', false, false]);

  await tap('levelGame/node_above/top/btn_close');
  expect([isShown('levelHint'), screen.isTimePaused()]).toEqual([true, true]);
  await run(1);
  G.viewMsg.hideView('levelHint');
  await run(1);
  expect(screen.isTimePaused()).toBe(false);
});

test('the hint of a step costs once', async () => {
  G_Playinfo.setData(property.cur_tip, 2);
  for (let look = 0; look < 2; look++) {
    await tap('btn_ts');
    expect(isShown('levelTip')).toBe(true);
    await run(1);
    G.viewMsg.hideView('levelTip');
    await run(1);
    expect(G_Playinfo.getData(property.cur_tip)).toBe(1);
  }
  screen.setLevelStep(2);
  await tap('btn_ts');
  expect(G_Playinfo.getData(property.cur_tip)).toBe(0);
});

test('a retry brings a fresh level, and nothing late comes of the old one', async () => {
  const old = screen.level!;
  const points = G_Playinfo.getData(property.cur_vit);
  const late = vi.fn();
  vi.spyOn(G.audio, 'playEffect').mockReturnValue(clock.wait(500).then(() => 1));
  old.sleep(0.5).then(late);
  old.playEffect('kaitou').then(late);
  levelController().retryLevel();
  levelController().retryLevel();
  await run(1);
  old.gameWin(0);
  await run(1);
  expect([log, old.isValid, late.mock.calls.length]).toEqual([['hidden'], false, 0]);
  expect(screen.level).not.toBe(old);
  expect(screen.isTimePaused()).toBe(false);
  expect(points - G_Playinfo.getData(property.cur_vit)).toBe(1);
});

test('on to the next level, without the music of the last, and back to the list in the end', async () => {
  const silenced = vi.spyOn(G.audio, 'stopMusic');
  screen.nextLevel();
  await run(1);
  expect([screen.getConfig().levelId, textOf(get('lab_level_num'))]).toEqual(['level_second', '第2关']);
  expect(silenced).toHaveBeenCalled();
  const level = screen.level;
  screen.nextLevel();
  await run(1);
  expect(toasts.at(-1)).toBe('喔唷~加载失败，请重试');
  expect([screen.level, GameData.curLevelIndex]).toEqual([level, 2]);
  GameData.curLevelIndex = 4;
  screen.nextLevel();
  await run(1);
  expect([isShown('levelGame'), log]).toEqual([false, ['hidden', 'hidden']]);
});

test('a connection that has gone silent keeps nobody waiting for ever', async () => {
  const { level } = screen;
  vi.spyOn(bundles.get('level_second')!, 'load').mockReturnValue(new Promise(() => {}));
  screen.nextLevel();
  await run(61);
  expect([toasts.at(-1), screen.level === level]).toEqual(['喔唷~加载失败，请重试', true]);
  vi.restoreAllMocks();
  screen.nextLevel();
  await run(1);
  expect(screen.getConfig().levelId).toBe('level_second');
});

test('a hint that marks a fault comes from stock, or three of them from a video', async () => {
  G.configData.setConfig('newGuideAndTip', { newTipLevel: ['level_first'], newTipScale: 1.25, videoNewTipNum: 3 });
  video(0);
  await tap('fault_1');
  await tap('btn_ts');
  await run(1);
  const marks = screen.level!.tipFaultMap;
  expect([...marks.keys(), G_Playinfo.getData(property.cur_new_prompot_num)]).toEqual([2, 2]);
  expect([marks.get(2)!.isActive, get('node_fault_bg').scale]).toEqual([true, 1.25]);
  await tap('btn_ts');
  await run(1);
  expect(get('btn_ts').getComponent(Button)!.interactable).toBe(false);
});

test('water sort opens free of charge with its own tools', async () => {
  const { colors, level } = G.configData.get('waterLevel');
  G.configData.setConfig('waterLevel', { info: { initBack: 1, initPipe: 1, videoBack: 5 }, colors, level });
  GameData.curLevelType = 6;
  const stamina = G_Playinfo.getData(property.cur_vit);
  await levelController().selectWaterSortType();
  await run(1);
  const undo = vi.spyOn(screen.level!, 'clickRecall').mockReturnValue(true);
  const stock = () => [property.cur_back, property.cur_pipe].map(id => G_Playinfo.getData(id));
  await tap('btn_back');
  await tap('btn_pipe');
  await tap('btn_pipe');
  expect([stock(), toasts.at(-1)]).toEqual([[0, 0], '每关只能加一个试管']);
  video(0);
  undo.mockReturnValue(false);
  await tap('btn_back');
  await run(0.2);
  expect([stock(), toasts.at(-1)]).toEqual([[5, 0], '无法再后退']);
  screen.gameWin();
  await run(2);
  expect([G_Playinfo.getData(property.obj_level)[10001], G_Playinfo.getData(property.cur_vit)]).toEqual([
    { curLevelIndex: 2 },
    stamina,
  ]);
});
