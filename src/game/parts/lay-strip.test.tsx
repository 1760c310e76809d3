import { expect, test } from 'vitest';
import { director, Node, Rect, Widget } from '#engine';
import { layStrip } from './lay-strip.ts';

/** In a picture from 0 to 920. */
function strip(): Node {
  const picture = director.runScene('test', new Node()).addChild(new Node('picture'));
  picture.setSize(750, 920);
  picture.setPosition(375, 460);
  const node = picture.addChild(new Node('strip'));
  node.setSize(620, 100);
  node.addComponent(Widget).left = 17;
  return node;
}

const below = new Rect(300, 20, 50, 50);
const above = new Rect(300, 800, 50, 50);

test.each([
  { clues: [], lies: 'below', covered: 0 },
  { clues: [below], lies: 'above', covered: 0 },
  { clues: [below, above], lies: 'below', covered: 1 },
])('words lie where they cover the least: $lies', ({ clues, lies, covered }) => {
  const node = strip();
  expect(layStrip(node, clues)).toBe(covered);
  expect([node.y < 0 ? 'below' : 'above', node.height]).toEqual([lies, 100]);
});
