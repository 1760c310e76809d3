import { beforeEach, expect, test } from 'vitest';
import { Skeleton } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_brain_ycdl.tsx';

let time: number;

beforeEach(async () => {
  ({
    row: { time },
  } = await playLevel(prefab));
});

/** As soon as nothing keeps the finger off. */
async function next(step: Promise<void>): Promise<void> {
  await step;
  await run(0.1);
  await canTouch();
}
const give = (thing: string, person: string) => next(drag(thing, person));
const found = () => get('findGridNode').children.filter(slot => slot.child('full')!.active).length;
const lies = (thing: string) => get(thing).isActive;

/** Round the clock's middle, by its minutes, from where the hand points. */
async function turnClock(minutes: number): Promise<void> {
  const middle = get('clock').worldPosition();
  const at = (minute: number) => {
    const angle = ((15 - minute) * Math.PI) / 30;
    return { x: middle.x + 56 * Math.cos(angle), y: middle.y + 56 * Math.sin(angle) };
  };
  await next(drag(at(19), at(19 + minutes), 0.2));
}

test('five big shots, and the boss gets the broom: played by touches alone', async () => {
  await next(drag('trashCan1', 'shiwu'));
  await give('carKey', 'ayiRect');
  await give('phone', 'boyRect1');
  await give('contract', 'boyRect1');
  await give('emgDoc', 'bossRect');
  await give('watermelon', 'grilRect');
  await turnClock(6);
  await next(drag('boyRect2', 'shiwu'));
  await give('stopwatch', 'bossRect');
  await run(1);
  expect(found()).toBe(4);
  for (let hop = 1; hop < 4; hop++) await next(tap('cangyin'));
  await tap('cangyin');
  await until(() => get('sk_boss').getComponent(Skeleton)!.current === 'saodi');
  expect(isWon()).toBe(false);
  await until(isWon);
  expect(errors).toEqual([]);
});

test('what comes too early or to the wrong person is answered, costs nothing, and lies there again', async () => {
  const lost = await secondsLost(async () => {
    for (const [thing, person] of [
      ['watermelon', 'grilRect'],
      ['contract', 'boyRect1'],
      ['contract', 'bossRect'],
      ['phone', 'bossRect'],
      ['carKey', 'bossRect'],
      ['stopwatch', 'bossRect'],
      ['flySwatter', 'bossRect'],
      ['flySwatter', 'shixishengRect'],
    ] as const) {
      await give(thing, person);
      expect(lies(thing), thing).toBe(true);
    }
    await next(drag('boyRect2', 'shiwu'));
  });
  // A miss costs five; the drags themselves take time too.
  expect(lost).toBeLessThan(5);
  expect(found()).toBe(0);
});

test('the hand of the clock can stop too early, and is turned on', async () => {
  await turnClock(2);
  await tap('boyRect2');
  const early = get('hourHand').angle;
  await turnClock(4);
  const five = get('hourHand').angle;
  await turnClock(4);
  expect(early).toBeGreaterThan(five);
  expect(get('hourHand').angle).toBe(five);
});

test('where the fly sat there is only the intern afterwards, and the time runs out', async () => {
  for (const _ of get('cangyinClickRoot').children) await next(tap('cangyin'));
  await run(2);
  expect(found()).toBe(1);
  await tap('shixishengRect');
  await canTouch();
  await run(time);
  expect(isShown('levelTime')).toBe(true);
});
