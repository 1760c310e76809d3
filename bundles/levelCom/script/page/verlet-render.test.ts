import { expect, test } from 'vitest';
import { director, Node } from '#engine';
import { run, takeControl } from '#engine/play';
import { VerletRender } from './verlet-render.ts';

const WIDTH = 580;

test('the page turns from right to left: the spine holds, the paper does not stretch, and it comes to lie again', async () => {
  takeControl();
  const sheet = new Node('sheet');
  sheet.setSize(WIDTH, 700);
  director.runScene('book', new Node()).addChild(sheet);
  const page = sheet.addComponent(VerletRender);
  const free = () => page.getPointList().at(-1)!;
  const near = (x: number, y: number) => ({ x: expect.closeTo(x, -1), y: expect.closeTo(y, -1) });
  expect(free()).toEqual(near(WIDTH, 0));

  for (let angle = 3; angle <= 180; angle += 3) {
    page.updateAngle(angle);
    await run(1 / 59);
    const chain = page.getPointList();
    const length = chain.slice(1).reduce((sum, { x, y }, i) => sum + Math.hypot(x - chain[i]!.x, y - chain[i]!.y), 0);
    expect([chain[0], Math.abs(length / WIDTH - 1) < 0.1]).toEqual([{ x: 0, y: 0 }, true]);
    if (angle === 90) expect(free()).toEqual(near(0, WIDTH / 4));
  }
  expect(free()).toEqual(near(-WIDTH, 0));
});
