import { beforeEach, expect, test } from 'vitest';
import { director, isTap, Node, type TouchEvent, touches } from '#engine';

let heard: string[] = [];

const area = (
  name: string,
  parent: Node,
  size = 100,
  events = ['touchstart', 'touchmove', 'touchend', 'touchcancel'],
) => {
  const node = parent.addChild(new Node(name));
  node.setSize(size, size);
  for (const event of events) node.on(event, () => heard.push(`${event.slice(5)} ${name}`));
  return node;
};

beforeEach(() => {
  director.runScene('test', new Node());
  heard = [];
});

test('a touch stays with its node through a change of parent; a release outside is a cancel', () => {
  const box = area('box', director.scene);
  const other = director.scene.addChild(new Node('other'));
  box.on('touchstart', () => box.setParent(other));
  touches.down(1, 10, 10);
  touches.move(1, 300, 300);
  touches.up(1, 300, 300);
  touches.down(1, 10, 10);
  touches.up(1, 11, 10);
  expect(heard).toEqual(['start box', 'move box', 'cancel box', 'start box', 'end box']);
});

test('a node that was hidden, or covered by a blocker, has lost its touch', () => {
  const box = area('box', director.scene);
  touches.down(1, 10, 10);
  box.active = false;
  box.active = true;
  touches.move(1, 20, 10);
  touches.up(1, 20, 10);
  expect(heard).toEqual(['start box']);

  const curtain = director.scene.addChild(new Node('curtain'));
  curtain.setSize(300, 300);
  const cancels: boolean[] = [];
  box.on('touchcancel', (event: TouchEvent) => cancels.push(event.isShutOut));
  touches.down(1, 10, 10);
  curtain.blocksTouches = true;
  touches.move(1, 20, 10);
  curtain.blocksTouches = false;
  touches.up(1, 20, 10);
  expect([heard.slice(1), cancels]).toEqual([['start box', 'cancel box'], [true]]);
});

test('a finger may pass beneath what blocks touches elsewhere', () => {
  area('box', director.scene);
  const bar = director.scene.addChild(new Node('bar'));
  bar.setSize(50, 50);
  bar.position = { x: 200, y: 0 };
  bar.blocksTouches = true;
  touches.down(1, 10, 10);
  touches.move(1, 200, 0);
  expect(heard).toEqual(['start box', 'move box']);
});

test('however often a display tells of a finger, its way is told once a frame, and before its end', () => {
  const ways: number[] = [];
  area('box', director.scene).on('touchmove', ({ delta }: TouchEvent) => ways.push(delta.x));
  touches.down(1, 0, 0);
  for (const x of [15, 20]) touches.follow(1, x, 0);
  touches.catchUp();
  touches.catchUp();
  touches.follow(1, 30, 0);
  touches.up(1, 30, 0);
  expect([ways, heard.at(-1)]).toEqual([[20, 10], 'end box']);
});

test('a thumb that rolls as it taps has not moved; one that comes back to its start has', () => {
  const ends: boolean[] = [];
  area('box', director.scene).on('touchend', (event: TouchEvent) => ends.push(isTap(event)));
  touches.down(1, 0, 0);
  touches.follow(1, 6, -8);
  touches.catchUp();
  touches.up(1, 7, -9);
  expect([heard, ends]).toEqual([['start box', 'end box'], [true]]);

  touches.down(1, 0, 0);
  for (const x of [30, 5]) {
    touches.follow(1, x, 0);
    touches.catchUp();
  }
  touches.up(1, 5, 0);
  expect(heard.slice(2)).toEqual(['start box', 'move box', 'move box', 'end box']);
});

test('the topmost listener takes it, invisible or not, and ancestors hear it until one stops it', () => {
  const outer = area('outer', director.scene, 300);
  area('beneath', director.scene, 300);
  const top = area('top', outer);
  outer.zIndex = 1;
  top.opacity = 0;
  touches.down(1, 0, 0);
  top.on('touchend', (event: TouchEvent) => event.stop());
  touches.up(1, 0, 0);
  expect(heard).toEqual(['start top', 'start outer', 'end top']);
});

test('who captures hears every touch within its box, of buttons, blockers and empty parts', () => {
  const canvas = director.scene.addChild(new Node('canvas'));
  canvas.setSize(300, 300);
  canvas.captureEvents.on('touchstart', ({ target }: TouchEvent) => heard.push(`caught ${target.name}`));
  const popup = area('popup', canvas, 200);
  const blocker = popup.addChild(new Node('blocker'));
  blocker.setSize(100, 100);
  blocker.blocksTouches = true;
  for (const place of [0, 90, 140, 200]) touches.down(1, place, 0);
  expect(heard).toEqual(['caught blocker', 'caught popup', 'start popup', 'cancel popup', 'caught canvas']);
});

test('blockers keep touches from what lies beneath, masks from what they cut off, and some listeners let them through', () => {
  area('beneath', director.scene, 300);
  const glass = area('glass', director.scene);
  glass.letsTouchesThrough = true;
  touches.down(1, 0, 0);
  touches.up(1, 0, 0);
  expect(heard).toEqual(['start glass', 'start beneath', 'end glass', 'end beneath']);

  heard = [];
  const blocker = director.scene.addChild(new Node());
  blocker.setSize(50, 50);
  blocker.blocksTouches = true;
  touches.down(1, 10, 10);
  touches.up(1, 10, 10);
  glass.letsTouchesThrough = false;
  glass.clips = () => false;
  touches.down(1, 40, 40);
  touches.up(1, 40, 40);
  expect(heard).toEqual(['start beneath', 'end beneath']);
});

test('a node scaled to nothing has no inside', () => {
  area('floor', director.scene, 300);
  const box = area('box', director.scene, 300);
  const button = area('button', box);
  for (const flat of [{ scale: 0 }, { scaleX: 0 }]) {
    Object.assign(box, { scale: 1 }, flat);
    touches.down(1, 10, 10);
    touches.up(1, 10, 10);
  }
  box.scale = 1;
  touches.down(1, 10, 10);
  button.scale = 0;
  touches.up(1, 10, 10);
  const onFloor = ['start floor', 'end floor'];
  expect(heard).toEqual([...onFloor, ...onFloor, 'start button', 'start box', 'cancel button', 'cancel box']);
});
