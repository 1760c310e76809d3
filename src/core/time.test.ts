import { beforeEach, expect, test } from 'vitest';
import { clock, loop } from '#engine';
import { G_Event } from './event.ts';
import { Event_key } from './port.ts';
import { G_Time } from './time.ts';

const beforeMidnight = new Date(2027, 0, 1, 23, 59).getTime();
let heard: [event: string, time: number][];

beforeEach(() => {
  G_Event.offAll();
  clock.freeze(beforeMidnight);
  G_Time.init();
  heard = [];
  for (const event of ['time_updata', 'time_zero', 'time_beat'] as const) {
    G_Event.on(Event_key[event], (time: number) => heard.push([event, time - beforeMidnight]));
  }
});

function pass(seconds: number): void {
  for (let frame = 0; frame < seconds * 59; frame++) {
    clock.advance(1000 / 59);
    loop.step();
  }
}

test('five ticks a second, whose sum stays exact', () => {
  pass(2);
  expect(heard).toHaveLength(10);
  expect(heard.at(-1)).toEqual(['time_updata', 2000]);
  expect(G_Time.getTime(false)).toBe(2);
});

test('midnight comes once, a beat every minute', () => {
  expect(G_Time.getDayOver()).toBe(beforeMidnight + 60_000);
  pass(121);
  expect(heard.filter(([event]) => event !== 'time_updata')).toEqual([
    ['time_zero', 60_000],
    ['time_beat', 60_000],
    ['time_beat', 120_000],
  ]);
});

test('a paused game has no time, and finds the new day when it goes on', () => {
  loop.pause();
  pass(100);
  loop.resume();
  expect([G_Time.getTime(), heard]).toEqual([beforeMidnight, []]);
  pass(1);
  expect(heard.filter(([event]) => event === 'time_zero')).toEqual([['time_zero', 200]]);
});
