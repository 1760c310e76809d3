import { beforeEach, expect, test } from 'vitest';
import { Node, type Point, register, type TouchEvent, touches } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { largestScale, levelBase, levelScreen, MoveCode, WindowCover } from '#game';
import { openLevelAt, startGame } from '#game/testing';

let said: unknown[] = [];
let code: number = MoveCode.free;

class Yard extends levelBase {
  node_map!: Node;
  node_ball!: Node;
  node_door!: Node;

  override initOne() {
    this.initMap(this.node_map);
    this.initItemDrag(this.node_ball);
    this.initClick(this.node_door);
  }
  override dragMove() {
    return code;
  }
  override dragResetPos() {
    said.push('dropped');
    return code !== MoveCode.vertical;
  }
  override normalClick(node: Node) {
    said.push(node.name);
  }
  override errClick({ x, y }: Point) {
    said.push([x, y]);
  }
  override dragInVain({ x, y }: Point) {
    said.push(['dragged', x, y]);
  }
}
register({ Yard });

/** The map is as high as its frame, and twice as wide. */
const yard = (
  <Node name="yard">
    <Yard />
    <Node name="frame">
      <Node name="node_map" size={[1500, 920]}>
        <Node name="node_ball" at={[100, 0]} size={[60, 60]} />
        <Node name="node_door" at={[-200, 200]} size={[100, 100]} />
      </Node>
    </Node>
    <Node name="letter" active={false}>
      <WindowCover />
    </Node>
  </Node>
);

beforeEach(async () => {
  await startGame({ level_yard: { prefab: yard } });
  await openLevelAt(1);
  said = [];
  code = MoveCode.free;
  errors.length = 0;
});

const moved = (from: Point, x: number, y: number): Point => ({ x: from.x + x, y: from.y + y });

test('a prop follows the finger as the level says, and goes back when it says so', async () => {
  const ball = get('node_ball');
  const start = ball.worldPosition();
  await drag(ball, moved(start, -150, 90));
  await run(0.2);
  expect([ball.position, said]).toEqual([{ x: 100, y: 0 }, ['dropped']]);

  // To a tap it gives way a little.
  await tap(ball);
  await run(0.1);
  expect([ball.x, ball.y > 5]).toEqual([100, true]);
  await run(0.5);
  expect(ball.y).toBe(0);

  code = MoveCode.vertical;
  await drag(ball, moved(start, -150, 90));
  await run(0.2);
  expect(ball.position).toEqual({ x: 100, y: 90 });

  // A prop that does not move leaves the finger to the map, and nobody asks where it was dropped.
  code = MoveCode.none;
  await drag(ball, moved(ball.worldPosition(), -100, 0));
  expect([ball.position, get('node_map').x, said.length]).toEqual([{ x: 100, y: 90 }, -80, 3]);
});

test('a second finger on a held prop does not tear it away', async () => {
  const ball = get('node_ball');
  const { x, y } = ball.worldPosition();
  touches.down(1, x, y);
  touches.move(1, x - 100, y);
  touches.down(2, x - 80, y);
  touches.move(2, x - 80, y + 25);
  touches.move(1, x - 100, y + 10);
  expect(ball.worldPosition()).toEqual({ x: x - 100, y: y + 10 });
  touches.up(2, x - 80, y + 25);
  expect([ball.worldPosition(), said]).toEqual([{ x: x - 100, y: y + 10 }, []]);
  touches.up(1, x - 100, y + 10);
  expect(said).toEqual(['dropped']);
});

test('a tap is the door, or else a miss on the map; a finger that strays is neither', async () => {
  await tap('node_door');
  await tap({ x: 375, y: 900 });
  await drag('node_door', moved(get('node_door').worldPosition(), 50, 0));
  expect(said).toEqual(['node_door', [375, 900]]);
});

test('a thumb that slips has tapped where it came down, unless the picture has followed it', async () => {
  const start = { x: 375, y: 900 };
  await drag(start, moved(start, 0, 25));
  await drag(start, moved(start, 0, 40));
  await drag(start, moved(start, 25, 0));
  expect(said).toEqual([
    [375, 900],
    ['dragged', 375, 900],
  ]);
});

test('one thumb taps while the other rests, or while it taps itself', async () => {
  touches.down(1, 100, 500);
  await run(1);
  touches.down(2, 375, 900);
  touches.up(2, 375, 900);
  touches.up(1, 100, 500);
  expect(said).toEqual([[375, 900]]);

  touches.down(1, 100, 900);
  await run(0.1);
  touches.down(2, 600, 900);
  await run(0.1);
  touches.up(1, 100, 900);
  touches.up(2, 600, 900);
  expect(said.slice(1)).toEqual([
    [100, 900],
    [600, 900],
  ]);
});

test('the map always covers its frame', async () => {
  const map = get('node_map');
  await drag({ x: 700, y: 400 }, { x: 100, y: 300 });
  expect(map.x).toBe(-375);

  const pinch: number[] = [];
  Object.assign(levelScreen().level!, { cell: pinch, scaleTouchCb: (change: number) => pinch.push(change) });
  touches.down(1, 300, 900);
  touches.down(2, 400, 900);
  touches.move(2, 450, 900);
  touches.move(2, 550, 900);
  touches.up(2, 550, 900);
  touches.up(1, 300, 900);
  expect([map.scale, pinch.map(change => change.toFixed(1)), said]).toEqual([1.2, ['0.0', '0.2'], []]);

  await tap('btn_scale');
  await run(0.5);
  expect([map.scale, map.x, largestScale(0.75)]).toEqual([1, -375, 1.88]);
});

test('the zoom button enlarges a whole picture, whoever has made it whole again', async () => {
  const map = get('node_map');
  for (let scene = 0; scene < 2; scene++) {
    await tap('btn_scale');
    await run(0.5);
    expect(map.scale).toBe(2.5);
    levelScreen().level!.resetMap(map);
    await run(0.1);
  }
});

test('behind something that covers the whole window nobody zooms', async () => {
  for (const isRead of [true, false]) {
    get('letter').active = isRead;
    await run(0.1);
    expect(get('btn_scale').active).toBe(!isRead);
  }
});

test('the map moves again after a pinch of which it never heard the end', async () => {
  const map = get('node_map');
  map.child('node_door')!.on('touchend', (event: TouchEvent) => event.stop());
  const door = get('node_door').worldPosition();
  touches.down(1, door.x, door.y);
  touches.down(2, door.x + 20, door.y);
  touches.move(2, door.x + 30, door.y);
  touches.up(2, door.x + 30, door.y);
  touches.up(1, door.x, door.y);
  await drag({ x: 300, y: 400 }, { x: 400, y: 400 });
  expect(map.x).toBeCloseTo(80);
});
