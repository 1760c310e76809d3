import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { Label, touches } from '#engine';
import { errors, find, get, run, tap, until } from '#engine/play';
import { isShown, startGame } from '#game/testing';
import { levelController } from '#kit';
import host from '../../Game/screens/bare-stage/levelGameEmpty.tsx';
import result from '../../Game/screens/bare-stage/levelWin_dog.tsx';
import { belt, goal, milestone, rising, spikes, statue, tooth } from './course.ts';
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
  dog().x = start;
  await jump(2);
  expect(Math.abs(dog().x - start - 720)).toBeLessThan(30);
});

test('a long jump is seen to its end, and then the dog is back in its place', async () => {
  const across = () => get('landing').worldPosition().x;
  const middle = dog().worldPosition().x;
  touches.down(1, 375, 500);
  await run(0.9);
  expect(get('landing').opacity).toBe(255);
  expect(across() - dog().worldPosition().x).toBeGreaterThan(550);
  touches.up(1, 375, 500);
  await until(() => state() === DogState.Ide, 'the landing');
  expect(dog().worldPosition().x).toBeCloseTo(middle, 0);
});

test('a finger that comes down before the dog does is not too early', async () => {
  touches.down(1, 375, 500);
  await run(0.3);
  touches.up(1, 375, 500);
  await run(0.05);
  touches.down(1, 375, 500);
  expect(state()).toBe(DogState.Jump);
  await until(() => state() === DogState.Power, 'the crouch', 1);
  dog().getComponent(Dog)!.changState(DogState.Zha);
  await until(() => state() === DogState.Ide, 'the landing');
  await run(0.1);
  expect(state()).toBe(DogState.Ide);
  touches.up(1, 375, 500);
});

test('what stings throws the dog back, and a video brings it to its best place', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  const [place] = spikes[3]!;
  dog().x = place - 200;
  await jump(0.05);
  const best = dog().x;
  await jump(0.5);
  await until(() => state() === DogState.Ide && dog().y === 0, 'a rest');
  expect(dog().x).toBeLessThan(best);

  dog().x = best - 400;
  await run(0.1);
  await tap('btn_jump');
  await run(2);
  expect([dog().x, state(), get('btn_jump').active]).toEqual([best, DogState.Ide, false]);
});

test('nobody watches a video to be thrown back at once by what rises there', async () => {
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  for (const moment of [0, 1, 2, 3, 4]) {
    dog().x = rising[1]!;
    await jump(0.01);
    dog().x = rising[1]! - 500;
    await run(0.1 + moment);
    await tap('btn_jump');
    await until(() => state() === DogState.FroceJump, 'the way back');
    await run(2);
    expect([moment, state()]).toEqual([moment, DogState.Ide]);
  }
});

test('half-way there is something to chew, and at the bone the time is told', async () => {
  dog().x = milestone;
  await run(6);
  expect(get('node_new_reword').active).toBe(true);
  await tap('btn_close_new_reword');
  expect(get('node_new_reword').active).toBe(false);
  dog().x = goal + 10;
  await jump(0.1);
  await run(0.1);
  expect([isShown('levelWin_dog'), G_Playinfo.getData(property.pass_time_1008)]).toEqual([false, 6]);
  await run(1.1);
  // A thumb that still jumps.
  await tap('levelWin_dog/btn_back');
  await run(1);
  expect(isShown('levelWin_dog')).toBe(true);
  // Its run is over: there is no way back into it.
  expect(find('levelWin_dog/btn_close')).toBeNull();
  expect(get('lab_passTime').getComponent(Label)!.text).toBe('通关时间：00分06秒');
  await tap('btn_back');
  await run(1);
  expect([isShown('levelWin_dog'), isShown('levelGameEmpty')]).toEqual([false, false]);
});

test('points rise out of a plate where they can be seen, and throw back who stands there', async () => {
  const plate = rising[0]!;
  const ci = get('node_ci_Root').children[0]!.child('ci')!;
  await until(() => ci.height === 300, 'the points', 6);
  await run(0.05);
  expect(ci.child('points')!.y).toBe(300);
  await until(() => ci.height === 0, 'the rest', 2);
  dog().x = plate;
  await until(() => state() === DogState.BackJum, 'the sting', 6);
  expect(get('node_zhayan').active).toBe(true);
});

test('the statue speaks as soon as somebody comes by, and later to whoever is thrown back past it', async () => {
  const words = get('lab_dx_msg').getComponent(Label)!;
  const there = get('node_diaoxiang');
  dog().x = statue;
  await run(4);
  expect(words.text).toBe('前方一百米就会有骨头了汪~');
  expect(get('bubble').worldBox().x).toBeGreaterThanOrEqual(0);
  dog().x = statue + 400;
  await run(0.1);
  dog().getComponent(Dog)!.changState(DogState.Zha);
  await until(() => there.worldBox().intersects(dog().worldBox()), 'the way back');
  await run(0.4);
  expect(words.text).toMatch(/^如果/);
});

/** Half of the dog. */
const HALF = 48;

test('there is room to land all the way, and it is seen before the jump', () => {
  /** From the dog to the right edge of the narrowest screen, and a full jump. */
  const [SIGHT, JUMP] = [567, 720];
  const ROOM = 110;
  const stings = [
    ...spikes.map(([x, teeth]) => ({ x, half: (teeth * tooth) / 2 })),
    ...rising.map(x => ({ x, half: HALF })),
  ]
    .sort((one, other) => one.x - other.x)
    .map(({ x, half }) => ({ from: x - half - HALF, to: x + half + HALF }));
  expect(stings[0]!.from).toBeGreaterThan(-192 + JUMP);
  for (const [index, { from, to }] of stings.entries()) {
    expect((stings[index + 1]?.from ?? belt.place - belt.width / 2 - HALF) - to).toBeGreaterThanOrEqual(ROOM);
    expect(to - from + ROOM).toBeLessThan(SIGHT);
  }
});

test('a fall on the spikes costs a jump or two', async () => {
  // Whether one rises on the way back is a matter of the moment.
  get('node_ci_Root').active = false;
  const lost: number[] = [];
  for (const [place, teeth] of spikes) {
    const end = place + (teeth * tooth) / 2 + HALF;
    for (const short of [10, 40]) {
      dog().x = end - short;
      await until(() => state() !== DogState.Ide, 'the sting');
      await until(() => state() === DogState.Ide, 'the rest');
      lost.push(end - dog().x);
    }
  }
  expect(lost.reduce((sum, way) => sum + way) / lost.length).toBeLessThan(1200);
  expect(Math.max(...lost)).toBeLessThan(2600);
});

test('the belt carries back to a place where one can stand', async () => {
  dog().x = belt.place;
  await run(4);
  expect(state()).toBe(DogState.Ide);
  const rest = dog().x;
  await run(1);
  expect([state(), dog().x]).toEqual([DogState.Ide, rest]);
});
