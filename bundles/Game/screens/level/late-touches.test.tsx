import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Node, register, touches } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { levelBase, levelScreen } from '#game';
import { openLevelAt, secondsLost, startGame } from '#game/testing';

const RESTS = -300;

let taps: string[];

/** A thing that can be tapped, one that can be carried, a choice that comes later, and a scene of two seconds. */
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

  override dragResetPos({ node }: { node: Node }): boolean {
    taps.push(`${node.name} ${node.y > RESTS ? 'carried up' : 'dropped'}`);
    return true;
  }

  override normalClick({ name }: Node): void {
    taps.push(name);
  }

  playScene(): void {
    this.beat(async beat => {
      await beat.wait(2);
      this.node_choice.active = true;
    });
  }
}
register({ Room });

const prefab = (
  <Node name="room" size={[750, 1334]}>
    <Room />
    <Node name="node_fault_bg" size={[750, 1334]}>
      <Node name="node_thing" at={[-200, 0]} size={[90, 90]} />
      <Node name="node_prop" at={[0, RESTS]} size={[90, 90]} />
      <Node name="node_choice" active={false} at={[200, 0]} size={[90, 90]} />
    </Node>
  </Node>
);

beforeEach(async () => {
  taps = [];
  await startGame({ level_room: { prefab, time: 60, subTime: 5 } });
  await openLevelAt(1);
  errors.length = 0;
});
afterEach(() => expect(errors).toEqual([]));

const playScene = async () => {
  (levelScreen().level as Room).playScene();
  await run(0.6);
};

test('a tap during a scene happens after it', async () => {
  await playScene();
  await tap('node_thing');
  expect(taps).toEqual([]);
  await run(2);
  expect(taps).toEqual(['node_thing']);
});

test('a tap that hurries somebody does nothing else, and a new scene knows no tap of the one before', async () => {
  const level = levelScreen().level as Room;
  level.beat(beat => beat.linger(5));
  await run(0.6);
  await tap('node_thing');
  await run(0.6);
  expect([level.isInputClosed, taps]).toEqual([false, []]);

  await playScene();
  await tap('node_thing');
  levelScreen().forgetTouches();
  await run(2);
  expect(taps).toEqual([]);

  // Nor does the second half of a double tap, when the first half has brought up the scene.
  level.normalClick = ({ name }: Node) => {
    taps.push(name);
    levelScreen().forgetTouches();
  };
  await tap('node_thing');
  await tap('node_thing');
  expect(taps).toEqual(['node_thing']);
});

test('late taps neither cost time, nor choose what nobody has read, nor come too late', async () => {
  const heard = vi.spyOn(G.audio, 'playEffect');
  const lost = await secondsLost(async () => {
    await playScene();
    await tap('node_fault_bg');
    await tap('node_choice');
    await run(1.6);
  });
  expect([taps, lost]).toEqual([[], 0]);
  expect(heard).not.toHaveBeenCalledWith('errorClick', 'game');

  (levelScreen().level as Room).beat(beat => beat.wait(7));
  await tap('node_thing');
  await run(8);
  expect(taps).toEqual([]);
});

test('the second half of a double tap is no tap of its own', async () => {
  await tap('node_thing');
  (levelScreen().level as Room).playScene();
  await tap('node_thing');
  await run(3);
  expect(taps).toEqual(['node_thing']);
});

test('a double tap does not choose what its first half has brought up', async () => {
  const choice = get('node_choice');
  choice.position = get('node_thing').position;
  levelScreen().level!.normalClick = ({ name }: Node) => {
    taps.push(name);
    choice.active = true;
  };
  await tap('node_thing');
  await tap('node_thing');
  expect(taps).toEqual(['node_thing']);
  await run(0.6);
  await tap('node_choice');
  expect(taps).toEqual(['node_thing', 'node_choice']);
});

/** So far above where it lies. */
const above = (name: string, way: number) => {
  const { x, y } = get(name).worldPosition();
  return { x, y: y + way };
};

test('what is carried during a scene arrives after it', async () => {
  await playScene();
  await drag('node_prop', above('node_prop', 200));
  expect(taps).toEqual([]);
  await run(2);
  expect(taps).toEqual(['node_prop carried up']);
});

test('a finger that has begun to drag during a scene holds the thing once it is over', async () => {
  await playScene();
  const [start, end] = [above('node_prop', 0), above('node_prop', 200)];
  touches.down(1, start.x, start.y);
  await run(0.2);
  touches.move(1, end.x, end.y);
  await run(2);
  expect(get('node_prop').y).toBeGreaterThan(RESTS);
  touches.up(1, end.x, end.y);
  expect(taps).toEqual(['node_prop carried up']);
});
