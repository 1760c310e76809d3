import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { inFlat, onLady, onNightGuest, onStudent } from './lines.ts';
import prefab from './prefab/level_fault_dxslg.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function openDoor() {
  await until(() => get('door').isActive);
  await canTouch();
  await run(0.6);
  await tap('frontDoor');
  await canTouch();
}

async function answer(button: string) {
  await until(() => get('selectRoot').active);
  await choose(`selectRoot/${button}`);
}

const visits = [
  async () => {
    await canTouch();
    await tap('flat/clickParentRoot/3');
    expect(textOf('foundCount'), 'the frisbee is dusty').toBe('已找到 0/5');
    await drag('mabu', 'flying');
    await findClues('flat', inFlat);
    await openDoor();
    await drag('studyRect', 'thing_8');
    await findClues('door', onStudent, async id => {
      if (id === 7) await tap('hotpotView');
    });
  },
  async () => {
    await openDoor();
    await findClues('door', onNightGuest);
  },
  async () => {
    await openDoor();
    await tap('door/clickParentRoot/17');
    expect(textOf('foundCount'), 'she still has her coat on').toBe('已找到 0/5');
    await tap('airConditioner');
    await findClues('door', onLady);
  },
];

test.each([
  { yes: 0, end: 'tired' },
  { yes: 1, end: 'happy' },
  { yes: 2, end: 'gone' },
  { yes: 3, end: 'together' },
])('whoever gets the dog at visit $yes: $end', async ({ yes, end }) => {
  for (const [index, visit] of visits.entries()) {
    if (index > yes) break;
    await visit();
    await answer(index === yes ? 'yes' : 'no');
  }
  await until(() => get(end).isActive);
  await until(end === 'together' ? isWon : isLost);
});
