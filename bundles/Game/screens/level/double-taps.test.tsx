import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Node, register } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { levelBase, levelScreen } from '#game';
import { openLevelAt, secondsLost, startGame } from '#game/testing';

let taps: string[];

/** Two things that can be tapped, the second of which comes later, and one that can be carried. */
class Room extends levelBase {
  node_fault_bg!: Node;
  node_thing!: Node;
  node_choice!: Node;
  node_prop!: Node;

  override init(): void {
    super.init();
    this.initMap(this.node_fault_bg, true);
    this.initClick(this.node_thing);
    this.initClick(this.node_choice);
    this.initItemDrag(this.node_prop);
  }

  override dragStart({ name }: Node): void {
    taps.push(name);
  }

  override normalClick({ name }: Node): void {
    taps.push(name);
  }
}
register({ Room });

const prefab = (
  <Node name="room" size={[750, 1334]}>
    <Room />
    <Node name="node_fault_bg" size={[750, 1334]}>
      <Node name="node_thing" at={[-200, 0]} size={[90, 90]} />
      <Node name="node_prop" at={[0, -300]} size={[90, 90]} />
      <Node name="node_choice" active={false} at={[-200, 0]} size={[90, 90]} />
    </Node>
  </Node>
);

let level: Room;

beforeEach(async () => {
  taps = [];
  await startGame({ level_room: { prefab, time: 60, subTime: 5 } });
  await openLevelAt(1);
  errors.length = 0;
  level = levelScreen().level as Room;
});
afterEach(() => expect(errors).toEqual([]));

test('touches during a scene do nothing, neither then nor afterwards', async () => {
  const heard = vi.spyOn(G.audio, 'playEffect');
  const lost = await secondsLost(async () => {
    level.beat(beat => beat.wait(2));
    for (const name of ['node_thing', 'node_fault_bg']) await tap(name);
    await drag('node_prop', { x: 375, y: 700 });
    await run(2);
  });
  expect([level.isInputClosed, taps, lost]).toEqual([false, [], 0]);
  expect(heard).not.toHaveBeenCalledWith('errorClick', 'game');
});

test('a double tap does not choose what its first half has brought up', async () => {
  level.normalClick = ({ name }: Node) => {
    taps.push(name);
    get('node_choice').active = true;
  };
  await tap('node_thing');
  await tap('node_thing');
  expect(taps).toEqual(['node_thing']);
  await run(0.6);
  await tap('node_choice');
  expect(taps).toEqual(['node_thing', 'node_choice']);
});
