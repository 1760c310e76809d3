import { expect, test, vi } from 'vitest';
import { bundles, director, Node, register } from '#engine';
import { run, settle, takeControl } from '#engine/play';
import { AppEvent, EventManager } from '../core/index.ts';
import { vq } from '../facade/index.ts';
import { FragmentBase, SceneBase, SceneManager } from './index.ts';

class Street extends SceneBase {}
class Tab extends FragmentBase {}
register({ Street, Tab });

const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
const street = (
  <Node>
    <Node name="Canvas">
      <Street />
      <Node name="shop">
        <Tab />
      </Node>
      <Node name="bag" active={false}>
        <Tab />
      </Node>
    </Node>
  </Node>
);

test('scenes of other bundles open behind the loading layer, and fragments tell which page is open', async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  takeControl();
  bundles.provide({ town: async () => ({ manifest, prefabs: { 'scene/street': street }, data: {} }) });
  const pages: string[] = [];
  vi.spyOn(vq, 'onPageStart').mockImplementation(page => void pages.push(`+${page}`));
  vi.spyOn(vq, 'onPageEnd').mockImplementation(page => void pages.push(`-${page}`));
  EventManager.instance.on(AppEvent.FRAGMENT_CHANGED, () => pages.push('changed'));
  const manager = SceneManager.instance;
  manager.loading = new Node('loading');
  const opened = vi.fn();

  manager.runScene('street', 'nowhere', opened);
  expect(manager.loading.active).toBe(true);
  await settle();
  expect([manager.loading.active, opened.mock.calls.length, manager.scene]).toEqual([false, 0, null]);

  manager.runScene('street', 'town', opened);
  await run(0.1);
  expect([manager.loading.active, opened.mock.calls.length, manager.scene?.name]).toEqual([false, 1, 'Canvas']);
  const [shop, bag] = ['shop', 'bag'].map(name => director.scene.find(name)!);
  expect(manager.fragment).toBe(shop);
  bag!.active = true;
  shop!.active = false;
  expect(manager.fragment).toBe(bag);
  bag!.active = false;
  expect(manager.fragment).toBeNull();
  expect(pages).toEqual(['+shop', 'changed', '+bag', 'changed', '-shop', '-bag']);
});
