import { beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel } from '#game/testing';
import { levelScreen } from '#kit';
import prefab from './prefab/level_brain_cjnxl.tsx';

let time: number;

beforeEach(async () => {
  ({
    row: { time },
  } = await playLevel(prefab));
});

async function next(step: Promise<void>): Promise<void> {
  await step;
  await run(0.1);
  await canTouch();
}
const looks = () => get('lookName').getComponent(Label)!.text;
const put = (thing: string) => next(drag(thing, 'downRoleRect'));
const paired = () =>
  get('layOut')
    .children.filter(head => head.child('full')!.active)
    .map(head => head.name);
const atTheDoor = () => get('doorRoleRoot').children.find(guest => guest.active)!.name;

/** Another person, until it is that one. */
async function become(name: string): Promise<void> {
  for (let taps = 0; looks() !== name; taps++) {
    expect(taps, name).toBeLessThan(4);
    await next(tap(taps % 2 ? 'plate' : 'downRoleRect'));
  }
}

test('six guests find whom they wait for: played by touches alone', async () => {
  await become('长发姑娘');
  await put('hua');
  await next(tap('startMoveBtn'));
  await become('小伙子');
  await put('gun');
  expect(get('gun').isActive).toBe(false);
  await next(tap('startMoveBtn'));
  expect(get('gun').isActive).toBe(true);
  await become('小伙子');
  await put('strap');
  await next(tap('startMoveBtn'));
  await become('丞相');
  await next(tap('startMoveBtn'));
  await become('短发大姐');
  await next(tap('startMoveBtn'));
  expect(paired()).toHaveLength(5);
  await next(tap('sign'));
  expect(atTheDoor()).toBe('sk_caiwenji');
  await become('丞相');
  expect(levelScreen().isWinKept).toBe(false);
  await tap('startMoveBtn');
  expect(levelScreen().isWinKept).toBe(true);
  await until(isWon);
  expect(errors).toEqual([]);
});

test('the wrong one walks past; a tap shortens that once the answer was heard', async () => {
  await become('短发大姐');
  await tap('startMoveBtn');
  await tap('startMoveBtn');
  await run(1);
  expect(looks()).toBe('短发大姐');
  await run(2);
  await next(tap('startMoveBtn'));
  expect(looks()).toBe('小伙子');
  expect(paired()).toEqual([]);
  expect(atTheDoor()).toBe('sk_libai');
});

test('whoever is almost the right one is told so, and so is who brings the wrong thing', async () => {
  const heard = (who: string) => get(`talkNode/${who}/msg`).getComponent(Label)!.text;
  await put('gun');
  expect(heard('luren')).toContain('小伙子');
  await put('Headscarf');
  await put('hua');
  expect([looks(), heard('luren')]).toEqual(['新娘子', expect.stringContaining('别再加')]);
  await tap('startMoveBtn');
  await run(2);
  expect(heard('libai')).toContain('新娘子');
});

test('silk can be put on twice, and what does not suit changes nothing', async () => {
  await become('小伙子');
  await put('Headscarf');
  expect(looks()).toBe('小伙子');
  await put('strap');
  await put('gun');
  expect(looks()).toBe('取经师父');
  await put('strap');
  expect(looks()).toBe('披风将军');
});

test('knocking brings those who still wait, in turn, and the time runs out', async () => {
  await next(tap('startMoveBtn'));
  expect(paired()).toEqual(['libai']);
  const seen = [atTheDoor()];
  for (let knocks = 0; knocks < 5; knocks++) {
    await next(tap('doorRoleRect'));
    seen.push(atTheDoor());
  }
  expect(seen).toEqual(
    ['diaochan', 'dasheng', 'xiaoqiao', 'gaoqiqiang', 'caiwenji', 'diaochan'].map(name => `sk_${name}`),
  );
  await run(time);
  expect(isShown('levelTime')).toBe(true);
});
