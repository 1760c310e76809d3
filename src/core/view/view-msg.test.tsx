import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { G_Playinfo, screenManager, UIView, type ViewLayer, ViewMsg, viewType } from '#core';
import { bundles, Component, director, loop, Node, Prefab, random, register } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { collectErrors, errors, run, takeControl, tap } from '#engine/play';
import { G_Res } from '../res.ts';

const noFiles = { pages: [], frames: {}, prefabPages: {}, sounds: {}, soundPacks: [], skeletons: {} };

let log: string[] = [];

/** A screen that closes by its button and notes what happens to it. */
function screenOn(layer: ViewLayer) {
  return class extends UIView {
    override viewType = layer;
    btn_close!: Node;
    override initOne() {
      log.push(`${this.getClassName()} ready`);
    }
    override init() {
      log.push(`${this.getClassName()} shown`);
    }
    override onHide() {
      log.push(`${this.getClassName()} hidden`);
    }
  };
}

const layers: Record<string, ViewLayer> = {
  hall: viewType.mbelow,
  list: viewType.mbelow,
  win: viewType.middle,
  hint: viewType.mabove,
  time: viewType.mabove,
  refill: viewType.above,
  invite: viewType.above,
  gain: viewType.desc,
};
const prefabs: Record<string, Element> = {};
for (const [id, layer] of Object.entries(layers)) {
  const Screen = screenOn(layer);
  register({ [id]: Screen });
  prefabs[`Prefabs_panel/${id}`] = (
    <Node name={id} size={[750, 1334]}>
      <Screen />
      <Node name="btn_close" size={[90, 90]} at={[300, 600 - layer * 95]} />
    </Node>
  );
}

/** Nothing of it is seen, and it keeps nobody from anything. */
class Veil extends UIView {
  override viewType = viewType.desc;
  override isShowShade() {
    return false;
  }
}
register({ veil: Veil });
prefabs['Prefabs_panel/veil'] = (
  <Node name="veil" size={[750, 1334]}>
    <Veil />
  </Node>
);

class LevelCtrl extends Component {}
register({ levelCtrl: LevelCtrl });

const scene = (
  <Node name="Main">
    <Node name="Canvas" size={[750, 1334]} at={[375, 667]}>
      <LevelCtrl />
      <ViewMsg shade="shade" />
      {Object.values(viewType).map(layer => (
        <Node name={`group_${layer}`} />
      ))}
      <Node name="shade" />
    </Node>
  </Node>
);

beforeAll(async () => {
  collectErrors();
  takeControl();
  const tables = import.meta.glob('/bundles/Res/Config/json/*.json', { eager: true, import: 'default' });
  const data = Object.fromEntries(Object.entries(tables).map(([path, json]) => [path.slice(13, -5), json]));
  bundles.provide({
    Game: async () => ({ manifest: noFiles, prefabs, data: {} }),
    Res: async () => ({ manifest: noFiles, prefabs: {}, data }),
  });
  await Promise.all([bundles.load('Game'), bundles.load('Res')]);
  G_Playinfo.initData();
});

beforeEach(async () => {
  director.runScene('Main', new Prefab('Main', scene, bundles.get('Game')!).instantiate());
  await run(1);
  log = [];
});

const screens = () => screenManager()!;
const shownIds = () => Object.values(viewType).flatMap(layer => screens().shownOn(layer));

test('a screen is set up once, shown each time, and closes by its button', async () => {
  await screens().showView('hint');
  await run(1);
  await tap('hint/btn_close');
  await run(1);
  await screens().showView('hint');
  expect(log).toEqual(['hint ready', 'hint shown', 'hint hidden', 'hint shown']);
});

test('a second call for a screen that still loads has no answer', async () => {
  const first = screens().showView('list');
  expect(screens().showView('list')).toBeNull();
  expect(await first).toBe(true);
});

test('who has gone on to something else does not meet what still loads', async () => {
  const late = [screens().showView('invite'), screens().showForSure('refill')];
  screens().dropAwaited();
  await Promise.all([...late, screens().showView('hint')]);
  expect(shownIds()).toEqual(['hint']);
});

test('whoever asks once more for what still loads gets what is asked for last', async () => {
  const late = screens().showForSure('hint', { text: 'first' });
  screens().dropAwaited();
  await Promise.all([late, screens().showForSure('hint', { text: 'last' })]);
  expect([shownIds(), screens().getViewById('hint')!.data]).toEqual([['hint'], { text: 'last' }]);
});

test.each([
  ['the same', 'list', ['list']],
  ['something else', 'hint', ['hall', 'hint']],
])('who leaves for a screen that still loads, and then chooses %s, sees that', async (_what, next, seen) => {
  await screens().showView('hall');
  const leaving = screens().hideView('hall', 'list');
  screens().dropAwaited();
  await Promise.all([leaving, screens().showView(next)]);
  expect(shownIds()).toEqual(seen);
});

test.each(['hideView', 'removeView'] as const)('%s keeps the screen until the next one is there', async leave => {
  await screens().showView('hall');
  const load = vi.spyOn(G_Res, 'load').mockResolvedValue(null);
  expect([await screens()[leave]('hall', 'list'), shownIds()]).toEqual([false, ['hall']]);
  load.mockRestore();
  const first = screens()[leave]('hall', 'list');
  expect(await screens()[leave]('hall', 'list')).toBe(false);
  expect([await first, shownIds()]).toEqual([true, ['list']]);
});

test('taps that come while a popup opens or leaves reach neither it nor what lies beneath', async () => {
  await screens().showView('hall');
  await run(1);
  await screens().showView('hint');
  const close = screens().getViewById('hint')!.node.child('btn_close')!;
  const tapEverywhere = async () => {
    for (const target of [close, { x: 375, y: 667 }, 'hall/btn_close']) await tap(target);
  };
  for (let taps = 0; taps < 3; taps++) await tapEverywhere();
  expect(shownIds()).toEqual(['hall', 'hint']);
  await run(1);
  await tap(close);
  await tapEverywhere();
  await run(1);
  expect(shownIds()).toEqual(['hall']);
});

test('the second of two quick taps is not meant for the screen that the first one opened', async () => {
  await screens().showView('hall');
  await tap('hall/btn_close');
  expect(shownIds()).toEqual(['hall']);
  await run(0.3);
  await tap('hall/btn_close');
  expect(shownIds()).toEqual([]);
});

test('a pause keeps nobody out of the screen that has just come', async () => {
  await screens().showView('hall');
  loop.pause();
  await run(0.5);
  loop.resume();
  await tap('hall/btn_close');
  expect(shownIds()).toEqual([]);
});

test('a popup covers the one before it, which comes back as it was, when it is asked to', async () => {
  await screens().showView('hint', { text: 'paid' });
  await run(1);
  await screens().showView('time');
  expect(shownIds()).toEqual(['time']);
  expect(await screens().hideView('hint')).toBe(false);
  const closed = screens().hideView('time', true);
  await run(1);
  expect([await closed, shownIds(), screens().getViewById('hint')!.data]).toEqual([true, ['hint'], { text: 'paid' }]);
});

test('a popup opened while another closes keeps its shade', async () => {
  await screens().showView('hint');
  await run(1);
  void screens().hideView('hint');
  await run(0.2);
  await screens().showView('time');
  await run(2);
  const shade = screens().getViewById('time')!.layer!.shade;
  expect([shade.active, shade.opacity]).toEqual([true, 150]);
});

test('a popup that is covered by a screen without a shade leaves none behind', async () => {
  await screens().showView('hall');
  await screens().showView('gain');
  await run(1);
  await screens().showView('veil');
  await run(1);
  log = [];
  await tap('hall/btn_close');
  await run(1);
  expect(log).toEqual(['hall hidden']);
});

test('closing while the game is paused ends at once', async () => {
  await screens().showView('hint');
  await run(1);
  loop.pause();
  await screens().hideView('hint', 'time');
  expect(shownIds()).toEqual(['time']);
  expect(screens().getViewById('time')!.node.scale).toBe(1);
  loop.resume();
});

test('a pause on the way keeps no popup from closing', async () => {
  await screens().showView('hint');
  await run(1);
  void screens().hideView('hint');
  await run(0.1);
  loop.pause();
  await run(1);
  expect([shownIds(), screens().getViewById('hint')!.node.ignoresPause]).toEqual([[], false]);
  loop.resume();
});

test('no order of opening, closing and tapping leaves a shade, a blocker or a dead screen behind', async () => {
  const ids = Object.keys(layers);
  const anyId = () => ids[Math.floor(random() * ids.length)]!;
  errors.length = 0;
  for (let step = 0; step < 1500; step++) {
    const dice = random();
    if (dice < 0.4) void screens().showView(anyId());
    else if (dice < 0.6) void screens().hideView(anyId(), random() < 0.3 ? anyId() : random() < 0.5 || undefined);
    else if (dice < 0.7) void screens().removeView(anyId(), random() < 0.3 ? anyId() : undefined);
    else if (dice < 0.9) await tap({ x: 675, y: 667 + 600 - Math.ceil(random() * 8) * 95 });
    if (random() < 0.5) await run(random() * 0.4);
  }
  await run(2);
  for (const id of ids) void screens().hideView(id);
  await run(2);
  for (const id of shownIds()) void screens().hideView(id);
  await run(2);

  expect(errors).toEqual([]);
  expect(shownIds()).toEqual([]);
  const stillActive = Object.values(viewType).flatMap(layer =>
    director.scene
      .find(`group_${layer}`)!
      .children.filter(node => node.active)
      .map(node => node.name),
  );
  expect(stillActive).toEqual([]);
  for (const id of ids) {
    await screens().showView(id);
    await run(1);
    expect([id, screens().getViewById(id)!.node.opacity, screens().getViewById(id)!.node.scale]).toEqual([id, 255, 1]);
    await tap(`${id}/btn_close`);
    await run(1);
    expect(shownIds()).toEqual([]);
  }
});
