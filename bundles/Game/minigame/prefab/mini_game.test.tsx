import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { type AssetKind, Button, Node, Prefab } from '#engine';
import { errors, find, get, run, tap } from '#engine/play';
import { startGame, textOf } from '#game/testing';
import home from '../../screens/home/home.tsx';
import setting from '../../screens/home/setting.tsx';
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

/** From now on what is loaded arrives when the test says so. */
function holdBack(): () => Promise<void> {
  const waiting: (() => void)[] = [];
  const load = G.res.load.bind(G.res);
  vi.spyOn(G.res, 'load').mockImplementation(async (path: string, kind: AssetKind<unknown>, bundle?: string) => {
    await new Promise<void>(go => waiting.push(go));
    return load(path, kind, bundle);
  });
  return async () => {
    for (const go of waiting.splice(0)) go();
    await run(0.1);
  };
}

test('nothing is turned while a page is on its way, and it stays away from a gallery that was closed', async () => {
  await openGallery();
  const arrive = holdBack();
  const built = vi.spyOn(Prefab.prototype, 'instantiate');
  await tap('img_right');
  await tap('img_right');
  expect(textOf('number')).toBe('2 / 7');
  await tap('mini_game/btn_back');
  await arrive();
  expect(built).not.toHaveBeenCalled();
});

test('a hasty second tap opens no second gallery, and none opens in settings that were left', async () => {
  await openGallery();
  await tap('mini_game/btn_back');
  const arrive = holdBack();
  await tap('btn_miniGame');
  await tap('btn_miniGame');
  await arrive();
  await tap('mini_game/btn_back');
  expect(find('mini_game')).toBe(null);
  await tap('btn_miniGame');
  await tap('setting/btn_close');
  await arrive();
  expect(find('mini_game')).toBe(null);
});
