import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { system, touches, view } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { isShown, startGame, textOf, toasts } from '#game/testing';
import { levelController } from '#kit';
import host from '../../Game/screens/bare-stage/levelGameEmpty.tsx';
import lost from '../../Game/screens/bare-stage/levelLoset_qy.tsx';
import offer from '../../Game/screens/bare-stage/levelTool_qy.tsx';
import won from '../../Game/screens/bare-stage/levelWin_qy.tsx';
import type { Deal, Table } from './deal.ts';
import { level_tarvu as Level } from './prefab/level_tarvu.ts';
import prefab from './prefab/level_tarvu.tsx';
import type { level_tarvu_word as Tile } from './prefab/level_tarvu_word.ts';
import { findSign } from './rules.ts';

/** The last deal, with a way to win it. */
let dealt: Deal;
vi.mock('./deal.ts', async original => {
  const { deal } = await original<typeof import('./deal.ts')>();
  return {
    deal: (table: Table) => {
      dealt = deal(table)!;
      return dealt;
    },
  };
});

const video = () => vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
const game = () => get('level_tarvu').getComponent(Level)!;
const canTouch = () => until(() => !get('node_touchMask').active, 'the end of the deal');

beforeEach(async () => {
  await startGame(
    { level_tarvu: { prefab } },
    { levelGameEmpty: host, levelLoset_qy: lost, levelTool_qy: offer, levelWin_qy: won },
  );
  GameData.curLevelType = 9;
  await levelController().showLevel({ id: 0 }, 0);
  await canTouch();
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

/** The tray's first, then those that a finger can take. */
const free = (): Tile[] => [
  ...game().trayTiles,
  ...game()
    .wordPrefabArr.flat()
    .filter(tile => !tile.isfly && tile.localStt === 0),
];

const take = (tile: Tile) => tap(tile.node);
const tray = () => game().trayTiles.length;

/** Until it can be touched. */
async function screen(id: string): Promise<void> {
  await until(() => isShown(id), id, 5);
  await run(1.5);
}

/** With a video. */
async function buy(button: string): Promise<void> {
  await tap(button);
  await screen('levelTool_qy');
  await tap('btn_get');
  await run(1.2);
}

/** As fast as a thumb can, the way that the deal was made for. */
async function playStage(): Promise<void> {
  const tiles = game().wordPrefabArr.flat();
  for (const place of dealt.way) await take(tiles[place as number]!);
}

/** Tiles that make nothing together. */
async function fillTray(count: number): Promise<void> {
  for (const tile of useless().slice(0, count)) await take(tile);
  await run(0.5);
}

function useless(): Tile[] {
  const chosen: Tile[] = [];
  for (const tile of free()) {
    const { compoundWordMap } = game();
    if (!tile.isfly && !findSign(compoundWordMap, [...chosen, tile])) chosen.push(tile);
  }
  return chosen;
}

async function reachPoem(): Promise<void> {
  await playStage();
  await until(() => game().step === 1, 'the poem');
  await canTouch();
}

test('a part that is a sign by itself says so when another one waits for it', async () => {
  const tiles = game().wordPrefabArr.flat();
  const [sun, ...moons] = ['17', '18', '18'].map(id => tiles.find(({ wordId }) => wordId === id)!);
  for (const tile of [sun!, moons[0]!]) {
    tile.changeGaiStt(0);
    await take(tile);
  }
  await run(2);
  expect([toasts, textOf('lab_left'), tray()]).toEqual([['“月”自己就是一个字，先填上啦'], '4', 1]);
});

test('a line of five signs, then the whole poem', async () => {
  await reachPoem();
  await playStage();
  await screen('levelWin_qy');
  expect(G_Playinfo.getData(property.pass_time_1007)).toBeGreaterThan(15);
  await tap('levelWin_qy/btn_back');
  await run(1);
  expect([isShown('levelWin_qy'), isShown('levelGameEmpty')]).toEqual([false, false]);
});

test('the seventh tile without a sign loses, and the next run begins from the start', async () => {
  await reachPoem();
  await fillTray(6);
  expect([tray(), isShown('levelLoset_qy')]).toEqual([6, false]);
  await fillTray(1);
  await screen('levelLoset_qy');
  game().tipNum = 2;
  await tap('btn_again');
  await canTouch();
  expect([game().step, tray(), free().length]).toEqual([0, 0, 3]);
  expect([game().tipNum, get('lab_tip_num').isActive]).toEqual([0, false]);
  await reachPoem();
});

test('two thumbs at once: the one that makes a sign saves the other', async () => {
  await reachPoem();
  await fillTray(5);
  const { parts } = findSign(game().compoundWordMap, free(), parts => parts.filter(tile => !tile.isfly).length === 1)!;
  const saving = parts.find(tile => !tile.isfly)!;
  const other = useless().find(tile => tile !== saving)!;
  for (const [finger, tile] of [other, saving].entries()) {
    const { centerX, centerY } = tile.node.worldBox();
    touches.down(finger, centerX, centerY);
    touches.up(finger, centerX, centerY);
  }
  await run(1);
  expect([isShown('levelLoset_qy'), tray()]).toEqual([false, 7 - parts.length]);
});

test('tiles can be moved out however many lie aside, and taken from there', async () => {
  video();
  await reachPoem();
  const aside = get('node_up_Layer');
  for (const count of [3, 6, 9]) {
    const others = useless().filter(({ node }) => node.parent !== aside);
    for (const tile of others.slice(0, 3)) await take(tile);
    await buy('btn_yichu');
    expect([tray(), aside.children.length]).toEqual([0, count]);
  }
  // Each shows a part of itself that a thumb can mean.
  const [first] = aside.children;
  const { x, centerY } = first!.worldBox();
  await tap({ x: x + 15, y: centerY });
  expect([tray(), first!.parent!.name]).toEqual([1, 'wordAddPanel']);
});

test('tools help, and nobody watches a video for nothing', async () => {
  const videos = video();
  await reachPoem();
  await tap('btn_chehui');
  await tap('btn_yichu');
  expect(toasts).toEqual(['当前没有可以撤回的步骤', '当前无法进行移除操作']);

  const [tile] = useless();
  const covered = game()
    .wordPrefabArr.flat()
    .filter(other => other.localStt === 1).length;
  await take(tile!);
  await buy('btn_chehui');
  expect([tray(), tile!.node.position]).toEqual([0, tile!.localPos]);
  expect(
    game()
      .wordPrefabArr.flat()
      .filter(other => other.localStt === 1),
  ).toHaveLength(covered);

  await buy('btn_tishi');
  await run(0.5);
  // A double tap spends one.
  await tap('btn_tishi');
  await tap('btn_tishi');
  const shown = game().tipWordArr;
  expect([game().tipNum, shown.every(({ greenKuang }) => greenKuang.active)]).toEqual([4, true]);

  // What lies in the tray is helped out of it first.
  const { compoundWordMap } = game();
  const pair = findSign(compoundWordMap, free(), parts => parts.length === 2)!;
  await take(pair.parts[0]!);
  await run(0.5);
  await tap('btn_tishi');
  expect([game().tipNum, game().tipWordArr.some(tile => tile.isfly)]).toEqual([3, true]);
  await take(game().tipWordArr.find(tile => !tile.isfly)!);
  await run(1);

  const before = game()
    .wordPrefabArr.flat()
    .map(({ wordId }) => wordId);
  const hinted = game().tipWordArr.filter(({ isValid }) => isValid);
  await buy('btn_random');
  expect(hinted.some(({ greenKuang }) => greenKuang.active)).toBe(false);
  const after = game()
    .wordPrefabArr.flat()
    .map(({ wordId }) => wordId);
  expect(after).not.toEqual(before);
  expect(after.sort()).toEqual(before.sort());
  expect(videos).toHaveBeenCalledTimes(3);
});

test('no banner lies over the help, and the board keeps its place above it', () => {
  system.platform = 'android';
  try {
    view.setFrame(750, 1335);
    const [help, board, scroll] = ['help', 'board', 'scroll'].map(name => get(name).worldBox());
    expect(help!.y).toBeGreaterThanOrEqual(160);
    expect(board!.y).toBeGreaterThan(help!.y + help!.height);
    expect(scroll!.y + scroll!.height).toBeLessThanOrEqual(1335);
  } finally {
    system.platform = 'desktop-browser';
    view.setFrame(750, 1334);
  }
});
