import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  BlockInput,
  Button,
  bundles,
  type Node as EngineNode,
  loop,
  Node,
  Prefab,
  register,
  seedRandom,
  view,
  Widget,
} from '#engine';
import { collectErrors, errors, find, run, settle, takeControl, tap } from '#engine/play';
import { AppBase, AppEvent, EventManager, rootNode } from '../core/index.ts';
import { RandomUtil } from '../utils/index.ts';
import { AnimType, PopupBase, PopupCacheMode, PopupManager, Toast } from './index.ts';

const hooks: string[] = [];
class TestPopup extends PopupBase {
  override init(params: unknown): void {
    hooks.push(`init ${params}`);
  }
  override onShow(): void {
    hooks.push('onShow');
  }
  override onHide(): void {
    hooks.push('onHide');
  }
  close(): void {
    this.removeUI();
  }
}
register({ TestPopup });

const popup = (props: object = {}) => (
  <Node name="popup" size={[300, 200]}>
    <TestPopup {...props} />
    <Button clicks="close" />
  </Node>
);
const manager = PopupManager.instance;
const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
const names = ['a', 'b', 'c', 'd'];
const path = (name: string) => `popups/${name}`;
const changes = vi.fn();

beforeAll(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const prefabs = Object.fromEntries(names.map(name => [path(name), popup()]));
  const plain = <Node name="plain" />;
  bundles.provide({ main: async () => ({ manifest, prefabs: { ...prefabs, 'popups/plain': plain }, data: {} }) });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  collectErrors();
  takeControl();
  AppBase.init();
  expect(() => manager.show({ name: 'a' })).toThrow('请先初始化');
  manager.init();
  EventManager.instance.on(AppEvent.POPUP_CHANGED, changes);
});
beforeEach(async () => {
  manager.removeAll();
  await run(0.5);
  vi.clearAllMocks();
  hooks.length = 0;
});

const isBlocked = () => find('blockInputNode')!.isActive;
const shown = () => manager.popups.filter(name => manager.getPopup(name)!.isActive);
const show = async (name: string, options: object = {}) => {
  manager.show({ path: path(name), ...options });
  await run(0.5);
};

test('a popup comes, keeps touches from the game, and leaves by its own button', async () => {
  await show('a', { params: 5, closePosition: { x: 40, y: 0 } });
  const node = manager.getCurrentPopup()!;
  expect([node.scale, node.opacity, isBlocked()]).toEqual([1, 255, false]);
  const shade = node.child('BgNode')!;
  expect([shade.width, shade.height, !!shade.getComponent(BlockInput)]).toEqual([300, 200, true]);
  await tap(node);
  await run(0.2);
  expect([hooks, node.isValid, node.x, manager.popups]).toEqual([['init 5', 'onShow', 'onHide'], false, 40, []]);
  expect(changes).toHaveBeenCalledTimes(2);
});

test('taps that come while it enters do not close it', async () => {
  manager.show({ path: path('a') });
  for (let taps = 0; taps < 3; taps++) await tap({ x: 375, y: 667 });
  await run(0.5);
  expect(shown()).toEqual(['a']);
});

test('it enters and leaves also while the game is held', async () => {
  loop.pause();
  await show('a');
  const node = manager.getCurrentPopup()!;
  expect([node.scale, node.opacity]).toEqual([1, 255]);
  await tap(node);
  await run(0.5);
  expect([manager.popups, node.isValid]).toEqual([[], false]);
  loop.resume();
});

test('one that fills the window does so from its first frame, however the window turns', async () => {
  const sheet = (
    <Node name="sheet" size={[300, 200]}>
      <Widget left={0} right={0} top={0} bottom={0} />
      <TestPopup />
    </Node>
  );
  const sizes = () => {
    const node = manager.getCurrentPopup()!;
    return [node, node.child('BgNode')!].map(({ width, height }) => [Math.round(width), Math.round(height)]);
  };
  view.setFrame(750, 1500);
  manager.show({ prefab: new Prefab('sheet', sheet, bundles.get('main')!) });
  expect(sizes()).toEqual([
    [750, 1500],
    [750, 1500],
  ]);
  await run(0.1);
  view.setFrame(1500, 1334);
  await run(0.5);
  expect(sizes()).toEqual([
    [1500, 1334],
    [1500, 1334],
  ]);
  view.setFrame(750, 1334);
  expect(sizes()).toEqual([
    [750, 1334],
    [750, 1334],
  ]);
});

test('a popup that was put away and has to wait is whole when its turn comes', async () => {
  await show('a');
  manager.remove('a', PopupCacheMode.AWAY);
  await run(0.5);
  await show('b', { priority: 5 });
  await show('a');
  manager.remove('b');
  await run(0.5);
  expect([shown(), manager.getPopup('a')!.scale]).toEqual([['a'], 1]);
});

test('a new popup covers the others, unless it keeps them or has to wait', async () => {
  await show('a', { priority: 5 });
  await show('b', { priority: 5 });
  await show('c', { priority: 9, keep: true });
  await show('d', { priority: 1 });
  expect([manager.popups, shown(), changes.mock.calls.length]).toEqual([['a', 'b', 'd', 'c'], ['b', 'c'], 3]);
  hooks.length = 0;
  manager.remove('c');
  await run(0.5);
  expect([shown(), hooks]).toEqual([
    ['b', 'd'],
    ['onHide', 'onShow'],
  ]);
  await show('a', { priority: 1 });
  expect([manager.popups, shown()]).toEqual([['b', 'd', 'a'], ['a']]);
});

test('what comes in the middle of another entry waits for its end, or for its end to come early', async () => {
  await show('c');
  manager.show({ path: path('a') });
  await run(0.1);
  manager.show({ path: path('b') });
  expect([shown(), isBlocked()]).toEqual([['a'], true]);
  manager.remove('a');
  await run(0.5);
  expect([manager.popups, shown(), isBlocked()]).toEqual([['c', 'b'], ['b'], false]);
});

test.each([
  [PopupCacheMode.ONCE, false, false],
  [PopupCacheMode.CACHE, false, true],
  [PopupCacheMode.AWAY, true, true],
])('mode %i keeps the popup: %s, its prefab: %s', async (mode, keepsNode, keepsPrefab) => {
  await show('a');
  const node = manager.getPopup('a')!;
  manager.remove('a', mode);
  await run(0.05);
  if (keepsPrefab) {
    // Called back while it leaves.
    manager.show({ name: 'a' });
    await run(0.5);
    expect([manager.getPopup('a') === node, shown(), node.isValid]).toEqual([keepsNode, ['a'], keepsNode]);
  } else {
    const errorsBefore = errors.length;
    manager.show({ name: 'a' });
    await run(0.5);
    expect([shown(), isBlocked(), errors.length]).toEqual([[], false, errorsBefore + 1]);
  }
});

test('a popup that cannot come makes way for the next', async () => {
  for (const wrong of ['missing', 'plain']) manager.show({ path: path(wrong) });
  await show('a');
  expect([shown(), isBlocked()]).toEqual([['a'], false]);
  manager.show({ path: path('b') });
  manager.removeAll();
  await run(0.5);
  expect([manager.popups, isBlocked(), manager.getPopup('b')]).toEqual([[], false, null]);
});

test('whatever opens and closes, the top popup shows and nothing stays blocked', async () => {
  seedRandom(7);
  const errorsBefore = errors.length;
  const pick = <T,>(list: readonly T[]): T => list[RandomUtil.randomInt(list.length)]!;
  for (let round = 0; round < 60; round++) {
    for (let step = 0; step < 8; step++) {
      const name = pick(names);
      if (RandomUtil.random() < 0.6) {
        manager.show({ path: path(name), priority: pick([0, 0, 5]), keep: pick([true, false]) });
      } else manager.remove(name, pick([0, 1, 2]), pick([true, false]));
      if (RandomUtil.random() < 0.7) await run(pick([0.02, 0.1, 0.3]));
      else await settle();
    }
    await run(4);
    const top = manager.getCurrentPopup();
    expect([isBlocked(), top?.isActive ?? true, top?.scale ?? 1, top?.opacity ?? 255]).toEqual([false, true, 1, 255]);
    expect(new Set(manager.popups).size).toBe(manager.popups.length);
    const onScreen = find('PopupNode')!.children.filter((node: EngineNode) => node.isActive);
    expect(onScreen.length).toBe(shown().length);
  }
  expect(errors.slice(errorsBefore)).toEqual([]);
});

test('motion can be left out, or fade', async () => {
  const still = new Prefab('still', popup({ anim: false }), bundles.get('main')!);
  manager.show({ prefab: still });
  expect([shown(), hooks]).toEqual([['still'], ['init undefined', 'onShow']]);
  await settle();
  const fading = new Prefab('fading', popup({ animType: AnimType.FADE }), bundles.get('main')!);
  manager.show({ prefab: fading });
  await run(0.1);
  const node = manager.getCurrentPopup()!;
  expect([node.scale, node.opacity > 50 && node.opacity < 200]).toEqual([1, true]);
  await run(0.3);
  manager.remove('fading');
  await run(0.05);
  expect([node.scale, node.opacity < 200]).toEqual([1, true]);
});

test('a toast is as wide as its text, stays for half its time and then fades', async () => {
  rootNode.setSize(720, 1280);
  const short = Toast.makeText(null, '这是一条十二个字的提示哦', Toast.LENGTH_SHORT).setGravity(Toast.TOP).show();
  const long = Toast.makeText(null, '长'.repeat(31), Toast.LENGTH_SHORT);
  const twoLines = Toast.makeText(null, '今天到此为止\n早点休息', Toast.LENGTH_SHORT);
  expect([short, long, twoLines].map(({ textNode }) => textNode.size)).toEqual([
    { width: 360, height: 30 },
    { width: 432, height: 90 },
    { width: 180, height: 60 },
  ]);
  expect(short.bgNode.y).toBe(512);
  await run(0.9);
  expect(short.bgNode.opacity).toBe(255);
  await run(0.6);
  expect(short.bgNode.opacity).toBeLessThan(200);
  await run(0.6);
  expect([short.bgNode.isValid, long.bgNode.opacity]).toEqual([false, 0]);
});
