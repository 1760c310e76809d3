import { beforeEach, expect, test } from 'vitest';
import {
  Button,
  Canvas,
  Component,
  director,
  Label,
  Layout,
  loop,
  Node,
  Prefab,
  ProgressBar,
  RichText,
  register,
  Sprite,
  SpriteFrame,
  touches,
  view,
  Widget,
} from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { Page } from '../assets/page.ts';

const picture = (name: string, width: number, height: number) =>
  new SpriteFrame(name, { page: 0, x: 0, y: 0, w: width, h: height, width, height, pixels: 1 }, new Page('', 512, 512));
const frames: Record<string, SpriteFrame> = { small: picture('small', 40, 30), large: picture('large', 80, 60) };
const source = {
  frame: (name: string) => frames[name] ?? null,
  skeleton: () => null,
  data: () => null,
  clip: () => null,
};

const show = (tree: Element): Node => director.scene.addChild(new Prefab('test', tree, source).instantiate());
const tap = (x: number, y: number) => {
  touches.down(1, x, y);
  touches.up(1, x, y);
};

beforeEach(() => {
  view.setFrame(750, 1334);
  director.runScene('test', new Node());
});

test('a sprite gives its size to a node that has none, until the node gets its own', () => {
  const node = show(
    <Node>
      <Sprite frame="small" />
    </Node>,
  );
  const sprite = node.getComponent(Sprite)!;
  expect(node.size).toEqual({ width: 40, height: 30 });
  sprite.frame = frames.large!;
  expect(node.size).toEqual({ width: 80, height: 60 });
  node.setSize(50, 50);
  sprite.frame = frames.small!;
  expect(node.size).toEqual({ width: 50, height: 50 });
});

test.each([
  ['none', [0, 0], { width: 200, height: 50 }],
  ['none', [100, 50], { width: 100, height: 50 }],
  ['resizeHeight', [100, 50], { width: 100, height: 150 }],
  ['shrink', [100, 50], { width: 100, height: 50 }],
] as const)('a label with overflow %s and a node of size %s fit each other at once', (overflow, given, size) => {
  const node = show(
    <Node size={[...given]}>
      <Label text="一二三四五" size={40} overflow={overflow} />
    </Node>,
  );
  expect(node.size).toEqual(size);
});

test('marks of a rich text take no room, and its sizes count', () => {
  const node = show(
    <Node>
      <RichText text="<color=#444444>一<size=60>二</size></color><br/>三" size={40} />
    </Node>,
  );
  expect(node.size).toEqual({ width: 100, height: 100 });
});

class Screen extends Component {
  taps: unknown[] = [];
  onTap(_event: unknown, data?: string) {
    this.taps.push(data);
  }
}
register({ Screen });

test('a button calls its handlers, then its listeners; neither after a slide off it nor while it is off', () => {
  const root = show(
    <Node>
      <Screen />
      <Node name="ok" size={[100, 100]}>
        <Button clicks={['onTap', { call: 'onTap', data: 'again' }]} />
      </Node>
    </Node>,
  );
  const { taps } = root.getComponent(Screen)!;
  const ok = root.child('ok')!;
  ok.on('click', () => taps.push('click'));
  tap(0, 0);
  expect(taps).toEqual([undefined, 'again', 'click']);

  touches.down(1, 0, 0);
  touches.up(1, 300, 0);
  ok.getComponent(Button)!.interactable = false;
  tap(0, 0);
  expect(taps.length).toBe(3);
});

test.each([
  [0, [49]],
  [22, [49, 71]],
])('a button with a margin of %i takes touches as far from its middle as %j', (margin, taken) => {
  const root = show(
    <Node size={[100, 100]}>
      <Button margin={margin} />
    </Node>,
  );
  const places: number[] = [];
  root.on('click', () => places.push(place));
  let place = 0;
  for (place of [49, 71, 73]) tap(place, 0);
  expect(places).toEqual(taken);
});

test('a progress bar fills a filled picture and shortens another', () => {
  const root = show(
    <Node>
      <ProgressBar bar="plain" progress={0.25} />
      <ProgressBar bar="filled" progress={7} />
      <Node name="plain" size={[200, 20]}>
        <Sprite frame="small" />
      </Node>
      <Node name="filled" size={[200, 20]}>
        <Sprite frame="small" type="filledAcross" fillRange={0} />
      </Node>
    </Node>,
  );
  expect(root.child('plain')!.width).toBe(50);
  expect(root.child('filled')!.getComponent(Sprite)!.fillRange).toBe(1);
});

test('a widget follows the screen, scaled nodes and anchors included', () => {
  const root = show(
    <Node>
      <Canvas />
      <Node name="corner" size={[100, 50]} anchor={[0, 1]} scale={2}>
        <Widget right={10} top="10%" />
      </Node>
      <Node name="bar" size={[0, 50]}>
        <Widget left={20} right={20} bottom={0} />
      </Node>
    </Node>,
  );
  const corner = root.child('corner')!.worldBox();
  expect(corner.right).toBe(740);
  expect(corner.top).toBeCloseTo(1334 * 0.9);
  view.setFrame(1500, 1334);
  expect(root.child('corner')!.worldBox().right).toBe(1490);
  expect(root.child('bar')!.worldBox()).toMatchObject({ x: 20, y: 0, width: 1460 });
});

test('a layout places active children at the end of the frame, and leaves them alone once it is off', () => {
  const root = show(
    <Node anchor={[0, 1]} at={[0, 1000]}>
      <Layout type="vertical" spacingY={10} padding={5} resize />
      {[1, 2, 3].map(index => (
        <Node name={`${index}`} size={[100, 20]} />
      ))}
    </Node>,
  );
  const places = () => root.children.map(child => child.y);
  loop.step();
  expect([places(), root.height]).toEqual([[-15, -45, -75], 90]);
  root.child('2')!.active = false;
  loop.step();
  expect([places(), root.height]).toEqual([[-15, -45, -45], 60]);

  const layout = root.getComponent(Layout)!;
  layout.enabled = false;
  root.child('2')!.active = true;
  loop.step();
  expect(root.child('3')!.y).toBe(-45);
  layout.arrange();
  expect(root.child('3')!.y).toBe(-75);
});

test('a grid breaks where the next child would stand out', () => {
  const root = show(
    <Node size={[230, 100]} anchor={[0, 1]}>
      <Layout type="grid" spacingX={10} spacingY={10} />
      {[1, 2, 3].map(() => (
        <Node size={[110, 40]} anchor={[0, 1]} />
      ))}
    </Node>,
  );
  loop.step();
  expect(root.children.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [120, 0],
    [0, -50],
  ]);
});
