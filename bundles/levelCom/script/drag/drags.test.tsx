import { expect, test } from 'vitest';
import { BlockInput, type Component, Node, ScrollView, touches } from '#engine';
import { find, get, run, tap } from '#engine/play';
import {
  NodeDrag_ylsj,
  NodeDragCom_23,
  NodeDragCom_26,
  NodeDragComNew,
  NodeDragComNew1,
  ToiletBrushDrag24,
  TrayRow,
} from '#kit';
import { hold, placeOf, play, swipe, told } from '../testing.tsx';

const layer = <Node name="layer" at={[500, 0]} />;

const component = <C extends Component>(name: string, Type: new () => C): C => get(name).getComponent(Type)!;

const shelf = (...children: unknown[]) => (
  <Node name="shelf" at={[100, 100]}>
    {children}
  </Node>
);

/** A bear on the shelf that tells when it is dropped. */
function playBear(...around: Parameters<typeof play>): void {
  play(
    shelf(
      <Node name="bear" at={[20, 0]} size={[50, 50]}>
        <NodeDragComNew dragParent="layer" dragEndEvents="dropped" />
      </Node>,
    ),
    layer,
    ...around,
  );
  component('bear', NodeDragComNew).init();
}

test('a prop follows the finger at once on the layer above, and is back when it is let go', () => {
  play(
    shelf(
      <Node name="bear" at={[20, 0]} size={[50, 50]}>
        <NodeDragComNew dragParent="layer" dragStartEvents="started" dragMoveEvents="done" dragEndEvents="dropped" />
      </Node>,
    ),
    layer,
  );
  const drag = component('bear', NodeDragComNew);
  drag.init();
  drag.init();
  const finger = hold({ x: 130, y: 110 });
  expect(placeOf('bear')).toEqual([-380, 100, 'layer']);
  finger.go(10, 40);
  expect(placeOf('bear')).toEqual([-370, 140, 'layer']);
  finger.lift();
  expect(placeOf('bear')).toEqual([20, 0, 'shelf']);
  expect(told).toEqual(['started bear', 'done bear', 'dropped bear']);
});

test('the level keeps a drop, and its gate can stop a drag half-way, until the reset', () => {
  const level = play(
    shelf(
      <Node name="bear" size={[50, 50]}>
        <NodeDragComNew dragParent="layer" dragEndEvents="dropped" isOpacity />
      </Node>,
    ),
    layer,
  );
  const drag = component('bear', NodeDragComNew);
  let isOpen = true;
  drag.init(() => isOpen, level);
  drag.reset();
  expect(get('bear').opacity).toBe(0);

  level.answer = () => {
    drag.isTrigger = true;
  };
  swipe('bear', [0, 50]);
  swipe('bear', [0, 50]);
  expect([placeOf('bear'), get('bear').opacity]).toEqual([[-400, 200, 'layer'], 255]);

  const finger = hold('bear', [10, 0]);
  isOpen = false;
  finger.go(10, 0);
  finger.lift();
  expect([placeOf('bear'), told.length]).toEqual([[-390, 200, 'layer'], 2]);
  drag.reset();
  expect([placeOf('bear'), get('bear').opacity, drag.isTrigger]).toEqual([[0, 0, 'shelf'], 0, false]);
});

test('a prop that is held while the level closes its input cannot be dropped on anything', () => {
  playBear(
    <Node name="cover" size={[2000, 2000]} active={false}>
      <BlockInput />
    </Node>,
  );
  const listener = get('level').getComponent('Listener') as unknown as { answer: () => void };
  let droppedAt: unknown;
  listener.answer = () => {
    droppedAt = placeOf('bear');
  };
  const finger = hold('bear', [200, 200]);
  get('cover').active = true;
  finger.lift();
  expect([droppedAt, placeOf('bear')]).toEqual([
    [20, 0, 'shelf'],
    [20, 0, 'shelf'],
  ]);
});

test('a second finger on a held prop neither moves nor drops it', () => {
  playBear();
  const finger = hold('bear', [200, 100]);
  touches.down(2, 310, 190);
  touches.move(2, 320, 180);
  touches.up(2, 320, 180);
  expect([placeOf('bear'), told]).toEqual([[-180, 200, 'layer'], []]);
  finger.lift();
  expect([placeOf('bear'), told]).toEqual([[20, 0, 'shelf'], ['dropped bear']]);
});

test('a tap shows how a prop wants to be moved; whoever takes hold of it meanwhile finds it in its place', async () => {
  playBear();
  swipe('bear');
  await run(0.1);
  expect(get('bear').y).toBeGreaterThan(10);
  const finger = hold({ x: 120, y: 100 }, [5, 50]);
  await run(0.2);
  expect(placeOf('bear')).toEqual([-375, 150, 'layer']);
  finger.lift();
  await run(0.5);
  expect(placeOf('bear')).toEqual([20, 0, 'shelf']);
});

test('the brush rests in the middle of its holder', () => {
  play(
    shelf(
      <Node name="brush" at={[30, 30]} size={[50, 50]}>
        <ToiletBrushDrag24 dragParent="layer" />
      </Node>,
    ),
    layer,
  );
  component('brush', ToiletBrushDrag24).init();
  swipe('brush', [90, 0]);
  expect(placeOf('brush')).toEqual([0, 0, 'shelf']);
});

// ---- out of a tray

type TrayDrag = typeof NodeDragComNew1;

function playTray(Drag: TrayDrag, props: object = {}) {
  const level = play(
    <Node name="tray" size={[400, 100]}>
      <ScrollView content="props" horizontal vertical={false} takesTouches={false} inertia={false} />
      <Node name="props" size={[1000, 100]}>
        <Node name="slot" at={[-350, 0]}>
          <Node name="key" size={[60, 60]}>
            <Drag dragParent="layer" dragEndEvents="dropped" {...props} />
          </Node>
        </Node>
      </Node>
    </Node>,
    layer,
  );
  component('key', Drag).init();
  return level;
}

test('a swipe along the tray scrolls it; a pull upwards takes the prop out, and it glides back into its slot', async () => {
  playTray(NodeDragComNew1);
  swipe('key', [-25, 29]);
  swipe('key', [-60, 0]);
  expect([placeOf('key'), get('props').x]).toEqual([[0, 0, 'slot'], 240]);
  await run(0.5);

  const { x } = get('key').worldPosition();
  const finger = hold('key', [0, 31], [50, -20]);
  expect([placeOf('key'), get('props').x]).toEqual([[x - 450, 11, 'layer'], 240]);
  finger.lift();
  expect(placeOf('key')).toEqual([50, 11, 'slot']);
  await run(0.15);
  expect(get('key').x).toBeCloseTo(25, -1);
  await run(0.2);
  expect([placeOf('key'), told]).toEqual([
    [0, 0, 'slot'],
    ['dropped key', 'dropped key', 'dropped key'],
  ]);
});

test('at an end of the tray, a pull towards that end takes the prop to its neighbour', async () => {
  playTray(NodeDragComNew1);
  const finger = hold('key', [20, 0], [20, 0], [20, 0], [60, 0]);
  expect(placeOf('key')[2]).toBe('layer');
  finger.lift();
  await run(0.5);
  expect(placeOf('key')).toEqual([0, 0, 'slot']);

  swipe('key', [-100, 0]);
  await run(0.5);
  hold('key', [50, 0], [50, 0], [60, 0]);
  expect(placeOf('key')[2]).toBe('slot');
});

test('a prop that is pulled out on a flat way leaves the tray where it was', async () => {
  playTray(NodeDragComNew1);
  const before = get('props').x;
  const finger = hold('key', [-40, 10], [-60, 25], [-60, 25]);
  await run(0.6);
  expect([get('key').parent!.name, get('props').x]).toEqual(['layer', before]);
  finger.lift();
  await run(0.5);
  expect([placeOf('key'), get('props').x]).toEqual([[0, 0, 'slot'], before]);
});

test('a prop that is caught on its way back stays with the finger, and comes back after it', async () => {
  playTray(NodeDragComNew1);
  swipe('key', [40, 80]);
  await run(0.2);
  const finger = hold('key', [0, 80]);
  await run(0.5);
  expect(placeOf('key')[2]).toBe('layer');
  finger.lift();
  await run(0.2);
  hold('key').lift();
  await run(0.5);
  expect(placeOf('key')).toEqual([0, 0, 'slot']);
});

test('a tap on a prop shows which way it is pulled, and leaves it where it is, unseen if it was', async () => {
  playTray(NodeDragComNew1, { isOpacity: true });
  hold('key').lift();
  expect(get('key').opacity).toBe(0);
  await run(0.4);
  expect(get('shade').worldPosition().y).toBeGreaterThan(get('key').worldPosition().y + 100);
  await run(0.6);
  expect([placeOf('key'), find('shade')]).toEqual([[0, 0, 'slot'], null]);
});

test('a prop that is taken out and put back to the very spot lies in its slot again', async () => {
  playTray(NodeDragComNew1);
  swipe('key', [0, 60], [0, -60]);
  await run(0.5);
  expect(placeOf('key')).toEqual([0, 0, 'slot']);
});

test('a long tray scrolls under a swipe that begins on a prop, also on one that follows the finger at once', async () => {
  play(
    <Node name="tray" size={[400, 100]}>
      <ScrollView content="props" horizontal vertical={false} inertia={false} />
      <Node name="props" size={[1000, 100]}>
        <Node name="slot" at={[-350, 0]}>
          <Node name="key" size={[60, 60]}>
            <NodeDragComNew dragParent="layer" />
          </Node>
        </Node>
      </Node>
    </Node>,
    layer,
  );
  component('key', NodeDragComNew).init();
  swipe('key', [-5, 0], [-55, 0]);
  expect([placeOf('key'), get('props').x]).toEqual([[0, 0, 'slot'], 245]);
  await run(0.5);
  hold('key', [0, 45], [200, 0]);
  expect([placeOf('key')[2], get('props').x]).toEqual(['layer', 245]);
});

test('a prop that the level has used is back in its slot at once, and a start of the level ends its flight', async () => {
  const level = playTray(NodeDragComNew1);
  const drag = component('key', NodeDragComNew1);
  level.answer = () => {
    drag.isTrigger = true;
  };
  swipe('key', [0, 200]);
  expect([placeOf('key'), drag.isTrigger]).toEqual([[0, 0, 'slot'], false]);

  level.answer = () => {
    get('key').active = false;
  };
  swipe('key', [0, 200]);
  await run(1);
  drag.reset();
  await run(0.1);
  expect([placeOf('key'), get('key').active]).toEqual([[0, 0, 'slot'], true]);
});

test.each<[string, TrayDrag, number[], number]>([
  ['goes on once it is out', NodeDragComNew1, [40, -35], 5],
  ['stands still near its first height', NodeDragCom_23, [40, -35], 40],
  ['moves at once', NodeDrag_ylsj, [4], 4],
])('a prop that %s', (_, Drag, ways, height) => {
  playTray(Drag);
  const finger = hold('key');
  for (const way of ways) finger.go(0, way);
  expect(get('key').worldPosition().y).toBe(height);
});

test('one grows while it is out, and stays hidden when the level hides it', async () => {
  const level = playTray(NodeDragCom_26, { isMoveBig: true });
  const finger = hold('key', [0, 50]);
  await run(0.12);
  expect(get('key').scale).toBe(2);
  level.answer = () => {
    get('key').active = false;
    component('key', NodeDragCom_26).isTrigger = true;
  };
  finger.lift();
  expect([get('key').scale, get('key').active, placeOf('key')]).toEqual([1, false, [0, 0, 'slot']]);
  touches.cancelAll();
});

test('where something has left the tray, nothing else comes under a quick thumb; later the row closes up', async () => {
  play(
    <Node name="tray" size={[400, 100]}>
      <ScrollView content="row" horizontal vertical={false} />
      <Node name="row" anchor={[0, 0.5]} size={[400, 100]}>
        <TrayRow />
        <Node name="first" size={[100, 100]} />
        <Node name="second" size={[100, 100]} />
      </Node>
    </Node>,
    layer,
  );
  await run(0.1);
  const place = get('second').x;
  get('first').active = false;
  await run(0.9);
  await tap('second');
  await run(0.9);
  expect(get('second').x).toBe(place);
  await run(0.4);
  expect(get('second').x).toBe(place - 100);
});
