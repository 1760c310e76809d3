/** Every window shows every button whole, clear of notches and of the other buttons. */
import { afterEach, expect, test, vi } from 'vitest';
import type { Node, Rect } from '#engine';
import { type App, newPhone, startApp } from './app.ts';

vi.setConfig({ testTimeout: 120_000 });

let app: App;
/** What the banner covers now. */
let banner = 0;
afterEach(() => {
  vi.restoreAllMocks();
  banner = 0;
  expect(app.errors).toEqual([]);
});

/** Buttons that a finger can reach now. */
function buttons(): Node[] {
  const { director, touches, Button, ScrollView } = app.engine;
  const isOnTop = (node: Node) => {
    const { centerX: x, centerY: y } = node.worldBox();
    const [top] = touches.nodesAt({ x, y });
    return top === node || !!top?.isBelow(node);
  };
  const isInList = (start: Node) => {
    for (let node = start.parent; node; node = node.parent) if (node.getComponent(ScrollView)) return true;
    return false;
  };
  const roots = [director.scene, director.persistent];
  const all = roots.flatMap(root => root.getComponentsInChildren(Button)).map(button => button.node);
  return all.filter(node => node.isActive && node.name !== 'btn_shade' && isOnTop(node) && !isInList(node));
}

/** Edges that touch do not overlap. */
const overlap = (one: Rect, other: Rect): boolean =>
  Math.min(one.right, other.right) - Math.max(one.x, other.x) > 1 &&
  Math.min(one.top, other.top) - Math.max(one.y, other.y) > 1;

/** Buttons answer a little beside their pictures too, and that margin may lie under a notch. */
const MARGIN = 20;

function misplaced(): string[] {
  const { visibleWidth, visibleHeight, safeArea } = app.engine.view;
  const top = visibleHeight - Math.max(0, safeArea.top - MARGIN);
  const isCut = (box: Rect) => box.x < -1 || box.y < banner - 1 || box.right > visibleWidth + 1 || box.top > top + 1;
  const boxes = buttons().map(node => [node.name, node.worldBox()] as const);
  expect(boxes.length).toBeGreaterThan(0);
  const cut = boxes.filter(([, box]) => isCut(box)).map(([name]) => `${name} is cut off`);
  const covered = boxes.flatMap(([name, box], index) =>
    boxes.slice(index + 1).flatMap(([other, otherBox]) => (overlap(box, otherBox) ? [`${name} covers ${other}`] : [])),
  );
  return [...cut, ...covered];
}

/** As on a host whose banner takes so much, and with everything on the home screen that a host can offer. */
async function openOnHost(height: number): Promise<void> {
  const { adRoom, GameLogic } = await import('#services');
  const { vq } = await import('#libs');
  const { pf } = app.G.pf;
  vi.spyOn(adRoom, 'banner').mockReturnValue(height);
  vi.spyOn(GameLogic, 'showBanner').mockImplementation(() => {
    banner = height;
  });
  vi.spyOn(GameLogic, 'hideBanner').mockImplementation(() => {
    banner = 0;
  });
  vi.spyOn(pf, 'canShare', 'get').mockReturnValue(true);
  vi.spyOn(pf, 'is_support_sidebar', 'get').mockReturnValue(true);
  vi.spyOn(pf, 'is_support_desktop', 'get').mockReturnValue(true);
  vq.gameConfig.forbiddenNetWork = false;
  Object.assign(app.G_Playinfo.getData(app.property.obj_grade_up), { build_lv: 2, role_lv: 2 });
  await app.G.viewMsg.removeView('home');
  await app.G.viewMsg.showView('home');
  await app.run(2.5);
}

const overHome = ['vitGet', 'vitGetEndless', 'vitOnline', 'tipGet', 'setting', 'quitGame', 'sign', 'cdkey', 'zmTip'];
const rewards = ['inviteFriends', 'sidebarCard', 'moreGame', 'gain'];
const screens = [...overHome, ...rewards, 'levelTypeSelect', 'levelMgr_vomtra', 'levelMgr'];
/** One for each frame around a level. Popups are tried over the last. */
const levels = [
  'level_help_bmnxxx',
  'level_fault_tgnt',
  'level_difference',
  'level_watersort',
  'level_vomtra_kitchen',
  'level_tarvu',
  'level_fight_day_dog',
  'level_fault_qgdgm',
];
/** What they need besides. */
const furtherBundles = ['difference_market', 'level_vomtra_kitchen_guide'];
const overLevels = ['levelHint', 'levelTip', 'levelTip2', 'levelTime', 'levelHorrorHint', 'levelWin2', 'levelLost2'];

test.each([
  ['phone 9:16', 360, 640, 0, 0],
  ['phone 9:21 with a notch', 360, 840, 90, 0],
  ['tablet 3:4', 768, 1024, 0, 0],
  ['desktop', 675, 900, 0, 0],
  ['phone 9:16 in a host app', 360, 640, 125, 250],
  ['phone 9:21 in a host app', 360, 840, 125, 190],
  ['tablet in a host app', 768, 1024, 73, 156],
])('%s', async (_name, width, height, notch, bannerHeight) => {
  app = await startApp({ ...newPhone(), window: { width, height }, notch }, 1, [...levels, ...furtherBundles]);
  if (bannerHeight) await openOnHost(bannerHeight);
  const found: Record<string, string[]> = { home: misplaced() };
  const look = async (id: string) => {
    app.G.viewMsg.showView(id);
    await app.run(2.5);
    found[id] = misplaced();
    if (app.G.viewMsg.getViewById(id)!.viewType !== app.viewType.mbelow) void app.G.viewMsg.hideView(id);
    await app.run(1);
  };
  for (const id of screens) await look(id);
  await app.G.viewMsg.showView('setting');
  await app.run(1);
  await app.press('setting', 'btn_private');
  found.legalPage = misplaced();
  await app.press('VQWebViewPopup', 'btn_back');
  await app.press('setting', 'btn_miniGame');
  found.mini_game = misplaced();
  await app.press('mini_game', 'btn_back');
  void app.G.viewMsg.hideView('setting');
  await app.run(1);
  const { openLevel } = await import('#game');
  for (const level of levels) {
    await openLevel(level);
    await app.run(3);
    await app.G.viewMsg.hideView('guide_view_vomtra');
    found[level] = misplaced();
  }
  for (const id of overLevels) await look(id);
  expect(Object.entries(found).filter(([, faults]) => faults.length)).toEqual([]);
});

test('a feed ad at the lower edge covers no button', async () => {
  app = await startApp({ ...newPhone(), window: { width: 360, height: 640 } });
  const { adRoom } = await import('#services');
  const ad = 445;
  vi.spyOn(adRoom, 'feed').mockReturnValue(ad);
  const { openLevel } = await import('#game');
  await openLevel('level_fault_qgdgm');
  const found: string[] = [];
  for (const id of ['quitGame', 'levelHint', 'levelLock', 'levelWin2', 'levelLost2']) {
    await app.G.viewMsg.showView(id);
    await app.run(2.5);
    const covered = buttons().filter(node => node.worldBox().y < ad);
    found.push(...misplaced(), ...covered.map(({ name }) => `${name} of ${id} lies under the ad`));
    void app.G.viewMsg.hideView(id);
    await app.run(1);
  }
  expect(found).toEqual([]);
});
