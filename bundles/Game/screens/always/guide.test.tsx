import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Node, register, touches } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { levelBase, levelScreen } from '#game';
import { isShown, isWon, openLevelAt, startGame } from '#game/testing';
import { LoginModel } from '#libs';
import levelHint from '../over-level/levelHint.tsx';
import guide from './guide.tsx';

class Wide extends levelBase {
  node_map!: Node;

  override initOne(): void {
    super.initOne();
    this.initMap(this.node_map);
  }
}
register({ Wide });

const prefab = (
  <Node name="wide">
    <Wide />
    <Node name="area" size={[700, 800]}>
      <Node name="node_map" size={[700, 800]} />
    </Node>
  </Node>
);

afterEach(() => vi.restoreAllMocks());

test('the guide lies over the level alone, until two fingers have zoomed its picture', async () => {
  await startGame({ wide: { prefab } }, { guide, levelHint });
  vi.spyOn(LoginModel.instance, 'isNew', 'get').mockReturnValue(true);
  G.configData.setConfig('newGuideAndTip', { offGuideNew: 1 });
  await G.viewMsg.showView('guide');
  await openLevelAt(1);
  errors.length = 0;
  const isOver = () => get('guide/node_map').isActive;
  expect(isOver()).toBe(true);

  await tap('levelGame/node_above/top/btn_close');
  await run(1);
  expect([isShown('levelHint'), isOver()]).toEqual([true, false]);
  await tap('btn_tz');
  await run(1);
  expect([isShown('levelHint'), isOver()]).toEqual([false, true]);

  levelScreen().gameWin();
  await run(3);
  expect([isWon(), isOver()]).toEqual([true, false]);
  await openLevelAt(1);
  expect(isOver()).toBe(true);

  const { x, y } = get('guide/node_map').worldPosition();
  touches.down(1, x - 50, y);
  touches.down(2, x + 50, y);
  touches.move(2, x + 120, y);
  touches.up(2, x + 120, y);
  touches.up(1, x - 50, y);
  await run(0.5);
  expect([isShown('guide'), errors]).toEqual([false, []]);
});
