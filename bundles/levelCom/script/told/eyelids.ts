/** Somebody falls asleep, or wakes: what is seen of the stage closes and opens like an eye. The prefab has `<Eyelids>`. */
import type { Beat, levelBase } from '#game';
import { nodeOf } from '../drops.ts';

const CLOSE_SECONDS = 1.2;
const OPEN_SECONDS = 0.9;
/** From the middle to where a lid is not seen. */
const AWAY = 1000;

export async function closeEyes(level: levelBase, beat: Beat): Promise<void> {
  const lids = nodeOf(level.node, 'eyelids');
  lids.active = true;
  for (const [name, side] of sides) lids.child(name)!.y = side * AWAY;
  await moveLids(level, beat, CLOSE_SECONDS, 0);
}

export async function openEyes(level: levelBase, beat: Beat): Promise<void> {
  const lids = nodeOf(level.node, 'eyelids');
  lids.active = true;
  for (const [name] of sides) lids.child(name)!.y = 0;
  // Once half open, and shut again, as eyes do that are still tired.
  await moveLids(level, beat, OPEN_SECONDS / 2, AWAY / 4);
  await moveLids(level, beat, OPEN_SECONDS / 3, AWAY / 12);
  await moveLids(level, beat, OPEN_SECONDS, AWAY);
  lids.active = false;
}

const sides = [
  ['upper', 1],
  ['lower', -1],
] as const;

async function moveLids(level: levelBase, beat: Beat, seconds: number, away: number): Promise<void> {
  const lids = nodeOf(level.node, 'eyelids');
  const moves = sides.map(([name, side]) =>
    beat.move(lids.child(name)!, seconds, { y: side * away }, { easing: 'sineInOut' }),
  );
  await Promise.all(moves);
}
