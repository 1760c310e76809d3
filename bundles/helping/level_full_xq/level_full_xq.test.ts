import { expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel, textOf } from '#game/testing';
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
const progress = () => textOf('foundCount');

test('built after the plan, with its light on, the bridge carries the train', async () => {
  await playLevel(prefab);
  await usePieces([...before, ['deng', 'hld'], ['jiandao', bridge]]);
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

test('without the light the same bridge falls', async () => {
  await playLevel(prefab);
  await usePieces([...before, ['jiandao', bridge]]);
  await until(() => isShown('levelLost2'), 'the loss');
  expect(errors).toEqual([]);
});

test('one touch takes back all down to a wrong step; what follows it comes again by itself', async () => {
  await playLevel(prefab);
  await usePieces(before.slice(1, 7));
  expect(progress()).toBe('图纸 0/10');
  await canTouch();
  await tap('takeBack');
  await run(1);
  expect([get('gangJin').opacity, get('takeBack').active]).toEqual([0, false]);
  await usePiece('shouji', 'ren');
  expect(progress()).toBe('图纸 4/10');
  expect(errors).toEqual([]);
});

test('a wrong step is seen at once, and can be taken back with all that it has changed', async () => {
  await playLevel(prefab);
  await usePiece('suishi', bridge);
  expect([progress(), textOf('talkNode/boy/msg')]).toEqual(['图纸 0/10', expect.stringContaining('桥面')]);
  await usePiece('gangjin', bridge);
  expect([progress(), get('step_1/cross').active]).toEqual(['图纸 0/10', true]);
  await run(1);
  expect(get('gangJin').opacity).toBe(255);

  await tap('takeBack');
  await run(1);
  expect([get('gangJin').opacity, get('step_1/cross').active, get('takeBack').active]).toEqual([0, false, false]);
  await usePieces(before.slice(0, 6));
  expect([progress(), slot('shuini').active]).toEqual(['图纸 3/10', true]);
  await canTouch();
  await tap('takeBack');
  expect([slot('shuini').active, get('limeHeap').active]).toEqual([false, true]);
  expect(errors).toEqual([]);
});
