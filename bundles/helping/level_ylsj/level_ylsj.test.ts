import { expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { usePiece, usePieces } from '../../levelCom/script/told/testing.ts';
import prefab from './prefab/level_ylsj.tsx';

type Work = [piece: string, on: string][];
const inPhone = (...pieces: string[]): Work => pieces.map(piece => [piece, 'phone']);

const inner = ['cdmk', 'tingtong', 'zhuban', 'qzsxt', 'dianchi', 'huatong', 'zdzz', 'fcz', 'pm', 'SIM'];

const said = () => textOf('talkNode/aunt/msg');

async function fromBench(thing: string) {
  await canTouch();
  await drag(thing, 'phone');
}

async function boot(pieces = inner) {
  await playLevel(prefab);
  await usePieces(inPhone(...pieces));
  await fromBench('cdx');
  await usePiece('mouse', 'boluo');
  await fromBench('boluo');
}

async function turnOver() {
  await canTouch();
  const { x, y } = get('screen2').worldPosition();
  await drag({ x: x - 60, y }, { x: x + 90, y });
}

test('built after the plan, front and back, the phone is a joy', async () => {
  await boot();
  await usePiece('mo', 'phone');
  await turnOver();
  await usePieces([...Array.from({ length: 4 }, (): [string, string] => ['hzsxt', 'bgNode2']), ['suo', 'bgNode2']]);
  await run(0.5);
  expect(get('bgNode2/suo').opacity).toBe(255);
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});

test.each([
  ['with the other battery it blows up', inner.map(piece => (piece === 'dianchi' ? 'dianchi2' : piece)), '黄孚', 5],
  ['so it does when something is missing', inner.filter(piece => piece !== 'fcz'), '短路', 8],
])('%s, and the plan shows why', async (_, pieces, reason, step) => {
  await boot(pieces);
  await until(() => said().includes(reason), reason);
  await run(0.5);
  const steps = get('blueprint/plan').children;
  expect(steps.filter(({ opacity }) => opacity === 255).map(({ name }) => name)).toEqual([`step_${step}`]);
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('who hands it over without its back has been warned', async () => {
  await boot();
  await usePiece('mo', 'phone');
  await canTouch();
  expect(said()).toContain('背面');
  await tap('btn_tj');
  await until(isLost, 'the loss');
  expect(errors).toEqual([]);
});

test('each refusal says why', async () => {
  await playLevel(prefab);
  await turnOver();
  await run(0.5);
  expect(get('phone').isActive, 'an empty case is not turned over').toBe(true);
  await usePieces(inPhone('huatong'));
  expect(said()).toContain('充电模块');
  await usePieces(inPhone('dianchi2', 'dianchi'));
  expect(said()).toContain('塞不进去');
  await fromBench('boluo');
  expect(said()).toContain('嘴');
  expect(errors).toEqual([]);
});
