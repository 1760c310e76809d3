/*
 * Plays the ring page with simulated fingers and checks which rings are left under ringRoot. Most
 * tests drag along a ring's line and wait, so that turning, flights and the rings that follow run
 * as in play. The table of angles skips the finger: it sets an angle, marks rings as gone and
 * calls checkIsRemove itself. Each test starts on a fresh page and must end without errors.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { degreesToRadians, touches } from '#engine';
import { errors, find, get, run } from '#engine/play';
import page from '../prefab/circularRing_game.tsx';
import { playPage } from '../testing.ts';
import { CircularRingGame } from './circular-ring-game.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

const ring = (id: number) => get(`ringRoot/${id}`);
const left = () =>
  get('ringRoot')
    .children.map(({ name }) => Number(name))
    .sort((one, other) => one - other);
const game = () => get('circularRing_game').getComponent(CircularRingGame)!;

/** A finger on the ring's line, so many degrees round from its right. */
function placeOn(id: number, degrees: number) {
  const { x, y } = ring(id).worldPosition();
  const [turn, radius] = [degreesToRadians(degrees), ring(id).width / 2];
  return { x: x + radius * Math.cos(turn), y: y + radius * Math.sin(turn) };
}

/** Round from below, where no other ring's line runs near, to the angle that is asked for. */
async function turn(id: number, angle: number, from = 270): Promise<void> {
  // Signed, and not cut to the shorter way: ring 0 from 250 to 116 goes -134 degrees, in steps of
  // -6.7.
  const way = angle - ring(id).angle;
  const start = placeOn(id, from);
  touches.down(1, start.x, start.y);
  for (let step = 1; step <= 20; step++) {
    const { x, y } = placeOn(id, from + (way * step) / 20);
    touches.move(1, x, y);
  }
  // Longer than ROLL, so that letGo keeps the angle that was reached.
  await run(0.3);
  const { x, y } = placeOn(id, from + way);
  touches.up(1, x, y);
  await run(0.8);
}

test('gaps under paws: rings fly off, cats follow, and in the end all eleven are gone', async () => {
  await turn(0, 116);
  await turn(1, 112);
  await turn(2, 300, 90);
  await turn(4, 287, 90);
  expect(left()).toEqual([3, 5, 6, 7, 8, 9, 10]);
  // Nothing goes yet: 53 frees ring 3 only once 10 is gone. With 5 at 352 it then lets 7 go.
  await turn(3, 53);
  await turn(5, 352, 90);
  expect(left()).toEqual([3, 5, 6, 8, 9, 10]);
  // Ring 7 is gone, so 170 frees 3 itself; 10 then needs only 5 at 237.
  await turn(3, 170);
  await turn(5, 237, 90);
  expect(left()).toEqual([5, 6, 8, 9]);
  // With 6 at 353 and 5 at 47 basket 8 goes, and after that 239 frees 6.
  await turn(6, 353, 90);
  await turn(5, 47, 90);
  await turn(6, 239, 90);
  expect([left(), get('win').active]).toEqual([[5, 9], false]);
  // This is within 3 degrees of 178, so it frees 5 as well as basket 9.
  await turn(5, 177, 90);
  expect([left(), get('win').active]).toEqual([[], true]);
});

test('a cat that holds a ring does not turn, and sits as it sat', async () => {
  await turn(8, 90, 0);
  expect(ring(8).angle).toBe(0);
});

// A plain angle must be less than 3 off, one that depends on other rings may be exactly 3 off: 119
// - 116 fails, 242 - 239 passes. -244 counts as 116.
test.each([
  [0, 118.9, [], true],
  [0, 119, [], false],
  [0, -244, [], true],
  [6, 242, [8], true],
  [6, 242.1, [8], false],
  [6, 239, [], false],
  [3, 5, [10, 7], true],
])('ring %i at %f° without %j comes free: %s', async (id, angle, gone, isFree) => {
  // Both are needed: the node, so that checkIsRemove does not come upon it, and the id, so that it
  // counts as gone.
  for (const other of gone) {
    ring(other).destroy();
    game().removeRing(other);
  }
  ring(id).angle = angle;
  game().checkIsRemove();
  await run(0.3);
  expect(!find(`ringRoot/${id}`)).toBe(isFree);
});

test('a thumb that rolls as it lifts does not turn the gap away from the paw', async () => {
  const start = placeOn(0, 270);
  touches.down(1, start.x, start.y);
  const way = 116 - ring(0).angle;
  for (const degrees of [way / 2, way]) {
    const { x, y } = placeOn(0, 270 + degrees);
    touches.move(1, x, y);
  }
  await run(0.5);
  // Six degrees too far, at 122, and lifted at once, so letGo takes it back to 116.
  const rolled = placeOn(0, 270 + way + 6);
  touches.move(1, rolled.x, rolled.y);
  touches.up(1, rolled.x, rolled.y);
  await run(0.3);
  expect(left()).not.toContain(0);
});

test('a gap just beside the paw is set right by a small turn', async () => {
  ring(0).angle = 122;
  const start = placeOn(0, 270);
  touches.down(1, start.x, start.y);
  const { x, y } = placeOn(0, 264);
  touches.follow(1, x, y);
  await run(0.5);
  touches.up(1, x, y);
  await run(0.3);
  expect(left()).not.toContain(0);
});
