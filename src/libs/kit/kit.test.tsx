import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import {
  clock,
  director,
  Graphics,
  isTweening,
  Node,
  Prefab,
  ScrollView,
  SkeletonData,
  Sprite,
  SpriteFrame,
  touches,
  view,
  whiteFrame,
} from '#engine';
import { errors, get, run, takeControl } from '#engine/play';
import { EventManager } from '../core/index.ts';
import { vq } from '../facade/index.ts';
import { LoginModel } from '../model/index.ts';
import { Toast } from '../popup/index.ts';
import {
  AnimUtil,
  ArcProgressBar,
  FrameAnim,
  FrameResType,
  GameRecorder,
  JoinGroupButton,
  Joystick,
  JoystickEvent,
  JoystickType,
  RenderUtil,
  ViewGroupNesting,
  VQFullBg,
} from './index.ts';

const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
type Tree = ConstructorParameters<typeof Prefab>[1];
const show = (tree: Tree) => director.runScene('test', new Prefab('test', <Node>{tree}</Node>, source).instantiate());

beforeAll(() => {
  takeControl();
  vi.spyOn(console, 'debug').mockReturnValue();
});
beforeEach(() => {
  errors.length = 0;
});

test('a ring stays within its ends, and a new goal settles the old one where it is', async () => {
  show(
    <Node name="ring">
      <Graphics />
      <ArcProgressBar />
    </Node>,
  );
  const ring = get('ring').getComponent(ArcProgressBar)!;
  for (const [given, kept] of [
    [Number.NaN, 0],
    [1.5, 1],
  ] as const) {
    ring.progress = given;
    expect(ring.progress).toBe(kept);
  }
  const settled: string[] = [];
  void ring.to(1, 0).then(() => settled.push('first'));
  await run(0.5);
  void ring.to(1, 1).then(() => settled.push('second'));
  await run(0.1);
  expect(settled).toEqual(['first']);
  expect(ring.progress).toBeCloseTo(0.55, 1);
  await run(1);
  expect([settled, ring.progress]).toEqual([['first', 'second'], 1]);
});

test('a ring that nobody sees is hidden at once', async () => {
  show(
    <Node name="ring" active={false}>
      <Graphics />
      <ArcProgressBar />
    </Node>,
  );
  const ring = get('ring');
  await ring.getComponent(ArcProgressBar)!.hide();
  expect([ring.active, ring.opacity]).toEqual([false, 0]);
});

test('a ring that is called back while it fades away stays', async () => {
  show(
    <Node name="ring">
      <Graphics />
      <ArcProgressBar />
    </Node>,
  );
  const ring = get('ring').getComponent(ArcProgressBar)!;
  void ring.hide();
  await run(0.05);
  void ring.show();
  await run(0.2);
  expect([ring.node.isActive, ring.node.opacity]).toEqual([true, 255]);
  void ring.hide();
  await run(0.2);
  expect(ring.node.isActive).toBe(false);
});

test('an animation plays to its end also when its pictures are still on their way', async () => {
  const sheet = { source: whiteFrame.texture.source, isLoaded: true, load: async () => {} };
  const pictures = ['a', 'b', 'c'].map(name => new SpriteFrame(name, whiteFrame.info, sheet));
  vi.spyOn(SpriteFrame, 'fromUrl').mockImplementation(async url => {
    await clock.wait(150);
    const picture = pictures.find(({ name }) => name === url);
    if (!picture) throw new Error(url);
    return picture;
  });
  show(
    <Node name="walker">
      <Sprite />
      <FrameAnim resType={FrameResType.REMOTE} fps={5} />
    </Node>,
  );
  await run(0.1);
  const walker = get('walker').getComponent(FrameAnim)!;
  const done = vi.fn();
  walker.paths = ['a', 'lost', 'c'];
  walker.play(done);
  await run(0.17);
  expect(get('walker').getComponent(Sprite)!.frame?.name).toBe('a');
  await run(0.5);
  expect([get('walker').getComponent(Sprite)!.frame?.name, done.mock.calls.length]).toEqual(['c', 1]);
});

test('a node that is shaken twice rests where it was, and each shake tells of its end', async () => {
  show(<Node name="bell" at={[40, 50]} />);
  const ended: string[] = [];
  const bell = get('bell');
  AnimUtil.shakeEffect(bell, 500, () => ended.push('first'));
  await run(0.31);
  AnimUtil.shakeEffect(bell, 500, () => ended.push('second'));
  await run(0.3);
  expect([ended, isTweening(bell)]).toEqual([['first'], true]);
  await run(0.3);
  expect([ended, bell.position, isTweening(bell)]).toEqual([['first', 'second'], { x: 40, y: 50 }, false]);
});

test.each([
  [{ x: 150, y: 0 }, 1, { x: 1, y: 0 }, { x: 100, y: 0 }],
  [{ x: 0, y: 30 }, 0, { x: 0, y: 1 }, { x: 0, y: 30 }],
])('a stick pushed by %j', async (way, status, direction, knob) => {
  show(
    <Node name="ground" size={[700, 700]} at={[350, 350]}>
      <Node name="stick" size={[200, 200]}>
        <Joystick dot="knob" joystickType={JoystickType.FOLLOW} />
        <Node name="knob" />
      </Node>
    </Node>,
  );
  await run(0.1);
  const heard = vi.fn();
  for (const event of Object.values(JoystickEvent)) EventManager.instance.on(event, (...told) => heard(event, ...told));
  touches.down(1, 200, 300);
  touches.move(1, 200 + way.x, 300 + way.y);
  touches.down(2, 500, 500);
  touches.move(2, 600, 600);
  expect([get('stick').worldPosition(), get('knob').position]).toEqual([{ x: 200, y: 300 }, knob]);
  touches.up(1, 200, 300);
  expect(heard.mock.calls).toEqual([[JoystickEvent.RUN, status, direction], [JoystickEvent.STOP]]);
  expect([get('knob').position, get('stick').position]).toEqual([
    { x: 0, y: 0 },
    { x: 0, y: 0 },
  ]);
  touches.cancelAll();
  EventManager.instance.off(JoystickEvent.RUN);
  EventManager.instance.off(JoystickEvent.STOP);
});

test('a stick that was hidden under the finger, or is gone, holds no touch', async () => {
  show(
    <Node name="ground" size={[700, 700]} at={[350, 350]}>
      <Node name="stick" size={[200, 200]}>
        <Joystick dot="knob" joystickType={JoystickType.FOLLOW} />
        <Node name="knob" />
      </Node>
    </Node>,
  );
  await run(0.1);
  const runs = vi.fn();
  const stops = vi.fn();
  EventManager.instance.on(JoystickEvent.RUN, runs);
  EventManager.instance.on(JoystickEvent.STOP, stops);
  const push = (id: number) => {
    touches.down(id, 200, 300);
    touches.move(id, 260, 300);
  };
  const stick = get('stick');
  push(1);
  stick.active = false;
  expect(stops).toHaveBeenCalledOnce();
  touches.up(1, 260, 300);
  push(2);
  touches.up(2, 260, 300);
  stick.active = true;
  push(3);
  expect(runs).toHaveBeenCalledTimes(2);
  stick.destroy();
  push(4);
  expect([runs.mock.calls.length, stops.mock.calls.length, errors]).toEqual([2, 2, []]);
  touches.cancelAll();
  EventManager.instance.off(JoystickEvent.RUN);
  EventManager.instance.off(JoystickEvent.STOP);
});

test('an outer list hears what an inner one has taken, once', async () => {
  const inner = vi.fn(event => event.stop());
  const outer = vi.fn();
  show(
    <Node name="outer" size={[300, 300]} at={[200, 200]}>
      <ViewGroupNesting />
      <Node name="inner" size={[100, 100]} />
    </Node>,
  );
  get('inner').on('touchstart', inner);
  get('outer').on('touchstart', outer);
  touches.down(1, 200, 200);
  expect([inner.mock.calls.length, outer.mock.calls.length]).toEqual([1, 0]);
  await run(0.1);
  expect([inner.mock.calls.length, outer.mock.calls.length]).toEqual([1, 1]);
  touches.cancelAll();
});

test('an outer list still scrolls after a flick in the inner one that was over within a frame', async () => {
  show(
    <Node name="outer" size={[300, 300]} at={[200, 200]}>
      <ScrollView content="page" inertia={false} />
      <ViewGroupNesting />
      <Node name="page" size={[300, 900]}>
        <Node name="inner" size={[300, 900]}>
          <ScrollView content="row" horizontal vertical={false} />
          <Node name="row" size={[900, 900]} />
        </Node>
      </Node>
    </Node>,
  );
  const outer = get('outer').getComponent(ScrollView)!;
  for (const offset of [60, 120]) {
    touches.down(1, 200, 200);
    touches.move(1, 200, 260);
    touches.up(1, 200, 260);
    await run(1);
    expect(outer.offset.y).toBe(offset);
  }
});

test('a background covers the window in its own proportions', async () => {
  show(
    <Node name="background" size={[720, 1280]}>
      <VQFullBg />
    </Node>,
  );
  await run(0.1);
  expect(get('background').scaleX).toBeCloseTo(view.visibleHeight / 1280);
});

test('a recording that is too short goes on, a longer one is shared', async () => {
  const on: Record<string, (answer: object) => void> = {};
  const recorder = {
    start: vi.fn(() => on.start!({})),
    stop: vi.fn(() => on.stop!({ videoPath: 'video' })),
    onStart: (listener: never) => Object.assign(on, { start: listener }),
    onStop: (listener: never) => Object.assign(on, { stop: listener }),
    onError: () => {},
  };
  vi.spyOn(vq, 'getGameRecorderManager').mockReturnValue(recorder);
  const share = vi.spyOn(vq, 'shareAppMessage').mockReturnValue();
  const toast = vi.spyOn(Toast, 'makeText').mockReturnValue({ show() {} } as never);
  show(
    <Node name="recorder">
      <GameRecorder />
    </Node>,
  );
  await run(0.1);
  const button = get('recorder').getComponent(GameRecorder)!;
  button.onBtnRecord();
  clock.advance(3000);
  button.onBtnRecord();
  expect([recorder.stop.mock.calls.length, toast.mock.calls[0]![1]]).toEqual([0, '录屏时间过短']);
  clock.advance(3000);
  button.onBtnRecord();
  expect(share.mock.calls).toEqual([[{ channel: 'video', extra: { videoPath: 'video' } }]]);
});

test('a host without groups has no button for them', async () => {
  LoginModel.instance.adId.groupId = ['one'];
  show(
    <Node name="join">
      <JoinGroupButton />
    </Node>,
  );
  await run(0.1);
  expect([get('join').active, errors]).toEqual([false, []]);
});

test('a copied figure is its own', () => {
  const data = new SkeletonData([{ name: 'arm' }], [], {}, {}, 'boy');
  const copied = SkeletonData.copy(data)!;
  copied.bones[0]!.angle = 90;
  expect([data.bones[0]!.angle, copied.name.startsWith('boy_'), copied.name.endsWith('_copy')]).toEqual([
    undefined,
    true,
    true,
  ]);
  expect(SkeletonData.copy(null)).toBeNull();
});

test('rows change places, and what is gone has no picture', () => {
  expect([...RenderUtil.flipY(new Uint8Array([1, 2, 3, 4, 5, 6]), 2)]).toEqual([5, 6, 3, 4, 1, 2]);
  const gone = new Node('gone');
  gone.destroy();
  expect([RenderUtil.getRenderTexture(gone), RenderUtil.getPixelsData(gone)]).toEqual([null, null]);
});
