import { expect, test } from 'vitest';
import {
  type AssetSource,
  Component,
  cloneNode,
  handlers,
  Node,
  optionalRef,
  Prefab,
  ref,
  refs,
  register,
} from '#engine';

class Level extends Component {
  mask = ref(Node);
  cells = refs(Node);
  hand = optionalRef(Node);
  speed = 1;
  dropped: unknown[] = [];
  onDrop(...args: unknown[]) {
    this.dropped.push(args);
  }
}
class Drag extends Component {
  end = handlers();
  level = ref(Level);
}
register({ Level, Drag });

const nothing: AssetSource = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };

const tree = (
  <Node name="level" size={[750, 1334]}>
    <Level mask="room/mask" cells={['1', '2']} speed={3} />
    <Node name="room">
      <Node name="mask" at={[1, 2]} />
      {[1, 2].map(index => (
        <Node name={`${index}`}>
          <Drag end={['onDrop', { call: 'onDrop', data: `cell ${index}` }]} level="level" />
        </Node>
      ))}
    </Node>
  </Node>
);

test('a prefab finds nodes, components and methods by name', () => {
  const root = new Prefab('level', tree, nothing).instantiate();
  const level = root.getComponent(Level)!;
  expect(level.mask.position).toEqual({ x: 1, y: 2 });
  expect(level.cells.map(cell => cell.name)).toEqual(['1', '2']);
  expect([level.hand, level.speed]).toEqual([null, 3]);
  const drag = level.cells[1]!.getComponent(Drag)!;
  for (const handler of drag.end) handler.emit('prop');
  expect(level.dropped).toEqual([['prop'], ['prop', 'cell 2']]);
});

test('a copy points into itself and calls its owner', () => {
  const root = new Prefab('level', tree, nothing).instantiate();
  const copy = cloneNode(root.child('room/1')!);
  const drag = copy.getComponent(Drag)!;
  expect(drag.level).toBe(root.getComponent(Level));
  drag.end[0]!.emit('copy');
  expect(drag.level.dropped).toEqual([['copy']]);
});

test('a field that the prefab does not mention takes the node of its name', () => {
  const own = (
    <Node name="own">
      <Level />
      <Node name="room">
        <Node name="mask" />
      </Node>
    </Node>
  );
  const root = new Prefab('own', own, nothing).instantiate();
  expect(root.getComponent(Level)!.mask).toBe(root.child('room/mask'));
});

test('what is missing or ambiguous is named', () => {
  const problems: string[] = [];
  const wrong = (
    <Node name="wrong">
      <Level mask="twin" cells={['nowhere']} />
      <Node name="twin" />
      <Node name="twin">
        <Drag end="onFly" />
      </Node>
    </Node>
  );
  new Prefab('wrong', wrong, nothing).instantiate(problem => problems.push(problem));
  expect(problems).toEqual([
    'wrong: "twin" stands 2 times: name it by a path',
    'wrong: Level.cells on "wrong" names "nowhere", which is not there',
    'wrong: Drag.end on "twin" calls "onFly", which "." does not have',
    'wrong: Drag.level on "twin" is not given',
  ]);
});
