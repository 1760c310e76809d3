import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Node, type Point, Sprite } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import { FindWordStokeItem, levelScreen } from '#kit';
import { strokes } from './art/strokes.ts';
import prefab from './prefab/level_czxs.tsx';
import { hidden, sign } from './sign.ts';

/** The corners of each outline, on the square of its picture. */
const outlines = strokes.map(path =>
  [...path.matchAll(/(-?\d+) (-?\d+)(?=[MQCLz]|$)/g)].map(([, x, y]) => ({ x: Number(x) - 26, y: Number(y) - 10 })),
);

const isInside = ({ x, y }: Point, outline: Point[]): boolean =>
  outline.filter((a, index) => {
    const b = outline.at(index - 1)!;
    return a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x;
  }).length %
    2 ===
  1;

/** A place where this stroke alone has ink, as far from the others as on this grid it can be. */
function placeOn(id: number): Point {
  for (let y = 0; y < 480; y += 3)
    for (let x = 0; x < 480; x += 3) {
      const inked = outlines.flatMap((outline, index) => (isInside({ x, y }, outline) ? [index + 1] : []));
      if (inked.join() === `${id}`) return { x, y };
    }
  throw new Error(`Stroke ${id} lies under others`);
}

const pieces = () => get('click').getComponentsInChildren(FindWordStokeItem);

async function touch(ids: number[]): Promise<void> {
  for (const id of ids) {
    const { x, y } = placeOn(id);
    const { x: middleX, y: middleY } = get('click').worldPosition();
    const scale = get('click').worldBox().width / get('click').width;
    await tap({ x: middleX + (x - 240) * scale, y: middleY + (240 - y) * scale });
  }
}

async function handIn(ids: number[]): Promise<void> {
  await canTouch();
  await touch(ids);
  await tap('submit');
  await run(0.6);
}

const found = () => get('container').children.filter(slot => slot.child('Char')!.getComponent(Sprite)?.frame).length;

beforeEach(async () => {
  vi.spyOn(Sprite.prototype, 'isOpaqueAt').mockImplementation(function (this: Sprite, place) {
    const node: Node = this.node;
    const piece = node.getComponent(FindWordStokeItem);
    const { x, y } = node.worldTransform().applyInverse(place);
    return !!piece && isInside({ x: x + 240, y: 240 - y }, outlines[piece.ownId - 1]!);
  });
  await playLevel(prefab);
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

test('no choice of strokes is two signs', () => {
  const choices = sign.AnswerArr.flat().map(ids => [...ids].sort((a, b) => a - b).join());
  expect(new Set(choices).size).toBe(choices.length);
});

test('twelve of the hidden signs win', async () => {
  for (const { strokes } of Object.values(hidden).slice(-12)) await handIn(strokes[0]!);
  await until(isWon);
});

test('strokes can be let go again; a wrong choice is taken back, and a sign counts once', async () => {
  await handIn([1, 4]);
  expect([found(), pieces().some(piece => piece.isSelected)]).toEqual([0, false]);
  await touch([7, 1]);
  await handIn([1]);
  expect(found()).toBe(1);
  await canTouch();
  await touch([12]);
  await tap('submit');
  await run(0.3);
  expect([found(), get('geted_img').active]).toEqual([1, true]);
  expect(levelScreen().level!.nextAnswer()).toContain('二');
});
