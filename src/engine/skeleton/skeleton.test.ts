import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { director, loop, Node, Skeleton, SkeletonData, setErrorReporter } from '#engine';
import { FigureView } from './figure-view.ts';
import { Pose } from './pose.ts';
import { rigOf } from './rig.ts';

const arm = new SkeletonData(
  [{ name: 'body' }, { name: 'mirror', parent: 'body', x: -10, scaleX: -1 }, { name: 'hand', parent: 'mirror', y: 20 }],
  [{ name: 'face', bone: 'body', pictures: {}, shows: 'calm' }],
  {
    still: { seconds: 1, slots: { face: [[0, 'glad']] } },
    wave: {
      seconds: 0.5,
      bones: {
        hand: {
          angle: [
            [0, 0],
            [0.5, 90],
          ],
        },
      },
      events: [[0.25, 'hit']],
    },
    raised: { seconds: 1, bones: { mirror: { angle: [[0, 90]] } } },
  },
);

let figure: Skeleton;
let heard: string[];

const run = (seconds: number) => {
  for (let i = 0; i < Math.round(seconds * 20); i++) loop.step(0.05);
};
const listen = (name: string, isLoop: boolean) => {
  const entry = figure.play(name, isLoop)!;
  entry.on('complete', () => heard.push(`${name} ${entry.completions}`));
  entry.on('event', event => heard.push(event));
  return entry;
};

beforeEach(() => {
  director.runScene('test', new Node());
  figure = director.scene.addChild(new Node('figure')).addComponent(Skeleton, skeleton => {
    skeleton.data = arm;
    skeleton.animation = 'still';
  });
  heard = [];
});
afterEach(() => vi.restoreAllMocks());

test('a round tells its events and its end each time, a single play once', () => {
  expect(figure.current).toBe('still');
  listen('wave', true);
  run(1.2);
  expect(heard).toEqual(['hit', 'wave 1', 'hit', 'wave 2']);
  heard = [];
  listen('wave', false);
  run(2);
  expect(heard).toEqual(['hit', 'wave 1']);
  expect(figure.current).toBe('wave');
});

test('a play that is replaced, hidden or held never ends; shown again it goes on', () => {
  listen('wave', false);
  run(0.3);
  listen('still', false);
  run(0.6);
  figure.node.active = false;
  run(2);
  figure.node.active = true;
  figure.timeScale = 0;
  run(2);
  expect(heard).toEqual(['hit']);
  figure.timeScale = 2;
  run(0.25);
  expect(heard).toEqual(['hit', 'still 1']);
});

test('the next animation may be started from the end of the last', () => {
  listen('wave', true).on('complete', () => listen('still', false));
  run(3);
  expect(heard).toEqual(['hit', 'wave 1', 'still 1']);
});

test('an unknown name is reported, completes at once and changes nothing', () => {
  const report = vi.fn();
  const previous = setErrorReporter(report);
  listen('toString', false);
  setErrorReporter(previous);
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/toString.*wave/) }));
  expect(heard).toEqual([]);
  run(0.05);
  expect(heard).toEqual(['toString 1']);
  expect(figure.current).toBe('still');
  expect(figure.durationOf('gone')).toBe(0);
});

test('a child follows its bone, mirrored bones included, and the pose changes over a moment', () => {
  const held = figure.node.addChild(new Node('held'));
  figure.follow('hand', held);
  expect(held.position).toEqual({ x: -10, y: 20 });
  figure.play('raised');
  run(0.05);
  expect(held.angle).toBeCloseTo(45);
  run(0.2);
  expect(held.x).toBeCloseTo(-30);
  expect(held.y).toBeCloseTo(0);
});

test('where a bone will be is known before the figure has got there', () => {
  run(0.2);
  figure.play('raised');
  const soon = figure.placeSoon('hand')!;
  expect(figure.placeOf('hand')).not.toEqual(soon);
  run(0.3);
  expect(figure.placeOf('hand')).toEqual(soon);
});

test('a sign can be read whichever way the figure looks', () => {
  const sign = { frame: 'sign', x: 0, y: 0, width: 10, height: 10 };
  const slots = [{ name: 'sign', bone: 'above', pictures: { sign }, shows: 'sign' }];
  const texture = { orig: { width: 10, height: 10 } };
  const source = { frame: () => ({ isLoaded: true, texture }) as never };
  const sideOf = (figureScale: number, isMirrored: boolean) => {
    const bones = [
      { name: 'figure', scaleX: figureScale },
      { name: 'above', parent: 'figure', isReadable: true },
    ];
    const rig = rigOf(new SkeletonData(bones, slots, {}, {}, 'test', source));
    const view = new FigureView(rig, '');
    view.update(new Pose(rig), () => isMirrored);
    return view.container.children[0]!.localTransform.a * (isMirrored ? -1 : 1);
  };
  expect([sideOf(1, false), sideOf(-1, false), sideOf(1, true), sideOf(-1, true)]).toEqual([1, 1, 1, 1]);
});
