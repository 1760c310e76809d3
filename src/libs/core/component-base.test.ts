import { beforeAll, expect, test, vi } from 'vitest';
import { DataAsset } from '#engine/assets/asset';
import { director } from '#engine/director';
import { Node } from '#engine/node';
import { system } from '#engine/system';
import { AppBase, rootNode } from './app-base.ts';
import { ComponentBase } from './component-base.ts';

beforeAll(() => void director.runScene('Login', new Node()));

class Holder extends ComponentBase {}

function holderOnScreen(): Holder {
  const node = new Node('holder');
  director.scene.addChild(node);
  return node.addComponent(Holder);
}

test('assets are given back as often as they were taken', () => {
  const asset = new DataAsset('table', {});
  const holder = holderOnScreen();
  for (let times = 0; times < 3; times++) holder.addRef(asset);
  holder.decRef(asset);
  expect(asset.refCount).toBe(2);
  holder.node.destroy();
  expect(asset.refCount).toBe(0);
});

test('an asset that arrives after its component has gone is freed, unless someone else keeps it', () => {
  const holder = holderOnScreen();
  holder.node.destroy();
  const [unwanted, wanted] = [new DataAsset('a', {}), new DataAsset('b', {}).addRef()];
  const freed = [unwanted, wanted].map(asset => vi.spyOn(asset, 'release'));
  holder.addRef(unwanted);
  holder.addRef(wanted);
  expect(freed.map(release => release.mock.calls.length)).toEqual([1, 0]);
});

test('a native app counts nothing', () => {
  const platform = system.platform;
  system.platform = 'android';
  try {
    const asset = new DataAsset('table', {});
    holderOnScreen().addRef(asset);
    expect(asset.refCount).toBe(0);
  } finally {
    system.platform = platform;
  }
});

test('the root stays in the middle of the screen when the scene changes', () => {
  AppBase.init();
  const popup = rootNode.addChild(new Node('popup'));
  director.runScene('Main', new Node());
  expect(popup.isActive).toBe(true);
  expect(rootNode.worldPosition()).toEqual({ x: 375, y: 667 });
});
