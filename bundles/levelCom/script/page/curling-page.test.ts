import { expect, test } from 'vitest';
import { director, Node, type Point } from '#engine';
import { run, takeControl } from '#engine/play';
import { CurlingPage } from './curling-page.ts';
import { carried, foldAt, withinReach } from './fold.ts';

const HEIGHT = 1.25;
const corner = { x: 1, y: 0 };
const paper = [0, 0.3, 1].flatMap(x => [0, 0.6, HEIGHT].map(y => ({ x, y })));
const near = ({ x, y }: Point) => ({ x: expect.closeTo(x, 1), y: expect.closeTo(y, 1) });

test.each([
  ['on the right', corner, (point: Point) => point],
  ['on the left', { x: -1, y: 0 }, ({ x, y }: Point) => ({ x: -x, y })],
])('the page lies flat %s', (_, place, lying) => {
  const fold = foldAt(corner, place, HEIGHT);
  for (const point of paper) expect(carried(fold, point)).toEqual(near(lying(point)));
});

test('wherever the corner is pulled, the spine holds and the paper does not stretch', () => {
  for (const x of [-2, -0.7, 0, 0.6, 1.5]) {
    for (const y of [-1, 0, 0.8, 2]) {
      const place = withinReach(corner, { x, y }, HEIGHT);
      const fold = foldAt(corner, place, HEIGHT);
      expect(carried(fold, corner)).toEqual(near(place));
      for (const end of [0, HEIGHT]) {
        expect(Math.hypot(place.x, place.y - end)).toBeLessThan(Math.hypot(1, end) + 0.01);
        expect(carried(fold, { x: 0, y: end })).toEqual(near({ x: 0, y: end }));
      }
    }
  }
});

function openBook(): { page: CurlingPage; landings: boolean[] } {
  takeControl();
  const sheet = new Node('sheet');
  sheet.setSize(400, 500);
  director.runScene('book', new Node()).addChild(sheet);
  const landings: boolean[] = [];
  const page = sheet.addComponent(CurlingPage, made => {
    made.onLanding = isTurned => landings.push(isTurned);
  });
  return { page, landings };
}

/** From the lower right corner, over so many units, in so many seconds. */
async function turn(page: CurlingPage, way: number, seconds: number): Promise<void> {
  page.grab({ x: 190, y: -240 });
  const steps = Math.round(seconds * 59);
  for (let step = 1; step <= steps; step++) {
    page.pull({ x: 190 - (way * step) / steps, y: -220 });
    await run(1 / 59);
  }
  page.letGo();
  await run(0.8);
}

test('a page that is let go falls to the side to which it was moving', async () => {
  const { page, landings } = openBook();
  await turn(page, 120, 0.5);
  await turn(page, 320, 0.06);
  expect(landings).toEqual([false, true]);
  // From the left it can be turned back.
  page.grab({ x: -580, y: -240 });
  page.pull({ x: 150, y: -200 });
  await run(0.5);
  page.letGo();
  await run(0.8);
  expect(landings).toEqual([false, true, false]);
});
