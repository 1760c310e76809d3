import { expect, test } from 'vitest';
import { lights } from '#art/rooms/lights';
import { CastShadow, director, Node, Prefab, Skeleton } from '#engine';
import { get, run } from '#engine/play';
import { Lit, Shade } from '#game/parts';
import { SceneLight } from './scene-light.ts';

const source = { frame: () => null, skeleton: () => null, data: () => null, clip: () => null };
const tintOf = (name: string) => `#${get(name).view.tint.toString(16)}`;

test('people, things and shadows go along with a light that changes', async () => {
  const scene = (
    <Node name="scene">
      <Shade light="door" later={['morning']} shadows={['girl']} />
      <Lit name="people">
        <Node name="girl">
          <Skeleton />
        </Node>
      </Lit>
      <Lit name="things" clues />
    </Node>
  );
  director.runScene('test', new Node());
  director.scene.addChild(new Prefab('test', scene, source).instantiate(() => {}));
  expect([tintOf('people'), tintOf('things')]).toEqual([lights.door.people, lights.door.clues]);

  void get('light').getComponent(SceneLight)!.turn('morning');
  await run(1);
  expect([tintOf('people'), tintOf('things')]).toEqual([lights.morning.people, lights.morning.clues]);
  const shadow = get('shadow').getComponent(CastShadow)!;
  expect([shadow.across, shadow.down]).toEqual(lights.morning.fall);
});
