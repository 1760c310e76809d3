import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property, UIView, viewType } from '#core';
import { Label, Node, register, tween } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import {
  type LevelScreen,
  levelBase,
  levelController,
  levelCtrl,
  levelProgress,
  levelScreen,
  mode,
  toastScreen,
} from '#game';
import { isShown, isWon, openLevelAt, startGame, textOf } from '#game/testing';
import { GameLogic } from '#services';
import quitGame from '../always/quitGame.tsx';
import tip from '../always/tip.tsx';
import levelHint from '../over-level/levelHint.tsx';
import levelHorrorHint from '../over-level/levelHorrorHint.tsx';
import levelMgr from '../selection/levelMgr.tsx';
import { levelGame } from './levelGame.ts';

const TASK = '找出房间里所有不对劲的地方';

/** Two faults, and a task of its own. */
class Cell extends levelBase {
  node_faults!: Node;

  override init(): void {
    super.init();
    this.initFaultGroup(this.node_faults);
    levelScreen().froceRefreshTip(TASK);
  }
}
register({ Cell });

const prefab = (
  <Node name="cell">
    <Cell />
    <Node name="node_faults">
      <Node name="fault_1" at={[-200, 100]} size={[90, 90]} />
      <Node name="fault_2" at={[200, 100]} size={[90, 90]} />
    </Node>
  </Node>
);

/** Whole screens of other modes have nothing of the level screen. */
class Scene extends UIView {
  override viewType = viewType.mbelow;
}
register({ Scene });
const scene = (
  <Node name="scene">
    <Scene />
  </Node>
);

let screen: LevelScreen;

beforeEach(async () => {
  await startGame(
    {
      level_cell: { prefab, time: 20 },
      level_fright: { prefab, time: 20, terror: 1 },
      level_broken: { prefab, levelId: 'level_gone' },
    },
    { levelHint, levelHorrorHint, levelMgr, quitGame, scene, tip },
  );
  screen = await openLevelAt(1);
  errors.length = 0;
});
afterEach(() => expect(errors).toEqual([]));

const pause = async () => {
  await tap('levelGame/node_above/top/btn_close');
  await run(1);
};
const press = async (button: string) => {
  await tap(button);
  await run(1);
};
const left = () => screen.getTimeRange() * 20;
const quits = () => {
  G.viewMsg.quitGame();
  return run(1);
};

test.each<[string, stop: () => void, goOn: () => void]>([
  ['its clock', () => screen.level!.pauseTime(), () => screen.level!.recoverTime()],
  ['its input', () => screen.level!.setLockOS(true), () => screen.level!.setLockOS(false)],
])('a level that has closed %s loses no time, also when the player pauses and goes on', async (_what, stop, goOn) => {
  const before = left();
  stop();
  await pause();
  await press('btn_tz');
  await run(30);
  expect([left(), isShown('levelTime')]).toEqual([before, false]);
  goOn();
  await run(1);
  expect(before - left()).toBeCloseTo(1, 1);
});

test('a hand points at the hint, but not while there is none to be had', async () => {
  const points = () => get('levelGame/node_shou').isActive;
  await run(6);
  expect(points()).toBe(true);
  screen.level!.setLockOS(true);
  await run(0.1);
  expect(points()).toBe(false);
  screen.level!.setLockOS(false);
  await run(0.1);
  expect(points()).toBe(true);
});

test('whoever pauses misses nothing that is told', async () => {
  const { node } = screen.level!;
  tween(node).delay(2).to(1, { opacity: 100 }).start();
  await pause();
  await run(10);
  expect(node.opacity).toBe(255);
  await press('btn_tz');
  await run(3);
  expect(node.opacity).toBe(100);
});

test('the time can be ended at once, but not once the level is won', async () => {
  screen.level!.keepWin();
  const endTime = () => G.viewMsg.getViewById(levelGame)!.click_btn_timeOver();
  endTime();
  expect(left()).toBeGreaterThan(15);
  await openLevelAt(1);
  endTime();
  await run(1);
  expect([isShown('levelTime'), left()]).toEqual([true, 0]);
});

test('whoever finds the last thing at the last moment has won', async () => {
  await tap('fault_1');
  await run(left() - 0.2);
  await tap('fault_2');
  await run(3);
  expect([isWon(), isShown('levelTime')]).toEqual([true, false]);
});

test.each([
  ['btn_tz', true, true],
  ['btn_qr', false, false],
])('a level that ends while the player pauses holds its result back until %s', async (button, playsOn, seesResult) => {
  await pause();
  screen.level!.gameWin();
  await run(5);
  expect([isShown('levelHint'), isWon()]).toEqual([true, false]);
  await press(button);
  await run(3);
  expect([isShown('levelGame'), isWon()]).toEqual([playsOn, seesResult]);
});

test('whoever leaves while the ending of a solved level still runs has won, once, and pays for nothing more', async () => {
  screen.level!.keepWin();
  const before = left();
  await run(2);
  await tap('btn_ts');
  await pause();
  expect([get('btn_jump').active, isShown('levelTip'), left()]).toEqual([false, false, before]);
  screen.level!.gameWin();
  await press('btn_qr');
  const { through_count } = G_Playinfo.getData(property.obj_grade_up);
  expect([levelProgress(1).finish, through_count, isShown('levelMgr')]).toEqual([1, 1, true]);

  const note = textOf('lab_note');
  await openLevelAt(1);
  await pause();
  expect([note, textOf('lab_note')]).toEqual([
    expect.stringContaining('已经通过'),
    expect.stringContaining('不会保存'),
  ]);
});

test('a pass brings every grade that the player has reached, also with levels from another device', async () => {
  const grades = [1, 2, 3, 4].map((id, place) => ({
    id,
    type: 1 + (id % 2),
    lv: 2,
    name: '',
    count: [0, 2, 4, 9][place]!,
  }));
  GameData.gradeUpInfo = Object.fromEntries(grades.map(row => [row.id, row]));
  G_Playinfo.getData(property.obj_grade_up).through_count = 5;
  screen.level!.gameWin(0);
  expect(G_Playinfo.getData(property.obj_grade_up)).toMatchObject({ task_lv: 3, role_lv: 2, build_lv: 2 });
});

test('a story that goes on after the win has a hint for what is still to be touched', async () => {
  screen.level!.keepWin();
  screen.level!.setLevelStep(2);
  await press('btn_ts');
  expect(isShown('levelTip')).toBe(true);
});

test('what was said about a level does not lie over its result', async () => {
  await G.viewMsg.showView('tip');
  const { node } = toastScreen()!;
  const said = () => node.children.filter(({ name, isActive }) => isActive && name === 'node_tip').length;
  toastScreen()!.showTip('已经过关啦！');
  expect(said()).toBe(1);
  screen.level!.gameWin(0.1);
  await run(0.2);
  expect([isWon(), said()]).toEqual([true, 0]);
});

test('interstitials come once a level was chosen, wherever it is played and whether or not it opens, until a list stops them', async () => {
  const ads = vi.spyOn(GameLogic, 'showInsert').mockImplementation(() => {});
  const countIn = async (seconds: number) => {
    ads.mockClear();
    await run(seconds);
    return ads.mock.calls.length;
  };
  expect(await countIn(121)).toBe(2);
  screen.closeLevelGame('levelMgr');
  expect(await countIn(121)).toBe(0);
  await levelController().showLevelById(3);
  expect(await countIn(121)).toBe(2);

  levelCtrl.enterScene = async () => !!(await G.viewMsg.showView('scene'));
  GameData.curLevelType = mode.hiddenObject;
  await levelController().showLevel({ id: 1001 }, 0);
  expect(await countIn(121)).toBe(2);
  GameLogic.stopInsert();
  GameData.curLevelType = 1;
  ads.mockRestore();
});

test('the question whether to quit leaves what lies beneath as it is, and stops the clock', async () => {
  const before = left();
  await quits();
  await run(5);
  expect(before - left()).toBeLessThan(0.1);
  await press('btn_return');

  await levelController().showLevelById(2);
  await run(1);
  await quits();
  await press('btn_return');
  await press('btn_qr');
  expect([screen.level?.isValid, left() > 15]).toEqual([true, true]);
});

test('a task that the level writes at its start gets a banner of its width', async () => {
  await run(3);
  expect(get('lab_tip').getComponent(Label)!.text).toBe(TASK);
  expect(get('node_tip').width).toBeGreaterThan(get('lab_tip').width * get('lab_tip').scale);
});

test('a second tap on the hint button does not pay for a mark that there is already', async () => {
  G.configData.setConfig('newGuideAndTip', { newTipLevel: ['level_cell'], newTipScale: 1.25, videoNewTipNum: 3 });
  G_Playinfo.setData(property.cur_new_prompot_num, 3);
  await tap('fault_1');
  for (let taps = 0; taps < 3; taps++) await tap('btn_ts');
  expect(G_Playinfo.getData(property.cur_new_prompot_num)).toBe(2);
});
