import { beforeEach, expect, test } from 'vitest';
import { Node, touches } from '#engine';
import { get, run } from '#engine/play';
import { JzlrPress, jw_level_fdjDrag, LevelDrag, Plorq_dragCom_lv26 } from '#kit';
import { hold, placeOf, play, swipe } from '../testing.tsx';

beforeEach(() => {
  play(
    <Node name="room" at={[100, 0]} size={[600, 400]}>
      <Node name="key" at={[10, 10]} size={[100, 100]} opacity={120} angle={30} />
      <Node name="lamp" />
    </Node>,
    <Node name="layer" at={[500, 0]}>
      <Node name="hook" />
    </Node>,
  );
});

test('a free drag pops up under the finger, and goes home on demand', async () => {
  const key = get('key');
  const drag = key.addComponent(LevelDrag);
  const heard: unknown[] = [];
  drag.callStart = () => key.moveTo(get('layer'));
  drag.call = place => heard.push(place);
  const finger = hold('key');
  expect([placeOf('key'), key.siblingIndex, key.opacity]).toEqual([[-390, 10, 'layer'], 1, 255]);
  finger.go(0, 50);
  await run(0.1);
  expect(key.scale).toBeGreaterThan(1.1);
  finger.lift();
  await run(0.3);
  expect([key.scale, key.opacity, heard]).toEqual([1, 120, [{ x: 110, y: 60 }]]);

  drag.resetParent();
  drag.resetPos();
  await run(0.15);
  expect([placeOf('key'), key.angle]).toEqual([[10, 10, 'room'], 0]);
  drag.resetRot();
  expect(key.angle).toBe(30);
  drag.isDrag = false;
  swipe('key', [50, 50]);
  expect([placeOf('key'), key.opacity, heard.length]).toEqual([[10, 10, 'room'], 120, 1]);
});

test('a glass keeps the grip of the finger and stays in its room', () => {
  const drag = get('key').addComponent(jw_level_fdjDrag);
  drag.isOffset = true;
  const finger = hold({ x: 120, y: 20 }, [10, 0]);
  expect(placeOf('key')).toEqual([20, 10, 'room']);
  finger.go(900, 0);
  expect(placeOf('key')).toEqual([300, 10, 'room']);
  finger.go(-900, 0);
  expect(placeOf('key')).toEqual([20, 10, 'room']);
});

test('a level refuses a drag by its latch; a quick release leaves the size as it was', async () => {
  const key = get('key');
  const drag = key.addComponent(Plorq_dragCom_lv26);
  const heard: string[] = [];
  drag.callStart = () => {
    drag.startClick = false;
  };
  drag.call = () => heard.push('released');
  swipe('key', [50, 50]);
  expect([placeOf('key'), key.siblingIndex, heard]).toEqual([[10, 10, 'room'], 0, ['released']]);

  drag.callStart = null;
  drag.callMove = (_, { x, y }) => heard.push(`${x} ${y}`);
  hold('key', [50, 40]).lift();
  await run(0.3);
  expect([placeOf('key'), key.scale, heard.slice(1)]).toEqual([[60, 50, 'room'], 1, ['50 40', 'released']]);
  drag.resetPos();
  expect(placeOf('key')).toEqual([10, 10, 'room']);
});

test('a finger that strays does not press, even when it comes back', async () => {
  const heard: string[] = [];
  const press = get('key').addComponent(JzlrPress);
  press.call = () => heard.push('pressed');
  press.callEnd = () => heard.push('ended');
  await run(0.1);
  swipe('key', [30, 0]);
  swipe('key', [31, 0], [-31, 0]);
  hold('key');
  touches.cancel(1);
  expect(heard).toEqual(['pressed', 'ended', 'ended', 'pressed', 'ended']);
});
