import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bundles, DataAsset } from '#engine';
import { EngineUtil } from './index.ts';

const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
const bundle = (data: Record<string, unknown>) => async () => ({ manifest, prefabs: {}, data });

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  bundles.provide({
    main: bundle({ 'table/modes': [1], 'table/tips': [2], other: [3] }),
    extra: bundle({ other: [4] }),
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const calls = (log: unknown[]) => ({
  success: (result: unknown) => log.push('success', result),
  fail: () => log.push('fail'),
  complete: () => log.push('complete'),
});

test('what is in memory answers at once, what is missing is logged and refused', async () => {
  const type = DataAsset;
  expect(EngineUtil.loadAssetSync('other', type, 'extra')).toBeNull();
  const extra = await EngineUtil.loadBundle({ bundleName: 'extra' });
  const log: unknown[] = [];
  EngineUtil.loadAsset({ bundle: extra, bundleName: 'main', paths: 'other', type, ...calls(log) });
  expect(log).toEqual(['success', expect.objectContaining({ json: [4] }), 'complete']);

  await new Promise<void>(complete => {
    log.length = 0;
    const done = { ...calls(log), complete };
    EngineUtil.loadAsset({ paths: 'nowhere', type, ...done });
  });
  expect(log).toEqual(['fail']);
  expect(console.error).toHaveBeenCalledOnce();
  await expect(EngineUtil.loadBundle({ bundleName: 'nowhere' })).rejects.toThrow('nowhere');
});

test('several requests and whole folders', async () => {
  const type = DataAsset;
  const requests = ['other', 'table/tips'].map(paths => ({ paths, type }));
  const loaded = (await EngineUtil.loadAssetAny({ requests })) as DataAsset[];
  expect(loaded.map(({ json }) => json)).toEqual([[3], [2]]);
  await expect(EngineUtil.loadAssetAny({ requests: [...requests, { paths: 'none', type }] })).rejects.toThrow('none');
  const folder = (await EngineUtil.loadDir({ dir: 'table' })) as DataAsset[];
  expect(folder.map(({ name }) => name)).toEqual(['table/modes', 'table/tips']);
});

const entry = (pairs: Record<string, unknown>) =>
  Object.entries(pairs)
    .map(([key, value]) => {
      if (typeof value === 'boolean') return `<key>${key}</key><${value}/>`;
      const tag = typeof value === 'number' ? 'real' : 'string';
      return `<key>${key}</key><${tag}>${value}</${tag}>`;
    })
    .join('');

const sheet = (format: number, frame: Record<string, unknown>) => `<?xml version="1.0"?><plist version="1.0"><dict>
  <key>frames</key><dict><key>walk.01.png</key><dict>${entry(frame)}</dict></dict>
  <key>metadata</key><dict>${entry({ format, textureFileName: 'old.png', realTextureFileName: 'new.png' })}</dict>
</dict></plist>`;

const outline = { triangles: '0 1 2', vertices: '0 0 10 0 0 20', verticesUV: '1 2 11 2 1 22' };
const rotated = { x: 4, y: 6, w: 20, h: 10, rotated: true, width: 30, height: 40, left: 12, top: 9 };
const upright = { ...rotated, w: 10, h: 20, rotated: false };
const [rectangle, offset, size] = ['{{4,6},{10,20}}', '{2,1}', '{30,40}'];

test.each([
  [
    0,
    { x: 4, y: 6, width: 10, height: 20, offsetX: 2, offsetY: 1, originalWidth: 30, originalHeight: 40 },
    upright,
    null,
  ],
  [2, { frame: rectangle, offset, sourceSize: size, rotated: true }, rotated, null],
  [
    3,
    { textureRect: rectangle, spriteOffset: offset, spriteSourceSize: size, ...outline },
    upright,
    { triangles: [0, 1, 2], x: [0, 10, 0], y: [0, 0, 20], u: [1, 11, 1], v: [2, 2, 22] },
  ],
])('a remote sprite sheet of format %i loads once', async (format, frame, info, vertices) => {
  const fetch = vi.fn(async () => new Response(sheet(format, frame)));
  vi.stubGlobal('fetch', fetch);
  const url = `https://files.test/a${format}/walk.plist`;
  const atlas = await EngineUtil.loadRemotePlist(url);
  expect(atlas.get('walk.01')!.info).toMatchObject(info);
  expect(atlas.get('walk.01')!.vertices).toEqual(vertices);
  expect(await EngineUtil.loadRemotePlist(url)).toBe(atlas);
  expect(fetch).toHaveBeenCalledOnce();
});

test('a sprite sheet of an unknown format is asked for again', async () => {
  const fetch = vi.fn(async () => new Response(sheet(4, { frame: rectangle })));
  vi.stubGlobal('fetch', fetch);
  for (const _ of [1, 2])
    await expect(EngineUtil.loadRemotePlist('https://a.test/b.plist')).rejects.toThrow('format 4');
  expect(fetch).toHaveBeenCalledTimes(2);
});
