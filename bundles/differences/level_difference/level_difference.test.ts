import gameBundles from 'virtual:bundles';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type DifferenceRow, G, G_Playinfo, GameData, property } from '#core';
import { bundles, DataAsset, type Node, type Point, Sprite, touches, view } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelController, levelScreen, placeBundle, puzzleProgress } from '#game';
import { isShown, isWon, secondsLost, startGame, toasts } from '#game/testing';
import prefab from './prefab/level_difference.tsx';

const DIFFERENCE = 5;

beforeEach(async () => {
  await startGame({ level_difference: { prefab } });
  bundles.provide(gameBundles);
  // To compile them takes its real time.
  const played = G.configData.get('level').slice(0, 2);
  await Promise.all(played.map(({ place }) => bundles.load(placeBundle(place!))));
  GameData.curLevelType = DIFFERENCE;
  await levelController().selectDiffType();
  await open();
  errors.length = 0;
});

afterEach(() => view.setFrame(750, 1334));

async function open(): Promise<void> {
  await until(() => levelScreen().level && places().length, 'the pictures');
  await run(0.9);
}

const places = (plane = 'drawPlaneUp'): Node[] => get(plane).children.filter(({ name }) => name === 'difference');
const hands = () => ['drawPlaneUp', 'drawPlaneDown'].map(plane => get(plane).children.filter(isHand).length);
const isHand = ({ name }: Node) => name === 'node_shou';
const corner = (): Point => ({ x: get('drawPlaneUp').worldBox().x + 340, y: get('drawPlaneUp').worldBox().y + 430 });
const hints = () => G_Playinfo.getData(property.curDiff_tip);

test('what is found in either picture counts, and the last find leads to the next pair', async () => {
  const all = places().length;
  for (let found = 0; found < all; found++) {
    await tap(places(found % 2 ? 'drawPlaneDown' : 'drawPlaneUp')[0]!);
    expect([places().length, places('drawPlaneDown').length]).toEqual([all - found - 1, all - found - 1]);
    await run(0.6);
  }
  expect(isWon()).toBe(false);
  await run(2);
  expect([isWon(), puzzleProgress(DIFFERENCE)]).toEqual([true, { curLevelIndex: 2 }]);

  levelScreen().nextLevel();
  await run(1);
  await open();
  expect([GameData.curLevelIndex, levelScreen().getConfig()]).toEqual([2, G.configData.get('level')[1]]);
  expect(errors).toEqual([]);
});

test('a pair that has just come: a find counts, a miss costs nothing', async () => {
  const { level } = levelScreen();
  levelController().retryLevel();
  await until(() => levelScreen().level !== level && levelScreen().level && places().length, 'the pictures');
  const all = places().length;
  expect(await secondsLost(() => tap(corner()))).toBe(0);
  await tap(places()[0]!);
  expect(places().length).toBe(all - 1);
});

test('right after a find a tap does nothing and costs nothing; then only a miss costs what the table says', async () => {
  const [first, second] = places().map(place => place.worldPosition());
  const lost = await secondsLost(async () => {
    await tap(first!);
    await tap(first!);
    await tap(second!);
  });
  expect([places().length, lost]).toEqual([2, 0]);
  await run(2);
  expect(await secondsLost(() => tap(first!))).toBe(0);
  expect(await secondsLost(() => tap(corner()))).toBe(levelScreen().getConfig().subTime);
});

test('a thumb that slips finds what it came down on, and misses nothing', async () => {
  const slip = ({ x, y }: Point) => drag({ x, y }, { x: x + 24, y }, 0.1);
  expect(await secondsLost(() => slip(corner()))).toBe(0);
  const all = places().length;
  await slip(places()[0]!.worldPosition());
  expect(places().length).toBe(all - 1);
});

test('one thumb rests on the picture, the other finds one after the other', async () => {
  const all = places().length;
  const { x, y } = corner();
  touches.down(2, x, y);
  for (let found = 1; found < all; found++) {
    await tap(places()[0]!);
    expect(places().length).toBe(all - found);
    await run(0.6);
  }
  expect(await secondsLost(async () => touches.up(2, x, y))).toBe(0);
});

test('whoever finds the last one with the last second has won', async () => {
  const [last, ...others] = places();
  for (const place of others) {
    await tap(place);
    await run(0.6);
  }
  await run(levelScreen().getTimeRange() * 120 - 0.2);
  await tap(last!);
  await run(3);
  expect([isWon(), isShown('levelTime')]).toEqual([true, false]);
});

test('each hint points at another place, and none is spent when hands are at all of them', async () => {
  const before = hints();
  for (let hint = 1; hint < places().length; hint++) {
    // The second half of a double tap.
    for (let half = 0; half < 2; half++) await tap('btn_ts');
    expect([hands(), hints()]).toEqual([[hint, hint], before - hint]);
    await run(0.5);
  }
  // The one without a hand is the last: after it nothing is left to point at.
  await tap(places().at(-1)!);
  await run(0.6);
  const left = hints();
  await tap('btn_ts');
  expect([hints(), toasts.at(-1)]).toEqual([left, '小手都指好啦，点一点！']);
  await tap(places()[0]!);
  expect(hands()).toEqual([1, 1]);
});

test('where a host takes the upper edge, the banner covers no picture, and taps still find what they hit', async () => {
  view.setFrame(750, 1334, { top: 125, bottom: 0, left: 0, right: 0 });
  expect(get('drawPlaneUp').parent!.worldBox().top).toBeLessThan(get('node_tip').worldBox().y);
  const all = places().length;
  await tap(places()[0]!);
  await run(0.6);
  await tap(places('drawPlaneDown').at(-1)!);
  expect(places().length).toBe(all - 2);
});

test('a map as the map editor writes it opens with two whole pictures', async () => {
  const layers = [
    { type: 'tilelayer', data: [1] },
    { type: 'objectgroup', name: 'fingerPoint', objects: [{ x: 100, y: 60, width: 0, height: 0 }] },
  ];
  const { load } = G.res;
  vi.spyOn(G.res, 'load').mockImplementation(async (path, ...where) =>
    path === 'map/plain' ? new DataAsset(path, { layers }) : load.call(G.res, path, ...where),
  );
  const [{ place: _, ...row }, ...others] = G.configData.get('level') as [DifferenceRow, ...DifferenceRow[]];
  const files = { texture1: 'pointer:hand', texture2: 'scene-frame:cream:120', levelJson: 'plain' };
  G.configData.setConfig('level', [{ ...row, ...files, levelWinPoint: 1 }, ...others]);

  const { level } = levelScreen();
  levelController().retryLevel();
  await until(() => levelScreen().level !== level, 'the level');
  await open();
  expect(['upNode', 'downNode'].map(name => get(name).getComponent(Sprite)?.frame?.name)).toEqual([
    files.texture1,
    files.texture2,
  ]);
  await tap(places('drawPlaneDown')[0]!);
  await run(3);
  expect([isWon(), errors]).toEqual([true, []]);
});

test('both pictures zoom and move together, as far as their frames stay covered', async () => {
  const planes = ['drawPlaneUp', 'drawPlaneDown'].map(get);
  const middle = planes[1]!.worldPosition();
  const pull = () => drag(middle, { x: middle.x + 300, y: middle.y });
  const seen = () => planes.map(({ x, y, scale }) => [Math.round(x), y, Math.round(scale * 10) / 10]);

  expect(await secondsLost(pull)).toBe(0);
  expect(seen()).toEqual([
    [0, 0, 1],
    [0, 0, 1],
  ]);
  for (let notch = 0; notch < 100; notch++) touches.wheel(middle.x, middle.y, 1);
  await pull();
  expect(seen()).toEqual([
    [240, 0, 2],
    [240, 0, 2],
  ]);
  await pull();
  expect(seen()).toEqual([
    [348, 0, 2],
    [348, 0, 2],
  ]);
});
