/*
 * Builds skeletons with `person` and `figure` and questions them without a screen. The tests about
 * bodies set a pose to one moment through `posed` and ask where bones lie or which slots show
 * something; the others read keys, slots, skins and pictures straight from the data. Since `names`
 * is taken from `motions`, a new motion goes through the whole-body and round tests by itself. The
 * tolerances for people are meant for a height of 300.
 */
import { expect, test } from 'vitest';
import { Pose } from '#engine/skeleton/pose';
import { rigOf } from '#engine/skeleton/rig';
import { toSvg } from '../svg.ts';
import { figure } from './figure.ts';
import { type LookName, looks } from './looks.ts';
import { type MotionName, motions } from './motions.ts';
import { type PersonProps, person } from './person.ts';

const names = Object.keys(motions) as MotionName[];
const everything = Object.fromEntries(names.map(name => [name, name]));

/**
 * A slot counts as shown when the name that the pose holds at the slot's index is among its
 * pictures. `placeOf` takes y before x, so `placeOf('footL', 0, 10)` is the point 10 along the
 * foot's own x axis.
 */
function posed({ data }: ReturnType<typeof person>, animation: string, seconds: number) {
  const pose = new Pose(rigOf(data));
  pose.set(rigOf(data).animation(animation)!, seconds);
  const placeOf = (bone: string, y = 0, x = 0) => pose.transform(rigOf(data).bone(bone)).apply({ x, y });
  const shown = data.slots.filter((slot, index) => slot.pictures[pose.pictures[index]!]).map(slot => slot.name);
  return { placeOf, shown };
}

test.each(['girl', 'boss', 'child'] as LookName[])('%s does everything with a whole body and a whole face', look => {
  const figure = person({ look, height: 300, animations: everything });
  for (const name of names) {
    const { seconds } = figure.data.animations[name]!;
    // Both ends and two moments between: a motion of 2 s is looked at after 0, 0.6, 1.6 and 2 s.
    for (const share of [0, 0.3, 0.8, 1]) {
      const { shown, placeOf } = posed(figure, name, seconds * share);
      const limbs = shown.filter(slot => /^(upperArm|lowerArm|hand|thigh|shin|foot)/.test(slot));
      // Six limb pieces on two sides. The pattern also matches the slots at other depths, such as
      // `handL-`, so a limb drawn at two depths or at none changes the count.
      expect(limbs, `${name} at ${share}`).toHaveLength(12);
      expect(shown, `${name} at ${share}`).toEqual(
        expect.arrayContaining(['torso', 'skull', 'eyes', 'brows', 'mouth', 'hair']),
      );
      // A wide bound, but NaN fails it too.
      expect(Math.abs(placeOf('head').y), name).toBeLessThan(400);
    }
  }
});

test('a round ends as it began', () => {
  const figure = person({ look: 'girl', height: 300, animations: everything });
  // What plays once stays as it ends and need not come back.
  for (const name of names.filter(name => !('once' in motions[name]))) {
    for (const [bone, tracks] of Object.entries(figure.data.animations[name]!.bones!)) {
      // A key holds its time first and then its value. If the last value differed from the first,
      // the bone would jump whenever the round starts again.
      for (const keys of Object.values(tracks)) expect(keys.at(-1)![1], `${name} ${bone}`).toBeCloseTo(keys[0]![1]);
    }
  }
});

test('only what the animations show is drawn, and all of that can be', () => {
  const small = person({ look: 'policeman', height: 300, animations: { daiji: 'stand' } });
  expect(Object.keys(small.pictures)).not.toContain('mouth-shout');
  for (const look of Object.keys(looks) as LookName[]) {
    const { data, pictures } = person({ look, height: 300, animations: { a: ['sit', 'talk', 'angry'], b: 'fall' } });
    const frames = data.slots.flatMap(slot => Object.values(slot.pictures).map(shown => shown.frame));
    // Equal sets check both directions: no slot names a frame without a picture, and no picture is
    // made that no slot can show.
    expect(new Set(frames)).toEqual(new Set(Object.keys(pictures)));
    for (const picture of Object.values(pictures)) expect(toSvg(picture)).not.toMatch(/NaN|undefined/);
  }
});

test.each<[string, PersonProps['animations'][string]]>([
  ['stands', 'stand'],
  ['squats', 'squat'],
  ['sits', 'sit'],
  ['walks', 'walk'],
])('who %s has a foot on the floor', (_, motion) => {
  for (const look of ['child', 'boss'] as const) {
    const { placeOf } = posed(person({ look, height: 300, animations: { motion } }), 'motion', 0);
    const soles = ['footL', 'footR'].map(foot => placeOf(foot).y);
    // Only the lower foot counts, since a walker may have the other one raised. What is measured
    // is the foot's joint, not its sole, so the range begins above 0.
    expect(Math.min(...soles)).toBeGreaterThan(2);
    expect(Math.min(...soles)).toBeLessThan(14);
  }
});

test('both feet of who squats are flat on the floor', () => {
  const { placeOf } = posed(person({ look: 'boy', height: 300, animations: { squat: 'squat' } }), 'squat', 0);
  // A second point along the foot at the same height means that the foot is level.
  for (const foot of ['footL', 'footR']) expect(placeOf(foot, 0, 10).y).toBeCloseTo(placeOf(foot).y, 1);
});

test('whoever looks round has feet nearly all the while', () => {
  const looksRound = {
    steps: [
      [2, { turn: -1 }],
      [2, { turn: 1 }],
    ],
  } as const;
  const figure = person({ look: 'boy', height: 300, animations: { looksRound } });
  const widths = Array.from({ length: 40 }, (_, tenth) => {
    const { placeOf } = posed(figure, 'looksRound', tenth / 10);
    // How long the foot looks from the front: it shrinks towards 0 while the foot swings past the
    // middle.
    return Math.abs(placeOf('footL', 0, 10).x - placeOf('footL').x);
  });
  const widest = Math.max(...widths);
  // Samples lie a tenth of a second apart over the 4 s round, so at most four of the 40 may show
  // feet under half their widest.
  expect(widths.filter(width => width < widest / 2).length).toBeLessThan(5);
});

test('a hand finds the mouth on every body', () => {
  for (const look of ['child', 'girl', 'boy', 'boss'] as const) {
    // The arm names a spot instead of angles, so each build needs its own bend to get there.
    const animations = { quiet: { pose: { right: ['mouth'] as const }, breath: 0 } };
    const { placeOf } = posed(person({ look, height: 300, animations }), 'quiet', 0);
    const [hand, chin] = [placeOf('handR'), placeOf('head')];
    expect(Math.abs(hand.x - chin.x)).toBeLessThan(20);
    expect(Math.abs(hand.y - chin.y)).toBeLessThan(12);
  }
});

test('a skin holds the pictures that another look changes, and no others', () => {
  const barefoot = {
    look: 'girl',
    height: 300,
    animations: { daiji: 'idle' },
    skins: { cold: { hat: 'beanie', shoes: '#ffffff' } },
  } as const;
  const { data, pictures } = person(barefoot);
  // Shoes change both feet, and a hat changes the hair as well as its own slot.
  expect(Object.keys(data.skins.cold!).sort()).toEqual(['footL', 'footR', 'hair', 'hat']);
  expect(data.skins.cold!.footL!.foot!.frame).toBe('foot@cold');
  expect(pictures['hat@cold']).toBeDefined();
  // `settle` gives a slot that no animation shows its own name, so a skin can fill it.
  expect(data.slots.find(slot => slot.name === 'hat')).toMatchObject({ pictures: {}, shows: 'hat' });
});

test('parts of a figure keep their own pace and end their round together', () => {
  const { data } = figure({
    parts: { body: { art: 'teddy-bear', size: 100 }, head: { on: 'body', art: 'panda', size: 60, at: [0, 70] } },
    animations: { daiji: { body: 'breathe', head: 'swing' }, tiao: 'jump' },
  });
  const { seconds, bones } = data.animations.daiji!;
  // One round of `breathe` takes 1.2 + 1.2 = 2.4 s and one of `swing` 1.6 s, yet the head's last
  // key must also fall at 2.4.
  expect(seconds).toBe(2.4);
  expect(bones!.head!.angle!.at(-1)![0]).toBe(2.4);
  expect(data.animations.tiao).toMatchObject({ events: [[0.62, 'land']] });
  // The cast to `object` gets the wrong name past the type check, so that the error at run time
  // can be tested.
  const wrong = { parts: { cat: { art: 'cat' as const } }, animations: { wag: { tail: 'wag' } as object } };
  expect(() => figure(wrong)).toThrow('no part "tail"');
});
