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

test('what is half seen keeps its colour in a picture that is saved, a dot for each unit', async () => {
  const found = await page.evaluate(async () => {
    const { engine, CaptureUtils, RenderUtil, node, frame } = (window as never as { scene: Scene }).scene;
    const paper = node.addChild(new engine.Node('paper'));
    paper.setSize(100, 100);
    const half = paper.addChild(new engine.Node('half'));
    half.addComponent(engine.Sprite).frame = frame;
    half.opacity = 128;
    const picture = new Image();
    picture.src = CaptureUtils.getImgUrl(paper)!;
    await picture.decode();
    const [red, , , opacity] = RenderUtil.getPixelsData(paper)!.subarray((20 * 100 + 20) * 4);
    paper.destroy();
    return { width: picture.width, height: picture.height, red, opacity };
  });
  expect(found).toEqual({ width: 100, height: 100, red: 255, opacity: 128 });
});

test('a picture is drawn anew through a function without values, and its dots are those of the node unscaled', async () => {
  const found = await page.evaluate(() => {
    const { engine, RenderUtil, node, frame } = (window as never as { scene: Scene }).scene;
    const code = 'vec4 colour(vec2 at) { return picture(at).bgra; }';
    const paper = node.addChild(new engine.Node('paper'));
    paper.setSize(100.7, 100);
    paper.scale = 2;
    const small = new engine.Photo(10, 10, 1);
    const turned = RenderUtil.renderWithMaterial(frame, small, { code })!;
    paper.addComponent(engine.Sprite).frame = turned;
    const pixels = RenderUtil.getPixelsData(paper)!;
    paper.destroy();
    const newOne = RenderUtil.renderWithMaterial(frame, { code })!;
    return {
      length: pixels.length,
      left: [...pixels.subarray((20 * 100 + 20) * 4).subarray(0, 3)],
      isSame: turned === small,
      size: [newOne.width, newOne.height, small.width],
    };
  });
  expect(found).toEqual({ length: 100 * 100 * 4, left: [0, 0, 255], isSame: true, size: [100, 100, 100] });
});

test('a ring that has hardly begun is no full circle', async () => {
  const colours = await page.evaluate(() => {
    const { engine, node, colourAt } = (window as never as { scene: Scene }).scene;
    const pen = node.addComponent(engine.Graphics, made => {
      made.lineWidth = 30;
      made.strokeColor = '#ff0000';
    });
    pen.arc(0, 0, 80, 90, 89.9, true).stroke();
    const colours = [colourAt(0, 80), colourAt(0, -80)];
    pen.destroy();
    return colours;
  });
  expect(colours).toEqual(['100', '111']);
});

test('a light map darkens what lies under it, except where there is light, in a picture that is cut off', async () => {
  const colours = await page.evaluate(() => {
    const { engine, node, colourAt } = (window as never as { scene: Scene }).scene;
    const pane = node.addChild(new engine.Node('pane'));
    pane.setSize(200, 200);
    pane.addComponent(engine.Mask);
    const map = pane.addChild(new engine.Node('map'));
    const pen = map.addChild(new engine.Node('pen')).addComponent(engine.Graphics);
    pen.fillColor = '#000000';
    pen.rect(-100, -100, 200, 200).fill();
    pen.fillColor = '#ff0000';
    pen.rect(-100, -100, 100, 200).fill();
    map.addComponent(engine.LightMap);
    const colours = [colourAt(-60, 0), colourAt(60, 0)];
    pane.destroy();
    return [...colours, colourAt(60, 0)];
  });
  expect(colours).toEqual(['100', '000', '111']);
});

test('a box that turns still shows what is in it', async () => {
  const colours = await page.evaluate(() => {
    const { engine, node, colourAt } = (window as never as { scene: Scene }).scene;
    const pane = node.addChild(new engine.Node('pane'));
    pane.setSize(200, 200);
    pane.addComponent(engine.Mask);
    const pen = pane.addChild(new engine.Node('pen')).addComponent(engine.Graphics);
    pen.fillColor = '#ff0000';
    pen.rect(-200, -200, 400, 400).fill();
    const upright = colourAt(0, 0);
    pane.angle = 5;
    // The order of drawing follows one picture later.
    colourAt(0, 0);
    const turned = [colourAt(0, 0), colourAt(150, 0)];
    pane.destroy();
    return [upright, ...turned];
  });
  expect(colours).toEqual(['100', '100', '111']);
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
