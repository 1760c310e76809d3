import { beforeEach, expect, test } from 'vitest';
import {
  Button,
  Component,
  clock,
  director,
  Layout,
  List,
  loop,
  Node,
  PageView,
  Prefab,
  register,
  ScrollView,
  touches,
} from '#engine';
import type { Element } from '#engine/jsx-runtime';

const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
const show = (tree: Element): Node => director.scene.addChild(new Prefab('test', tree, source).instantiate());

const frames = (count: number) => {
  for (let frame = 0; frame < count; frame++) {
    clock.advance(1000 / 59);
    loop.step();
  }
};

/** In the middle of the view, by an amount, and held still before lifting unless it throws. */
const swipe = (dx: number, dy: number, throws = false) => {
  touches.down(1, 0, 0);
  for (let step = 1; step <= 5; step++) {
    frames(1);
    touches.move(1, (dx * step) / 5, (dy * step) / 5);
  }
  if (!throws) frames(10);
  touches.up(1, dx, dy);
};

beforeEach(() => {
  clock.freeze(0);
  director.runScene('test', new Node());
});

/** Twelve places of 80 with gaps of 24 in a view 416 wide. */
const tray = (takesTouches: boolean) => (
  <Node size={[416, 100]}>
    <ScrollView content="props" horizontal vertical={false} takesTouches={takesTouches} />
    <Node name="props" size={[0, 100]}>
      <Layout spacingX={24} resize />
      {Array.from({ length: 12 }, (_, index) => (
        <Node name={`${index}`} size={[80, 80]}>
          <Button />
        </Node>
      ))}
    </Node>
  </Node>
);

test('a scroll view starts at its start, and goes no further than its content', () => {
  const scroll = show(tray(true)).getComponent(ScrollView)!;
  loop.step();
  const first = scroll.content.child('0')!;
  expect(first.worldBox().x).toBe(-208);
  scroll.scrollToOffset({ x: 912 });
  expect(scroll.offset).toEqual({ x: 808, y: 0 });
  scroll.scrollToPercent({ x: 0.5 }, 0.25);
  frames(16);
  expect(scroll.offset.x).toBe(404);
  scroll.content.child('11')!.active = false;
  scroll.scrollToOffset({ x: 2000 });
  frames(1);
  expect(scroll.offset.x).toBe(808 - 104);
});

test('a short row can lie in the middle, also when it grows', () => {
  const scroll = show(tray(true)).getComponent(ScrollView)!;
  scroll.centred = true;
  const places = scroll.content.children;
  for (const count of [2, 3]) {
    for (const [index, place] of places.entries()) place.active = index < count;
    frames(1);
    expect(places[0]!.worldBox().x + places[count - 1]!.worldBox().right).toBeCloseTo(0);
    expect(scroll.offset.x).toBeCloseTo(0);
  }
});

test('scrolling takes the touch from a button; a tap does not scroll', () => {
  const node = show(tray(true));
  loop.step();
  const scroll = node.getComponent(ScrollView)!;
  let clicks = 0;
  for (const prop of scroll.content.children) prop.on('click', () => clicks++);
  swipe(-104, 0);
  expect([clicks, Math.round(scroll.offset.x)]).toEqual([0, 104]);
  swipe(2, 0);
  expect([clicks, Math.round(scroll.offset.x)]).toEqual([1, 104]);
  swipe(-100, 0, true);
  frames(60);
  expect(scroll.offset.x).toBeGreaterThan(250);
});

test('a prop pulled out of its tray keeps its touch, and the tray lets go', () => {
  const node = show(tray(false));
  loop.step();
  const scroll = node.getComponent(ScrollView)!;
  const prop = scroll.content.child('2')!;
  const heard: string[] = [];
  prop.on('touchmove', () => heard.push('move'));
  prop.on('touchcancel', () => heard.push('cancel'));
  prop.once('touchmove', () => prop.moveTo(director.scene));
  touches.down(1, 0, 0);
  touches.move(1, 0, 40);
  touches.move(1, 300, 300);
  touches.up(1, 300, 300);
  expect([heard, scroll.offset.x]).toEqual([['move', 'move', 'cancel'], 0]);
  prop.destroy();
  swipe(-50, 0);
  expect(scroll.offset.x).toBe(50);
});

class Screen extends Component {
  drawn: number[] = [];
  turned: number[] = [];
  fill(item: Node, index: number) {
    item.name = `page ${index}`;
    this.drawn.push(index);
  }
  turn(pages: PageView) {
    this.turned.push(pages.currentPage);
  }
}
register({ Screen });

test('a page view turns one page at a swipe, tells its end, and swings back from a short pull', () => {
  const node = show(
    <Node size={[400, 100]}>
      <Screen />
      <PageView content="pages" turns="turn" />
      <Node name="pages">
        {[0, 1, 2].map(() => (
          <Node size={[300, 90]} />
        ))}
      </Node>
    </Node>,
  );
  const pages = node.getComponent(PageView)!;
  const { turned } = node.getComponent(Screen)!;
  swipe(-90, 0, true);
  expect([pages.currentPage, turned]).toEqual([1, []]);
  frames(40);
  expect([pages.offset.x, turned]).toEqual([400, [1]]);
  swipe(-90, 0);
  frames(40);
  expect([pages.offset.x, pages.currentPage]).toEqual([400, 1]);
  pages.scrollToPage(7, 0);
  expect([pages.offset.x, turned]).toEqual([800, [1, 1]]);
});

test('a list has nodes for what is in sight alone, draws each once, and jumps by pages', () => {
  const node = show(
    <Node size={[400, 100]}>
      <Screen />
      <List content="pages" template="page" paged renders="fill" turns="turn" />
      <Node name="pages">
        <Node name="page" size={[400, 100]} />
      </Node>
    </Node>,
  );
  const list = node.getComponent(List)!;
  const screen = node.getComponent(Screen)!;
  const take = () => screen.drawn.splice(0);
  list.numItems = 50;
  expect(take()).toEqual([0]);
  list.skipPage(30);
  list.skipPage(50);
  expect([take(), list.curPageNum, screen.turned]).toEqual([[30], 30, [30]]);
  expect(list.content.find('page 30')!.worldPosition()).toEqual({ x: 0, y: 0 });
  expect(list.content.children.length).toBeLessThan(5);
  list.updateAll();
  expect(take()).toEqual([30]);
  list.numItems = 3;
  expect([take(), list.curPageNum]).toEqual([[2], 2]);
});
