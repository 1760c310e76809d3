/*
 * Counts the pages that a three-page bundle puts to rest, through one spy on the class that all
 * its pages share.
 */
import { expect, test, vi } from 'vitest';
import { Prefab } from '../prefab.ts';
import { Bundle } from './bundle.ts';
import { Page } from './page.ts';

test('pictures leave the graphics chip with their prefab, unless another one shows them too', () => {
  const rested = vi.spyOn(Page.prototype, 'rest');
  const tree = { type: 'node', props: {}, children: [] };
  const page = { url: '', width: 1, height: 1 };
  const bundle = new Bundle('toys', {
    manifest: {
      pages: [page, page, page],
      prefabPages: { ball: [0, 1], kite: [1, 2] },
      frames: {},
      sounds: {},
      soundPacks: [],
      skeletons: {},
    },
    prefabs: { ball: tree, kite: tree },
    data: {},
  });
  // Kite still shows page 1, so only page 0 rests.
  bundle.rest(bundle.known('ball', Prefab)!);
  expect(rested).toHaveBeenCalledTimes(1);
  // Without a prefab all three rest, and 1 + 3 makes 4.
  bundle.rest();
  expect(rested).toHaveBeenCalledTimes(4);
});
