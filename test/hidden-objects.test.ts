/** The hidden-object mode as it ships: a player who pans, taps and uses tools finds everything. */
import { afterEach, expect, test, vi } from 'vitest';
import type { SceneRecord } from '#bundles/Game/screens/hidden/manager';
import type { Node } from '#engine';
import { type App, newPhone, restart, startApp } from './app.ts';

vi.setConfig({ testTimeout: 180_000 });

let app: App;

afterEach(() => expect(app.errors).toEqual([]));

const item = (node: Node) => node.getComponent('EditFindItem') as unknown as { itemType: string; lastItem: string };
const isHidden = (node: Node) => !!item(node).lastItem;

/** What can be found or moved aside now, and has not been. */
function openThings(): Node[] {
  const moved = (node: Node) => !!node.child('cover')?.position.x;
  return app.get('物品区').children.filter(node => node.isActive && item(node).itemType !== 'tool' && !moved(node));
}

const middle = () => app.engine.view.visibleWidth / 2;

/** Between head and tools. */
const isInReach = ({ x, y }: { x: number; y: number }) => Math.abs(x - middle()) < middle() - 60 && y > 480 && y < 1120;

/** By strokes of a thumb, until it lies in the middle or the scene ends. */
async function bringIntoReach(node: Node): Promise<void> {
  const stroke = (way: number) => Math.max(-280, Math.min(280, way));
  for (let last = { x: 0, y: 0 }; !isInReach(node.worldPosition()); ) {
    const { x, y } = node.worldPosition();
    if (x === last.x && y === last.y) return;
    last = { x, y };
    await app.drag({ x: middle(), y: 780 }, { x: middle() + stroke(middle() - x), y: 780 + stroke(780 - y) });
  }
}

async function findAll(isOver = () => !app.find('物品区')): Promise<void> {
  for (let tries = 0; tries < 120 && !isOver(); tries++) {
    const [thing] = openThings();
    if (thing) {
      await bringIntoReach(thing);
      await app.tap(thing.worldPosition());
    } else await app.drag({ x: 600, y: 780 }, { x: 150, y: 780 });
    await app.run(0.8);
  }
}

async function enter(scene: number): Promise<void> {
  await app.press('home', 'btn_day_fight');
  const button = app.get(`scene_${scene}/fight_btn`);
  while (button.worldPosition().x > app.engine.view.visibleWidth) {
    await app.drag({ x: 600, y: 780 }, { x: 100, y: 780 });
    await app.run(1);
  }
  await app.tap(button);
  await app.until(() => app.isShown('level_game_vomtra'), 'the scene');
  await app.run(1.5);
}

/** Through all its levels, with a tool in each, up to the screen that ends it. */
async function playScene(scene: number): Promise<void> {
  await enter(scene);
  if (app.find('node_Mask_circle')?.isActive) await app.tap('node_Mask_circle');
  for (const [index, tool] of ['tool_dp_A', 'tool_znz_A', 'tool_ct_A'].entries()) {
    expect(app.textOf('lab_levelInfo')).toMatch(`第${index + 1}关`);
    await app.tap(`node_propRoot/${tool}`);
    await findAll();
    await app.run(4);
  }
  expect(app.isShown('win_view_vomtra')).toBe(true);
}

test.each([
  { scene: 1001, place: 'kitchen' },
  { scene: 1002, place: 'toys' },
  { scene: 1003, place: 'market' },
  { scene: 1004, place: 'beach' },
  { scene: 1005, place: 'library' },
  { scene: 1006, place: 'lanterns' },
])('$place leads through three levels to its end, whatever appears first', async ({ scene, place }) => {
  for (const seed of [2, 3, 4]) {
    app = await startApp(undefined, seed, [`level_vomtra_${place}_guide`, `level_vomtra_${place}`]);
    const finished = { finish: true, time: 0, index: 3, isUnlock: true, lastTime: 60 };
    app.G_Playinfo.setData(app.property.obj_scene_info_vomtra, { [scene - 1]: finished });
    await playScene(scene);
    expect(app.errors).toEqual([]);
  }
});

test('the first steps are shown, an empty tool costs a video, and three levels lead to the end, connected or not', async () => {
  app = await startApp();
  await enter(1001);
  await app.run(5);
  app.connect = () => Promise.reject(new Error('No connection'));
  // All is dark but one thing; everything else waits.
  await app.tap({ x: 375, y: 200 });
  expect(app.textOf('lab_findInfo')).toBe('0/12');
  await app.tap('node_Mask_circle');
  await app.run(1.5);
  await app.tap({ x: 375, y: 700 });
  expect(app.textOf('lab_findInfo')).toBe('1/12');

  await findAll();
  await app.run(4);
  expect(app.textOf('lab_levelInfo')).toMatch('第2关');
  // An empty tool costs a video, and the next tap uses it.
  await app.press('level_game_vomtra', 'node_propRoot/tool_ct_A');
  await app.tap('node_propRoot/tool_ct_A');
  await app.run(3);
  expect(app.textOf('lab_findInfo')).toBe('3/30');
  await findAll();
  await app.run(4);
  expect(app.textOf('lab_levelInfo')).toMatch('第3关');
  await findAll();
  await app.run(2);
  expect(app.isShown('win_view_vomtra')).toBe(true);
  await app.press('win_view_vomtra', 'btn_again');
  expect(app.isShown('levelMgr_vomtra')).toBe(true);
});

test('more appears while things are found, never where the player looks; the list tells of which kind one is still to come', async () => {
  await enterSecondLevel();
  const late = () => app.get('kinds').children.filter(cell => cell.child('late')!.active);
  const known = new Set(openThings());
  const atFirst = known.size;
  expect(late()).toEqual([]);
  let mostLate = 0;
  for (let finds = 0; finds < 16; finds++) {
    const thing = openThings().find(node => !node.child('cover'))!;
    await bringIntoReach(thing);
    for (const node of openThings()) known.add(node);
    await app.tap(thing.worldPosition());
    mostLate = Math.max(mostLate, late().length);
    const appeared = openThings().filter(node => !known.has(node));
    expect(appeared.filter(node => node.worldBox().intersects(app.get('window').worldBox()))).toEqual([]);
    await app.run(0.8);
  }
  expect(known.size - atFirst).toBe(9);
  expect(mostLate).toBeGreaterThan(0);
  expect(late()).toEqual([]);
});

async function enterSecondLevel(phone = newPhone()): Promise<void> {
  app = await startApp(phone);
  await enterAfter(1);
}

async function enterAfter(levels: number): Promise<void> {
  const { G_Playinfo, property } = app;
  G_Playinfo.getData(property.obj_scene_info_vomtra)[1001] = { index: levels, time: 0, lastTime: 0, isUnlock: true };
  G_Playinfo.save(property.obj_scene_info_vomtra);
  await enter(1001);
}

test('a scene that is through counts once, with its time, while its result is on its way', async () => {
  app = await startApp();
  await enterAfter(2);
  const { viewMsg } = app.G;
  const showForSure = vi.spyOn(viewMsg, 'showForSure').mockResolvedValue();
  const scene = () => app.G_Playinfo.getData(app.property.obj_scene_info_vomtra)[1001] as SceneRecord;
  await findAll(() => app.textOf('lab_findInfo') === '29/30');
  for (let [last] = openThings(); last; [last] = openThings()) {
    await bringIntoReach(last);
    await app.tap(last.worldPosition());
  }
  // It is still on its way to the list.
  await app.tap('btn_puse');
  await app.run(2);
  expect(app.isShown('stop_vomtra')).toBe(false);
  const { lastTime } = scene();
  expect(lastTime).toBeGreaterThan(10);
  await app.tap('btn_puse');
  await app.run(1);
  expect(app.isShown('stop_vomtra')).toBe(false);
  expect(scene()).toEqual({ index: 3, time: 0, lastTime, isUnlock: true, finish: true });

  const [result] = showForSure.mock.calls;
  showForSure.mockRestore();
  await viewMsg.showForSure(...result!);
  expect(app.isShown('win_view_vomtra')).toBe(true);
});

test('whoever has finished all scenes finds nothing new among them', async () => {
  app = await startApp();
  const finished = { finish: true, time: 0, index: 3, isUnlock: true, lastTime: 60 };
  const scenes = [1001, 1002, 1003, 1004, 1005, 1006].map(id => [id, finished]);
  app.G_Playinfo.setData(app.property.obj_scene_info_vomtra, Object.fromEntries(scenes));
  await app.press('home', 'btn_day_fight');
  expect(app.get('node_content').children.some(point => point.child('next')!.isActive)).toBe(false);
});

test('a tool that is picked up costs no time', async () => {
  await enterSecondLevel();
  const tool = app.get('node_toolRoot').children[0]!;
  await bringIntoReach(tool);
  await app.tap(tool.worldPosition());
  await app.run(1);
  expect(app.isShown('get_tool_view_vomtra')).toBe(true);
  const time = app.textOf('lab_time');
  await app.run(3);
  expect(app.textOf('lab_time')).toBe(time);
});

test('what was found behind something stays found', async () => {
  await enterSecondLevel();
  const cover = openThings().find(node => node.child('cover'))!;
  await bringIntoReach(cover);
  await app.tap(cover.worldPosition());
  await app.run(0.8);
  await app.tap(openThings().find(isHidden)!.worldPosition());
  await app.run(2);
  expect(app.textOf('lab_findInfo')).toBe('1/30');

  app = await restart(app);
  await enter(1001);
  expect(app.textOf('lab_findInfo')).toBe('1/30');
  expect(app.get('物品区').child(cover.name)!.child('cover')!.position.x).not.toBe(0);
});

test('what was found is there after the app has died', async () => {
  app = await startApp();
  await enter(1001);
  await app.tap('node_Mask_circle');
  app = await restart(app);
  await enter(1001);
  expect(app.textOf('lab_findInfo')).toBe('1/12');
});

test('a tool ends the first steps: the map that it has moved can be moved on', async () => {
  app = await startApp();
  await enter(1001);
  // Near enough for the dark to go, and beside the thing.
  const { x, y } = app.get('node_Mask_circle').worldPosition();
  await app.tap({ x, y: y + 250 });
  await app.run(0.5);
  expect(app.textOf('lab_findInfo')).toBe('0/12');
  const place = () => app.get('node_map').position;
  const start = place();
  await app.drag({ x: 500, y: 900 }, { x: 200, y: 900 });
  expect(place()).toEqual(start);
  await app.tap('node_propRoot/tool_dp_A');
  await app.run(2);
  const shown = place();
  await app.drag({ x: 200, y: 900 }, { x: 500, y: 900 });
  expect(place()).not.toEqual(shown);
  expect(app.get('node_shouZhi').isActive).toBe(false);

  // And a finger decides against a tool that is still on its way.
  await app.tap('node_propRoot/tool_dp_A');
  await app.run(0.1);
  await app.drag({ x: 200, y: 900 }, { x: 500, y: 900 });
  const held = place();
  await app.run(1.5);
  expect(place()).toEqual(held);
});

test('a box is opened once, also by somebody who has left the scene meanwhile; sharing earns nothing where nobody can share', async () => {
  await enterSecondLevel();
  const { G_Playinfo, property } = app;
  const price = (sign: string) => app.get(`node_propRoot/tool_znz_A/add/${sign}`).active;
  expect([price('share'), price('video')]).toEqual([false, true]);
  G_Playinfo.setData(property.online_box_reword_time_vomtra, -1);
  await app.press('level_game_vomtra', 'btn_box');
  app.screenManager()!.hideView('level_game_vomtra');
  await app.run(1);
  await app.press('box_reword_view_vomtra', 'btn_free');
  expect(G_Playinfo.getData(property.online_box_reword_index_vomtra)).toBe(1);
  expect(G_Playinfo.getData(property.online_box_reword_time_vomtra)).toBeGreaterThan(60);
});

test('where the window shows most of the scene all the time, everything is found as well', async () => {
  await enterSecondLevel({ ...newPhone(), window: { width: 1920, height: 1080 } });
  await findAll();
  await app.run(4);
  expect(app.textOf('lab_levelInfo')).toMatch('第3关');
});

test('a bulb is never spent on what another has shown', async () => {
  await enterSecondLevel();
  app.G_Playinfo.setData(app.property.tool_dp_A_vomtra, 99);
  const spent = () => 99 - app.G_Playinfo.getData(app.property.tool_dp_A_vomtra);
  for (let before = -1; spent() > before; ) {
    before = spent();
    await app.tap('node_propRoot/tool_dp_A');
    await app.tap('node_propRoot/tool_dp_A');
    expect(spent(), 'a double tap spends one').toBeLessThan(before + 2);
    await app.run(1.2);
  }
  expect(spent()).toBe(openThings().length);
  expect(app.get('node_tipRoot').children.filter(ring => ring.isActive)).toHaveLength(spent());
});

test('the magnet tells that the rest lies behind something, and the compass goes on to it', async () => {
  await enterSecondLevel();
  const left = () => 30 - Number(app.textOf('lab_findInfo').split('/')[0]);
  while (left() > 1) {
    const things = openThings();
    const covers = things.filter(node => node.child('cover'));
    const thing = things.find(node => !covers.includes(node)) ?? (left() === covers.length && covers[0]);
    if (thing) {
      await bringIntoReach(thing);
      await app.tap(thing.worldPosition());
    } else await app.drag({ x: 600, y: 780 }, { x: 150, y: 780 });
    await app.run(0.8);
  }
  const toast = vi.spyOn(app.G.viewMsg, 'toast');
  await app.tap('node_propRoot/tool_ct_A');
  expect(toast.mock.calls.map(([message]) => message)).toEqual([
    '当前没有可以被吸取的东西',
    '剩下的躲在后面，先点开挡着的！',
  ]);
  const [cover] = openThings();
  await app.tap('node_propRoot/tool_znz_A');
  await app.run(1);
  await app.tap(cover!.worldPosition());
  await app.run(1);
  expect(openThings().map(isHidden)).toEqual([true]);
  expect(app.get('node_tool_znz').isActive).toBe(true);
});

test('nobody loses a place in the ranking for want of a connection', async () => {
  app = await startApp();
  const { G_Playinfo, property } = app;
  const finished = { finish: true, time: 0, index: 3, isUnlock: true, lastTime: 60 };
  G_Playinfo.setData(property.obj_scene_info_vomtra, { 1001: finished });
  G_Playinfo.setData(property.obj_rank_vomtra, { 1001: 2 });
  await app.press('home', 'btn_day_fight');
  expect(app.get('node_rank_top2').isActive).toBe(true);
  expect(G_Playinfo.getData(property.obj_rank_vomtra)).toEqual({ 1001: 2 });
});
