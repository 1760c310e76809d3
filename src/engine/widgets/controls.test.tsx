/*
 * Builds small trees of nodes from JSX, hangs them in the director's scene and checks how widgets
 * answer to touches, entered text and passing frames. Touches are fed in directly and frames are
 * stepped by hand, so the expected numbers follow from the positions and steps given. The scene is
 * shared, so it is replaced before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Animation,
  director,
  EditBox,
  loop,
  Mask,
  Node,
  Prefab,
  Slider,
  setErrorReporter,
  Toggle,
  ToggleGroup,
  touches,
} from '#engine';
import type { Element } from '#engine/jsx-runtime';

const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
const show = (tree: Element): Node => director.scene.addChild(new Prefab('test', tree, source).instantiate());
const tap = (x: number, y: number) => {
  touches.down(1, x, y);
  touches.up(1, x, y);
};
const frames = (count: number) => {
  for (let frame = 0; frame < count; frame++) loop.step();
};

beforeEach(() => {
  director.runScene('test', new Node());
});

test('of the toggles of a group one stays on; each tells of every update of its mark', () => {
  const root = show(
    <Node>
      <ToggleGroup />
      {[0, 1].map(index => (
        <Node name={`${index}`} at={[index * 100, 0]} size={[80, 80]}>
          <Toggle checkMark={`mark${index}`} isChecked={index === 0} />
          <Node name={`mark${index}`} />
        </Node>
      ))}
    </Node>,
  );
  const marks: boolean[] = [];
  root.child('0')!.on('checkMark', (toggle: Toggle) => marks.push(toggle.isChecked));
  const shown = () => [root.find('mark0')!.active, root.find('mark1')!.active];
  // This toggle is already on, so the tap changes nothing and emits nothing: `marks` later holds
  // just the one false from the tap on its neighbour.
  tap(0, 0);
  expect(shown()).toEqual([true, false]);
  tap(100, 0);
  expect([shown(), marks]).toEqual([[false, true], [false]]);
  root.getComponent(ToggleGroup)!.allowNone = true;
  tap(100, 0);
  expect(shown()).toEqual([false, false]);
});

test('a slider follows the finger and stays on its line', () => {
  const node = show(
    <Node size={[200, 20]}>
      <Slider handle="knob" progress={0.5} />
      <Node name="knob" />
    </Node>,
  );
  const values: number[] = [];
  node.on('slide', (slider: Slider) => values.push(slider.progress));
  // The line runs from -100 to 100, so -50 is 50 of 200, or 0.25. The move to 500 is held at the
  // end, 1, and its height of 90 is ignored.
  touches.down(1, -50, 0);
  touches.move(1, 500, 90);
  touches.up(1, 500, 90);
  expect([values, node.child('knob')!.x]).toEqual([[0.25, 1], 100]);
});

test('an edit box takes what its mode allows, to its full length', () => {
  const box = show(
    <Node size={[200, 40]}>
      <EditBox mode="number" maxLength={4} />
    </Node>,
  ).getComponent(EditBox)!;
  // The letter goes before the length is cut; the other way round, "12a3" would leave just "123".
  box.enter('12a345');
  expect(box.text).toBe('1234');
});

test.each([
  ['rect', false, [true, false, true]],
  ['ellipse', false, [false, false, true]],
  ['ellipse', true, [true, true, false]],
] as const)('a mask of type %s (inverted: %s) cuts off touches', (type, inverted, heard) => {
  const root = show(
    <Node size={[100, 100]}>
      <Mask type={type} inverted={inverted} />
      <Node name="large" size={[400, 400]} />
    </Node>,
  );
  let taps = 0;
  root.child('large')!.on('touchstart', () => taps++);
  const isHeard = (x: number, y: number) => {
    const before = taps;
    tap(x, y);
    return taps > before;
  };
  // The child reaches far beyond the mask, so the mask alone decides. The corner point 45, 45 is
  // in the box but outside the ellipse, as 0.9² + 0.9² is above 1.
  expect([isHeard(45, 45), isHeard(60, 0), isHeard(10, 10)]).toEqual(heard);
});

test('a clip plays from the start, finishes once, and not at all when another takes its place', () => {
  const node = show(
    <Node>
      <Animation
        clips={{
          fall: { seconds: 1, tracks: { lamp: { y: [[0, 100], [1, 0]], active: [[0, true], [1, false]] } } }, // biome-ignore format: a key a pair
          swing: { seconds: 0.5, loop: true, tracks: { '': { angle: [[0, 0], [0.5, 90]] } } }, // biome-ignore format: a key a pair
        }}
      />
      <Node name="lamp" />
    </Node>,
  );
  const animation = node.getComponent(Animation)!;
  const lamp = node.child('lamp')!;
  const heard: string[] = [];
  animation.events.on('finished', name => heard.push(`finished ${name}`));
  animation.events.on('lastFrame', name => heard.push(`last of ${name}`));

  animation.play('fall');
  frames(30);
  // Thirty steps bring the clip to 30/59 of its second: y is about 49.2.
  expect(lamp.y).toBeCloseTo(100 * (1 - 30 / 59));
  animation.play('fall');
  expect(lamp.y).toBe(100);
  animation.speed = 2;
  // At double speed 31 steps make 62/59 seconds, past the end, where the last keys hold.
  frames(31);
  expect([lamp.y, lamp.active, heard]).toEqual([0, false, ['last of fall', 'finished fall']]);

  animation.speed = 1;
  animation.play('fall');
  animation.play('swing');
  // Seventy steps are about 1.19 seconds: two full rounds of 0.5. The replaced clip stays silent.
  frames(70);
  expect(heard.slice(2)).toEqual(['last of swing', 'last of swing']);
  animation.stop();
  frames(70);
  expect([heard.length, animation.current]).toEqual([4, '']);

  const report = vi.fn();
  const previous = setErrorReporter(report);
  animation.play('fly');
  setErrorReporter(previous);
  // The error is reported within `play`, but "finished" is scheduled and needs the loop to run.
  frames(2);
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/fly.*fall, swing/) }));
  expect(heard.at(-1)).toBe('finished fly');
});
