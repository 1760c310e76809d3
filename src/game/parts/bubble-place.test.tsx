import { expect, test } from 'vitest';
import { director, Node, Rect } from '#engine';
import { placeBubble } from './bubble-place.ts';

const window = new Rect(0, 0, 750, 900);

/** Its body is up and to the right. */
function bubbleAt(
  x: number,
  keepFree: Rect[] = [],
  speaker: Rect | null = null,
  others: Rect[] = [],
  within = window,
): Node {
  const bubble = director.runScene('test', new Node()).addChild(new Node('girl'));
  bubble.setSize(300, 130);
  bubble.setAnchor(0.12, 0);
  bubble.setPosition(x, 450);
  for (const name of ['shape', 'msg']) bubble.addChild(new Node(name)).setSize(300, 130);
  bubble.child('shape')!.setAnchor(0.12, 0);
  placeBubble(bubble, keepFree, within, { speaker, others });
  return bubble;
}

/** Where the body goes from the mouth in the middle. */
function speak(...keepFree: Rect[]): [x: number, y: number] {
  const { x, y } = bubbleAt(375, keepFree).child('msg')!;
  return [Math.sign(x), Math.sign(y)];
}

const head = (x: number, y: number) => new Rect(x - 40, y - 40, 80, 80);

/** Things on a shelf above another. */
const shelves = (x: number) => [470, 565, 660, 755].map(y => new Rect(x, y, 200, 90));

test('a bubble leans to where it covers nothing', () => {
  expect(speak()).toEqual([1, 1]);
  expect(speak(...shelves(450))).toEqual([-1, 1]);
  expect(speak(...shelves(450), ...shelves(100))).toEqual([1, -1]);
});

test('what stands close beside a bubble does not push it over the edge', () => {
  const shape = bubbleAt(261, shelves(300)).child('shape')!;
  expect(shape.worldBox().x).toBeGreaterThan(0);
});

test('a tail never turns its back on the speaker', () => {
  const crowd = [...shelves(450), ...shelves(100)];
  const way = (speaker: Rect) => Math.sign(bubbleAt(375, crowd, speaker).child('shape')!.scaleY);
  expect([way(head(420, 100)), way(head(420, 520))]).toEqual([1, -1]);
});

test('a tail beside the face leans towards it, also where the body has no room on that side', () => {
  const speaker = head(580, 380);
  const shape = bubbleAt(630, [], speaker).child('shape')!;
  expect(shape.worldBox().right).toBeLessThan(window.right);
  expect(shape.worldPosition().x).toBeLessThanOrEqual(speaker.right);
});

test('a bubble follows whoever has walked away, or stands in a crowd', () => {
  const tip = (speaker: Rect, others: Rect[] = []) => bubbleAt(375, [], speaker, others).position.x;
  expect([tip(head(390, 380)), tip(head(150, 300)), tip(head(450, 380), [head(375, 380)])]).toEqual([375, 150, 450]);
});

test('below its speaker a bubble leaves the face free', () => {
  const speaker = head(375, 400);
  const crowd = [...shelves(450), ...shelves(100), speaker];
  expect(bubbleAt(375, crowd, speaker).child('shape')!.worldBox().top).toBeLessThanOrEqual(speaker.y);
});

test('close below the upper edge a bubble comes down to the head, so that nothing of it is cut off', () => {
  const edge = new Rect(0, 0, 750, 560);
  const speaker = head(375, 350);
  const { y, top } = bubbleAt(375, [speaker], speaker, [], edge).child('shape')!.worldBox();
  expect([top <= edge.top, y >= speaker.top]).toEqual([true, true]);
});

test('where a near face fills the picture, a bubble covers some hair, and is whole', () => {
  const edge = new Rect(0, 250, 750, 230);
  const speaker = head(375, 350);
  const { y, top } = bubbleAt(375, [speaker], speaker, [], edge).child('shape')!.worldBox();
  expect([y >= edge.y, top <= edge.top]).toEqual([true, true]);
});
