import { expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { usePieces } from '../../levelCom/script/told/testing.ts';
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

const said = (scene = 'bgNode1') => textOf(`${scene}/talkNode/woman/msg`);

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
  await pushThrottle();
  await run(1);
  expect(get('bgNode2').isActive, 'there is no throttle yet').toBe(true);
  await usePieces(cockpit);
  await pushThrottle();
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test.each([
  ['without oil it burns', [...helmet, ...hangar.filter(([piece]) => piece !== 'jiyou')], '机油'],
  [
    'in another order it falls apart',
    [...helmet, hangar[0]!, ...hangar.slice(2, 5), hangar[6]!, hangar[5]!, ...hangar.slice(7)],
    '没照图纸',
  ],
  ['without a helmet for her it does not fly either', hangar, '安全帽'],
])('%s', async (_, work, reason) => {
  await build(work);
  await enterCockpit();
  await usePieces(cockpit);
  await pushThrottle();
  await until(() => said('bgNode3').includes(reason), reason);
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('she asks for her helmet before anybody gets in', async () => {
  await build(hangar);
  await until(() => said().includes('安全帽'));
  await run(1.5);
  await tap('feijiSize');
  await run(0.2);
  await tap('feijiSize');
  await run(2);
  expect(get('bgNode1').isActive, 'a double tap has only cut her short').toBe(true);
  await enterCockpit();
  expect(errors).toEqual([]);
});

test('a piece that finds no way in stays in the tray, and is told why', async () => {
  await build(atPlane('jiyi'));
  expect(said()).toContain('骨架');
  await usePieces(atPlane('gujia', 'dizuo', 'youxiang'));
  expect(said()).toContain('封上');
  await usePieces(atPlane('boli'));
  expect(said()).toContain('驾驶舱');
  expect(errors).toEqual([]);
});
