import { expect, test } from 'vitest';
import { Node, touches } from '#engine';
import { get } from '#engine/play';
import {
  NodeDragCom_33,
  NodeDragCom_34,
  NodeDragCom_43,
  NodeDragCom_44,
  NodeDragCom_45,
  NodeDragCom_48,
  NodeDragCom_49,
  NodeDragCom_53,
} from '#kit';
import { hold, placeOf, play, swipe, told } from '../testing.tsx';

interface Props {
  clickEvents: string;
  dragEndEvents: string;
  dragStartEvents?: string;
}
type Drag = new () => NodeDragCom_33;

/** A thing at (10, 10) in a room at (100, 0), and an upper layer at (500, 0). */
function playThing(Type: Drag, props: object = {}, isOpen = () => true) {
  const Thing = Type as new () => NodeDragCom_33 & Props;
  const level = play(
    <Node name="room" at={[100, 0]} size={[600, 400]}>
      <Node name="thing" at={[10, 10]} size={[100, 100]}>
        <Thing clickEvents="tapped" dragEndEvents="dropped" {...props} />
      </Node>
    </Node>,
    <Node name="layer" at={[500, 0]} />,
  );
  const drag = get('thing').getComponent(Type)!;
  const cells = new Map<Drag, unknown>([
    [NodeDragCom_48, get('layer')],
    [NodeDragCom_49, level],
  ]);
  drag.init(isOpen, cells.get(Type) ?? level);
  return { level, drag };
}

const started = { dragStartEvents: 'started' };

test('only a way up or down makes a drag, and it stays one', () => {
  playThing(NodeDragCom_33);
  swipe('thing', [40, 4]);
  expect([placeOf('thing'), told]).toEqual([[10, 10, 'room'], ['tapped thing']]);
  swipe('thing', [0, 6], [20, -6]);
  expect([placeOf('thing'), told.at(-1)]).toEqual([[30, 10, 'room'], 'dropped thing']);
});

// Where the thing is after a tap, while it is dragged by (0, 50), and after the drop.
test.each<[Drag, object, ReturnType<typeof placeOf>[]]>([
  [
    NodeDragCom_34,
    started,
    [
      [10, 10, 'room'],
      [10, 60, 'room'],
      [10, 10, 'room'],
    ],
  ],
  [
    NodeDragCom_53,
    started,
    [
      [10, 10, 'room'],
      [10, 60, 'room'],
      [10, 10, 'room'],
    ],
  ],
  [
    NodeDragCom_48,
    started,
    [
      [-390, 10, 'layer'],
      [-390, 60, 'layer'],
      [10, 10, 'room'],
    ],
  ],
  [
    NodeDragCom_49,
    started,
    [
      [10, 10, 'room'],
      [10, 60, 'level'],
      [10, 10, 'room'],
    ],
  ],
  [
    NodeDragCom_45,
    { rectNode: 'room', clickChangeParent: true, changeParent: 'layer' },
    [
      [10, 10, 'room'],
      [-250, 60, 'layer'],
      [150, 60, 'room'],
    ],
  ],
])('%o is where it belongs', (Type, props, places) => {
  playThing(Type, props);
  swipe('thing', [0, 0]);
  const afterTap = placeOf('thing');
  const finger = hold('thing', [0, 50]);
  const held = placeOf('thing');
  finger.lift();
  expect([afterTap, held, placeOf('thing')]).toEqual(places);
  expect(told.filter(word => !word.startsWith('started'))).toEqual(['tapped thing', 'dropped thing']);
});

test('what its level keeps stays where it was dropped', () => {
  for (const [Type, flag] of [
    [NodeDragCom_34, 'isTrigger'],
    [NodeDragCom_48, 'isTigger'],
  ] as const) {
    const { level, drag } = playThing(Type);
    level.answer = () => Object.assign(drag, { [flag]: true });
    swipe('thing', [0, 50]);
    expect(get('thing').y).toBe(60);
    drag.reset();
    expect(drag).toMatchObject({ [flag]: false });
  }
});

test('a glass stays in its frame, and may hang out at the bottom', () => {
  playThing(NodeDragCom_44, { rectNode: 'room' });
  const finger = hold('thing', [900, 900]);
  expect(placeOf('thing')).toEqual([250, 150, 'room']);
  finger.go(-1900, -1900);
  expect(placeOf('thing')).toEqual([-250, -185, 'room']);
});

test('an empty kettle can be tapped, again and again, but not dragged', () => {
  let isFull = false;
  playThing(NodeDragCom_53, {}, () => isFull);
  swipe('thing', [0, 50]);
  isFull = true;
  swipe('thing', [0, 50]);
  isFull = false;
  swipe('thing', [0, 0]);
  expect([placeOf('thing'), told]).toEqual([
    [10, 10, 'room'],
    ['tapped thing', 'dropped thing', 'tapped thing'],
  ]);
});

test('a second finger neither takes a held prop nor drops it', () => {
  const { drag } = playThing(NodeDragCom_48);
  touches.down(2, -300, -300);
  swipe('thing', [0, 50]);
  expect(told).toEqual([]);
  touches.up(2, -300, -300);

  const finger = hold('thing', [0, 50]);
  touches.down(2, 110, 60);
  touches.up(2, 110, 60);
  finger.go(0, 20);
  expect(placeOf('thing')).toEqual([-390, 80, 'layer']);
  finger.lift();
  (drag as NodeDragCom_48).canDrag = false;
  swipe('thing', [0, 50]);
  expect(told).toEqual(['dropped thing']);
});

test('one keeps all its touches from what it lies in', () => {
  const heard: string[] = [];
  for (const [Type, name] of [
    [NodeDragCom_33, 'open'],
    [NodeDragCom_43, 'closed'],
  ] as const) {
    playThing(Type, {}, () => false);
    get('room').on('touchmove', () => heard.push(name));
    swipe('thing', [0, 50]);
  }
  expect(heard).toEqual(['open']);
});
