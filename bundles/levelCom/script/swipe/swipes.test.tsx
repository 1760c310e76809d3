import { expect, test } from 'vitest';
import { type Component, Node } from '#engine';
import { get, run, tap } from '#engine/play';
import {
  DirectionType,
  jw_touchMove,
  SlipDirection,
  ToucheDirection,
  ToucheDirection41,
  ToucheDirectionExtension,
  ToucheRotate,
} from '#kit';
import { hold, play, swipe, told } from '../testing.tsx';

const lid = (component: unknown) => (
  <Node name="lid" size={[200, 200]}>
    {component}
  </Node>
);
const on = <C extends Component>(Type: new () => C): C => get('lid').getComponent(Type)!;

test.each<[DirectionType, [number, number][], number]>([
  [
    DirectionType.Right,
    [
      [60, 0],
      [-40, 0],
      [40, 0],
      [200, 0],
    ],
    1,
  ],
  [DirectionType.Right, [[99, 500]], 0],
  [DirectionType.Left, [[-100, 0]], 1],
  [DirectionType.Up, [[0, 100]], 1],
  [
    DirectionType.Down,
    [
      [0, -60],
      [0, 60],
      [0, -39],
    ],
    0,
  ],
])('a swipe in direction %i by %j', (direction, ways, times) => {
  play(lid(<ToucheDirection driction={direction} touchDisc={100} callBackEvents="done" />));
  on(ToucheDirection).init();
  swipe('lid', ...ways);
  expect(told).toHaveLength(times);
});

test('a refused swipe leaves the touch to what it lies in, but for its end', () => {
  const level = play(lid(<ToucheDirection callBackEvents="done" />));
  on(ToucheDirection).init(() => false, level);
  const heard: string[] = [];
  for (const name of ['touchstart', 'touchmove', 'touchend']) get('level').on(name, () => heard.push(name));
  swipe('lid', [20, 0]);
  expect([heard, told]).toEqual([['touchstart', 'touchmove'], []]);
});

test('a tap is told even while the swipe is locked', () => {
  let isOpen = true;
  const level = play(lid(<ToucheDirection41 touchDisc={100} callBackEvents="done" clickCallBack="tapped" />));
  on(ToucheDirection41).init(() => isOpen, level);
  swipe('lid', [25, 0]);
  swipe('lid', [100, 0]);
  swipe('lid', [15, 0]);
  isOpen = false;
  swipe('lid', [0, 0]);
  expect(told).toEqual(['done lid', 'tapped lid', 'tapped lid']);
});

test('four ways, of which a slanting one is two', () => {
  play(
    lid(
      <ToucheDirectionExtension
        touchDisc={50}
        leftCallBackEvents="left"
        rightCallBackEvents="right"
        upCallBackEvents="up"
        downCallBackEvents="down"
      />,
    ),
  );
  on(ToucheDirectionExtension).init();
  swipe('lid', [60, 70], [0, -200]);
  swipe('lid', [40, 0], [-20, 60]);
  swipe('lid', [-50, 0]);
  swipe('lid', [0, -50]);
  expect(told).toEqual(['right', 'up', 'up', 'left', 'down']);
});

test('a hand turns by steps as the finger goes around, and is checked at every end', () => {
  play(
    lid(
      <ToucheRotate
        rotateNode="hand"
        centerNode="lid"
        minAngle={300}
        maxAngle={340}
        maxRotateSpeed={2}
        callBackEvents="done"
      />,
    ),
    <Node name="hand" angle={-30} />,
  );
  on(ToucheRotate).init();
  swipe('lid', [0, 0]);
  expect(told).toEqual(['done lid']);
  const finger = hold({ x: 50, y: 0 }, [0, 10]);
  const { angle } = get('hand');
  finger.go(0, 1);
  finger.go(0, 50);
  expect(get('hand').angle).toBe(angle + 4);
  finger.go(0, -50);
  expect(get('hand').angle).toBe(angle + 2);
  on(ToucheRotate).reset();
  expect(get('hand').angle).toBe(-30);
});

test('a hand that is held goes as far as the finger, also past the angle at which the count begins anew', () => {
  play(lid(<ToucheRotate rotateNode="hand" centerNode="lid" isHeld />), <Node name="hand" angle={-30} />);
  on(ToucheRotate).init();
  const finger = hold({ x: 50, y: 50 }, [0, -50]);
  expect(get('hand').angle).toBeCloseTo(-75);
  finger.go(0, -50);
  expect(get('hand').angle).toBeCloseTo(-120);
});

test('a hand that is tapped swings, and comes back to where it was however often', async () => {
  play(lid(<ToucheRotate rotateNode="hand" centerNode="lid" isHeld />), <Node name="hand" />);
  on(ToucheRotate).init();
  await tap('lid');
  await run(0.05);
  expect(get('hand').angle).toBeLessThan(0);
  await tap('lid');
  await run(1);
  expect(get('hand').angle).toBe(0);
});

test('a single swipe adds the way back as well, and then is over', () => {
  play(lid(null));
  let times = 0;
  get('lid')
    .addComponent(jw_touchMove)
    .setMoveData({ slipDirection: SlipDirection.上, callSuccess: () => times++ });
  swipe('lid', [0, 20], [0, -10], [0, 15]);
  expect(times).toBe(0);
  swipe('lid', [0, 20], [0, -10], [0, 20]);
  swipe('lid', [0, 90]);
  expect(times).toBe(1);
});
