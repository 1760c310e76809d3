import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, type PlatformResult, property, type ViewMsg } from '#core';
import { Button, clock, loop, Node, register } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { type LevelScreen, levelBase } from '#game';
import { isShown, openLevelAt, startGame, textOf } from '#game/testing';
import { answerPictures } from './answer-pictures.ts';
import levelHint from './levelHint.tsx';
import levelHorrorHint from './levelHorrorHint.tsx';
import levelTime from './levelTime.tsx';
import levelTip from './levelTip.tsx';
import levelTip2 from './levelTip2.tsx';

class Calm extends levelBase {
  override isFound(id: number): boolean {
    return id === 4;
  }
}
register({ Calm });
const prefab = (
  <Node name="calm">
    <Calm />
  </Node>
);

let screen: LevelScreen;

beforeEach(async () => {
  await startGame(
    {
      level_one: {
        prefab,
        time: 20,
        addTime: 30,
        videoTip: '看窗外||看床底\n4:看枕头\n4,5:看门后',
        videoAnswer: '床底有人',
      },
      level_two: { prefab },
      level_fright: { prefab, terror: 1 },
    },
    { levelHint, levelTime, levelTip, levelTip2, levelHorrorHint },
  );
  screen = await openLevelAt(1);
  errors.length = 0;
});

afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

const pause = () => tap('levelGame/node_above/top/btn_close');
const closeOf = (id: string) => tap(get(id).find('btn_close')!);
const watched = () => vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });

test('the pause popup goes on, skips the level or leaves it', async () => {
  await pause();
  await run(1);
  await tap('btn_tz');
  await run(1);
  expect([isShown('levelHint'), screen.isTimePaused()]).toEqual([false, false]);

  watched();
  await pause();
  await run(1);
  await tap('btn_jump');
  await run(2);
  expect([GameData.curLevelIndex, isShown('levelHint'), screen.isTimePaused()]).toEqual([2, false, false]);
  expect(G_Playinfo.getData(property.obj_level)[1]!.finish).toBeUndefined();

  await pause();
  await run(1);
  await tap('btn_qr');
  await run(2);
  expect(isShown('levelGame')).toBe(false);
});

test('the last level offers no skip', async () => {
  await G.viewMsg.levelCtrl.showLevelById(3);
  await run(1);
  await tap(get('levelHorrorHint').find('btn_qr')!);
  await run(1);
  await pause();
  expect([isShown('levelHint'), get('btn_jump').active]).toEqual([true, false]);
});

test('without stamina nobody watches a video for a skip, and the level goes on', async () => {
  const video = watched();
  G_Playinfo.setData(property.cur_vit, 0);
  await pause();
  await run(1);
  await tap('btn_jump');
  await run(2);
  expect([isShown('vitGetEndless'), GameData.curLevelIndex, screen.isTimePaused()]).toEqual([true, 1, true]);
  expect(video).not.toHaveBeenCalled();
  G.viewMsg.hideView('vitGetEndless');
  await run(1);
  expect(screen.isTimePaused()).toBe(false);
});

test('when the time is up, two shares a day bring more of it', async () => {
  vi.spyOn(G.pf.pf, 'canShare', 'get').mockReturnValue(true);
  vi.spyOn(G.pf.platform, 'playShare').mockResolvedValue({ errCode: 0, errTip: '' });
  for (const left of [2, 1]) {
    await run(32);
    expect([isShown('levelTime'), textOf('lab_fx')]).toEqual([true, `分享获得\n${left} / 2`]);
    await tap('btn_fx');
    await run(1);
    expect([isShown('levelTime'), screen.getTimeRange() > 0.9]).toEqual([false, true]);
  }
  await run(32);
  expect([textOf('lab_fx'), get('btn_fx').getComponent(Button)!.interactable]).toEqual(['分享获得\n0 / 2', false]);
  clock.advance(86_400_000);
  await run(1);
  expect([textOf('lab_fx'), get('btn_fx').getComponent(Button)!.interactable]).toEqual(['分享获得\n2 / 2', true]);
  await closeOf('levelTime');
  await run(1);
  expect([isShown('levelTime'), isShown('levelLost2')]).toEqual([false, true]);
});

test('whoever waits for a video cannot give up the level meanwhile', async () => {
  let end = (_result: PlatformResult) => {};
  vi.spyOn(G.pf.platform, 'playVideo').mockReturnValue(new Promise(resolve => (end = resolve)));
  await run(21);
  await tap('btn_video');
  await closeOf('levelTime');
  end({ errCode: 0, errTip: '' });
  await run(2);
  expect([isShown('levelTime'), isShown('levelLost2'), screen.isTimePaused()]).toEqual([false, false, false]);
});

test('a win at the last moment takes away the offer of more time, and cannot be lost any more', async () => {
  await run(21);
  expect(isShown('levelTime')).toBe(true);
  screen.level!.keepWin();
  screen.gameLose();
  await run(2);
  expect([isShown('levelTime'), isShown('levelLost2')]).toEqual([false, false]);
});

test('hint and answer of a step are read while the game stands still', async () => {
  G_Playinfo.setData(property.cur_tip, 1);
  screen.setLevelStep(2);
  await tap('btn_ts');
  await run(1);
  expect([loop.paused, textOf('lab_ts'), get('node_3').active]).toEqual([true, '看床底\n看门后', false]);
  watched();
  await tap('btn_dn');
  expect([loop.paused, textOf('lab_dn'), get('node_3').active]).toEqual([true, '床底有人', true]);
  expect(G_Playinfo.getData(property.obj_level)[1]![2]).toBe(3);
  await closeOf('levelTip');
  await run(1);
  expect([loop.paused, isShown('levelTip'), screen.isTimePaused()]).toEqual([false, false, false]);
});

test('where each step has a hint of its own, a video tells the first that is still to be done', async () => {
  G.configData.setConfig('levelTipCfg', {
    level_two: ['看窗外', '看床底'].map((msg, row) => ({ id: `${row + 1}`, msg })),
  });
  await openLevelAt(2);
  const video = watched();
  G_Playinfo.setData(property.cur_tip, 1);
  for (const [step, hint] of ['看窗外', '看床底', '看床底'].entries()) {
    await tap('btn_ts');
    await run(1);
    expect([textOf('lab_msg'), screen.isTimePaused(), video.mock.calls.length]).toEqual([hint, true, step + 1]);
    await closeOf('levelTip2');
    await run(1);
    screen.level!.removeTip(step + 1);
  }
  expect([screen.isTimePaused(), G_Playinfo.getData(property.cur_tip)]).toEqual([false, 1]);
});

test('a frightening level starts only when the player wants it', async () => {
  await G.viewMsg.levelCtrl.showLevelById(3);
  await run(1);
  expect([isShown('levelHorrorHint'), (screen as unknown as { level: unknown }).level]).toEqual([true, null]);
  await tap('btn_qr');
  await run(1);
  expect([isShown('levelHorrorHint'), screen.isTimePaused()]).toEqual([false, false]);
});

test('the warning is waited for, however long it takes, and who has left meanwhile is not warned', async () => {
  G.viewMsg.removeView('levelHorrorHint');
  const { loadView } = G.viewMsg;
  let isLost = true;
  vi.spyOn(G.viewMsg, 'loadView').mockImplementation(async function (this: ViewMsg, id, ...rest) {
    if (id !== 'levelHorrorHint') return loadView.call(this, id, ...rest);
    await clock.wait(2000);
    return isLost ? null : loadView.call(this, id, ...rest);
  });
  const open = async () => {
    void G.viewMsg.levelCtrl.showLevelById(3);
    await run(6);
    expect([isShown('levelHorrorHint'), screen.level]).toEqual([false, null]);
  };
  await open();
  isLost = false;
  await run(8);
  expect([isShown('levelHorrorHint'), screen.level]).toEqual([true, null]);

  isLost = true;
  await open();
  screen.closeLevelGame('levelTypeSelect');
  isLost = false;
  await run(10);
  expect(isShown('levelHorrorHint')).toBe(false);
});

const files: [there: string[], shown: string[]][] = [
  [['image/answer', 'image/answer1'], ['image/answer']],
  [['image/answer1'], ['image/answer1']],
  [
    ['image/answer1', 'image/answer1_2', 'image/answer1_2_3', 'image/answer2'],
    ['image/answer1', 'image/answer1_2', 'image/answer1_2_3'],
  ],
  [['image/answer2'], []],
];

test.each(files)('of %j the answer to step 1 is %j', (there, shown) => {
  expect(answerPictures(1, name => there.includes(name))).toEqual(shown);
});
