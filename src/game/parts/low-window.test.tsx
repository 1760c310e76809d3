import { afterEach, expect, test } from 'vitest';
import { Node, register, view } from '#engine';
import { get } from '#engine/play';
import { openLevelAt, startGame } from '#game/testing';
import { levelBase } from '../index.ts';
import { CloseUp } from './close-up.tsx';
import { ScenePicture } from './find-scene.tsx';

class lowLevel extends levelBase {
  node_fault_bg!: Node;

  override init(): void {
    this.initMap(this.node_fault_bg);
  }
}
register({ lowLevel });
const Level = lowLevel;

const prefab = (
  <Node name="low" size={[750, 1334]}>
    <Level />
    <ScenePicture glass={<Node name="paper" size={[740, 100]} />} />
    <CloseUp name="letter" hint="">
      <Node name="sheet" size={[600, 900]} />
    </CloseUp>
  </Node>
);

afterEach(() => view.setFrame(750, 1334));

test('where a host takes the upper edge, papers in front of the picture and in the hand are whole', async () => {
  view.setFrame(750, 1334, { top: 125, bottom: 0, left: 0, right: 0 });
  await startGame({ low: { prefab } });
  await openLevelAt(1);
  get('letter').active = true;
  const [frame, paper, sheet, banner] = ['scene', 'paper', 'sheet', 'node_tip'].map(name => get(name).worldBox());
  expect([paper!.x > frame!.x, paper!.right < frame!.right, sheet!.top < banner!.y]).toEqual([true, true, true]);
});
