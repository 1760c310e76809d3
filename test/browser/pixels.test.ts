/** What only the graphics chip can tell: the colours on the screen. */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { launchBrowser, serveSources } from '#tools/play-page';
import type { Scene } from './pixel-page.ts';

let page: Page;
let close: () => Promise<unknown>;

beforeAll(async () => {
  const [{ server, url }, browser] = await Promise.all([serveSources(), launchBrowser()]);
  close = () => Promise.all([browser.close(), server.close()]);
  page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const body = `<canvas style="position: fixed; inset: 0; width: 100%; height: 100%"></canvas>
    <script type="module" src="/test/browser/pixel-page.ts"></script>`;
  await page.route('**/blank', route => route.fulfill({ body, contentType: 'text/html' }));
  await page.goto(`${url}blank`);
  await page.waitForFunction(() => 'scene' in window, null, { timeout: 60_000 });
});
afterAll(() => close?.());

test('a picture tells where it is opaque, also turned over', async () => {
  const found = await page.evaluate(() => {
    const { engine, node, frame } = (window as never as { scene: Scene }).scene;
    const sprite = node.addComponent(engine.Sprite);
    sprite.frame = frame;
    const { x, y } = node.position;
    const places = [40, -20, 60].map(above => sprite.isOpaqueAt({ x, y: y + above }));
    sprite.flipY = true;
    places.push(sprite.isOpaqueAt({ x, y: y + 40 }));
    sprite.destroy();
    return places;
  });
  expect(found).toEqual([true, false, false, false]);
});

test('a mesh shows the picture on its own corners', async () => {
  const colours = await page.evaluate(() => {
    const { engine, node, frame, colourAt } = (window as never as { scene: Scene }).scene;
    const mesh = node.addComponent(engine.Mesh);
    mesh.frame = frame;
    // The upper half of the picture, upside down and as large as 200 × 200.
    const corner = (x: number, y: number) => ({ x, y });
    mesh.pieces = [
      {
        points: [corner(-100, -100), corner(100, -100), corner(100, 100), corner(-100, 100)],
        uvs: [corner(0, 0), corner(1, 0), corner(1, 0.5), corner(0, 0.5)],
      },
    ];
    const colours = [colourAt(-90, 90), colourAt(90, -90), colourAt(120, 0)];
    mesh.destroy();
    return colours;
  });
  expect(colours).toEqual(['100', '001', '111']);
});

test('a shader draws the node through its function, with values that change', async () => {
  const colours = await page.evaluate(() => {
    const { engine, node, frame, colourAt } = (window as never as { scene: Scene }).scene;
    node.addComponent(engine.Sprite).frame = frame;
    const shader = node.addComponent(engine.Shader, made => {
      made.values = { shift: 0 };
      made.code = 'vec4 colour(vec2 at) { return picture(vec2(at.x + shift, at.y)); }';
    });
    const before = [colourAt(-40, 40), colourAt(-10, 40), colourAt(20, 40)];
    shader.set('shift', 0.25);
    const after = [colourAt(-40, 40), colourAt(-10, 40), colourAt(20, 40)];
    shader.destroy();
    return [before, after, [colourAt(-10, 40)]];
  });
  expect(colours).toEqual([['100', '100', '001'], ['100', '001', '001'], ['100']]);
});

test('a name is written by its sound, which is longer than the name may be', async () => {
  await page.evaluate(() => {
    const { engine, node } = (window as never as { scene: Scene }).scene;
    node
      .addComponent(engine.EditBox, made => {
        made.maxLength = 3;
      })
      .edit();
  });
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['wang', 'wangxiao', 'wangxiaoming'])
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  await keyboard.send('Input.insertText', { text: '王小明' });
  const written = await page.evaluate(() => {
    const { engine, node } = (window as never as { scene: Scene }).scene;
    const box = node.getComponent(engine.EditBox)!;
    const shown = document.querySelector('input')?.value;
    box.destroy();
    return [box.text, shown];
  });
  expect(written).toEqual(['王小明', '王小明']);
});
