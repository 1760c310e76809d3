import { expect, test } from 'vitest';
import { type Component, Mask, Node } from '#engine';
import { get } from '#engine/play';
import { FrictionDirection, ScratchTool_Level41, ScratchTool_Level66, TouchFriction } from '#kit';
import { hold, play, swipe, told } from '../testing.tsx';

const on = <C extends Component>(Type: new () => C): C => get('card').getComponent(Type)!;

/** Two checks, of which the finger's square meets only the upper right one. */
function playCard(Tool: typeof ScratchTool_Level41, completeRatio: number) {
  let done = 0;
  play(
    <Node name="card" size={[400, 400]}>
      <Tool completeRatio={completeRatio} checkPoint="checks" />
      <Node name="mask" size={[400, 400]}>
        <Mask type="drawn" />
      </Node>
      <Node name="checks">
        <Node at={[15, 15]} size={[20, 20]} />
        <Node at={[-15, -15]} size={[20, 20]} />
      </Node>
    </Node>,
  );
  const tool = on(Tool);
  tool.init();
  const reset = () => tool.reset(() => done++, null);
  reset();
  return { tool, reset, done: () => done };
}

test('a card is scratched when enough of it is covered, once for each reset', () => {
  const half = playCard(ScratchTool_Level41, 0.5);
  // The first move only begins; the second one paints.
  const finger = hold({ x: 0, y: 5 }, [0, -5]);
  expect(half.done()).toBe(0);
  finger.go(1, 0);
  finger.go(1, 0);
  expect(half.done()).toBe(1);
  half.tool.clear();
  finger.go(1, 0);
  expect(half.done()).toBe(1);
  half.reset();
  finger.go(1, 0);
  finger.lift();
  expect(half.done()).toBe(2);

  const whole = playCard(ScratchTool_Level41, 1);
  swipe({ x: 0, y: 5 }, [0, -5], [1, 0]);
  expect(whole.done()).toBe(0);
  swipe({ x: 0, y: 0 }, [-25, -25]);
  expect(whole.done()).toBe(1);
});

test('a surface that is not yet free to be wiped stays as it is', () => {
  const { tool, done } = playCard(ScratchTool_Level66, 0);
  swipe('card', [5, 0], [5, 0]);
  expect(done()).toBe(0);
  (tool as ScratchTool_Level66).isAllowScratch = true;
  swipe('card', [5, 0]);
  expect(done()).toBe(1);
});

test.each<[FrictionDirection, [number, number][], number]>([
  [FrictionDirection.None, Array(35).fill([0, 10]), 1],
  [FrictionDirection.None, Array(30).fill([10, 0]), 0],
  [FrictionDirection.Horizontal, Array(35).fill([0, 10]), 0],
  [
    FrictionDirection.Vertical,
    [
      [0, 101],
      [0, -101],
      [0, 101],
      [0, -101],
    ],
    1,
  ],
])('rubbing by way %i', (direction, ways, times) => {
  play(
    <Node name="card" size={[100, 100]}>
      <TouchFriction frictionCount={3} frictionDisc={100} frictionDircetion={direction} callBackEvents="done" />
    </Node>,
  );
  on(TouchFriction).init();
  swipe('card', [0, 101], [0, 101]);
  swipe('card', ...ways);
  expect(told).toHaveLength(times);
});
