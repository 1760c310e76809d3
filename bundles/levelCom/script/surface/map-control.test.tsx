import { expect, test } from 'vitest';
import { Node, type Point, touches } from '#engine';
import { get, run } from '#engine/play';
import { jw_mapControl as MapControl } from '#kit';
import { hold, play, swipe } from '../testing.tsx';

async function playMap(props: object = {}): Promise<MapControl> {
  play(
    <Node name="window" size={[400, 400]}>
      <MapControl map="picture" picNode="picture" maskNode="window" {...props} />
      <Node name="picture" size={[800, 400]} />
    </Node>,
  );
  await run(0.05);
  return get('window').getComponent(MapControl)!;
}

const picture = () => {
  const { x, y, scale } = get('picture');
  return [x, y, scale];
};

test('a finger moves the picture as long as it covers the window; a tap is told on the picture', async () => {
  const control = await playMap();
  const taps: Point[] = [];
  control.singleTouchCb = place => taps.push(place);
  const finger = hold('window', [2, 0]);
  expect(picture()).toEqual([0, 0, 1]);
  finger.go(48, 30);
  expect(picture()).toEqual([48, 0, 1]);
  finger.go(180, 0);
  finger.lift();
  expect(picture()).toEqual([48, 0, 1]);
  swipe({ x: 100, y: 10 }, [1, 0]);
  control.locked = true;
  swipe('window', [0, 0]);
  expect(taps).toEqual([{ x: 53, y: 10 }]);
});

test('two fingers and the wheel zoom about their place, up to the limits', async () => {
  const control = await playMap();
  touches.down(1, -50, 0);
  touches.down(2, 50, 0);
  touches.move(2, 100, 0);
  const [x, y, scale] = picture() as [number, number, number];
  expect([scale, y, x]).toEqual([1.33, 0, expect.closeTo(-25 * 0.33)]);
  for (let step = 0; step < 20; step++) touches.move(2, 150 + step * 50, 0);
  expect(get('picture').scale).toBe(3);
  touches.up(2, 1100, 0);
  touches.up(1, -50, 0);
  touches.wheel(0, 0, -1);
  expect(get('picture').scale).toBe(2.98);
  expect(control.isMoving).toBe(false);
});

test('a finger elsewhere does not count where the control is strict', async () => {
  for (const [isStrict, x] of [
    [false, 0],
    [true, 50],
  ] as const) {
    await playMap({ isStrict });
    touches.down(2, 700, 700);
    swipe('window', [50, 0]);
    touches.up(2, 700, 700);
    expect(get('picture').x).toBe(x);
  }
});
