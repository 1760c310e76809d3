/*
 * Builds real skeleton data for a kind and a motion, then checks numbers in it instead of
 * drawings. The helper poses the rig at one second and reads the near paws, so the foot test
 * covers tracks and rig together; the other test reads the face keys directly.
 */
import { expect, test } from 'vitest';
import { Pose } from '#engine/skeleton/pose';
import { rigOf } from '#engine/skeleton/rig';
import { type AnimalMotionList, type AnimalName, animal, animals } from './index.ts';

/** Heights of the near paws, in hundredths of the animal's own. */
function pawsOf(kind: AnimalName, does: AnimalMotionList, seconds: number): number[] {
  const { data } = animal({ kind, height: 100, animations: { it: does } });
  const rig = rigOf(data);
  const pose = new Pose(rig);
  pose.set(rig.animation('it')!, seconds);
  return ['nearFore', 'nearHind'].map(leg => pose.transform(rig.bone(`paw-${leg}`)).ty);
}

test.each(Object.keys(animals) as AnimalName[])('a %s keeps its feet on the floor, and lifts them to jump', kind => {
  const [standing] = pawsOf(kind, 'stand', 0);
  for (const paw of [...pawsOf(kind, 'sit', 2), ...pawsOf(kind, 'sniff', 0.8)]) {
    expect(Math.abs(paw - standing!)).toBeLessThan(1);
  }
  for (const paw of pawsOf(kind, 'fright', 0.3)) expect(paw).toBeGreaterThan(standing! + 5);
});

test('a feeling that is joined to a motion stays on the face through all its steps', () => {
  const { data } = animal({ kind: 'dog', height: 100, animations: { it: ['sit', { pose: { face: 'sad' } }] } });
  // With two members in the list, `joined` copies the face into every step; a second key here
  // would mean that some step had lost it.
  expect(data.animations.it!.slots!.mouth).toEqual([[0, 'mouth-sad']]);
});
