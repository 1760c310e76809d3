import { expect, test } from 'vitest';
import { drag, errors, get, run, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { usePiece, usePieces } from '../../levelCom/script/told/testing.ts';
import prefab from './prefab/level_full_xq.tsx';

const trough = 'commonSizeShazi';
const bridge = 'commonSize';
const before: [string, string][] = [
  ['shouji', 'ren'],
  ['gangjin', bridge],
  ['dianjiqiang', bridge],
  ['shazi', trough],
  ['shihui', trough],
  ['chanzi', trough],
  ['shuini', bridge],
  ['suishi', bridge],
  ['zhenmu', bridge],
  ['tiegui', bridge],
  ['dianjiqiang', bridge],
  ['jiancai', bridge],
];

const slot = (piece: string) => get('dragHandEndRoot').child(piece)!;

test('built after the plan, with its light on, the bridge carries the train', async () => {
  await playLevel(prefab);
  await usePieces([...before, ['deng', 'hld'], ['jiandao', bridge]]);
  expect(levelScreen().isWinKept).toBe(true);
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test('sand is pulled straight out of its slot into the trough, as flat as that way is on a small phone', async () => {
  await playLevel(prefab);
  await canTouch();
  await drag(slot('shazi').child('shazi')!, trough);
  await run(1);
  expect(get('sandHeap').active).toBe(true);
});

/** Lime and sand straight on the bridge look much like cement and gravel. */
const sloppy: [string, string][] = [
  ...before.slice(0, 3),
  ['shihui', bridge],
  ['shazi', bridge],
  ...before.slice(8),
  ['deng', 'hld'],
];

test.each([
  ['without its light', before, '灯'],
  ['without cement and gravel', sloppy, '水泥'],
])('%s the bridge falls when the train comes, and not before', async (_, work, reason) => {
  await playLevel(prefab);
  await usePieces([...work, ['jiandao', bridge]]);
  expect(levelScreen().isWinKept).toBe(false);
  await until(() => textOf('talkNode/boy/msg').includes(reason), 'the reason');
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('what has no hold yet goes back, and the foreman says why', async () => {
  await playLevel(prefab);
  await usePiece('suishi', bridge);
  expect([textOf('talkNode/boy/msg'), slot('suishi').active]).toEqual([expect.stringContaining('桥面'), true]);
});

test('the foreman sends nothing to the bridge that spoils it', async () => {
  await playLevel(prefab);
  await usePieces([before[1]!, ['shihui', 'ren']]);
  expect(textOf('talkNode/boy/msg')).toContain('木槽');
});

test('whoever calls after the work has begun is told at once that the bridge does not count', async () => {
  await playLevel(prefab);
  await usePieces([
    ['gangjin', bridge],
    ['shouji', 'ren'],
  ]);
  expect(textOf('talkNode/boy/msg')).toContain('才打电话');
});
