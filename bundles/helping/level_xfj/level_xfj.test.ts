import { expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel, textOf } from '#game/testing';
import { usePiece, usePieces } from '../../levelCom/script/told/testing.ts';
import prefab from './prefab/level_xfj.tsx';

type Work = [piece: string, on: string][];
const atPlane = (...pieces: string[]): Work => pieces.map(piece => [piece, 'feijiSize']);

const hangar = atPlane(
  ...['gujia', 'hjq', 'youxiang', 'dizuo', 'jiyi', 'lunzi', 'hxz', 'jiding', 'hjq', 'fdj', 'jiyou', 'cangmen', 'penqi'],
);
const helmet: Work = [['aqm', 'kongjie']];
const cockpit: Work = [
  ['boli', 'glass'],
  ['taban', 'pedals'],
  ['czg', 'stick'],
  ['youmen', 'throttle'],
  ['kjt', 'zuocangSize'],
];

const said = () => textOf('talkNode/woman/msg');
const progress = () => textOf('foundCount');

async function enterCockpit() {
  await canTouch();
  // Not twice in haste.
  await run(0.5);
  await tap('feijiSize');
  await canTouch();
}

async function pushThrottle() {
  await canTouch();
  const { x, y } = get('bgNode2/throttle').worldPosition();
  await drag({ x, y }, { x, y: y + 150 });
}

async function build(...work: Work[]) {
  await playLevel(prefab);
  await usePieces(work.flat());
}

test('built after the plan, with a helmet for the stewardess, it flies', async () => {
  await build(helmet, hangar);
  await enterCockpit();
  await usePieces(cockpit);
  await pushThrottle();
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test.each([
  ['without oil it burns', hangar.filter(([piece]) => piece !== 'jiyou'), 'oil'],
  [
    'in another order it falls apart',
    [hangar[0]!, ...hangar.slice(2, 5), hangar[6]!, hangar[5]!, ...hangar.slice(7)],
    'order',
  ],
])('%s', async (_, work) => {
  await build(helmet, work);
  await enterCockpit();
  await usePieces(cockpit);
  await pushThrottle();
  await until(() => isShown('levelLost2'), 'the loss');
  expect(errors).toEqual([]);
});

test('a piece that finds no way in stays in the tray, and is told why', async () => {
  await build(atPlane('jiyi'));
  expect([said(), progress()]).toEqual([expect.stringContaining('骨架'), '图纸 0/19']);
  await usePieces(atPlane('gujia', 'dizuo', 'youxiang'));
  expect([said(), progress()]).toEqual([expect.stringContaining('封上'), '图纸 1/19']);
  await canTouch();
  await tap('takeBack');
  await usePieces(atPlane('hjq', 'youxiang', 'boli'));
  expect([said(), progress()]).toEqual([expect.stringContaining('驾驶舱'), '图纸 4/19']);
  expect(errors).toEqual([]);
});

test('she wants her helmet, and it is not too late for it in the cockpit', async () => {
  await build(hangar);
  await canTouch();
  await tap('feijiSize');
  expect(said()).toContain('安全帽');
  await enterCockpit();
  await usePiece('boli', 'glass');
  await canTouch();
  await tap('takeBack');
  await tap('takeBack');
  await run(4);
  await tap('takeBack');
  await run(1);
  expect([get('bgNode1').active, get('paint').opacity]).toEqual([true, 0]);
  await usePieces([...helmet, ...atPlane('penqi')]);
  await enterCockpit();
  expect(get('bgNode2').active).toBe(true);
  expect(errors).toEqual([]);
});
