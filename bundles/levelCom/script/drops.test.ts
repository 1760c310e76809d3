import { expect, test } from 'vitest';
import { director, Node } from '#engine';
import type { Beat } from '#kit';
import { type Actor, type Drop, dropped, hasServed } from './drops.ts';
import { PolygonCollider } from './polygon-collider.ts';

const square = (name: string, x: number): Node => {
  const node = new Node(name);
  node.setSize(100, 100);
  node.setPosition(x, 0);
  return node;
};

/** Of a level in which nothing is found. */
const actorOf = (level: Node): Actor => ({
  placeOf: name => level.find(name),
  node: level,
  isFound: () => false,
  foresee: () => {},
  find: () => {},
  speak: () => {},
  hush: () => false,
  beat: script => script({} as Beat),
});

test('the first row that fits decides; one that acts once leaves its place to the next', async () => {
  const done: string[] = [];
  const level = new Node('level');
  const [prop, near, far] = [square('prop', 0), square('near', 60), square('far', 400)];
  for (const node of [prop, near, far]) level.addChild(node);
  const tray = new Node('tray');
  const slot = new Node('prop');
  level.addChild(tray);
  tray.addChild(slot);
  const drops: Drop[] = [
    { prop: 'other', on: 'near', does: () => done.push('other') },
    { prop: 'prop', on: 'far', does: () => done.push('far') },
    { prop: 'prop', on: ['far', 'near'], when: () => false, does: () => done.push('not yet') },
    { prop: 'prop', on: ['far', 'near'], once: true, does: target => done.push(`once ${target.name}`) },
    { prop: 'prop', on: 'near', finds: 3 },
    { prop: 'prop', on: 'near', usesUp: true, does: () => done.push('then') },
  ];
  const actor: Actor = {
    ...actorOf(level),
    isFound: clue => done.includes(`found ${clue}`),
    find: clue => done.push(`found ${clue}`),
  };
  for (let drop = 0; drop < 3; drop++) {
    expect(dropped(drops, prop, actor)).toBe(true);
    await Promise.resolve();
    await Promise.resolve();
  }
  expect(done).toEqual(['once near', 'found 3', 'then']);
  expect(slot.active).toBe(false);

  // With an outline it is no longer enough that the boxes meet.
  near.addComponent(PolygonCollider).points = [
    [-50, -50],
    [50, -50],
    [50, 50],
    [-50, 50],
  ];
  expect(dropped(drops, prop, actor)).toBe(false);
});

test.each([
  [-10, 'man'],
  [45, 'man'],
  [55, 'woman'],
  [55, 'man', 'where she has no use for it'],
  [140, 'woman'],
  [-70, 'boy'],
  [150, 'hand'],
])(
  'of people close together who lies under the middle of the prop or next to it is meant, and of somebody the part: at %i, the %s %s',
  (x, meant, isAside = '') => {
    director.runScene('test', new Node());
    const level = director.scene.addChild(new Node('level'));
    const [prop, man, woman, hand] = [square('prop', x), square('man', 0), square('woman', 95), square('hand', 130)];
    hand.setSize(20, 20);
    for (const node of [prop, man, woman, hand, square('boy', -130)]) level.addChild(node);
    const hit: string[] = [];
    const does = (place: Node) => hit.push(place.name);
    dropped(
      // The hand answers only where nobody is beside it.
      [
        { prop: 'prop', on: 'hand', when: () => x === 150, does },
        { prop: 'prop', on: 'woman', when: () => !isAside, does },
        { prop: 'prop', on: 'man', does },
        { prop: 'prop', on: 'boy', does },
      ],
      prop,
      { ...actorOf(level), beat: script => script({} as Beat) },
    );
    expect(hit).toEqual([meant]);
  },
);

test('a prop has served where its work is done, and everywhere once it has no other', () => {
  const level = new Node('level');
  const [prop, tub, pipe, door] = [square('prop', 0), square('tub', 0), square('pipe', 400), square('door', 800)];
  for (const node of [prop, tub, pipe, door]) level.addChild(node);
  let leaks = true;
  const drops: Drop[] = [
    { prop: 'prop', on: 'tub', once: true, does: () => {} },
    { prop: 'prop', on: 'pipe', when: () => leaks, does: () => (leaks = false) },
  ];
  const served = () =>
    [tub, pipe, door].map(place => {
      prop.position = place.position;
      return hasServed(drops, prop, actorOf(level));
    });
  const useOn = (place: Node) => {
    prop.position = place.position;
    dropped(drops, prop, actorOf(level));
  };
  expect(served()).toEqual([false, false, false]);
  useOn(tub);
  expect(served()).toEqual([true, false, false]);
  useOn(pipe);
  expect(served()).toEqual([true, true, true]);
  leaks = true;
  expect(served()).toEqual([true, false, false]);
});
