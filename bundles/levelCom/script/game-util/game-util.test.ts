import { beforeEach, expect, test } from 'vitest';
import { Animation, director, Node, Skeleton, SkeletonData, seedRandom } from '#engine';
import { run, takeControl } from '#engine/play';
import { GameUtil } from '#kit';
import { PolygonCollider } from '../polygon-collider.ts';

const still = { seconds: 2 };
const person = new SkeletonData([{ name: 'body' }], [], { wave: still, sit: still });

beforeEach(() => {
  takeControl();
  director.runScene('test', new Node());
});

const add = (name: string, parent: Node = director.scene) => parent.addChild(new Node(name));

test('an animation takes the time given, and the next one starts at normal speed', async () => {
  const figure = add('figure').addComponent(Skeleton, skeleton => {
    skeleton.data = person;
  });
  const heard: unknown[] = [];
  GameUtil.skPlayAnim(figure, 'wave', 0.5, rounds => {
    heard.push(rounds, figure.timeScale);
    GameUtil.skPlayAnimLoop(figure, 'sit', 2, count => heard.push(`looped ${count}`));
  });
  expect(figure.timeScale).toBe(4);
  await run(0.52);
  expect(heard).toEqual([1, 1]);
  await run(6.1);
  expect(heard).toEqual([1, 1, 'looped 2', 'looped 2']);
});

test('a clip tells only those who wait for it now', async () => {
  const animation = add('lamp').addComponent(Animation, lamp => {
    lamp.clips = { fall: { seconds: 0.5, tracks: {} }, swing: { seconds: 0.5, loop: true, tracks: {} } };
  });
  const heard: string[] = [];
  GameUtil.playAnim(animation, 'fall', () => heard.push('first'));
  await GameUtil.playAnim1(animation, 'fall', () => heard.push('second'));
  expect(heard).toEqual([]);
  await run(1);
  GameUtil.playAnimLoop(animation, 'swing', 2, () => heard.push('swung'));
  await run(3);
  expect(heard).toEqual(['second', 'swung']);
});

test('waiting asks at once, and then in every frame', async () => {
  let frames = 0;
  const waited: string[] = [];
  void GameUtil.waitUntil(() => true).then(() => waited.push('at once'));
  void GameUtil.waitUntil(() => ++frames === 3).then(() => waited.push('third look'));
  await Promise.resolve();
  expect(waited).toEqual(['at once']);
  await run(1);
  expect([waited, frames]).toEqual([['at once', 'third look'], 3]);
});

test('a node moved to another parent stays where it is on the screen', () => {
  const table = add('table');
  table.setPosition(100, 50);
  table.scale = 2;
  const cup = add('cup', table);
  cup.setPosition(10, 5);
  GameUtil.changParent(cup, director.scene);
  expect(cup.position).toEqual({ x: 120, y: 60 });
  cup.setPosition(0, 0);
  GameUtil.nodeToNodePos(cup, table);
  expect(cup.position).toEqual({ x: 100, y: 50 });
});

test('a picture of a node has its size in whole units and can be taken anew', () => {
  const cup = add('cup');
  cup.setSize(100.7, 50.2);
  const photo = GameUtil.getRenderTexture(cup)!;
  expect([photo.width, photo.height]).toEqual([100, 50]);
  expect(GameUtil.getRenderTextureByParent(cup, director.scene, photo)).toBe(photo);
  cup.destroy();
  expect(GameUtil.getRenderTexture(cup, photo)).toBeNull();
});

test('an outline holds what lies within it, dents left out', () => {
  const boot = add('boot');
  boot.setPosition(300, 300);
  boot.addComponent(PolygonCollider, ({ points }) =>
    points.push([0, 0], [100, 0], [100, 40], [40, 40], [40, 100], [0, 100]),
  );
  const holds = (x: number, y: number) => GameUtil.checkPolygonCollider(boot, { x: 300 + x, y: 300 + y });
  expect([holds(20, 20), holds(80, 20), holds(20, 80), holds(80, 80), holds(-1, 20)]).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
});

test('lines cross within their stretches only', () => {
  const cross = (...[a, b, c, d, e, f, g, h]: number[]) =>
    GameUtil.getPolyLinesIntersection({ x: a!, y: b! }, { x: c!, y: d! }, { x: e!, y: f! }, { x: g!, y: h! });
  expect(cross(0, 0, 2, 2, 0, 2, 2, 0)).toEqual({ isIntersection: true, x: 1, y: 1 });
  expect(cross(0, 0, 1, 1, 2, 0, 3, -1)).toEqual({ isIntersection: false });
  expect(cross(0, 0, 1, 1, 1, 0, 2, 1)).toEqual({ isIntersection: false });
});

test.each<[unknown, unknown]>([
  [GameUtil.vector_to_angle({ x: 1, y: 0 }), -90],
  [GameUtil.vector_to_angle({ x: 0, y: -1 }), -180],
  [GameUtil.getAngle(0, 5, 0, 0), -90],
  [GameUtil.getAngle(-5, 0, 0, 0), 180],
  [GameUtil.numLimit(5, undefined, 3), 3],
  [GameUtil.numLimit(5, 7), 7],
  [GameUtil.secondFormat2Str(65.7), '1:05'],
  [GameUtil.secondFormat2Str(3600), '60:00'],
  [GameUtil.strToNum('a1b2'), 12],
  [GameUtil.strToNum('abc'), 0],
  [GameUtil.strToNum(''), undefined],
  [GameUtil.compareArrayValueEqual([1, 1, 2], [1, 2, 2]), false],
  [GameUtil.compareArrayValueEqual([1, 2], ['2', 1]), true],
  [GameUtil.formatStr('%s: %d', '金币', 5), '金币: 5'],
])('gives %s', (result, expected) => {
  expect(result).toBe(expected);
});

test('whole numbers by chance: rounded ones rarely meet the ends', () => {
  seedRandom(7);
  const counts = (draw: () => number) => {
    const found = [0, 0, 0];
    for (let round = 0; round < 3000; round++) found[draw()]! += 1;
    return found.map(count => Math.round(count / 250));
  };
  expect(counts(() => GameUtil.IntRange(0, 2))).toEqual([3, 6, 3]);
  expect(counts(() => GameUtil.randomInt(0, 2))).toEqual([4, 4, 4]);
});

test('drawing from a list empties it, or takes out what is drawn', () => {
  const three = [1, 2, 3];
  expect(GameUtil.randomSelectArr(three, 3)).toBe(three);
  expect(GameUtil.randomSelectArr(three, 0)).toEqual([]);
  expect(three).toEqual([]);
  const rest = [1, 2, 3, 4];
  const drawn = GameUtil.arrRandomArr(rest, 3);
  expect([...drawn, ...rest].sort()).toEqual([1, 2, 3, 4]);
  expect(GameUtil.arrRoust(drawn)).toHaveLength(3);
});
