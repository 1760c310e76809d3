import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { touches } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { levelController } from '#game';
import { isShown, startGame } from '#game/testing';
import host from '../Game/Prefabs_panel/levelGameEmpty.tsx';
import result from '../Game/Prefabs_panel/levelWin_dog.tsx';
import { goal, milestone, PIECE, pieces } from './course.ts';
import { fight_day_dog as Dog, DogState } from './prefab/dog.ts';
import prefab from './prefab/level_fight_day_dog.tsx';

beforeEach(async () => {
  await startGame({ level_fight_day_dog: { prefab } }, { levelGameEmpty: host, levelWin_dog: result });
  GameData.curLevelType = 10;
  await levelController().showLevel({ id: 0 }, 0);
  await run(0.6);
});
afterEach(() => expect(errors).toEqual([]));

const dog = () => get('node_dog');
const state = () => dog().getComponent(Dog)!.state;

async function jump(seconds: number): Promise<void> {
  touches.down(1, 375, 500);
  await run(seconds);
  touches.up(1, 375, 500);
  await until(() => state() === DogState.Ide, 'the landing');
}

test('the longer the hold the further the jump, up to a second; the marker shows where it ends', async () => {
  const start = dog().x;
  touches.down(1, 375, 500);
  await run(0.5);
  const shown = get('landing').x;
  touches.up(1, 375, 500);
  await until(() => state() === DogState.Ide);
  expect(Math.abs(dog().x - shown)).toBeLessThan(30);
  expect(dog().x - start).toBeGreaterThan(140);
  touches.down(1, 375, 500);
  await run(2);
  expect(Math.round(get('landing').x - dog().x)).toBe(720);
});

test('what stings throws the dog back, and a video brings it to its best place', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  dog().x = 1600;
  await jump(0.05);
  const best = dog().x;
  await jump(0.7);
  await until(() => state() === DogState.Ide && dog().y === 0, 'a rest');
  expect(dog().x).toBeLessThan(best);

  dog().x = 1000;
  await run(0.1);
  await tap('btn_jump');
  await run(2);
  expect([dog().x, state(), get('btn_jump').active]).toEqual([best, DogState.Ide, false]);
});

test('half-way there is something to chew, and at the bone the time is told', async () => {
  dog().x = milestone;
  await run(2);
  expect(get('node_new_reword').active).toBe(true);
  await tap('btn_close_new_reword');
  expect(get('node_new_reword').active).toBe(false);
  dog().x = goal + 10;
  await jump(0.1);
  await run(1.5);
  expect(isShown('levelWin_dog')).toBe(true);
  expect(G_Playinfo.getData(property.pass_time_1008)).toBeGreaterThan(0);
  await tap('btn_back');
  await run(1);
  expect([isShown('levelWin_dog'), isShown('levelGameEmpty')]).toEqual([false, false]);
});

test('there is room to land all the way', () => {
  const HALF = { dog: 59, spikes: 85 };
  const LONGEST = 720;
  const spikes = pieces.flatMap((piece, index) => (piece.spikes ?? []).map(x => index * PIECE - 400 + x));
  const isFree = (x: number) => spikes.every(spike => Math.abs(spike - x) > HALF.dog + HALF.spikes);
  const ROOM = 40;
  let x = -192;
  while (x < goal) {
    const from = x;
    for (let next = from + LONGEST; next > from && x === from; next -= 10) {
      if (isFree(next) && isFree(next - ROOM)) x = next - ROOM / 2;
    }
    expect(x).toBeGreaterThan(from);
  }
});
