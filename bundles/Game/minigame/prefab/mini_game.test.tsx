import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { type AssetKind, Button, Node, Prefab } from '#engine';
import { errors, find, get, run, tap } from '#engine/play';
import { startGame, textOf } from '#game/testing';
import home from '../../Prefabs_panel/home.tsx';
import setting from '../../Prefabs_panel/setting.tsx';
import gallery from './mini_game.tsx';

const pages = [
  'plusTen_game',
  'circularRing_game',
  'rod_game',
  'draw_game',
  'move_game',
  'shoes_game',
  'water_pipe_game',
];

afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

/** From the home screen. */
async function openGallery(missing: string[] = []): Promise<void> {
  const there = pages.filter(name => !missing.includes(name));
  const empty = there.map(name => [`minigame/prefab/${name}`, <Node name={name} />] as const);
  await startGame({}, { home, setting, 'minigame/prefab/mini_game': gallery, ...Object.fromEntries(empty) });
  errors.length = 0;
  await tap('btn_set');
  await run(1);
  await tap('btn_miniGame');
}

const shown = () => get('miniNode').children.map(({ name }) => name);
const canTurn = () => ['img_left', 'img_right'].map(name => get(name).getComponent(Button)!.interactable);

test('one page after the other, to the last and back', async () => {
  await openGallery();
  expect(canTurn()).toEqual([false, true]);
  for (const page of pages) {
    expect(shown()).toEqual([page]);
    await tap('img_right');
  }
  expect([canTurn(), textOf('number')]).toEqual([[true, false], '7 / 7']);
  await tap('img_left');
  expect(shown()).toEqual(['shoes_game']);
  await tap('mini_game/btn_back');
  expect(find('mini_game')).toBe(null);
  expect(get('setting').isActive).toBe(true);
});

test('a page that does not come is told, and the next one is a tap away', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await openGallery(['plusTen_game']);
  expect([shown(), textOf('mini_game/words')]).toEqual([[], '这一页没来，翻走再翻回来试试']);
  await tap('img_right');
  expect(shown()).toEqual(['circularRing_game']);
});

test('nothing is turned while a page is on its way, and it stays away from a gallery that was closed', async () => {
  await openGallery();
  let arrive = () => {};
  const load = G.res.load.bind(G.res);
  vi.spyOn(G.res, 'load').mockImplementation(async (path: string, kind: AssetKind<unknown>, bundle?: string) => {
    await new Promise<void>(go => {
      arrive = go;
    });
    return load(path, kind, bundle);
  });
  const built = vi.spyOn(Prefab.prototype, 'instantiate');
  await tap('img_right');
  await tap('img_right');
  expect(textOf('number')).toBe('2 / 7');
  await tap('mini_game/btn_back');
  arrive();
  await run(0.1);
  expect(built).not.toHaveBeenCalled();
});
